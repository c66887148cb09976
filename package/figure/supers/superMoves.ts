import { clamp } from '../../../src/engine/clamp';
import type { Drawing } from '../../art/Drawing';
import { radians } from '../../art/forms';
import type { Cel, ClipBrief, HitBrief, MoveBrief } from '../contract';
import { isElement } from '../elements';
import type { Look } from '../Look';
import { driven, following } from './driven';
import type { FormName } from './forms';
import { asIn, formOf, type Kind, kindOf, madeFor } from './kinds';
import { isFlying, type Motion, motionOf, type Place } from './motions';
import { HEART } from './sky';
import {
  COARSE,
  FINE_SHARE,
  flying,
  LARGEST,
  type Moment,
  moment,
  SHARE,
  SKY_SHARE,
  skyOf,
  USUAL,
} from './stills';
import { gatherCels, spansOf } from './swell';

/** Frames for which a 超必杀 fills the whole screen. */
const FULL_SCREEN_FRAMES = 6;
/** How far a form has fallen apart in each drawing of its end. */
const FADES = [0.22, 0.52, 0.84];
/** Fewest frames for which the strongest hit is shown. */
const MIN_PEAK_FRAMES = 5;
/** Frames that a form needs to disappear. */
const ENDING_FRAMES = 9;

/** A form is drawn in the large size only if it is this many times as wide as it is high. */
const MIN_LARGE_RATIO = 1.8;
/** Maximum factor by which a form is stretched sideways. With more, a wheel would look like an egg. */
const MAX_WIDENING = 1.2;

