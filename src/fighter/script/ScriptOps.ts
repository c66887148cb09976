/**
 * The calls that the tables of fighters and assists can make. Speeds are stage pixels per frame, positive forward
 * and down; colours are 0xRRGGBB; times are seconds unless noted otherwise.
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

/** Where an attack animation appears along one axis. A plain number is an offset from its place in the movie. */
export interface AttackerAxisParams {
  /** It appears at the target. */
  moveToTarget?: boolean;
  /** It stays at the target until `stopFollowTarget`. */
  followTarget?: boolean;
  /** Pixels from the target, or from the owner if the target plays no part. */
  offset?: number;
  /** Limits of the distance from the owner, for `moveToTarget`. */
  range?: readonly [min: number, max: number];
}

export interface AttackerParams {
  applyG?: boolean;
  x?: number | AttackerAxisParams;
  y?: number | AttackerAxisParams;
}

/** How a target is carried: to a point of the fighter's movie, or to a fixed place on the stage. */
export interface CarryParams {
  /** Name of the point. */
  followmc?: string;
  /** The target moves by half of this in each frame; without it, it is at the point at once. */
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

/**
 * Calls of the move controller: arm follow-ups, move the fighter, play labels, release projectiles and attacks.
 *
 * To arm a follow-up means: from now on the button starts the label. Without a label it starts the usual one.
 */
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
  /** Starts the label at the next landing. With `breakAct` the landing also ends an air move. */
  setTouchFloor(label?: string | null, breakAct?: boolean): void;
  /** Starts the label when the named `check` box touches an opponent. */
  setHitTarget(checker: string, label: string): void;
  /** The next hit starts the label instead of hurting the fighter. */
  setHurtAction(label: string): void;
  /** Arms everything that a standing fighter can do. */
  setAllAct(): void;
  /** Arms everything that a fighter in the air can do. */
  setAirAllAct(): void;
  /** Disarms all follow-ups. */
  ClearState(): void;
  /** Whether the player can steer the fighter in the air. */
  setAirMove(on: boolean): void;

  /** Sets the speed, which stays until `damping` or `stopMove`. */
  move(vx?: number, vy?: number): void;
  /** Like `move`, in multiples of the fighter's walking speed. */
  movePercent(x?: number, y?: number): void;
  stopMove(): void;
  /** Slows the fighter down: each frame takes twice this from the speed. */
  damping(dx?: number, dy?: number): void;
  /** Like `damping`, in multiples of the fighter's walking speed. */
  dampingPercent(x?: number, y?: number): void;
  /** Whether the fighter falls. */
  isApplyG(on: boolean): void;
  /** Moves at a multiple of the walking speed. The fighter can't be hit until `dashStop`. */
  dash(multiple?: number): void;
  dashStop(rate?: number): void;
  /** Carries the target. Without `carry` the target is released. */
  moveTarget(carry?: CarryParams | null): void;

  gotoAndPlay(label: string): void;
  /** The same as `gotoAndPlay`. */
  loop(label: string): void;
  gotoAndStop(label: string): void;
  stop(): void;

  /** Ends the move: the fighter stands, or falls if in the air. */
  idle(label?: string): void;
  /** Disarms all follow-ups and releases a carried target. The rest of the move plays on. */
  endAct(): void;
  /** Plays the label if the target is still stunned by this hit. */
  justHitToPlay(hitId: string, label: string, idleIfNot?: boolean, countGuarded?: boolean): void;
  /** Knocks the fighter itself away. */
  hurtFly(vx: number, vy: number): void;
  /** Switches armour on or off. It ends with the move. */
  setSteelBody(on: boolean, isSuper?: boolean): void;
  addQi(n: number): void;

  fire(childName: string, params?: FireParams | null): unknown;
  addAttacker(childName: string, params?: AttackerParams | null): unknown;
}

/** Calls of the fighter controller: health, position and facing. */
export interface FcScriptOps {
  doWanKai(): void;
  addHp(n: number): void;
  /** 0.1 is a tenth of the full health. */
  addHpPercent(part: number): void;
  loseHp(n: number): void;
  loseHpPercent(part: number): void;
  setTargetVelocity(vx: number, vy: number): void;
  setTargetDamping(dx: number, dy: number): void;
  setDirectToTarget(): void;
  /** Puts the fighter this many pixels further, without a speed. */
  moveOnce(dx?: number, dy?: number): void;
  /** Puts the fighter at an offset from the target. null leaves an axis as it is. */
  moveToTarget(dx?: number | null, dy?: number | null, face?: boolean): void;
  /** Whether the fighter passes through other bodies. */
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
  /** Types: 0 bounce, 1 light fall, 2 heavy fall. */
  hitFloor(type: number): void;
  /** Holds the fight for the cut-in of a super move, until `endBisha`. `faceKey` is a key of the table's `faces`. */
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
