import { Dice } from '../../art/Dice';
import { type Drawing, shrunk } from '../../art/Drawing';
import { polar } from '../../art/forms';
import { Ink, mix, Path, type Pt } from '../../art/Ink';
import type { Cel, ClipBrief, HitBrief, MoveBrief } from '../contract';
import { isElement } from '../elements';
import type { Look } from '../Look';
import type { Scene } from './Field';
import { FORMS, type FormName } from './forms';
import { asIn, formOf, kindOf, madeFor } from './kinds';
import { alongSpine, coil, dyesOf, type Limb, lengthOf, paint, pieceOf } from './matter';
import { motionOf, type Place } from './motions';

/** Drawn at this share of its size: what is huge and moves fast needs few pixels. */
const SHARE = 0.5;
const SKY_SHARE = 0.7;

/** Forms are drawn in two sizes and stretched over what they must cover. */
const USUAL = { width: 200, height: 140 };
/** What the camera sees when it is nearest, above the ground. */
const SEEN = { width: 368, height: 176 };

/** So big stands the ultimate in it: its head must not lie behind the health bars. */
const LARGEST = { width: 310, height: 142 };

/** Frames for which the ultimate fills all that one sees. */
const FLOOD = 6;
/** How far it has fallen apart on the pictures of its end. */
const FADES = [0.22, 0.52, 0.84];
/** So long the worst blow is seen at least. */
const PEAK = 5;
/** So long it takes to go. */
const ENDING = 9;

/** Where and when something strikes, in frames of its own timeline. */
interface Strike {
  readonly form: FormName;
  readonly x: number;
  /** The ground below it. */
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly hits: readonly HitBrief[];
  /** The first frame on which it may be seen. */
  readonly from: number;
  readonly length: number;
  readonly isLast: boolean;
}

/** A super move from the first leaf that stirs to the last one that falls. */
export function superCels(brief: MoveBrief, owner: Look): Cel[] {
  const kind = kindOf(brief);
  if (!kind) return [];
  const look = madeFor(kind, asIn(brief.label, owner));
  const { cues, length } = brief;
  const hits = brief.hits.filter(({ power, from }) => power > 0 && from < length);
  const first = Math.min(...hits.map(({ from }) => from), length);
  const begun = cues.find(({ what }) => what === 'super')?.at;
  const release = cues.find(({ what }) => what === 'release')?.at ?? 0;
  const from = Math.min(first - 5, release + 4);
  const gathered = begun === undefined ? [] : gatherCels(begun + 2, Math.min(from, length), look);
  if (hits.length === 0) return gathered;
  const [x, y, width, tall] = around(hits);
  // From the ground, what reaches higher than anybody sees need not be drawn there.
  const height = y + tall > 0 ? tall : Math.min(tall, 160);
  const isLast = kind === '超必杀';
  const strike: Strike = {
    form: formOf(look, kind),
    x: x + width / 2,
    y: Math.max(0, y + tall),
    // A low or narrow box makes nobody flat: the form keeps its shape, and covers it.
    width: isLast
      ? Math.max(LARGEST.width, width)
      : Math.max(width, Math.min(width * 1.25, 205), height * 1.15),
    height: isLast
      ? Math.max(LARGEST.height, height * 0.96)
      : Math.max(height, Math.min(Math.max(height * 1.15, width * 0.55), 150)),
    hits,
    from,
    length,
    isLast,
  };
  return [...gathered, ...strikeCels(strike, look)];
}

