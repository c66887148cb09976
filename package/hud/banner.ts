import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { needle, polar } from '../art/forms';
import { Ink, Path, type Pt } from '../art/Ink';
import type { Cel } from '../figure/contract';
import type { BannerText } from './contract';
import { lettering } from './lettering';

interface Style {
  readonly text: string;
  readonly size: number;
  readonly fill: readonly [high: string, low: string];
  readonly stroke: string;
  /** The frame on which the text begins to appear. */
  readonly enter: number;
  /** Set if the text stays until the game removes it. */
  readonly stays?: true;
  /** Set for text from top to bottom, which leaves room for the fighter beside it. */
  readonly upright?: true;
}

const GOLDEN = ['#fffbe0', '#ffb52e'] as const;
const FIERY = ['#ffe27a', '#ff3c1c'] as const;
const JADE = ['#f4fff0', '#6fd8b0'] as const;

const STYLES: Readonly<Record<BannerText, Style>> = {
  // The gap is for the round's number, which the game adds.
  round: { text: '第　局', size: 108, fill: GOLDEN, stroke: '#6e1420', enter: 12 },
  fight: { text: '开战', size: 150, fill: FIERY, stroke: '#2a0c1c', enter: 2 },
  final: { text: '决胜局', size: 118, fill: FIERY, stroke: '#6e1420', enter: 3 },
  ko: { text: '击倒', size: 136, fill: FIERY, stroke: '#14080f', enter: 0, upright: true },
  winner: { text: '胜', size: 168, fill: GOLDEN, stroke: '#b02418', enter: 0, stays: true, upright: true },
  perfect: { text: '完胜', size: 136, fill: JADE, stroke: '#b02418', enter: 0, stays: true, upright: true },
  timeover: { text: '时间到', size: 118, fill: JADE, stroke: '#14304a', enter: 9 },
  drawgame: { text: '平局', size: 136, fill: JADE, stroke: '#2c2c4c', enter: 10 },
};

/** The middle of the text. */
const [X, Y] = [400, 162];

/** A single stroke of a broad brush, which runs dry on the right. */
function swash(color: string, width: number, height: number): Drawing {
  const dice = new Dice(width);
  const ink = new Ink();
  const half = width / 2;
  const edge = (side: number): Pt[] =>
    Array.from({ length: 19 }, (_, i) => {
      const share = i / 18;
      const swell = Math.min(1, (share * 5 + 0.12) ** 0.6) * (1 - Math.max(0, share - 0.55) * 0.75);
      const rise = (0.5 - share) * height * 0.22;
      return [
        -half * 0.94 + width * 0.84 * share,
        side * (height / 2) * swell * dice.between(0.88, 1.03) + rise,
      ];
    });
  ink.flat(Path.blob([...edge(-1), ...edge(1).reverse()], 0.15), color);
  for (let i = 0; i < 34; i++) {
    const y = dice.between(-0.42, 0.22) * height;
    const reach = half * dice.between(0.76, 0.99);
    ink.flat(needle([reach, y - height * 0.04], [half * 0.3, y], dice.between(1.2, 4.2)), color);
  }
  for (let i = 0; i < 9; i++) {
    const y = dice.between(-0.3, 0.5) * height;
    ink.flat(
      needle([-half * dice.between(0.93, 1.02), y + height * 0.06], [-half * 0.6, y], dice.between(1.2, 4)),
      color,
    );
  }
  for (let i = 0; i < 12; i++) {
    const [x, y] = polar(1, dice.between(0, 6.28));
    const far = dice.between(0.86, 1.02);
    ink.flat(Path.circle(x * half * 0.93 * far, y * height * 0.55 * far, dice.between(1.2, 4)), color);
  }
  return ink.drawing();
}

/** Size of the letters for which the rays are drawn. For larger letters the rays are enlarged. */
const RAYS_LETTER_SIZE = 50;

