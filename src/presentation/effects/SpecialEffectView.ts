import type { EffectVO } from '../../fight/EffectVO';
import { FighterActionState } from '../../fighter/FighterActionState';
import type { FighterMain } from '../../fighter/FighterMain';
import { UI } from '../../foundation/UI';
import { EffectView } from './EffectView';

const { NORMAL, HURT_DOWN, HURT_DOWN_TAN } = FighterActionState;
const RECOVERED: readonly number[] = [NORMAL, HURT_DOWN, HURT_DOWN_TAN];

/** Fire, ice or shock on a hurt fighter: follows and tints him, and dies down when he has recovered. */
export class SpecialEffectView extends EffectView {
  private target: FighterMain | null = null;
  private tint: EffectVO['targetColorOffset'];
  private finished = false;

  follow(effect: EffectVO, target: FighterMain): void {
    this.target = target;
    this.tint = effect.targetColorOffset;
    this.finished = false;
    this.start(effect, target.x, target.y, target.direct);
    this.colour();
  }

  override render(): void {
    const mc = this.target?.mc;
    if (!this.target || !mc) return;
    this.place(mc.x, mc.y);
    this.finished ||= RECOVERED.includes(this.target.actionState);
  }

  protected override repeats(): boolean {
    return !this.finished;
  }

  override remove(): void {
    super.remove();
    if (this.target?.mc) this.target.mc.filterList = null;
    this.target = null;
  }

  private colour(): void {
    const display = this.target?.getDisplay();
    if (!display || !this.tint) return;
    const [r, g, b] = this.tint;
    UI.setMovieColor(display, { r, g, b });
  }
}
