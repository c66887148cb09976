import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from './Clock';
import { Display } from './Display';
import { stage } from './Stage';
import { Tween } from './Tween';

const stops: (() => void)[] = [];
afterEach(() => {
  Clock.resume();
  for (const stop of stops.splice(0)) stop();
});

function onFrame(fn: () => void, owner: unknown = null): void {
  Clock.onFrame(fn, owner);
  stops.push(() => Clock.offFrame(fn, owner));
}

test('frame handlers run once each, in the order in which they were added, unless they are removed', () => {
  const seen: string[] = [];
  const last = () => seen.push('last');
  const first = () => {
    seen.push('first');
    Clock.offFrame(last);
    onFrame(late);
  };
  const late = () => seen.push('late');
  onFrame(first);
  onFrame(first);
  onFrame(first, 'another owner');
  onFrame(last);
  Clock.step();
  expect(seen).toEqual(['first', 'first']);
  Clock.step();
  expect(seen.slice(2)).toEqual(['first', 'first', 'late']);
});

test('a pause stops frame handlers, timers and tweens', () => {
  const mover = { x: 0 };
  let [frames, rings, ticks] = [0, 0, 0];
  onFrame(() => frames++);
  Tween.get(mover).to({ x: 100 }, 1000);
  Clock.setTimeout(() => rings++, null, 500);
  const interval = Clock.setInterval(() => ticks++, null, 100);
  stops.push(() => Clock.clearTimeout(interval));

  Clock.step(12);
  Clock.pause();
  const then = { frames, ticks, x: mover.x, now: Clock.now };
  Clock.step(100);
  expect({ frames, ticks, x: mover.x, now: Clock.now }).toEqual(then);
  expect(then).toMatchObject({ frames: 12, ticks: 4 });

  Clock.resume();
  Clock.step(2);
  expect(rings).toBe(0);
  Clock.step(1);
  expect(rings).toBe(1);
  Clock.step(15);
  expect(mover.x).toBe(100);
});

test('a timer can clear another one that is due at the same time', () => {
  let rang = false;
  const first = Clock.setTimeout(() => Clock.clearTimeout(second), null, 10);
  const second = Clock.setTimeout(
    () => {
      rang = true;
    },
    null,
    10,
  );
  Clock.step(3);
  expect([rang, first === second]).toEqual([false, false]);
});

test('a looping tween runs its steps, starts again from the first values, and stops when it is removed', () => {
  const mover = { x: 5 };
  const calls: number[] = [];
  Tween.get(mover, { loop: true })
    .to({ x: 25 }, 200)
    .wait(100)
    .call(() => calls.push(mover.x));
  Clock.step(6);
  expect(mover.x).toBeCloseTo(25);
  Clock.step(3);
  expect(calls).toEqual([25]);
  Clock.step(3);
  expect(mover.x).toBeCloseTo(15);
  Tween.removeTweens(mover);
  Clock.step(10);
  expect(mover.x).toBeCloseTo(15);
});

test('a tween that is removed by one of its steps runs no further steps', () => {
  const mover = {};
  const calls: string[] = [];
  Tween.get(mover)
    .call(() => {
      calls.push('ends it');
      Tween.removeTweens(mover);
    })
    .call(() => calls.push('never'));
  Clock.step(2);
  expect(calls).toEqual(['ends it']);
});

test('errors of handlers, timers and tweens are reported, and all others still run', () => {
  const failed = vi.spyOn(Clock, 'onError').mockImplementation(() => {});
  const seen: string[] = [];
  const fail = (name: string) => () => {
    throw new Error(name);
  };
  onFrame(fail('frame'));
  onFrame(() => seen.push('frame'));
  Clock.setTimeout(fail('timer'), null, 0);
  Clock.setTimeout(() => seen.push('timer'), null, 0);
  const mover = { x: 0 };
  Tween.get({}).call(fail('tween'));
  Tween.get(mover).to({ x: 1 }, 1);
  Clock.step();
  expect([seen, mover.x]).toEqual([['timer', 'frame'], 1]);
  expect(failed.mock.calls.map(([error]) => (error as Error).message).toSorted()).toEqual([
    'frame',
    'timer',
    'tween',
  ]);
  failed.mockRestore();
});

test('a looping tween ends when its display leaves the stage, but runs before the display is added', () => {
  const lamp = new Display();
  Tween.get(lamp, { loop: true }).to({ x: 100 }, 1000);
  Clock.step(3);
  expect(lamp.x).toBeGreaterThan(5);
  stage.addChild(lamp);
  Clock.step(3);
  lamp.detach();
  const { x } = lamp;
  Clock.step(9);
  expect(lamp.x).toBe(x);
});
