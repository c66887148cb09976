import { along, polar, TURN } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { type Dyes, dyesOf } from './dyes';
import { type Form, isComing, on, thickOn } from './Field';
import type { Limb } from './limbs';

export const WOOD = '#8a5a34';
const BARK = '#8f5632';
const HEART = '#f2cf92';
const NEEDLES = '#3f8350';

/** Where each layer of branches begins, measured from the foot, and how far it stands out. */
const STOREYS = [
  [0.32, 1],
  [0.46, 0.84],
  [0.6, 0.66],
  [0.73, 0.46],
] as const;

/** Points on the rim of a layer, from bottom to top: how much higher they begin, and how far they reach. */
const BRANCHES = [
  [0.02, 1],
  [0.08, 0.8],
  [0.14, 0.56],
  [0.2, 0.3],
] as const;

/** A fir as long as the street: it stands behind the fighter, falls, and lies there. */
export const timber: Form = (field) => {
  const { width, height, step, peak, look } = field;
  const { deep, accent } = dyesOf(look);
  const lies = !isComing(field);
  const long = width * 0.98;
  /** Returns a point on the tree: how far up the stem and how far out, in shares of the whole. */
  const spot = (up: number, out: number): Pt =>
    lies
      ? [up * long - width * 0.5, Math.min(-1, -height * (0.2 - out * 0.76))]
      : [out * height * 0.36, -up * long];
  const stem = (up: number) => 0.17 - up * 0.13;
  const bend = [0, 0.05, -0.04][step % 3];
  const [at, thick] = [on(field), thickOn(field)];
  const dust = [-0.34, -0.08, 0.2, 0.42].map((x, i): Limb => {
    const high = (peak ? 0.2 : 0.12) + ((i + step) % 3) * 0.03;
    return {
      spine: [at(x - 0.08, 0.02), at(x, high), at(x + 0.08, 0.02)],
      widths: thick(0.03, 0.07, 0.03),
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
        const needles = tone(mix(NEEDLES, '#ffffff', i * 0.05));
        // Each branch hangs a little towards the foot and ends in a point of its own.
        const side = (way: number): Pt[] =>
          BRANCHES.flatMap(([from, far]) => [
            spot(up + from - 0.05, way * (far * out + bend)),
            spot(up + from, way * far * out * 0.62),
          ]);
        ink.shape(
          Path.polygon([spot(up + 0.26, 0), ...side(-1).reverse(), spot(up - 0.01, 0), ...side(1)]),
          needles,
          { line: 1.9, lit: [height * 0.05, -height * 0.05] },
        );
        for (const [from, far] of BRANCHES)
          for (const way of [-1, 1]) {
            const bough = [0.14, 0.5, 0.86].map((share) =>
              spot(up + from + 0.05 - share * 0.09, way * share * (far * out + bend)),
            );
            ink.stroke(bough, needles.shade, 5);
          }
      }
      if (!lies) return;
      // The rings of the cut trunk.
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

/** Paddles of each wheel. */
const PADDLES = 9;

/** A mill wheel between two small ones. They throw what they scoop up. */
export const wheel: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { width, height, step, grown, peak, look } = field;
  const spin = (step / 3) * (TURN / PADDLES);
  const big = height * 0.45 * (0.6 + 0.4 * grown);
  const wheels: readonly (readonly [x: number, r: number, way: number])[] = [
    [-0.35 * width, height * 0.23, -1],
    [0.35 * width, height * 0.26, -1],
    [0, big, 1],
  ];
  const flung = [0, 1, 2, 3].map((i): Limb => {
    const from = -2.5 + i * 0.85 + spin * 0.6;
    const r = big * (peak ? 1.16 : 1.04);
    const spine = [0, 0.3, 0.6, 0.85].map((turn, k): Pt => {
      const [x, y] = polar(r * (1 + k * 0.05), from + turn, 0, -big);
      return [x, Math.max(-height * 0.98, Math.min(-3, y))];
    });
    return { spine, widths: thick(0.03, 0.06, 0.05, 0.004) };
  });
  const spray = [-1, 1].map(
    (side): Limb => ({
      spine: [at(side * 0.1, 0.05), at(side * 0.32, 0.1 + (step % 3) * 0.015), at(side * 0.49, 0.05)],
      widths: thick(0.05, 0.08, 0.02),
    }),
  );
  return {
    limbs: [...flung, ...spray],
    under: (ink) => {
      for (const [x, r, way] of wheels) drawWheel(ink, [x, -r], r, way * spin, dyesOf(look));
    },
  };
};

function drawWheel(ink: Ink, hub: Pt, r: number, spin: number, { accent, core, deep }: Dyes): void {
  const wood = tone(mix(WOOD, accent, 0.18));
  const ring = (far: number, wide: number, color: string) =>
    ink
      .line(Path.circle(...hub, r * far), mix(color, '#1a1320', 0.85), r * wide + 3)
      .line(Path.circle(...hub, r * far), color, r * wide);
  for (let i = 0; i < PADDLES; i++) {
    const at = along(...hub, spin + (i / PADDLES) * TURN, r);
    const paddle = [at(0.8, -0.11), at(0.8, 0.11), at(1, 0.11), at(1, -0.11)];
    ink.shape(Path.polygon(paddle), wood, { line: 1.5 });
  }
  ring(0.78, 0.15, wood.base);
  for (let i = 0; i < PADDLES; i++) {
    const turn = spin + ((i + 0.5) / PADDLES) * TURN;
    const spoke = [polar(r * 0.12, turn, ...hub), polar(r * 0.74, turn, ...hub)];
    ink.shape(Path.band(spoke, [r * 0.045, r * 0.04]), wood, { line: 1.2 });
  }
  ring(0.8, 0.05, accent);
  ink.shape(Path.circle(...hub, r * 0.18), tone(accent), { line: 1.6 });
  ink.flat(Path.circle(...hub, r * 0.07), deep);
  ink.flat(Path.circle(hub[0] - r * 0.06, hub[1] - r * 0.07, r * 0.04), core);
}
