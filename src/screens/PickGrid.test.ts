import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../engine/Clock';
import type { Display } from '../engine/Display';
import { stage } from '../engine/Stage';
import { PickGrid } from './PickGrid';

const choices = ['one', 'two', 'three', 'four', 'five'].map((NAME) => ({ NAME, NAME_CN: NAME }));

let grid: PickGrid;
let shown: number[];
let picked: number[];

beforeEach(() => {
  stage.removeChildren();
  [shown, picked] = [[], []];
  grid = new PickGrid({
    choices,
    // "three" has not come to town yet.
    isHere: (id) => id !== 'three',
    side: 1,
    columnNum: 3,
    step: [65, 70],
    onShow: (row) => shown.push(row),
    onPick: (row) => picked.push(row),
  });
  stage.addChild(grid);
  grid.changeBox(0, 0);
});

/** On the drawer of a row; the lots lie in that of row -1. */
const tap = (row: number) => {
  const front = (grid.children[row + 1] as Display).children.at(-1) as Display;
  if (front.touchEnabled) front.events.dispatchEvent({ type: 'touchEnd' });
};
const place = () => [grid.selectRow, grid.selectColumn];

test('a first tap looks at somebody, a second takes him, and nobody is taken twice', () => {
  tap(1);
  expect([shown, picked]).toEqual([[1], []]);
  tap(1);
  expect(picked).toEqual([1]);
  grid.taken.add(1);
  tap(1);
  tap(2);
  expect([shown, picked]).toEqual([[1], [1]]);
});

test('the lots show somebody new every third frame, and only who can be taken', () => {
  tap(-1);
  expect(picked).toEqual([0]);
  for (const row of [0, 1, 3]) grid.taken.add(row);
  tap(-1);
  Clock.step(2);
  expect([shown, picked]).toEqual([[], [0]]);
  Clock.step(1);
  tap(-1);
  expect([shown, picked]).toEqual([[4], [0, 4]]);
  stage.removeChild(grid);
  Clock.step(9);
  expect(shown).toEqual([4]);
});

test('it opens on whoever is wanted, and on the lots when he is not here', () => {
  grid.lookAt(3);
  expect([place(), shown]).toEqual([[1, 1], [3]]);
  tap(3);
  expect(picked).toEqual([3]);
  for (const row of [2, -1, 9]) {
    grid.lookAt(row);
    expect(place()).toEqual([0, 0]);
  }
});

test('from a drawer it goes on to the next that has somebody in it, from the last to the lots', () => {
  tap(1);
  grid.moveOn();
  expect([place(), shown]).toEqual([
    [1, 1],
    [1, 3],
  ]);
  grid.moveOn();
  grid.moveOn();
  expect(place()).toEqual([0, 0]);
  grid.moveOn();
  expect(place()).toEqual([0, 0]);
});
