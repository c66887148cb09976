import { beforeEach, describe, expect, it, test } from 'vitest';
import { Bullet } from './Bullet';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';
import { clipOf, GROUND, makeFighter, oppose, step, symbol, TestWorld } from './testing/fixture';

let one: FighterMain;
let two: FighterMain;
beforeEach(() => {
  TestWorld.open();
  one = makeFighter();
  two = makeFighter();
  two.x = 700;
  oppose(one, two);
});

const hitOf = (power: number, id = 'k1') => {
  const hit = new HitVO({ power, hitType: 2, hurtTime: 100 });
  hit.id = id;
  hit.owner = one;
  return hit;
};

describe('energy', () => {
  it('recovers after a pause', () => {
    one.useEnergy(50);
    step(one, 24);
    expect(one.energy).toBe(50);
    step(one);
    expect(one.energy).toBe(52);
    step(one, 24);
    expect(one.energy).toBe(100);
  });

  it('can be overdrawn once and then recovers slowly', () => {
    one.energy = 10;
    expect([one.hasEnergy(20), one.hasEnergy(20, true)]).toEqual([false, true]);
    one.useEnergy(20);
    expect([one.energy, one.hasEnergy(20, true)]).toEqual([0, false]);
    step(one, 24 + 49);
    expect(one.energyOverLoad).toBe(true);
    step(one, 2);
    expect(one.energyOverLoad).toBe(false);
  });
});

test('a fighter is drawn within the stage, even after a fast dive', () => {
  [one.x, one.y] = [980, GROUND - 10];
  one.setVelocity(60, 30);
  step(one);
  expect([one.x, one.y]).toEqual([1040, GROUND + 30]);
  expect([one.mc?.x, one.mc?.y]).toEqual([990, GROUND]);
});

test('the assist can be called again after 500 frames', () => {
  one.fzqi = 0;
  step(one, 499);
  expect(one.fzqi).toBeLessThan(100);
  step(one, 2);
  expect(one.fzqi).toBe(100);
});

test.each([
  ['a weak hit', 50, 'k1', 8.5, 4],
  ['a strong hit', 300, 'k1', 15, 20],
  ['a super move', 300, 'bs', 6, 20],
])('%s brings qi to the attacker and the target', (_, power, id, dealt, taken) => {
  const hit = hitOf(power, id);
  two.beHit(hit, null);
  one.hit(hit, two);
  expect(one.qi).toBeCloseTo(dealt);
  expect(two.qi).toBeCloseTo(taken);
});

describe('the current target', () => {
  it('is the opposing fighter until that fighter dies', () => {
    const spark = clipOf(symbol(1));
    const bullet = new Bullet(spark);
    const hit = hitOf(1);
    hit.owner = two;
    bullet.setHitVO(hit);
    step(two);
    two.team?.children.unshift(bullet);
    expect(one.getCurrentTarget()).toBe(two);
    two.isAlive = false;
    two.team?.children.pop();
    expect(one.getCurrentTarget()).toBe(bullet);
    two.team?.children.pop();
    expect(one.getCurrentTarget()).toBe(bullet);
  });
});

describe('an escape', () => {
  it('by burst hits in seven frames, and the fighter cannot be hit meanwhile', () => {
    one.direct = -1;
    one.energyExplode();
    const strikes: number[] = [];
    for (let frame = 1; frame <= 10; frame++) {
      one.isAllowBeHit = true;
      step(one);
      if (one.getCurrentHits()) strikes.push(frame);
      expect(one.isAllowBeHit).toBe(frame === 10);
    }
    expect(strikes).toEqual([3, 4, 5, 6, 7, 8, 9]);
  });

  it('by burst knocks away in the direction that the fighter faces', () => {
    one.direct = -1;
    one.energyExplode();
    step(one, 3);
    const [burst] = one.getCurrentHits() as HitVO[];
    expect(burst).toMatchObject({ hitx: -15, hurtType: 1, owner: null });
    expect(burst.currentArea).toMatchObject({ x: 300, y: GROUND - 200, width: 200, height: 210 });
  });

  it('by substitution moves the fighter behind the attacker, safe from hits for a second', () => {
    two.x = 500;
    one.direct = 1;
    one.replaceSkill();
    expect([one.x, one.direct, one.mc?.x]).toEqual([650, -1, 650]);
    step(one, 29);
    expect(one.isAllowBeHit).toBe(false);
    step(one);
    expect(one.isAllowBeHit).toBe(true);
  });
});

test('destory(false) keeps the fighter for later, destory() removes it for good', () => {
  one.destory(false);
  step(one);
  expect(one.getBodyArea()).not.toBeNull();
  one.destory();
  expect([one.isDestoryed(), one.getBodyArea(), one.getMC(), one.getCurrentHits()]).toEqual([
    true,
    null,
    null,
    null,
  ]);
  expect(() => step(one)).not.toThrow();
});
