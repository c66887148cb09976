import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { INK } from '../hud/lettering';
import { at, collage, inked } from './collage';
import { noticeBoard } from './dialogs';
import { brushed, paper, plank, printed, SLIP } from './paper';

/** A thumb's button: its colour, and its key. */
const BUTTONS = {
  砍: ['#e8622c', 'J'],
  跳: ['#3c9c5c', 'K'],
  技: ['#2f78c8', 'U'],
  闪: ['#8a7c74', 'L'],
  必: ['#c8921e', 'O'],
  援: ['#2c9484', 'I'],
  变: ['#9440c0', 'P'],
} as const;

/** A direction that is held: which way its arrow turns, and its key. */
const WAYS = { 上: [-90, 'W'], 下: [90, 'S'], 前: [0, 'D'] } as const;

type Button = keyof typeof BUTTONS;
/** 空: up in the air. */
type Held = keyof typeof WAYS | '空' | '';

/** What everybody can do, by the button that does it. */
const MOVES: readonly (readonly (readonly [name: string, held: Held, button: Button | ''])[])[] = [
  [
    ['连砍', '', '砍'],
    ['砍技一', '下', '砍'],
    ['砍技二', '上', '砍'],
    ['近身摔', '前', '砍'],
    ['空中砍', '空', '砍'],
    ['跳', '', '跳'],
    ['跳下台', '下', '跳'],
  ],
  [
    ['招一', '', '技'],
    ['招二', '下', '技'],
    ['招三', '上', '技'],
    ['近身擒', '前', '技'],
    ['空中招', '空', '技'],
    ['瞬步', '', '闪'],
    ['鬼步', '下', '闪'],
  ],
  [
    ['必杀', '', '必'],
    ['上必杀', '上', '必'],
    ['超必杀', '下', '必'],
    ['空中必杀', '空', '必'],
    ['防御', '下', ''],
    ['叫帮手', '', '援'],
    ['变身', '', '变'],
  ],
];

const [COLUMN, ROW] = [240, 46];
const ARROW: Pt[] = [
  [-8, -5],
  [0, -5],
  [0, -11],
  [11, 0],
  [0, 11],
  [0, 5],
  [-8, 5],
];

function signOf(held: Held): string {
  if (held === '') return '';
  if (held === '空') return printed('空中', { size: 15, color: '#6a4a5c' });
  const arrow = inked(1.2, [0, 0], (ink) => ink.flat(Path.polygon(ARROW), INK));
  return at(0, 0, arrow, ` rotate(${WAYS[held][0]})`);
}

function thumb(button: Button): string {
  const disc = inked(2, [-1.4, -1.8], (ink) => {
    ink.shape(Path.circle(0, 0, 16), tone(BUTTONS[button][0]));
  });
  return disc + brushed(button, { size: 23, color: '#ffffff' });
}

function keys(held: Held, button: Button | ''): string {
  const names = [held && held !== '空' ? WAYS[held][1] : '', button && BUTTONS[button][1]].filter(Boolean);
  return printed(names.join(' '), { size: 15, color: '#9a7468' });
}

const move = ([name, held, button]: (typeof MOVES)[number][number], x: number, y: number): string =>
  at(
    x,
    y,
    printed(name, { size: 20, color: INK, anchor: 'start' }) +
      at(button ? 112 : 148, 0, signOf(held)) +
      (button && at(148, 0, thumb(button))) +
      at(190, 0, keys(held, button)),
  );

/** A notice with everything that two thumbs can ask for; small beside it the keys. The way back hangs below. */
export const moveList: Drawing = collage(780, 560, [
  at(390, 226, noticeBoard(776, 448)),
  at(
    390,
    254,
    inked(1.8, [0, -2.4], (ink) => {
      ink.shape(plank(-366, -176, 732, 354, { corner: 3, seed: 9 }), paper(SLIP, '#f2c27c'));
      for (const x of [-122, 122]) ink.line(plank(x, -158, 0.6, 316, { corner: 0, off: 0 }), '#c8a078', 1.4);
    }),
  ),
  at(390, 42, brushed('出招表', { size: 46, color: '#ffcf6a', rim: 4 })),
  ...MOVES.flatMap((column, c) => column.map((row, i) => move(row, 44 + c * COLUMN + c * 4, 116 + i * ROW))),
]);
