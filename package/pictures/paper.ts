import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { type Ink, mix, n, Path, type Pt, type Tone, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { box } from '../stages/scenery/land';
import { collage, inked } from './collage';

/*
 * The materials of all menus: paper with a light behind it, lacquer, wood and rope. Light falls in flat rings with hard
 * edges. What is chosen is lit, everything else is dark.
 */

export const LACQUER = '#7c2430';
export const TIMBER = '#8a5434';
export const LIT = { edge: '#f0962f', paper: '#ffc04c', heart: '#ffe09a' };
export const UNLIT = { edge: '#3a2a5c', paper: '#4c3a74', heart: '#58458a' };
/** The colours of text on dark ground, and of a slip of paper. */
export const [PALE, SLIP] = ['#ffe9c4', '#fff0c4'];

/** Returns the tones of paper, with `shade` at its lower edge. */
export const paper = (base: string, shade: string): Tone => ({ base, shade, light: '#ffffff', line: INK });

interface Writing {
  readonly size: number;
  readonly color: string;
  readonly x?: number;
  readonly y?: number;
  readonly anchor?: 'start' | 'middle' | 'end';
  /** Width of a dark outline round the letters. */
  readonly rim?: number;
}

/** Writes text with the brush font. `x`, `y` is its middle, unless `anchor` says otherwise. */
export const brushed = (
  text: string,
  { size, color, x = 0, y = 0, anchor = 'middle', rim = 0 }: Writing,
): string =>
  written(text, 'font-family="Ma Shan Zheng"', { size, color, x, y: y + size * 0.34, anchor, rim }, 0.022);

/** Writes text with the printed font, for names, values and speech. It is placed in the same way. */
export const printed = (
  text: string,
  { size, color, x = 0, y = 0, anchor = 'middle', rim = 0 }: Writing,
  weight = 900,
): string => {
  const face = `font-family="Noto Sans SC" font-weight="${weight}"`;
  return written(text, face, { size, color, x, y: y + size * 0.36, anchor, rim }, 0);
};

function written(
  text: string,
  face: string,
  { size, color, x, y, anchor, rim }: Required<Writing>,
  fat: number,
): string {
  const place = `${face} font-size="${size}" text-anchor="${anchor}" x="${n(x)}" y="${n(y)}"`;
  const letters = `<text ${place} fill="${color}" stroke="${color}" stroke-width="${n(size * fat)}">${text}</text>`;
  if (!rim) return letters;
  return `<text ${place} fill="${INK}" stroke="${INK}" stroke-width="${n(rim * 2)}" stroke-linejoin="round">${text}</text>${letters}`;
}

/** A box whose sides are slightly uneven, as if cut by hand. */
export function plank(
  x: number,
  y: number,
  width: number,
  height: number,
  { corner = 4, seed = 1, off = 1 } = {},
): Path {
  const dice = new Dice(seed);
  const j = () => dice.between(-off, off);
  const [right, bottom] = [x + width, y + height];
  return Path.polygon([
    [x + corner, y + j()],
    [x + width / 2, y + j() * 0.7],
    [right - corner, y + j()],
    [right + j() * 0.5, y + corner],
    [right + j() * 0.5, bottom - corner],
    [right - corner, bottom + j()],
    [x + width / 2, bottom + j() * 0.7],
    [x + corner, bottom + j()],
    [x + j() * 0.5, bottom - corner],
    [x + j() * 0.5, y + corner],
  ]);
}

/** Light without blur: rings round a lamp, fainter towards the outside. */
export function rings(
  [x, y]: Pt,
  [rx, ry]: Pt,
  { color = '#ffb04a', count = 3, alpha = 0.17, step = 10 } = {},
): string {
  return Array.from({ length: count }, (_, i) => {
    const [out, dice] = [(count - i) * step, new Dice(i * 7 + 1)];
    const edge = Array.from({ length: 26 }, (_, k): Pt => {
      const [angle, wave] = [(k / 26) * Math.PI * 2, 1 + dice.between(-0.012, 0.012)];
      return [x + Math.cos(angle) * (rx + out) * wave, y + Math.sin(angle) * (ry + out) * wave];
    });
    return `<path d="${Path.blob(edge).d}" fill="${color}" opacity="${alpha}"/>`;
  }).join('');
}

/** A rope of two strands. */
export function cord(ink: Ink, points: readonly Pt[], width = 3): void {
  const path = Path.stroke(points);
  ink.line(path, INK, width + 2.4);
  ink.line(path, '#c89a5c', width);
  const twist = mix('#c89a5c', INK, 0.45);
  ink.raw(
    `<path d="${path.d}" fill="none" stroke="${twist}" stroke-width="${width * 0.8}" stroke-dasharray="1.6 4.2"/>`,
  );
}

/** A red tassel under a golden knot, which lies on the given point. */
export function tassel(ink: Ink, [x, y]: Pt, size: number): void {
  const at = (px: number, py: number): Pt => [x + px * size, y + py * size];
  const threads = [at(-7, 5), at(7, 5), at(12, 41), at(4, 38), at(0, 44), at(-5, 38), at(-11, 42)];
  ink.shape(Path.polygon(threads), tone(SEAL), { line: 2.4 * size, lit: [-2 * size, -size] });
  for (const way of [-1, 1]) ink.line(Path.open([at(way * 2, 13), at(way * 4, 35)]), '#7c1c1c', 1.4 * size);
  ink.shape(Path.circle(x, y, 8 * size, 7 * size), tone(GOLD), {
    line: 2.4 * size,
    lit: [-1.4 * size, -1.6 * size],
  });
}

const SIGN_WIDTH = 230;
const SIGN_HEIGHT = 48;

/** A long lantern between two lacquered blocks, 230 by 56 without its light. */
export function lanternSign(text: string, isLit: boolean): Drawing {
  const colors = isLit ? LIT : UNLIT;
  const [end, right, foot] = [14, SIGN_WIDTH / 2, SIGN_HEIGHT / 2];
  const half: Pt[] = [
    [-right + end, -foot + 5],
    [-SIGN_WIDTH / 4, -foot],
    [SIGN_WIDTH / 4, -foot + 0.7],
    [right - end, -foot + 5],
  ];
  const svg = inked(2.4, [0, -4.2], (ink) => {
    const body = Path.blob([...half, ...half.map(([x, y]): Pt => [-x, -y])], 0.1);
    ink.shape(body, paper(colors.paper, colors.edge));
    ink.flat(Path.blob(heart, 0.16), colors.heart, isLit ? 1 : 0.7);
    for (let i = 1; i < 10; i++) {
      const x = -right + end + ((SIGN_WIDTH - 2 * end) * i) / 10;
      const bow = ((x * 2) / SIGN_WIDTH) * 3;
      const hoop: Pt[] = [
        [x - bow * 0.2, -foot + 4],
        [x + bow, 0],
        [x - bow * 0.2, foot - 4],
      ];
      ink.line(Path.stroke(hoop), isLit ? '#e0862c' : '#2c2048', 1.3, isLit ? 0.45 : 0.6);
    }
    for (const x of [-right + 1, right - end - 1]) {
      ink.shape(
        plank(x, -foot + 1, end, SIGN_HEIGHT - 2, { corner: 2.5, seed: 3, off: 0.5 }),
        tone(isLit ? '#a8323a' : '#5c2a4a'),
        {
          lit: [-1.5, -2],
        },
      );
      ink.line(box(x + end / 2 - 0.5, -foot + 8, 1, SIGN_HEIGHT - 16), isLit ? GOLD : '#8a6a7c', 1);
    }
  });
  const words = text && brushed(text, { size: 38, color: isLit ? INK : PALE });
  return isLit
    ? collage(290, 116, [rings([0, 0], [right, foot + 2]), svg, words], -145, -58)
    : collage(236, 56, [svg, words], -118, -28);
}

/** A small lantern with an answer on it, `width` by 44, centred on 0, 0. */
export function smallLantern(text: string, isLit: boolean, width = 100): string {
  const colors = isLit ? LIT : UNLIT;
  const end = width / 2;
  const half: Pt[] = [
    [6 - end, -18],
    [0, -22],
    [end - 6, -18],
  ];
  const lamp = inked(2.4, [0, -4], (ink) => {
    const body = Path.blob([...half, ...half.map(([x, y]): Pt => [-x, -y])], 0.12);
    ink.shape(body, paper(colors.paper, colors.edge));
    ink.flat(Path.circle(0, -2, end - 17, 13), colors.heart, isLit ? 1 : 0.6);
    for (const x of [-end, end - 9]) ink.shape(box(x, -14, 9, 28), tone(isLit ? LACQUER : '#5c2a4a'));
  });
  return lamp + brushed(text, { size: 32, color: isLit ? INK : PALE });
}

const heart: Pt[] = [
  [-83, -12],
  [0, -16],
  [83, -12],
  [83, 7],
  [0, 10],
  [-83, 7],
];

/** A hanging slip of paper, 190 by 40 without its strings. */
export function hangingSlip(text: string, isLit: boolean): Drawing {
  const [width, height] = [188, 38];
  const svg = inked(2.2, [0, -3.2], (ink) => {
    for (const x of [-68, 68])
      ink.line(
        Path.open([
          [x + 4, -height / 2 - 14],
          [x, -height / 2 + 4],
        ]),
        INK,
        2.2,
      );
    const colors = isLit ? paper(SLIP, '#f2c27c') : paper('#7a6296', '#5c4880');
    ink.shape(plank(-width / 2, -height / 2, width, height, { seed: isLit ? 4 : 9 }), colors);
    if (isLit)
      ink.flat(
        Path.polygon([
          [-82, -9],
          [-70, 0],
          [-82, 9],
        ]),
        SEAL,
      );
  });
  const words = text && printed(text, { size: 22, color: isLit ? INK : '#fff0d4', x: isLit ? 7 : 0 });
  return collage(196, 76, [svg, words], -98, -38);
}

/** The great lantern with the name of the game, centred on 0, 0. */
export function greatLantern(rx: number, ry: number, letters: number): string {
  const k = rx / 172;
  const line = 3.4 * k;
  const oval = (share: number, x = 0, y = 0): Path => {
    const dice = new Dice(5);
    // Fuller than an oval, like paper over hoops.
    const full = (value: number) => Math.sign(value) * Math.abs(value) ** 0.86;
    return Path.blob(
      Array.from({ length: 18 }, (_, i): Pt => {
        const angle = (i / 18) * Math.PI * 2;
        const uneven = 1 + dice.between(-0.006, 0.006);
        return [full(Math.cos(angle)) * rx * share * uneven + x, full(Math.sin(angle)) * ry * share + y];
      }),
    );
  };
  return inked(line, [-2, -2], (ink) => {
    const cap = (y: number, half: number, height: number) => {
      const wood: Pt[] = [
        [-half, y],
        [half, y],
        [half * 1.08, y + height],
        [-half * 1.08, y + height],
      ];
      ink.shape(Path.polygon(wood), tone(LACQUER));
      ink.flat(box(-half * 0.98, y + height * 0.28, half * 1.96, height * 0.2), GOLD);
    };
    const body = oval(1);
    ink.raw(
      `<path d="${body.d}" fill="${INK}" stroke="${INK}" stroke-width="${n(line * 2)}" stroke-linejoin="round"/><clipPath id="paper"><path d="${body.d}"/></clipPath><g clip-path="url(#paper)">`,
    );
    ink.flat(body, '#e8842e');
    ink.flat(oval(0.955, rx * 0.012, -ry * 0.02), '#ffb944');
    ink.flat(oval(0.83, rx * 0.02, -ry * 0.03), '#ffd067');
    ink.flat(oval(0.62, rx * 0.03, -ry * 0.05), '#ffe39a');
    for (let i = 1; i < 9; i++) {
      const y = -ry + (i / 9) * ry * 2;
      const bow = y * 0.13;
      const hoop: Pt[] = [
        [-rx, y - bow * 0.6],
        [-rx * 0.5, y + bow * 0.4],
        [0, y + bow],
        [rx * 0.5, y + bow * 0.4],
        [rx, y - bow * 0.6],
      ];
      ink.line(Path.stroke(hoop), '#d9762a', 1.5 * k, 0.55);
    }
    ink.raw('</g>');
    cap(-ry - 15 * k, rx * 0.4, 20 * k);
    tassel(ink, [0, ry + 23 * k], k);
    cap(ry - 6 * k, rx * 0.36, 18 * k);
    for (const [i, half] of ['巷尾', '擂台'].entries())
      ink.raw(brushed(half, { size: letters, color: INK, y: letters * (i ? 0.48 : -0.46) + 1 }));
  });
}

/** A plank with a word on it. `color` is that of the wood. */
export function board(text: string, width: number, height: number, color: string, size: number): Drawing {
  const svg = inked(2.2, [0, -3.4], (ink) => {
    ink.shape(
      plank(-width / 2 + 3, -height / 2 + 3, width - 6, height - 6, { seed: text.length + 2, off: 0.8 }),
      tone(color),
    );
  });
  return collage(width, height, [svg, brushed(text, { size, color: PALE })], -width / 2, -height / 2);
}
