import type { Display } from '../../engine/Display';
import { Rectangle } from '../../engine/Rectangle';
import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { clipIn, ease, partOf } from './parts';

const LEVELS = 3;

/** Qi for super moves in three levels, and how soon the friend can come again. */
export class QiBar {
  private readonly segments: readonly Display[];
  private readonly full: MivraClip;
  private readonly digit: MivraClip;
  private readonly assistFill: Display;
  private readonly assistHeight: number;
  private readonly window = new Rectangle();
  private readonly ready: MivraClip;
  private fighter: FighterMain | null = null;
  private process = 0;

  constructor(
    private readonly clip: MivraClip,
    side: number,
  ) {
    const bars = clipIn(clip, 'barmc', 'bar');
    this.segments = ['bar1', 'bar2', 'bar3'].map((name) => partOf(bars, name));
    this.full = clipIn(bars, 'bar4');
    this.digit = clipIn(clip, 'barmc', 'txtmc');
    this.ready = clipIn(clip, 'readymc', 'mc');
    this.assistFill = partOf(clipIn(clip, 'fzqibar'), 'barmc');
    this.assistHeight = this.assistFill.height;
    // It fills from its foot.
    this.assistFill.scaleY = -1;
    this.assistFill.y += this.assistHeight;
    // The whole gauge of side 2 is mirrored: what is read is turned back.
    this.digit.scaleX = this.ready.scaleX = side === 1 ? 1 : -1;
    this.full.play();
    this.ready.play();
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
    this.window.set(0, 0, this.assistFill.width, share * this.assistHeight);
    this.assistFill.scrollRect = this.window;
    this.ready.visible = share >= 1;
  }

  private showQi(levels: number): void {
    this.process = levels;
    this.segments.forEach((segment, i) => {
      segment.visible = levels > i;
      segment.scaleX = Math.min(1, levels - i);
    });
    this.full.visible = levels >= LEVELS;
    const frame = Math.floor(levels) + 1;
    if (this.digit.currentFrame !== frame) this.digit.gotoAndStop(frame);
  }
}
