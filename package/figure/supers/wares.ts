import { needle, polar } from '../../art/forms';
import { type Ink, mix, n, Path, type Pt, tone } from '../../art/Ink';
import { star } from '../../effects/shapes';
import { type Form, on } from './Field';
import { letter } from './letter';
import { dyesOf, type Limb, pieceOf } from './matter';
import { put, thingOf } from './thing';

const TURN = Math.PI * 2;
const WOOD = '#8a5a34';
const GOLD = '#f2c23c';

/** What hangs over the shops of a lane comes down, one board beside the other. */
export const signs: Form = (field) => {
  const at = on(field);
  const { width, height, step, grown, peak, look } = field;
  const { accent, core, deep } = dyesOf(look);
  const boards = [
    ['老酒', -0.41, 0.86, -7],
    ['香油', 0.4, 0.82, 8],
    ['春茶', -0.21, 0.74, 5],
    ['百药', 0.2, 0.78, -5],
    ['新米', 0, 0.96, -2],
  ] as const;
  const thick = (...shares: number[]) => shares.map((share) => share * height);
  const swell = [0, 0.03, 0.015][step % 3];
  const splash = (side: number, reach: number, high: number): Limb => ({
    spine: [at(side * 0.04, 0.05), at(side * reach * 0.6, high + swell), at(side * reach, 0.04)],
    widths: thick(0.05, 0.08, 0.02),
  });
  return {
    limbs:
      grown < 0.9
        ? []
        : [
            splash(-1, 0.49, 0.1),
            splash(1, 0.49, 0.1),
            ...(peak ? [splash(-1, 0.32, 0.22), splash(1, 0.32, 0.22)] : []),
          ],
    under: (ink) => {
      for (const [i, [words, x, high, lean]] of boards.entries()) {
        const turn = ((lean + Math.sin(step * 2.1 + i) * 1.2) * Math.PI) / 180;
        const [half, tall] = [width * 0.075, height * high];
        const foot = at(x, 0.01);
        const spot = (across: number, up: number): Pt =>
          polar(up * tall, turn - Math.PI / 2, ...polar(across * half, turn, ...foot));
        const frame = (inset: number) =>
          Path.polygon([
            spot(-1 + inset, inset * 0.3),
            spot(-1 + inset, 1 - inset * 0.3),
            spot(1 - inset, 1 - inset * 0.3),
            spot(1 - inset, inset * 0.3),
          ]);
        ink.shape(frame(0), tone(i % 2 ? WOOD : mix(accent, WOOD, 0.35)), { line: 1.9, lit: [2, -3] });
        ink.flat(frame(0.24), i % 2 ? mix(accent, deep, 0.45) : deep);
        const size = Math.min(half * 1.75, tall * 0.36);
        for (const [k, sign] of [...words].entries())
          letter(ink, sign, spot(0, 0.76 - k * 0.34), size, i % 2 ? core : GOLD, (turn * 180) / Math.PI);
      }
    },
  };
};

