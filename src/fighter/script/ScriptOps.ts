/**
 * What frame scripts may call: the contract between the tables of fighters and assists and the engine.
 * Speeds are stage pixels per frame along the facing; colours are 0xRRGGBB; seconds unless said otherwise.
 */

/** One axis of a projectile's flight. */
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
  /** Lifetime; -1 for none. */
  hold?: number;
  /** Counted hits after which it ends; -1 for no limit. */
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
  /** Milliseconds. */
  hurtTime?: number;
  /** A long stagger that lasts to its end, however long its dealer has stopped striking. */
  holds?: boolean;
  /** 0 stagger, 1 knocked away. */
  hurtType?: number;
  isBreakDef?: boolean;
  checkDirect?: boolean;
}

/** The move controller: arms what may follow, moves the fighter, plays labels, spawns. */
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

/** The fighter controller: health, place and facing relative to the target. */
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

/** The effect facade of a fighter or an assist. */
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

/** The controller of an attack animation that a fighter or an assist has spawned. */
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

/** The controller of an assist. */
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
