import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK } from '../hud/lettering';
import { SIDES } from './chest';
import { collage, inked, notched } from './collage';
import { podium } from './podium';

/** A board above the drum: a tap on it asks for somebody else. */
const sign = (text: string, color: string): Drawing =>
  collage(
    150,
    48,
    [
      inked(2.2, [1.5, -2], (ink) => {
        ink.shape(notched(-72, -21, 144, 42, 6), tone(color));
      }),
      `<path d="${notched(-66.5, -16, 133, 32, 5).d}" fill="none" stroke="${GOLD}" stroke-width="1.8"/>`,
      `<text font-family="Ma Shan Zheng" font-size="30" text-anchor="middle" y="10.5" fill="#ffcf6a" stroke="${INK}" stroke-width="4" stroke-linejoin="round" paint-order="stroke">${text}</text>`,
    ],
    -75,
    -24,
  );

export const changeMine = sign('换个人上', SIDES[0]);
export const changeOther = sign('换个对手', SIDES[1]);

/** The other side's drum is blue. */
export const otherPodium: Drawing = { ...podium, svg: podium.svg.replace('#8c2f2a', SIDES[1]) };

const FINGER: readonly Pt[] = [
  [-10, -24],
  [2, -24],
  [4, 4],
  [18, 6],
  [20, 18],
  [8, 30],
  [-14, 30],
  [-22, 14],
  [-18, 6],
  [-10, 10],
];

/** Points up at what a newcomer should tap. */
export const hand: Drawing = collage(
  52,
  64,
  [
    inked(2.2, [1.5, -1.5], (ink) => {
      ink.shape(Path.blob(FINGER, 0.1), tone('#f0c8a0'));
      ink.shape(
        Path.polygon([
          [-16, 26],
          [10, 26],
          [8, 30],
          [-14, 30],
        ]),
        tone('#c8321e'),
      );
    }),
  ],
  -26,
  -30,
);

/** A wooden disc on a rope that comes down from the edge of the screen: the way back. */
export const wayBack: Drawing = collage(
  60,
  120,
  [
    `<path d="M0 -60V-18" stroke="${INK}" stroke-width="4.4"/><path d="M0 -60V-18" stroke="#d8b070" stroke-width="2"/>`,
    inked(2.2, [2, -2], (ink) => {
      ink.shape(Path.circle(0, 0, 23), tone('#c98a4e'));
      ink.line(Path.circle(0, 0, 18), '#6a3a2c', 1.4);
      ink.flat(Path.circle(0, -18.5, 2), INK);
    }),
    `<text font-family="Ma Shan Zheng" font-size="26" text-anchor="middle" y="9.5" fill="${INK}">回</text>`,
  ],
  -30,
  -60,
);
