import { expect, test } from 'vitest';
import { ASSISTS } from '../../src/assist/index';
import { fighters } from '../../src/content/characters';
import { WIN_LOOP_FRAMES } from '../../src/fighter/FighterLabel';
import { IDLE_POSES } from '../../src/fighter/idlePoses';
import type { Box } from '../../src/fighter/script/FighterTable';
import { Roster } from '../../src/roster/index';
import { look as falol } from '../looks/falol';
import { look as folem } from '../looks/folem';
import { look as pimux } from '../looks/pimux';
import { look as riru2 } from '../looks/riru2';
import { look as siran } from '../looks/siran';
import { look as vilax } from '../looks/vilax';
import { assistBrief, moveBrief } from '../movies/briefs';
import { ACTS } from './acts';
import { guardOf, standOf, strideOf } from './bearing';
import { toeSpace } from './body';
import { BUILDS } from './builds';
import type { Cel, MoveBrief } from './contract';
import { isHidden } from './faceFree';
import { type Look, sizeOf, type Tail } from './Look';
import { moveCels } from './moves';
import { poseAt, strikeOf, timelineOf } from './moveTimeline';
import { distance, type Pose, TIPTOE } from './Pose';
import { FLINCHES, GUARDS, POSES, STRIKES } from './poses';
import { farFrom, reshapeOf } from './reshape';
import { type Limb, solve } from './rig';
import { HangingTail } from './tails';

await Roster.loadAll();

const briefsOf = (id: string): MoveBrief[] =>
  Roster.table(id).forms.flatMap((form, i) => {
    const moves = [...form.moves].sort((a, b) => a.from - b.from);
    return moves.map((move, k) => moveBrief(form, i, move, moves[k + 1]?.from ?? form.length));
  });

/** Returns how much of a box the drawings on a frame cover, in per cent, measured on a grid. */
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
  ['falol', falol],
])('draws every attack of %s over its hit box', (id, look) => {
  const unseen = briefsOf(id).flatMap((brief) => {
    const cels = moveCels(brief, look);
    return brief.hits
      .filter(({ power, from }) => power > 0 && from < brief.length)
      .filter(({ box, from }) => covered(box, cels, from) < 80)
      .map(({ id: hit, from }) => `${brief.label} +${from} ${hit}`);
  });
  expect(unseen).toEqual([]);
});

test.each([
  ['folem', folem],
  ['pimux', pimux],
])('draws %s winding up before a hit', (id, look) => {
  const sudden = briefsOf(id).filter((brief) => {
    const first = Math.min(...brief.hits.map(({ from }) => from));
    if (!/^砍\d$/.test(brief.label) || first < 2) return false;
    const bodies = moveCels(brief, look).filter(({ layer }) => layer === undefined);
    return !bodies.some(({ from }) => from > 0 && from < first);
  });
  expect(sudden.map(({ label }) => label)).toEqual([]);
});

