import type { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';

/** Endless animations of buttons and spinners. */
export class Animate {
  static scale(
    node: Display,
    scaleSmall: number,
    scaleBig: number,
    defTime: number,
    defXScale = 1,
    defYScale = 1,
  ): void {
    const at = (scale: number) => ({ scaleX: scale * defXScale, scaleY: scale * defYScale });
    Object.assign(node, at(scaleSmall));
    Tween.get(node, { loop: true }).to(at(scaleBig), defTime).to(at(scaleSmall), defTime);
  }

  static circle(node: Display, speed = 2000): void {
    Tween.get(node, { loop: true }).to({ rotation: 360 }, speed, Ease.sineIn);
  }
}
