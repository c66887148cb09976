import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { at, collage, inked, notched } from './collage';
import type { Pictures } from './contract';
import { pointing } from './lobby';
import { board, brushed, paper, plank, printed, rings, SLIP, TIMBER } from './paper';

/* The tutorial: a sign above the fight, and a hand that shows where to press. */

/** The sign for the instructions. It may cover the assists' faces, but not the buttons to which the hand points. */
const sign: Drawing = collage(
  540,
  52,
  [
    inked(2.4, [0, -3.4], (ink) => {
      ink.shape(plank(-267, -21, 534, 42, { corner: 6, seed: 4 }), tone(TIMBER));
      ink.line(plank(-261, -16, 522, 32, { corner: 5, seed: 5, off: 0.4 }), GOLD, 1.6);
    }),
  ],
  -270,
  -26,
);

/** A key of the keyboard, as large as the round buttons. */
const key = (name: string): Drawing =>
  collage(
    110,
    110,
    [
      inked(5, [0, -9], (ink) => {
        ink.shape(plank(-44, -44, 88, 88, { corner: 12, seed: 2 }), paper(SLIP, '#d8a06c'));
      }),
      printed(name, { size: name.length > 1 ? 40 : 60, color: INK, y: -5 }),
    ],
    -55,
    -55,
  );

/** A direction of the joystick. `turn` is in degrees clockwise from the right. */
const direction = (turn: number): Drawing =>
  collage(
    110,
    110,
    [
      at(
        0,
        0,
        inked(5, [0, 0], (ink) => {
          const arrow: Pt[] = [
            [-40, -14],
            [2, -14],
            [2, -38],
            [44, 0],
            [2, 38],
            [2, 14],
            [-40, 14],
          ];
          ink.shape(Path.polygon(arrow), paper('#ffcf6a', '#f0962f'));
        }),
        ` rotate(${turn})`,
      ),
    ],
    -55,
    -55,
  );

/** A pointing hand. Its fingertip is 36 from the left and 84 from the top, a little higher while it doesn't press. */
function hand(isPressing: boolean): Drawing {
  const ring = isPressing ? `<ellipse rx="17" ry="11" fill="none" stroke="${GOLD}" stroke-width="3.4"/>` : '';
  return collage(72, 100, [ring, isPressing ? pointing : at(0, -6, pointing)], -36, -84);
}

const halo: Drawing = collage(140, 140, [rings([0, 0], [34, 34], { alpha: 0.17, step: 11 })], -70, -70);

const success: Drawing = collage(
  440,
  250,
  [
    rings([0, 0], [170, 92], { alpha: 0.2, step: 14 }),
    inked(2.8, [-2, -3.4], (ink) => {
      ink.shape(notched(-170, -88, 340, 176, 12), tone(SEAL));
    }),
    `<path d="${notched(-159, -77, 318, 154, 11).d}" fill="none" stroke="${GOLD}" stroke-width="2.6"/>`,
    brushed('出师了！', { size: 76, color: '#ffcf6a', y: -18, rim: 5 }),
    printed('点一下，上街找人过招', { size: 22, color: '#fff0d4', y: 46 }, 700),
  ],
  -220,
  -125,
);

export const pictures: Pictures = {
  density: 2,
  drawings: {
    guideBg: sign,
    guide_down: direction(90),
    guide_right: direction(0),
    guide_down_w: key('S'),
    guide_right_w: key('D'),
    control_attack_w: key('J'),
    control_jump_w: key('K'),
    control_dash_w: key('L'),
    control_skill_w: key('U'),
    control_special_w: key('I'),
    control_spskill_w: key('O'),
    control_wankai_w: key('P'),
    skipBtn: board('不学了', 120, 38, '#4c3a74', 26),
    circle_hand: halo,
    hand_hold: hand(false),
    hand_hold2: hand(true),
    guideSuccess: success,
  },
};