/** Two ropes over the street, and a flame in every lantern: with each blow another boils over. */
export const lanterns: Form = (field) => {
  const at = on(field);
  const { width, height, step, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  const hung = [
    [-0.41, 0.62],
    [-0.25, 0.8],
    [-0.13, 0.46],
    [0.02, 0.76],
    [0.16, 0.48],
    [0.29, 0.79],
    [0.42, 0.6],
  ].map(([x, y], i): Pt => [x + Math.sin(step * 2.1 + i * 1.3) * 0.008, y]);
  const [rx, ry] = [width * 0.07, height * 0.115];
  const spilling = hung.filter((_, i) => peak || (i + step) % 3 === 0);
  return {
    limbs: spilling.map(([x, y], i): Limb => {
      const foot = peak ? 0.02 : y - 0.36;
      return {
        single: true,
        spine: [0, 0.4, 0.8, 1].map((share) =>
          at(x + Math.sin(share * 4 + i) * 0.012, y - 0.1 + (foot - y + 0.1) * share),
        ),
        widths: [0.012, 0.024, 0.034, 0.004].map((share) => share * height),
      };
    }),
    under: (ink) => {
      for (const high of [0.99, 0.9])
        ink.line(
          Path.stroke([-0.5, -0.25, 0, 0.25, 0.5].map((x) => at(x, high - 0.1 * (1 - (x / 0.5) ** 2)))),
          deep,
          2.2,
        );
    },
    over: (ink) => {
      for (const [i, [sx, sy]] of hung.entries()) {
        const [x, y] = at(sx, sy);
        const isHot = peak || (i + step) % 3 === 0;
        ink.line(Path.open([[x, y - ry], at(sx, 0.86)]), deep, 1.6);
        const paper = tone(isHot ? mix(accent, edge, 0.4) : accent, 0.8);
        ink.shape(Path.circle(x, y, rx, ry), paper, { line: 1.8, lit: [3, -3] });
        ink.flat(
          Path.circle(x, y + ry * 0.12, rx * (isHot ? 0.62 : 0.4), ry * (isHot ? 0.7 : 0.5)),
          mix(edge, core, 0.6),
        );
        if (isHot) ink.flat(Path.circle(x, y + ry * 0.2, rx * 0.34, ry * 0.44), core);
        for (const rib of [0.42, 0.82])
          for (const side of [-1, 1])
            ink.line(
              Path.stroke(
                [
                  [x, y - ry * 0.94],
                  [x + side * rx * rib, y],
                  [x, y + ry * 0.94],
                ],
                0.22,
              ),
              paper.shade,
              1,
              0.8,
            );
        for (const end of [-1, 1])
          ink.shape(
            Path.band(
              [
                [x - rx * 0.42, y + end * ry],
                [x + rx * 0.42, y + end * ry],
              ],
              [2.2, 2.2],
            ),
            tone(GOLD),
            { line: 1.1 },
          );
        ink.line(
          Path.stroke([
            [x, y + ry],
            [x + 1.5, y + ry * 1.6],
          ]),
          GOLD,
          2.6,
        );
      }
    },
  };
};

/** The great bell, without its tower: it swings, and one hears it with the whole body. */
export const toll: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const { accent, core, deep } = dyesOf(look);
  const bronze = tone(mix('#b98a3a', accent, 0.45));
  const waves = [-1, 1].flatMap((side) =>
    [0.3, 0.395, 0.48].slice(0, grown < 0.9 ? 0 : 3).map((x, i): Limb => {
      const far = Math.min(0.485, x + (step % 3) * 0.008);
      const high = (peak ? 0.34 : 0.24) + i * 0.06;
      return {
        spine: [-1, -0.5, 0, 0.5, 1].map((y) => at(side * (far - 0.07 * y * y), 0.44 + y * high)),
        widths: [0.006, 0.03, 0.044, 0.03, 0.006].map((share) => share * height * (peak ? 1.3 : 1)),
      };
    }),
  );
  return {
    limbs: waves,
    over: (ink) => {
      ink
        .line(Path.open([at(0, 1), at(0, 0.9)]), deep, 6)
        .line(Path.open([at(0, 1), at(0, 0.9)]), bronze.light, 2.4);
      ink.shape(Path.circle(...at(0, 0.14), height * 0.07), tone(mix('#6a5a50', accent, 0.2)), { line: 1.8 });
      const coat = [
        at(-0.05, 0.93),
        at(-0.13, 0.86),
        at(-0.165, 0.6),
        at(-0.19, 0.3),
        at(-0.24, 0.17),
        at(0, 0.14),
        at(0.24, 0.17),
        at(0.19, 0.3),
        at(0.165, 0.6),
        at(0.13, 0.86),
        at(0.05, 0.93),
      ];
      ink.shape(Path.blob(coat, 0.12), bronze, { line: 2.2, lit: [7, -3], gloss: true });
      for (const [y, half] of [
        [0.28, 0.19],
        [0.5, 0.17],
        [0.78, 0.145],
      ])
        ink.line(Path.stroke([at(-half, y), at(0, y - 0.025), at(half, y)]), bronze.shade, 3);
      for (const y of [0.6, 0.69])
        for (const x of [-0.1, -0.04, 0.04, 0.1])
          ink.shape(Path.circle(...at(x, y), 3.2), tone(bronze.light), { line: 1 });
      ink.line(Path.stroke([at(-0.1, 0.84), at(-0.13, 0.6), at(-0.15, 0.36)]), core, 3, 0.8);
    },
  };
};

