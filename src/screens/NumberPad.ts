import { Display } from '../engine/Display';
import { Keyboard } from '../engine/Keyboard';
import type { TextField } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { numberSlips } from './numberSlips';
import { sink } from './sink';

const CODE_LENGTH = 4;
const [STEP_X, STEP_Y] = [60, 49];
const DIGITS = '1234567890';

/** A pad for room numbers, for touch and for the keyboard. The last digit submits the number without a confirmation. */
export class NumberPad extends Display {
  private code = '';
  private readonly signs: TextField[];
  private readonly held = new Set<string>();

  constructor(private readonly onNumber: (code: string) => void) {
    super();
    this.signs = numberSlips(this, '', -28, 0);
    sink(UI.addBtnTouch(this, 'meetKeyBack_png', 2 * STEP_X, 0, true, () => this.type('')));
    for (const [i, digit] of [...DIGITS].entries()) {
      const [x, y] = [((i % 5) - 2) * STEP_X, 52 + Math.floor(i / 5) * STEP_Y];
      sink(UI.addBtnTouch(this, `meetKey${digit}_png`, x, y, true, () => this.type(digit)));
    }
  }

  protected override onAdded(): void {
    Keyboard.events.addEventListener('change', this.readKeys);
  }

  protected override onRemoved(): void {
    Keyboard.events.removeEventListener('change', this.readKeys);
  }

  /** Adds a digit; an empty text deletes the last one. A complete number can't be changed. */
  private type(digit: string): void {
    if (this.code.length === CODE_LENGTH) return;
    this.code = digit === '' ? this.code.slice(0, -1) : this.code + digit;
    for (const [i, sign] of this.signs.entries()) {
      sign.text = this.code[i] ?? '';
      sign.centerAnchor();
    }
    if (this.code.length === CODE_LENGTH) this.onNumber(this.code);
  }

  private readonly readKeys = (): void => {
    for (const sign of [...DIGITS, '']) {
      const isHeld = keysOf(sign).some((code) => Keyboard.isHeld(code));
      if (isHeld && !this.held.has(sign)) {
        this.type(sign);
        UtilSound.playUISound();
      }
      if (isHeld) this.held.add(sign);
      else this.held.delete(sign);
    }
  };
}

const keysOf = (digit: string): string[] =>
  digit === '' ? ['Backspace'] : [`Digit${digit}`, `Numpad${digit}`];
