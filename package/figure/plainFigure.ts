import type { Drawing } from '../art/Drawing';
import { Ink, mix, Path, type Pt, tone } from '../art/Ink';
import type { Cel, ClipBrief, Figure, Look, MoveBrief } from './contract';
import { PORTRAITS } from './contract';

interface Pose {
  /** How far the shoulders stand before the hips. */
  readonly lean: number;
  readonly crouch: number;
  readonly stride: number;
  /** Where the leading hand reaches. */
  readonly hand: Pt;
  /** The strike drawn with it. */
  readonly sweep?: readonly [x: number, y: number, width: number, height: number];
}

const STAND: Pose = { lean: 2, crouch: 0, stride: 9, hand: [17, -36] };
const COIL: Pose = { lean: -8, crouch: 6, stride: 12, hand: [-20, -48] };
const HURT: Pose = { lean: -12, crouch: 3, stride: 10, hand: [-4, -30] };
const AIR: Pose = { lean: 5, crouch: 8, stride: 5, hand: [15, -44] };
const GUARD: Pose = { lean: -3, crouch: 5, stride: 11, hand: [13, -56] };

/** A figure of a few strokes that stands, strikes and falls. */
export function plainFigure(look: Look): Figure {
  return {
    move: (brief) => (DOWN.includes(brief.label) ? [cel(0, brief.length, lying(look))] : poses(brief, look)),
    clip: (brief) => clip(brief, look),
    portrait: (kind) => {
      const { width, height } = PORTRAITS[kind];
      const size = height * 0.4;
      const ink = new Ink(height / 60).flat(
        Path.polygon([
          [0, 0],
          [width, 0],
          [width, height],
          [0, height],
        ]),
        mix(look.cloth, '#000000', 0.5),
      );
      const x = width - size * 1.2;
      ink.shape(Path.circle(x, height * 0.55, size * 0.8, size), tone(look.skin));
      ink.flat(Path.circle(x - size * 0.2, height * 0.3, size * 0.9, size * 0.5), look.hair);
      return { ...ink.drawing(0), x: 0, y: 0, width, height };
    },
  };
}

const DOWN = ['击飞', '击飞_落', '击飞_弹', '击飞_倒'];

const cel = (from: number, hold: number, drawing: Drawing, layer?: Cel['layer']): Cel => ({
  from,
  hold,
  drawing,
  layer,
});

function poses(brief: MoveBrief, look: Look): Cel[] {
  const { label, length, hits } = brief;
  if (hits.length > 0) {
    const strikes = hits
      .filter((hit, i) => hits.findIndex((other) => other.from === hit.from) === i)
      .sort((a, b) => a.from - b.from);
    const cels: Cel[] = [];
    let frame = 0;
    strikes.forEach((hit, i) => {
      const to = Math.min(hit.to, strikes[i + 1]?.from ?? length, length);
      if (hit.from > frame) cels.push(cel(frame, hit.from - frame, body(look, COIL)));
      if (to <= hit.from) return;
      const [x, y, width, height] = hit.box;
      const strike = {
        lean: 9,
        crouch: 5,
        stride: 17,
        hand: [22, y + height / 2],
        sweep: [x, y, width, height],
      } as const;
      cels.push(cel(hit.from, to - hit.from, body(look, strike)));
      frame = to;
    });
    if (length > frame) cels.push(cel(frame, length - frame, body(look, STAND)));
    return cels;
  }
  if (label === '走') {
    return every(length, 4, (i) => body(look, { ...STAND, stride: [12, 3, -8, 3][i % 4], lean: 4 }));
  }
  if (brief.air || label.includes('跳') || label === '落') return [cel(0, length, body(look, AIR))];
  if (label.startsWith('防御')) return [cel(0, length, body(look, GUARD))];
  if (label === '被打' || label === '失败') return [cel(0, length, body(look, HURT))];
  if (label === '瞬步') return [cel(0, length, body(look, { ...STAND, lean: 14, stride: 18 }))];
  return every(length, 5, (i) => body(look, { ...STAND, crouch: i % 2 }));
}

