import type { Drawing } from '../../art/Drawing';
import { Path, type Pt, tone } from '../../art/Ink';
import type { Cel } from '../../figure/contract';
import { GOLD, INK } from '../../hud/lettering';
import { collage, inked, notched } from '../../pictures/collage';
import { answer, darkLane } from '../../pictures/gate';
import { moving, type ScreenMovie } from './ScreenMovie';

/*
 * The screen after a defeat. The loser stands in the last light of the lane: another round lights it up again, giving
 * up puts it out ring by ring. Drawn 800 by 600; the game scales it to a height of 480.
 */

/** The frames on which the answers "no" and "yes", the farewell, and the end begin. */
const [NO, YES, OVER, END] = [50, 87, 127, 181];
const [MIDDLE, FEET] = [400, 520];

const ring = (radius: number, color: string): Drawing => ({
  svg: `<ellipse rx="${radius}" ry="${radius * 0.94}" fill="${color}"/>`,
  x: -radius,
  y: -radius,
  width: radius * 2,
  height: radius * 2,
});

/** The outer rings go out first. */
const RINGS = [ring(300, '#4a2c5c'), ring(226, '#7c3f5c'), ring(150, '#b86450')];

const pool: Drawing = {
  svg: '<ellipse rx="250" ry="34" fill="#e8945c" opacity=".55"/><ellipse rx="160" ry="22" fill="#ffc46c" opacity=".7"/>',
  x: -250,
  y: -34,
  width: 500,
  height: 68,
};

/** A board on two ropes that end above the screen. */
function board(text: string, size: number, width: number, color: string): Drawing {
  const half = width / 2;
  const ropes = [-half * 0.7, half * 0.7]
    .map(
      (x) =>
        `<path d="M${x} -250V-40" stroke="${INK}" stroke-width="6"/><path d="M${x} -250V-40" stroke="#d8b070" stroke-width="2.6"/>`,
    )
    .join('');
  return collage(
    width + 12,
    306,
    [
      ropes,
      inked(3, [2, -2.4], (ink) => {
        ink.shape(notched(-half, -46, width, 92, 9), tone(color));
      }),
      `<path d="${notched(-half + 9, -37, width - 18, 74, 8).d}" fill="none" stroke="${GOLD}" stroke-width="2.4"/>`,
      `<text font-family="Ma Shan Zheng" font-size="${size}" text-anchor="middle" y="${size * 0.35}" fill="#ffcf6a" stroke="${INK}" stroke-width="6" stroke-linejoin="round" paint-order="stroke">${text}</text>`,
    ],
    -half - 6,
    -252,
  );
}

/** The board drops on its ropes, swings and hangs still. */
const drop = (share: number) => {
  const fall = Math.min(1, share / 0.3);
  const swing = share < 0.3 ? 0 : Math.sin((share - 0.3) * 9) * 3.4 * (1 - share);
  return { x: MIDDLE, y: -80 + fall * fall * 230, turn: swing };
};

/** Unfolds from the middle. */
const unfold = (x: number, y: number) => (share: number) => ({
  x,
  y,
  stretchX: Math.min(1, 0.1 + share * 1.1),
});

const bird: Pt[] = [
  [-9, -3],
  [0, 1],
  [9, -3],
  [0, 4],
];
const moth = inked(0.8, [0.5, -0.5], (ink) => {
  ink.shape(Path.polygon(bird), tone('#ffe9c4'));
});
const MOTH: Drawing = { svg: moth, x: -12, y: -6, width: 24, height: 14 };

const [ASK, BYE] = [board('再来一局？', 62, 372, '#7c1f2a'), board('今晚散场', 66, 340, '#3a2a58')];
const [AGAIN, ENOUGH] = [answer('再来', false), answer('算了', false)];
export const ANSWERS: readonly (readonly [Drawing, Pt])[] = [
  [AGAIN, [131, 425]],
  [ENOUGH, [669, 425]],
];

const lane = darkLane();
const lit = darkLane('#ffcf6a');
const still = (drawing: Drawing, from: number, to: number, x: number, y: number): Cel => ({
  from,
  hold: to - from,
  drawing,
  x,
  y,
});
/** The place and the picture of the button that leads home. */
export const BACK_AT: Pt = [381, 531];
export const back: Drawing = collage(
  160,
  60,
  [
    `<text font-family="Ma Shan Zheng" font-size="44" text-anchor="middle" y="15" fill="#ffcf6a" stroke="${INK}" stroke-width="6" stroke-linejoin="round" paint-order="stroke">回家</text>`,
  ],
  -80,
  -30,
);

export const movie: ScreenMovie = {
  frames: END,
  labels: {
    continue: { begin: 0, end: NO },
    continue_no: { begin: NO, end: YES },
    continue_yes: { begin: YES, end: OVER },
    gameover: { begin: OVER },
  },
  density: 1.5,
  cels: [
    still(lane, 0, YES, MIDDLE, 0),
    still(lit, YES, OVER, MIDDLE, 0),
    still(lane, OVER, END, MIDDLE, 0),
    // The light of the only lantern that still burns.
    ...RINGS.flatMap((drawing, i) => [
      ...moving(drawing, 0, NO, (share) => ({
        x: MIDDLE,
        y: 330,
        alpha: Math.min(0.5, share * 2),
        stretchX: 1 + 0.02 * Math.sin(share * 12 + i),
      })),
      ...moving(drawing, NO, NO + 10 + i * 10, (share) => ({
        x: MIDDLE,
        y: 330,
        alpha: 0.5 * (1 - share ** 3),
      })),
      ...moving(drawing, YES, OVER, (share) => ({
        x: MIDDLE,
        y: 330,
        alpha: 0.5 + share * 0.3,
        stretchX: 1 + share * 1.5,
        stretchY: 1 + share * 1.5,
      })),
    ]),
    still(pool, 0, NO, MIDDLE, FEET),
    ...moving(pool, NO, NO + 34, (share) => ({ x: MIDDLE, y: FEET, alpha: 1 - share })),
    still(pool, YES, OVER, MIDDLE, FEET),
    // The moth ends behind the board, where it stays while the question waits.
    ...moving(MOTH, 0, NO, (share) => ({
      x: MIDDLE + Math.cos(share * 14) * 150 * (1 - share),
      y: 250 + Math.sin(share * 19) * 60 * (1 - share) - share * 100,
      stretchY: Math.cos(share * 150),
    })),
    ...moving(ASK, 6, NO, drop),
    ...moving(ASK, NO, NO + 14, (share) => ({ x: MIDDLE, y: 150 - share * share * 260 })),
    ...moving(ASK, YES, YES + 14, (share) => ({ x: MIDDLE, y: 150 - share * share * 260 })),
    ...ANSWERS.flatMap(([drawing, [x, y]]) => [
      ...moving(drawing, 30, 38, unfold(x, y)),
      still(drawing, 38, NO, x, y),
      ...moving(drawing, NO, NO + 10, (share) => ({ x, y, alpha: 1 - share })),
      ...moving(drawing, YES, YES + 10, (share) => ({ x, y, alpha: 1 - share })),
    ]),
    ...moving(BYE, OVER, OVER + 40, drop),
    still(BYE, OVER + 40, END, MIDDLE, 150),
    ...moving(back, END - 12, END, unfold(...BACK_AT)),
  ],
};