/** What a super move has let go, on its own way: a shot as a beast that runs, an attack that rises and falls. */
export function superClipCels(brief: ClipBrief, owner: Look): Cel[] {
  const { kind: way, hits, labels, length, superMove = '' } = brief;
  const kind = kindOf({ label: superMove, cues: [] }) ?? '必杀';
  const look = madeFor(kind, asIn(superMove, owner), isElement(brief.look) ? brief.look : undefined);
  const form = formOf(look, kind);
  if (way === 'shot') return shotCels(brief, form, look);
  if (hits.length === 0) return [];
  const [x, y, width, height] = around(hits);
  const isLast = kind === '超必杀';
  const strike = { form, x: x + width / 2, y: Math.max(0, y + height), hits, from: 0, length, isLast };
  const size = isLast
    ? LARGEST
    : { width: Math.max(width * 1.7, height * 1.15), height: Math.max(height * 1.25, width * 0.8) };
  const cels = strikeCels({ ...strike, ...size }, look);
  // Where it has missed there is nothing left to strike: it only falls apart.
  const missed = labels.find(
    ({ name, from, to }) => name === 'miss' && !hits.some((hit) => hit.from >= from && hit.from < to),
  );
  if (!missed) return cels;
  const rest = strikeCels(
    { ...strike, ...size, hits: [{ ...hits[0], from: 0, to: 1 }], length: missed.to - missed.from },
    look,
  );
  return [
    ...cels.flatMap((cel) => outside(cel, missed)),
    ...rest.map((cel) => ({ ...cel, from: cel.from + missed.from })),
  ];
}

/** What is left of a picture's time before and after a stretch of it. */
function outside(cel: Cel, { from, to }: { readonly from: number; readonly to: number }): Cel[] {
  const end = cel.from + cel.hold;
  const start = Math.max(cel.from, to);
  return [
    { ...cel, hold: Math.min(end, from) - cel.from },
    { ...cel, from: start, hold: end - start },
  ].filter(({ hold }) => hold > 0);
}

/** It runs along the ground, round the thing that he has thrown, until that strikes, and breaks up there. */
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

/** The pictures of its end, one after another. */
function spread(
  from: number,
  to: number,
  put: (from: number, to: number, fade: number, i: number) => void,
): void {
  const at = (i: number) => from + Math.round(((to - from) * i) / FADES.length);
  for (const [i, fade] of FADES.entries()) put(at(i), at(i + 1), fade, i);
}

function around(hits: readonly HitBrief[]): HitBrief['box'] {
  const boxes = hits.map(({ box }) => box);
  const left = Math.min(...boxes.map(([x]) => x));
  const top = Math.min(...boxes.map(([, y]) => y));
  const right = Math.max(...boxes.map(([x, , width]) => x + width));
  const bottom = Math.max(...boxes.map(([, y, , height]) => y + height));
  return [left, top, right - left, bottom - top];
}

const known = new WeakMap<Look, Map<string, Drawing>>();

function once(look: Look, name: string, share: number, draw: (ink: Ink) => void): Drawing {
  const drawings = known.get(look) ?? new Map<string, Drawing>();
  known.set(look, drawings);
  let drawing = drawings.get(name);
  if (!drawing) {
    const ink = new Ink(1.6, [3, -2.6]);
    draw(ink);
    drawing = shrunk(ink.drawing(), share);
    drawings.set(name, drawing);
  }
  return drawing;
}

/** Bits of the element run in from the ground and the air, closer and thicker until he lets go. */
function gatherCels(from: number, to: number, look: Look): Cel[] {
  const cels: Cel[] = [];
  for (let at = from; at < to; at += 3) {
    const step = ((at - from) / 3) % 3;
    const size = (0.7 + (0.7 * (at - from)) / Math.max(1, to - from)) / SHARE;
    const drawing = once(look, `gather${step}`, SHARE, (ink) => gather(ink, look, step));
    cels.push({
      from: at,
      hold: Math.min(3, to - at),
      drawing,
      layer: 'back',
      stretchX: size,
      stretchY: size,
    });
  }
  return cels;
}

