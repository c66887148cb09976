import { beforeEach, describe, expect, it, test } from 'vitest';
import type { MivraClip } from '../foundation/MivraClip';
import { FighterActionState as State } from './FighterActionState';
import { FighterEvent } from './FighterEvent';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import type { FighterMain } from './FighterMain';
import type { FighterMC } from './FighterMC';
import { frameOf, GROUND, type Label, makeFighter, step, symbol, TestWorld } from './testing/fixture';

let world: TestWorld;
beforeEach(() => {
  world = TestWorld.open();
});

const mcOf = (fighter: FighterMain) => fighter.getMC() as FighterMC;
const frame = (fighter: FighterMain) => mcOf(fighter).innerClip.getCurrFrame();
const shows = (fighter: FighterMain, label: Label) => mcOf(fighter).currentFrameName === label;

/** Steps until the condition is true, and returns the number of frames. */
function until(fighter: FighterMain, holds: () => boolean): number {
  for (let frames = 0; frames < 300; frames++) {
    if (holds()) return frames;
    step(fighter);
  }
  throw new Error('It never came to that.');
}

test.each([
  [0, 6],
  [1, 1],
  [2, 1],
  [3, 2],
  [5, 4],
])('with a playFrames of %i a move has advanced by %i frames after six ticks', (count, on) => {
  const fighter = makeFighter();
  mcOf(fighter).goFrame('砍1', true, count);
  step(fighter, 6);
  expect(frame(fighter)).toBe(frameOf('砍1') + on);
});

describe('a follow-up', () => {
  it('starts one tick after its delay', () => {
    const fighter = makeFighter();
    mcOf(fighter).goFrame('砍1', false, 0, { name: '招1', isPlay: false, delay: 2 });
    step(fighter, 2);
    expect(shows(fighter, '砍1')).toBe(true);
    step(fighter);
    expect(frame(fighter)).toBe(frameOf('招1'));
  });

  it('is cancelled by the next goFrame', () => {
    const fighter = makeFighter();
    mcOf(fighter).goFrame('砍1', false, 0, { name: '招1', delay: 1 });
    mcOf(fighter).goFrame('万解', false);
    step(fighter, 5);
    expect(shows(fighter, '万解')).toBe(true);
  });
});

test('a row that throws is reported, and the movie plays on', () => {
  const fail = () => {
    throw new Error('broken');
  };
  const fighter = makeFighter({ frames: { 砍1: { [frameOf('砍1') + 2]: [['run', fail]] } } });
  mcOf(fighter).goFrame('砍1');
  step(fighter, 4);
  expect(frame(fighter)).toBe(frameOf('砍1') + 4);
  expect(world.faults.map(({ message, cause }) => [message, (cause as Error).message])).toEqual([
    ['A row has failed: hero_test, "砍1", frame 112', 'broken'],
  ]);
});

describe('a label that the movie lacks', () => {
  it('lets the fighter stand', () => {
    const fighter = makeFighter({ without: ['招1'] });
    mcOf(fighter).goFrame('招1');
    expect(frame(fighter)).toBe(frameOf('站立'));
  });

  it('lets the fighter stand in the air if it is the fall', () => {
    const fighter = makeFighter({ without: ['落'] });
    fighter.getCtrler().getMcCtrl().isTouchFloor = false;
    mcOf(fighter).goFrame('落', false);
    expect(frame(fighter)).toBe(frameOf('站立'));
  });

  it('is an error if it is the standing pose', () => {
    expect(() => makeFighter({ without: ['站立'] })).toThrow(/no label "站立"/);
  });
});

/** `lands` counts the frames until the landing, `gap` those from lying down to getting up. */
const FALLS = [
  { thrown: 'up', vy: -12, lands: 21, bounces: true, gap: 14, hurl: 0 },
  { thrown: 'along the ground', vy: 0, lands: 14, bounces: true, gap: 14, hurl: 0 },
  { thrown: 'down', vy: 6, lands: 1, bounces: false, gap: 29, hurl: 2 },
];

