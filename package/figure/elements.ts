import { Dice } from '../art/Dice';
import { along, arc, cloud, needle, polar, TURN } from '../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../art/Ink';
import { bolt, brokenRing, crystal, cut, flame, splinter, star } from '../effects/shapes';
import { drawBody } from './body';
import type { Look } from './Look';
import { STRIKES } from './poses';
import { bodyAtRest } from './stance';
import type { Limb } from './supers/limbs';
import { paint, pieceOf } from './supers/matter';
import { put, stand, thingOf } from './supers/thing';

/** One moment of something loose, drawn 50 to each side of 0, 0. */
export interface Life {
  /** Counts the moments: the first three follow each other for as long as it lives, then it falls apart. */
  readonly step: number;
  /** How far it has fallen apart, from 0 to 1. */
  readonly fade: number;
  /** Comes out of the ground at y 46; what flies turns round its middle. */
  readonly grounded: boolean;
  readonly core: string;
  readonly edge: string;
  readonly look: Look;
}

export const MOMENTS = 6;

type Draw = (ink: Ink, life: Life) => void;
type Craft =
  'cog' | 'chain' | 'dough' | 'sherd' | 'bee' | 'ticket' | 'petal' | 'bubble' | 'bone' | 'door' | 'horse';

const GROUND = 46;

/** Pieces that a blow throws up: they rise, tumble and shrink. */
function debris(ink: Ink, color: string, { step, fade }: Life, count: number, from: Pt): void {
  const dice = new Dice(count * 31);
  for (let i = 0; i < count; i++) {
    const far = 18 + fade * 26 + (step % 3) * 3;
    const [x, y] = polar(far * dice.between(0.7, 1.4), -Math.PI * dice.between(0.08, 0.92), ...from);
    const size = dice.between(3, 7) * (1 - fade * 0.6);
    ink.shape(splinter(x, y + fade * 18, size, i + step * 0.7), tone(color), { line: 1 });
  }
}

/** A ball with a ragged tail behind it. */
function comet(ink: Ink, color: string, r: number, long: number, step: number): void {
  const front = Array.from({ length: 7 }, (_, i): Pt => polar(r, -1.8 + i * 0.6, 14, 0));
  const tip = (i: number, y: number): Pt => [-long + Math.sin(step * 2.1 + i * 2) * 9, y * r];
  const tail: Pt[] = [tip(0, 0.85), [-r * 0.5, r * 0.38], tip(1, 0.12), [-r * 0.4, -r * 0.3], tip(2, -0.74)];
  ink.flat(Path.blob([...front, ...tail], 0.14), color);
}

function leafAt(
  ink: Ink,
  x: number,
  y: number,
  turn: number,
  length: number,
  color: string,
  vein: string,
): void {
  const at = along(x, y, turn, length);
  ink.shape(
    Path.blob([at(1, 0), at(0.3, 0.42), at(-0.7, 0.2), at(-1, 0), at(-0.6, -0.26), at(0.3, -0.36)], 0.15),
    tone(color),
    { line: 1.2 },
  );
  ink.line(Path.stroke([at(0.8, 0), at(-1.2, 0.06)]), vein, 1, 0.9);
}

interface Flight {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly turn: number;
  readonly step: number;
}

/** A round head, a fan of a tail, and wings that beat. */
function bird(ink: Ink, { x, y, size, turn, step }: Flight, core: string, edge: string): void {
  const at = (...points: Pt[]) =>
    points.map(
      ([px, py]): Pt => [
        x + (px * Math.cos(turn) - py * Math.sin(turn)) * size,
        y + (px * Math.sin(turn) + py * Math.cos(turn)) * size,
      ],
    );
  const beat = [-1, -0.2, 0.75][step % 3];
  const line = 1.4 * Math.sqrt(size);
  const wing = (dx: number, reach: number) => {
    const feathers: Pt[] = [
      [14, 0.1],
      [9, 0.8],
      [-12, 1.35],
      [-12, 1.05],
      [-24, 1],
      [-20, 0.72],
      [-31, 0.55],
      [-14, -0.08],
    ];
    return Path.blob(at(...feathers.map(([px, share]): Pt => [px + dx, -2 + share * reach * beat])), 0.07);
  };
  ink.shape(wing(8, 28), tone(mix(edge, '#20283c', 0.35)), { line });
  ink.shape(
    Path.polygon(at([-14, -5], [-44, -11], [-47, -2], [-43, 7], [-14, 4])),
    tone(mix(edge, core, 0.3)),
    { line },
  );
  ink.shape(
    Path.blob(at([33, -9], [24, -14], [10, -10], [-16, -6], [-20, 2], [0, 9], [20, 6], [30, -2]), 0.16),
    tone(edge),
    {
      line,
    },
  );
  ink.shape(Path.polygon(at([31, -9], [40, -5], [31, -4])), tone(mix(edge, '#3a2418', 0.6)), {
    line: line * 0.7,
  });
  ink.flat(Path.circle(...at([27, -8])[0], 1.7 * size), '#1a1a26');
  ink.shape(wing(0, 33), tone(mix(edge, core, 0.45)), { line });
}

