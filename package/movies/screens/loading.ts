import type { Drawing } from '../../art/Drawing';
import { Path, type Pt, tone } from '../../art/Ink';
import type { Cel } from '../../figure/contract';
import { POSES, STRIKES } from '../../figure/poses';
import { look as folem } from '../../looks/folem';
import { look as pimux } from '../../looks/pimux';
import { look as zepes } from '../../looks/zepes';
import { actor } from '../../pictures/actors';
import { collage, inked } from '../../pictures/collage';
import { brushed, cord, greatLantern, paper, rings } from '../../pictures/paper';
import { moving, type ScreenMovie } from './ScreenMovie';

/*
 * The title screen, an animated poster. Two neighbours fight under the first lantern of the evening. Then its keeper
 * carries it up the lane and makes room for the menu. The game shows the part from x = 241 to 1041, 600 high.
 */

/** The frames on which the waiting loop, the way to the menu, the loop behind the menu, and the end begin. */
const [LOOP, MENU, REST, END] = [20, 45, 71, 75];
/** Pixels of this movie per stage pixel. */
const ZOOM = 1.25;
/** x of the middle of the picture. */
const MIDDLE = 641;

const at = ([x, y]: Pt) => ({ x: MIDDLE + x * ZOOM, y: y * ZOOM });
const between = (from: number, to: number, share: number) => from + (to - from) * share;
/** Fast at first, slow at the end. */
const landing = (share: number) => 1 - (1 - share) ** 3;
const leaving = (share: number) => share ** 2;
/** Swings once to and fro in each round of the loop. */
const sway = (share: number, phase = 0) => Math.sin((share + phase) * Math.PI * 2);

const RADIUS: Pt = [215, 178];
const lantern: Drawing = collage(480, 500, [greatLantern(...RADIUS, 176)], -240, -216);
const halo: Drawing = collage(
  620,
  540,
  [rings([0, 0], RADIUS, { color: '#ff9a4c', alpha: 0.12, step: 30 })],
  -310,
  -270,
);
const rope: Drawing = collage(
  16,
  340,
  [
    inked(2, [0, 0], (ink) =>
      cord(
        ink,
        [
          [0, -330],
          [1, -160],
          [0, 0],
        ],
        6,
      ),
    ),
  ],
  -8,
  -335,
);

const pool: Drawing = collage(
  640,
  80,
  [
    [312, 37, 0.16],
    [238, 29, 0.18],
    [155, 19, 0.2],
  ].map(([rx, ry, alpha]) => `<ellipse rx="${rx}" ry="${ry}" fill="#ffc86a" opacity="${alpha}"/>`),
  -320,
  -40,
);

const shadow: Drawing = {
  svg: '<ellipse rx="110" ry="10" fill="#1f1436" opacity=".45"/>',
  x: -110,
  y: -10,
  width: 220,
  height: 20,
};

/** Scale of the figures. */
const FIGHTER = 3.5 * ZOOM;
/** Two strengths of the wind in hair and cloth. Their pictures alternate, so that no fighter stands quite still. */
const winds = [-2.6, -1.4];
const teaPicker = winds.map(
  (wind) =>
    actor(
      folem,
      {
        ...STRIKES.dive.hit,
        near: [19, 6],
        arm: 4,
        far: [-14, -4],
        front: [12, -16],
        back: [-18, -24],
        lean: 32,
        head: -24,
        face: 'smile',
      },
      { size: FIGHTER, wind: [wind, -0.6] },
    ).drawing,
);
const baker = winds.map((wind) =>
  actor(
    pimux,
    {
      ...STRIKES.slam.coil,
      hip: [0, -26],
      lean: -12,
      head: 4,
      near: [-12, -17],
      far: [17, -14],
      front: [13, 0],
      back: [-13, 0],
      face: 'shout',
      hands: 'open',
    },
    { size: FIGHTER, wind: [wind, 0], rim: [3, -2.4] },
  ),
);

