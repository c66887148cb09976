import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { box } from '../stages/scenery/land';
import { at, collage, inked, notched } from './collage';
import type { Pictures } from './contract';
import {
  board,
  brushed,
  cord,
  PALE,
  paper,
  plank,
  printed,
  rings,
  SLIP,
  smallLantern,
  TIMBER,
} from './paper';

/* Dialogs over a menu: notices on boards that hang from ropes, with small lanterns as answers. */

const title = (text: string, width: number, height: number, size: number): Drawing =>
  collage(width, height, [brushed(text, { size, color: '#ffcf6a', rim: 4 })], -width / 2, -height / 2);

/** An answer, lit when the next tap chooses it. */
const answer = (text: string, isLit: boolean): Drawing =>
  collage(160, 100, [isLit ? rings([0, 0], [54, 24], { step: 7 }) : '', smallLantern(text, isLit)], -80, -50);

const says = (text: string): Drawing =>
  collage(
    200,
    24,
    [printed(text, { size: 18, color: PALE, x: 98, anchor: 'end', rim: 1.6 }, 700)],
    -100,
    -12,
  );

/** The background of hints at the edge of the screen. The game stretches it to the text, so it has no details. */
const hints: Drawing = collage(190, 140, [
  `<rect x="1" y="1" width="188" height="138" fill="${INK}"/><rect x="3.5" y="4" width="183" height="132" fill="#33245a"/><rect x="3.5" y="4" width="183" height="4" fill="${GOLD}"/><rect x="3.5" y="132" width="183" height="4" fill="${GOLD}"/>`,
]);

/** A board with room for a sheet of paper. */
export const noticeBoard = (width: number, height: number, color = TIMBER): string =>
  inked(2.4, [-2, -3], (ink) => {
    const [x, y] = [-width / 2, -height / 2];
    ink.shape(plank(x + 3, y + 3, width - 6, height - 6, { corner: 8, seed: 5, off: 1.2 }), tone(color));
    ink.line(plank(x + 11, y + 11, width - 22, height - 22, { corner: 7, seed: 6, off: 0.6 }), GOLD, 1.8);
  });

const notice: Drawing = collage(520, 280, [noticeBoard(520, 280)], -260, -140);

const sheetOfPaper: Drawing = collage(
  460,
  125,
  [
    inked(1.8, [0, -2.4], (ink) => {
      ink.shape(plank(-228, -60.5, 456, 121, { corner: 2, seed: 9 }), tone('#33245a'));
    }),
  ],
  -230,
  -62.5,
);

const ok = (text: string): Drawing => board(text, 120, 44, SEAL, 28);

/** The button that closes a dialog. */
const cross: Drawing = collage(
  44,
  44,
  [
    inked(2.2, [-1, -2.4], (ink) => {
      ink.shape(Path.circle(0, 0, 19), tone(SEAL));
      for (const way of [-1, 1])
        ink.line(
          Path.open([
            [-7 * way, -7],
            [7 * way, 7],
          ]),
          PALE,
          5,
        );
    }),
  ],
  -22,
  -22,
);

const RULES = [
  '每赢一场，榜上往前走一步；',
  '输了原地站着，不往后退。',
  '对手从全街的人里随手抽，',
  '擂台也随手抽。',
  '你带上场的，是你选定的那一位',
  '和他的帮手。',
  '榜首每晚换一盏新灯。',
];

const rules = (): Drawing =>
  collage(
    500,
    360,
    [
      noticeBoard(500, 360),
      at(
        0,
        20,
        inked(1.8, [0, -2.4], (ink) => {
          ink.shape(plank(-210, -120, 420, 264, { corner: 3, seed: 9 }), paper(SLIP, '#f2c27c'));
        }),
      ),
      at(0, -134, brushed('擂台榜规矩', { size: 40, color: '#ffcf6a', rim: 4 })),
      ...RULES.map((line, i) =>
        printed(line, { size: 20, color: INK, x: -188, y: -76 + i * 32, anchor: 'start' }, 700),
      ),
    ],
    -250,
    -180,
  );

/** The credits, on a long sheet of paper. */
const credits = (): Drawing =>
  collage(
    600,
    400,
    [
      noticeBoard(600, 400),
      inked(1.8, [0, -2.4], (ink) => {
        ink.shape(plank(-276, -118, 552, 262, { corner: 3, seed: 9 }), paper(SLIP, '#f2c27c'));
      }),
      at(0, -152, brushed('搭台的人', { size: 46, color: '#ffcf6a', rim: 4 })),
    ],
    -300,
    -200,
  );

