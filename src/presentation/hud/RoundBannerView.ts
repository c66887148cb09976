import { Bitmap } from '../../engine/Bitmap';
import { BANNER } from '../../fight/RoundBanner';
import { MivraClip } from '../../foundation/MivraClip';
import { Ress } from '../../foundation/Ress';

/** The frames on which the winner's text stops: usually, and after a round won without damage. */
const WINNER_END_FRAME = 27;
const PERFECT_END_FRAME = 56;

/** Texts that are shown while the camera is close to a fighter. The winner's text stops on its end frame. */
const SIDE_TEXTS = [BANNER.ko, BANNER.winner];
/**
 * Distance of these texts from the middle, in HUD pixels, and the number of frames in which the banner chooses the
 * free side.
 */
const [SIDE_OFFSET, CHOICE_FRAMES] = [310, 3];

/** Shows the current frame of the round banner. */
export class RoundBannerView {
  private frame = 0;
  private round: Bitmap | null = null;
  private isPerfect = false;

  /** `standing` returns the x of each fighter from the middle of the screen, in HUD pixels. */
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
    // Removed after its text, so that the next round shows only its own number.
    if (!number) this.dropRound();
    else if (this.round && this.round.parent !== number) number.addChild(this.round);
    const winner = this.clip.getChildMovie('winnermc');
    if (!(winner instanceof MivraClip)) return;
    const last = this.isPerfect ? PERFECT_END_FRAME : WINNER_END_FRAME;
    if (winner.currentFrame < last) winner.nextFrame();
  }

  private aside = -SIDE_OFFSET;

  private asideAt(frame: number): number {
    const begun = SIDE_TEXTS.find(([from, to]) => frame >= from && frame <= to)?.[0];
    if (begun === undefined) return 0;
    if (frame < begun + CHOICE_FRAMES) {
      const room = (side: number) => Math.min(...this.standing().map((place) => Math.abs(place - side)));
      this.aside = room(SIDE_OFFSET) > room(-SIDE_OFFSET) ? SIDE_OFFSET : -SIDE_OFFSET;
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
