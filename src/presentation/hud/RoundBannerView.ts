import { Bitmap } from '../../engine/Bitmap';
import { MivraClip } from '../../foundation/MivraClip';
import { Ress } from '../../foundation/Ress';

/** The winner's text stops here, unless it goes on to say that he was not touched. */
const BEFORE_PERFECT = 27;
const PERFECT = 56;

/** Shows the banner's frame that the fight has come to. */
export class RoundBannerView {
  private frame = 0;
  private round: Bitmap | null = null;
  private isPerfect = false;

  constructor(private readonly clip: MivraClip) {}

  show(frame: number, x: number, y: number): void {
    this.clip.position.set(x, y);
    if (frame !== this.frame) {
      this.frame = frame;
      this.clip.gotoAndStop(frame + 1);
    }
    const number = this.clip.getChildMovie('nummc');
    if (number && this.round && this.round.parent !== number) number.addChild(this.round);
    const winner = this.clip.getChildMovie('winnermc');
    if (!(winner instanceof MivraClip)) return;
    const last = this.isPerfect ? PERFECT : BEFORE_PERFECT;
    if (winner.currentFrame < last) winner.nextFrame();
  }

  setRound(round: number): void {
    this.round = new Bitmap(Ress.getTexture(`round${Math.min(5, round)}num_png`));
    this.round.centerAnchor();
    this.round.position.set(400, 162);
  }

  setWinner(isPerfect: boolean): void {
    this.isPerfect = isPerfect;
  }
}
