import { clamp } from '../../src/engine/clamp';
import { shrunk } from '../art/Drawing';
import { lerp } from '../art/forms';
import { Ink, Path, type Pt, tone } from '../art/Ink';
import { CONTOUR, LINE } from './body';
import type { Cel } from './contract';
import { type Look, sizeOf } from './Look';
import type { Trail } from './moveTimeline';
import { between } from './Pose';
import type { Strike } from './poses';
import type { Joints, Limb } from './rig';
import { stanceOf, stretchesHeld } from './stance';

/*
 * There is one frame between winding up and hitting. On it, the striking limb and what it holds are drawn as a smear: a
 * band from one pose to the other, like a movement too fast for the eye. It lies behind both fighters, so that it hides
 * no face.
 */

/** Scale of the drawings: smears are seen too briefly to need more pixels. */
const DRAWING_SCALE = 0.75;
/** Steps from winding up to the hit, and the share of the way at each. */
const STEPS = 10;
const SHARES = Array.from({ length: STEPS + 1 }, (_, i) => i / STEPS);
/** A strike that follows another within fewer frames gets no smear. */
const MIN_SMEAR_GAP = 3;

/** The longest smear of a swing, in radians. */
const MAX_SMEAR_ANGLE = 3.3;
/**
 * A level swing passes behind the body and is seen from the side: how far it turns, in radians, and how flat it looks.
 */
const LEVEL = { turn: { armed: 3, bare: 1.9 }, flat: 0.3 };
/** Greatest width of a band, in pixels. */
const MAX_BAND_WIDTH = 22;
/** Shares by which a smear swings out farther than the limb itself. Without a weapon a limb is short and needs more. */
const WIDER = { armed: 0.08, bare: 0.3 };
/** No smear reaches below this height. */
const LOWEST_Y = 1.4;

export const smeared = (trails: readonly Trail[]): Trail[] =>
  trails.filter(({ at }, i) => at > 0 && (i === 0 || at - trails[i - 1].at >= MIN_SMEAR_GAP));

type Place = Required<Pick<Cel, 'stretchX' | 'stretchY' | 'slant'>>;

/** How speed stretches a body towards its target, while the head stays behind. */
const DRAWN_OUT: Readonly<Record<Strike['trail'], Place>> = {
  thrust: { stretchX: 1.14, stretchY: 0.95, slant: -0.08 },
  across: { stretchX: 1.1, stretchY: 0.95, slant: -0.08 },
  round: { stretchX: 1.1, stretchY: 0.95, slant: -0.08 },
  burst: { stretchX: 1.08, stretchY: 0.96, slant: -0.08 },
  up: { stretchX: 0.96, stretchY: 1.08, slant: -0.06 },
  down: { stretchX: 1.02, stretchY: 1.05, slant: -0.1 },
};

/** -1 for a fighter whose back is turned to the opponent: such a body is stretched the other way. */
const sideOf = ({ hit }: Trail): number => (hit.turned ? -1 : 1);

export function drawnOut(trail: Trail): Place {
  const { stretchX, ...place } = DRAWN_OUT[trail.strike.trail];
  return { ...place, stretchX: stretchX * sideOf(trail) };
}

/** A piece of the striking limb or tool, from the inside out, and its colour. */
type Piece = readonly [from: Pt, to: Pt, color: string];

/** A limb with what it holds. */
interface Striker {
  /** The point about which it swings. */
  readonly root: (body: Joints) => Pt;
  readonly tip: (body: Joints) => Pt;
  readonly pieces: (body: Joints) => readonly Piece[];
  readonly isArmed?: boolean;
  /** A leg swings up from the hip, even for a straight kick. */
  readonly isLeg?: boolean;
}

export const smearCels = (trails: readonly Trail[], look: Look): Cel[] =>
  trails.map((trail) => ({ from: trail.at - 1, hold: 1, layer: 'far', ...smearOf(trail, look) }));

function smearOf(trail: Trail, look: Look): Omit<Cel, 'from' | 'hold'> {
  const { strike, hit } = trail;
  const size = sizeOf(look);
  const moments = SHARES.map((share) => stanceOf(between(strike.coil, strike.hit, share), look, size));
  const striker = strikerOf(look, moments, size);
  const ink = new Ink(LINE, [0.8, -0.6]);
  if (strike.trail === 'thrust' && !striker.isLeg) streaks(ink, striker, moments, size);
  else bows(ink, striker, moments, strike.trail === 'across' || strike.trail === 'round');
  const { stretchX, stretchY, slant } = drawnOut(trail);
  const drawing = shrunk(ink.drawing(0.5, CONTOUR), DRAWING_SCALE);
  // Strikes of one kind share their drawing, wherever they are aimed.
  const [[x, y], [aimedX, aimedY]] = [strike.hit, hit].map((pose) => striker.tip(stanceOf(pose, look, size)));
  return {
    drawing,
    x: Math.round(aimedX - x) * sideOf(trail),
    y: Math.round(aimedY - y),
    stretchX: stretchX / DRAWING_SCALE,
    stretchY: stretchY / DRAWING_SCALE,
    slant,
  };
}

