import type { Display } from '../../engine/Display';
import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { ease, partOf } from './parts';

/** Share of health below which the bar pulses red, and the length of a pulse in frames. */
const [LOW_SHARE, PULSE_FRAMES] = [0.25, 16];
const RED = 0xff5038;

/** The health bar of one side. The red bar behind it shows how much the last hit took. */
export class FighterHpBar {
  private readonly bar: Display;
  private readonly redbar: Display;
  private fighter: FighterMain | null = null;
  private _hprate = 1;
  private _redbarMoving = false;
  private beat = 0;

  constructor(clip: MivraClip) {
    this.bar = partOf(clip, 'bar');
    this.redbar = partOf(clip, 'redbar');
  }

  setFighter(fighter: FighterMain): void {
    this.fighter = fighter;
  }

  render(): void {
    if (!this.fighter) return;
    const rate = this.fighter.hp / this.fighter.hpMax;
    // A new hit while the red bar still shrinks: the red bar jumps ahead, to show only the new hit.
    if (this._redbarMoving && rate !== this._hprate) {
      this.redbar.scaleX = this._hprate;
      this._redbarMoving = false;
    }
    this._hprate = rate;
    this.bar.scaleX = ease(this.bar.scaleX, rate, 0.4, 0.04);
    this.redbar.scaleX = ease(this.redbar.scaleX, rate, 0.1, 0.02);
    this._redbarMoving = this.redbar.scaleX !== rate;
    this.beat = rate < LOW_SHARE ? (this.beat + 1) % PULSE_FRAMES : 0;
    this.bar.tint = this.beat > PULSE_FRAMES / 2 ? RED : 0xffffff;
  }
}
