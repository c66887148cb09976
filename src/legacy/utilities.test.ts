import { afterEach, describe, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { ShakeTool } from './ShakeTool';
import { StringUtil } from './StringUtil';
import { Time } from './Time';
import { VondMath } from './VondMath';
import { VondRandom } from './VondRandom';

afterEach(() => vi.restoreAllMocks());

test('a weighted choice never returns an entry of weight 0', () => {
  const list = [{ rate: 0 }, { rate: 3 }, { rate: 0 }, { rate: 1 }];
  vi.spyOn(Math, 'random').mockReturnValue(0);
  expect(VondRandom.getRandomByRate(list, 'rate')).toBe(list[1]);
  vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  expect(VondRandom.getRandomByRate(list, 'rate')).toBe(list[3]);
  expect(() => VondRandom.getRandomByRate([{ rate: 0 }], 'rate')).toThrow('请检查数据');
});

test('getRandomByRateLite returns any entry of the first weight that is high enough', () => {
  const list = [1, 5, 9, 5].map((rate, id) => ({ id, rate }));
  const draw = (...draws: number[]) => {
    const random = vi.spyOn(Math, 'random');
    for (const value of draws) random.mockReturnValueOnce(value);
    return VondRandom.getRandomByRateLite(list, 'rate', 10);
  };
  expect([draw(0.3, 0), draw(0.3, 0.5), draw(0.95)]).toEqual([list[1], list[3], null]);
});

test('shuffles a list in place and keeps its elements', () => {
  const list = [1, 2, 3, 4, 5];
  vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  expect(VondRandom.arraySortRandom(list)).toBe(0);
  expect(list).toEqual([5, 4, 3, 2, 1]);
});

test.each([
  [{ x: 0, y: 5 }, 90],
  [{ x: 0, y: -5 }, -90],
  [{ x: -3, y: 0 }, 180],
  [{ x: 4, y: -4 }, -45],
  [{ x: 0, y: 0 }, Number.NaN],
])('the direction from the origin to %o is %d degrees', (point, angle) => {
  expect(Math.round(VondMath.getAngleByPoints({ x: 0, y: 0 }, point))).toBe(angle);
});

test('calculates sums and averages; the average of no numbers is 0', () => {
  expect([VondMath.sum(1, 2, 6), VondMath.average(1, 2, 6), VondMath.average()]).toEqual([9, 3, 0]);
});

test.each([
  ['abc@def', 1, 'def'],
  ['a@b@c', 1, 'b'],
  ['a@b@c', 2, ''],
  ['alone', 1, ''],
  ['alone', 0, 'alone'],
] as const)('of "%s", part %i is "%s"', (text, index, piece) => {
  expect(StringUtil.getKey(text, '@', index)).toBe(piece);
});

describe('Time', () => {
  test.each([
    ['2026-12-28T23:30:00', 6, '2027-01-03', '2027-01-03'],
    ['2024-03-01T00:10:00', -1, '2024-02-29', '2024-03-03'],
    ['2026-12-20T12:00:00', 0, '2026-12-20', '2026-12-27'],
  ])('on %s, the date %i days later is %s, and the next Sunday %s', (now, days, then, sunday) => {
    vi.useFakeTimers({ now: new Date(now) });
    expect(Time.getSevenDaysDate(days)).toBe(then);
    expect(Time.getSundayDate()).toBe(sunday);
    const [, month, day] = now.slice(0, 10).split('-').map(Number);
    expect([Time.getMonth(), Time.getDay()]).toEqual([month, day]);
    vi.useRealTimers();
  });
});

test('puts displays back exactly where they were after shaking them', () => {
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