/** Returns the limb that strikes: the one that moves farthest and ends in front. */
function strikerOf(look: Look, moments: readonly Joints[], size: number): Striker {
  const held = stretchesHeld(look);
  const skin = look.gloves ?? look.skin;
  const shoulder = ({ chest }: Joints): Pt => chest.at(0, 0);
  const forearm = ({ joint, end }: Limb): Piece => [joint, end, look.sleeves.lower];
  const fist = ({ joint, end }: Limb): Piece => [end, lerp(joint, end, 1.4), skin];
  const strikers: readonly Striker[] = [
    {
      isArmed: held.length > 0,
      root: shoulder,
      tip: ({ hand }) => hand.at(held.at(-1)?.to ?? 3, 0),
      pieces: ({ near, hand }) => [
        forearm(near),
        ...(held.length > 0
          ? held.map(({ from, to, color }): Piece => [hand.at(from, 0), hand.at(to, 0), color])
          : [fist(near)]),
      ],
    },
    { root: shoulder, tip: ({ far }) => far.end, pieces: ({ far }) => [forearm(far), fist(far)] },
    {
      isLeg: true,
      root: ({ hips }) => hips.at(0, 0),
      tip: ({ front }) => front.end,
      pieces: ({ front: { joint, end } }) => [
        [joint, end, look.trousers.lower],
        [end, [end[0] + 5 * size, end[1]], look.shoes],
      ],
    },
  ];
  const worth = ({ tip }: Striker): number => {
    const ends = moments.map(tip);
    const flown = ends
      .slice(1)
      .reduce((sum, [x, y], i) => sum + Math.hypot(x - ends[i][0], y - ends[i][1]), 0);
    return flown * Math.max(1, ends[STEPS][0] - moments[STEPS].hips.x);
  };
  return strikers.reduce((best, other) => (worth(other) > worth(best) ? other : best));
}

/** Returns where a point of the striker was when a share of the way was still to go. */
type Way = (point: Pt, left: number) => Pt;

function bows(ink: Ink, striker: Striker, moments: readonly Joints[], isLevel: boolean): void {
  const { root, tip, pieces, isArmed } = striker;
  const body = moments[STEPS];
  const [x, y] = root(body);
  const kind = isArmed ? 'armed' : 'bare';
  const way = isLevel
    ? turning([x, tip(body)[1]], LEVEL.turn[kind], LEVEL.flat, WIDER[kind] * 0.45)
    : turning([x, y], turnOf(striker, moments), 1, WIDER[kind]);
  pieces(body).forEach(([from, to, color], i, all) => {
    // The outer pieces leave a longer smear.
    const far = outOfGround(way, to, 0.45 + (0.55 * (i + 1)) / all.length);
    const dye = tone(color);
    ink.shape(bow(way, from, to, far), dye);
    ink.flat(bow(way, lerp(from, to, 0.62), lerp(from, to, 0.8), far * 0.8), dye.light, 0.8);
  });
}

/** How far a striker turns about its root, in radians. */
function turnOf({ root, tip }: Striker, moments: readonly Joints[]): number {
  const turns = moments.map((moment) => {
    const [[x, y], [rx, ry]] = [tip(moment), root(moment)];
    return Math.atan2(y - ry, x - rx);
  });
  const sum = turns.slice(1).reduce((whole, turn, i) => {
    const step = turn - turns[i];
    return whole + Math.atan2(Math.sin(step), Math.cos(step));
  }, 0);
  return clamp(sum, -MAX_SMEAR_ANGLE, MAX_SMEAR_ANGLE);
}

const turning =
  ([cx, cy]: Pt, turn: number, flat: number, wider: number): Way =>
  ([x, y], left) => {
    const [sin, cos] = [Math.sin(-turn * left), Math.cos(-turn * left)];
    const far = 1 + wider * Math.sin(Math.PI * Math.min(1, left * 1.4));
    const [dx, dy] = [(x - cx) * far, ((y - cy) / flat) * far];
    return [cx + dx * cos - dy * sin, cy + (dx * sin + dy * cos) * flat];
  };

/** Returns how much of the way lies above the ground. */
function outOfGround(way: Way, end: Pt, far: number): number {
  const under = SHARES.findIndex((left) => way(end, left * far)[1] > LOWEST_Y);
  return under < 0 ? far : far * SHARES[Math.max(1, under - 1)];
}

/** Returns a smear that is whole at its front end; farther back only its outer rim is left. */
function bow(way: Way, from: Pt, to: Pt, far: number): Path {
  const inner = lerp(to, from, Math.min(1, MAX_BAND_WIDTH / Math.hypot(to[0] - from[0], to[1] - from[1])));
  const rim = SHARES.map((left) => way(to, left * far));
  const hollow = SHARES.map((left) => way(lerp(inner, to, left ** 1.5), left * far));
  return Path.blob([...rim, ...hollow.reverse()], 0.165);
}

/**
 * Streaks of a straight strike: how far above the arm, how much of the way, and whether in the colour of the outer end.
 */
const STREAKS: readonly (readonly [above: number, share: number, isOuter: boolean])[] = [
  [6.4, 0.86, true],
  [-5.4, 0.7, false],
  [2.6, 1, true],
];

/** Draws the streaks of a straight strike, above and below the arm but never through the body. */
function streaks(ink: Ink, { root, tip, pieces }: Striker, moments: readonly Joints[], size: number): void {
  const body = moments[STEPS];
  const parts = pieces(body);
  const [[sx, sy], [ex, ey], [rx, ry]] = [tip(moments[0]), parts[parts.length - 1][1], root(body)];
  const flown = Math.hypot(ex - sx, ey - sy) || 1;
  const [ux, uy] = [(ex - sx) / flown, (ey - sy) / flown];
  const long = Math.min(flown, Math.hypot(ex - rx, ey - ry));
  const at = (back: number, above: number): Pt => [ex - ux * back + uy * above, ey - uy * back - ux * above];
  for (const [above, share, isOuter] of STREAKS) {
    const [back, off, wide] = [long * share, above * size, 2.6 * size];
    const lens = [
      at(back, off),
      at(back * 0.4, off + wide),
      at(share < 1 ? 5 : -4, off * 0.5),
      at(back * 0.4, off - wide),
    ];
    ink.shape(Path.blob(lens, 0.12), tone(parts[isOuter ? parts.length - 1 : 0][2]));
  }
}
