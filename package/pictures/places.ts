import { choosable } from '../../src/content/places';
import type { Drawing } from '../art/Drawing';
import { mix, Path, type Pt, tone } from '../art/Ink';
import { GOLD, INK } from '../hud/lettering';
import type { Stage } from '../stages/Stage';
import { WOOD } from './chest';
import { collage, inked, notched } from './collage';
import type { Pictures } from './contract';
import { postcard } from './postcard';

/** The random choice: a folded map with a question mark. */
const anywhere: Drawing = collage(450, 240, [
  `<rect width="450" height="240" fill="#e8cf9c"/>`,
  [75, 225, 375].map((x) => `<rect x="${x}" width="75" height="240" fill="#d8b67c"/>`).join(''),
  '<path d="M30 190Q110 150 150 176T270 120T330 70T430 40" fill="none" stroke="#b8643c" stroke-width="5" stroke-dasharray="12 10" stroke-linecap="round"/>',
  '<path d="M22 176l16 16m0 -16l-16 16" stroke="#c8321e" stroke-width="6" stroke-linecap="round"/>',
  `<text font-family="Ma Shan Zheng" font-size="150" text-anchor="middle" x="225" y="172" fill="#8c3a30" stroke="#fff0c4" stroke-width="10" stroke-linejoin="round" paint-order="stroke">?</text>`,
]);

/** The board behind the picture of a stage. */
const board: Drawing = collage(
  480,
  270,
  [
    inked(2.6, [1.5, -2], (ink) => {
      ink.shape(notched(-237, -132, 474, 264, 10), tone(WOOD.drawer));
    }),
    `<rect x="-226" y="-121" width="452" height="242" fill="${INK}"/>`,
  ],
  -240,
  -135,
);

/** The frame, which covers the edge of the picture. */
const edge: Drawing = collage(
  480,
  270,
  [
    `<path fill-rule="evenodd" d="M-228 -123H228V123H-228Z${notched(-219, -114, 438, 228, 10).d}" fill="${WOOD.lacquer}" stroke="${INK}" stroke-width="2"/>`,
    `<path d="M-226 121V-121H226" fill="none" stroke="${mix(WOOD.lacquer, '#ffe0a8', 0.35)}" stroke-width="2"/>`,
    `<path d="${notched(-221.5, -116.5, 443, 233, 10).d}" fill="none" stroke="${GOLD}" stroke-width="2.4"/>`,
  ],
  -240,
  -135,
);

const HEAD: readonly Pt[] = [
  [-14, -26],
  [16, 0],
  [-14, 26],
  [-5, 0],
];

const arrow: Drawing = collage(
  40,
  60,
  [
    inked(2.4, [1.5, -2], (ink) => {
      ink.shape(Path.polygon(HEAD), tone('#ffcf6a'));
    }),
  ],
  -20,
  -30,
);

const plate: Drawing = collage(
  240,
  44,
  [
    inked(2, [1.5, -2], (ink) => {
      ink.shape(notched(-117, -19, 234, 38, 6), tone('#7c1f2a'));
    }),
    `<path d="${notched(-112, -14.5, 224, 29, 5).d}" fill="none" stroke="${GOLD}" stroke-width="1.8"/>`,
  ],
  -120,
  -22,
);

/** The pictures of the stages, in the order of the arrows. */
const views = [
  anywhere,
  ...(await Promise.all(
    choosable.map(async ({ stage, ground }) => {
      const drawn: { stage: Stage } = await import(`../stages/${stage}.ts`);
      return postcard(drawn.stage, ground);
    }),
  )),
];

export const pictures: Pictures = {
  density: 1.6,
  drawings: {
    ...Object.fromEntries(views.map((view, i) => [`mapPic${i}`, view])),
    mapBg: board,
    mapBox: edge,
    mapArrow: arrow,
    mapText: plate,
  },
};
