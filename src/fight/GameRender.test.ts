import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { GameRender, type renderFun } from './GameRender';

const added: [renderFun, string][] = [];
const add = (frame: () => void, key: string) => {
  const fun = { _Fun: frame, _This: null };
  added.push([fun, key]);
  GameRender.add(fun, key);
  return fun;
};
const onError = GameRender.onError;
afterEach(() => {
  for (const [fun, key] of added.splice(0)) GameRender.remove(fun, key);
  GameRender.isRender = true;
  GameRender.onError = onError;
  GameRender.destory();
});

test('reports an exception, which ends only its own frame', () => {
  const errors: unknown[] = [];
  GameRender.onError = (error) => errors.push(error);
  let frames = 0;
  add(() => {
    if (++frames === 1) throw new Error('once');
  }, 'fight');
  const after = vi.fn();
  add(after, 'menu');
  GameRender.render();
  expect([errors.length, after.mock.calls.length]).toEqual([1, 0]);
  GameRender.render();
  expect([errors.length, after.mock.calls.length]).toEqual([1, 1]);
});

test('does not call a callback that was replaced, or removed earlier in the frame', () => {
  const [old, fight, menu] = [vi.fn(), vi.fn(), vi.fn()];
  add(old, 'fight');
  const shown = { _Fun: menu, _This: null };
  add(() => {
    fight();
    GameRender.remove(shown, 'menu');
  }, 'fight');
  GameRender.add(shown, 'menu');
  GameRender.render();
  expect([old, fight, menu].map((fun) => fun.mock.calls.length)).toEqual([0, 1, 0]);
});

test('runs on the frames of the latest scene, and not while rendering is off', () => {
  const frame = vi.fn();
  add(frame, 'fight');
  const [first, second] = [{}, {}];
  GameRender.initlize(first);
  GameRender.initlize(second);
  Clock.step();
  expect(frame).toHaveBeenCalledTimes(1);
  GameRender.isRender = false;
  Clock.step();
  GameRender.isRender = true;
  GameRender.destory();
  Clock.step();
  expect(frame).toHaveBeenCalledTimes(1);
});
