import type { Drawing } from '../art/Drawing';
import { Path, type Pt, tone } from '../art/Ink';
import type { Look } from '../figure/Look';
import type { Pose } from '../figure/Pose';
import { pose } from '../figure/poses';
import { GOLD, INK, SEAL } from '../hud/lettering';
import { look as falol } from '../looks/falol';
import { look as vuves } from '../looks/vuves';
import { box } from '../stages/scenery/land';
import { actor } from './actors';
import { grain, SIDES, WOOD } from './chest';
import { collage, inked, notched } from './collage';
import type { Pictures } from './contract';
import {
  board,
  brushed,
  cord,
  LIT,
  lanternSign,
  PALE,
  paper,
  plank,
  printed,
  rings,
  SLIP,
  TIMBER,
  tassel,
  UNLIT,
} from './paper';
import { words } from './plates';

/*
 * The screens on which players find each other over a network: a rope with one lantern for each, and a counter where a
 * player asks for an opponent.
 */

const painted = (text: string, size = 46) =>
  words(text, size, '#ffcf6a', { brush: true, fill: ['#ffe9a4', '#ffc04c'], weight: 0.16 });

/** The rope from one edge of the lane to the other, lowest in the middle. */
const rope: Drawing = collage(
  1068,
  80,
  [
    inked(2, [0, 0], (ink) => {
      const sag = Array.from({ length: 19 }, (_, i): Pt => {
        const x = (i - 9) * 62;
        return [x, 70 - 62 * (x / 534) ** 2];
      });
      cord(ink, sag, 3.4);
    }),
  ],
  -534,
);

/** Half the width and half the height of a lantern. */
const [RX, RY] = [56, 47];

/** The lantern of one player, dark until that player is there. 0, 0 is its top. */
function lamp(text: string, light: 'out' | 'on', side: 1 | 2 = 1): Drawing {
  const isLit = light === 'on';
  const colors = isLit ? LIT : UNLIT;
  const middle = 74;
  const oval = (share: number, lift = 0): Path =>
    Path.blob(
      Array.from({ length: 16 }, (_, i): Pt => {
        const angle = (i / 16) * Math.PI * 2;
        const full = (value: number) => Math.sign(value) * Math.abs(value) ** 0.86;
        return [full(Math.cos(angle)) * RX * share, middle - lift + full(Math.sin(angle)) * RY * share];
      }),
    );
  const wood = isLit ? SIDES[side - 1] : '#5c2a4a';
  const svg = inked(2.6, [-2, -3], (ink) => {
    ink.line(
      Path.open([
        [0, 0],
        [0, 20],
      ]),
      INK,
      3.4,
    );
    ink.shape(oval(1), paper(colors.paper, colors.edge));
    ink.flat(oval(0.78, 3), colors.heart, isLit ? 1 : 0.6);
    for (let i = 1; i < 6; i++) {
      const y = middle - RY + (i / 6) * RY * 2;
      const reach = RX * Math.sqrt(1 - ((y - middle) / RY) ** 2) * 0.98;
      const hoop: Pt[] = [
        [-reach, y - 1],
        [0, y + (y - middle) * 0.12],
        [reach, y - 1],
      ];
      ink.line(Path.stroke(hoop), isLit ? '#d9762a' : '#2c2048', 1.3, 0.5);
    }
    for (const y of [middle - RY - 9, middle + RY - 4]) ink.shape(box(-25, y, 50, 13), tone(wood));
    if (isLit) tassel(ink, [0, middle + RY + 16], 0.62);
  });
  const glow = isLit ? rings([0, middle], [RX + 4, RY + 4], { alpha: 0.15, step: 10 }) : '';
  const letters = brushed(text, { size: 58, color: isLit ? INK : '#9a88bc', y: middle });
  return collage(190, 176, [glow, svg, letters], -95, -6);
}

/** A pigeon that carries messages from one lantern to the other. */
function pigeon(wing: readonly Pt[], far: readonly Pt[]): Drawing {
  const svg = inked(1.8, [-1, -1.6], (ink) => {
    ink.shape(Path.blob(far, 0.14), tone('#8c9cc0'));
    ink.shape(
      Path.polygon([
        [-22, -3],
        [-8, -4],
        [-8, 5],
        [-24, 6],
      ]),
      tone('#a8b8d8'),
    );
    ink.shape([Path.circle(0, 1, 13, 7.6), Path.circle(13, -5, 6.2, 5.6)], tone('#dfe6f4'));
    ink.shape(
      Path.polygon([
        [18, -6],
        [24.5, -3.4],
        [18, -2],
      ]),
      tone(GOLD),
      { line: 1.3 },
    );
    ink.flat(Path.circle(14.6, -6, 1.4), INK);
    ink.shape(Path.blob(wing, 0.14), tone('#c4d0e8'));
    ink.line(
      Path.open([
        [3, 8],
        [2, 13],
      ]),
      INK,
      1.4,
    );
    ink.shape(plank(-5, 12, 14, 8, { corner: 1, seed: 4, off: 0.3 }), paper(SLIP, '#f2c27c'), { line: 1.4 });
    ink.flat(Path.circle(2, 16, 1.9), SEAL);
  });
  return collage(56, 56, [svg], -28, -30);
}

const pigeonUp = pigeon(
  [
    [-6, 0],
    [-14, -22],
    [-4, -25],
    [8, -2],
  ],
  [
    [-2, -2],
    [2, -22],
    [10, -20],
    [10, -3],
  ],
);
const pigeonDown = pigeon(
  [
    [-7, -3],
    [-15, 9],
    [-6, 15],
    [8, 0],
  ],
  [
    [-1, -3],
    [0, -9],
    [8, -8],
    [9, -3],
  ],
);

