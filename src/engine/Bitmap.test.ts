import { afterEach, beforeEach, expect, test } from 'vitest';
import { Bitmap } from './Bitmap';
import { Display } from './Display';
import { ColorMatrixFilter } from './filters';
import { Rectangle as PixiRectangle, Texture as PixiTexture, type Sprite, TextureSource } from './pixi';
import { Rectangle } from './Rectangle';
import { Texture } from './Texture';

beforeEach(() => {
  Display.draws = true;
});
afterEach(() => {
  Display.draws = false;
});

test('a scrollRect cuts the texture without a mask, and null shows the whole texture again', () => {
  const whole = new PixiTexture({
    source: new TextureSource({ width: 100, height: 100 }),
    frame: new PixiRectangle(50, 0, 20, 40),
    orig: new PixiRectangle(0, 0, 40, 80),
    trim: new PixiRectangle(10, 30, 20, 40),
  });
  const bitmap = new Bitmap(new Texture(40, 80, () => whole));
  const shown = () => (bitmap.children[0] as Sprite).texture;
  for (const height of [70, 50]) {
    bitmap.scrollRect = new Rectangle(0, 40, 40, height - 40);
    expect([shown().trim, shown().frame]).toMatchObject([
      { x: 10, y: 40, width: 20, height: height - 40 },
      { x: 50, y: 10, width: 20, height: height - 40 },
    ]);
  }
  expect(bitmap.mask).toBeNull();
  bitmap.scrollRect = null;
  expect([shown() === whole, whole.destroyed]).toEqual([true, false]);
});

test('a filter that only multiplies colours becomes a tint, without a filter pass', () => {
  const bitmap = new Bitmap();
  bitmap.filterList = [ColorMatrixFilter.tint(1, 0.2, -1)];
  expect([bitmap.tint, bitmap.filters?.length ?? 0]).toEqual([0xff3300, 0]);
  bitmap.filterList = null;
  expect(bitmap.tint).toBe(0xffffff);
});
