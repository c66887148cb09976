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

/** Frames until something is whole again; -1 when it stays as it is. */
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
  ['once he stands again', State.HURT_ING, State.NORMAL, 30],
  ['also while he lies', State.HURT_FLYING, State.HURT_DOWN, 30],
  ['never in the middle of a combo', State.HURT_ING, State.HURT_ING, -1],
  ['not for a guarded blow', State.DEFENCE_ING, State.NORMAL, -1],
])('health comes back a second after the last blow: %s', (_when, hurt, then, frames) => {
  fighter.hp = 100;
  fighter.actionState = hurt;
  training.render();
  fighter.actionState = then;
  expect(refill(isHealthy)).toBe(frames);
});

test('another blow starts the wait for health anew', () => {
  fighter.hp = 100;
  for (const state of [State.HURT_ING, State.NORMAL, State.HURT_ING]) {
    fighter.actionState = state;
    for (let i = 0; i < 20; i++) training.render();
  }
  fighter.actionState = State.NORMAL;
  expect(refill(isHealthy)).toBe(30);
});

test('qi is full from the start, and again two seconds after it was first spent', () => {
  expect(isReady()).toBe(true);
  fighter.qi = 200;
  for (let i = 0; i < 31; i++) training.render();
  fighter.qi = 100;
  expect(refill(isReady)).toBe(30);
  fighter.qi = 200;
  expect(refill(isReady)).toBe(61);
});
