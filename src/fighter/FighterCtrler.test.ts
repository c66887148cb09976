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
])('facing %i his body and his blow stand on their side of him', (direct, body, blow) => {
  one.direct = direct;
  one.getMC()?.goFrame('砍1');
  step(one);
  expect(one.getCurrentHits()).toBeNull();
  step(one);
  expect(one.getBodyArea()?.x).toBeCloseTo(body);
  expect(one.getBodyArea()).toMatchObject({ y: GROUND - 48, width: 65.95, height: 40.5 });
  const [struck] = one.getCurrentHits() as HitVO[];
  expect(struck.currentArea?.x).toBeCloseTo(blow);
  expect(struck.currentArea).toMatchObject({ y: GROUND - 43, width: 131.9, height: 20.25 });
  step(one, 2);
  expect(one.getCurrentHits()).toBeNull();
});

describe('he goes to a place beside his target', () => {
  test.each([
    ['in the open', 500, 1, 100, 600],
    ['in the open, looking back', 500, -1, 100, 400],
    ['at the left side of the stage', 60, -1, 100, 160],
    ['at the right side', 940, 1, 100, 840],
    ['in front of him, whatever the side', 60, 1, -150, -90],
    ['on him', 60, 1, 0, 60],
  ])('%s', (_, at, direct, dx, x) => {
    two.x = at;
    two.y = 450;
    one.direct = direct;
    one.getCtrler().moveToTarget(dx, -20);
    expect([one.x, one.y]).toEqual([x, 430]);
    expect(one.direct).toBe(x < at ? 1 : -1);
  });

  it('keeps what is not asked for', () => {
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
])('facing %i, a target %i beside him is within reach: %s', (direct, dx, within) => {
  one.direct = direct;
  two.x = one.x + dx;
  two.updatePosition();
  expect(one.getCtrler().targetInRange([0, 300])).toBe(within);
  expect(one.getCtrler().targetInRange([0, 300], [10, 20])).toBe(false);
});

test.each([
  ['hurt by it', 'k1', null, [true, true]],
  ['hurt by another, after guarding it', 'k2', 'k1', [false, false]],
  ['who has guarded it', null, 'k1', [false, true]],
  ['left alone', null, null, [false, false]],
])('a target %s has just been hit, or guarded', (_, hurt, guarded, answers) => {
  const named = (id: string | null) => (id ? Object.assign(new HitVO(), { id }) : null);
  two.hurtHit = named(hurt);
  two.defenseHit = named(guarded);
  const fc = one.getCtrler();
  expect([fc.justHit('k1'), fc.justHit('k1', true)]).toEqual(answers);
});

describe('a transformation', () => {
  it('gives him his next form, which makes its entrance', () => {
    const changing = makeFighter({ forms: 2 });
    const first = changing.getMC();
    changing.getCtrler().doWanKai();
    expect(changing.getMC()).not.toBe(first);
    expect(changing.actionState).toBe(State.WAN_KAI_ING);
    expect(changing.getMC()?.currentFrameName).toBe('开场');
    expect(changing.canTransform()).toBe(false);
  });

  it('gives his super moves the face of what he has become', () => {
    Resources.put('test_face_png', new Texture(10, 10));
    Resources.put('test_face_1_png', new Texture(20, 10));
    const changing = makeFighter({ forms: 2 });
    const width = () => changing.getEffectCtrl().getFace('face')?.width;
    expect(width()).toBe(10);
    changing.getCtrler().doWanKai();
    expect(width()).toBe(20);
  });

  it('lets the fight go on where the next form has no entrance', () => {
    const world = TestWorld.open();
    const changing = makeFighter({ forms: 2, without: ['开场'] });
    const ended = world.of('endCutInOf').length;
    changing.getCtrler().doWanKai();
    expect(world.of('endCutInOf').length).toBeGreaterThan(ended);
    expect(changing.actionState).toBe(State.NORMAL);
  });

  it('does nothing to a last form', () => {
    const last = one.getMC();
    one.getCtrler().doWanKai();
    expect(one.getMC()).toBe(last);
    expect(one.actionState).toBe(State.NORMAL);
    expect(one.canTransform()).toBe(false);
  });
});
