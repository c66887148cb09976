import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path, type Pt } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';
import type { Trail } from './score';

/** Trails are drawn once and stretched over what they must cover. */
const SHARE = 0.5;
const SIZE = 100 * SHARE;

type Stage = 0 | 1 | 2;

/** The way of a blow through the air: it leads the strike by a frame, stands with it, and thins out. */
export function trailCels(trails: readonly Trail[], look: Look, length: number): Cel[] {
  const cels: Cel[] = [];
  let free = 0;
  for (const { at, kind, box, heavy } of [...trails].sort((a, b) => a.at - b.at)) {
    const [x, y, width, height] = box;
    const grow = heavy ? 1.3 : 1.12;
    const place = {
      layer: 'back',
      x: Math.round(x + width / 2),
      y: Math.round(y + height / 2),
      stretchX: Math.round((Math.max(44, width) / SIZE) * grow * 50) / 50,
      stretchY: Math.round((Math.max(36, height) / SIZE) * grow * 50) / 50,
    } as const;
    const stages: [from: number, hold: number, stage: Stage][] = [
      [at - 1, 1, 0],
      [at, 2, 1],
      [at + 2, 2, 2],
    ];
    for (const [from, hold, stage] of stages) {
      const start = Math.max(free, from);
      const end = Math.min(length, from + hold);
      if (end <= start) continue;
      cels.push({ from: start, hold: end - start, drawing: trailDrawing(kind, stage, look), ...place });
      free = end;
    }
  }
  return cels;
}

const known = new WeakMap<Look, Map<string, Drawing>>();

function trailDrawing(kind: Trail['kind'], stage: Stage, look: Look): Drawing {
  const drawings = known.get(look) ?? new Map<string, Drawing>();
  known.set(look, drawings);
  let drawing = drawings.get(`${kind}${stage}`);
  if (!drawing) {
    const ink = new Ink(0);
    SHAPES[kind](ink, stage, look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent]);
    drawing = shrunk(ink.drawing(), SHARE);
    drawings.set(`${kind}${stage}`, drawing);
  }
  return drawing;
}

type Glow = readonly [core: string, edge: string];

/** A crescent from one angle to another (0 forward, 90 down), thickest towards its end. */
function crescent(ink: Ink, from: number, to: number, stage: Stage, [core, edge]: Glow, flat = 1): void {
  const [start, end] =
    stage === 0
      ? [from, from + (to - from) * 0.62]
      : stage === 1
        ? [from, to]
        : [from + (to - from) * 0.4, to];
  const ring = (share: number, r: number): Pt => {
    const turn = ((start + (end - start) * share) * Math.PI) / 180;
    return [Math.cos(turn) * r, Math.sin(turn) * r * flat];
  };
  const moon = (outer: number, thick: number): Path => {
    const points: Pt[] = [];
    for (let i = 0; i <= 8; i++) points.push(ring(i / 8, outer));
    for (let i = 8; i >= 0; i--) {
      const share = i / 8;
      points.push(
        ring(share, outer - thick * (0.06 + 0.94 * Math.sin(Math.PI * Math.min(1, share * 0.8 + 0.12)))),
      );
    }
    return Path.blob(points, 0.13);
  };
  const thin = stage === 2 ? 0.4 : 1;
  ink.flat(moon(50, 30 * thin), edge, stage === 2 ? 0.6 : 0.92);
  ink.flat(moon(49, 20 * thin), mix(edge, core, 0.6), 0.95);
  ink.flat(moon(48, 9 * thin), core);
}

const SHAPES: Readonly<Record<Trail['kind'], (ink: Ink, stage: Stage, glow: Glow) => void>> = {
  down: (ink, stage, glow) => crescent(ink, -128, 52, stage, glow),
  up: (ink, stage, glow) => crescent(ink, 118, -74, stage, glow),
  across: (ink, stage, glow) => crescent(ink, -160, 40, stage, glow, 0.72),
  round: (ink, stage, glow) => crescent(ink, -200, 130, stage, glow, 0.7),
  thrust: (ink, stage, [core, edge]) => {
    const [from, to] = [
      [-50, 18],
      [-44, 52],
      [-6, 54],
    ][stage];
    const wide = [9, 17, 6][stage];
    const lens = (share: number): Path =>
      Path.blob(
        [
          [from, 0],
          [from + (to - from) * 0.55, -wide * share],
          [to * (0.86 + share * 0.14), 0],
          [from + (to - from) * 0.55, wide * share],
        ],
        0.1,
      );
    ink.flat(lens(1.5), edge, stage === 2 ? 0.55 : 0.9);
    ink.flat(lens(0.9), mix(edge, core, 0.65), 0.95);
    ink.flat(lens(0.42), core);
    for (const y of [-26, 24])
      ink.line(
        Path.stroke([
          [from + 12, y],
          [to - 16, y * 0.86],
        ]),
        edge,
        2.6,
        stage === 1 ? 0.8 : 0.35,
      );
  },
  burst: (ink, stage, [core, edge]) => {
    const size = [0.55, 1, 1.12][stage];
    const star = (share: number, inner: number): Path => {
      const points: Pt[] = [];
      for (let i = 0; i < 18; i++) {
        const turn = (i * 20 * Math.PI) / 180;
        const r = (i % 2 ? inner : 50 * (0.8 + ((i * 7) % 5) / 20)) * share * size;
        points.push([Math.cos(turn) * r, Math.sin(turn) * r]);
      }
      return Path.polygon(points);
    };
    if (stage === 2) {
      ink.line(Path.circle(0, 0, 46, 46), edge, 5, 0.55);
      return;
    }
    ink.flat(star(1, 31), edge, 0.92);
    ink.flat(star(0.76, 34), mix(edge, core, 0.65));
    ink.flat(star(0.5, 36), core);
  },
};