function gather(ink: Ink, look: Look, step: number): void {
  const piece = pieceOf(look);
  const dice = new Dice(41);
  const streams = [0, 1, 2].flatMap((i) => {
    const start = i * 2.2 + step * 0.7;
    const ring = { y: -8 - i * 26, r: 46 - i * 9, fat: 6.4 - i, tilt: i % 2 ? 0.22 : -0.18 };
    return [
      coil({ ...ring, start: Math.PI + (start % 1.4), end: Math.PI * 1.9, far: true }),
      coil({ ...ring, start: start % 1.2, end: (start % 1.2) + 2.1 }),
    ];
  });
  paint(ink, look, streams, step);
  for (let i = 0; i < 9; i++) {
    const [x, y] = polar(dice.between(34, 64), (i / 9) * Math.PI * 2 + step * 0.42, 0, -42);
    piece(ink, x, Math.min(-3, y), dice.between(9, 15), (i / 9) * Math.PI * 2 + step * 0.42 + 2, i);
  }
}

/** The form itself: it comes, stands for as long as it hurts, answers to every blow, and goes. */
function strikeCels(strike: Strike, look: Look): Cel[] {
  const { hits, length, x, y, isLast } = strike;
  const motion = motionOf(strike.form);
  const beats = hits.map((hit) => hit.from);
  const first = Math.min(...beats);
  const worst = hits.reduce((a, b) => (b.power > a.power ? b : a));
  // It has to be gone before the move is.
  const last = Math.max(
    Math.max(...beats) + 2,
    Math.min(length - ENDING, Math.max(worst.from + PEAK, ...hits.map(({ to }) => to))),
  );
  const isLarge = strike.width > (USUAL.width + LARGEST.width) / 2;
  const natural = isLarge ? LARGEST : USUAL;
  const cels: Cel[] = [];
  const put = (at: number, until: number, drawing: Drawing, place: Place = {}, isFront = false): void => {
    const [start, end] = [Math.max(0, at), Math.min(length, until)];
    if (end <= start) return;
    const { size = 1, wide = 1, high = 1, ahead = 0, lift = 0, swing = 0, near = 1 } = place;
    const [sin, cos] = [Math.sin((swing * Math.PI) / 180), Math.cos((swing * Math.PI) / 180)];
    cels.push({
      from: start,
      hold: end - start,
      drawing,
      layer: isFront ? 'front' : 'far',
      x: x * near + ahead * strike.width - sin * strike.height,
      y: y - (lift + 1 - cos) * strike.height,
      turn: swing,
      stretchX: ((strike.width / natural.width) * size * wide) / SHARE,
      stretchY: ((strike.height / natural.height) * size * high) / SHARE,
    });
  };
  const cel = (step: number, grown: number, more: Partial<Moment> = {}): Drawing =>
    moment({ form: strike.form, isLarge, step, grown, peak: false, fade: 0, ...more }, look);

  const from = Math.max(strike.from, first - (motion.notice ?? first));
  const room = first - 2 - from;
  for (let at = from, i = 0; at < first; i++) {
    const next = at < first - 2 ? Math.min(at + (motion.notice ? 2 : 3), first - 2) : first;
    put(at, next, cel(room > 8 ? i % 2 : 0, 0.6), motion.comes(first - at, room));
    at = next;
  }
  let count = 0;
  for (let at = first; at < last; count++) {
    const next = Math.min(last, at + (motion.notice ? 2 : 3), ...beats.filter((beat) => beat > at));
    const peak = at >= worst.from;
    const since = at - Math.max(...beats.filter((beat) => beat <= at));
    const until = Math.min(...beats.filter((beat) => beat > at)) - at;
    const place = motion.strikes(since, until);
    const size = (place.size ?? 1) * (peak ? 1.05 : 1);
    put(at, next, cel(count % (peak ? 2 : 3), 1, { peak }), { ...place, size });
    put(at, next, flying(look, count % 3), { size }, true);
    at = next;
  }
  const gone = last + Math.max(3, Math.min(14, length - last));
  if (motion.leaves) {
    for (let at = last; at < gone; at++)
      put(at, at + 1, cel(at % 2, 1, { peak: true }), motion.leaves((at + 1 - last) / (gone - last)));
  } else {
    spread(last, gone, (start, end, fade, i) => put(start, end, cel(i, 1, { peak: true, fade })));
  }
  return isLast ? [...cels, ...skyCels(worst.from, strike, look)] : cels;
}