test.each(FALLS)(
  'a fighter who is knocked $thrown lands, lies and gets up',
  ({ vy, lands, bounces, gap, hurl }) => {
    const fighter = makeFighter();
    const downs: unknown[] = [];
    FighterEventDispatcher.removeAllListeners();
    FighterEventDispatcher.addEventListener(FighterEvent.HURT_DOWN, (event) => downs.push(event.fighter));
    fighter.getCtrler().getMcCtrl().hurtFly(5, vy);
    expect(fighter.direct).toBe(-1);
    expect(until(fighter, () => shows(fighter, '击飞_落'))).toBe(lands);
    const seen = new Set<number>();
    until(fighter, () => {
      seen.add(fighter.actionState);
      return shows(fighter, '击飞_倒');
    });
    expect(seen.has(State.HURT_DOWN_TAN)).toBe(bounces);
    expect(fighter.actionState).toBe(State.HURT_DOWN);
    expect(downs).toEqual([fighter]);
    expect(world.of('hitFloorEffect')[0][0]).toBe(hurl);
    expect(until(fighter, () => shows(fighter, '击飞_起'))).toBe(gap);
    until(fighter, () => fighter.actionState === State.NORMAL);
  },
);

test('a longer fall leads to a higher bounce, within limits', () => {
  const bounce = (height: number) => {
    const fighter = makeFighter();
    fighter.getCtrler().getMcCtrl().hurtFly(0, 0);
    fighter.y = GROUND - height;
    step(fighter, 2);
    fighter.y = GROUND;
    const before = world.of('hitFloorEffect').length;
    until(fighter, () => world.of('hitFloorEffect').length > before);
    return -fighter.getVecY();
  };
  const [low, high, abyss] = [20, 150, 400].map(bounce);
  expect(low).toBe(3);
  expect(high).toBeGreaterThan(low);
  expect(high).toBeLessThan(8);
  expect(abyss).toBe(8);
});

test('a dead fighter stays on the ground', () => {
  const fighter = makeFighter();
  fighter.getCtrler().getMcCtrl().hurtFly(5, 6);
  fighter.isAlive = false;
  until(fighter, () => fighter.actionState === State.DEAD);
  step(fighter, 60);
  expect(frame(fighter)).toBe(frameOf('击飞_倒'));
});

test('decorations loop, or rest on their label "stop"', () => {
  const fighter = makeFighter({
    symbols: {
      smoke: symbol(3),
      ribbon: symbol(
        6,
        [],
        [
          ['wave', 0],
          ['stop', 4],
        ],
      ),
    },
    things: [
      { at: [0, 9], libName: 'smoke', mcName: 'smoke' },
      { at: [0, 9], libName: 'ribbon', mcName: 'ribbon' },
    ],
  });
  const at = (name: string) => (mcOf(fighter).getChildByName(name) as MivraClip).getCurrFrame();
  mcOf(fighter).goFrame('站立', false);
  const [smoke, ribbon] = [at('smoke'), at('ribbon')];
  step(fighter);
  expect([at('smoke'), at('ribbon')]).toEqual([(smoke + 1) % 3, ribbon + 1]);
  step(fighter, 9);
  expect([at('smoke'), at('ribbon')]).toEqual([(smoke + 10) % 3, 4]);
});

test('the ranges of moves are read when the movie first shows them, and then kept', () => {
  const fighter = makeFighter({
    symbols: { reach: symbol(2, [{ at: [1, 1], mcName: 'kanmian', x: 5, y: -40, a: 2 }]) },
    things: [{ at: [frameOf('砍1'), frameOf('砍1')], libName: 'reach', mcName: 'AImain' }],
  });
  expect(fighter.getHitRange('kanmian')).toBeNull();
  mcOf(fighter).goFrame('砍1', false);
  expect(fighter.getHitRange('kanmian')).toMatchObject({ x: 410, y: GROUND - 38, width: 131.9 });
  fighter.idle();
  fighter.direct = -1;
  expect(fighter.getHitRange('kanmian')?.x).toBeCloseTo(390 - 131.9);
  expect(fighter.getHitRange('bsmian')).toBeNull();
});
