import type { Pastime } from '../../src/fighter/pastimes';
import type { Pt } from '../art/Ink';
import { actOf, pressed } from './acting';
import { bobOf, standOf } from './bearing';
import type { Look } from './Look';
import { bowOf, type Pose, TIPTOE } from './Pose';
import type { Key } from './score';

/** What changes in somebody's stand, told from it: so each does it in his own way. His feet stay. */
type Turn = Partial<Pick<Pose, 'hip' | 'lean' | 'head' | 'near' | 'far' | 'arm' | 'bow'>>;

const plus = ([x, y]: Pt, [dx, dy]: Pt = [0, 0]): Pt => [x + dx, y + dy];

const turned = (stand: Pose, { hip, lean = 0, head = 0, near, far, arm = 0, bow = 0 }: Turn): Pose => ({
  ...stand,
  hip: plus(stand.hip, hip),
  near: plus(stand.near, near),
  far: plus(stand.far, far),
  lean: stand.lean + lean,
  head: stand.head + head,
  arm: stand.arm + arm,
  bow: bowOf(stand) + bow,
});

/** A stop on the way, at a share of it. */
type Stop = readonly [share: number, turn: Turn];

/** How somebody stands who has nothing to do, round and round. */
const LEISURES = {
  /** From one foot to the other; the free hand beats time. */
  hum: [
    [0.25, { hip: [2.4, 1.2], lean: 5, head: -9, far: [3, -8], near: [3, -5], arm: 14 }],
    [0.5, {}],
    [0.75, { hip: [-3, 1.4], lean: -5, head: 6, far: [-1, 1], near: [1, -1.5], arm: 4 }],
  ],
  /** What he carries has slipped again: down with it, and up with a jerk. */
  heave: [
    [0.35, { hip: [-1, 3.4], lean: 7, head: -5, near: [-1, 4], far: [-1, 4], bow: 6 }],
    [0.55, { hip: [1, -1], lean: -5, head: 3, near: [2, -5], far: [2, -6], bow: -6 }],
    [0.75, { hip: [0, 0.6] }],
  ],
  /** Feels how heavy it is today. */
  weigh: [
    [0.3, { hip: [-1.6, 0.8], lean: -3, head: 4, near: [1, 4], arm: 16 }],
    [0.6, { hip: [1.8, 0], lean: 3, head: -3, near: [-1, -5], far: [1, 3], arm: -20 }],
  ],
  /** Deep breaths, from the chest to the fingers. */
  breathe: [
    [0.35, { hip: [0.8, -0.6], lean: -6, head: -4, near: [0, -4], far: [3, -8], bow: -6 }],
    [0.8, { hip: [-1.4, 1.8], lean: 5, head: 3, near: [0, 1], far: [0, 1], bow: 2 }],
  ],
  /** Low, hands always on their way to somewhere, eyes never off the other one. */
  stalk: [
    [0.25, { hip: [3, 1], lean: 4, head: -4, near: [3, -4], far: [-3, 4] }],
    [0.5, { hip: [0.6, 2.2], lean: 3, head: -2, near: [1, 3], far: [-1, -1] }],
    [0.75, { hip: [-2.6, 0.6], lean: -3, head: 3, near: [-3, 3], far: [3, -4], arm: -10 }],
  ],
} as const satisfies Record<string, readonly Stop[]>;

/** Which of them goes with how he moves otherwise. */
const OF_GAIT = {
  run: 'hum',
  bound: 'hum',
  skate: 'hum',
  stride: 'weigh',
  float: 'breathe',
  waddle: 'heave',
  prowl: 'stalk',
} as const;

const along = (stand: Pose, stops: readonly Stop[], length: number): Key[] => [
  { at: 0, pose: stand, by: 'snap' },
  ...stops.map(
    ([share, turn]): Key => ({
      at: Math.round(share * length),
      // Who sinks gets a little broader.
      pose: pressed(turned(stand, turn), (turn.hip?.[1] ?? 0) * 0.02),
      by: 'even',
    }),
  ),
];

/** Who leans on a pole, or on a door, leaves it where it stands. */
const leansOn = ({ arm }: Pose): boolean => Math.abs(arm + 90) < 12;

const HOP: Pt = [0, -5];

function leisure(look: Look, length: number): Key[] {
  const [stand, bob] = [standOf(look), bobOf(look)];
  const name = leansOn(stand) ? 'breathe' : OF_GAIT[look.bearing?.gait ?? 'run'];
  if (!bob || name !== 'hum') return along(stand, LEISURES[name], length);
  // On his toes, twice a round, and each time a little off the ground.
  return [0, 0.5].flatMap((half): Key[] => [
    { at: half * length, pose: stand, by: half ? 'even' : 'snap' },
    { at: (half + 0.15) * length, pose: bob, by: 'out' },
    {
      at: (half + 0.3) * length,
      pose: { ...turned(stand, { near: [1, -2], far: [1, -2] }), at: HOP },
      by: 'out',
    },
    { at: (half + 0.42) * length, pose: pressed(bob, 0.03), by: 'even' },
  ]);
}

/** Poses of one who stays where he is: nothing that runs, flies or lies down. */
const isSmall = ({ at, lean, front, back }: Pose): boolean =>
  !at && Math.abs(lean) < 50 && Math.max(front[1], back[1]) > -TIPTOE;

/** So many pictures it takes from one pose to the next. */
const LEAP = 2;

/** What he does when he comes, or has won, as far as it can be done on the spot. He keeps his eyes on the other one. */
function whim(look: Look, length: number): Key[] {
  const stand = standOf(look);
  const [come, won] = [actOf(look, 'entrance'), actOf(look, 'victory')].map((poses) => poses.filter(isSmall));
  const act = come.length > 1 ? come : [...come, ...won];
  const step = (length - 1 - LEAP) / act.length;
  return [
    { at: 0, pose: stand, by: 'snap' },
    ...act.flatMap((own, i): Key[] => {
      const pose = { ...own, turned: false };
      return [
        { at: Math.round(i * step) + LEAP, pose, by: 'out' },
        { at: Math.round((i + 1) * step), pose: pressed(pose, 0.04), by: 'even' },
      ];
    }),
    { at: length - 1, pose: stand, by: 'out' },
  ];
}

/** Something huge is coming: who gives way to blows shrinks from it, the others shade their eyes. Both tremble. */
function awe(look: Look, length: number): Key[] {
  const stand = standOf(look);
  const isBrave = look.bearing?.flinch === 'stand';
  const up = turned(
    { ...stand, far: isBrave ? [13, -13] : [15, -8], hands: 'open', face: isBrave ? 'fierce' : 'hurt' },
    isBrave
      ? { hip: [-2, 2], lean: -2, head: -18 }
      : { hip: [-3, 1], lean: -14, head: -16, near: [1, -5], bow: -8 },
  );
  return [
    { at: 0, pose: stand, by: 'snap' },
    { at: 3, pose: up, by: 'out' },
    { at: length - 4, pose: up, by: 'even' },
    { at: length - 1, pose: turned(pressed(up, 0.06), { hip: [-0.5, 1], lean: 4 }), by: 'even' },
  ];
}

const KEYS = { leisure, whim, awe } as const;

export const pastimeKeys = (pastime: Pastime, length: number, look: Look): Key[] =>
  KEYS[pastime](look, length);