/** Pieces of what somebody makes: they come up out of the ground all at once, or fly one by one. */
const handful =
  (element: Craft): Draw =>
  (ink, { step, fade, grounded, core, edge, look }) => {
    const piece = pieceOf(look, element);
    const size = 1 - fade * 0.45;
    if (!grounded) {
      for (const [y, long] of [
        [-24, 30],
        [-4, 50],
        [18, 36],
      ])
        ink.flat(needle([-long, y], [10, y], 3.4), y === -4 ? core : edge, 0.85 - fade * 0.5);
      piece(ink, 10, 0, 60 * size, step * 0.46, 0);
      return;
    }
    // They leave the middle open: one sees whom they have caught.
    for (let i = 0; i < 9; i++) {
      const [x, y] = polar(33 + fade * 8, (i / 9) * TURN + step * 0.16, 0, fade * 4 - 3);
      piece(ink, x, y, (i % 2 ? 25 : 32) * size, (i % 2 ? 1 : -1) * step * 0.23 + i, i);
    }
  };

/** Balls on the ground and on each other; what flies has its weight in front. Those behind come first. */
const HEAPS = {
  grounded: [
    ['far', -30, 8, 15],
    ['far', 30, 4, 15],
    ['far', 3, -32, 13],
    ['near', 2, -20, 17],
    ['near', -15, -2, 18],
    ['near', 17, 0, 17],
    ['near', -28, 28, 15],
    ['near', 29, 29, 14],
    ['near', 0, 26, 17],
  ],
  flying: [
    ['far', -18, 17, 11],
    ['far', 2, 18, 15],
    ['near', -40, -5, 7],
    ['near', -26, -3, 11],
    ['near', -7, -6, 18],
    ['near', 18, 0, 25],
  ],
} as const;

/** What rolls is made as in a super move; it parts and rises as it goes. */
const rolling =
  (element: 'smoke' | 'dust' | 'cotton'): Draw =>
  (ink, { step, fade, grounded, core, edge, look }) => {
    const limbs = HEAPS[grounded ? 'grounded' : 'flying'].map(([depth, x, y, r]): Limb => {
      const [px, py, size] = [x * (1 + fade * 0.4), y - fade * 14, r * (1 - fade * 0.6)];
      const spine: Pt[] = [
        [px - size * 0.5, py + size * 0.15],
        [px + size * 0.4, py - size * 0.1],
      ];
      return { far: depth === 'far', spine, widths: [size * 0.7, size] };
    });
    paint(ink, { ...look, element, glow: [core, edge] }, limbs, step);
  };

