import { expect, test, vi } from 'vitest';
import { ReconnectBudget } from './ReconnectBudget';

test('gives each player 20 seconds in a fight to reconnect, all breaks of the connection added up', () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const budget = new ReconnectBudget();
  const pass = (seconds: number) => now.mockReturnValue(performance.now() + seconds * 1000);
  expect(budget.beginBreak('one')).toBe(20);
  pass(5);
  expect(budget.beginBreak('two')).toBe(20);
  expect(budget.maxSecondsLeft).toBe(20);
  budget.endBreak('two');
  expect(budget.maxSecondsLeft).toBe(15);
  pass(8);
  budget.endBreak('one');
  expect(budget.maxSecondsLeft).toBe(0);
  pass(60);
  // Player two was back at once, but each break costs at least a second.
  expect([budget.beginBreak('one'), budget.beginBreak('two')]).toEqual([7, 19]);
  pass(7);
  budget.endBreak('one');
  // Player one has no time left, so the fight doesn't wait again.
  expect([budget.beginBreak('one'), budget.secondsLeft('one'), budget.secondsLeft('two')]).toEqual([
    0,
    null,
    12,
  ]);
  budget.reset();
  expect([budget.maxSecondsLeft, budget.beginBreak('one')]).toEqual([0, 20]);
  now.mockRestore();
});
