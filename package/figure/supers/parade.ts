import { mix, Path, type Pt, tone } from '../../art/Ink';
import { type Form, on } from './Field';
import { dyesOf, type Limb } from './matter';

/** A hand as high as a house comes up through the paving, and closes. */
export const hand: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak } = field;
  const thick = (...shares: number[]) => shares.map((share) => share * height);
  const sway = [0, 0.012, -0.008][step % 3];
  const fingers = [
    [-0.13, 0.62, -0.3, 0.92],
    [-0.04, 0.66, -0.1, 0.97],
    [0.05, 0.65, 0.12, 0.96],
    [0.13, 0.58, 0.32, 0.84],
  ].map(([x, y, tx, ty], i): Limb => {
    const [mx, my] = [(x + tx) / 2, (y + ty) / 2 + 0.02];
    // It closes from the tips.
    const bent = peak ? at(mx * 1.25, my + 0.1) : at(mx, my);
    const tip = peak ? at(tx * 1.25, ty - 0.24) : at(tx + sway * (i + 1), ty);
    const knuckle = peak ? [at(tx * 1.3, ty + 0.01)] : [];
    const spine = [at(x, y - 0.08), at(x, y + 0.06), bent, ...knuckle, tip];
    return { spine, widths: thick(0.075, 0.075, 0.068, ...(peak ? [0.062, 0.012] : [0.045])) };
  });
  const splash = (side: number, far: boolean): Limb => ({
    far,
    spine: [at(side * 0.1, 0.04), at(side * 0.3, (far ? 0.26 : 0.12) + sway), at(side * 0.49, 0.04)],
    widths: thick(0.07, far ? 0.09 : 0.08, 0.02),
  });
  return {
    limbs: [
      splash(-1, true),
      splash(1, true),
      { spine: [at(-0.02, 0), at(-0.01, 0.2), at(0, 0.4)], widths: thick(0.16, 0.13, 0.16) },
      { spine: [at(0, 0.32), at(0, 0.46), at(0, 0.6)], widths: thick(0.17, 0.22, 0.2) },
      ...(grown < 0.9 ? fingers.slice(1, 3) : fingers),
      {
        spine: [at(-0.1, 0.36), at(-0.24, 0.46), at(-0.34, 0.58), at(-0.42, 0.66 + sway)],
        widths: thick(0.1, 0.09, 0.08, 0.045),
      },
      splash(-1, false),
      splash(1, false),
    ],
  };
};

/** Wings enough to darken the street, all going the same way. */
export const flock: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak } = field;
  const places = [
    [-0.3, 0.74, 0.8],
    [0.05, 0.82, 0.85],
    [0.34, 0.66, 0.85],
    [-0.32, 0.3, 1.05],
    [0.02, 0.48, 1.3],
    [0.3, 0.24, 1.1],
  ];
  return {
    limbs: places.slice(0, grown < 0.9 ? 4 : 6).flatMap(([x, y, scale], i): Limb[] => {
      const size = scale * (peak ? 1.15 : 1);
      const up = [0.27, 0.1, -0.17][(step + i) % 3];
      const part = (points: readonly Pt[], ...fat: number[]): Limb => ({
        single: true,
        smooth: true,
        far: i < 3,
        spine: points.map(([dx, dy]) => at(x + dx * size, Math.max(0.02, y + dy * size))),
        widths: fat.map((share) => share * size * height),
      });
      const wing = (sweep: number, high: number): Limb =>
        part(
          [
            [0.03, 0.005],
            [0.02 + sweep * 0.1, high * 0.5],
            [0.01 + sweep * 0.5, high * 0.95],
            [sweep, high * 0.92],
          ],
          0.034,
          0.046,
          0.032,
          0.003,
        );
      const tail = (aside: number): Limb =>
        part(
          [
            [-0.06, 0],
            [-0.12, aside * 0.6],
            [-0.18, aside],
          ],
          0.022,
          0.014,
          0.002,
        );
      return [
        wing(0.07, up * 0.85 + 0.03),
        tail(0.035),
        tail(-0.03),
        part(
          [
            [-0.1, -0.004],
            [0, -0.008],
            [0.07, 0.012],
            [0.1, 0.022],
            [0.135, 0.012],
          ],
          0.01,
          0.036,
          0.03,
          0.026,
          0.003,
        ),
        wing(-0.15, up),
      ];
    }),
  };
};

