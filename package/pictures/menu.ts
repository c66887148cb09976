import type { Drawing } from '../art/Drawing';
import { Path } from '../art/Ink';
import { INK, SEAL } from '../hud/lettering';
import { at, collage, inked } from './collage';
import type { Pictures } from './contract';
import { hangingSlip, lanternSign, paper, plank } from './paper';

const ITEMS = ['小队模式', '单人模式', '联机对战', '游戏设置', '练习模式', '制作组'];
const ENTRIES = [
  ['小队闯关', '对战电脑'],
  ['单人闯关', '对战电脑'],
  ['互联网联机', '局域网联机'],
];

/** The feedback button: a letter that hangs beside the menu. */
const letter: Drawing = collage(60, 60, [
  at(
    30,
    33,
    inked(2, [-1, -2.4], (ink) => {
      for (const x of [-14, 14])
        ink.line(
          Path.open([
            [0, -34],
            [x, -15],
          ]),
          INK,
          1.8,
        );
      ink.shape(plank(-25, -16, 50, 36, { corner: 2, seed: 6, off: 0.8 }), paper('#fff0d0', '#d8b08c'));
      ink.line(
        Path.open([
          [-24, -15],
          [0, 6],
          [24, -15],
        ]),
        '#8a5c5c',
        1.8,
      );
      ink.flat(Path.circle(0, 5, 7), SEAL);
    }),
    ' rotate(-4)',
  ),
]);

/** The main menu, a string of lanterns. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    feedbackBtn: letter,
    menuBg1: lanternSign('', true),
    menuBg2: hangingSlip('', true),
    ...Object.fromEntries([
      ...ITEMS.map((text, i) => [`menu${i}`, lanternSign(text, false)]),
      ...ENTRIES.flatMap((texts, i) =>
        texts.map((text, j) => [`menu${i}${j + 1}`, hangingSlip(text, false)]),
      ),
    ]),
  },
};