/** A seal as big as a house. What it has struck is settled, and bears the mark. */
export const stamp: Form = (field) => {
  const at = on(field);
  const { height, step, grown, fade, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  const red = mix(accent, '#d8281e', 0.3);
  const swell = [0, 0.03, 0.015][step % 3];
  const thick = (...shares: number[]) => shares.map((share) => share * height);
  const splash = (side: number, high: number, reach: number): Limb => ({
    spine: [at(side * 0.24, 0.04), at(side * reach * 0.85, high + swell), at(side * reach, high * 0.5)],
    widths: thick(0.05, 0.08, 0.01),
  });
  const mark = (ink: Ink, [x, y]: Pt, half: number, color: string): void => {
    const square = (size: number) =>
      Path.polygon([
        [x - size, y - size],
        [x + size, y - size],
        [x + size, y + size],
        [x - size, y + size],
      ]);
    ink.line(square(half), color, half * 0.16).line(square(half * 0.78), color, half * 0.05);
    letter(ink, '讫', [x, y], half * 1.45, color);
  };
  return {
    limbs:
      grown < 0.9
        ? []
        : [splash(-1, 0.18, 0.49), splash(1, 0.2, 0.49), splash(-1, 0.4, 0.4), splash(1, 0.42, 0.4)],
    shuts: true,
    under: (ink) => {
      if (fade > 0) {
        ink.raw(`<g opacity="${n(1 - fade * 0.8)}">`);
        mark(ink, at(0, 0.5), height * 0.4, red);
        ink.raw('</g>');
        return;
      }
      const jade = tone(mix('#e8e0cc', edge, 0.25));
      // A sleeping cat for a handle: somebody has taken his time over it.
      const cat = [
        at(-0.16, 0.72),
        at(-0.17, 0.86),
        at(-0.08, 0.93),
        at(0.03, 0.88),
        at(0.07, 0.97),
        at(0.11, 0.93),
        at(0.16, 0.97),
        at(0.18, 0.82),
        at(0.15, 0.72),
      ];
      ink.shape(Path.blob(cat, 0.1), jade, { line: 1.9, lit: [4, -4] });
      ink.line(Path.stroke([at(0.08, 0.85), at(0.1, 0.84), at(0.12, 0.85)]), deep, 1.6);
      ink.line(Path.stroke([at(-0.15, 0.76), at(-0.05, 0.78), at(0.02, 0.75)]), jade.shade, 3);
      const block = [at(-0.27, 0.06), at(-0.26, 0.72), at(0.26, 0.72), at(0.27, 0.06)];
      ink.shape(Path.polygon(block), jade, { line: 2.2, lit: [7, -5], gloss: true });
      mark(ink, at(0, 0.4), height * 0.2, red);
      const paste = [at(-0.29, 0), at(-0.28, 0.1), at(0.28, 0.1), at(0.29, 0)];
      ink.shape(Path.polygon(paste), tone(red), { line: 1.8 });
      ink.line(Path.open([at(-0.24, 0.66), at(-0.24, 0.2)]), core, 3, 0.8);
    },
  };
};

const plank = (hub: Pt, turn: number, from: number, to: number, half: number): Path =>
  Path.polygon(
    [from, to].flatMap((far, i) =>
      [-half, half].map((aside) =>
        polar(i ? -aside : aside, turn + Math.PI / 2, ...polar(far, turn, ...hub)),
      ),
    ),
  );

/** A mill wheel and its two small ones: what they scoop up they throw. */
export const wheel: Form = (field) => {
  const { width, height, step, grown, peak, look } = field;
  const { accent, core, deep } = dyesOf(look);
  const paddles = 9;
  const spin = (step / 3) * (TURN / paddles);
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
    return { spine, widths: [0.03, 0.06, 0.05, 0.004].map((share) => share * height) };
  });
  const at = on(field);
  const spray = [-1, 1].map(
    (side): Limb => ({
      spine: [at(side * 0.1, 0.05), at(side * 0.32, 0.1 + (step % 3) * 0.015), at(side * 0.49, 0.05)],
      widths: [0.05, 0.08, 0.02].map((share) => share * height),
    }),
  );
  return {
    limbs: [...flung, ...spray],
    under: (ink) => {
      for (const [x, r, way] of wheels) {
        const hub: Pt = [x, -r];
        const wood = tone(mix(WOOD, accent, 0.18));
        for (let i = 0; i < paddles; i++) {
          const turn = way * spin + (i / paddles) * TURN;
          ink.shape(plank(hub, turn, r * 0.8, r, r * 0.11), wood, { line: 1.5 });
        }
        const ring = (far: number, wide: number, color: string) =>
          ink
            .line(Path.circle(...hub, r * far), mix(color, '#1a1320', 0.85), r * wide + 3)
            .line(Path.circle(...hub, r * far), color, r * wide);
        ring(0.78, 0.15, wood.base);
        for (let i = 0; i < paddles; i += 1) {
          const turn = way * spin + ((i + 0.5) / paddles) * TURN;
          ink.shape(
            Path.band([polar(r * 0.12, turn, ...hub), polar(r * 0.74, turn, ...hub)], [r * 0.045, r * 0.04]),
            wood,
            { line: 1.2 },
          );
        }
        ring(0.8, 0.05, accent);
        ink.shape(Path.circle(...hub, r * 0.18), tone(accent), { line: 1.6 });
        ink.flat(Path.circle(...hub, r * 0.07), deep);
        ink.flat(Path.circle(hub[0] - r * 0.06, hub[1] - r * 0.07, r * 0.04), core);
      }
    },
  };
};

