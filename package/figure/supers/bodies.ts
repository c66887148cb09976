import { clamp } from '../../../src/engine/clamp';
import { Dice } from '../../art/Dice';
import { polar } from '../../art/forms';
import { type Ink, mix, Path, type Pt, type Tone, tone } from '../../art/Ink';
import type { Dyes } from './dyes';
import { sway } from './Field';
import { alongSpine, beside, girth, type Limb, lengthOf, thinner } from './limbs';
import type { Piece } from './pieces';

export type Body = 'scales' | 'beads' | 'swarm' | 'lumps' | 'smoke' | 'flow' | 'light' | 'forks';

interface Brush {
  readonly dyes: Dyes;
  readonly far: boolean;
  readonly step: number;
  readonly piece: Piece;
  /** A `single` limb is drawn as one piece instead of a row of pieces. */
  readonly whole: boolean;
}

type Paint = (ink: Ink, limbs: readonly Limb[], brush: Brush) => void;

export const BODIES: Readonly<Record<Body, Paint>> = {
  /** Leaves, stones, birds: every piece is seen, and all point the same way. */
  scales: (ink, limbs, { dyes, far, step, piece, whole }) => {
    const ground = far ? dyes.deep : mix(dyes.deep, dyes.accent, 0.3);
    const own = far
      ? { ...dyes, accent: mix(dyes.accent, dyes.deep, 0.5), edge: mix(dyes.edge, dyes.deep, 0.5) }
      : dyes;
    const skinned = whole ? [] : limbs.filter(({ smooth }) => smooth);
    if (skinned.length > 0)
      ink.shape(
        skinned.map((limb) => thinner(limb, 1)),
        tone(mix(dyes.core, dyes.edge, far ? 0.7 : 0.25), 0.7),
        { line: 1.5, lit: [1.5, -2.5] },
      );
    const masses = limbs.filter((limb) => !skinned.includes(limb) && (!limb.single || !whole));
    if (masses.length > 0)
      ink.shape(
        masses.map((limb) => thinner(limb, 0.86)),
        tone(ground, 0.6),
        { line: 1.4, lit: [2, -4] },
      );
    limbs.forEach((limb, seed) => {
      if (skinned.includes(limb)) return;
      if (limb.single && whole) {
        const { at, turn } = alongSpine(limb, 0.5);
        piece(ink, ...at, lengthOf(limb), turn, own, seed);
        return;
      }
      cover(ink, limb, seed, { dyes: own, step, piece });
    });
  },
  /** Pieces in a row, like beads on a string, each as big as there is room for. */
  beads: (ink, limbs, { dyes, far, step, piece }) => {
    const own = far
      ? { ...dyes, core: mix(dyes.core, dyes.deep, 0.5), edge: mix(dyes.edge, dyes.deep, 0.5) }
      : dyes;
    for (const limb of limbs) {
      const long = lengthOf(limb);
      let seed = 0;
      for (let gone = (step % 3) * 3; gone < long; seed++) {
        const { at, turn, wide } = alongSpine(limb, gone / long);
        const size = Math.max(10, wide * 1.9);
        piece(ink, ...at, size, turn, own, seed);
        gone += size * 0.78;
      }
    }
  },
  /** Pieces that fly about loosely around the limb. */
  swarm: (ink, limbs, { dyes, far, step, piece }) => {
    const own = far ? { ...dyes, edge: mix(dyes.edge, dyes.deep, 0.4) } : dyes;
    for (const [seed, limb] of limbs.entries()) {
      const dice = new Dice(seed * 13 + 7);
      const [long, wide] = [lengthOf(limb), girth(limb)];
      const count = Math.max(3, Math.round((long * (wide + 6)) / 150));
      for (let i = 0; i < count; i++) {
        const here = alongSpine(limb, (i + dice.between(0.2, 0.8) + (step % 3) * 0.3) / (count + 0.6));
        const aside = (here.wide + 3) * dice.between(-1, 1);
        const spot = beside(here, aside);
        piece(ink, ...spot, dice.between(11, 17), here.turn + dice.between(-0.6, 0.6), own, i + step);
      }
    }
  },
  lumps: rolling(heap),
  /** Like `lumps`, with ragged tongues on the upper side. */
  smoke: rolling((limb, i, step) =>
    limb.smooth || limb.single ? heap(limb, i, step) : [...heap(limb, i, step), ...tongues(limb, 0.8, step)],
  ),
  /** Water and wind: one skin, streaks that run along below it, and foam where it breaks. */
  flow: (ink, limbs, { dyes, far, step }) => {
    // Water keeps one colour, whatever the fighter wears.
    const depth = mix(dyes.edge, '#10285a', 0.62);
    const [calm, broken] = [limbs.filter(({ crest }) => !crest), limbs.filter(({ crest }) => crest)];
    model(ink, calm, tone(mix(dyes.edge, depth, far ? 0.85 : 0.3), 0.7), (limb) => [thinner(limb, 1)]);
    for (const limb of calm) {
      const wide = girth(limb);
      if (far || wide < 4 || lengthOf(limb) < wide * 3) continue;
      const { turn } = alongSpine(limb, 0.5);
      const up = Math.cos(turn + 0.5) > 0 ? -1 : 1;
      for (const [side, from, to, thick, color] of STREAKS.slice(0, wide < 16 ? 3 : 5)) {
        const points: Pt[] = [];
        const widths: number[] = [];
        for (let i = 0; i <= 6; i++) {
          const here = alongSpine(limb, from + ((to - from) * i) / 6);
          const aside = up * side + sway(step, i * 1.1) * 0.05;
          points.push(beside(here, here.wide * aside));
          widths.push(Math.max(0.2, here.wide * thick * Math.sin((Math.PI * (i + 0.2)) / 6.4)));
        }
        ink.flat(
          Path.band(points, widths, false),
          color === 'light' ? dyes.core : mix(dyes.edge, depth, 0.75),
        );
      }
    }
    model(ink, broken, tone(mix(dyes.core, dyes.edge, far ? 0.6 : 0.08), 0.7), (limb, i) =>
      heap(limb, i, step),
    );
  },
  /** A storm cloud that is lit only by its own lightning. */
  forks: (ink, limbs, { dyes, far, step }) => {
    const masses = limbs.filter(({ single }) => !single);
    const storm = tone(mix(mix(dyes.deep, '#3a3570', 0.6), dyes.edge, far ? 0.05 : 0.2), 0.6);
    model(ink, masses, storm, (limb, i) => heap(limb, i, step));
    const jagged = (limb: Limb, side: number, seed: number): Path => {
      const dice = new Dice(seed);
      const count = Math.max(3, Math.round(lengthOf(limb) / 11));
      return Path.open(
        Array.from({ length: count + 1 }, (_, i): Pt => {
          const here = alongSpine(limb, i / count);
          const off = here.wide * side + dice.between(-0.4, 0.4) * Math.max(4, here.wide * 0.9);
          return beside(here, off);
        }),
      );
    };
    const forks = limbs.flatMap((limb, i) =>
      (limb.single || girth(limb) < 12 ? [0] : far ? [-0.8] : [-0.85, 0.3]).map((side) => ({
        path: jagged(limb, side, Math.round(i * 31 + step * 7 + side * 5 + 11)),
        wide: clamp(girth(limb) * (limb.single ? 1.2 : 0.3), 2.6, 8),
      })),
    );
    for (const { path, wide } of forks) ink.line(path, dyes.deep, wide + 3);
    for (const { path, wide } of forks) ink.line(path, dyes.edge, wide);
    for (const { path, wide } of forks) ink.line(path, dyes.core, wide * (far ? 0.25 : 0.46));
  },
  /** Fire and power: no outline, the hottest part in the middle, and tongues that rise from it. */
  light: (ink, limbs, { dyes, far, step }) => {
    const colors = [mix(dyes.edge, dyes.deep, 0.5), dyes.edge, mix(dyes.edge, dyes.core, 0.6), dyes.core];
    for (const [layer, color] of colors.slice(0, far ? 2 : 4).entries()) {
      const share = [1, 0.78, 0.5, 0.24][layer];
      for (const limb of limbs) {
        const licks = limb.single || layer === 3 ? [] : tongues(limb, share, step);
        ink.flat(joined([thinner(limb, share), ...licks]), color);
      }
    }
  },
};

