import type { Drawing } from '../art/Drawing';
import { banner } from './banner';
import { type Bar, fill, gong, seal, trough } from './bars';
import type { HudArt, HudPart } from './contract';
import { GOLD, INK, lettering, PAPER, SEAL } from './lettering';

const HEALTH: Bar = { from: -248, to: -6, height: 19, lean: 6 };
const ENERGY: Bar = { from: -168, to: -14, height: 8, lean: 3 };
const LEVEL: Bar = { from: 0, to: 54, height: 13, lean: 5 };

/** Places one of the three levels of qi, which run from the screen's edge towards its middle. */
const level = (i: number, drawing: Drawing): HudPart => ({ drawing, x: -140 + i * 63, y: 588 });

const levels = [
  fill(LEVEL, '#5fd0f0', '#2a78d0'),
  fill(LEVEL, '#ffc84a', '#e8781c'),
  fill(LEVEL, '#ff8a5a', '#d42a2a'),
] as const;

const digitSeal = (digit: number): HudPart => {
  const color = ['#4a3c5c', '#2f7cc8', '#e08a1c', SEAL][digit];
  return {
    drawing: seal(27, color, lettering(String(digit), 20, PAPER, { weight: 0.16 }).svg),
    x: 66,
    y: 594,
  };
};

const column = (color: string, deep: string): Drawing => ({
  svg:
    `<linearGradient id="v" x2="0" y2="1"><stop stop-color="${color}"/><stop offset="1" stop-color="${deep}"/></linearGradient>` +
    `<rect width="9" height="42" fill="url(#v)"/><rect x="1.5" width="2" height="42" fill="#fff" opacity=".45"/>`,
  x: 0,
  y: 0,
  width: 9,
  height: 42,
});

const columnFrame: Drawing = {
  svg: `<path d="M-1.6 -1.6H10.6V43.6H-1.6Z" fill="none" stroke="${INK}" stroke-width="5"/><path d="M-1.6 -1.6H10.6V43.6H-1.6Z" fill="none" stroke="${GOLD}" stroke-width="2"/>`,
  x: -5,
  y: -5,
  width: 19,
  height: 52,
};

const label = (color: string): HudPart => ({
  drawing: {
    svg: `<path d="M.5 2L-6.5 12H-1.5L-3.5 20L6.5 9H.5L3.5 2Z" fill="${color}" stroke="${INK}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"/>`,
    x: -8.5,
    y: 0,
    width: 17,
    height: 22,
  },
  x: -184,
  y: 3,
});

const full: Drawing = {
  svg: [0, 1, 2]
    .map((i) => `<g transform="translate(${i * 63} 0)">${fill(LEVEL, '#fffbe0', '#ffd84a').svg}</g>`)
    .join(''),
  x: 0,
  y: 0,
  width: 185,
  height: 13,
};

export const hud: HudArt = {
  behind: {
    health: { drawing: trough(HEALTH), x: 250 },
    energy: { drawing: trough(ENERGY, 1.5) },
    qi: [0, 1, 2].map((i) => level(i, trough(LEVEL, 1.8))),
  },
  health: { drawing: fill(HEALTH, '#ffd23c', '#f0641e'), x: 250 },
  lost: { drawing: fill(HEALTH, '#ff5a4a', '#a81428'), x: 250 },
  energy: [{ drawing: fill(ENERGY, '#7fe4ff', '#2a86e0') }, { drawing: fill(ENERGY, '#ffb09a', '#e03a2c') }],
  energyLabel: [label('#aeeaff'), label('#ff9a84')],
  clock: { drawing: gong(32) },
  endless: { drawing: lettering('∞', 30, PAPER) },
  score: { drawing: { svg: '', x: 0, y: 0, width: 80, height: 16 } },
  qi: [level(0, levels[0]), level(1, levels[1]), level(2, levels[2])],
  qiFull: level(0, full),
  qiLevel: [digitSeal(0), digitSeal(1), digitSeal(2), digitSeal(3)],
  assist: {
    back: { drawing: column('#3a2a48', INK), x: 90, y: 562 },
    fill: { drawing: column('#b8ffce', '#1f9e6e'), x: 90, y: 562 },
    frame: { drawing: columnFrame, x: 90, y: 562 },
  },
  assistReady: {
    drawing: seal(24, '#1f9e6e', lettering('援', 16, PAPER, { weight: 0.12 }).svg),
    x: 66,
    y: 565,
  },
  hits: { drawing: lettering('连击', 21, PAPER, { slant: 10, weight: 0.24 }), x: -22, y: 31 },
  banner,
  digit: (kind, digit) => {
    if (kind === 'hits') {
      return lettering(String(digit), 38, GOLD, { fill: ['#fff6c0', '#ff9a1e'], slant: 10, weight: 0.22 });
    }
    return kind === 'time'
      ? lettering(String(digit), 27, PAPER, { weight: 0.14 })
      : lettering(String(digit), 15, PAPER);
  },
};
