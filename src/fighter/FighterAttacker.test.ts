import { beforeEach, describe, expect, it, test } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import type { SymbolData } from '../foundation/MovieData';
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

describe('is placed', () => {
  const places: [string, AttackerParams | null, number, [x: number, y: number]][] = [
    ['at its place in the movie', null, 300, [40, -30]],
    ['farther ahead', { x: 20 }, 300, [60, -30]],
    ['at its own height, whatever is asked for', { y: 20 }, 300, [40, -30]],
    ['on the target', { x: { moveToTarget: true, offset: 0 } }, 300, [300, -30]],
    ['beyond the target', { x: { moveToTarget: true, offset: 25 } }, 300, [325, -30]],
    ['as far as it reaches', { x: { moveToTarget: true, offset: 0, range: [50, 200] } }, 300, [200, -30]],
    ['never closer than that', { x: { moveToTarget: true, offset: 0, range: [50, 200] } }, 20, [50, -30]],
    ['not behind its owner', { x: { moveToTarget: true, offset: 0, range: [50, 200] } }, -90, [50, -30]],
    ['on the ground', { y: { moveToTarget: true, offset: -30, range: [0, 250] } }, 300, [40, 0]],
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

test('it follows the target wherever he goes, until it is told not to', () => {
  const attacker = spawn({ x: { followTarget: true, offset: 10, range: [0, 50] }, applyG: false });
  target.x = 900;
  step(attacker);
  expect(attacker.x).toBe(910);
  attacker.getCtrler().stopFollowTarget();
  target.x = 100;
  step(attacker);
  expect(attacker.x).toBe(910);
});

test.each([1, -1])('its boxes strike on their frames, facing %i', (direct) => {
  owner.direct = direct;
  const attacker = spawn({ applyG: false });
  step(attacker);
  expect(attacker.getCurrentHits()).toBeNull();
  step(attacker);
  const [struck] = attacker.getCurrentHits() as HitVO[];
  expect(struck.owner).toBe(owner);
  const { x, y, width } = struck.currentArea as NonNullable<HitVO['currentArea']>;
  expect([y, width]).toEqual([attacker.y - 60, 131.9]);
  expect(x).toBeCloseTo(direct > 0 ? attacker.x + 10 : attacker.x - 10 - 131.9);
  attacker.hit(struck, target);
  expect(owner.qi).toBeCloseTo(6.5);
});

describe('ends', () => {
  it('before its "stop" is shown', () => {
    const attacker = spawn();
    step(attacker, 13);
    expect(frame(attacker)).toBe(13);
    step(attacker);
    expect(gone).toContain(attacker);
  });

  it('not while a script holds it, unless the move that would send it on is over', () => {
    const attacker = spawn();
    attacker.getCtrler().stop();
    step(attacker, 60);
    expect(gone).not.toContain(attacker);
    owner.idle();
    step(attacker);
    expect(gone).toContain(attacker);
  });

  it('not with its move when it waits for the ground, for contact, or flies', () => {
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

  it('beyond the stage, when it may go there', () => {
    const attacker = spawn({ applyG: false });
    const script = attacker.getCtrler();
    script.setCrossMap(true);
    script.move(50, 0);
    script.stop();
    step(attacker, 13);
    expect(gone).toContain(attacker);
  });
});

test('a landing plays its label once', () => {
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

test('contact plays its label once for each time that it is armed', () => {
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
  ['as long as he is in the move that has let it go', () => {}, true],
  ['when he stands there and is free', () => owner.idle(), true],
  ['out of the air', () => [owner.idle(), owner.setInAir(true)], true],
  ['out of another move', () => owner.getCtrler().getMcCtrl().doAction('砍2'), true],
  ['not while he reels', () => owner.beHit(new HitVO(), new Rectangle()), false],
  ['not when he has fallen', () => owner.die(), false],
])('it calls its owner on, %s', (_when, meanwhile, follows) => {
  owner.getCtrler().getMcCtrl().doAction('砍1');
  owner.actionState = FighterActionState.ATTACK_ING;
  const attacker = spawn();
  meanwhile();
  attacker.getCtrler().sendOwner('招1');
  expect(owner.getMC()?.currentFrameName === '招1').toBe(follows);
});

test('it slows down by half of what a fighter would', () => {
  const attacker = spawn({ applyG: false });
  attacker.getCtrler().move(10);
  attacker.getCtrler().damping(1);
  const places = [1, 2, 3].map(() => {
    step(attacker);
    return attacker.x;
  });
  expect(places).toEqual([450, 459, 467]);
});

test('its script outlives the fighter who has sent it', () => {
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
