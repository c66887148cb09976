import { expect, test } from 'vitest';
import type { Box } from '../../src/fighter/script/FighterTable';
import { ROSTER } from '../../src/roster';
import { look as folem } from '../looks/folem';
import { look as pimux } from '../looks/pimux';
import { moveBrief } from '../movies/briefs';
import { BUILDS } from './builds';
import type { Cel, MoveBrief } from './contract';
import { moveCels } from './moves';
import { POSES, STRIKES } from './poses';
import { type Limb, solve } from './rig';

const briefsOf = (id: string): MoveBrief[] =>
  ROSTER[id].forms.flatMap((form, i) => {
    const moves = [...form.moves].sort((a, b) => a.from - b.from);
    return moves.map((move, k) => moveBrief(form, i, move, moves[k + 1]?.from ?? form.length));
  });

/** How much of a box lies under what is seen on a frame, measured on a grid. */
function covered([x, y, width, height]: Box, cels: readonly Cel[], frame: number): number {
  const seen = cels
    .filter(({ from, hold }) => from <= frame && frame < from + hold)
    .map(({ drawing: d, x: dx = 0, y: dy = 0, stretchX = 1, stretchY = 1 }) => [
      dx + d.x * stretchX,
      dy + d.y * stretchY,
      dx + (d.x + d.width) * stretchX,
      dy + (d.y + d.height) * stretchY,
    ]);
  const grid = Array.from({ length: 100 }, (_, i) => [
    x + (((i % 10) + 0.5) / 10) * width,
    y + ((Math.floor(i / 10) + 0.5) / 10) * height,
  ]);
  const isSeen = ([px, py]: number[]) =>
    seen.some(([l, t, r, b]) => px >= l && px <= r && py >= t && py <= b);
  return grid.filter(isSeen).length;
}

test.each([
  ['folem', folem],
  ['pimux', pimux],
])('whoever is hit by %s has seen the blow', (id, look) => {
  const unseen = briefsOf(id).flatMap((brief) => {
    const cels = moveCels(brief, look);
    return brief.hits
      .filter(({ power, from }) => power > 0 && from < brief.length)
      .filter(({ box, from }) => covered(box, cels, from) < 80)
      .map(({ id: hit, from }) => `${brief.label} +${from} ${hit}`);
  });
  expect(unseen).toEqual([]);
});

test('no pose stretches a bone, whatever the build', () => {
  const length = ([ax, ay]: Limb['root'], [bx, by]: Limb['root']) => Math.hypot(bx - ax, by - ay);
  const poses = [
    ...Object.values(POSES),
    ...Object.values(STRIKES).flatMap(({ coil, hit, follow }) => [coil, hit, follow]),
  ];
  for (const build of Object.values(BUILDS)) {
    const bones = poses.map((pose) => {
      const { near, far, front, back } = solve(pose, build, 1);
      return [near, far, front, back].flatMap(({ root, joint, end }) => [
        length(root, joint),
        length(joint, end),
      ]);
    });
    for (const lengths of bones) expect(lengths.map(Math.round)).toEqual(bones[0].map(Math.round));
  }
});

test('a move is drawn the same every time', () => {
  const brief = briefsOf('folem').find(({ hits }) => hits.length > 0) as MoveBrief;
  expect(moveCels(brief, { ...folem })).toEqual(moveCels(brief, { ...folem }));
});
