import type { Drawing } from '../art/Drawing';
import type { BannerText, HudArt, HudPart } from './contract';

const INK = '#1c1626';
const GOLD = '#f4d27a';

/** A slanted bar that ends at 0, 0, filled from one colour to another. */
function bar(width: number, height: number, from: string, to: string): Drawing {
  const id = `b${from.slice(1)}`;
  const svg =
    `<defs><linearGradient id="${id}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<path d="M${-width} 0H0L${-height * 0.4} ${height}H${-width - height * 0.4}Z" fill="url(#${id})"/>` +
    `<path d="M${-width} 2H${-3}" stroke="#fff" stroke-width="2" opacity=".45"/>`;
  return { svg, x: -width - height, y: 0, width: width + height, height };
}

/** Text on its middle, with a dark rim. */
export function lettering(text: string, size: number, color: string, brush = false): Drawing {
  const face = brush ? 'font-family="Ma Shan Zheng"' : 'font-family="Noto Sans SC" font-weight="900"';
  const wide = [...text].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 255 ? 1 : 0.68), 0.5) * size;
  const common = `${face} font-size="${size}" text-anchor="middle" y="${size * 0.36}"`;
  const svg =
    `<text ${common} stroke="${INK}" stroke-width="${size * 0.2}" stroke-linejoin="round">${text}</text>` +
    `<text ${common} fill="${color}">${text}</text>`;
  return { svg, x: -wide / 2, y: -size * 0.75, width: wide, height: size * 1.5 };
}

function disc(radius: number, fill: string, rim: string): Drawing {
  const svg = `<circle r="${radius - 2}" fill="${fill}" stroke="${rim}" stroke-width="3"/>`;
  return { svg, x: -radius, y: -radius, width: radius * 2, height: radius * 2 };
}

const column = (color: string): Drawing => ({
  svg: `<rect width="9" height="44" rx="2" fill="${color}"/>`,
  x: 0,
  y: 0,
  width: 9,
  height: 44,
});

const level = (i: number): HudPart => ({ drawing: bar(62, 12, '#e8702a', '#ffb347'), x: 0 - i * 68, y: 590 });

const digit = (n: number): HudPart => ({ drawing: lettering(String(n), 30, GOLD), x: 30, y: 592 });

const TEXTS: Readonly<Record<BannerText, string>> = {
  round: '第　局',
  fight: '开战',
  final: '决胜局',
  ko: '击倒',
  winner: '胜',
  perfect: '完胜',
  timeover: '时间到',
  drawgame: '平局',
};

export const hud: HudArt = {
  health: { drawing: bar(250, 22, '#ff8a4a', '#ffd95a'), x: 250 },
  lost: { drawing: bar(250, 22, '#8c1f2c', '#c8343a'), x: 250 },
  energy: [{ drawing: bar(140, 8, '#3aa0e8', '#8fe0ff') }, { drawing: bar(140, 8, '#e84a3a', '#ffb0a0') }],
  energyLabel: [
    { drawing: lettering('气', 12, '#bfe6ff'), x: -160, y: 4 },
    { drawing: lettering('气', 12, '#ff9a8a'), x: -160, y: 4 },
  ],
  clock: { drawing: disc(30, INK, GOLD) },
  endless: { drawing: lettering('∞', 26, '#ffffff') },
  score: { drawing: { svg: '', x: 0, y: 0, width: 80, height: 16 } },
  qi: [level(2), level(1), level(0)],
  qiFull: { drawing: bar(200, 3, '#ffffff', '#ffe9a8'), x: 0, y: 604 },
  qiLevel: [digit(0), digit(1), digit(2), digit(3)],
  assist: {
    back: { drawing: column('#1c1626'), x: 50, y: 566 },
    fill: { drawing: column('#58c88a'), x: 50, y: 566 },
    frame: { drawing: { svg: '', x: 0, y: 0, width: 1, height: 1 } },
  },
  assistReady: { drawing: lettering('援', 18, '#b8ffd0'), x: 80, y: 590 },
  hits: { drawing: lettering('连击', 20, '#ffffff'), x: 34, y: 6 },
  banner: (text, frames) => {
    const drawing = lettering(TEXTS[text], 90, text === 'ko' ? '#ff5a3c' : '#ffe9a8', true);
    const grow = [1.8, 1.35, 1.1].map((size, from) => ({
      from,
      hold: 1,
      drawing,
      x: 400,
      y: 162,
      stretchX: size,
      stretchY: size,
    }));
    return [...grow, { from: 3, hold: frames - 3, drawing, x: 400, y: 162 }];
  },
  digit: (kind, n) =>
    kind === 'hits'
      ? lettering(String(n), 36, GOLD)
      : lettering(String(n), kind === 'time' ? 26 : 14, '#ffffff'),
};
