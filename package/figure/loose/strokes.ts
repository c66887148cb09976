import { Dice } from '../../art/Dice';
import { needle, polar, TURN } from '../../art/forms';
import { mix, Path, type Pt } from '../../art/Ink';
import { brokenRing, cut, splinter, star } from '../../effects/shapes';
import { drawBody } from '../body';
import { sizeOf } from '../Look';
import { STRIKES } from '../poses';
import { bodyAtRest } from '../stance';
import { type Draw, GROUND } from './Life';

export const slashes: Draw = (ink, { step, fade, core, edge }) => {
  const angles = [-0.62, 0.72, -1.5, 0.08, 1.12, -0.3];
  for (let back = 2; back >= 0; back--) {
    const i = step - back;
    if (i < 0) continue;
    const fresh = back === 0 ? 1 : 0.45 / back;
    const [x, y] = polar(7, i * 2.2);
    const bend = i % 2 ? 12 : -12;
    ink.flat(cut(x, y, angles[i], 100, 15 * fresh * (1 - fade * 0.3), bend), edge, back ? 0.7 : 1);
    ink.flat(cut(x, y, angles[i], 94, 8 * fresh, bend), core);
  }
  for (let i = 0; i < 5; i++)
    ink.flat(
      splinter(...polar(26 + ((i * 7) % 4) * 6, step * 1.3 + i * 1.26), 3.4, i + step),
      i % 2 ? core : edge,
    );
};

export const burst: Draw = (ink, { step, fade, core, edge }) => {
  if (fade > 0.5) {
    for (const path of brokenRing(44, 7 * (1.1 - fade), 5, fade)) ink.flat(path, edge);
    return;
  }
  const size = [0.86, 1, 0.94, 1.02][step % 4];
  const dice = new Dice(3 + step);
  // The middle stays open, so that the target is seen.
  const rays = Array.from({ length: 13 }, (_, i) => {
    const turn = ((i + dice.between(-0.25, 0.25)) / 13) * TURN;
    return { turn, far: 50 * size * (i % 2 ? 0.98 : 0.66) * dice.between(0.86, 1) };
  });
  for (const [share, color] of [
    [1, mix(edge, '#1a0a3a', 0.25)],
    [0.72, edge],
    [0.38, core],
  ] as const) {
    for (const { turn, far } of rays) {
      ink.flat(needle(polar(far * (0.9 + share * 0.1), turn), polar(17 * size, turn), 5.4 * share), color);
    }
  }
  for (const path of brokenRing(30 * size, 2.2 * (1 - fade), step + 5, 0.5)) ink.flat(path, core, 0.8);
  ink.flat(star({ count: 9, seed: step, length: 13 * size * (1 - fade), heart: 0.34 }), core);
};

export const wave: Draw = (ink, { step, fade, core, edge }) => {
  const pulse = 1 + (step % 2) * 0.04;
  for (const [wide, color, r] of [
    [40, edge, 48],
    [25, mix(edge, core, 0.6), 47],
    [11, core, 46],
  ] as const) {
    const back = wide * (1 - fade * 0.6);
    const points: Pt[] = [];
    for (let i = 0; i <= 8; i++) points.push(polar(r * pulse, -1.56 + i * 0.39));
    for (let i = 8; i >= 0; i--) {
      const [x, y] = polar(r * pulse, -1.56 + i * 0.39);
      points.push([x - back * Math.sin((Math.PI * i) / 8), y * 0.98]);
    }
    ink.flat(Path.blob(points, 0.12), color, 0.95);
  }
  for (const [y, from] of [
    [-26, -20],
    [-6, -46],
    [12, -36],
    [30, -16],
  ]) {
    ink.flat(needle([from - 4 + (step % 3) * 4, y], [22, y * 0.8], 2.4 * (1 - fade)), core, 0.85);
  }
};

/** Rings of sound or wind that run outwards. */
export const ring: Draw = (ink, { step, fade, core, edge }) => {
  for (const [r, wide] of [
    [46, 9],
    [33, 7],
    [20, 5],
  ]) {
    const far = r + (step % 3) * 2;
    for (const path of brokenRing(far, wide * (1 - fade * 0.7), r, 0.1 + fade * 0.7))
      ink.flat(path, edge, 0.9);
    for (const path of brokenRing(far, wide * 0.4 * (1 - fade), r, 0.2 + fade * 0.7)) ink.flat(path, core);
  }
};

/** A copy of the fighter that attacks, too. */
export const clone: Draw = (ink, { step, fade, edge, look }) => {
  const { hit: pose } = Object.values(STRIKES)[step % 6];
  const size = sizeOf(look);
  const body = drawBody({ ...bodyAtRest(pose, look, size, [-1, 0]), hands: ['fist', 'fist'] });
  ink.flat(Path.circle(0, GROUND, 34, 4), edge, 0.5);
  ink.raw(
    `<g opacity="${(0.9 - fade * 0.5).toFixed(2)}" transform="translate(-8 ${GROUND})">${body.svg}</g>`,
    [
      [-8 + body.x, GROUND + body.y],
      [-8 + body.x + body.width, GROUND + body.y + body.height],
    ],
  );
};