/** Everything of that kind that there is in the town falls from the sky. */
export const hail: Form = (field) => {
  const { width, height, step, grown, peak, look } = field;
  const thing = thingOf(look);
  const at = on(field);
  const count = grown < 0.9 ? 5 : peak ? 13 : 10;
  const splash = [-0.4, -0.14, 0.14, 0.4].map(
    (x, i): Limb => ({
      spine: [at(x - 0.09, 0.02), at(x, 0.09 + ((i + step) % 3) * 0.04), at(x + 0.09, 0.02)],
      widths: [0.03, 0.06, 0.03].map((share) => share * height),
    }),
  );
  return {
    limbs: grown < 0.9 ? [] : splash,
    under: (ink) => {
      if (!thing) return;
      const long = Math.min(height * 0.44, (width * 0.16 * thing.width) / thing.height);
      for (let i = 0; i < count; i++) {
        const x = ((i * 7) % count) / (count - 1) - 0.5;
        const fall = ((i * 5 + step * 4) % 12) / 12;
        const top = -height + (height - long * 0.9) * fall;
        const streak: Pt = [x * width * 0.9 - 6, top - long * 0.3];
        ink.flat(
          needle([streak[0] - 5, Math.max(-height, streak[1] - 22)], streak, 2),
          dyesOf(look).edge,
          0.8,
        );
        put(ink, thing, [x * width * 0.9 - 4, top], long, 82 + ((i * 37) % 17));
      }
    },
  };
};

/** Shells go up from the whole street and open, ring within ring. */
export const fireworks: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const { accent, core, edge } = dyesOf(look);
  const piece = pieceOf(look);
  const shells = (
    [
      [-0.3, 0.62, 0.35],
      [0.29, 0.6, 0.37],
      [0, 0.74, 0.25],
      [-0.1, 0.28, 0.2],
      [0.14, 0.26, 0.17],
    ] as const
  ).slice(0, grown < 0.9 ? 2 : 5);
  return {
    limbs: [],
    over: (ink) => {
      for (const [i, [sx, sy, share]] of shells.entries()) {
        const [x, y] = at(sx, sy);
        for (let k = 1; k < 8; k++) {
          const [tx, ty] = at(sx * (0.45 + 0.07 * k), (sy * (k + (step % 3) / 3)) / 9);
          ink.flat(Path.circle(tx, ty, 0.8 + k * 0.22), k % 2 ? edge : core);
        }
        const open = [0.88, 0.95, 1][(step + i) % 3] * (peak ? 1.06 : 1) * (0.6 + 0.4 * grown);
        const r = share * height * open;
        const rays = i < 2 ? 20 : 14;
        for (const [reach, inner, color, wide, turned] of [
          [1, 0.5, mix(accent, edge, (i % 3) * 0.5), 3.2, 0],
          [0.8, 0.3, edge, 2.4, 0.5],
          [0.52, 0.12, core, 1.8, 0],
        ] as const)
          for (let k = 0; k < rays; k++) {
            const turn = ((k + turned) / rays) * TURN + i * 0.3;
            // What burns out sinks.
            const sag = r * reach * 0.12;
            const [fx, fy] = polar(r * inner, turn, x, y);
            const [tx, ty] = polar(r * reach * (k % 2 ? 0.88 : 1), turn, x, y + sag);
            ink.flat(needle([fx, fy], [tx, ty], wide), color);
            if (reach === 1) ink.flat(Path.circle(tx, ty, k % 2 ? 1.6 : 2.6), k % 2 ? core : edge);
          }
        for (let k = 0; k < 5; k++) {
          const turn = (k / 5) * TURN + i + step * 0.2;
          const [px, py] = polar(r * 0.84, turn, x, y);
          piece(ink, px, Math.min(-4, py), r * 0.22 + 4, turn, k + i);
        }
        ink.flat(star({ x, y, count: 9, length: r * 0.3, heart: 0.3, seed: i + step }), core);
      }
    },
  };
};
