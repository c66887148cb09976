import type { GameRunDataVO } from '../../fight/GameRunDataVO';
import type { MivraClip } from '../../foundation/MivraClip';
import { TwoDigits } from './Digits';
import { partOf } from './parts';

/** The clock of the round. A fight without a time limit shows an infinity sign instead. */
export class FightTimeUI {
  private readonly digits: TwoDigits | null;

  constructor(
    clip: MivraClip,
    private readonly match: GameRunDataVO,
  ) {
    const isEndless = match.gameTimeMax === -1;
    partOf(clip, 'wuxian').visible = isEndless;
    this.digits = isEndless ? null : new TwoDigits(clip, 'time_txtmc', -10, 10, false);
  }

  render(): void {
    if (this.digits) this.digits.number = Math.max(0, this.match.gameTime);
  }
}
