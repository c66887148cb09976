import { expect, test, vi } from 'vitest';
import { Breaks } from './Breaks';

test('whoever loses his line has twenty seconds a fight, all breaks together, and the other one his own', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const breaks = new Breaks();
  const pass = (seconds: number) => now.mockReturnValue(performance.now() + seconds * 1000);
  expect(breaks.begin('one')).toBe(20);
  pass(5);
  expect(breaks.begin('two')).toBe(20);
  expect(breaks.left).toBe(20);
  breaks.end('two');
  expect(breaks.left).toBe(15);
  pass(8);
  breaks.end('one');
  expect(breaks.left).toBe(0);
  pass(60);
  // He was back at once: even so it was a break.
  expect([breaks.begin('one'), breaks.begin('two')]).toEqual([7, 19]);
  pass(7);
  breaks.end('one');
  // Nobody waits for him any more, and the fight goes on without him.
  expect([breaks.begin('one'), breaks.leftTo('one'), breaks.leftTo('two')]).toEqual([0, null, 12]);
  breaks.forget();
  expect([breaks.left, breaks.begin('one')]).toEqual([0, 20]);
  now.mockRestore();
});
