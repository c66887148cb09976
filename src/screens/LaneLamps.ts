import { Display } from '../engine/Display';
import { Ease, Tween } from '../engine/Tween';
import { UI } from '../foundation/UI';
import { Arcade } from '../startup/Arcade';
import { LAMP_DROP, LANE_ROPES } from './laneRopes';

/** Milliseconds until the first lantern lights up, and from one to the next. */
const [FIRST_LAMP_MS, NEXT_LAMP_MS] = [600, 60];

/** Shows the progress in the arcade: each stage won lights more lanterns over the lane. */
export class LaneLamps extends Display {
  constructor() {
    super();
    this.position.x = UI.WINSIZE_W / 2;
    const places = LANE_ROPES.flatMap((rope) =>
      [1, -1].flatMap((side) => rope.slice(1, -1).map(([x, y]) => [side * x, y + LAMP_DROP] as const)),
    );
    const lit = places.slice(0, Math.ceil(places.length * Arcade.share));
    for (const [i, [x, y]] of lit.entries()) {
      const lamp = UI.addPic(this, 'laneLamp_png', x, y, true, 0);
      Tween.get(lamp)
        .wait(FIRST_LAMP_MS + i * NEXT_LAMP_MS)
        .to({ scaleX: 1, scaleY: 1 }, 300, Ease.backOut);
    }
  }
}
