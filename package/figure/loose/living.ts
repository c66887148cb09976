import { Dice } from '../../art/Dice';
import { along, arc, needle, polar, TURN } from '../../art/forms';
import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { debris } from './debris';
import { type Draw, GROUND } from './Life';

function drawLeaf(
  ink: Ink,
  x: number,
  y: number,
  turn: number,
  length: number,
  color: string,
  vein: string,
): void {
  const at = along(x, y, turn, length);
  ink.shape(
    Path.blob([at(1, 0), at(0.3, 0.42), at(-0.7, 0.2), at(-1, 0), at(-0.6, -0.26), at(0.3, -0.36)], 0.15),
    tone(color),
    { line: 1.2 },
  );
  ink.line(Path.stroke([at(0.8, 0), at(-1.2, 0.06)]), vein, 1, 0.9);
}

/** A whirl of young leaves with sharp edges. */
export const leaf: Draw = (ink, { step, fade, core, edge, look }) => {
  const spin = step * 0.5;
  for (const [r, from] of [
    [44, 0],
    [33, 2.3],
    [40, 4.1],
  ]) {
    ink.flat(arc(r * (1 + fade * 0.1), from + spin, from + spin + 1.7, 5 * (1 - fade), 0, 0, 0.8), edge, 0.8);
    ink.flat(
      arc(r * (1 + fade * 0.1), from + spin + 0.2, from + spin + 1.6, 2 * (1 - fade), 0, 0, 0.8),
      core,
    );
  }
  const dice = new Dice(5);
  for (let i = 0; i < 11; i++) {
    const [x, y] = polar(
      (i % 2 ? 34 : 17) * (1 + fade * 0.25) * dice.between(0.8, 1.1),
      (i / 11) * TURN + spin,
    );
    drawLeaf(
      ink,
      x,
      y * 0.84,
      (i / 11) * TURN + spin + 1.9 + dice.between(-0.4, 0.4),
      (10 - fade * 4) * dice.between(0.8, 1.15),
      i % 3 ? look.accent : mix(look.accent, '#1c6a34', 0.4),
      core,
    );
  }
};

/** Bamboo: pointed canes that shoot out of the ground, or a bundle of them in flight. */
export const cane: Draw = (ink, life) => {
  const { step, fade, grounded, core, edge } = life;
  const shoot = (from: Pt, turn: number, long: number, wide: number, color: string) => {
    const at = along(...from, turn, 1);
    const tip = [at(0, -wide), at(long, -wide), at(long + wide * 2.6, wide), at(0, wide)];
    ink.shape(Path.polygon(tip), tone(color), { line: 1.6, lit: [1.6, -1.6] });
    for (let x = 13; x < long; x += 17) ink.line(Path.open([at(x, -wide), at(x, wide)]), core, 1.8);
  };
  if (!grounded) {
    ink.flat(needle([-50, 2], [10, 0], 7), core, 0.8 - fade * 0.5);
    for (const [y, color] of [
      [-13, '#f0b93c'],
      [12, edge],
      [0, mix(edge, '#1c6a34', 0.4)],
    ] as const)
      shoot([-26 + ((step + y) % 3) * 3, y], y * 0.008, 56, 5, color);
    return;
  }
  const grown = (1 - fade) * [0.94, 1, 0.97][step % 3];
  for (const [x, turn, long] of [
    [-30, -2, 46],
    [30, -1.14, 50],
    [-12, -1.72, 74],
    [14, -1.42, 68],
    [0, -1.58, 52],
  ])
    shoot(
      [x, GROUND],
      turn,
      long * grown,
      5.4,
      x % 4 === 0 ? '#f0b93c' : mix(edge, '#1c6a34', x < 0 ? 0.4 : 0.1),
    );
  if (fade > 0) debris(ink, edge, life, 6, [0, 20]);
};

interface Flight {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly turn: number;
  readonly step: number;
}

/** Draws a bird with a round head, a fanned tail and beating wings. */
function drawBird(ink: Ink, { x, y, size, turn, step }: Flight, core: string, edge: string): void {
  const at = (...points: Pt[]) =>
    points.map(
      ([px, py]): Pt => [
        x + (px * Math.cos(turn) - py * Math.sin(turn)) * size,
        y + (px * Math.sin(turn) + py * Math.cos(turn)) * size,
      ],
    );
  const beat = [-1, -0.2, 0.75][step % 3];
  const line = 1.4 * Math.sqrt(size);
  const wing = (dx: number, reach: number) => {
    const feathers: Pt[] = [
      [14, 0.1],
      [9, 0.8],
      [-12, 1.35],
      [-12, 1.05],
      [-24, 1],
      [-20, 0.72],
      [-31, 0.55],
      [-14, -0.08],
    ];
    return Path.blob(at(...feathers.map(([px, share]): Pt => [px + dx, -2 + share * reach * beat])), 0.07);
  };
  ink.shape(wing(8, 28), tone(mix(edge, '#20283c', 0.35)), { line });
  ink.shape(
    Path.polygon(at([-14, -5], [-44, -11], [-47, -2], [-43, 7], [-14, 4])),
    tone(mix(edge, core, 0.3)),
    { line },
  );
  ink.shape(
    Path.blob(at([33, -9], [24, -14], [10, -10], [-16, -6], [-20, 2], [0, 9], [20, 6], [30, -2]), 0.16),
    tone(edge),
    {
      line,
    },
  );
  ink.shape(Path.polygon(at([31, -9], [40, -5], [31, -4])), tone(mix(edge, '#3a2418', 0.6)), {
    line: line * 0.7,
  });
  ink.flat(Path.circle(...at([27, -8])[0], 1.7 * size), '#1a1a26');
  ink.shape(wing(0, 33), tone(mix(edge, core, 0.45)), { line });
}

/** A single bird in flight, or a circling flock. */
export const bird: Draw = (ink, { step, fade, grounded, core, edge }) => {
  const size = 1 - fade * 0.5;
  if (!grounded) return drawBird(ink, { x: 0, y: 0, size, turn: -0.08, step }, core, edge);
  for (let i = 0; i < 5; i++) {
    const [x, y] = polar(i === 4 ? 0 : 30, i * (Math.PI / 2) + step * 0.24, 0, -4 - fade * 26);
    drawBird(ink, { x, y, size: size * 0.5, turn: -0.5 + i * 0.16, step: step + i }, core, edge);
  }
};
