import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path, type Pt } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';
import type { Trail } from './score';

/** Trails are drawn once and stretched over what they must cover. */
const SHARE = 1.25;
const SIZE = 100 * SHARE;

/** One thrust does not fill a box as high as this; many do. */
const TALL = 85;

type Stage = 0 | 1 | 2;
type Kind = Trail['kind'] | 'flurry';

/** The way of a blow through the air: it leads the strike by a frame, stands with it, and thins out. */
export function trailCels(trails: readonly Trail[], look: Look, length: number): Cel[] {
  const cels: Cel[] = [];
  let free = 0;
  for (const { at, kind: dealt, box, heavy } of [...trails].sort((a, b) => a.at - b.at)) {
    const [x, y, width, height] = box;
    const kind = dealt === 'thrust' && height > TALL ? 'flurry' : dealt;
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

function trailDrawing(kind: Kind, stage: Stage, look: Look): Drawing {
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

const SHAPES: Readonly<Record<Kind, (ink: Ink, stage: Stage, glow: Glow) => void>> = {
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
    const wide = [6, 10, 4][stage];
    // One long needle, and the wind of it above and below.
    for (const [y, share, late] of [
      [-25, 0.42, 16],
      [24, 0.36, 24],
      [0, 1, 0],
    ]) {
      const lens = (thick: number): Path => {
        const middle = from + late + (to - from - late) * 0.62;
        return Path.blob(
          [
            [from + late, y],
            [middle, y - wide * share * thick],
            [to - late * 0.7, y * 0.9],
            [middle, y + wide * share * thick],
          ],
          0.1,
        );
      };
      ink.flat(lens(1.5), edge, stage === 2 ? 0.5 : 0.85);
      ink.flat(lens(0.8), core, stage === 2 ? 0.8 : 1);
    }
  },
  flurry: (ink, stage, [core, edge]) => {
    for (let i = 0; i < 9; i++) {
      if (stage === 2 && i % 2) continue;
      const y = -46 + ((i * 5) % 9) * 11.5;
      const far = (stage === 0 ? 26 : 50) - ((i * 7) % 4) * 5;
      const near = stage === 2 ? far - 34 : -34 + ((i * 3) % 5) * 8;
      const needle = (thick: number): Path =>
        Path.blob(
          [
            [near, 14 + (y - 14) * 0.45],
            [far - 16, y * 0.92 - thick],
            [far, y],
            [far - 16, y * 0.92 + thick],
          ],
          0.08,
        );
      ink.flat(needle(stage === 2 ? 1.6 : 3), edge, 0.85);
      ink.flat(needle(stage === 2 ? 0.7 : 1.5), core);
    }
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