interface Room {
  readonly x: number;
  /** The lower end, measured from the fighter's feet, of a form that doesn't stand on the ground. */
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Where and when a form hits, in frames of its own timeline. */
interface FormAttack extends Room {
  readonly form: FormName;
  readonly hits: readonly HitBrief[];
  /** The first frame on which the form may be seen. */
  readonly from: number;
  readonly length: number;
  /** True for a 超必杀, which also fills the whole screen for some frames. */
  readonly isLast: boolean;
}

/** Returns the cels of a super move: power that gathers, then the form that attacks. */
export function superCels(brief: MoveBrief, owner: Look): Cel[] {
  const kind = kindOf(brief);
  if (!kind) return [];
  const look = madeFor(kind, asIn(brief.label, owner));
  const { cues, length } = brief;
  const hits = driven(brief.hits.filter(({ power, from }) => power > 0 && from < length));
  const first = Math.min(...hits.map(({ from }) => from), length);
  const release = cues.find(({ what }) => what === 'release')?.at ?? 0;
  const from = Math.min(first - 5, release + 4);
  const form = formOf(look, kind);
  const isLast = kind === '超必杀';
  const strikes = hits.length > 0 || cues.some(({ what }) => what === 'shot' || what === 'call');
  const gathered = spansOf(brief).flatMap(([begin, end]) => {
    if (begin >= from || !strikes) return gatherCels(begin + 2, end, look, null);
    const shadow = moment({ form, isLarge: isLast, step: 0, grown: 1, peak: false, fade: 0 }, look);
    return gatherCels(begin + 2, Math.min(from, length), look, shadow);
  });
  if (hits.length === 0) return gathered;
  const strike: FormAttack = {
    ...roomFor(around(hits), kind, 1.25),
    ...look.supers?.[kind]?.room,
    form,
    hits,
    from,
    length,
    isLast,
  };
  return [...gathered, ...strikeCels(strike, look)];
}

/**
 * Returns the cels of a clip that a super move has released: a projectile as a form that runs, an attack as one that
 * rises and falls apart.
 */
export function superClipCels(brief: ClipBrief, owner: Look): Cel[] {
  const { kind: way, hits, labels, length, superMove = '' } = brief;
  const kind = kindOf({ label: superMove, cues: [] }) ?? '必杀';
  const look = madeFor(kind, asIn(superMove, owner), isElement(brief.look) ? brief.look : undefined);
  const form = formOf(look, kind);
  if (way === 'shot') return shotCels(brief, form, look);
  if (hits.length === 0) return [];
  const isLast = kind === '超必杀';
  const strike = { ...roomFor(around(hits), kind, 1.7), form, hits, from: 0, length, isLast };
  const cels = strikeCels(strike, look);
  // After a miss there is nothing left to hit: the form only falls apart.
  const missed = labels.find(
    ({ name, from, to }) => name === 'miss' && !hits.some((hit) => hit.from >= from && hit.from < to),
  );
  if (!missed) return cels;
  const rest = strikeCels(
    { ...strike, hits: [{ ...hits[0], from: 0, to: 1 }], length: missed.to - missed.from },
    look,
  );
  return [
    ...cels.flatMap((cel) => outside(cel, missed)),
    ...rest.map((cel) => ({ ...cel, from: cel.from + missed.from })),
  ];
}

/** Returns the parts of a cel before and after a span of frames. */
function outside(cel: Cel, { from, to }: { readonly from: number; readonly to: number }): Cel[] {
  const end = cel.from + cel.hold;
  const start = Math.max(cel.from, to);
  return [
    { ...cel, hold: Math.min(end, from) - cel.from },
    { ...cel, from: start, hold: end - start },
  ].filter(({ hold }) => hold > 0);
}

/** The form runs along the ground around the projectile until that hits, and falls apart there. */
function shotCels({ labels, length, above }: ClipBrief, form: FormName, look: Look): Cel[] {
  const burst = labels.find(({ name }) => name === 'hit')?.from ?? length;
  const cels: Cel[] = [];
  const put = (from: number, to: number, step: number, fade: number) => {
    const drawing = moment({ form, isLarge: false, step, grown: 1, peak: false, fade }, look);
    const size = { stretchX: 0.8 / SHARE, stretchY: 0.8 / SHARE };
    if (to > from) cels.push({ from, hold: to - from, drawing, layer: 'far', y: above, ...size });
  };
  for (let at = 0; at < burst; at += 2) put(at, Math.min(at + 2, burst), (at / 2) % 3, 0);
  spread(burst, length, (from, to, fade, i) => put(from, to, i, fade));
  return cels;
}

/** Calls `put` for each drawing of a form's end. */
function spread(
  from: number,
  to: number,
  put: (from: number, to: number, fade: number, i: number) => void,
): void {
  const at = (i: number) => from + Math.round(((to - from) * i) / FADES.length);
  for (const [i, fade] of FADES.entries()) put(at(i), at(i + 1), fade, i);
}

/** Returns the smallest box that holds the boxes of all these hits. */
export function around(hits: readonly HitBrief[]): HitBrief['box'] {
  const boxes = hits.map(({ box }) => box);
  const left = Math.min(...boxes.map(([x]) => x));
  const top = Math.min(...boxes.map(([, y]) => y));
  const right = Math.max(...boxes.map(([x, , width]) => x + width));
  const bottom = Math.max(...boxes.map(([, y, , height]) => y + height));
  return [left, top, right - left, bottom - top];
}

/**
 * Returns how large a form stands over its hit boxes. If these are low or narrow, the form gets `more` room than they
 * take, as long as its head stays below the health bars.
 */
function roomFor([x, y, width, tall]: HitBrief['box'], kind: Kind, more: number): Room {
  const place = { x: x + width / 2, y: Math.max(0, y + tall) };
  // What is above the screen needn't be drawn. From the air more of it is seen.
  const height = Math.min(tall, y + tall > 0 ? LARGEST.height * 1.3 : LARGEST.height);
  if (kind === '超必杀')
    return {
      ...place,
      width: Math.max(LARGEST.width, width),
      height: Math.max(LARGEST.height, height * 0.96),
    };
  return {
    ...place,
    width: Math.max(width, Math.min(width * more, 205), height * 1.15),
    height: Math.max(height, Math.min(Math.max(height * 1.2, width * 0.6), LARGEST.height)),
  };
}

/** Returns the cels of the form itself: it comes, stands for as long as it hits, reacts to every hit, and goes. */
function strikeCels(strike: FormAttack, look: Look): Cel[] {
  const { hits, length, isLast } = strike;
  const isLarge =
    strike.width > (USUAL.width + LARGEST.width) / 2 && strike.width / strike.height > MIN_LARGE_RATIO;
  const natural = isLarge ? LARGEST : USUAL;
  const width = Math.min(strike.width, (strike.height * MAX_WIDENING * natural.width) / natural.height);
  const spot = following(hits, strike.x, width);
  const stretched = Math.max(width / natural.width, strike.height / natural.height) / SHARE;
  const share = stretched > COARSE ? FINE_SHARE : SHARE;
  const stage: Stage = { ...strike, width, spot, look, isLarge, share, motion: motionOf(strike.form) };
  const beats = hits.map(({ from }) => from);
  const strongest = hits.reduce((a, b) => (b.power > a.power ? b : a));
  // The form has to be gone before the move ends.
  const last = Math.max(
    Math.max(...beats) + 2,
    Math.min(length - ENDING_FRAMES, Math.max(strongest.from + MIN_PEAK_FRAMES, ...hits.map(({ to }) => to))),
  );
  return [
    ...comingCels(stage, Math.min(...beats)),
    ...standingCels(stage, beats, strongest.from, last),
    ...leavingCels(stage, last),
    ...(isLast ? skyCels(strongest.from, { ...strike, x: spot(strongest.from) }, look) : []),
  ];
}

/** All that is needed to show a form: one attack by one character. */
interface Stage extends FormAttack {
  /** Where the form stands on each frame. */
  readonly spot: (frame: number) => number;
  readonly look: Look;
  readonly isLarge: boolean;
  /** The scale at which the form is drawn. */
  readonly share: number;
  readonly motion: Motion;
}

/** Frames for each drawing: forms that move by themselves need a new one more often. */
const holdOf = ({ notice }: Motion): number => (notice ? 2 : 3);

function comingCels(stage: Stage, first: number): Cel[] {
  const { motion } = stage;
  const start = Math.max(stage.from, first - (motion.notice ?? first));
  const room = first - 2 - start;
  const cels: Cel[] = [];
  for (let at = start, i = 0; at < first; i++) {
    const next = at < first - 2 ? Math.min(at + holdOf(motion), first - 2) : first;
    const drawing = stillOf(stage, room > 8 ? i % 2 : 0, { grown: motion.isWhole ? 1 : 0.6 });
    cels.push(...shown(stage, at, next, drawing, motion.comes(first - at, room)));
    at = next;
  }
  return cels;
}

function standingCels(stage: Stage, beats: readonly number[], strongest: number, last: number): Cel[] {
  const { motion, look } = stage;
  const cels: Cel[] = [];
  for (let at = Math.min(...beats), i = 0; at < last; i++) {
    const since = Math.max(...beats.filter((beat) => beat <= at));
    const coming = Math.min(...beats.filter((beat) => beat > at));
    const next = Math.min(last, at + holdOf(motion), coming);
    const peak = at >= strongest;
    const place = motion.strikes(at - since, coming - at);
    const size = (place.size ?? 1) * (peak ? 1.05 : 1);
    // A raised form is drawn as when it appeared, without splashes on the ground.
    const isRaised = (place.lift ?? 0) > 0.1;
    const still = isRaised ? stillOf(stage, 0, { grown: 0.6 }) : stillOf(stage, i % (peak ? 2 : 3), { peak });
    cels.push(
      ...shown(stage, at, next, still, { ...place, size }),
      ...shown(stage, at, next, flying(look, i % 3, stage.share), { size }, 'front'),
    );
    at = next;
  }
  return cels;
}

function leavingCels(stage: Stage, last: number): Cel[] {
  const { motion, length } = stage;
  const gone = last + clamp(length - last, 3, 14);
  const cels: Cel[] = [];
  if (motion.leaves)
    for (let at = last; at < gone; at++) {
      const place = motion.leaves((at + 1 - last) / (gone - last));
      cels.push(...shown(stage, at, at + 1, stillOf(stage, at % 2, { peak: true }), place));
    }
  else
    spread(last, gone, (from, to, fade, i) =>
      cels.push(...shown(stage, from, to, stillOf(stage, i, { peak: true, fade }))),
    );
  return cels;
}

const stillOf = ({ form, isLarge, look, share }: Stage, step: number, more: Partial<Moment>): Drawing =>
  moment({ form, isLarge, step, grown: 1, peak: false, fade: 0, ...more }, look, share);

/**
 * Returns a cel that stretches the drawing over the hit boxes and moves it within them, or none if the move is over by
 * then.
 */
function shown(
  { spot, y, width, height, length, isLarge, form, share }: Stage,
  from: number,
  to: number,
  drawing: Drawing,
  { size = 1, wide = 1, high = 1, ahead = 0, lift = 0, swing = 0, near = 1 }: Place = {},
  layer: Cel['layer'] = 'far',
): Cel[] {
  const [start, end] = [Math.max(0, from), Math.min(length, to)];
  if (end <= start) return [];
  const natural = isLarge ? LARGEST : USUAL;
  const flies = isFlying(form);
  const [sin, cos] = [Math.sin(radians(swing)), Math.cos(radians(swing))];
  return [
    {
      from: start,
      hold: end - start,
      drawing,
      layer,
      ...(!flies && { grounded: true }),
      x: spot(start) * near + ahead * width - sin * height,
      y: (flies ? y : 0) - (lift + 1 - cos) * height,
      turn: swing,
      stretchX: ((width / natural.width) * size * wide) / share,
      stretchY: ((height / natural.height) * size * high) / share,
    },
  ];
}

/** How far the sky is stretched: strokes from its centre stay straight. */
const [WIDE, HIGH] = [3, 2.8];

/** Returns the background of the strongest hit: broad strokes from the target to every edge of the screen. */
function skyCels(at: number, { x, y, length }: FormAttack, look: Look): Cel[] {
  return [0, 1, 2].flatMap((part) => {
    const from = Math.max(0, at - 1) + part * (FULL_SCREEN_FRAMES / 3);
    const hold = Math.min(length - from, FULL_SCREEN_FRAMES / 3);
    if (hold <= 0) return [];
    const drawing = skyOf(look, part === 2);
    // The sky is wide enough for an attack far ahead of the camera. Mirrored in between, its strokes flicker.
    const [stretchX, stretchY] = [(part === 1 ? -WIDE : WIDE) / SKY_SHARE, HIGH / SKY_SHARE];
    // Both fighters may be high in the air, with sky below them, too. The centre stays on the target.
    const heart = y - HEART * (HIGH - 1);
    return [{ from, hold, drawing, layer: 'sky', x, y: heart, stretchX, stretchY } as const];
  });
}
