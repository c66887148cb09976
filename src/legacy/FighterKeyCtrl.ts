import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { GameInputer, type PressMode } from './GameInputer';
import type { InputKey } from './IGameInput';

/** One of two players at a keyboard. */
export class FighterKeyCtrl implements IFighterActionCtrl {
  classicMode = false;
  /** In classic mode a held key goes on counting; else only a press does, for a moment. */
  private _justDown: PressMode = 0;
  private _enabled = false;

  /** "P1" or "P2". */
  constructor(readonly inputType: string) {}

  _inputType(): string {
    return this.inputType;
  }

  initlize(): void {
    this._justDown = this.classicMode ? 0 : 2;
    GameInputer.listenKeys(this.inputType, ['attack', 'jump', 'dash', 'skill', 'superSkill'], this._justDown);
  }
  destory(): void {
    if (!this.classicMode) GameInputer.unListenKeys(this.inputType, 2);
  }
  render(): void {}
  renderAnimate(): void {}

  setenabled(on: boolean): void {
    this._enabled = on;
  }
  enabled(): boolean {
    return this._enabled;
  }

  private held(key: InputKey): boolean {
    return GameInputer.isDown(this.inputType, key);
  }
  private pressed(key: InputKey): boolean {
    return GameInputer.isDown(this.inputType, key, this._justDown);
  }
  private get isLevel(): boolean {
    return !this.held('up') && !this.held('down');
  }
  private get isSideways(): boolean {
    return this.held('left') || this.held('right');
  }

  moveLEFT = () => this.held('left') && !this.held('right');
  moveRIGHT = () => this.held('right') && !this.held('left');
  defense = () => this.held('down');
  attack = () => this.pressed('attack') && this.isLevel && !this.held('jump');
  jump = () => this.pressed('jump') && !this.held('attack');
  jumpQuick = () => !this.classicMode && this.jump();
  jumpDown = () => this.held('down') && this.pressed('jump');
  dash = () => this.pressed('dash') && !this.held('down');
  dashJump = () => this.pressed('dash');
  skill1 = () => this.held('down') && this.pressed('attack');
  skill2 = () => this.held('up') && this.pressed('attack');
  zhao1 = () => this.pressed('skill') && this.isLevel;
  zhao2 = () => this.held('down') && this.pressed('skill');
  zhao3 = () => this.held('up') && this.pressed('skill');
  catch1 = () => this.pressed('attack') && this.isSideways;
  catch2 = () => this.pressed('skill') && this.isSideways;
  bisha = () => this.pressed('superSkill') && this.isLevel;
  bishaUP = () => this.pressed('superSkill') && this.held('up');
  bishaSUPER = () => this.pressed('superSkill') && this.held('down');
  assist = () => this.held('special');
  specailSkill = () => this.held('special');
  attackAIR = () => this.pressed('attack');
  skillAIR = () => this.pressed('skill');
  bishaAIR = () => this.pressed('superSkill');
  waiKai = () => this.held('wankai');
  ghostStep = () => this.pressed('dash') && this.held('down');
  ghostJump = () => this.pressed('dash') && this.held('up');
  ghostJumpDown = () => this.pressed('dash') && this.held('down');
}
