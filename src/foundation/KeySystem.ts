import { Keyboard } from '../engine/Keyboard';

/** Which keys a menu finds held. */
export class KeySystem {
  static get keyPressedSpace(): boolean {
    return Keyboard.isHeld('Space');
  }
  static get keyPressedLeft(): boolean {
    return Keyboard.isHeld('ArrowLeft');
  }
  static get keyPressedUp(): boolean {
    return Keyboard.isHeld('ArrowUp');
  }
  static get keyPressedRight(): boolean {
    return Keyboard.isHeld('ArrowRight');
  }
  static get keyPressedDown(): boolean {
    return Keyboard.isHeld('ArrowDown');
  }
  static get keyPressedA(): boolean {
    return Keyboard.isHeld('KeyA');
  }
  static get keyPressedD(): boolean {
    return Keyboard.isHeld('KeyD');
  }
  static get keyPressedS(): boolean {
    return Keyboard.isHeld('KeyS');
  }
  static get keyPressedW(): boolean {
    return Keyboard.isHeld('KeyW');
  }
}
