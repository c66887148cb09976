import type { Display } from '../../engine/Display';
import { Rectangle } from '../../engine/Rectangle';
import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { blink, clipIn, ease, partOf } from './parts';

const LEVELS = 3;

/** The gauges of one side: three levels of qi for super moves, and the recharge of the assist. */
export class QiBar {
  private readonly segments: readonly Display[];
  private readonly full: MivraClip;
  private readonly digit: MivraClip;
  private readonly assistFill: Display;
  private readonly assistSize: { readonly width: number; readonly height: number };
  private readonly window = new Rectangle();
  private readonly ready: MivraClip;
  private fighter: FighterMain | null = null;
  private process = 0;
  private readonly home: { readonly x: number; readonly y: number };

  constructor(
    private readonly clip: MivraClip,
    side: number,
  ) {
    this.home = { x: clip.x, y: clip.y };
    const bars = clipIn(clip, 'barmc', 'bar');
    this.segments = ['bar1', 'bar2', 'bar3'].map((name) => partOf(bars, name));
    this.full = clipIn(bars, 'bar4');
    this.digit = clipIn(clip, 'barmc', 'txtmc');
    this.ready = clipIn(clip, 'readymc', 'mc');
    this.assistFill = partOf(clipIn(clip, 'fzqibar'), 'barmc');
    const { width, height } = this.assistFill;
    this.assistSize = { width, height };
    // Flipped, so that it fills from the bottom.
    this.assistFill.scaleY = -1;
    this.assistFill.y += height;
    // The gauge of side 2 is mirrored, so its texts are mirrored back.
    this.digit.scaleX = this.ready.scaleX = side === 1 ? 1 : -1;
    this.showQi(0);
  }

  setFighter(fighter: FighterMain): void {
    this.fighter = fighter;
  }

  set visible(on: boolean) {
    this.clip.visible = on;
  }

  render(): void {
    const { fighter } = this;
    if (!fighter) return;
    this.showQi(ease(this.process, Math.min(LEVELS, fighter.qi / 100), 0.4));
    const share = fighter.fzqi / fighter.fzqiMax;
    this.window.set(0, 0, this.assistSize.width, share * this.assistSize.height);
    this.assistFill.scrollRect = share < 1 ? this.window : null;
    blink(this.ready, share >= 1);
  }

  private showQi(levels: number): void {
    this.process = levels;
    this.segments.forEach((segment, i) => {
      segment.visible = levels > i;
      segment.scaleX = Math.min(1, levels - i);
    });
    blink(this.full, levels >= LEVELS);
    const frame = Math.floor(levels) + 1;
    if (this.digit.currentFrame !== frame) this.digit.gotoAndStop(frame);
  }

  // Used only by `renderQibarPos`, which is not called yet.

  /** Moves the gauge one step towards a place and a scale. Repeated calls bring it there. */
  moveTo(x: number, y: number, scale: number): void {
    const { clip } = this;
    const [dx, dy, growth] = [x - clip.x, y - clip.y, scale - clip.scaleY];
    const isNear = Math.abs(dx) < 2 && Math.abs(dy) < 2 && Math.abs(growth) < 0.2;
    const share = isNear ? 1 : 0.5;
    clip.position.set(clip.x + dx * share, clip.y + dy * share);
    clip.scaleY += growth * share;
    // The gauge of side 2 stays mirrored.
    clip.scaleX = Math.sign(clip.scaleX) * clip.scaleY;
  }
  moveResume(): void {
    this.moveTo(this.home.x, this.home.y, 1);
  }
}