export const ELEMENTS = {
  /** A whirl of young leaves, sharp as razors. */
  leaf: (ink, { step, fade, core, edge, look }) => {
    const spin = step * 0.5;
    for (const [r, from] of [
      [44, 0],
      [33, 2.3],
      [40, 4.1],
    ]) {
      ink.flat(
        arc(r * (1 + fade * 0.1), from + spin, from + spin + 1.7, 5 * (1 - fade), 0, 0, 0.8),
        edge,
        0.8,
      );
      ink.flat(
        arc(r * (1 + fade * 0.1), from + spin + 0.2, from + spin + 1.6, 2 * (1 - fade), 0, 0, 0.8),
        core,
      );
    }
    const dice = new Dice(5);
    for (let i = 0; i < 11; i++) {
      const [x, y] = polar(
        (i % 2 ? 34 : 17) * (1 + fade * 0.25) * dice.between(0.8, 1.1),
        (i / 11) * TURN + spin,
      );
      leafAt(
        ink,
        x,
        y * 0.84,
        (i / 11) * TURN + spin + 1.9 + dice.between(-0.4, 0.4),
        (10 - fade * 4) * dice.between(0.8, 1.15),
        i % 3 ? look.accent : mix(look.accent, '#1c6a34', 0.4),
        core,
      );
    }
  },
  flame: (ink, { step, fade, grounded, core, edge }) => {
    const colors = [mix(edge, '#a81400', 0.62), edge, mix(edge, '#ffe46a', 0.75), core];
    if (!grounded) {
      colors.forEach((color, i) => {
        comet(ink, color, [34, 27, 19, 11][i] * (1 - fade * 0.4), [50, 36, 22, 6][i], step + i * 0.4);
      });
      return;
    }
    const foot = GROUND;
    const dice = new Dice(3);
    const tongues = Array.from({ length: 9 }, (_, i) => {
      const x = ((i * 4) % 9) * 9.5 - 38;
      return { x, high: (1.2 - Math.abs(x) / 58) * dice.between(0.8, 1.1), i };
    });
    for (const [layer, share] of [1, 0.72, 0.42, 0.2].entries()) {
      const color = colors[layer];
      for (const { x, high, i } of tongues) {
        const flicker = 1 + Math.sin(step * 2.1 + i * 1.7) * 0.16;
        const tall = 84 * high * flicker * (0.3 + share * 0.7) * (1 - fade * 0.55);
        const lean = Math.sin(step * 1.7 + i) * 8;
        ink.flat(
          flame(x, foot - fade * 14 - Math.abs(x) * 0.1, 15 * share * (1 - fade * 0.5), tall, lean),
          color,
        );
      }
    }
    for (let i = 0; i < 6; i++)
      ink.flat(
        Path.circle(dice.between(-40, 40), -dice.between(10, 44) - (step % 3) * 2, 1.8),
        i % 2 ? core : edge,
      );
  },
  /** Strikes out of the sky, elsewhere each time; what flies is a ball that cannot hold it. */
  lightning: (ink, { step, fade, grounded, core, edge }) => {
    const wide = 1 - fade * 0.8;
    const forks = Array.from({ length: grounded ? 5 : 7 }, (_, i): [from: Pt, to: Pt, width: number] => {
      if (!grounded) return [polar(9, i * 0.9 + step), polar(i % 2 ? 48 : 36, i * 0.9 + step + 0.2), 4.6];
      const x = [0, -30, 30, -14, 18][i];
      return [[x * 0.4, -50], [x + ((step * 5 + i * 3) % 9) - 4, GROUND], i ? 3.6 : 8];
    });
    const dark = mix(edge, '#1a1040', 0.45);
    for (const [share, color] of [
      [1.7, dark],
      [1, edge],
      [0.45, core],
    ] as const)
      for (const [i, [from, to, width]] of forks.entries())
        ink.flat(bolt(from, to, width * share * wide, step * 9 + i, 0.2), color);
    const size = 15 * wide;
    ink.flat(
      star({ y: grounded ? GROUND - 4 : 0, count: 9, length: size * 1.7, heart: 0.3, seed: step }),
      edge,
    );
    ink.flat(star({ y: grounded ? GROUND - 4 : 0, count: 9, length: size, heart: 0.36, seed: step }), core);
  },
  ice: (ink, { step, fade, grounded, core, edge }) => {
    const dice = new Dice(9);
    const count = grounded ? 9 : 11;
    const order = Array.from({ length: count }, (_, i) => (i * 4) % count);
    for (const i of order) {
      const angle = grounded ? -Math.PI * (0.1 + (0.8 * i) / (count - 1)) : (i / count) * TURN;
      const upright = grounded ? 1 - Math.abs(i / (count - 1) - 0.5) * 0.8 : 0.56;
      const long = (grounded ? 92 : 84) * upright * dice.between(0.86, 1.06);
      const from: Pt = grounded ? [(i / (count - 1) - 0.5) * -34, GROUND] : [0, 0];
      if (fade > 0.2) {
        for (const share of [0.35, 0.8]) {
          const [x, y] = polar(long * (share + fade * 0.2), angle, from[0], from[1] + fade * 14);
          ink.shape(
            splinter(x, Math.min(y, GROUND), 10 * (1.1 - fade), angle + step),
            tone(i % 2 ? edge : core),
            { line: 1 },
          );
        }
        continue;
      }
      const [body, facet] = crystal(from, angle, long, 7 + upright * 4);
      ink.shape(body, tone(mix(edge, '#2a6ad0', 0.3)), { line: 1.4 });
      ink.flat(facet, mix(edge, core, 0.55)).line(facet, core, 1);
    }
    if (fade > 0) return;
    const [x, y] = polar(24, step * 2.1, 0, grounded ? 4 : 0);
    ink.flat(star({ x, y, count: 4, length: 13, heart: 0.12, seed: 2 }), '#ffffff');
  },
  wave: (ink, { step, fade, core, edge }) => {
    const pulse = 1 + (step % 2) * 0.04;
    for (const [wide, color, r] of [
      [40, edge, 48],
      [25, mix(edge, core, 0.6), 47],
      [11, core, 46],
    ] as const) {
      const back = wide * (1 - fade * 0.6);
      const points: Pt[] = [];
      for (let i = 0; i <= 8; i++) points.push(polar(r * pulse, -1.56 + i * 0.39));
      for (let i = 8; i >= 0; i--) {
        const [x, y] = polar(r * pulse, -1.56 + i * 0.39);
        points.push([x - back * Math.sin((Math.PI * i) / 8), y * 0.98]);
      }
      ink.flat(Path.blob(points, 0.12), color, 0.95);
    }
    for (const [y, from] of [
      [-26, -20],
      [-6, -46],
      [12, -36],
      [30, -16],
    ]) {
      ink.flat(needle([from - 4 + (step % 3) * 4, y], [22, y * 0.8], 2.4 * (1 - fade)), core, 0.85);
    }
  },
  /** What somebody throws, turning over in its flight. */
  blade: (ink, { step, fade, core, edge }) => {
    const turn = (step * TURN) / 3.4;
    ink
      .flat(arc(40, turn - 2.6, turn - 0.2, 9 * (1 - fade)), edge, 0.55)
      .flat(arc(40, turn - 2, turn - 0.2, 4 * (1 - fade)), core, 0.9);
    const at = along(0, 0, turn, 1);
    ink.shape(Path.band([at(-8, 0), at(-34, 0)], [5.4, 4.6]), tone(edge), { line: 1.6 });
    ink.shape(Path.blob([at(-8, -8), at(16, -9), at(46, 3), at(14, 8), at(-8, 7)], 0.1), tone('#dbe6f2'), {
      line: 1.6,
    });
    ink.line(Path.stroke([at(-4, 2), at(14, 2), at(36, 3)]), '#ffffff', 1.6);
  },
  /** His own tool or ware: thrown as it is, or as big as a person, out of the ground. */
  ware: (ink, { step, fade, grounded, core, edge, look }) => {
    const thing = thingOf(look);
    if (thing && grounded) {
      stand(ink, thing, [0, 3, -3][step % 3], 84, 94 * (1 - fade * 0.8), GROUND);
      return;
    }
    const turn = (step * TURN) / 3.4;
    ink
      .flat(arc(42, turn - 2.6, turn - 0.2, 9 * (1 - fade)), edge, 0.55)
      .flat(arc(42, turn - 2, turn - 0.2, 4 * (1 - fade)), core, 0.9);
    if (!thing) return;
    const long = 88 * Math.min(1, thing.width / thing.height);
    put(ink, thing, polar(-long / 2, turn), long, (turn * 360) / TURN);
  },
  /** Brown paper, a string, and a stamp for every lane it has seen. */
  parcel: (ink, { step, fade, core, edge }) => {
    const turn = -0.3 + (step % 3) * 0.24;
    for (const [y, long] of [
      [-20, 30],
      [0, 46],
      [18, 36],
    ])
      ink.flat(needle([-long - 4, y], [6, y], 3), y ? edge : core, 0.85 - fade * 0.5);
    const at = along(8, 0, turn, 1);
    ink.shape(Path.polygon([at(-28, -24), at(32, -24), at(32, 26), at(-28, 26)]), tone('#c8935a'), {
      line: 1.8,
    });
    ink
      .line(Path.open([at(2, -24), at(2, 26)]), '#f7ecd2', 3)
      .line(Path.open([at(-28, 1), at(32, 1)]), '#f7ecd2', 3);
    ink.shape(Path.polygon([at(12, -19), at(27, -19), at(27, -6), at(12, -6)]), tone(edge), { line: 1 });
    for (const side of [-1, 1])
      ink.line(
        Path.stroke([at(2, 1), at(2 + side * 10, -9), at(2 + side * 13, 0), at(2, 1)]),
        '#fff8e4',
        2.6,
      );
  },
  cog: handful('cog'),
  chain: handful('chain'),
  dough: handful('dough'),
  sherd: handful('sherd'),
  bee: handful('bee'),
  ticket: handful('ticket'),
  petal: handful('petal'),
  bubble: handful('bubble'),
  bone: handful('bone'),
  door: handful('door'),
  horse: handful('horse'),
  /** One that flies, or as many as there is room for, round and round. */
  bird: (ink, { step, fade, grounded, core, edge }) => {
    const size = 1 - fade * 0.5;
    if (!grounded) return bird(ink, { x: 0, y: 0, size, turn: -0.08, step }, core, edge);
    for (let i = 0; i < 5; i++) {
      const [x, y] = polar(i === 4 ? 0 : 30, i * (Math.PI / 2) + step * 0.24, 0, -4 - fade * 26);
      bird(ink, { x, y, size: size * 0.5, turn: -0.5 + i * 0.16, step: step + i }, core, edge);
    }
  },
  slashes: (ink, { step, fade, core, edge }) => {
    const angles = [-0.62, 0.72, -1.5, 0.08, 1.12, -0.3];
    for (let back = 2; back >= 0; back--) {
      const i = step - back;
      if (i < 0) continue;
      const fresh = back === 0 ? 1 : 0.45 / back;
      const [x, y] = polar(7, i * 2.2);
      const bend = i % 2 ? 12 : -12;
      ink.flat(cut(x, y, angles[i], 100, 15 * fresh * (1 - fade * 0.3), bend), edge, back ? 0.7 : 1);
      ink.flat(cut(x, y, angles[i], 94, 8 * fresh, bend), core);
    }
    for (let i = 0; i < 5; i++)
      ink.flat(
        splinter(...polar(26 + ((i * 7) % 4) * 6, step * 1.3 + i * 1.26), 3.4, i + step),
        i % 2 ? core : edge,
      );
  },
  burst: (ink, { step, fade, core, edge }) => {
    if (fade > 0.5) {
      for (const path of brokenRing(44, 7 * (1.1 - fade), 5, fade)) ink.flat(path, edge);
      return;
    }
    const size = [0.86, 1, 0.94, 1.02][step % 4];
    const dice = new Dice(3 + step);
    // It is open in the middle: one sees whom it has caught.
    const rays = Array.from({ length: 13 }, (_, i) => {
      const turn = ((i + dice.between(-0.25, 0.25)) / 13) * TURN;
      return { turn, far: 50 * size * (i % 2 ? 0.98 : 0.66) * dice.between(0.86, 1) };
    });
    for (const [share, color] of [
      [1, mix(edge, '#1a0a3a', 0.25)],
      [0.72, edge],
      [0.38, core],
    ] as const) {
      for (const { turn, far } of rays) {
        ink.flat(needle(polar(far * (0.9 + share * 0.1), turn), polar(17 * size, turn), 5.4 * share), color);
      }
    }
    for (const path of brokenRing(30 * size, 2.2 * (1 - fade), step + 5, 0.5)) ink.flat(path, core, 0.8);
    ink.flat(star({ count: 9, seed: step, length: 13 * size * (1 - fade), heart: 0.34 }), core);
  },
  smoke: rolling('smoke'),
  dust: (ink, life) => {
    rolling('dust')(ink, life);
    debris(ink, '#a8927a', life, 6, [0, 30]);
  },
  gust: (ink, { step, fade, core, edge }) => {
    for (let i = 0; i < 5; i++) {
      const y = -36 + i * 18;
      const x = -50 + ((step * 11 + i * 17) % 26);
      const curl = i % 2 ? 9 : -9;
      const spine: Pt[] = [
        [x, y + curl * 0.5],
        [x + 26, y - curl * 0.4],
        [x + 52, y + curl * 0.3],
        [x + 66, y - curl],
        [x + 56, y - curl * 1.6],
        [x + 50, y - curl * 0.8],
      ];
      ink.flat(
        Path.band(
          spine,
          [0.4, 3.6, 4.4, 3.4, 2, 0.4].map((w) => w * (1 - fade * 0.7)),
        ),
        i % 2 ? core : edge,
        0.95,
      );
    }
  },
  /** A slab that jumps out of the ground, and what is left of it. */
  rock: (ink, life) => {
    const { step, fade, core } = life;
    if (fade < 0.4) {
      const jolt = [0, -3, 1][step % 3];
      for (const [x, top, wide, shade] of [
        [-24, -10, 15, '#8a7f7c'],
        [24, -18, 16, '#968a85'],
        [0, -44, 20, '#b3a79c'],
      ] as const) {
        const slab: Pt[] = [
          [x - wide, GROUND],
          [x - wide * 0.86, top + 22 + jolt],
          [x - wide * 0.3, top + jolt],
          [x + wide * 0.6, top + 8 + jolt],
          [x + wide, top + 30 + jolt],
          [x + wide * 0.9, GROUND],
        ];
        ink.shape(Path.polygon(slab), tone(shade), { line: 1.7, lit: [4, -3] });
        ink.line(
          Path.open([
            [x - wide * 0.2, top + 10],
            [x + wide * 0.1, top + 26],
            [x - wide * 0.3, top + 44],
          ]),
          '#5c5260',
          1.3,
        );
      }
      ink.line(
        Path.open([
          [-7, -34],
          [6, -38],
        ]),
        core,
        2,
      );
    }
    debris(ink, '#a3968c', life, 9, [0, 14]);
  },
  /** Bamboo: canes that shoot out of the ground, cut to a point; what flies is a bundle of them. */
  cane: (ink, life) => {
    const { step, fade, grounded, core, edge } = life;
    const cane = (from: Pt, turn: number, long: number, wide: number, color: string) => {
      const at = along(...from, turn, 1);
      const tip = [at(0, -wide), at(long, -wide), at(long + wide * 2.6, wide), at(0, wide)];
      ink.shape(Path.polygon(tip), tone(color), { line: 1.6, lit: [1.6, -1.6] });
      for (let x = 13; x < long; x += 17) ink.line(Path.open([at(x, -wide), at(x, wide)]), core, 1.8);
    };
    if (!grounded) {
      ink.flat(needle([-50, 2], [10, 0], 7), core, 0.8 - fade * 0.5);
      for (const [y, color] of [
        [-13, '#f0b93c'],
        [12, edge],
        [0, mix(edge, '#1c6a34', 0.4)],
      ] as const)
        cane([-26 + ((step + y) % 3) * 3, y], y * 0.008, 56, 5, color);
      return;
    }
    const grown = (1 - fade) * [0.94, 1, 0.97][step % 3];
    for (const [x, turn, long] of [
      [-30, -2, 46],
      [30, -1.14, 50],
      [-12, -1.72, 74],
      [14, -1.42, 68],
      [0, -1.58, 52],
    ])
      cane(
        [x, GROUND],
        turn,
        long * grown,
        5.4,
        x % 4 === 0 ? '#f0b93c' : mix(edge, '#1c6a34', x < 0 ? 0.4 : 0.1),
      );
    if (fade > 0) debris(ink, edge, life, 6, [0, 20]);
  },
  /** Balls of blown glass, until they burst. */
  glass: (ink, { step, fade, grounded, core, edge }) => {
    // Thin at the middle and thick at the rim: whoever stands behind it is seen through it.
    const ball = (x: number, y: number, r: number) => {
      const rim = Path.circle(x, y, r * 0.94);
      ink.flat(rim, edge, 0.22);
      ink.line(rim, tone(edge).line, r * 0.14).line(rim, edge, r * 0.07);
      ink.line(arc(r * 0.8, 0.3, 1.7, r * 0.09, x, y), mix(edge, '#0c4a58', 0.35), r * 0.06, 0.7);
      ink.line(arc(r * 0.74, 3.5, 4.7, r * 0.1, x, y), core, r * 0.1, 0.95);
      ink.flat(Path.circle(x + r * 0.42, y + r * 0.5, r * 0.09), core);
    };
    if (fade > 0.3) {
      for (let i = 0; i < 11; i++) {
        const [x, y] = polar(16 + fade * 32, i * 0.571 + step);
        const [body, facet] = crystal([x, y], i * 0.571 + step, 17 * (1.2 - fade), 4.4);
        ink.shape(body, tone(edge), { line: 1.1 }).flat(facet, core);
      }
      return;
    }
    if (!grounded) {
      ink.flat(needle([-48, 0], [8, 0], 13), core, 0.55);
      ball(8, 0, 30);
      return;
    }
    const lift = [0, -2, 2][step % 3];
    ball(-26, 22 - lift, 20);
    ball(25, 18 + lift, 24);
    ball(0, -16 + lift, 27);
  },
  cotton: rolling('cotton'),
  /** One brick as it flies, a wall of them where it stands on the ground. */
  brick: (ink, life) => {
    const { step, fade, grounded, core, edge } = life;
    const brick = (x: number, y: number, turn: number, size: number, seed: number) => {
      const at = along(x, y, turn, size);
      const clay = tone(mix(edge, seed % 2 ? '#ffd0a0' : '#7a1c1c', 0.16));
      ink.shape(Path.polygon([at(-1, -0.5), at(1, -0.5), at(1, 0.5), at(-1, 0.5)]), clay, {
        line: 1.7,
        lit: [2, -2],
      });
    };
    if (!grounded) {
      for (const [y, long] of [
        [-16, 34],
        [2, 50],
        [17, 30],
      ])
        ink.flat(needle([-long, y], [8, y], 4), y === 2 ? core : edge, 0.8 - fade * 0.5);
      brick(10, 0, 0.3 + step * 0.7, 27, 1);
      if (fade > 0) debris(ink, edge, life, 4, [-6, 4]);
      return;
    }
    for (let row = 0; row < 5 && fade < 0.4; row++)
      for (const i of [0, 1, 2]) {
        const loose = ((row + i + step) % 3) * 0.03;
        brick(-28 + i * 25 + (row % 2) * 8, GROUND - 9 - row * 17, loose, 13.5, row + i);
      }
    if (fade > 0) debris(ink, edge, life, 9, [0, 14]);
  },
  crack: (ink, life) => {
    const { step, fade, core } = life;
    for (let i = 0; i < 7; i++) {
      const x = -42 + i * 14;
      const high = (22 + i * 9 + ((i + step) % 3) * 5) * (1 - fade);
      const spike: Pt[] = [
        [x - 8, GROUND],
        [x - 3, GROUND - high * 0.6],
        [x + 6, GROUND - high],
        [x + 8, GROUND - high * 0.4],
        [x + 10, GROUND],
      ];
      ink.shape(Path.polygon(spike), tone(i % 2 ? '#a89c92' : '#8f8480'), { line: 1.5, lit: [2.4, -2] });
    }
    ink.flat(bolt([-48, GROUND], [48, GROUND - 2], 4 * (1 - fade), 11), core);
    debris(ink, '#b3a79c', life, 6, [14, 8]);
  },
  water: (ink, { step, fade, grounded, core, edge }) => {
    if (!grounded) {
      const colors = [mix(edge, '#0c3a6a', 0.5), edge, mix(edge, core, 0.6), core];
      colors.forEach((color, i) => {
        comet(ink, color, [33, 29, 18, 8][i] * (1 - fade * 0.4), [50, 42, 20, 2][i], step);
      });
      return;
    }
    const foot = GROUND;
    const dice = new Dice(13);
    const jets = [
      [-0.62, 0.8],
      [0.6, 0.76],
      [-1, 0.5],
      [1, 0.54],
      [0, 1],
    ];
    for (const [i, [lean, high]] of jets.entries()) {
      const up = high * (1 - fade * 0.75) * 88 + Math.sin(step * 2.1 + i * 1.7) * 5;
      const spine: Pt[] = [
        [lean * 13, foot - 9],
        [lean * 18, foot - up * 0.5],
        [lean * 28, foot - up * 0.9],
        [lean * 41, foot - up * (lean === 0 ? 1.04 : 0.92)],
      ];
      const jet = (share: number) =>
        Path.band(
          spine,
          [13, 10, 7, 1.5].map((wide) => wide * share * (1 - fade * 0.4)),
        );
      ink.shape(jet(1), tone(i < 2 ? mix(edge, '#0c3a6a', 0.3) : edge, 0.7), { line: 1.5 });
      ink.flat(jet(0.36), mix(edge, core, 0.7));
    }
    for (const [x, r] of [
      [-34, 8],
      [34, 9],
      [-19, 12],
      [20, 11],
      [1, 12],
    ])
      ink.shape(Path.circle(x * (1 + fade * 0.3), foot - 4, r * (1 - fade * 0.4), r * 0.7), tone(core, 0.5), {
        line: 1.2,
      });
    for (let i = 0; i < 9; i++) {
      const [x, y] = polar(dice.between(34, 50), -Math.PI * dice.between(0.12, 0.88), 0, 6 + fade * 20);
      ink.shape(Path.circle(x * 0.92, y + (step % 3) * 2, dice.between(1.8, 3.6)), tone(edge, 0.6), {
        line: 0.9,
      });
    }
  },
  /** A steamed bun as big as its baker, rolling. */
  bun: (ink, { step, fade, edge }) => {
    const turn = step * 0.7;
    for (const [x, y, r] of [
      [-36, 24, 13],
      [-40, 2, 11],
      [-30, -22, 10],
    ])
      ink.shape(cloud(x * (1 + fade * 0.3), y, r * (1 - fade * 0.4), r, 0.86), tone('#f4eee8', 0.8), {
        line: 1.3,
      });
    ink.shape(Path.circle(3, 1, 43, 41), tone('#fff1dc'), { line: 2.2, lit: [6, -6] });
    const hub = polar(9, turn, 3, 0);
    for (let i = 0; i < 9; i++) {
      const angle = turn + (i / 9) * TURN;
      ink.line(
        Path.stroke([hub, polar(17, angle + 0.5, ...hub), polar(30, angle + 0.75, 3, 0)]),
        '#d8b48c',
        2.2,
      );
    }
    ink.shape(Path.circle(...hub, 7.4), tone(mix('#e8402a', edge, 0.1)), { line: 1.4 });
    ink.line(arc(34, -1.3, -0.3, 0.1, 3, 0), '#ffffff', 4, 0.9);
  },
  /** Sound or wind that runs outwards. */
  ring: (ink, { step, fade, core, edge }) => {
    for (const [r, wide] of [
      [46, 9],
      [33, 7],
      [20, 5],
    ]) {
      const far = r + (step % 3) * 2;
      for (const path of brokenRing(far, wide * (1 - fade * 0.7), r, 0.1 + fade * 0.7))
        ink.flat(path, edge, 0.9);
      for (const path of brokenRing(far, wide * 0.4 * (1 - fade), r, 0.2 + fade * 0.7)) ink.flat(path, core);
    }
  },
  /** A second self that strikes along. */
  clone: (ink, { step, fade, edge, look }) => {
    const { hit: pose } = Object.values(STRIKES)[step % 6];
    const size = look.height / 68;
    const body = drawBody({ ...bodyAtRest(pose, look, size, [-1, 0]), hands: ['fist', 'fist'] });
    ink.flat(Path.circle(0, GROUND, 34, 4), edge, 0.5);
    ink.raw(
      `<g opacity="${(0.9 - fade * 0.5).toFixed(2)}" transform="translate(-8 ${GROUND}) scale(1.12 1.3)">${body.svg}</g>`,
      [
        [-8 + body.x * 1.12, GROUND + body.y * 1.3],
        [-8 + (body.x + body.width) * 1.12, GROUND + (body.y + body.height) * 1.3],
      ],
    );
  },
} as const satisfies Record<string, Draw>;

export type Element = keyof typeof ELEMENTS;

export const isElement = (word: string | undefined): word is Element =>
  word !== undefined && word in ELEMENTS;
