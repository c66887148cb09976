import { needle, polar, radians, TURN } from '../../art/forms';
import { type Ink, mix, n, Path, type Pt, tone } from '../../art/Ink';
import { star } from '../../effects/shapes';
import { type Dyes, dyesOf } from './dyes';
import { type Field, type Form, isComing, on, sway, swellOf, thickOn } from './Field';
import { letter } from './letter';
import type { Limb } from './limbs';
import { pieceOf } from './matter';
import { WOOD } from './woods';

const GOLD = '#f2c23c';

/**
 * The words on each board, where it hangs, how high it is and how crooked. The characters look the same when mirrored.
 */
const BOARDS = [
  ['果品', -0.41, 0.86, -7],
  ['黄豆', 0.4, 0.82, 8],
  ['山菌', -0.21, 0.74, 5],
  ['百草', 0.2, 0.78, -5],
  ['大米', 0, 0.96, -2],
] as const;

/** The shop signs of a lane come down, one board beside the other. */
export const signs: Form = (field) => {
  const at = on(field);
  const { width, height, step, peak, look } = field;
  const { accent, core, deep } = dyesOf(look);
  const thick = thickOn(field);
  const swell = swellOf(field);
  const splash = (side: number, reach: number, high: number): Limb => ({
    spine: [at(side * 0.04, 0.05), at(side * reach * 0.6, high + swell), at(side * reach, 0.04)],
    widths: thick(0.05, 0.08, 0.02),
  });
  return {
    limbs: isComing(field)
      ? []
      : [
          splash(-1, 0.49, 0.1),
          splash(1, 0.49, 0.1),
          ...(peak ? [splash(-1, 0.32, 0.22), splash(1, 0.32, 0.22)] : []),
        ],
    under: (ink) => {
      for (const [i, [words, x, high, lean]] of BOARDS.entries()) {
        const degrees = lean + sway(step, i) * 1.2;
        const turn = radians(degrees);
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
          letter(ink, sign, spot(0, 0.76 - k * 0.34), size, i % 2 ? core : GOLD, degrees);
      }
    },
  };
};

/** Lanterns on two ropes over the street. They boil over in turn, and all of them with the strongest hit. */
export const lanterns: Form = (field) => {
  const [at, thick] = [on(field), thickOn(field)];
  const { width, height, step, peak, look } = field;
  const dyes = dyesOf(look);
  const hung = [
    [-0.41, 0.62],
    [-0.25, 0.8],
    [-0.13, 0.46],
    [0.02, 0.76],
    [0.16, 0.48],
    [0.29, 0.79],
    [0.42, 0.6],
  ].map(([x, y], i): Pt => [x + sway(step, i * 1.3) * 0.008, y]);
  const [rx, ry] = [width * 0.07, height * 0.115];
  const boils = (i: number) => peak || (i + step) % 3 === 0;
  return {
    limbs: hung
      .filter((_, i) => boils(i))
      .map(([x, y], i): Limb => {
        const foot = peak ? 0.02 : y - 0.36;
        return {
          single: true,
          spine: [0, 0.4, 0.8, 1].map((share) =>
            at(x + Math.sin(share * 4 + i) * 0.012, y - 0.1 + (foot - y + 0.1) * share),
          ),
          widths: thick(0.012, 0.024, 0.034, 0.004),
        };
      }),
    under: (ink) => {
      for (const high of [0.99, 0.9])
        ink.line(
          Path.stroke([-0.5, -0.25, 0, 0.25, 0.5].map((x) => at(x, high - 0.1 * (1 - (x / 0.5) ** 2)))),
          dyes.deep,
          2.2,
        );
    },
    over: (ink) => {
      for (const [i, [x, y]] of hung.entries()) {
        const middle = at(x, y);
        ink.line(Path.open([[middle[0], middle[1] - ry], at(x, 0.86)]), dyes.deep, 1.6);
        drawLantern(ink, middle, [rx, ry], boils(i), dyes);
      }
    },
  };
};

function drawLantern(ink: Ink, [x, y]: Pt, [rx, ry]: Pt, isHot: boolean, { accent, core, edge }: Dyes): void {
  const paper = tone(isHot ? mix(accent, edge, 0.4) : accent, 0.8);
  ink.shape(Path.circle(x, y, rx, ry), paper, { line: 1.8, lit: [3, -3] });
  const glow = isHot ? [0.62, 0.7] : [0.4, 0.5];
  ink.flat(Path.circle(x, y + ry * 0.12, rx * glow[0], ry * glow[1]), mix(edge, core, 0.6));
  if (isHot) ink.flat(Path.circle(x, y + ry * 0.2, rx * 0.34, ry * 0.44), core);
  for (const bulge of [-0.42, 0.42, -0.82, 0.82]) {
    const rib: Pt[] = [
      [x, y - ry * 0.94],
      [x + rx * bulge, y],
      [x, y + ry * 0.94],
    ];
    ink.line(Path.stroke(rib, 0.22), paper.shade, 1, 0.8);
  }
  for (const end of [y - ry, y + ry]) {
    const rim: Pt[] = [
      [x - rx * 0.42, end],
      [x + rx * 0.42, end],
    ];
    ink.shape(Path.band(rim, [2.2, 2.2]), tone(GOLD), { line: 1.1 });
  }
  const tassel: Pt[] = [
    [x, y + ry],
    [x + 1.5, y + ry * 1.6],
  ];
  ink.line(Path.stroke(tassel), GOLD, 2.6);
}

