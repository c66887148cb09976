import { GameConfig } from '../content/GameConfig';

type Slot = string | null;

/**
 * The moves that a fighter can start now. Each slot belongs to one input and holds the label that the input starts, or
 * null. Every new move clears all slots. The move's scripts then arm slots, which means that they set the labels of the
 * moves that may follow.
 */
export class FighterAction {
  isMoving = false;
  isJumping = false;
  isDefensing = false;
  isDashing = false;
  isHurting = false;
  isHurtFlying = false;
  isDefenseHiting = false;
  /** Landing ends the air move. */
  touchFloorBreakAct = false;
  /** The fighter can be steered in the air. */
  airMove = false;

  moveLeft: Slot = null;
  moveRight: Slot = null;
  defense: Slot = null;
  jump: Slot = null;
  jumpQuick: Slot = null;
  jumpDown: Slot = null;
  dash: Slot = null;
  attack: Slot = null;
  skill1: Slot = null;
  skill2: Slot = null;
  zhao1: Slot = null;
  zhao2: Slot = null;
  zhao3: Slot = null;
  catch1: Slot = null;
  catch2: Slot = null;
  bisha: Slot = null;
  bishaUP: Slot = null;
  bishaSUPER: Slot = null;
  waiKai: Slot = null;
  attackAIR: Slot = null;
  skillAIR: Slot = null;
  bishaAIR: Slot = null;
  touchFloor: Slot = null;
  hurtAction: Slot = null;
  hitTarget: Slot = null;
  hitTargetChecker: Slot = null;

  bishaQi = GameConfig.SUPER_QI.bisha;
  bishaUPQi = GameConfig.SUPER_QI.bishaUP;
  bishaSUPERQi = GameConfig.SUPER_QI.bishaSUPER;
  bishaAIRQi = GameConfig.SUPER_QI.bishaAIR;

  /** Jumps and air attacks that are left until the next landing. */
  jumpTimes = 0;
  airHitTimes = 0;

  clearAction(): void {
    this.moveLeft = this.moveRight = this.defense = null;
    this.jump = this.jumpQuick = this.jumpDown = this.dash = null;
    this.attack = this.skill1 = this.skill2 = null;
    this.zhao1 = this.zhao2 = this.zhao3 = null;
    this.catch1 = this.catch2 = null;
    this.bisha = this.bishaUP = this.bishaSUPER = this.waiKai = null;
    this.attackAIR = this.skillAIR = this.bishaAIR = null;
    this.touchFloor = this.hurtAction = this.hitTarget = this.hitTargetChecker = null;
    this.bishaQi = GameConfig.SUPER_QI.bisha;
    this.bishaUPQi = GameConfig.SUPER_QI.bishaUP;
    this.bishaSUPERQi = GameConfig.SUPER_QI.bishaSUPER;
    this.bishaAIRQi = GameConfig.SUPER_QI.bishaAIR;
    this.airMove = false;
  }

  clearState(): void {
    this.isMoving = this.isJumping = this.isDefensing = this.isDashing = false;
    this.isHurting = this.isHurtFlying = this.isDefenseHiting = false;
    this.touchFloorBreakAct = false;
  }

  clear(): void {
    this.clearState();
    this.clearAction();
  }
}