interface Moment {
  readonly form: FormName;
  readonly isLarge: boolean;
  readonly step: number;
  readonly grown: number;
  readonly peak: boolean;
  readonly fade: number;
}

function moment({ form, isLarge, step, grown, peak, fade }: Moment, look: Look): Drawing {
  return once(look, [form, isLarge, step, grown, peak, fade].join(), SHARE, (ink) => {
    const scene: Scene = FORMS[form]({ ...(isLarge ? LARGEST : USUAL), step, grown, peak, fade, look });
    if (fade > 0) {
      fallApart(ink, look, scene, fade);
      return;
    }
    scene.under?.(ink);
    paint(ink, look, scene.limbs, step);
    scene.over?.(ink);
  });
}

/** What flies past before everybody, so that they stand in the middle of it. */
const flying = (look: Look, step: number): Drawing =>
  once(look, `flying${step}`, SHARE, (ink) => {
    const dice = new Dice(77);
    const piece = pieceOf(look);
    for (let i = 0; i < 10; i++) {
      const far = (dice.between(0, 1) + step / 3) % 1;
      const x = (far - 0.5) * USUAL.width;
      const y = -8 - dice.between(0, 0.8) * USUAL.height + Math.sin(far * 6 + i) * 8;
      piece(ink, x, y, dice.between(7, 13), Math.sin(far * 6 + i) * 0.8, i);
    }
  });

/** What held together lets go: it thins, sinks and drifts off in pieces. */
function fallApart(ink: Ink, look: Look, { limbs, under, over, shuts }: Scene, fade: number): void {
  const solid = (draw?: (ink: Ink) => void) => {
    if (!draw) return;
    if (shuts) draw(ink);
    else breakUp(ink, draw, fade);
  };
  solid(under);
  const dice = new Dice(23);
  const piece = pieceOf(look);
  const rest: Limb[] = [];
  const bits: [x: number, y: number, size: number, turn: number][] = [];
  const down = (y: number) => Math.min(-3, y);
  for (const limb of limbs) {
    const count = limb.single
      ? 1
      : Math.max(2, Math.round(lengthOf(limb) / (Math.max(...limb.widths) * 2 + 6)));
    for (let i = 0; i < count; i++) {
      const luck = dice.between(0, 1);
      const here = alongSpine(limb, (i + 0.5) / count);
      const [dx, dy] = [fade * (16 + luck * 24) * Math.sign(here.at[0] || 1), fade * fade * (30 + luck * 70)];
      const size = dice.between(9, 16) * (1.15 - fade * 0.5);
      if (bits.length < 30)
        bits.push([here.at[0] + dx * 1.3, down(here.at[1] + dy), size, here.turn + fade * 3 * (luck - 0.5)]);
      if (luck < fade * 1.1) continue;
      if (limb.single) {
        // A whole blade leans over and sinks.
        const lean = fade * (0.5 + luck * 0.5) * Math.sign(here.at[0] || 1);
        const thin = 1 - fade * 0.55;
        const [[fx, fy]] = limb.spine;
        const spine = limb.spine.map(([px, py]): Pt => {
          const [x, y] = polar(
            Math.hypot(px - fx, py - fy) * thin,
            Math.atan2(py - fy, px - fx) + lean,
            fx,
            fy + dy * 0.3,
          );
          return [x, down(y)];
        });
        rest.push({ ...limb, spine, widths: limb.widths.map((width) => width * thin) });
      } else {
        const fat = here.wide * (1 - fade) ** 0.8;
        const ends = [i / count, (i + 1) / count].map((share) => alongSpine(limb, share).at);
        const spine = [ends[0], here.at, ends[1]].map(([px, py]): Pt => [px + dx * 0.5, down(py + dy * 0.4)]);
        rest.push({ far: limb.far, spine, widths: [fat * 0.5, fat, fat * 0.4] });
      }
    }
  }
  if (fade < 0.8) paint(ink, look, rest, Math.round(fade * 10));
  for (const [i, [x, y, size, turn]] of bits.entries()) piece(ink, x, y, size, turn, i);
  solid(over);
}

