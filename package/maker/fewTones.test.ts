import { expect, test } from 'vitest';
import { fewTones } from './fewTones';

const SIDE = 40;
/** Two colours side by side, with a soft edge between them that differs in every row. */
function twoTones(left: readonly number[], right: readonly number[]): Buffer {
  const pixels = Array.from({ length: SIDE * SIDE }, (_, i) => {
    const [x, y] = [i % SIDE, Math.floor(i / SIDE)];
    const share = x < 19 ? 0 : x > 20 ? 1 : (y + 1 + (x - 19) * SIDE) / (2 * SIDE + 1);
    return left.map((value, c) => Math.round(value + (right[c] - value) * share));
  });
  return Buffer.from(pixels.flat());
}

const at = (picture: Buffer, x: number, y: number) => [
  ...picture.subarray((y * SIDE + x) * 4).subarray(0, 4),
];
const colorsIn = (picture: Buffer) =>
  new Set(Array.from({ length: SIDE * SIDE }, (_, i) => picture.readUInt32LE(i * 4))).size;

const [BLACK, SOOT, WHITE, CLEAR] = [
  [12, 10, 20, 255],
  [24, 22, 32, 255],
  [250, 252, 255, 255],
  [0, 0, 0, 0],
];

test.each([
  ['dark and bright', BLACK, WHITE],
  ['two dark tones', BLACK, SOOT],
  ['transparent and bright', CLEAR, WHITE],
])('keeps flat tones and reduces the colours between them: %s', (_, left, right) => {
  const before = twoTones(left, right);
  const after = fewTones(before, SIDE);
  for (const [x, y] of [
    [0, 0],
    [5, 20],
    [30, 20],
    [39, 39],
  ])
    expect(at(after, x, y)).toEqual(at(before, x, y));
  expect(colorsIn(after)).toBeLessThan(20);
  for (let y = 0; y < SIDE; y++)
    for (const x of [19, 20]) {
      const [one, other] = [at(before, x, y), at(after, x, y)];
      expect(Math.abs((one[1] * one[3] - other[1] * other[3]) / 255)).toBeLessThan(45);
    }
});

test('keeps a faint line whole', () => {
  const before = twoTones(WHITE, WHITE);
  for (let x = 5; x < 35; x++) before.set([222, x % 2 ? 231 : 222, 227, 255], (20 * SIDE + x) * 4);
  const after = fewTones(before, SIDE);
  for (let x = 5; x < 35; x++) expect(at(after, x, 20)[1]).toBeLessThan(240);
});