/** Two ropes that end above the screen. */
const ropes = (top: number): string =>
  inked(2, [0, 0], (ink) => {
    for (const x of [-130, 130])
      cord(ink, [
        [x, top - 120],
        [x, top + 10],
      ]);
  });

/** The background of a question. */
const question: Drawing = collage(470, 460, [ropes(-130), noticeBoard(470, 260, '#5c2438')], -235, -230);

/** The background of a message, which the game writes in the middle. */
const message: Drawing = collage(
  420,
  450,
  [
    ropes(-135),
    noticeBoard(400, 270),
    at(0, -78, brushed('街坊传话', { size: 44, color: '#ffcf6a', rim: 4 })),
  ],
  -210,
  -225,
);

/** The two kinds of money: coins and notes. */
const coin: Drawing = collage(
  48,
  48,
  [
    inked(2, [-1.4, -2], (ink) => {
      ink.shape(Path.circle(0, 0, 20), tone('#f2b83a'));
      ink.line(Path.circle(0, 0, 15), '#b8732c', 1.8);
      ink.flat(box(-5.5, -5.5, 11, 11), INK);
      ink.flat(box(-3.5, -3.5, 7, 7), '#7c4a2c');
    }),
  ],
  -24,
  -24,
);

const note: Drawing = collage(
  48,
  48,
  [
    inked(2, [-1, -2], (ink) => {
      ink.shape(plank(-20, -12, 40, 26, { corner: 2, seed: 3 }), tone('#4c9c84'));
      ink.line(plank(-16, -8, 32, 18, { corner: 2, seed: 3, off: 0.3 }), '#d8f0d8', 1.4);
      ink.flat(Path.circle(0, 1, 5.5), SEAL);
    }),
  ],
  -24,
  -24,
);

/** The picture of an energy reward. */
const teapot: Drawing = collage(
  48,
  48,
  [
    inked(2, [-1.4, -2], (ink) => {
      const spout: Pt[] = [
        [8, 6],
        [17, 0],
        [20, -8],
      ];
      ink.shape(Path.band(spout, [4, 2.6, 2]), tone('#5cb4a8'));
      ink.line(Path.circle(-15, 2, 6, 8), INK, 5.4);
      ink.line(Path.circle(-15, 2, 6, 8), '#5cb4a8', 2.2);
      ink.shape(Path.circle(-1, 4, 14, 12), tone('#5cb4a8'));
      ink.shape(Path.circle(-1, -9, 8, 3.4), tone('#5cb4a8'));
      ink.shape(Path.circle(-1, -13.5, 2.6), tone(GOLD));
    }),
  ],
  -24,
  -24,
);

/** A tray with the thing that was won. */
function reward(thing: Drawing | null): Drawing {
  const tray = inked(2.6, [-2, -3], (ink) => {
    ink.shape(notched(-106, -92, 212, 184, 12), tone('#6a2f4c'));
  });
  const edge = `<path d="${notched(-97, -83, 194, 166, 11).d}" fill="none" stroke="${GOLD}" stroke-width="2.4"/>`;
  const glow = rings([0, -8], [44, 44], { alpha: 0.22, step: 12 });
  return collage(216, 188, [tray, edge, glow, thing ? at(0, -8, thing.svg, ' scale(2)') : ''], -108, -94);
}

export const pictures: Pictures = {
  density: 2,
  drawings: {
    back_bg: question,
    back_title: title('今晚到这儿？', 300, 60, 48),
    yes: answer('回去', false),
    yes_lit: answer('回去', true),
    no: answer('接着', false),
    no_lit: answer('接着', true),
    return_0: says('放下手里的，回巷口'),
    return_1: says('哪儿也不去'),
    guideTipBg: hints,
    feedbackBg: notice,
    feedbackTitle: title('给街坊留句话', 220, 40, 34),
    updateTitle: title('新鲜事', 200, 40, 36),
    textInput: sheetOfPaper,
    defineBtn: ok('知道了'),
    sendBtn: ok('寄出去'),
    creditsBg: credits(),
    rankFight: board('开锣', 190, 64, SEAL, 44),
    guizeBtn: board('规矩', 120, 44, TIMBER, 28),
    guizeDialog: rules(),
    btn_x: cross,
    pub_dialog: message,
    pub_button: ok('知道了'),
    icon_gold: coin,
    icon_cash: note,
    reward1: reward(coin),
    reward2: reward(note),
    reward3: reward(null),
    reward5: reward(teapot),
  },
};
