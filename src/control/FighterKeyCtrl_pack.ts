import { Keyboard } from '../engine/Keyboard';
import type { InputPack } from '../fighter/InputPack';
import { PlayerCtrl } from './PlayerCtrl';

const KEYS: readonly (readonly [code: string, button: keyof InputPack])[] = [
  ['KeyW', '_up'],
  ['KeyA', '_left'],
  ['KeyS', '_down'],
  ['KeyD', '_right'],
  ['KeyU', '_skill'],
  ['KeyI', '_Assister'],
  ['KeyO', '_superSkill'],
  ['KeyJ', '_attack'],
  ['KeyK', '_jump'],
  ['KeyL', '_dash'],
  ['KeyP', '_wankai'],
];

/** Controls a fighter with the keyboard. */
export class FighterKeyCtrl_pack extends PlayerCtrl {
  protected listen(): void {
    Keyboard.events.addEventListener('change', this.check, this);
    // Keys may still be held from the previous fighter's time.
    this.check();
  }
  protected unlisten(): void {
    Keyboard.events.removeEventListener('change', this.check, this);
  }

  private check(): void {
    this.hold(Object.fromEntries(KEYS.map(([code, button]) => [button, Keyboard.isHeld(code)])));
  }
}
