import { clamp } from '../../src/engine/clamp';
import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix } from '../art/Ink';
import type { Cel, ClipBrief } from './contract';
import { ELEMENTS, type Element, isElement } from './elements';
import { type Look, sizeOf } from './Look';
import { GROUND, MOMENTS } from './loose/Life';
import { superClipCels } from './supers/superMoves';
import { type Thing, thingOf } from './supers/thing';

/** Scale at which a clip is drawn before it is stretched over its hit box. */
const DRAWING_SCALE = 0.6;
/** Width and height of a drawing at this scale, in pixels. */
const DRAWING_SIZE = 92 * DRAWING_SCALE;
/** A clip stretched farther than this would show thick lines and coarse pixels: it is drawn at `FINE_SCALE`. */
const MAX_COARSE_STRETCH = 1.25;
const FINE_SCALE = 0.8;

export function clipCels(brief: ClipBrief, look: Look): Cel[] {
  const thing = brief.look === 'thing' ? thingOf(look) : null;
  if (thing) return runningCels(brief, look, thing);
  const word = brief.look === 'blade' ? (look.thrown ?? brief.look) : brief.look;
  const element = isElement(word) ? word : look.element;
  const { kind, superMove, hits } = brief;
  if (superMove === undefined) return smallCels(brief, look, element);
  // A clip of a super move shows the form of that move, except for projectiles and harmless attacks whose drawing the
  // table names.
  const showsForm = !brief.look || (kind === 'attack' && hits.some(({ power }) => power > 0));
  const cels = showsForm ? superClipCels(brief, look) : [];
  return kind === 'attack' && showsForm ? cels : [...smallCels(brief, look, element), ...cels];
}

const smallCels = (brief: ClipBrief, look: Look, element: Element): Cel[] =>
  (brief.kind === 'shot' ? shotCels : attackCels)(brief, look, element);

/** Height in pixels and lean in degrees of a running companion, for each step of a leap. */
const BOUNDS = [
  [0, 4],
  [5, -8],
  [8, -2],
  [4, 8],
] as const;

/** A companion that runs out to attack, as large as it is beside its owner. */
function runningCels({ length }: ClipBrief, look: Look, thing: Thing): Cel[] {
  const size = sizeOf(look);
  const { svg, width, height } = thing;
  const drawing = {
    svg: `<g transform="translate(${-thing.x - width / 2} ${-thing.y - height})">${svg}</g>`,
    x: -width / 2,
    y: -height,
    width,
    height,
  };
  return Array.from({ length: Math.ceil(length / 3) }, (_, i) => {
    const [up, turn] = BOUNDS[i % BOUNDS.length];
    const hold = Math.min(3, length - i * 3);
    return { from: i * 3, hold, drawing, y: -up, turn, stretchX: size, stretchY: size };
  });
}

/** Projectiles up to this size come in large numbers: they stay small, so that the fight can be seen through them. */
const SWARM_SIZE = 20;

/** A projectile: a loop while it flies, then a burst. */
function shotCels(brief: ClipBrief, look: Look, element: Element): Cel[] {
  const burst = brief.labels.find(({ name }) => name === 'hit')?.from ?? brief.length;
  const [x, y, width, height] = brief.hits[0]?.box ?? [-22, -16, 44, 32];
  // Projectiles of a super move are as large as a fighter, except for small ones that come in swarms.
  const size =
    (brief.superMove && brief.look && Math.max(width, height) > SWARM_SIZE ? 2.4 : 1) / DRAWING_SIZE;
  // A hit box that is narrower than it is high covers only the front edge of the projectile.
  const stretchX = Math.max(width, height) * size;
  const place = { x: x + width / 2, y: y + height / 2, stretchX, stretchY: height * size };
  const cels: Cel[] = [];
  for (let at = 0; at < burst; at += 2) {
    const drawing = moment(element, look, ((at / 2) % 3) / MOMENTS, false);
    const self = element === 'clone' && secondSelf(brief.above);
    cels.push({ from: at, hold: Math.min(2, burst - at), drawing, ...place, ...self });
  }
  const rest = brief.length - burst;
  for (let at = 0; at < rest; at += 2) {
    const life = at / rest;
    const drawing = moment('burst', look, life, false);
    const [stretchX, stretchY] = [place.stretchX * 1.5, place.stretchY * 1.5];
    cels.push({
      from: burst + at,
      hold: Math.min(2, rest - at),
      drawing,
      ...place,
      stretchX,
      stretchY,
      alpha: 1 - life * 0.6,
    });
  }
  return cels;
}

/** Width of the area that a clone attacks without moving, in pixels. */
const CLONE_WIDTH = 80;

