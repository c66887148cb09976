import { expect, test } from 'vitest';
import { voice as dodes } from '../looks/dodes';
import { voice as fosox } from '../looks/fosox';
import { voice as gosil } from '../looks/gosil';
import { voice as pimux } from '../looks/pimux';
import { speakerOf } from './voice';

test.each([
  ['a bass', pimux, 80, 110],
  ['a baritone', gosil, 105, 130],
  ['a mother of four', dodes, 180, 225],
  ['a girl of nine', fosox, 300, 400],
])('gives %s a fitting pitch', (_, voicing, lowest, highest) => {
  const { pitch } = speakerOf(voicing);
  expect(pitch).toBeGreaterThan(lowest);
  expect(pitch).toBeLessThan(highest);
});
