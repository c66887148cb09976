import { GameConfig } from '../../content/GameConfig';
import { Bitmap } from '../../engine/Bitmap';
import { Ease, Tween } from '../../engine/Tween';
import { Ress } from '../../foundation/Ress';

const FADE_MS = 380;
/** Colours up to this value flash with a lower alpha. */
const MAX_DARK_COLOR = 0x7fffff;

/** A flash over the whole screen. */
export class ShineEffectView extends Bitmap {
  isActive = false;

  init(color: number, alpha: number): void {
    this.texture = Ress.getTexture('white_png');
    const { x, y } = GameConfig.GAME_SIZE;
    this.scale.set(x / (this.width || 1), y / (this.height || 1));
    this.isActive = true;
    this.alpha = color > MAX_DARK_COLOR ? alpha : alpha * 0.8;
    Tween.removeTweens(this);
    Tween.get(this)
      .to({ alpha: 0 }, FADE_MS, Ease.quadOut)
      .call(() => this.removeSelf(), null);
  }

  removeSelf(): void {
    this.isActive = false;
    Tween.removeTweens(this);
    this.detach();
  }
}