/** A clone is as tall as the fighter, whatever its hit box. */
function secondSelf(feet: number, isFine = false): Pick<Cel, 'y' | 'stretchX' | 'stretchY'> {
  const size = 1 / (isFine ? FINE_SCALE : DRAWING_SCALE);
  return { y: feet - GROUND, stretchX: size, stretchY: size };
}

/** Attacks that are at least this wide and high are drawn behind the fighters, so that they don't hide the target. */
const BODY_SIZE = 80;

/** A separate attack: it grows until its first hit, stays while it hits, and fades. */
function attackCels(brief: ClipBrief, look: Look, element: Element): Cel[] {
  const boxes = brief.hits.map((hit) => hit.box);
  const left = Math.min(...boxes.map(([x]) => x), boxes.length ? 999 : -26);
  const top = Math.min(...boxes.map(([, y]) => y), boxes.length ? 999 : -46);
  const right = Math.max(...boxes.map(([x, , w]) => x + w), boxes.length ? -999 : 26);
  const bottom = Math.max(...boxes.map(([, y, , h]) => y + h), boxes.length ? -999 : 4);
  const place = {
    x: (left + right) / 2,
    y: (top + bottom) / 2,
    stretchX: (right - left) / DRAWING_SIZE,
    stretchY: (bottom - top) / DRAWING_SIZE,
  };
  const isCoarse = Math.max(place.stretchX, place.stretchY) * DRAWING_SCALE > MAX_COARSE_STRETCH;
  const stands = bottom >= 0;
  const isLarge = right - left >= BODY_SIZE && bottom - top >= BODY_SIZE;
  // Effects without a hit box stay in the place that the fighter has left. They are drawn behind the fighters, too.
  const isBehind = (isLarge || boxes.length === 0) && element !== 'clone';
  const layer = isBehind ? 'far' : 'body';
  const first = Math.min(...brief.hits.map((hit) => hit.from), 4);
  const last = Math.max(...brief.hits.map((hit) => hit.to), Math.min(brief.length, 14));
  const cels: Cel[] = [];
  for (let at = 0; at < brief.length; at += 3) {
    const hold = Math.min(3, brief.length - at);
    const done = at > last ? Math.min(1, (at - last) / clamp(brief.length - last, 4, 12)) : 0;
    const grown = at < first ? 0.4 + (0.6 * at) / Math.max(1, first) : 1;
    if (done >= 1) break;
    const life =
      element === 'slashes' || element === 'clone'
        ? (at % 18) / 18
        : at < first
          ? 0.1
          : done > 0
            ? 0.55 + done * 0.4
            : ((at / 3) % 3) / MOMENTS;
    cels.push({
      from: at,
      hold,
      drawing: moment(element, look, life, true, isCoarse),
      layer,
      ...place,
      // What stands on the ground grows upwards.
      ...(stands && { y: bottom - ((bottom - top) / 2) * grown }),
      stretchX: place.stretchX * grown * (isCoarse ? DRAWING_SCALE / FINE_SCALE : 1),
      stretchY: place.stretchY * grown * (isCoarse ? DRAWING_SCALE / FINE_SCALE : 1),
      ...(element === 'clone' && {
        ...secondSelf(bottom, isCoarse),
        // A clone moves from one end of a long hit box to the other.
        x: place.x + Math.max(0, right - left - CLONE_WIDTH) * (Math.min(1, at / last) - 0.5),
      }),
      alpha: 1 - done * 0.85,
    });
  }
  const end = cels.at(-1);
  if (end && end.from + end.hold < brief.length)
    cels.push({
      from: end.from + end.hold,
      hold: brief.length - end.from - end.hold,
      drawing: NOTHING,
      layer,
    });
  return cels;
}

const NOTHING: Drawing = { svg: '', x: 0, y: 0, width: 1, height: 1 };

const drawn = new WeakMap<Look, Map<string, Drawing>>();

function moment(element: Element, look: Look, life: number, grounded: boolean, isFine = false): Drawing {
  const step = Math.max(0, Math.min(MOMENTS - 1, Math.floor(life * MOMENTS)));
  const drawings = drawn.get(look) ?? new Map<string, Drawing>();
  drawn.set(look, drawings);
  const name = `${element}${step}${grounded}${isFine}`;
  let drawing = drawings.get(name);
  if (!drawing) {
    const ink = new Ink(isFine ? 0.9 : 1.4, [3, -2.4]);
    const [core, edge] = look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent];
    ELEMENTS[element](ink, { step, fade: Math.max(0, step - 2) / (MOMENTS - 2), grounded, core, edge, look });
    drawing = shrunk(ink.drawing(), isFine ? FINE_SCALE : DRAWING_SCALE);
    drawings.set(name, drawing);
  }
  return drawing;
}
