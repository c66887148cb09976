import { along, radians } from '../../art/forms';
import { Ink, n, type Pt } from '../../art/Ink';
import type { Look, Part } from '../Look';
import { POSES } from '../poses';
import { solve } from '../rig';
import { HangingTail } from '../tails';

/** The drawing of a single tool or ware, as it is held or carried. */
export interface Thing {
  readonly svg: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

const things = new WeakMap<Look, Thing | null>();

/** Returns what a character is known by: the look's `thing`, or else the first thing in the hand or on the back. */
export function thingOf(look: Look): Thing | null {
  const known = things.get(look);
  if (known !== undefined) return known;
  const part =
    look.thing ??
    look.parts.find(({ after, tail }) => after === 'held' && !tail) ??
    look.parts.find(({ after, tail }) => after === 'behind' && !tail);
  const thing = part ? drawThing(part, look) : null;
  things.set(look, thing);
  return thing;
}

function drawThing(part: Part, look: Look): Thing {
  const joints = solve({ ...POSES.stand, lean: 0, hip: [0, -60], arm: 0 }, look.build, 1);
  const ink = new Ink(0.5, [0.9, -0.8]);
  const tails = Object.fromEntries(
    look.parts.flatMap(({ tail }) =>
      tail ? [[tail.name, new HangingTail(tail, 1, joints).step(joints, [0, 0], 0)]] : [],
    ),
  );
  part.draw(ink, { ...joints, look, size: 1, face: 'calm', hands: ['fist', 'fist'], drag: [0, 0], tails });
  const drawing = ink.drawing(0);
  // The drawing is put into others, so its ids must differ from theirs.
  return { ...drawing, svg: drawing.svg.replace(/(id="|url\(#)c/g, '$1t') };
}

/** Draws a thing with its near end on a place: `long` from end to end, pointing in the direction `turn`. */
export function put(ink: Ink, thing: Thing, [x, y]: Pt, long: number, turn: number): void {
  const size = long / thing.width;
  const half = (thing.height / 2) * size;
  const corner = along(x, y, radians(turn), 1);
  const move = `translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${size.toFixed(3)})`;
  ink.raw(
    `<g transform="${move} translate(${n(-thing.x)} ${n(-thing.y - thing.height / 2)})">${thing.svg}</g>`,
    [0, long].flatMap((far) => [corner(far, -half), corner(far, half)]),
  );
}

/** Stands a thing on the ground. A long one comes down point first. */
export function stand(ink: Ink, thing: Thing, x: number, width: number, height: number, ground = 0): void {
  if (thing.width > thing.height * 1.3) {
    put(ink, thing, [x, ground - height], height, 90);
    return;
  }
  const size = Math.min(height / thing.height, width / thing.width);
  const half = (thing.width / 2) * size;
  const foot = `translate(${n(-thing.x - thing.width / 2)} ${n(-thing.y - thing.height)})`;
  ink.raw(
    `<g transform="translate(${n(x)} ${n(ground)}) scale(${size.toFixed(3)}) ${foot}">${thing.svg}</g>`,
    [
      [x - half, ground - thing.height * size],
      [x + half, ground],
    ],
  );
}
