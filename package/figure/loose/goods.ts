import { along, arc, cloud, needle, polar, TURN } from '../../art/forms';
import { mix, Path, tone } from '../../art/Ink';
import { crystal } from '../../effects/shapes';
import { pieceOf } from '../supers/matter';
import { put, stand, thingOf } from '../supers/thing';
import { debris } from './debris';
import { type Draw, GROUND } from './Life';

/** A thrown blade, turning in flight. */
export const blade: Draw = (ink, { step, fade, core, edge }) => {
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
};

/** The character's tool or ware: thrown as it is, or as big as a person, out of the ground. */
export const ware: Draw = (ink, { step, fade, grounded, core, edge, look }) => {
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
};

/** A parcel with a string and a stamp. */
export const parcel: Draw = (ink, { step, fade, core, edge }) => {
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
    ink.line(Path.stroke([at(2, 1), at(2 + side * 10, -9), at(2 + side * 13, 0), at(2, 1)]), '#fff8e4', 2.6);
};

type Craft =
  'cog' | 'chain' | 'dough' | 'sherd' | 'bee' | 'ticket' | 'petal' | 'bubble' | 'bone' | 'door' | 'horse';

/** Pieces of what a character makes: a ring of them on the ground, a single one in flight. */
export const handful =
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
    // The middle stays open, so that the target is seen.
    for (let i = 0; i < 9; i++) {
      const [x, y] = polar(33 + fade * 8, (i / 9) * TURN + step * 0.16, 0, fade * 4 - 3);
      piece(ink, x, y, (i % 2 ? 25 : 32) * size, (i % 2 ? 1 : -1) * step * 0.23 + i, i);
    }
  };

/** A single brick in flight, a wall on the ground. */
export const brick: Draw = (ink, life) => {
  const { step, fade, grounded, core, edge } = life;
  const lay = (x: number, y: number, turn: number, size: number, seed: number) => {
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
    lay(10, 0, 0.3 + step * 0.7, 27, 1);
    if (fade > 0) debris(ink, edge, life, 4, [-6, 4]);
    return;
  }
  for (let row = 0; row < 5 && fade < 0.4; row++)
    for (const i of [0, 1, 2]) {
      const loose = ((row + i + step) % 3) * 0.03;
      lay(-28 + i * 25 + (row % 2) * 8, GROUND - 9 - row * 17, loose, 13.5, row + i);
    }
  if (fade > 0) debris(ink, edge, life, 9, [0, 14]);
};

/** A rolling steamed bun, as big as a person. */
export const bun: Draw = (ink, { step, fade, edge }) => {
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
};

/** Balls of blown glass, which burst at the end. */
export const glass: Draw = (ink, { step, fade, grounded, core, edge }) => {
  // Thin in the middle and thick at the rim, so that the target is seen through it.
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
};
