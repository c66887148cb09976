import { beforeEach, expect, test } from 'vitest';
import { FighterActionState as State } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import { makeFighter, TestWorld } from '../fighter/testing/fixture';
import { TrainingCtrler } from './TrainingCtrler';

let fighter: FighterMain;
let training: TrainingCtrler;
beforeEach(() => {
  TestWorld.open();
  fighter = makeFighter();
  training = new TrainingCtrler([makeFighter(), fighter]);
});

/** Returns the number of frames until `isWhole` returns true; -1 if it takes more than 100. */
function refill(isWhole: () => boolean): number {
  for (let frame = 1; frame <= 100; frame++) {
    training.render();
    if (isWhole()) return frame;
  }
  return -1;
}
const isHealthy = () => fighter.hp === fighter.hpMax;
const isReady = () => fighter.qi === 300;

test.each([
  ['when the fighter stands again', State.HURT_ING, State.NORMAL, 30],
  ['also while the fighter lies on the ground', State.HURT_FLYING, State.HURT_DOWN, 30],
  ['never during a combo', State.HURT_ING, State.HURT_ING, -1],
  ['not after a guarded hit', State.DEFENCE_ING, State.NORMAL, -1],
])('refills health a second after the last hit: %s', (_when, hurt, then, frames) => {
  fighter.hp = 100;
  fighter.actionState = hurt;
  training.render();
  fighter.actionState = then;
  expect(refill(isHealthy)).toBe(frames);
});

test('another hit restarts the wait for health', () => {
  fighter.hp = 100;
  for (const state of [State.HURT_ING, State.NORMAL, State.HURT_ING]) {
    fighter.actionState = state;
    for (let i = 0; i < 20; i++) training.render();
  }
  fighter.actionState = State.NORMAL;
  expect(refill(isHealthy)).toBe(30);
});

test('fills qi at the start, and again two seconds after it was first spent', () => {
  expect(isReady()).toBe(true);
  fighter.qi = 200;
  for (let i = 0; i < 31; i++) training.render();
  fighter.qi = 100;
  expect(refill(isReady)).toBe(30);
  fighter.qi = 200;
  expect(refill(isReady)).toBe(61);
});
