import type { Drawing } from '../art/Drawing';
import { GOLD, INK, lettering, PAPER, SEAL } from '../hud/lettering';

const [WIDTH, HEIGHT] = [780, 560];

/** What each button does, with a direction and without: on the left for thumbs, on the right for keys. */
const MOVES: readonly (readonly (readonly [name: string, thumbs: string, keys: string])[])[] = [
  [
    ['连砍', '砍', 'J'],
    ['砍技一', '下 + 砍', 'S + J'],
    ['砍技二', '上 + 砍', 'W + J'],
    ['近身摔', '前 + 砍', 'D + J'],
    ['招一', '技', 'U'],
    ['招二', '下 + 技', 'S + U'],
    ['招三', '上 + 技', 'W + U'],
    ['近身擒', '前 + 技', 'D + U'],
  ],
  [
    ['必杀', '必', 'O'],
    ['上必杀', '上 + 必', 'W + O'],
    ['超必杀', '下 + 必', 'S + O'],
    ['防御', '下', 'S'],
    ['瞬步', '闪', 'L'],
    ['鬼步', '下 + 闪', 'S + L'],
    ['叫帮手', '援', 'I'],
    ['变身', '变', 'P'],
  ],
];

const text = (
  x: number,
  y: number,
  size: number,
  words: string,
  color: string,
  anchor = 'start',
  face = 'font-weight="700"',
) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans SC" ${face} font-size="${size}" text-anchor="${anchor}" fill="${color}">${words}</text>`;

function row(
  [name, thumbs, keys]: readonly [string, string, string],
  x: number,
  y: number,
  i: number,
): string {
  const stripe =
    i % 2
      ? ''
      : `<rect x="${x - 10}" y="${y - 25}" width="345" height="38" rx="3" fill="#fff" opacity=".06"/>`;
  const cap = `<rect x="${x + 232}" y="${y - 20}" width="96" height="28" rx="5" fill="${PAPER}"/><rect x="${x + 232}" y="${y + 4}" width="96" height="4" rx="2" fill="#c8a878"/>`;
  return (
    stripe +
    text(x, y, 21, name, PAPER) +
    text(x + 104, y, 19, thumbs, GOLD) +
    cap +
    text(x + 280, y + 1, 17, keys, INK, 'middle')
  );
}

/** A scroll with everything that two thumbs can ask for. */
export const moveList: Drawing = {
  svg:
    `<path d="M14 20L766 12L770 546L10 552Z" fill="${INK}" opacity=".95"/><path d="M22 28L758 20L761 452L19 456Z" fill="none" stroke="${GOLD}" stroke-width="2.5"/>` +
    `<path d="M22 28L758 20L757 84L22 88Z" fill="${SEAL}"/><g transform="translate(390 54)">${lettering('出招表', 44, GOLD, { brush: true, fill: ['#fffbe0', '#ffd070'], weight: 0.1 }).svg}</g>` +
    MOVES.map((column, c) => column.map((move, i) => row(move, 48 + c * 356, 128 + i * 39, i)).join('')).join(
      '',
    ),
  x: 0,
  y: 0,
  width: WIDTH,
  height: HEIGHT,
};
