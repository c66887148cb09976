import { expect, test, vi } from 'vitest';
import { ReconnectBudget } from './ReconnectBudget';

test('gives each player 20 seconds in a fight to reconnect, for all breaks together', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const breaks = new ReconnectBudget();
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
  // Player two was back at once, but each break costs at least a second.
  expect([breaks.begin('one'), breaks.begin('two')]).toEqual([7, 19]);
  pass(7);
  breaks.end('one');
  // Player one has no time left, so the fight doesn't wait again.
  expect([breaks.begin('one'), breaks.leftTo('one'), breaks.leftTo('two')]).toEqual([0, null, 12]);
  breaks.forget();
  expect([breaks.left, breaks.begin('one')]).toEqual([0, 20]);
  now.mockRestore();
});
