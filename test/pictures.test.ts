import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, onPage, step } from '../tools/browser';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

const pictures = (page: Page) => onPage<typeof import('./onPage/pictures')>(page, '/test/onPage/pictures.ts');

const pixels = async (page: Page) =>
  sharp(await page.screenshot())
    .raw()
    .toBuffer();

test('draws the same picture of a fight after a lost WebGL context', async () => {
  const page = await game.play('p1=folem&p2=pimux&a1=siran&a2=&map=pubu&seed=7&mode=40&touch=1');
  await step(page, 60);
  const before = await pixels(page);
  await pictures(page).loseContext();
  await step(page, 0);
  const after = await pixels(page);
  // Half transparent colours may be rounded differently when a picture is decoded again.
  expect(after.filter((value, i) => Math.abs(value - before[i]) > 8)).toHaveLength(0);
});

test('sharper textures for a large screen change only the edges of a fighter, and can be dropped again', async () => {
  const page = await game.play('p1=folem&p2=pimux&a1=&a2=&map=pubu&seed=7&mode=40', {
    width: 1280,
    height: 720,
  });
  const small = async () =>
    sharp(await page.screenshot())
      .resize({ width: 128 })
      .raw()
      .toBuffer();
  await pictures(page).disableSharpTextures();
  // Nothing moves between frames 70 and 71, so their screenshots can be compared.
  await step(page, 70);
  const before = await small();
  const drawn = await pictures(page).drawSharpTextures('hero_folem');
  await step(page, 1);
  const after = await small();
  await pictures(page).dropSharpTextures();
  await step(page, 0);
  const again = await small();
  expect(drawn).toBeGreaterThan(100);
  for (const picture of [after, again])
    expect(picture.filter((value, i) => Math.abs(value - before[i]) > 24)).toHaveLength(0);
});

test('sharpens all enlarged textures and no others', async () => {
  const page = await game.play('p1=folem&p2=pimux&a1=&a2=&map=pubu&seed=7&mode=40', {
    width: 1280,
    height: 720,
  });
  await step(page, 60);
  const drawn = await pixels(page);
  expect(await pictures(page).countShaders()).toBe(2);
  for (const sharpens of [true, false]) {
    await pictures(page).drawWithOneShader(sharpens);
    expect((await pixels(page)).equals(drawn)).toBe(sharpens);
  }
});
