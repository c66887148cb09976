import { beforeEach, describe, expect, test } from 'vitest';
import { GameConfig } from '../content/GameConfig';
import { Rectangle } from '../engine/Rectangle';
import { Texture } from '../engine/Texture';
import type { IGameSprite } from '../fighter/IGameSprite';
import { movie, symbol, type Thing } from '../fighter/testing/fixture';
import { MivraClip } from '../foundation/MivraClip';
import { PictureSet } from '../foundation/PictureSet';
import { MapMain } from './MapMain';

/** Every texture is a plank of 100 by 20 pixels. */
class Planks extends PictureSet {
  override get(): Texture {
    return new Texture(100, 20);
  }
}

const part = (mcName: string, x: number, y: number, libName = 'marker'): Thing => ({
  at: [0, 0],
  mcName,
  libName,
  x,
  y,
});
const plank = (x: number, y: number, a = 1): Thing => ({ at: [0, 0], libName: 'i_1', x, y, a });

const LINES = [
  part('line_left', 40, 0),
  part('line_right', 960, 0),
  part('line_bottom', 0, 400),
  part('line_player_bottom', 0, 380),
];
const STARTS = [part('p1', 200, 380), part('p2', 700, 380)];

function stage(things: readonly Thing[]): MapMain {
  const data = movie({
    root: symbol(1, things),
    marker: symbol(1),
    ground: symbol(1, [plank(0, 380, 10)]),
    floors: symbol(1, [plank(500, 300, 2), plank(600, 295), plank(100, 200)]),
    props: symbol(1, [part('', 300, 300, 'prop'), plank(300, 300)]),
    prop: symbol(1, [plank(0, 0)]),
  });
  return new MapMain(new MivraClip(new Planks([]), data, 'root'), 'test');
}

beforeEach(() => {
  GameConfig.GAME_SIZE = { x: 800, y: 480 };
});

test('moves a stage so that its bottom line is 30 pixels above the lower edge of the view', () => {
  const map = stage([part('map', 0, 0, 'ground'), ...LINES, ...STARTS]);
  map.initlize();
  const { left, right, bottom, playerBottom, p1pos, p2pos } = map;
  expect({ left, right, bottom, playerBottom }).toEqual({
    left: 40,
    right: 960,
    bottom: 450,
    playerBottom: 430,
  });
  expect([p1pos, p2pos]).toEqual([
    { x: 200, y: 430 },
    { x: 700, y: 430 },
  ]);
  expect([map.mapLayer?.y, map.getStageSize(), map.getMapBottomDistance()]).toEqual([
    50,
    { x: 1000, y: 480 },
    20,
  ]);
});

test.each([
  ['p1', STARTS[1]],
  ['p2', STARTS[0]],
])('refuses a stage without the place "%s"', (missing, other) => {
  const map = stage([part('map', 0, 0, 'ground'), ...LINES, other]);
  expect(() => map.initlize()).toThrow(`"test" has no place "${missing}"`);
});

describe('floors', () => {
  let map: MapMain;
  beforeEach(() => {
    map = stage([part('map', 0, 0, 'ground'), part('floor', 10, 0, 'floors'), ...LINES, ...STARTS]);
    map.initlize();
  });

  test.each([
    ['just before the right end', 709, 350, 350],
    ['not at the right end', 710, 350, undefined],
    ['not at the left end', 510, 350, undefined],
    ['not 10 pixels below', 520, 360, undefined],
    ['the first of two that match', 650, 347, 350],
    ['another floor', 111, 250, 250],
  ])('are found by position: %s', (_where, x, y, floor) => {
    expect(map.getFloorHitTest(x, y, 10)?.y).toBe(floor);
  });
});

test('a prop is half transparent only while it covers a sprite', () => {
  const map = stage([part('map', 0, 0, 'ground'), part('front', 0, 0, 'props'), ...LINES, ...STARTS]);
  map.initlize();
  const body = new Rectangle(390, 360, 40, 80);
  const sprites = [{ getArea: () => null }, { getArea: () => body }] as unknown as IGameSprite[];
  map.gameState = { getGameSprites: () => sprites };
  const alphas = () => map.frontLayer?.children.map(({ alpha }) => alpha);
  map.render(0);
  expect(alphas()).toEqual([0.5, 1]);
  // The view moves 200 to the right, the foreground a tenth of that to the left.
  map.render(-200);
  expect([map.frontLayer?.x, map.frontLayer?.y]).toEqual([-20, 50]);
  expect(alphas()).toEqual([1, 1]);
});
