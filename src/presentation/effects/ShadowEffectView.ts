import type { Display } from '../../engine/Display';
import type { MivraClip } from '../../foundation/MivraClip';
import type { ColorTransform } from '../../foundation/UI';
import { VondUtils } from '../../foundation/VondUtils';

const ALPHA_START = 0.8;
const ALPHA_LOSE = 0.1;
/** Steps from one copy to the next. */
const COPY_GAP = 2;

/** The trail of fading copies behind a fast fighter. */
export class ShadowEffectView {
  /** While true, no copies are added and the existing ones fade out. */
  stopShadow = false;
  private copies: MivraClip[] = [];
  private steps = 0;
  private color: ColorTransform | null = null;

  constructor(
    private readonly target: Display,
    private readonly container: Display,
  ) {}

  start(r: number, g: number, b: number): void {
    this.color = r || g || b ? { r, g, b } : null;
    this.stopShadow = false;
  }

  renderAnimate(): void {
    if (!this.stopShadow && ++this.steps >= COPY_GAP) {
      this.steps = 0;
      this.addCopy();
    }
    if (this.copies.length === 0) return;
    for (const copy of this.copies) copy.alpha -= ALPHA_LOSE;
    const faded = this.copies.filter((copy) => copy.alpha < ALPHA_LOSE / 2);
    if (faded.length === 0) return;
    for (const copy of faded) copy.detach();
    this.copies = this.copies.filter((copy) => !faded.includes(copy));
  }

  private addCopy(): void {
    const { target } = this;
    if (!target.isOnStage) return;
    const copy = VondUtils.drawShadow(target, false, this.color);
    if (!copy) return;
    copy.alpha = ALPHA_START;
    copy.position.set(target.x, target.y);
    copy.scale.set(target.scaleX, target.scaleY);
    this.container.addChildAt(copy, 0);
    this.copies.push(copy);
  }
}