/** The baker's weapon, the largest bun in town. */
function bun(size: number): Drawing {
  const s = size;
  const svg = inked(2.3, [2, -3], (ink) => {
    const dough: Pt[] = [
      [-s, s * 0.3],
      [-s * 0.82, -s * 0.4],
      [-s * 0.2, -s * 0.82],
      [s * 0.3, -s * 0.8],
      [s * 0.86, -s * 0.36],
      [s, s * 0.3],
      [s * 0.6, s * 0.62],
      [-s * 0.6, s * 0.62],
    ];
    ink.shape(Path.blob(dough), tone('#fff0d8'));
    for (const [a, b] of [
      [-0.5, -0.62],
      [-0.16, -0.2],
      [0.2, 0.2],
      [0.5, 0.66],
    ])
      ink.line(
        Path.stroke([
          [s * 0.05, -s * 0.72],
          [s * a * 0.6, -s * 0.5],
          [s * b, -s * 0.16],
        ]),
        '#b88a78',
        1.6,
      );
    ink.flat(Path.circle(s * 0.05, -s * 0.68, s * 0.13, s * 0.09), '#b88a78');
  });
  return collage(s * 2.2, s * 1.8, [svg], -s * 1.1, -s * 0.98);
}
const greatBun = bun(62 * ZOOM);
const hands = [baker[0].joints.hand, baker[0].joints.farHand];
/** The baker faces left, so x is negated. */
const bunAt: Pt = [-(hands[0].x + hands[1].x) / 2, (hands[0].y + hands[1].y) / 2 - 40 * ZOOM];

const leaf: Drawing = collage(
  24,
  14,
  [
    inked(1.7, [1, -2], (ink) => {
      const edge: Pt[] = [
        [-8, 0],
        [-2.4, -4],
        [4, -2.9],
        [8.8, 0],
        [3.2, 3.2],
        [-3.2, 3],
      ];
      ink.shape(Path.blob(edge), tone('#8fd12e'));
      ink.line(
        Path.stroke([
          [-6.4, 0],
          [0, -0.5],
          [6.4, 0],
        ]),
        '#3c6a20',
        1.3,
      );
    }),
  ],
  -11,
  -7,
);
/** Where each leaf starts. During a loop it falls to where the next one started. */
const LEAVES: readonly Pt[] = [
  [-238, 178],
  [-262, 216],
  [-302, 262],
  [-310, 350],
  [-250, 420],
];

const prompt: Drawing = collage(
  340,
  64,
  [
    inked(3, [0, 0], (ink) => {
      for (const way of [-1, 1]) {
        const line: Pt[] = [
          [way * 100, 0],
          [way * 113, -1.6],
          [way * 136, 0.4],
        ];
        ink.shape(Path.band(line, [3.3, 2.5, 0.4]), paper('#fff0c8', '#fff0c8'));
      }
    }),
    brushed('轻点开擂', { size: 42, color: '#fff0c8', rim: 4.6 }),
  ],
  -170,
  -32,
);

/** The keeper, who carries the first lantern up the lane on a staff more than twice her height. */
const keeper = winds.map((wind) =>
  actor(
    zepes,
    {
      ...POSES.stand,
      lean: 12,
      head: -28,
      near: [17, -1],
      far: [12, 6],
      front: [12, 0],
      back: [-9, 0],
      face: 'smile',
      arm: -88,
    },
    { size: FIGHTER, wind: [wind, 0], rim: [0, -3.6], emptyHanded: true },
  ),
);
const KEEPER: Pt = [-172, 450];
/** Scale of the great lantern while the keeper carries it. */
const CARRIED_SCALE = 94 / 172;
const grip = keeper[0].joints.hand;
/** Place of the lantern on her staff. */
const HUNG: Pt = [KEEPER[0] + grip.x / ZOOM - 116, 122];
const staff = ((): Drawing => {
  const tip: Pt = [(HUNG[0] - KEEPER[0]) * ZOOM, (22 - KEEPER[1]) * ZOOM];
  const line = [
    [12, 2],
    [4, grip.y / ZOOM],
    [3, -250],
    [-2, -354],
    [-36, -422],
    [-84, -438],
    [-116, -428],
  ].map(([x, y]): Pt => [grip.x + x * ZOOM, y * ZOOM]);
  const svg = inked(2.4, [-2, -1.2], (ink) => {
    cord(ink, [tip, [tip[0], tip[1] + 24]], 4);
    ink.shape(Path.band(line, [5.7, 6, 5.5, 4.8, 4, 3.2, 2.5], false), tone('#b98a4a'));
  });
  return collage(grip.x + 40 - tip[0] + 30, 580, [svg], tip[0] - 20, -570);
})();

