import { expect, test } from 'vitest';
import { FighterLabel, WIN_LOOP_FRAMES } from '../../fighter/FighterLabel';
import { IDLE_POSES } from '../../fighter/idlePoses';
import { awePictureAt, framesAhead, idlePictureAt } from './idlePictures';

const seen = (label: string, frames: number) =>
  Array.from({ length: frames }, (_, held) => framesAhead(label, held));

test('the picture of a held guard changes every two frames, that of an attack does not', () => {
  expect(seen(FighterLabel.GUARD, 6)).toEqual([0, 0, 1, 1, 2, 2]);
  expect(seen('砍1', 6)).toEqual([0, 0, 0, 0, 0, 0]);
});

test.each([
  ['a winner keeps cheering', FighterLabel.WIN, -WIN_LOOP_FRAMES, 0],
  ['a fighter held in a throw keeps writhing', FighterLabel.HURT, 5, 10],
])('%s without skipping a picture', (_, label, first, last) => {
  const pictures = seen(label, 120);
  const later = pictures.slice(30);
  expect([Math.min(...later), Math.max(...later)]).toEqual([first, last]);
  expect(Math.max(...pictures.slice(1).map((ahead, i) => Math.abs(ahead - pictures[i])))).toBe(1);
});

test.each([0, 0.4, 1])(
  'a waiting fighter sometimes makes a gesture, and each animation starts at its beginning',
  (temper) => {
    const pictures = Array.from({ length: 3000 }, (_, stood) => idlePictureAt(stood, temper));
    const begins = [IDLE_POSES.leisure.from, IDLE_POSES.whim.from];
    const jumps = pictures.filter((picture, i) => i > 0 && ![0, 1].includes(picture - pictures[i - 1]));
    expect(new Set(jumps)).toEqual(new Set([begins[0]]));
    expect(pictures.indexOf(begins[1])).toBeGreaterThanOrEqual(4 * 30);
    expect(Math.max(...pictures)).toBe(begins[1] + IDLE_POSES.whim.length - 1);
  },
);

test('a fighter who watches a super move keeps trembling without skipping a picture', () => {
  const pictures = Array.from({ length: 300 }, (_, watched) => awePictureAt(watched));
  expect(Math.max(...pictures.slice(1).map((picture, i) => Math.abs(picture - pictures[i])))).toBe(1);
  expect(new Set(pictures.slice(100)).size).toBeGreaterThan(2);
});
