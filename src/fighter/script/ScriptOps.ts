/**
 * The calls that the tables of fighters and assists can make. Speeds are stage pixels per frame, positive forward;
 * colours are 0xRRGGBB; times are seconds unless noted otherwise.
 */

/** Speed of a projectile along one axis. It changes by twice `add` in each frame; `hit` is the speed after a hit. */
export interface SpeedAxisParams {
  start?: number;
  add?: number;
  max?: number;
  min?: number;
  hit?: number;
}

export interface FireParams {
  x?: number | SpeedAxisParams;
  y?: number | SpeedAxisParams;
  /** Lifetime; -1 for no limit. */
  hold?: number;
  /** Number of hits after which the projectile ends; -1 for no limit. */
  hits?: number;
  hp?: number;
}

export interface AttackerAxisParams {
  moveToTarget?: boolean;
  followTarget?: boolean;
  offset?: number;
  range?: readonly [min: number, max: number];
}

export interface AttackerParams {
  applyG?: boolean;
  x?: number | AttackerAxisParams;
  y?: number | AttackerAxisParams;
}

export interface CarryParams {
  followmc?: string;
  speed?: number | { x?: number; y?: number };
  x?: number;
  y?: number;
}

export interface HitDefinition {
  power?: number;
  powerRate?: number;
  hitType?: number;
  hitx?: number;
  hity?: number;
  /** Length of the stun, in milliseconds. */
  hurtTime?: number;
  /** A long stun lasts for its full time, even after the attacker's last attack. */
  holds?: boolean;
  /** 0 stuns, 1 knocks away. */
  hurtType?: number;
  isBreakDef?: boolean;
  checkDirect?: boolean;
}

/** Calls of the move controller: arm follow-ups, move the fighter, play labels, release projectiles and attacks. */
export interface McScriptOps {
  setAttack(label?: string): void;
  setSkill1(label?: string): void;
  setSkill2(label?: string): void;
  setZhao1(label?: string): void;
  setZhao2(label?: string): void;
  setZhao3(label?: string): void;
  setCatch1(label?: string): void;
  setCatch2(label?: string): void;
  setBisha(label?: string, qi?: number): void;
  setBishaUP(label?: string, qi?: number): void;
  setBishaSUPER(label?: string, qi?: number): void;
  setBishaAIR(label?: string, qi?: number): void;
  setAttackAIR(label?: string): void;
  setSkillAIR(label?: string): void;
  setDash(label?: string): void;
  setJump(label?: string): void;
  setJumpQuick(label?: string): void;
  setJumpDown(label?: string): void;
  setWankai(label?: string): void;
  setMove(): void;
  setMoveLeft(): void;
  setMoveRight(): void;
  setDefense(): void;
  setTouchFloor(label?: string | null, breakAct?: boolean): void;
  setHitTarget(checker: string, label: string): void;
  setHurtAction(label: string): void;
  setAllAct(): void;
  setAirAllAct(): void;
  ClearState(): void;
  setAirMove(on: boolean): void;

  move(vx?: number, vy?: number): void;
  movePercent(x?: number, y?: number): void;
  stopMove(): void;
  damping(dx?: number, dy?: number): void;
  dampingPercent(x?: number, y?: number): void;
  isApplyG(on: boolean): void;
  dash(multiple?: number): void;
  dashStop(rate?: number): void;
  moveTarget(carry?: CarryParams | null): void;

  gotoAndPlay(label: string): void;
  loop(label: string): void;
  gotoAndStop(label: string): void;
  stop(): void;

  idle(label?: string): void;
  endAct(): void;
  justHitToPlay(hitId: string, label: string, idleIfNot?: boolean, countGuarded?: boolean): void;
  hurtFly(vx: number, vy: number): void;
  setSteelBody(on: boolean, isSuper?: boolean): void;
  addQi(n: number): void;

  fire(childName: string, params?: FireParams | null): unknown;
  addAttacker(childName: string, params?: AttackerParams | null): unknown;
}

/** Calls of the fighter controller: health, position and facing. */
export interface FcScriptOps {
  doWanKai(): void;
  addHp(n: number): void;
  addHpPercent(part: number): void;
  loseHp(n: number): void;
  loseHpPercent(part: number): void;
  setTargetVelocity(vx: number, vy: number): void;
  setTargetDamping(dx: number, dy: number): void;
  setDirectToTarget(): void;
  moveOnce(dx?: number, dy?: number): void;
  moveToTarget(dx?: number | null, dy?: number | null, face?: boolean): void;
  setCross(on: boolean): void;
}

/** Effects of a fighter, an assist or an attack animation. */
export interface FxScriptOps {
  shine(color?: number): void;
  shake(x?: number, y?: number, seconds?: number): void;
  startShake(x?: number, y?: number): void;
  endShake(): void;
  shadow(r?: number, g?: number, b?: number): void;
  endShadow(): void;
  dash(): void;
  walk(): void;
  jump(): void;
  jumpAir(): void;
  touchFloor(): void;
  hitFloor(type: number): void;
  bisha(isSuper?: boolean, faceKey?: string | null): void;
  endBisha(): void;
  startWanKai(faceKey?: string | null): void;
  endWanKai(): void;
  slowDown(seconds?: number): void;
  energyExplode(): void;
  replaceSkill(): void;
  startGlow(color?: number): void;
  endGlow(): void;
}

/** Calls of the controller of an attack animation. */
export interface AttackerScriptOps {
  endAct(): void;
  move(vx?: number, vy?: number): void;
  damping(dx?: number, dy?: number): void;
  stop(): void;
  gotoAndPlay(label: string): void;
  gotoAndStop(label: string): void;
  setTouchFloor(label: string | null): void;
  setHitTarget(checker: string, label: string): void;
  fire(childName: string, params?: FireParams | null): void;
  setCrossMap(on: boolean): void;
  moveToTarget(dx?: number | null, dy?: number | null): void;
  stopFollowTarget(): void;
  removeSelf(): void;
}

/** Calls of the controller of an assist. */
export interface AssistScriptOps {
  setApplyG(on: boolean): void;
  finish(puff?: boolean): void;
  endAct(): void;
  moveToTarget(dx?: number | null, dy?: number | null, face?: boolean): void;
  setDirectToTarget(): void;
  move(vx?: number, vy?: number): void;
  damping(dx?: number, dy?: number): void;
  stop(): void;
  gotoAndPlay(frame: string | number): void;
  gotoAndStop(frame: string | number): void;
  setTouchFloor(label: string): void;
  justHit(hitId: string, label?: string | null, withGuard?: boolean): boolean;
  setHitTarget(checker: string, label: string): void;
  removeSelf(): void;
  fire(childName: string, params?: FireParams | null): unknown;
  addAttacker(childName: string, params?: AttackerParams | null): unknown;
}
