import { beforeEach, describe, expect, it, test } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import type { SymbolData } from '../foundation/MovieData';
import { BOX_WIDTH } from './boxes';
import { FighterActionState } from './FighterActionState';
import { FighterAttacker } from './FighterAttacker';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';
import { hit } from './script/FighterTable';
import type { AttackerParams } from './script/ScriptOps';
import { clipOf, GROUND, makeFighter, oppose, step, symbol, TestWorld } from './testing/fixture';

let owner: FighterMain;
let target: FighterMain;
beforeEach(() => {
  TestWorld.open();
  owner = makeFighter({ hits: [hit('zh1', 50, 4, 0, 0, 300)] });
  target = makeFighter();
  oppose(owner, target);
});

const WAVE = symbol(
  20,
  [
    { at: [2, 4], mcName: 'zh1atm', x: 10, y: -60, a: 2 },
    { at: [0, 19], mcName: 'feeler', x: 0, y: -40 },
  ],
  [
    ['rise', 0],
    ['burst', 10],
    ['stop', 15],
  ],
);

const gone = new Set<FighterAttacker>();

function spawn(params: AttackerParams | null = null, picture: SymbolData = WAVE): FighterAttacker {
  const clip = clipOf(picture);
  clip.position.set(40, -30);
  const attacker = new FighterAttacker(clip, params);
  attacker.onRemove = (removed) => {
    gone.add(removed);
    removed.destory();
  };
  attacker.setOwner(owner);
  attacker.init();
  return attacker;
}

const frame = (attacker: FighterAttacker) => attacker.mc?.getCurrFrame();

describe('an attack animation is placed', () => {
  const places: [string, AttackerParams | null, number, [x: number, y: number]][] = [
    ['at its place in the movie', null, 300, [40, -30]],
    ['farther ahead by "x"', { x: 20 }, 300, [60, -30]],
    ['at its own height, even with a "y"', { y: 20 }, 300, [40, -30]],
    ['on the target', { x: { moveToTarget: true, offset: 0 } }, 300, [300, -30]],
    ['beyond the target by "offset"', { x: { moveToTarget: true, offset: 25 } }, 300, [325, -30]],
    [
      'at the end of its range when the target is too far away',
      { x: { moveToTarget: true, offset: 0, range: [50, 200] } },
      300,
      [200, -30],
    ],
    [
      'at the start of its range when the target is too close',
      { x: { moveToTarget: true, offset: 0, range: [50, 200] } },
      20,
      [50, -30],
    ],
    [
      'at the start of its range when the target is behind the owner',
      { x: { moveToTarget: true, offset: 0, range: [50, 200] } },
      -90,
      [50, -30],
    ],
    [
      'within its range of heights',
      { y: { moveToTarget: true, offset: -30, range: [0, 250] } },
      300,
      [40, 0],
    ],
  ];
  test.each(places)('%s', (_, params, distance, [dx, dy]) => {
    for (const direct of [1, -1]) {
      owner.direct = direct;
      target.x = owner.x + distance * direct;
      const attacker = spawn(params);
      expect([(attacker.x - owner.x) * direct, attacker.y - owner.y]).toEqual([dx, dy]);
    }
  });
});

test('an attack animation follows the target until stopFollowTarget', () => {
  const attacker = spawn({ x: { followTarget: true, offset: 10, range: [0, 50] }, applyG: false });
  target.x = 900;
  step(attacker);
  expect(attacker.x).toBe(910);
  attacker.getCtrler().stopFollowTarget();
  target.x = 100;
  step(attacker);
  expect(attacker.x).toBe(910);
});

test.each([1, -1])('an attack animation hits on the frames of its hit boxes, with direct %i', (direct) => {
  owner.direct = direct;
  const attacker = spawn({ applyG: false });
  step(attacker);
  expect(attacker.getCurrentHits()).toBeNull();
  step(attacker);
  const [struck] = attacker.getCurrentHits() as HitVO[];
  expect(struck.owner).toBe(owner);
  const { x, y, width } = struck.currentArea as NonNullable<HitVO['currentArea']>;
  expect([y, width]).toEqual([attacker.y - 60, 2 * BOX_WIDTH]);
  expect(x).toBeCloseTo(direct > 0 ? attacker.x + 10 : attacker.x - 10 - 2 * BOX_WIDTH);
  attacker.hit(struck, target);
  expect(owner.qi).toBeCloseTo(6.5);
});

