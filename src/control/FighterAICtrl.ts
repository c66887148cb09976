import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { FighterAIExpert } from './FighterAIExpert';
import { FighterAILogic } from './FighterAILogic';

/** Controls a fighter for the computer. `FighterAILogic` makes the decisions, from level 6 on `FighterAIExpert`. */
export class FighterAICtrl implements IFighterActionCtrl {
  private _AIlogic: FighterAILogic | null = null;
  private _enabled = true;

  constructor(
    readonly AILevel: number,
    readonly fighter: FighterMain,
  ) {}

  _inputType(): string {
    return 'AI';
  }
  initlize(): void {
    const Logic = this.AILevel > 5 ? FighterAIExpert : FighterAILogic;
    this._AIlogic = new Logic(this.AILevel, this.fighter);
  }
  render(): void {}
  renderAnimate(): void {
    this._AIlogic?.render();
  }
  destory(): void {
    this._AIlogic = null;
  }
  setenabled(on: boolean): void {
    this._enabled = on;
  }
  enabled(): boolean {
    return this._enabled;
  }

  moveLEFT = () => this._AIlogic?.moveLeft ?? false;
  moveRIGHT = () => this._AIlogic?.moveRight ?? false;
  defense = () => this._AIlogic?.defense ?? false;
  attack = () => this._AIlogic?.attack ?? false;
  jump = () => this._AIlogic?.jump ?? false;
  jumpQuick = () => false;
  jumpDown = () => this._AIlogic?.jumpDown ?? false;
  dash = () => this._AIlogic?.dash ?? false;
  dashJump = () => this._AIlogic?.dashJump ?? false;
  skill1 = () => this._AIlogic?.skill1 ?? false;
  skill2 = () => this._AIlogic?.skill2 ?? false;
  zhao1 = () => this._AIlogic?.zhao1 ?? false;
  zhao2 = () => this._AIlogic?.zhao2 ?? false;
  zhao3 = () => this._AIlogic?.zhao3 ?? false;
  catch1 = () => this._AIlogic?.catch1 ?? false;
  catch2 = () => this._AIlogic?.catch2 ?? false;
  bisha = () => this._AIlogic?.bisha ?? false;
  bishaUP = () => this._AIlogic?.bishaUP ?? false;
  bishaSUPER = () => this._AIlogic?.bishaSUPER ?? false;
  assist = () => this._AIlogic?.assist ?? false;
  specailSkill = () => this._AIlogic?.specialSkill ?? false;
  attackAIR = () => this._AIlogic?.attackAIR ?? false;
  skillAIR = () => this._AIlogic?.skillAIR ?? false;
  bishaAIR = () => this._AIlogic?.bishaAIR ?? false;
  waiKai = () => false;
  ghostStep = () => this._AIlogic?.ghostStep ?? false;
  ghostJump = () => false;
  ghostJumpDown = () => false;
}