/** Light that bursts from behind the letters when they land. */
function rays(seed: number): Drawing {
  const dice = new Dice(seed);
  const ink = new Ink();
  for (let i = 0; i < 26; i++) {
    const angle = ((i + dice.between(-0.3, 0.3)) / 26) * Math.PI * 2;
    const [near, far] = [
      RAYS_LETTER_SIZE * dice.between(0.5, 0.7),
      RAYS_LETTER_SIZE * dice.between(0.95, 1.4),
    ];
    const at = (radius: number): Pt => [Math.cos(angle) * radius * 1.35, Math.sin(angle) * radius * 0.7];
    ink.flat(needle(at(near), at(far), dice.between(0.6, 1.4)), i % 3 ? '#ffb43c' : '#fff4c8');
  }
  return ink.drawing();
}

/** Scale of the letters on the first frames. */
const LANDING = [2.7, 1.7, 0.9, 1.1, 0.98];
/** Width of the brush stroke behind the letters on the first frames. */
const SPREADING = [0.18, 0.62, 1.06, 1.02];
/** Width and height of letters and brush stroke on the last frames: they are pressed flat and become wider. */
const LEAVING = [
  [1.04, 0.86],
  [1.16, 0.5],
  [1.4, 0.14],
] as const;

/** Places characters one below the other, centred on 0, 0. */
function column(signs: readonly Drawing[], size: number): Drawing {
  const step = size * 0.98;
  const [{ x, y, width, height }] = signs;
  const top = (-step * (signs.length - 1)) / 2;
  const svg = signs
    .map((sign, i) => `<g transform="translate(0 ${top + step * i})">${sign.svg}</g>`)
    .join('');
  return { svg, x, y: y + top, width, height: height - top * 2 };
}

export function banner(text: BannerText, frames: number): Cel[] {
  const { size, fill, stroke, enter, stays, upright, text: words } = STYLES[text];
  const written = (part: string) =>
    lettering(part, size, fill[1], { brush: true, fill, weight: 0.13, halo: '#fff2cc' });
  const letters = upright ? column([...words].map(written), size) : written(words);
  const wide = [...words].length * size * 1.02 + size * 1.2;
  const back = swash(stroke, wide, size * 0.92);
  const end = stays ? frames : frames - LEAVING.length;
  const cels: Cel[] = [];
  const put = (
    layer: 'back' | 'body' | 'light',
    from: number,
    hold: number,
    drawing: Drawing,
    sx: number,
    sy = sx,
    alpha = 1,
  ) => {
    if (from < frames && hold > 0) {
      cels.push({
        layer,
        from,
        hold: Math.min(hold, frames - from),
        drawing,
        x: X,
        y: Y,
        turn: upright && layer === 'back' ? 90 : 0,
        stretchX: sx,
        stretchY: sy,
        alpha,
      });
    }
  };
  SPREADING.forEach((wideness, i) => {
    put('back', enter + i, 1, back, wideness, 0.7 + 0.3 * Math.min(1, wideness));
  });
  put('back', enter + SPREADING.length, end - enter - SPREADING.length, back, 1);
  LANDING.forEach((scale, i) => {
    put('body', enter + 1 + i, 1, letters, scale, scale, [0.45, 0.85, 1, 1, 1][i]);
  });
  // The text keeps growing slowly.
  const settled = enter + 1 + LANDING.length;
  for (let from = settled; from < end; from += 2) {
    put('body', from, Math.min(2, end - from), letters, 1 + ((from - settled) / 40) * 0.06);
  }
  [0.8, 1.15, 1.4].forEach((scale, i) => {
    const reach = (scale * size) / RAYS_LETTER_SIZE;
    put('light', enter + 3 + i, 1, rays(5 + i), reach, reach, 1 - i * 0.25);
  });
  if (!stays) {
    LEAVING.forEach(([sx, sy], i) => {
      put('back', end + i, 1, back, sx, sy);
      put('body', end + i, 1, letters, sx, sy);
    });
  }
  return cels;
}
