import { Bitmap } from '../../engine/Bitmap';
import { BANNER } from '../../fight/RoundBanner';
import { MivraClip } from '../../foundation/MivraClip';
import { Ress } from '../../foundation/Ress';

/** The winner's text stops here, unless it goes on to say that he was not touched. */
const BEFORE_PERFECT = 27;
const PERFECT = 56;

/** Texts during which somebody is looked at. That of the winner stays on the frame after its last. */
const PORTRAITS = [BANNER.ko, BANNER.winner];
/** How far beside the middle the banner then stands, in its own pixels; for so many frames it looks for the free side. */
const [ASIDE, SEEKING] = [310, 3];

/** Shows the banner's frame that the fight has come to. */
export class RoundBannerView {
  private frame = 0;
  private round: Bitmap | null = null;
  private isPerfect = false;

  /** `standing` tells how far from the middle of the screen each fighter is about to be seen. */
  constructor(
    private readonly clip: MivraClip,
    private readonly standing: () => readonly number[],
  ) {}

  show(frame: number, x: number, y: number): void {
    this.clip.position.set(x + this.asideAt(frame), y);
    if (frame !== this.frame) {
      this.frame = frame;
      this.clip.gotoAndStop(frame + 1);
    }
    const number = this.clip.getChildMovie('nummc');
    // The next round is called anew.
    if (!number) this.dropRound();
    else if (this.round && this.round.parent !== number) number.addChild(this.round);
    const winner = this.clip.getChildMovie('winnermc');
    if (!(winner instanceof MivraClip)) return;
    const last = this.isPerfect ? PERFECT : BEFORE_PERFECT;
    if (winner.currentFrame < last) winner.nextFrame();
  }

  private aside = -ASIDE;

  private asideAt(frame: number): number {
    const begun = PORTRAITS.find(([from, to]) => frame >= from && frame <= to)?.[0];
    if (begun === undefined) return 0;
    if (frame < begun + SEEKING) {
      const room = (side: number) => Math.min(...this.standing().map((place) => Math.abs(place - side)));
      this.aside = room(ASIDE) > room(-ASIDE) ? ASIDE : -ASIDE;
    }
    return this.aside;
  }

  private dropRound(): void {
    this.round?.detach();
    this.round = null;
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
