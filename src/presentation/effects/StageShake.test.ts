import { expect, test } from 'vitest';
import { StageShake } from './StageShake';

type Push = readonly [power: number, ms: number];

const offsets = (shake: StageShake, ticks: number) =>
  Array.from({ length: ticks }, () => {
    shake.renderAnimate();
    return shake.offset;
  });

test.each<[string, Push[], number[]]>([
  ['fades out within its duration', [[10, 500]], [10, -8, 8, -6, 6, -4, 4, -2, 0, 0]],
  ['begins to the left with a negative power', [[-10, 500]], [-10, 8, -8, 6]],
  ['keeps its power with a duration of -1', [[4, -1]], [4, -4, 4, -4, 4, -4]],
  [
    'is not reduced by a weaker one',
    [
      [10, 500],
      [2, 500],
    ],
    [10, -8, 8, -6],
  ],
])('a shake %s', (_, pushes, expected) => {
  const shake = new StageShake();
  for (const push of pushes) shake.add(...push);
  expect(offsets(shake, expected.length)).toEqual(expected);
});

test('an endless shake ends with the next one that has a duration', () => {
  const shake = new StageShake();
  shake.add(4, -1);
  offsets(shake, 20);
  shake.add(0, 500);
  expect(offsets(shake, 12).at(-1)).toBe(0);
});
