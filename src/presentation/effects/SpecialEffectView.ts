import { ColorMatrixFilter } from '../../engine/filters';
import type { EffectVO } from '../../fight/EffectVO';
import { FighterActionState } from '../../fighter/FighterActionState';
import type { FighterMain } from '../../fighter/FighterMain';
import { sdkConfig } from '../../platform/sdkConfig';
import { EffectView } from './EffectView';

const { NORMAL, HURT_DOWN, HURT_DOWN_TAN } = FighterActionState;
const RECOVERED: readonly number[] = [NORMAL, HURT_DOWN, HURT_DOWN_TAN];

/** Creates a filter from the colours of shadows and lights. The share `own` of the original colours remains. */
function lit(dark: readonly number[], bright: readonly number[], own = 0.3): ColorMatrixFilter {
  const grey = [0.3, 0.59, 0.11];
  const rows = dark.map((from, i) => {
    const span = ((bright[i] - from) / 255) * (1 - own);
    return [...grey.map((share, j) => share * span + (i === j ? own : 0)), 0, from * (1 - own)];
  });
  return new ColorMatrixFilter([...rows.flat(), 0, 0, 0, 1, 0]);
}

/** Filters for burning, frozen and shocked fighters, by the id of the effect. */
const LIGHTS: Readonly<Record<string, ColorMatrixFilter>> = {
  fire_ing: lit([120, 18, 0], [255, 196, 76], 0.14),
  ice_ing: lit([40, 104, 186], [240, 253, 255], 0.1),
  shock_ing: lit([58, 30, 150], [255, 250, 200]),
};

/** Fire, ice or shock on a hurt fighter. It follows and tints the fighter, and fades out after the recovery. */
export class SpecialEffectView extends EffectView {
  private target: FighterMain | null = null;
  private finished = false;

  follow(effect: EffectVO, target: FighterMain): void {
    this.target = target;
    this.finished = false;
    this.start(effect, target.x, target.y, target.direct);
    this.colour(LIGHTS[effect.id]);
  }

  override render(): void {
    const { target } = this;
    if (!target?.mc) {
      // The fighter has left the fight.
      this.remove();
      return;
    }
    this.place(target.mc.x, target.mc.y);
    this.finished ||= RECOVERED.includes(target.actionState);
  }

  protected override repeats(): boolean {
    return !this.finished;
  }

  override remove(): void {
    super.remove();
    if (this.target?.mc) this.target.mc.filterList = null;
    this.target = null;
  }

  private colour(light: ColorMatrixFilter | undefined): void {
    const display = this.target?.getDisplay();
    // Filters are too slow for the other editions.
    if (display && light && sdkConfig.channel === 'android') display.filterList = [light];
  }
}
