import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { Blinker } from './Blinker';
import { clipIn, ease } from './parts';

/** The bar flashes below this share of the energy. */
const LOW_SHARE = 0.3;

/** The bar for the energy that guards and dashes cost. */
export class EnergyBar {
  private readonly fill: MivraClip;
  private readonly fillLight: Blinker;
  private readonly labelLight: Blinker;
  private fighter: FighterMain | null = null;

  constructor(clip: MivraClip, side: number) {
    this.fill = clipIn(clip, 'barmc', 'bar');
    this.fillLight = new Blinker(this.fill);
    this.labelLight = new Blinker(clipIn(clip, 'txtmc', 'mc'));
    // The bar of side 2 is mirrored, so its label is mirrored back.
    clipIn(clip, 'txtmc').scaleX = side === 1 ? 1 : -1;
    this.fill.scaleX = 0;
  }

  setFighter(fighter: FighterMain): void {
    this.fighter = fighter;
  }

  render(): void {
    const { fighter } = this;
    if (!fighter) return;
    const rate = fighter.energy / fighter.energyMax;
    this.fill.scaleX = ease(this.fill.scaleX, Math.max(0, rate), 0.4);
    const state = fighter.energyOverLoad ? 'overLoad' : rate < LOW_SHARE ? 'flash' : 'normal';
    this.fillLight.show(state);
    this.labelLight.show(state);
  }
}
