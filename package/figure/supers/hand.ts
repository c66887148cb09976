import type { Pt } from '../../art/Ink';
import { type Form, isComing, on, thickOn } from './Field';
import type { Limb } from './limbs';

/** A hand as high as a house comes up through the paving, and closes. */
export const hand: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { width, height, step, peak } = field;
  // However wide its field is, it keeps the shape of a hand.
  const spot = (x: number, y: number): Pt => at((x * height * 1.45) / width, y);
  const limb = (shares: readonly number[], ...points: readonly Pt[]): Limb => ({
    spine: points.map(([x, y]) => spot(x, y)),
    widths: thick(...shares),
  });
  const tremble = [0, 0.025, -0.015][step % 3];
  const closed = peak && step % 2 === 1;
  // Before the hand closes, it spreads as wide as it can.
  const spread = peak ? 1.25 : 1;
  const fingers = [
    [-0.14, 0.56, -0.23, 0.85],
    [-0.05, 0.62, -0.08, 0.96],
    [0.045, 0.62, 0.08, 0.95],
    [0.13, 0.56, 0.24, 0.83],
  ].map(([x, y, tx, ty], i) => {
    const bend = tremble * (i - 1.5);
    const root: Pt = [x, y - 0.08];
    const middle: Pt = [(x + tx) / 2, (y + ty) / 2];
    if (!closed) return [limb([0.085, 0.08, 0.055], root, middle, [tx * spread + bend, ty])];
    // The hand closes from the fingertips, which come down in front of the palm.
    const knuckle: Pt = [tx * 1.05, ty - 0.05 + bend];
    return [
      limb([0.085, 0.088, 0.082], root, middle, knuckle),
      limb([0.08, 0.078, 0.045], knuckle, [tx * 1.1, ty - 0.2], [tx * 0.9, ty - 0.36 + tremble]),
    ];
  });
  const thumb = closed
    ? limb([0.12, 0.1, 0.06], [-0.12, 0.28], [-0.25, 0.42], [-0.2, 0.6 + tremble])
    : limb([0.12, 0.1, 0.055], [-0.1, 0.3], [-0.23, 0.42], [-0.34 * spread, 0.6 + tremble]);
  const splash = (side: number, far: boolean): Limb => ({
    far,
    crest: true,
    spine: [
      at(side * 0.06, 0.05),
      at(side * 0.22, (far ? 0.18 : 0.08) + tremble),
      at(side * 0.38, far ? 0.12 : 0.05),
      at(side * 0.49, 0.03),
    ],
    widths: thick(0.06, far ? 0.08 : 0.07, 0.05, 0.015),
  });
  return {
    limbs: [
      splash(-1, true),
      splash(1, true),
      limb([0.17, 0.15, 0.2], [0.01, 0.14], [0, 0.2], [0, 0.36]),
      ...(closed ? fingers.map(([root]) => root) : fingers.flat().slice(0, isComing(field) ? 3 : 4)),
      limb([0.19, 0.25, 0.24], [0, 0.3], [0, 0.42], [0, 0.54]),
      ...(closed ? fingers.map(([, tip]) => tip) : []),
      thumb,
      splash(-1, false),
      splash(1, false),
    ],
  };
};