/** The dragon of the festival: silk over hoops, a head of paper, and a good many feet below it. */
export const dragon: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  const thick = (...shares: number[]) => shares.map((share) => share * height);
  const joints = Array.from({ length: 10 }, (_, i) => -0.46 + i * 0.065);
  const ridge = (x: number) => 0.5 + 0.15 * Math.sin(x * 17 - step * 2.1) * (0.4 + 0.6 * grown) + x * 0.12;
  const spine = joints.map((x) => at(x, ridge(x)));
  const girth = joints.map((_, i) => height * (0.05 + 0.06 * Math.min(1, i / 3)));
  const toss = [0, 0.025, 0.01][step % 3];
  const head = (x: number, y: number): Pt => at(x, y + toss);
  const lock = (x: number, y: number, tx: number, ty: number): Limb => ({
    spine: [head(x, y), head((x + tx) / 2, (y + ty) / 2 + 0.04), head(tx, ty)],
    widths: thick(0.05, 0.05, 0.005),
  });
  const gape = peak ? 0.07 : 0.02;
  return {
    limbs: [
      lock(0.2, 0.86, 0, 0.97),
      lock(0.18, 0.76, -0.06, 0.82),
      lock(0.18, 0.66, -0.02, 0.64),
      lock(0.2, 0.54, 0.08, 0.38),
      { spine: [at(-0.44, 0.46), at(-0.48, 0.62), at(-0.44, 0.8)], widths: thick(0.05, 0.05, 0.005) },
      ...(peak
        ? [
            {
              spine: [head(0.38, 0.56), at(0.44, 0.36), at(0.45, 0.18), at(0.49, 0.04)],
              widths: thick(0.03, 0.07, 0.1, 0.03),
            },
          ]
        : []),
    ],
    under: (ink) => {
      for (const [i, x] of joints.entries()) {
        const beat = step * 2.1 + i * 2.4;
        const [fx, fy] = at(x + Math.sin(beat) * 0.02, 0.05 + Math.max(0, Math.cos(beat)) * 0.07);
        ink.shape(
          Path.band(
            [
              [fx, fy - height * 0.16],
              [fx, fy],
            ],
            thick(0.026, 0.022),
          ),
          tone(deep),
          { line: 1.3 },
        );
        ink.shape(Path.circle(fx + 3, fy, height * 0.038, height * 0.026), tone(core, 0.7), { line: 1.3 });
      }
      // The cloth hangs down to the ankles of those who carry it.
      const hem = joints.map((x, i) =>
        at(x - 0.01, 0.17 + (i % 2) * 0.035 + Math.sin(step * 2.1 + i) * 0.012),
      );
      ink.shape(Path.blob([...spine, ...[...hem].reverse()], 0.05), tone(mix(accent, deep, 0.3)), {
        line: 1.9,
      });
      for (const [i, [x, y]] of spine.entries())
        if (i > 0)
          ink.line(Path.stroke([[x, y], [x - 3, (y + hem[i][1]) / 2], hem[i]]), mix(accent, deep, 0.6), 1.8);
      ink.line(Path.stroke(hem), edge, 5).line(Path.stroke(hem), core, 1.8);
      for (const [i, [x, y]] of spine.entries()) {
        const r = girth[i];
        const fin: Pt[] = [
          [x - 8, y - r * 0.7],
          [x - 7, y - r * 1.9],
          [x + 7, y - r * 0.7],
        ];
        ink.shape(Path.polygon(fin), tone(edge), { line: 1.3 });
      }
      ink.shape(Path.band(spine, girth), tone(accent), { line: 2, lit: [2, -5] });
      for (const [i, [x, y]] of spine.entries()) {
        const r = girth[i] * 0.82;
        ink.line(
          Path.stroke([
            [x - 3, y - r],
            [x + 4, y],
            [x - 3, y + r],
          ]),
          core,
          2.2,
          0.9,
        );
      }
    },
    over: (ink) => {
      const antler = (x: number, far: boolean) => {
        const bone = tone(far ? '#d8c08a' : '#fff0c8');
        for (const [points, fat] of [
          [[head(x, 0.84), head(x - 0.03, 0.93), head(x - 0.07, 0.99)], 0.02],
          [[head(x - 0.025, 0.91), head(x + 0.02, 0.96), head(x + 0.035, 0.995)], 0.016],
        ] as const)
          ink.shape(Path.band(points, thick(fat, fat, 0.006)), bone, { line: 1.4 });
      };
      antler(0.29, true);
      const jaw = [
        head(0.19, 0.6),
        head(0.3, 0.53 - gape),
        head(0.42, 0.53 - gape),
        head(0.455, 0.5 - gape),
        head(0.4, 0.445 - gape),
        head(0.27, 0.44 - gape),
        head(0.17, 0.52),
      ];
      ink.shape(Path.blob(jaw, 0.12), tone(mix(accent, deep, 0.2)), { line: 1.9 });
      ink.flat(
        Path.polygon([head(0.22, 0.63), head(0.43, 0.62), head(0.42, 0.52 - gape), head(0.25, 0.52 - gape)]),
        deep,
      );
      for (const [x, y, long] of [
        [0.31, 0.62, 0.06],
        [0.37, 0.62, 0.06],
        [0.43, 0.61, 0.08],
        [0.34, 0.53 - gape, -0.05],
        [0.41, 0.53 - gape, -0.06],
      ]) {
        const [tx, ty] = head(x, y);
        const fang: Pt[] = [
          [tx - 4, ty],
          [tx + 3, ty],
          [tx, ty + height * long],
        ];
        ink.shape(Path.polygon(fang), tone('#fff6e0'), { line: 1 });
      }
      const skull = [
        head(0.15, 0.6),
        head(0.14, 0.76),
        head(0.21, 0.87),
        head(0.29, 0.84),
        head(0.34, 0.73),
        head(0.42, 0.71),
        head(0.455, 0.78),
        head(0.49, 0.72),
        head(0.48, 0.63),
        head(0.4, 0.6),
        head(0.25, 0.62),
      ];
      ink.shape(Path.blob(skull, 0.13), tone(accent), { line: 2.2, lit: [4, -5] });
      antler(0.23, false);
      const [ex, ey] = head(0.28, 0.755);
      ink.shape(Path.circle(ex, ey, height * 0.058), tone('#fffaf0', 0.4), { line: 1.9 });
      ink.flat(Path.circle(ex + height * 0.02, ey + 1, height * 0.028), deep);
      const brow = [head(0.2, 0.8), head(0.27, 0.835), head(0.35, 0.79), head(0.3, 0.8), head(0.24, 0.79)];
      ink.shape(Path.blob(brow, 0.1), tone(edge), { line: 1.3 });
      ink.flat(Path.circle(...head(0.455, 0.72), height * 0.016), deep);
      ink.line(Path.stroke([head(0.19, 0.645), head(0.32, 0.65), head(0.47, 0.655)]), core, 2.6);
      const whisker = [head(0.46, 0.67), head(0.5, 0.76), head(0.45, 0.88), head(0.49, 0.96)];
      ink.line(Path.stroke(whisker), deep, 4).line(Path.stroke(whisker), core, 2.2);
    },
  };
};