/** A great bell that swings and sends out waves of sound. */
export const toll: Form = (field) => {
  const at = on(field);
  const { height, step, peak, look } = field;
  const { accent, core, deep } = dyesOf(look);
  const bronze = tone(mix('#b98a3a', accent, 0.45));
  const waves = [-1, 1].flatMap((side) =>
    [0.3, 0.395, 0.48].slice(0, isComing(field) ? 0 : 3).map((x, i): Limb => {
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

/** A seal as big as a house, which leaves its mark. */
export const stamp: Form = (field) => {
  const at = on(field);
  const { height, fade, look } = field;
  const red = mix(dyesOf(look).accent, '#d8281e', 0.3);
  const [swell, thick] = [swellOf(field), thickOn(field)];
  const splash = (side: number, high: number, reach: number): Limb => ({
    spine: [at(side * 0.24, 0.04), at(side * reach * 0.85, high + swell), at(side * reach, high * 0.5)],
    widths: thick(0.05, 0.08, 0.01),
  });
  return {
    limbs: isComing(field)
      ? []
      : [splash(-1, 0.18, 0.49), splash(1, 0.2, 0.49), splash(-1, 0.4, 0.4), splash(1, 0.42, 0.4)],
    shuts: true,
    under: (ink) => {
      if (fade > 0) {
        ink.raw(`<g opacity="${n(1 - fade * 0.8)}">`);
        drawMark(ink, at(0, 0.5), height * 0.4, red);
        ink.raw('</g>');
        return;
      }
      drawSeal(ink, field, red);
    },
  };
};

function drawSeal(ink: Ink, field: Field, red: string): void {
  const at = on(field);
  const { core, edge, deep } = dyesOf(field.look);
  const jade = tone(mix('#e8e0cc', edge, 0.25));
  // The handle is a sleeping cat.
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
  drawMark(ink, at(0, 0.4), field.height * 0.2, red);
  const paste = [at(-0.29, 0), at(-0.28, 0.1), at(0.28, 0.1), at(0.29, 0)];
  ink.shape(Path.polygon(paste), tone(red), { line: 1.8 });
  ink.line(Path.open([at(-0.24, 0.66), at(-0.24, 0.2)]), core, 3, 0.8);
}

function drawMark(ink: Ink, [x, y]: Pt, half: number, color: string): void {
  const square = (size: number) =>
    Path.polygon([
      [x - size, y - size],
      [x + size, y - size],
      [x + size, y + size],
      [x - size, y + size],
    ]);
  ink.line(square(half), color, half * 0.16).line(square(half * 0.78), color, half * 0.05);
  letter(ink, '中', [x, y], half * 1.45, color);
}

/** Where each shell opens, and how far. */
const SHELLS = [
  [-0.3, 0.62, 0.35],
  [0.29, 0.6, 0.37],
  [0, 0.74, 0.25],
  [-0.1, 0.28, 0.2],
  [0.14, 0.26, 0.17],
] as const;

/** Shells go up from the whole street and open in rings. */
export const fireworks: Form = (field) => {
  const at = on(field);
  const { height, step, grown, peak, look } = field;
  const { core, edge } = dyesOf(look);
  return {
    limbs: [],
    over: (ink) => {
      for (const [i, [x, y, reach]] of SHELLS.slice(0, isComing(field) ? 2 : 5).entries()) {
        for (let k = 1; k < 8; k++) {
          const spark = at(x * (0.45 + 0.07 * k), (y * (k + (step % 3) / 3)) / 9);
          ink.flat(Path.circle(...spark, 0.8 + k * 0.22), k % 2 ? edge : core);
        }
        const open = [0.88, 0.95, 1][(step + i) % 3] * (peak ? 1.06 : 1) * (0.6 + 0.4 * grown);
        drawShell(ink, at(x, y), reach * height * open, i, field);
      }
    },
  };
};

function drawShell(ink: Ink, [x, y]: Pt, r: number, i: number, { step, look }: Field): void {
  const { accent, core, edge } = dyesOf(look);
  const piece = pieceOf(look);
  const rays = i < 2 ? 20 : 14;
  for (const [reach, inner, color, wide, turned] of [
    [1, 0.5, mix(accent, edge, (i % 3) * 0.5), 3.2, 0],
    [0.8, 0.3, edge, 2.4, 0.5],
    [0.52, 0.12, core, 1.8, 0],
  ] as const)
    for (let k = 0; k < rays; k++) {
      const turn = ((k + turned) / rays) * TURN + i * 0.3;
      // Burnt-out sparks sink.
      const sag = r * reach * 0.12;
      const tip = polar(r * reach * (k % 2 ? 0.88 : 1), turn, x, y + sag);
      ink.flat(needle(polar(r * inner, turn, x, y), tip, wide), color);
      if (reach === 1) ink.flat(Path.circle(...tip, k % 2 ? 1.6 : 2.6), k % 2 ? core : edge);
    }
  for (let k = 0; k < 5; k++) {
    const turn = (k / 5) * TURN + i + step * 0.2;
    const [px, py] = polar(r * 0.84, turn, x, y);
    piece(ink, px, Math.min(-4, py), r * 0.22 + 4, turn, k + i);
  }
  ink.flat(star({ x, y, count: 9, length: r * 0.3, heart: 0.3, seed: i + step }), core);
}