const every = (length: number, hold: number, draw: (i: number) => Drawing): Cel[] =>
  Array.from({ length: Math.ceil(length / hold) }, (_, i) => cel(i * hold, hold, draw(i)));

function body(look: Look, pose: Pose): Drawing {
  const ink = new Ink();
  const size = look.height / 68;
  const thick = { slight: 0.85, lean: 1, sturdy: 1.15, heavy: 1.35 }[look.build] * size;
  const hip: Pt = [0, -30 * size + pose.crouch];
  const neck: Pt = [pose.lean, -52 * size + pose.crouch];
  const limb = (points: Pt[], width: number, color: string) =>
    ink.shape(
      Path.band(
        points,
        points.map(() => width * thick),
      ),
      tone(color),
    );
  const leg = (foot: number) =>
    limb([hip, [foot * 0.6 + 3, -15], [foot, -2]], 3.6, mix(look.cloth, '#101020', 0.4));
  leg(-pose.stride);
  limb([neck, [neck[0] - 9, neck[1] + 12], [neck[0] - 3, neck[1] + 20]], 2.6, look.cloth);
  leg(pose.stride);
  limb([hip, [(hip[0] + neck[0]) / 2, (hip[1] + neck[1]) / 2], neck], 7, look.cloth);
  limb([[hip[0] - 6, hip[1]], hip, [hip[0] + 6, hip[1]]], 1.8, look.accent);
  const head: Pt = [neck[0] + 2, neck[1] - 9 * size];
  ink.shape(Path.circle(head[0] + 1, head[1], 6.4 * size, 7.4 * size), tone(look.skin));
  ink.shape(Path.circle(head[0] - 1.5, head[1] - 3 * size, 7 * size, 5 * size), tone(look.hair));
  const [hx, hy] = pose.hand;
  limb([[neck[0], neck[1] + 3], [(neck[0] + hx) / 2, (neck[1] + hy) / 2 + 4], pose.hand], 2.7, look.cloth);
  if (look.blade > 0) {
    const tip: Pt = pose.sweep
      ? [pose.sweep[0] + pose.sweep[2], hy]
      : [hx + look.blade * 0.4, hy - look.blade * 0.9];
    ink.shape(Path.band([pose.hand, tip], [1.4, 0.5], false), tone('#dfe8f2'));
  }
  if (pose.sweep) {
    const [x, y, width, height] = pose.sweep;
    const arc = (inset: number): Pt[] => [
      [x, y + inset],
      [x + width * 0.75 - inset, y + height * 0.25],
      [x + width - inset, y + height * 0.75],
    ];
    ink.flat(Path.blob([...arc(0), ...arc(height * 0.3).reverse()]), look.accent, 0.8);
  }
  return ink.drawing();
}

function lying(look: Look): Drawing {
  const ink = new Ink();
  ink.shape(
    Path.band(
      [
        [-30, -5],
        [-10, -8],
        [14, -7],
      ],
      [4, 6, 7],
    ),
    tone(look.cloth),
  );
  ink.shape(Path.circle(24, -8, 7), tone(look.skin));
  return ink.drawing();
}

function clip(brief: ClipBrief, look: Look): Cel[] {
  const [x, y, width, height] = brief.hits[0]?.box ?? [-20, -60, 40, 60];
  const burst = brief.labels.find((label) => label.name === 'hit')?.from ?? brief.length;
  return every(brief.length, 2, (i) => {
    const struck = i * 2 >= burst;
    const size = struck ? 1.3 - (i * 2 - burst) * 0.1 : 0.9 + (i % 2) * 0.1;
    const at = Path.circle(x + width / 2, y + height / 2, (width / 2) * size, (height / 2) * size);
    return new Ink().shape(at, tone(look.accent)).drawing();
  });
}
