import { afterEach, describe, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Flash } from './Flash';
import { Math2 } from './Math2';
import { quarterOf } from './quarters';
import { ShakeTool } from './ShakeTool';
import { StringUtil } from './StringUtil';
import { Time } from './Time';
import { VondRandom } from './VondRandom';
import { VondUtils } from './VondUtils';

afterEach(() => vi.restoreAllMocks());

/** Draws at both ends of the generator's range. */
const ends = (draw: () => number): number[] =>
  [0, 0.999999].map((value) => {
    vi.spyOn(Math, 'random').mockReturnValue(value);
    return draw();
  });

test('random whole numbers reach both ends and never go beyond', () => {
  expect(ends(() => Flash.random(5))).toEqual([0, 4]);
  expect(ends(() => Flash.random(1))).toEqual([0, 0]);
  expect(ends(() => Math2.numberBetween(5, 3, true))).toEqual([3, 5]);
});

test('a weighted choice never takes what weighs nothing', () => {
  const list = [{ rate: 0 }, { rate: 3 }, { rate: 0 }, { rate: 1 }];
  vi.spyOn(Math, 'random').mockReturnValue(0);
  expect(VondRandom.getRandomByRate(list, 'rate')).toBe(list[1]);
  vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  expect(VondRandom.getRandomByRate(list, 'rate')).toBe(list[3]);
  expect(() => VondRandom.getRandomByRate([{ rate: 0 }], 'rate')).toThrow('请检查数据');
});

test.each([
  ['abc@def', 1, 'def'],
  ['a@b@c', 1, 'b'],
  ['alone', 1, ''],
  ['alone', 0, 'alone'],
] as const)('piece of %s', (text, index, piece) => {
  expect(StringUtil.getKey(text, '@', index)).toBe(piece);
});

describe('dates', () => {
  test.each([
    ['2026-12-28T23:30:00', 6, '2027-01-03', '2027-01-03'],
    ['2024-03-01T00:10:00', -1, '2024-02-29', '2024-03-03'],
    ['2026-12-20T12:00:00', 0, '2026-12-20', '2026-12-27'],
  ])('from %s', (now, days, then, sunday) => {
    vi.useFakeTimers({ now: new Date(now) });
    expect(Time.getSevenDaysDate(days)).toBe(then);
    expect(Time.getSundayDate()).toBe(sunday);
    vi.useRealTimers();
  });
});

test.each([
  [0, 0, 'right'],
  [-5, -5, 'up'],
  [5, -5, 'right'],
  [5, 5, 'down'],
  [-5, 5, 'left'],
  [-9, 1, 'left'],
] as const)('a finger at %i, %i of the middle points %s', (x, y, quarter) => {
  expect(quarterOf(x, y)).toBe(quarter);
});

test.each([
  [5, 3],
  [1, 0],
  [0, 0],
  [-1, 0],
  [-5, -3],
])('damping by 2 takes %i to %i', (from, to) => {
  expect(VondUtils.num_wake(from, 2) + 0).toBe(to);
});

test('what has been shaken stands where it stood', () => {
  const [one, two] = [new Display(), new Display()];
  one.position.set(30, 40);
  ShakeTool.getInstance().shakeObj(one, two, 0.5, 10, 8);
  const seen = new Set<number>();
  for (let i = 0; i < 20; i++) {
    Clock.step();
    seen.add(one.x);
    expect(Math.abs(one.x - 30)).toBeLessThanOrEqual(8);
  }
  expect(seen.size).toBeGreaterThan(3);
  expect([one.x, one.y, two.x, two.y]).toEqual([30, 40, 0, 0]);
});
