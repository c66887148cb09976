import { expect, test } from 'vitest';
import { speakerOf } from './voice';

test.each([
  ['pimux', 'a bass', 80, 110],
  ['gosil', 'a baritone', 105, 130],
  ['zaro', 'a man who says "good boy"', 105, 130],
  ['dodes', 'a mother of four', 180, 225],
  ['zepes', 'an old woman who calls everybody "child"', 180, 225],
  ['fosox', 'a girl of nine', 300, 400],
])('%s speaks as %s', (id, _, lowest, highest) => {
  const { pitch } = speakerOf(id);
  expect(pitch).toBeGreaterThan(lowest);
  expect(pitch).toBeLessThan(highest);
});
