import { expect, test, vi } from 'vitest';
import { ReconnectBudget } from './ReconnectBudget';

test('gives each player 20 seconds in a fight to reconnect, for all breaks together', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const budget = new ReconnectBudget();
  const pass = (seconds: number) => now.mockReturnValue(performance.now() + seconds * 1000);
  expect(budget.begin('one')).toBe(20);
  pass(5);
  expect(budget.begin('two')).toBe(20);
  expect(budget.left).toBe(20);
  budget.end('two');
  expect(budget.left).toBe(15);
  pass(8);
  budget.end('one');
  expect(budget.left).toBe(0);
  pass(60);
  // Player two was back at once, but each break costs at least a second.
  expect([budget.begin('one'), budget.begin('two')]).toEqual([7, 19]);
  pass(7);
  budget.end('one');
  // Player one has no time left, so the fight doesn't wait again.
  expect([budget.begin('one'), budget.leftTo('one'), budget.leftTo('two')]).toEqual([0, null, 12]);
  budget.forget();
  expect([budget.left, budget.begin('one')]).toEqual([0, 20]);
  now.mockRestore();
});
