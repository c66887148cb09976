import { createHash } from 'node:crypto';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { Flash } from './Flash';
import { Math2 } from './Math2';
import { quarterOf } from './quarters';
import { UUID } from './UUID';
import { VondUtils } from './VondUtils';

afterEach(() => vi.restoreAllMocks());

/** Returns the results of `draw` for the lowest and the highest random number. */
const ends = (draw: () => number): number[] =>
  [0, 0.999999].map((value) => {
    vi.spyOn(Math, 'random').mockReturnValue(value);
    return draw();
  });

test('random whole numbers include both ends of their range and nothing beyond', () => {
  expect(ends(() => Flash.random(5))).toEqual([0, 4]);
  expect(ends(() => Flash.random(1))).toEqual([0, 0]);
  expect(ends(() => Math2.numberBetween(5, 3, true))).toEqual([3, 5]);
});

describe('ids', () => {
  // Lengths just below and above those at which the padding needs another block.
  test.each([0, 3, 55, 56, 63, 64, 119, 120])('the SHA-1 of %i characters is correct', (length) => {
    const text = 'Zwei Kämpfer, '.repeat(9).slice(0, length);
    expect(UUID.calculate(text)).toBe(createHash('sha1').update(text, 'latin1').digest('hex'));
  });

  test('ids created at the same time with the same random number differ', () => {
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
])('setValueByObject: a field of %o that is given %o becomes %o', (present, given, kept) => {
  const record = { field: present };
  VondUtils.setValueByObject(record, { field: given, unknown: 1 });
  expect(record).toEqual({ field: kept });
});

test.each([
  [0, 0, 'right'],
  [-5, -5, 'up'],
  [5, -5, 'right'],
  [5, 5, 'down'],
  [-5, 5, 'left'],
  [-9, 1, 'left'],
] as const)('a finger at %i, %i from the middle points %s', (x, y, quarter) => {
  expect(quarterOf(x, y)).toBe(quarter);
});

test.each([
  [5, 3],
  [1, 0],
  [0, 0],
  [-1, 0],
  [-5, -3],
])('num_wake by 2 changes %i to %i', (from, to) => {
  expect(VondUtils.num_wake(from, 2) + 0).toBe(to);
});
