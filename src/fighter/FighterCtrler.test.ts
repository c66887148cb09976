import { beforeEach, describe, expect, it, test } from 'vitest';
import { Resources } from '../engine/Resources';
import { Texture } from '../engine/Texture';
import { FighterActionState as State } from './FighterActionState';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';
import { hit } from './script/FighterTable';
import { frameOf, GROUND, makeFighter, oppose, step, TestWorld } from './testing/fixture';

let one: FighterMain;
let two: FighterMain;
beforeEach(() => {
  TestWorld.open();
  one = makeFighter({
    hits: [hit('k1', 30, 1, 5, 0, 300)],
    things: [{ at: [frameOf('砍1') + 2, frameOf('砍1') + 3], mcName: 'k1atm', x: 20, y: -45, a: 2, d: 0.5 }],
  });
  two = makeFighter();
  oppose(one, two);
});

test.each([
  [1, 415, 425],
  [-1, 385 - 65.95, 375 - 131.9],
])('body box and hit box are mirrored by the facing, with direct %i', (direct, body, hitX) => {
  one.direct = direct;
  one.getMC()?.goFrame('砍1');
  step(one);
  expect(one.getCurrentHits()).toBeNull();
  step(one);
  expect(one.getBodyArea()?.x).toBeCloseTo(body);
  expect(one.getBodyArea()).toMatchObject({ y: GROUND - 48, width: 65.95, height: 40.5 });
  const [struck] = one.getCurrentHits() as HitVO[];
  expect(struck.currentArea?.x).toBeCloseTo(hitX);
  expect(struck.currentArea).toMatchObject({ y: GROUND - 43, width: 131.9, height: 20.25 });
  step(one, 2);
  expect(one.getCurrentHits()).toBeNull();
});

describe('moveToTarget moves a fighter', () => {
  test.each([
    ['behind the target', 500, 1, 100, 600],
    ['behind the target to the left', 500, -1, 100, 400],
    ['away from the left side of the stage', 60, -1, 100, 160],
    ['away from the right side of the stage', 940, 1, 100, 840],
    ['in front of the target, even outside the stage', 60, 1, -150, -90],
    ['onto the target', 60, 1, 0, 60],
  ])('%s', (_, at, direct, dx, x) => {
    two.x = at;
    two.y = 450;
    one.direct = direct;
    one.getCtrler().moveToTarget(dx, -20);
    expect([one.x, one.y]).toEqual([x, 430]);
    expect(one.direct).toBe(x < at ? 1 : -1);
  });

  it('without a change of height and facing when dy is null and face is false', () => {
    one.direct = -1;
    two.x = 700;
    one.getCtrler().moveToTarget(0, null, false);
    expect([one.x, one.y, one.direct]).toEqual([700, GROUND, -1]);
  });
});

test.each([
  [1, 200, true],
  [1, 0, true],
  [1, 300, true],
  [1, -10, false],
  [-1, -200, true],
  [-1, 10, false],
])('with direct %i a target %i pixels to the right is in range: %s', (direct, dx, within) => {
  one.direct = direct;
  two.x = one.x + dx;
  two.updatePosition();
  expect(one.getCtrler().targetInRange([0, 300])).toBe(within);
  expect(one.getCtrler().targetInRange([0, 300], [10, 20])).toBe(false);
});

test.each([
  ['hurt by the hit', 'k1', null, [true, true]],
  ['hurt by another hit after guarding this one', 'k2', 'k1', [false, false]],
  ['who has guarded the hit', null, 'k1', [false, true]],
  ['without a hit', null, null, [false, false]],
])('justHit with and without guarded hits, for a target %s', (_, hurt, guarded, answers) => {
  const named = (id: string | null) => (id ? Object.assign(new HitVO(), { id }) : null);
  two.hurtHit = named(hurt);
  two.defenseHit = named(guarded);
  const fc = one.getCtrler();
  expect([fc.justHit('k1'), fc.justHit('k1', true)]).toEqual(answers);
});

describe('a transformation', () => {
  it('starts the next form with its entrance', () => {
    const changing = makeFighter({ forms: 2 });
    const first = changing.getMC();
    changing.getCtrler().doWanKai();
    expect(changing.getMC()).not.toBe(first);
    expect(changing.actionState).toBe(State.WAN_KAI_ING);
    expect(changing.getMC()?.currentFrameName).toBe('开场');
    expect(changing.canTransform()).toBe(false);
  });

  it('changes the portrait for cut-ins', () => {
    Resources.put('test_face_png', new Texture(10, 10));
    Resources.put('test_face_1_png', new Texture(20, 10));
    const changing = makeFighter({ forms: 2 });
    const width = () => changing.getEffectCtrl().getFace('face')?.width;
    expect(width()).toBe(10);
    changing.getCtrler().doWanKai();
    expect(width()).toBe(20);
  });

  it('ends its cut-in when the next form has no entrance', () => {
    const world = TestWorld.open();
    const changing = makeFighter({ forms: 2, without: ['开场'] });
    const ended = world.of('endCutInOf').length;
    changing.getCtrler().doWanKai();
    expect(world.of('endCutInOf').length).toBeGreaterThan(ended);
    expect(changing.actionState).toBe(State.NORMAL);
  });

  it('does nothing in the last form', () => {
    const last = one.getMC();
    one.getCtrler().doWanKai();
    expect(one.getMC()).toBe(last);
    expect(one.actionState).toBe(State.NORMAL);
    expect(one.canTransform()).toBe(false);
  });
});
