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
    // "three" is not available.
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

/** Taps the cell of a row; row -1 is the random cell. */
const tap = (row: number) => {
  const front = (grid.children[row + 1] as Display).children.at(-1) as Display;
  if (front.touchEnabled) front.events.dispatchEvent({ type: 'touchEnd' });
};
const place = () => [grid.selectRow, grid.selectColumn];

test('the first tap shows a fighter, the second one picks it, and no fighter can be picked twice', () => {
  tap(1);
  expect([shown, picked]).toEqual([[1], []]);
  tap(1);
  expect(picked).toEqual([1]);
  grid.taken.add(1);
  tap(1);
  tap(2);
  expect([shown, picked]).toEqual([[1], [1]]);
});

test('the random cell draws every third frame, and only fighters that can be picked', () => {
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

test('lookAt selects the cell of a row, or the random cell if the row is not available', () => {
  grid.lookAt(3);
  expect([place(), shown]).toEqual([[1, 1], [3]]);
  tap(3);
  expect(picked).toEqual([3]);
  for (const row of [2, -1, 9]) {
    grid.lookAt(row);
    expect(place()).toEqual([0, 0]);
  }
});

test('moveOn skips empty cells, and leads from the last cell to the random one', () => {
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