/** Height of the part of a figure that is visible above the counter. */
const VISIBLE_HEIGHT = 178;

/** A figure behind the counter, which hides the lower part of the body. */
function keeper(look: Look, stance: Pose, size: number): Drawing {
  const { svg, x, y, width } = actor(look, stance, { size, wind: [-1, 0] }).drawing;
  return collage(width, VISIBLE_HEIGHT, [svg], x, y);
}

/** The pigeon keeper, with one pigeon on his head. The others are out on the rope. */
const pigeonKeeper = () =>
  keeper(
    { ...falol, parts: falol.parts.filter((part) => part.after !== 'behind' && part.after !== 'front') },
    pose([0, -30], 2, -14, [9, 9], [19, -11], [6, 0], [-4, 0], 0, 'smile', { hands: 'open' }),
    3.5,
  );
const embroiderer = () =>
  keeper(vuves, pose([0, -30], 4, -8, [12, 0], [15, 5], [6, 0], [-4, 0], -62, 'smile'), 3.7);

/** The counter where a player asks for an opponent. */
const counter: Drawing = collage(
  700,
  222,
  [
    inked(2.4, [0, 4], (ink) => {
      ink.shape(box(-332, 16, 664, 220), tone(WOOD.counter));
      ink.shape(plank(-346, 3, 692, 20, { corner: 4, seed: 4, off: 0.6 }), tone(WOOD.lacquer), {
        lit: [0, -5],
      });
    }),
    grain({ x: -320, y: 34, width: 640, height: 180 }, '#2a1428', 22, 8, { alpha: 0.6 }),
    `<path d="${notched(-320, 27, 640, 184, 9).d}" fill="none" stroke="#b8823a" stroke-width="1.8"/>`,
  ],
  -350,
);

/** A brass key with a digit. */
const key = (text: string, color = '#f0b43a', size = 30): Drawing =>
  collage(
    58,
    50,
    [
      inked(2.2, [-1, -4], (ink) => {
        ink.shape(plank(-26, -21.5, 52, 43, { corner: 6, seed: text.charCodeAt(0), off: 0.6 }), tone(color));
      }),
      printed(text, { size, color: INK, y: -2 }),
    ],
    -29,
    -25,
  );

const backspace: Drawing = collage(
  58,
  50,
  [
    inked(2.2, [-1, -4], (ink) => {
      ink.shape(plank(-26, -21.5, 52, 43, { corner: 6, seed: 9, off: 0.6 }), tone(SEAL));
      ink.line(
        Path.open([
          [13, -2],
          [-12, -2],
        ]),
        PALE,
        4.6,
      );
      ink.line(
        Path.open([
          [-3, -11],
          [-12, -2],
          [-3, 7],
        ]),
        PALE,
        4.6,
      );
    }),
  ],
  -29,
  -25,
);

/** Room for one digit of a number. */
const slot: Drawing = collage(
  48,
  54,
  [
    inked(2, [0, -3], (ink) => {
      ink.shape(plank(-21, -24, 42, 48, { corner: 2, seed: 6, off: 0.6 }), paper(SLIP, '#f2c27c'));
    }),
  ],
  -24,
  -27,
);

/** One of several options in a row, lit when it is chosen. */
const chip = (width: number, isLit: boolean): Drawing =>
  collage(
    width + 6,
    46,
    [
      inked(2.2, [0, -3.4], (ink) => {
        ink.shape(
          plank(-width / 2, -20, width, 40, { corner: 4, seed: width, off: 0.7 }),
          isLit ? paper('#ffd278', '#f0962f') : tone('#5c4880'),
        );
      }),
    ],
    -width / 2 - 3,
    -23,
  );

/** A board on two ropes, on which the game writes the settings. */
const table: Drawing = collage(
  600,
  480,
  [
    inked(2, [0, 0], (ink) => {
      for (const x of [-210, 210])
        cord(ink, [
          [x, -240],
          [x, -168],
        ]);
    }),
    inked(2.6, [-2, -3], (ink) => {
      ink.shape(plank(-290, -176, 580, 376, { corner: 9, seed: 5, off: 1.4 }), tone('#5c2438'));
      ink.line(plank(-281, -167, 562, 358, { corner: 8, seed: 6, off: 0.7 }), GOLD, 1.8);
    }),
    grain({ x: -270, y: -150, width: 540, height: 320 }, '#2a1428', 24, 8, { alpha: 0.5 }),
  ],
  -300,
  -240,
);

export const pictures: Pictures = {
  density: 2,
  drawings: {
    meetTitle: painted('今晚谁来'),
    lanTitle: painted('今晚同桌'),
    lanSetTitle: painted('今晚怎么打', 40),
    inviteTitle: painted('今晚有约'),
    meetRope: rope,
    meetLampMine: lamp('我', 'on', 1),
    meetLampDark: lamp('？', 'out'),
    meetLampHere: lamp('到', 'on', 2),
    meetBird0: pigeonUp,
    meetBird1: pigeonDown,
    meetKeeper: pigeonKeeper(),
    lanKeeper: embroiderer(),
    meetCounter: counter,
    meetSlot: slot,
    ...Object.fromEntries(Array.from('0123456789', (digit) => [`meetKey${digit}`, key(digit)])),
    meetKeyBack: backspace,
    meetAny: lanternSign('随便找人', true),
    lanCreate: lanternSign('开一桌', true),
    meetStop: board('不等了', 150, 50, TIMBER, 30),
    meetAgain: board('再找一次', 170, 50, SEAL, 30),
    lanSetBoard: table,
    lanSetGo: board('开桌', 170, 54, SEAL, 36),
    lanSetWide: chip(196, false),
    lanSetWideLit: chip(196, true),
    lanSetNarrow: chip(84, false),
    lanSetNarrowLit: chip(84, true),
  },
};
