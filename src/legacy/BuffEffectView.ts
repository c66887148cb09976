import { ColorMatrixFilter } from '../engine/filters';
import type { EffectVO } from '../fight/EffectVO';
import type { FighterMain } from '../fighter/FighterMain';
import { EffectView } from '../presentation/effects/EffectView';
import type { FighterBuffVO } from './FighterBuffVO';

/** An effect that follows a fighter and tints it until the buff ends. */
export class BuffEffectView extends EffectView {
  private _fighter: FighterMain | null = null;
  private _buff: FighterBuffVO | null = null;

  setBuff(buff: FighterBuffVO): void {
    this._buff = buff;
  }

  setTarget(effect: EffectVO, fighter: FighterMain): void {
    this._fighter = fighter;
    this.start(effect, fighter.x, fighter.y);
    const [red, green, blue] = effect.targetColorOffset ?? [0, 0, 0];
    if (!effect.targetColorOffset) return;
    fighter.changeColor(
      new ColorMatrixFilter([1, 0, 0, 0, red, 0, 1, 0, 0, green, 0, 0, 1, 0, blue, 0, 0, 0, 1, 0]),
    );
  }

  override render(): void {
    if (this._buff?.finished) this.remove();
    else if (this._fighter) this.place(this._fighter.x, this._fighter.y);
  }

  /** Loops the clip, so that the effect lasts as long as the buff. */
  override renderAnimate(): void {
    if (this.frame === this.clip.totalFrame - 1) this.frame = 0;
    super.renderAnimate();
  }

  override remove(): void {
    super.remove();
    this._fighter?.resumeColor();
    this._fighter = this._buff = null;
  }
}
