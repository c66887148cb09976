import type { Drawing } from '../art/Drawing';
import { collage, inked } from './collage';
import { cord, PALE, printed, rings, smallLantern } from './paper';

/* The pause menu: three lanterns on a rope. Drawn for a screen that is 600 high. */

/** Size of a lantern. */
const [WIDE, HIGH] = [190, 46];
/** Distance from one lantern to the next. */
const APART = 87.5;
/** Width of each ring of light. */
const RING_WIDTH = 10;

const ENTRIES = [
  ['离开战斗', '今晚先到这儿'],
  ['出招表', '看看每个按钮能做什么'],
  ['继续战斗', '接着打'],
];

const lamp = (text: string, isLit: boolean): Drawing =>
  collage(WIDE, HIGH, [smallLantern(text, isLit, WIDE - 6)], -WIDE / 2, -HIGH / 2);

const says = (text: string): Drawing => {
  const wide = text.length * 18 + 8;
  return collage(
    wide,
    26,
    [printed(text, { size: 18, color: PALE, x: wide - 4, anchor: 'end', rim: 2 }, 700)],
    0,
    -13,
  );
};

/** The rope begins above the screen. 0, 0 is the corner of the first lantern. */
const rope: Drawing = collage(
  WIDE,
  2 * APART + 160,
  [
    inked(2, [0, 0], (ink) => {
      for (const x of [30, WIDE - 30])
        cord(ink, [
          [x, -150],
          [x, 2 * APART + 8],
        ]);
    }),
  ],
  0,
  -150,
);

/** The light round the chosen lantern. */
const light: Drawing = collage(
  WIDE + 8 * RING_WIDTH,
  HIGH + 8 * RING_WIDTH,
  [rings([0, 0], [WIDE / 2, HIGH / 2], { step: RING_WIDTH })],
  -WIDE / 2 - 4 * RING_WIDTH,
  -HIGH / 2 - 4 * RING_WIDTH,
);

export const pause: Readonly<Record<string, Drawing>> = {
  pauseRope: rope,
  pauseLight: light,
  ...Object.fromEntries(
    ENTRIES.flatMap(([text, words], i) => [
      [`pause${i}`, lamp(text, false)],
      [`pause${i}_lit`, lamp(text, true)],
      [`pauseTxt${i}`, says(words)],
    ]),
  ),
};
