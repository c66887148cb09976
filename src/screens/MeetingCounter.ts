import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import type { TextField } from '../engine/TextField';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';
import { NumberPad } from './NumberPad';
import { numberSlips } from './numberSlips';
import { sink } from './sink';
import { DOUBLE_TAP_MS, LAMPLIGHT, NIGHT } from './style';

/** Two ways to an opponent: a tap on the sign, or a number typed on the pad. */
export interface Offer {
  readonly sign: string;
  readonly signSays: string;
  readonly padSays: string;
  readonly onSign: () => void;
  readonly onNumber: (code: string) => void;
}

export interface Wait {
  readonly says: string;
  /** Number of the room, which the player can tell a friend. */
  readonly code?: string;
  readonly more?: string;
  readonly button?: string;
  readonly onButton?: () => void;
}

/** A shop counter, on whose front the player chooses how to find an opponent, or reads a message. */
export class MeetingCounter extends Display {
  private front = new Display();
  private clock: TextField | null = null;
  private waited = -1;

  /** The contents are `aside` pixels to the right of the middle. */
  constructor(private readonly aside = 0) {
    super();
    UI.addPic(this, 'meetCounter_png', 0, 0, true);
  }

  offer({ sign, signSays, padSays, onSign, onNumber }: Offer): void {
    const front = this.replaceFront();
    sink(UI.addBtnTouch(front, sign, -192, -10, true, onSign));
    write(front, signSays, -192, 44, 16);
    write(front, padSays, 120, -67, 16);
    const pad = new NumberPad(onNumber);
    pad.position.set(120, -34);
    front.addChild(pad);
  }

  wait({ says, code, more, button, onButton = () => {} }: Wait): void {
    const front = this.replaceFront();
    write(front, says, 0, code ? -62 : -36, 24);
    if (code) numberSlips(front, code, 0, -18);
    const below = write(front, more ?? '', 0, code ? 28 : 4, 16);
    if (!more) this.clock = below;
    if (button) sink(UI.addBtnTouch(front, button, 0, 68, true, onButton));
  }

  /** Shows how long the search has taken so far. */
  tick(seconds: number): void {
    if (!this.clock || seconds === this.waited) return;
    this.waited = seconds;
    this.clock.text = `已经找了 ${seconds} 秒`;
    this.clock.centerAnchor();
  }

  /** Replaces the contents with an empty front, and returns it. */
  private replaceFront(): Display {
    this.clock = null;
    this.waited = -1;
    this.front.detach();
    this.front = this.addChild(new Display());
    this.front.position.set(this.aside, 14);
    Tween.get(this.front).to({ y: 0 }, 160, Ease.quadOut);
    const { front } = this;
    // The second tap of a double tap was meant for the old contents.
    front.touchChildren = false;
    Clock.setTimeout(() => (front.touchChildren = true), null, DOUBLE_TAP_MS);
    return front;
  }
}

function write(node: Display, text: string, x: number, y: number, size: number): TextField {
  const field = UI.addText(node, text, x, y, false, size, LAMPLIGHT).outline(NIGHT, 4);
  field.bold = true;
  field.textAlign = 'center';
  field.centerAnchor();
  return field;
}