/** Covers a limb with pieces from side to side, without gaps. */
function cover(
  ink: Ink,
  limb: Limb,
  seed: number,
  { dyes, step, piece }: Pick<Brush, 'dyes' | 'step' | 'piece'>,
): void {
  const [long, wide] = [lengthOf(limb), girth(limb)];
  const dice = new Dice(seed * 17 + 5);
  const size = clamp(wide * 2, 13, 40);
  const count = Math.ceil((long / (size * 0.42)) * clamp((wide * 1.7) / size, 1, 1.7));
  for (let i = 0; i <= count; i++) {
    const here = alongSpine(limb, (i + (step % 3) / 3) / (count + 1));
    const aside = here.wide * [-0.7, 0.62, -0.1, 0.3, -0.4][i % 5] * dice.between(0.8, 1.25);
    const each =
      size * dice.between(0.7, 1.1) * (i % 5 === 2 ? 1.4 : 1) * Math.min(1, 0.45 + here.wide / wide);
    const spot = beside(here, aside);
    piece(ink, ...spot, each, here.turn + dice.between(-0.45, 0.45), dyes, i + seed);
  }
}

/** Steam and dust: heaps that share one outline, with a curl where they roll. */
function rolling(skin: (limb: Limb, i: number, step: number) => Path[]): Paint {
  return (ink, limbs, { dyes, far, step }) => {
    const white = tone(mix(dyes.core, dyes.edge, far ? 0.75 : 0.1), far ? 0.8 : 0.62);
    model(ink, limbs, white, (limb, i) => skin(limb, i, step));
    if (far) return;
    for (const [i, limb] of limbs.entries()) {
      const wide = girth(limb);
      if (limb.smooth || wide < 13) continue;
      const count = Math.round(lengthOf(limb) / (wide * 1.5));
      for (let k = 0; k < count; k++) {
        const here = alongSpine(limb, (k + 0.6 + (step % 3) * 0.12) / (count + 0.2));
        const r = here.wide * 0.34;
        const [x, y] = beside(here, here.wide * [0.3, -0.35][(i + k) % 2]);
        const curl = [0, 1, 2, 3, 4, 5].map((turn) => polar(r * (1 - turn * 0.13), turn * 0.9 - 2.6, x, y));
        ink.stroke(curl, white.shade, 2.6);
      }
    }
  };
}