/** The cord for the lanterns of the menu, from the sky down into the lane. */
const string = collage(
  250,
  640,
  [
    inked(2, [0, 0], (ink) =>
      cord(
        ink,
        [
          [181, -12],
          [156, 61],
          [82, 275],
          [5, 496],
        ].map(([x, y]): Pt => [x * ZOOM, y * ZOOM]),
        5,
      ),
    ),
  ],
  -10,
  -20,
);

const still = (drawing: Drawing, from: number, to: number, place: Pt, more: Partial<Cel> = {}): Cel => ({
  from,
  hold: to - from,
  drawing,
  ...at(place),
  ...more,
});

/** Alternates between the two pictures every six frames. */
function blowing(pictures: readonly Drawing[], place: Pt, stretchX: number, phase: number): Cel[] {
  return moving(pictures[0], LOOP, MENU, (share) => ({
    ...at(place),
    stretchX,
    stretchY: 1 + 0.012 * sway(share, phase),
  })).map((cel, i) => (i % 12 < 6 ? cel : { ...cel, drawing: pictures[1] }));
}

/** Fighters drop in from above the screen and leap out again: the height in pixels, and the frames that each takes. */
const [DROP_HEIGHT, DROP_FRAMES, LEAP_FRAMES] = [560, 7, 10];
/** The frames on which the two fighters enter. */
const [TEA_IN, BUNS_IN] = [3, 5];

/** Returns the height of a falling fighter above the ground, and the vertical stretch, which shows the landing. */
function dropping(frame: number): { readonly high: number; readonly give: number } {
  const share = Math.min(1, frame / DROP_FRAMES);
  const landed = frame - DROP_FRAMES;
  return {
    high: DROP_HEIGHT * (1 - share ** 2),
    give: landed < 0 ? 1.06 : 1 - 0.16 * Math.max(0, 1 - landed / 4),
  };
}

/** A fighter drops in, waits, and leaps out. */
function fighter(pictures: readonly Drawing[], place: Pt, way: 1 | -1, from: number, phase: number): Cel[] {
  const there = (high: number, give: number) => ({
    ...at([place[0], place[1] - high]),
    stretchX: way * (2 - give),
    stretchY: give,
  });
  return [
    ...moving(pictures[0], from, LOOP, (share) => {
      const { high, give } = dropping(share * (LOOP - 1 - from));
      return there(high, give);
    }),
    ...blowing(pictures, place, way, phase),
    ...moving(pictures[1], MENU, MENU + LEAP_FRAMES, (share) =>
      there(DROP_HEIGHT * leaving(share), 1 + 0.08 * share),
    ),
  ];
}

/** Place of the lantern above the fight. */
const HIGH: Pt = [0, 168];
/** Where the feet of the tea picker and of the baker stand. */
const [TEA, BUNS]: Pt[] = [
  [-218, 488],
  [200, 454],
];

/** The keeper comes up the steps in front of the picture. */
const climbing = (share: number) => at([KEEPER[0], between(940, KEEPER[1], landing(share))]);

const carried = (share: number) => {
  const way = landing(share);
  const scale = between(1, CARRIED_SCALE, way);
  return {
    ...at([between(HIGH[0], HUNG[0], way), between(HIGH[1], HUNG[1], way)]),
    stretchX: scale,
    stretchY: scale,
  };
};