/** A solid thing comes apart in slices, and each tumbles to its side. */
function breakUp(ink: Ink, draw: (ink: Ink) => void, fade: number): void {
  const whole = new Ink(ink.lineWidth, ink.light);
  draw(whole);
  const { svg, x, y, width, height } = whole.drawing();
  if (!svg || fade > 0.8) return;
  const slices = Math.max(2, Math.min(5, Math.round((height / width) * 3)));
  const tall = height / slices;
  const own = svg.replace(/(id="|url\(#)c/g, '$1w');
  for (let i = slices - 1; i >= 0; i--) {
    const side = i % 2 ? 1 : -1;
    const [mx, my] = [x + width / 2, y + (i + 0.5) * tall];
    const [dx, dy] = [side * fade * (26 + (slices - i) * 20), fade * fade * Math.max(0, -my - tall / 2)];
    const turn = side * fade * (18 + (slices - i) * 12);
    ink.raw(
      `<clipPath id="slice${i}"><path d="M${x} ${y + i * tall}h${width}v${tall}h${-width}Z"/></clipPath>` +
        `<g transform="translate(${dx.toFixed(1)} ${dy.toFixed(1)}) rotate(${turn.toFixed(1)} ${mx} ${my})"><g clip-path="url(#slice${i})">${own}</g></g>`,
      [-1, 1].map(
        (end): Pt => [
          mx + dx + (end * (width + tall)) / 2,
          my + dy + (end * (tall + width * Math.abs(fade))) / 2,
        ],
      ),
    );
  }
}

/** For a moment there is nothing but this: broad strokes from the strike to every edge of the picture. */
function skyCels(at: number, { x, y, length }: Strike, look: Look): Cel[] {
  return [0, 1, 2].flatMap((part) => {
    const from = Math.max(0, at - 1) + part * (FLOOD / 3);
    const hold = Math.min(length - from, FLOOD / 3);
    if (hold <= 0) return [];
    const drawing = once(look, `sky${part}`, SKY_SHARE, (ink) => sky(ink, look, part));
    // What has been let go may be far ahead of the camera by then.
    const [stretchX, stretchY] = [1.6 / SKY_SHARE, 1 / SKY_SHARE];
    return [{ from, hold, drawing, layer: 'sky', x, y, stretchX, stretchY } as const];
  });
}

/** The camera may look to either side of the strike: it reaches a whole picture to the left and to the right. */
const SKY = { left: -SEEN.width, top: -200, right: SEEN.width, bottom: 60 };
const HEART = -64;

function sky(ink: Ink, look: Look, part: number): void {
  const { deep, edge, accent, core } = dyesOf(look);
  const { left, top, right, bottom } = SKY;
  const isOpen = part === 2;
  const corners: Pt[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  if (!isOpen) ink.flat(Path.polygon(corners), deep);
  const dice = new Dice(7 + part);
  const colors = [
    mix(deep, accent, 0.45),
    mix(deep, edge, 0.7),
    mix(accent, edge, 0.5),
    mix(edge, core, 0.4),
  ];
  const count = 30;
  for (let i = 0; i < count; i++) {
    const turn = (i / count) * Math.PI * 2 + dice.between(-0.08, 0.08);
    const spread = dice.between(0.03, 0.08) * (isOpen ? 0.4 : 1);
    const near = dice.between(0.8, 1.3) * (isOpen ? 110 : 50);
    const border = (side: number): Pt => {
      const [dx, dy] = [Math.cos(turn + side * spread), Math.sin(turn + side * spread)];
      const far = Math.min((dx > 0 ? right : left) / dx, (dy > 0 ? bottom - HEART : top - HEART) / dy);
      return [dx * far, HEART + dy * far];
    };
    ink.flat(Path.polygon([polar(near, turn, 0, HEART), border(1), border(-1)]), colors[i % 4]);
  }
}