test('keeps the length of all bones in every pose and build', () => {
  const length = ([ax, ay]: Limb['root'], [bx, by]: Limb['root']) => Math.hypot(bx - ax, by - ay);
  const poses = [
    ...Object.values(POSES),
    ...Object.values(GUARDS),
    ...Object.values(FLINCHES).flat(),
    ...Object.values(ACTS).flat(),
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

const LOOKS = await Promise.all(
  Roster.ids.map(async (id) => [id, (await import(`../looks/${id}.ts`)).look as Look] as const),
);

const RUNNERS = LOOKS.filter(([, { bearing }]) => bearing?.gait !== 'skate');

test.each(RUNNERS)('keeps the feet of %s in place on the ground in a run', (id, look) => {
  const brief = briefsOf(id).find(({ label }) => label === '走') as MoveBrief;
  const { length, pace = 0 } = brief;
  const size = sizeOf(look);
  const steps = Array.from({ length }, (_, i) => strideOf(look, i / length, length, pace));
  const ankles = steps.map((pose) => solve(pose, look.build, size));
  for (let i = 1; i < length; i++) {
    for (const foot of ['front', 'back'] as const) {
      if (steps[i][foot][1] !== 0 || steps[i - 1][foot][1] !== 0) continue;
      const [ball, before] = [i, i - 1].map((at) => toeSpace(ankles[at][foot], size * look.build.foot).x);
      expect(Math.abs(ball - before + pace)).toBeLessThan(1);
    }
  }
});

test.each(LOOKS)('draws the guard of %s clearly different from the stand', (_, look) => {
  const [guard, stand] = [guardOf(look), standOf(look)];
  expect(guard.turned !== stand.turned || distance(guard, stand) > 12).toBe(true);
});

test.each([
  ['riru2', riru2],
  ['siran', siran],
  ['vilax', vilax],
])('keeps the cloak of %s behind the body after a lunge', (_, look) => {
  const [lunge, stand] = [STRIKES.thrust.hit, standOf(look)].map((pose) => solve(pose, look.build, 1));
  const cloak = look.parts.find(({ tail }) => tail?.name.startsWith('cloak'))?.tail as Tail;
  const hanging = new HangingTail(cloak, 1, stand);
  const front = Array.from({ length: 40 }, (_, frame) => {
    const [, ...links] = hanging.step(frame % 20 < 8 ? lunge : stand, [0, 0], frame);
    const body = frame % 20 < 8 ? lunge : stand;
    return Math.max(...links.map(([x]) => x - Math.max(body.chest.x, body.hips.x)));
  });
  expect(Math.max(...front)).toBeLessThan(0.5);
});

test('keeps a foot on the ground in every recovery pose', () => {
  const hanging = LOOKS.flatMap(([id, { strikes = {} }]) =>
    Object.entries(strikes)
      .filter(([label]) => !label.startsWith('跳'))
      .flatMap(([label, ofMove]) => [ofMove].flat().map((strike) => [`${id} ${label}`, strike] as const))
      .filter(
        ([, strike]) =>
          typeof strike !== 'string' && Math.max(strike.follow.front[1], strike.follow.back[1]) < -TIPTOE,
      )
      .map(([name]) => name),
  );
  expect(hanging).toEqual([]);
});

const bodiesOf = (brief: MoveBrief, look: Look): Cel[] =>
  moveCels(brief, look).filter(({ layer }) => layer === undefined);

test.each(LOOKS)('draws %s moving in jumps and launches', (id, look) => {
  const still = briefsOf(id).filter(
    (brief) =>
      brief.length > 3 && ['跳', '跳中', '击飞'].includes(brief.label) && bodiesOf(brief, look).length < 2,
  );
  expect(still.map(({ label, form }) => `${label} ${form}`)).toEqual([]);
});

test.each(LOOKS)('keeps %s moving in entrance and victory', (id, look) => {
  const still = briefsOf(id)
    .filter(({ label }) => label === '开场' || label === '胜利')
    .map((brief) => ({ brief, bodies: bodiesOf(brief, look) }))
    .filter(
      ({ brief, bodies }) =>
        Math.max(...bodies.map(({ hold }) => hold)) > 8 ||
        (brief.label === '胜利' &&
          bodies.filter(({ from }) => from >= brief.length - WIN_LOOP_FRAMES).length < 2),
    );
  expect(still.map(({ brief }) => `${brief.label} ${brief.form}`)).toEqual([]);
});

test.each(LOOKS)('keeps %s moving in waiting animations', (_, look) => {
  const still = Object.entries(IDLE_POSES).filter(([label, { length }]) => {
    const brief = { label, form: 0, length, repeat: false, air: false, hits: [], cues: [] };
    return Math.max(...bodiesOf(brief, look).map(({ hold }) => hold)) > length / 2;
  });
  expect(still).toEqual([]);
});

test('gives characters of one family different waiting animations', () => {
  const ways = LOOKS.map(([id, { bearing }]) => {
    const [family] = fighters[id as keyof typeof fighters].name.split('·');
    return `${family} ${bearing?.leisure}`;
  });
  expect(ways.filter((way, i) => ways.indexOf(way) !== i)).toEqual([]);
});

test('shows the face in every recovery pose', () => {
  const hidden = LOOKS.flatMap(([id, look]) =>
    Object.entries(look.strikes ?? {})
      .filter(([, ofMove]) =>
        [ofMove].flat().some((strike) => isHidden(strikeOf(look, strike).follow, look, true)),
      )
      .map(([label]) => `${id} ${label}`),
  );
  expect(hidden).toEqual([]);
});

test.each(Object.values(ASSISTS))('shows the face of $id during an assist', async (table) => {
  const { look }: { look: Look } = await import(`../looks/${table.id}.ts`);
  const brief = assistBrief(table);
  const { keys } = timelineOf(brief, look);
  const poses = Array.from({ length: brief.length }, (_, i) => poseAt(keys, i, brief.length, false));
  expect(poses.filter((pose) => isHidden(pose, look, true)).length).toBeLessThan(brief.length / 10);
});

test.each([
  ['reze', '跳招3'],
  ['turu', '跳招3'],
  ['pefal', '跳招3'],
])('draws the feet of %s on the ground at the start and the end of %s', (id, label) => {
  const brief = briefsOf(id).find((move) => move.label === label) as MoveBrief;
  const look = LOOKS.find(([other]) => other === id)?.[1] as Look;
  const soles = bodiesOf(brief, look).map(
    ({ drawing, y = 0, stretchY = 1 }) => y + (drawing.y + drawing.height) * stretchY,
  );
  expect([soles[0], soles.at(-1)].map((sole) => (sole as number) > -1)).toEqual([true, true]);
});

test.each([
  ['folem', folem],
  ['pimux', pimux],
  ['vilax', vilax],
])('keeps %s moving until the end of a recovery', (id, look) => {
  const brief = briefsOf(id).find(({ label }) => label === '砍3') as MoveBrief;
  const last = bodiesOf(brief, look).filter(({ from }) => from >= brief.length - 8);
  expect(Math.max(...last.map(({ hold }) => hold))).toBeLessThan(3);
});

test('keeps the feet in place when a drawing is bent to follow the body', () => {
  const stance = (pose: Pose) => ({ pose, joints: solve(pose, BUILDS.lean, 1) });
  const stand = stance(POSES.stand);
  const bowed = stance({ ...POSES.stand, hip: [2, -27], lean: 16 });
  const { x, y, turn, slant } = reshapeOf(stand, bowed);
  expect([x, y, turn]).toEqual([0, 0, 0]);
  expect(slant).toBeGreaterThan(0.04);
  expect(farFrom(stand, bowed)).toBeLessThan(distance(stand.pose, bowed.pose));
});

test('draws a move the same every time', () => {
  const brief = briefsOf('folem').find(({ hits }) => hits.length > 0) as MoveBrief;
  expect(moveCels(brief, { ...folem })).toEqual(moveCels(brief, { ...folem }));
});
