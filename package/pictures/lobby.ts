import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { SIDES } from './chest';
import { at, collage, inked, notched } from './collage';
import { podium } from './podium';

/** A sign above the drum, which players tap to choose another fighter. */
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

/** The opponent's drum is blue. */
export const otherPodium: Drawing = { ...podium, svg: podium.svg.replace('#8c2f2a', SIDES[1]) };

/** A hand whose finger points down to 0, 0. */
export const pointing: string = inked(2.6, [-2, -1.6], (ink) => {
  const skin = tone('#f0c8a0');
  const finger: Pt[] = [
    [-6, -40],
    [-7.5, -12],
    [-4, 0],
    [4, 0],
    [7.5, -12],
    [7, -40],
  ];
  ink.shape(
    Path.band(
      [
        [-26, -34],
        [-20, -48],
      ],
      [7, 7.5],
    ),
    skin,
  );
  ink.shape([Path.blob(finger, 0.12), Path.circle(-2, -46, 20, 15)], skin);
  for (const x of [-15, 11])
    ink.line(
      Path.stroke([
        [x, -38],
        [x + 1, -33],
      ]),
      skin.line,
      2,
    );
  ink.shape(
    Path.polygon([
      [-20, -58],
      [15, -58],
      [18, -75],
      [-23, -75],
    ]),
    tone(SEAL),
  );
});

/** The hand that points new players to the sign. */
export const hand: Drawing = collage(52, 64, [at(20, 24, pointing, ' rotate(-40) scale(.62)')], -26, -34);

/** The back button: a wooden disc on a rope from the edge of the screen. */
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
