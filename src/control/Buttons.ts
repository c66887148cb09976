import type { FighterQueries } from '../fighter/IFighterActionCtrl';
import type { InputPack } from '../fighter/InputPack';

/** Translates buttons into moves, in the same way for touch, keyboard and remote players. */
export abstract class Buttons implements FighterQueries {
  /** In classic mode the second jump has to wait until the first one is near its top. */
  abstract classicMode: boolean;

  protected abstract isHeld(key: keyof InputPack): boolean;
  /** Like `isHeld`, for buttons that start a move. A subclass may count them only shortly after they were pressed. */
  protected abstract isPressed(key: keyof InputPack): boolean;

  private get isLevel(): boolean {
    return !this.isHeld('_up') && !this.isHeld('_down');
  }
  private get isSideways(): boolean {
    return this.isHeld('_left') || this.isHeld('_right');
  }

  moveLEFT = () => this.isHeld('_left') && !this.isHeld('_right');
  moveRIGHT = () => this.isHeld('_right') && !this.isHeld('_left');
  defense = () => this.isHeld('_down');
  attack = () => this.isPressed('_attack') && this.isLevel && !this.isHeld('_jump');
  jump = () => this.isPressed('_jump') && !this.isHeld('_attack');
  jumpQuick = () => !this.classicMode && this.jump();
  jumpDown = () => this.isHeld('_down') && this.isPressed('_jump');
  dash = () => this.isPressed('_dash') && !this.isHeld('_down');
  dashJump = () => this.dash();
  skill1 = () => this.isHeld('_down') && this.isPressed('_attack');
  skill2 = () => this.isHeld('_up') && this.isPressed('_attack');
  zhao1 = () => this.isPressed('_skill') && this.isLevel;
  zhao2 = () => this.isHeld('_down') && this.isPressed('_skill');
  zhao3 = () => this.isHeld('_up') && this.isPressed('_skill');
  catch1 = () => this.isPressed('_attack') && this.isSideways;
  catch2 = () => this.isPressed('_skill') && this.isSideways;
  bisha = () => this.isPressed('_superSkill') && this.isLevel;
  bishaUP = () => this.isPressed('_superSkill') && this.isHeld('_up');
  bishaSUPER = () => this.isPressed('_superSkill') && this.isHeld('_down');
  assist = () => this.isHeld('_Assister');
  specailSkill = () => this.isHeld('_Assister');
  attackAIR = () => this.isPressed('_attack');
  skillAIR = () => this.isPressed('_skill');
  bishaAIR = () => this.isPressed('_superSkill');
  waiKai = () => this.isHeld('_wankai');
  ghostStep = () => this.isPressed('_dash') && this.isHeld('_down');
  ghostJump = () => this.isPressed('_dash') && this.isHeld('_up');
  ghostJumpDown = () => this.isPressed('_dash') && this.isHeld('_down');
}
