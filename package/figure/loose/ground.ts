import { Path, type Pt, tone } from '../../art/Ink';
import { bolt } from '../../effects/shapes';
import type { Limb } from '../supers/limbs';
import { paint } from '../supers/matter';
import { debris } from './debris';
import { type Draw, GROUND } from './Life';

/** Slabs that jump out of the ground and leave debris, or a single rock in flight. */
export const rock: Draw = (ink, life) => {
  const { step, fade, core } = life;
  if (!life.grounded) {
    const turn = step * 0.7;
    const ring = [42, 36, 45, 34, 40, 44, 35].map(
      (r, i): Pt => [r * Math.cos(turn + i * 0.9), r * Math.sin(turn + i * 0.9)],
    );
    ink.shape(Path.polygon(ring), tone('#b3a79c'), { line: 2.2, lit: [6, -6] });
    return;
  }
  if (fade < 0.4) {
    const jolt = [0, -3, 1][step % 3];
    for (const [x, top, wide, shade] of [
      [-24, -10, 15, '#8a7f7c'],
      [24, -18, 16, '#968a85'],
      [0, -44, 20, '#b3a79c'],
    ] as const) {
      const slab: Pt[] = [
        [x - wide, GROUND],
        [x - wide * 0.86, top + 22 + jolt],
        [x - wide * 0.3, top + jolt],
        [x + wide * 0.6, top + 8 + jolt],
        [x + wide, top + 30 + jolt],
        [x + wide * 0.9, GROUND],
      ];
      ink.shape(Path.polygon(slab), tone(shade), { line: 1.7, lit: [4, -3] });
      ink.line(
        Path.open([
          [x - wide * 0.2, top + 10],
          [x + wide * 0.1, top + 26],
          [x - wide * 0.3, top + 44],
        ]),
        '#5c5260',
        1.3,
      );
    }
    ink.line(
      Path.open([
        [-7, -34],
        [6, -38],
      ]),
      core,
      2,
    );
  }
  debris(ink, '#a3968c', life, 9, [0, 14]);
};

export const crack: Draw = (ink, life) => {
  const { step, fade, core } = life;
  for (let i = 0; i < 7; i++) {
    const x = -42 + i * 14;
    const high = (22 + i * 9 + ((i + step) % 3) * 5) * (1 - fade);
    const spike: Pt[] = [
      [x - 8, GROUND],
      [x - 3, GROUND - high * 0.6],
      [x + 6, GROUND - high],
      [x + 8, GROUND - high * 0.4],
      [x + 10, GROUND],
    ];
    ink.shape(Path.polygon(spike), tone(i % 2 ? '#a89c92' : '#8f8480'), { line: 1.5, lit: [2.4, -2] });
  }
  ink.flat(bolt([-48, GROUND], [48, GROUND - 2], 4 * (1 - fade), 11), core);
  debris(ink, '#b3a79c', life, 6, [14, 8]);
};

/**
 * Depth, place and radius of each ball in a cloud. On the ground the balls lie on each other, in flight the largest is
 * in front.
 */
const HEAPS = {
  grounded: [
    ['far', -30, 8, 15],
    ['far', 30, 4, 15],
    ['far', 3, -32, 13],
    ['near', 2, -20, 17],
    ['near', -15, -2, 18],
    ['near', 17, 0, 17],
    ['near', -28, 28, 15],
    ['near', 29, 29, 14],
    ['near', 0, 26, 17],
  ],
  flying: [
    ['far', -18, 17, 11],
    ['far', 2, 18, 15],
    ['near', -40, -5, 7],
    ['near', -26, -3, 11],
    ['near', -7, -6, 18],
    ['near', 18, 0, 25],
  ],
} as const;

/** Smoke, dust or cotton, painted as in a super move. It spreads and rises while it fades. */
const rolling =
  (element: 'smoke' | 'dust' | 'cotton'): Draw =>
  (ink, { step, fade, grounded, core, edge, look }) => {
    const limbs = HEAPS[grounded ? 'grounded' : 'flying'].map(([depth, x, y, r]): Limb => {
      const [px, py, size] = [x * (1 + fade * 0.4), y - fade * 14, r * (1 - fade * 0.6)];
      const spine: Pt[] = [
        [px - size * 0.5, py + size * 0.15],
        [px + size * 0.4, py - size * 0.1],
      ];
      return { far: depth === 'far', spine, widths: [size * 0.7, size] };
    });
    paint(ink, { ...look, element, glow: [core, edge] }, limbs, step);
  };

export const smoke: Draw = rolling('smoke');

export const dust: Draw = (ink, life) => {
  rolling('dust')(ink, life);
  debris(ink, '#a8927a', life, 6, [0, 30]);
};

export const cotton: Draw = rolling('cotton');
