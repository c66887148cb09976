import type { Display } from '../../engine/Display';
import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { ease, partOf } from './parts';

/** With less than this share a fighter is about to fall: his bar beats red like a heart, a beat in so many frames. */
const [LOW, BEAT] = [0.25, 16];
const RED = 0xff5038;

/** A side's health, and behind it what the last blow has taken. */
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
    // A new blow while the red still shrinks: it shows that blow alone.
    if (this._redbarMoving && rate !== this._hprate) {
      this.redbar.scaleX = this._hprate;
      this._redbarMoving = false;
    }
    this._hprate = rate;
    this.bar.scaleX = ease(this.bar.scaleX, rate, 0.4, 0.04);
    this.redbar.scaleX = ease(this.redbar.scaleX, rate, 0.1, 0.02);
    this._redbarMoving = this.redbar.scaleX !== rate;
    this.beat = rate < LOW ? (this.beat + 1) % BEAT : 0;
    this.bar.tint = this.beat > BEAT / 2 ? RED : 0xffffff;
  }
}
