import { expect, test } from 'vitest';
import { ENCORE, FighterLabel } from '../../fighter/FighterLabel';
import { aheadOf } from './aheadOf';

const seen = (label: string, frames: number) =>
  Array.from({ length: frames }, (_, held) => aheadOf(label, held));

test('a held guard goes on, a blow stays what it is', () => {
  expect(seen(FighterLabel.GUARD, 6)).toEqual([0, 0, 1, 1, 2, 2]);
  expect(seen('砍1', 6)).toEqual([0, 0, 0, 0, 0, 0]);
});

test.each([
  ['a winner rejoices', FighterLabel.WIN, -ENCORE, 0],
  ['who is held in a throw writhes', FighterLabel.HURT, 5, 10],
])('%s without a jump for as long as he is seen', (_, label, first, last) => {
  const pictures = seen(label, 120);
  const later = pictures.slice(30);
  expect([Math.min(...later), Math.max(...later)]).toEqual([first, last]);
  expect(Math.max(...pictures.slice(1).map((ahead, i) => Math.abs(ahead - pictures[i])))).toBe(1);
});
