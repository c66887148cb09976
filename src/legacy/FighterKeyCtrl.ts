import { Buttons } from '../control/Buttons';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import type { InputPack } from '../fighter/InputPack';
import { GameInputer, type PressMode } from './GameInputer';
import type { InputKey } from './IGameInput';

const KEYS: Readonly<Record<keyof InputPack, InputKey>> = {
  _up: 'up',
  _down: 'down',
  _left: 'left',
  _right: 'right',
  _attack: 'attack',
  _jump: 'jump',
  _skill: 'skill',
  _superSkill: 'superSkill',
  _Assister: 'special',
  _wankai: 'wankai',
  _dash: 'dash',
};

/** Controls a fighter with the keys of one of two players at the same keyboard. */
export class FighterKeyCtrl extends Buttons implements IFighterActionCtrl {
  classicMode = false;
  /** In classic mode a key counts while it is held (0), else only shortly after it was pressed (2). */
  private _justDown: PressMode = 0;
  private _enabled = false;

  /** "P1" or "P2". */
  constructor(readonly inputType: string) {
    super();
  }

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

  protected isHeld(key: keyof InputPack): boolean {
    return GameInputer.isDown(this.inputType, KEYS[key]);
  }
  protected isPressed(key: keyof InputPack): boolean {
    return GameInputer.isDown(this.inputType, KEYS[key], this._justDown);
  }

  /** Unlike `dash`, the quick rise after a knock-down also works while down is held. */
  override dashJump = () => this.isPressed('_dash');
}