export const movie: ScreenMovie = {
  frames: END,
  labels: {
    start: { begin: 0, end: LOOP },
    startLoop: { begin: LOOP, end: MENU },
    menu: { begin: MENU, end: REST },
    menuLoop: { begin: REST },
  },
  density: 1.5,
  cels: [
    // The light of the lantern fades in, pulses, and fades out.
    ...moving(halo, 9, LOOP, (share) => {
      const size = between(0.7, 1, landing(share));
      return { ...at(HIGH), alpha: share, stretchX: size, stretchY: size };
    }),
    ...moving(halo, LOOP, MENU, (share) => {
      const size = 1 + 0.014 * sway(share);
      return { ...at(HIGH), stretchX: size, stretchY: size };
    }),
    ...moving(halo, MENU, MENU + 9, (share) => ({ ...at(HIGH), alpha: 1 - share })),
    ...moving(pool, 9, LOOP, (share) => ({ ...at([0, 446]), alpha: share })),
    still(pool, LOOP, MENU, [0, 446]),
    ...moving(pool, MENU, MENU + 8, (share) => ({ ...at([0, 446]), alpha: 1 - share })),
    ...[TEA[0] + 26, BUNS[0]].flatMap((x, i) => [
      ...moving(shadow, 6 + i * 3, LOOP, (share) => ({ ...at([x, 456]), alpha: share })),
      still(shadow, LOOP, MENU, [x, 456]),
    ]),

    ...moving(rope, 0, LOOP, (share) => ({
      ...at([0, between(-300, 12, landing(Math.min(1, share * 1.5)))]),
    })),
    still(rope, LOOP, MENU, [0, 12]),
    ...moving(rope, MENU, MENU + 6, (share) => at([0, between(12, -60, leaving(share))])),
    ...moving(lantern, 0, LOOP, (share) => ({
      ...at([0, between(-190, HIGH[1], landing(Math.min(1, share * 1.5)))]),
      turn: 3 * Math.sin(share * 12) * (1 - share),
    })),
    ...moving(lantern, LOOP, MENU, (share) => ({ ...at(HIGH), turn: 0.5 * sway(share) })),

    ...fighter(teaPicker, TEA, 1, TEA_IN, 0),
    ...moving(greatBun, BUNS_IN, LOOP, (share) => {
      const { high, give } = dropping(share * (LOOP - 1 - BUNS_IN));
      return { x: at(BUNS).x + bunAt[0], y: at([0, BUNS[1] - high]).y + bunAt[1] * give, turn: 4 };
    }),
    ...moving(greatBun, LOOP, MENU, (share) => ({
      x: at(BUNS).x + bunAt[0],
      y: at(BUNS).y + bunAt[1] * (1 + 0.012 * sway(share, 0.4)),
      turn: 4 + sway(share, 0.4),
    })),
    ...moving(greatBun, MENU, MENU + LEAP_FRAMES, (share) => ({
      x: at(BUNS).x + bunAt[0],
      y: at([0, BUNS[1] - DROP_HEIGHT * leaving(share)]).y + bunAt[1],
      turn: 4,
    })),
    ...fighter(
      baker.map(({ drawing }) => drawing),
      BUNS,
      -1,
      BUNS_IN,
      0.4,
    ),
    ...LEAVES.slice(1).flatMap(([x, y], i) =>
      moving(leaf, LOOP, MENU, (share) => ({
        ...at([between(LEAVES[i][0], x, share) + 8 * sway(share, i * 0.3), between(LEAVES[i][1], y, share)]),
        turn: i * 40 + share * 40,
        alpha: i === 0 ? share : i === LEAVES.length - 2 ? 1 - share : 1,
      })),
    ),
    ...moving(prompt, 14, LOOP, (share) => ({ ...at([0, 455]), stretchX: landing(share), alpha: share })),
    ...moving(prompt, LOOP, MENU, (share) => {
      const size = 1 + 0.03 * sway(share);
      return { ...at([0, 455]), stretchX: size, stretchY: size };
    }),

    ...moving(string, MENU + 12, REST, (share) => at([0, -480 * (1 - landing(share))])),
    still(string, REST, END, [0, 0]),

    ...moving(keeper[1].drawing, MENU + 6, REST, climbing),
    still(keeper[0].drawing, REST, END, KEEPER),
    ...moving(staff, MENU + 6, REST, climbing),
    still(staff, REST, END, KEEPER),
    ...moving(lantern, MENU, REST, carried),
    still(lantern, REST, END, HUNG, { stretchX: CARRIED_SCALE, stretchY: CARRIED_SCALE }),
  ],
};
