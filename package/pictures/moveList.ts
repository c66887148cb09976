import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { INK } from '../hud/lettering';
import { at, collage, inked } from './collage';
import { noticeBoard } from './dialogs';
import { brushed, paper, plank, printed, SLIP } from './paper';

/** For each button: its colour, the key for a single player, and the keys for the first and second of two players. */
const BUTTONS = {
  砍: ['#e8622c', 'J', 'J', '1'],
  跳: ['#3c9c5c', 'K', 'K', '2'],
  技: ['#2f78c8', 'U', 'U', '4'],
  闪: ['#8a7c74', 'L', 'L', '3'],
  必: ['#c8921e', 'O', 'O', '5'],
  援: ['#2c9484', 'I', 'I', '6'],
  变: ['#9440c0', 'P', 'J K', '1 2'],
} as const;

/** The held directions, with the angle of their arrow in degrees, and their keys as in `BUTTONS`. */
const WAYS = { 上: [-90, 'W', 'W', '↑'], 下: [90, 'S', 'S', '↓'], 前: [0, 'D', 'D', '→'] } as const;
/** Situations that stand in place of a direction. */
const SITUATIONS = { 空: '空中', 挨: '挨打', 倒: '倒地' } as const;

type Button = keyof typeof BUTTONS;
type Held = keyof typeof WAYS | keyof typeof SITUATIONS | '';

/** Moves that every fighter has, with the buttons that start them. */
const MOVES: readonly (readonly (readonly [name: string, held: Held, button: Button | ''])[])[] = [
  [
    ['连砍', '', '砍'],
    ['砍技一', '下', '砍'],
    ['砍技二', '上', '砍'],
    ['近身摔', '前', '砍'],
    ['空中砍', '空', '砍'],
    ['跳', '', '跳'],
    ['跳下台', '下', '跳'],
    ['防御', '下', ''],
  ],
  [
    ['招一', '', '技'],
    ['招二', '下', '技'],
    ['招三', '上', '技'],
    ['近身擒', '前', '技'],
    ['空中招', '空', '技'],
    ['瞬步', '', '闪'],
    ['鬼步', '下', '闪'],
    ['起身', '倒', '闪'],
  ],
  [
    ['必杀', '', '必'],
    ['上必杀', '上', '必'],
    ['超必杀', '下', '必'],
    ['空中必杀', '空', '必'],
    ['叫帮手', '', '援'],
    ['脱身', '挨', '援'],
    ['变身', '', '变'],
  ],
];

/** Width of a column and height of a row. */
const [COLUMN, ROW] = [240, 41];
const ARROW: Pt[] = [
  [-8, -5],
  [0, -5],
  [0, -11],
  [11, 0],
  [0, 11],
  [0, 5],
  [-8, 5],
];

const isWay = (held: Held): held is keyof typeof WAYS => held in WAYS;

function signOf(held: Held): string {
  if (held === '') return '';
  if (!isWay(held)) return printed(SITUATIONS[held], { size: 15, color: '#6a4a5c' });
  const arrow = inked(1.2, [0, 0], (ink) => ink.flat(Path.polygon(ARROW), INK));
  return at(0, 0, arrow, ` rotate(${WAYS[held][0]})`);
}

function thumb(button: Button): string {
  const disc = inked(2, [-1.4, -1.8], (ink) => {
    ink.shape(Path.circle(0, 0, 16), tone(BUTTONS[button][0]));
  });
  return disc + brushed(button, { size: 23, color: '#ffffff' });
}

/** `player` is 1 for a player alone at the keyboard, 2 and 3 for two who share it. */
function keys(held: Held, button: Button | '', player: 1 | 2 | 3, color: string): string {
  const names = [isWay(held) ? WAYS[held][player] : '', button && BUTTONS[button][player]].filter(Boolean);
  return printed(names.join(' '), { size: 15, color });
}

type Move = (typeof MOVES)[number][number];

const byThumb = ([, held, button]: Move): string =>
  at(button ? 112 : 148, 0, signOf(held)) +
  (button && at(148, 0, thumb(button))) +
  at(190, 0, keys(held, button, 1, '#9a7468'));

/** The colours of the two players. */
const [FIRST, SECOND] = ['#c8501c', '#2468b8'];

const byKeys = ([name, held, button]: Move): string =>
  (isWay(held) || name.startsWith('空中') ? '' : at(92, 0, signOf(held))) +
  at(144, 0, keys(held, button, 2, FIRST)) +
  at(192, 0, keys(held, button, 3, SECOND));

const cell = (column: number, row: number, name: string, how: string): string =>
  at(
    44 + column * (COLUMN + 4),
    112 + row * ROW,
    printed(name, { size: 20, color: INK, anchor: 'start' }) + how,
  );

/** The board with all moves. The back button hangs below it. */
const notice = (how: (move: Move) => string, more = ''): Drawing =>
  collage(780, 560, [
    at(390, 226, noticeBoard(776, 448)),
    at(
      390,
      254,
      inked(1.8, [0, -2.4], (ink) => {
        ink.shape(plank(-366, -176, 732, 354, { corner: 3, seed: 9 }), paper(SLIP, '#f2c27c'));
        for (const x of [-122, 122])
          ink.line(plank(x, -158, 0.6, 316, { corner: 0, off: 0 }), '#c8a078', 1.4);
      }),
    ),
    at(390, 42, brushed('出招表', { size: 46, color: '#ffcf6a', rim: 4 })),
    ...MOVES.flatMap((column, c) => column.map((move, i) => cell(c, i, move[0], how(move)))),
    more,
  ]);

/** A small board under the list, on which the back button stays readable over the fight. */
const below = [
  inked(2.4, [0, 0], (ink) => {
    for (const x of [310, 478]) ink.line(plank(x, 448, 0.6, 26, { corner: 0, off: 0 }), '#f2c27c', 3);
  }),
  at(394, 515, noticeBoard(240, 88)),
].join('');

/** For two thumbs, with the keys in small letters. */
export const moveList = notice(byThumb, below);

/** For two players who share a keyboard. */
export const moveListForTwo = notice(
  byKeys,
  cell(
    2,
    7,
    '按键',
    at(140, 0, printed('玩家1', { size: 15, color: FIRST })) +
      at(190, 0, printed('玩家2', { size: 15, color: SECOND })),
  ),
);
