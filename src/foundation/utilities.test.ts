import { createHash } from 'node:crypto';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Flash } from './Flash';
import { Math2 } from './Math2';
import { quarterOf } from './quarters';
import { ShakeTool } from './ShakeTool';
import { StringUtil } from './StringUtil';
import { Time } from './Time';
import { UUID } from './UUID';
import { VondMath } from './VondMath';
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

test('a choice by level takes any of the entries that weigh as much as the first heavy enough', () => {
  const list = [1, 5, 9, 5].map((rate, id) => ({ id, rate }));
  const draw = (...draws: number[]) => {
    const random = vi.spyOn(Math, 'random');
    for (const value of draws) random.mockReturnValueOnce(value);
    return VondRandom.getRandomByRateLite(list, 'rate', 10);
  };
  expect([draw(0.3, 0), draw(0.3, 0.5), draw(0.95)]).toEqual([list[1], list[3], null]);
});

test('a shuffled list keeps its elements and stays the same list', () => {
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
])('from the middle %o lies at %d degrees', (point, angle) => {
  expect(Math.round(VondMath.getAngleByPoints({ x: 0, y: 0 }, point))).toBe(angle);
});

test('a sum and an average are those of the numbers', () => {
  expect([VondMath.sum(1, 2, 6), VondMath.average(1, 2, 6), VondMath.average()]).toEqual([9, 3, 0]);
});

describe('ids', () => {
  // Lengths on both sides of where the padding needs another block.
  test.each([0, 3, 55, 56, 63, 64, 119, 120])('the digest of %i characters', (length) => {
    const text = 'Zwei Kämpfer, '.repeat(9).slice(0, length);
    expect(UUID.calculate(text)).toBe(createHash('sha1').update(text, 'latin1').digest('hex'));
  });

  test('two of the same moment and the same random number differ', () => {
    vi.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
    vi.spyOn(Math, 'random').mockReturnValue(0.5);
    UUID.counter = 7;
    const [first, second] = [UUID.create(), UUID.create()];
    const digest = createHash('sha1').update('1700000000000nothing8.988465674311579e+3077').digest('hex');
    expect(first.replaceAll('-', '')).toBe(digest.slice(0, 32).toUpperCase());
    expect(first).toMatch(/^[0-9A-F]{8}(-[0-9A-F]{4}){3}-[0-9A-F]{12}$/);
    expect(second).not.toBe(first);
  });
});

test.each([
  [false, 1, true],
  [false, '1', true],
  [false, 'true', true],
  [true, 2, false],
  [true, 'yes', false],
  [true, null, true],
  [true, {}, true],
  [0, '12', 12],
  [5, '', 0],
  [5, null, 0],
  [5, undefined, 0],
  [5, true, 1],
  [5, 'abc', Number.NaN],
  ['a', 3, 3],
  [null, 3, null],
])('a field that holds %o takes %o as %o', (present, given, kept) => {
  const record = { field: present };
  VondUtils.setValueByObject(record, { field: given, unknown: 1 });
  expect(record).toEqual({ field: kept });
});

test.each([
  ['abc@def', 1, 'def'],
  ['a@b@c', 1, 'b'],
  ['a@b@c', 2, ''],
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
    const [, month, day] = now.slice(0, 10).split('-').map(Number);
    expect([Time.getMonth(), Time.getDay()]).toEqual([month, day]);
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