/** Returns tongues on the upper side of a limb, bent back against its direction. */
function tongues(limb: Limb, size: number, step: number): Path[] {
  const count = Math.max(3, Math.ceil(lengthOf(limb) / (girth(limb) * 0.9 + 4)));
  return Array.from({ length: count }, (_, i) => {
    const { at, turn, wide } = alongSpine(limb, (i + 0.6 + (step % 3) * 0.25) / (count + 0.6));
    const out = turn + (Math.cos(turn) >= 0 ? -1 : 1) * (Math.PI / 2);
    const back = turn + Math.PI;
    const long = wide * size * (1.1 + sway(step, i * 1.9) * 0.4);
    const root = polar(wide * size * 0.6, out, ...at);
    const middle = polar(long * 0.3, back, ...polar(long * 0.6, out, ...root));
    const tip = polar(long * 0.95, back, ...polar(long * 0.8, out, ...root));
    return Path.band(
      [root, middle, tip],
      [0.4, 0.26, 0.01].map((fat) => fat * wide * size),
    );
  });
}

/**
 * Streaks in flowing water: how far towards the light, from where to where along the limb, how broad, and in which
 * colour.
 */
const STREAKS = [
  [0.62, 0.12, 0.9, 0.1, 'light'],
  [0.3, 0.34, 0.78, 0.05, 'light'],
  [-0.3, 0.3, 0.94, 0.07, 'dark'],
  [0, 0.14, 0.66, 0.05, 'dark'],
  [-0.62, 0.4, 0.86, 0.05, 'dark'],
] as const;

/** Draws each limb on top of those before it, lit by itself and with the heaviest line on its dark side. */
function model(
  ink: Ink,
  limbs: readonly Limb[],
  paint: Tone,
  skin: (limb: Limb, i: number) => readonly Path[],
): void {
  if (limbs.length === 0) return;
  // The lines are paler than those of the fighters, who stand in front.
  const color = { ...paint, line: mix(paint.line, paint.base, 0.28) };
  ink.line(joined(limbs.flatMap(skin)), color.line, 3);
  for (const [i, limb] of limbs.entries()) {
    const wide = girth(limb);
    const heavy = Math.min(1.6, wide * 0.1);
    const below = { ...limb, spine: limb.spine.map(([x, y]): Pt => [x - heavy * 0.9, y + heavy * 1.2]) };
    ink.flat(joined(skin(below, i)), color.line);
    ink.shape(skin(limb, i), color, { line: 0, lit: [wide * 0.2, -wide * 0.36] });
  }
}

const joined = (paths: readonly Path[]): Path =>
  new Path(
    paths.map(({ d }) => d).join(''),
    paths.flatMap(({ hull }) => hull),
  );

/** Returns a limb as a row of balls, which roll. */
function heap(limb: Limb, seed: number, step: number): Path[] {
  if (limb.smooth) return [thinner(limb, 1)];
  // A drop of steam is a ball with a small one behind it.
  if (limb.single && girth(limb) < 6) {
    const [[tx, ty], [hx, hy]] = [alongSpine(limb, 0.5).at, alongSpine(limb, 0.9).at];
    return [Path.circle(hx, hy, 6.4), Path.circle(tx, ty, 3.6)];
  }
  const dice = new Dice(seed * 7 + 3);
  const long = lengthOf(limb);
  const balls: Path[] = [];
  for (let gone = 0; gone < long; ) {
    const here = alongSpine(limb, gone / long);
    const r =
      Math.max(3, here.wide * dice.between(0.82, 1.16)) * (1 + (((step + balls.length) % 3) - 1) * 0.05);
    const spot = beside(here, dice.between(-0.3, 0.3) * here.wide);
    balls.push(Path.circle(...spot, r, r * 0.94));
    gone += r * 0.9;
  }
  return balls;
}
