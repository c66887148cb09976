import { mix, Path, type Pt, tone } from '../../art/Ink';
import { type Form, on } from './Field';
import { dyesOf, type Limb } from './matter';

const BARK = '#8f5632';
const HEART = '#f2cf92';
const NEEDLES = '#3f8350';

/** Where each storey of branches begins, told from the foot, and how far it stands out. */
const STOREYS = [
  [0.32, 1],
  [0.46, 0.84],
  [0.6, 0.66],
  [0.73, 0.46],
] as const;

/** The points of a storey's rim, from below to above: how much higher they begin, and how far they reach. */
const BRANCHES = [
  [0.02, 1],
  [0.08, 0.8],
  [0.14, 0.56],
  [0.2, 0.3],
] as const;

/** A fir as long as the street: it stands behind him until he has called, and then it lies there. */
export const timber: Form = (field) => {
  const { width, height, step, grown, peak, look } = field;
  const { deep, accent } = dyesOf(look);
  const lies = grown >= 0.9;
  const long = width * 0.98;
  /** A point so far up the stem and so far out, in shares of the whole. */
  const spot = (up: number, out: number): Pt =>
    lies
      ? [up * long - width * 0.5, Math.min(-1, -height * (0.2 - out * 0.76))]
      : [out * height * 0.36, -up * long];
  const stem = (up: number) => 0.17 - up * 0.13;
  const sway = [0, 0.05, -0.04][step % 3];
  const at = on(field);
  const dust = [-0.34, -0.08, 0.2, 0.42].map((x, i): Limb => {
    const high = (peak ? 0.2 : 0.12) + ((i + step) % 3) * 0.03;
    return {
      spine: [at(x - 0.08, 0.02), at(x, high), at(x + 0.08, 0.02)],
      widths: [0.03, 0.07, 0.03].map((share) => share * height),
    };
  });
  return {
    limbs: lies ? dust : [],
    under: (ink) => {
      ink.shape(
        Path.polygon([spot(0.02, -stem(0)), spot(0.8, -0.03), spot(0.8, 0.03), spot(0.02, stem(0))]),
        tone(BARK),
        { line: 1.8, lit: [2, -3] },
      );
      for (const [up, out] of [
        [0.1, -0.5],
        [0.17, 0.4],
        [0.24, -0.2],
      ])
        ink.line(
          Path.stroke([spot(up, out * stem(up)), spot(up + 0.09, out * stem(up))]),
          mix(BARK, deep, 0.5),
          2,
        );
      for (const [i, [up, out]] of STOREYS.entries()) {
        // Each branch hangs a little towards the foot and ends in a point of its own.
        const side = (way: number): Pt[] =>
          BRANCHES.flatMap(([from, far]) => [
            spot(up + from - 0.05, way * (far * out + sway)),
            spot(up + from, way * far * out * 0.62),
          ]);
        ink.shape(
          Path.polygon([spot(up + 0.26, 0), ...side(-1).reverse(), spot(up - 0.01, 0), ...side(1)]),
          tone(mix(NEEDLES, '#ffffff', i * 0.05)),
          { line: 1.9, lit: [3, -3] },
        );
      }
      if (!lies) return;
      // Whoever wants to know its age can count.
      const [x, y] = spot(0.02, 0);
      for (const [size, color] of [
        [1, HEART],
        [0.7, BARK],
        [0.58, HEART],
        [0.3, accent],
      ] as const) {
        const ring = Path.circle(x, y, height * 0.09 * size, height * 0.155 * size);
        if (size === 1) ink.shape(ring, tone(color), { line: 1.8 });
        else ink.flat(ring, color);
      }
    },
  };
};