describe('an attack animation ends', () => {
  it('before its label "stop"', () => {
    const attacker = spawn();
    step(attacker, 13);
    expect(frame(attacker)).toBe(13);
    step(attacker);
    expect(gone).toContain(attacker);
  });

  it('when a script has stopped it and the move that would continue it is over', () => {
    const attacker = spawn();
    attacker.getCtrler().stop();
    step(attacker, 60);
    expect(gone).not.toContain(attacker);
    owner.idle();
    step(attacker);
    expect(gone).toContain(attacker);
  });

  it('later than its move if it still moves, or waits for a landing or contact', () => {
    const waits = [
      (a: FighterAttacker) => a.getCtrler().setTouchFloor('burst'),
      (a: FighterAttacker) => a.getCtrler().setHitTarget('feeler', 'burst'),
      (a: FighterAttacker) => a.getCtrler().move(5, 0),
    ].map((wait) => {
      const attacker = spawn({ applyG: false });
      attacker.y = 100;
      attacker.getCtrler().stop();
      wait(attacker);
      return attacker;
    });
    owner.idle();
    for (const attacker of waits) step(attacker, 5);
    expect(waits.map((attacker) => gone.has(attacker))).toEqual([false, false, false]);
  });

  it('outside the stage if setCrossMap lets it leave', () => {
    const attacker = spawn({ applyG: false });
    const script = attacker.getCtrler();
    script.setCrossMap(true);
    script.move(50, 0);
    script.stop();
    step(attacker, 13);
    expect(gone).toContain(attacker);
  });
});

test('setTouchFloor plays its label at the next landing only', () => {
  const attacker = spawn();
  const script = attacker.getCtrler();
  attacker.y = GROUND;
  step(attacker);
  script.setTouchFloor('burst');
  step(attacker, 3);
  expect(frame(attacker)).toBe(4);
  attacker.y = GROUND - 40;
  step(attacker);
  expect(frame(attacker)).toBe(5);
  while (attacker.isInAir) step(attacker);
  expect(frame(attacker)).toBe(11);
  script.gotoAndStop('rise');
  attacker.y = GROUND - 40;
  step(attacker, 20);
  expect(frame(attacker)).toBe(0);
});

test('setHitTarget plays its label at the next contact only', () => {
  const attacker = spawn({ applyG: false });
  attacker.getCtrler().setHitTarget('feeler', 'burst');
  target.x = 900;
  step(target);
  step(attacker, 3);
  expect(frame(attacker)).toBe(3);
  target.x = attacker.x;
  step(attacker, 3);
  expect(frame(attacker)).toBe(13);
  attacker.getCtrler().setHitTarget('feeler', 'burst');
  step(attacker);
  expect(frame(attacker)).toBe(11);
});

test.each<[string, () => void, boolean]>([
  ['in the move that has spawned the animation', () => {}, true],
  ['when the owner stands', () => owner.idle(), true],
  ['when the owner is in the air', () => [owner.idle(), owner.setInAir(true)], true],
  ['when the owner is in another move', () => owner.getCtrler().getMcCtrl().doAction('砍2'), true],
  ['not while the owner is stunned', () => owner.beHit(new HitVO(), new Rectangle()), false],
  ['not when the owner is dead', () => owner.die(), false],
])('sendOwner starts a label, %s', (_when, meanwhile, follows) => {
  owner.getCtrler().getMcCtrl().doAction('砍1');
  owner.actionState = FighterActionState.ATTACK_ING;
  const attacker = spawn();
  meanwhile();
  attacker.getCtrler().sendOwner('招1');
  expect(owner.getMC()?.currentFrameName === '招1').toBe(follows);
});

test('damping slows an attack animation half as much as a fighter', () => {
  const attacker = spawn({ applyG: false });
  attacker.getCtrler().move(10);
  attacker.getCtrler().damping(1);
  const places = [1, 2, 3].map(() => {
    step(attacker);
    return attacker.x;
  });
  expect(places).toEqual([450, 459, 467]);
});

test('the scripts of an attack animation still run after its owner was destroyed', () => {
  const attacker = spawn();
  owner.destory();
  const script = attacker.getCtrler();
  expect([script.owner_mc_ctrler, script.owner_fighter_ctrler, script.justHit('zh1')]).toEqual([
    null,
    null,
    false,
  ]);
  script.fire('zh1atm');
  expect(() => step(attacker, 3)).not.toThrow();
});
