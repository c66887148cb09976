import { mix, Path, type Pt, tone } from '../../art/Ink';
import { type Form, on } from './Field';
import { dyesOf } from './matter';

/** Where each length of cloth hangs, how wide it is, and how near it comes to the ground. */
const LENGTHS = [
  [-0.41, 0.085, 0.12],
  [-0.21, 0.1, 0.26],
  [-0.01, 0.09, 0.08],
  [0.2, 0.105, 0.2],
  [0.41, 0.085, 0.1],
] as const;

/** Everything that was ever dyed is hung out over the street. */
export const drying: Form = (field) => {
  const at = on(field);
  const { step, grown, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  // It never came out as ordered.
  const dyes = [
    edge,
    mix(accent, '#ffb0c0', 0.6),
    mix(edge, deep, 0.5),
    mix(accent, core, 0.4),
    mix(edge, '#ff5a8a', 0.6),
  ];
  const wind = (i: number) => Math.sin(step * 2.1 + i * 1.3) * (peak ? 0.045 : 0.02);
  const line = (x: number): Pt => at(x, 0.9 + x * x * 0.36);
  return {
    limbs: [],
    under: (ink) => {
      ink.line(Path.stroke([-0.5, -0.25, 0, 0.25, 0.5].map(line)), deep, 2.6);
      for (const [i, [x, wide, low]] of LENGTHS.entries()) {
        const foot = Math.max(0.02, 0.9 - (0.9 - low) * (0.4 + 0.6 * grown));
        const blown = (share: number, side: number): Pt =>
          at(x + side * wide + wind(i) * share ** 2 * (1 + side * 0.3), 0.9 - (0.9 - foot) * share);
        const [left, right] = [-1, 1].map((side) => [0.35, 0.7, 1].map((share) => blown(share, side)));
        const outline = [line(x - wide), line(x + wide), ...right, blown(1.03, 0), ...left.reverse()];
        ink.shape(Path.blob(outline, 0.07), tone(dyes[i], 0.8), { line: 1.8, lit: [3, -3] });
        for (const side of [-0.45, 0.3])
          ink.line(
            Path.stroke([0.08, 0.5, 0.94].map((share) => blown(share, side))),
            tone(dyes[i]).shade,
            2,
            0.7,
          );
      }
    },
  };
};
