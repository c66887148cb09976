import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, step } from '../tools/browser';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

const pixels = async (page: Page) =>
  sharp(await page.screenshot())
    .raw()
    .toBuffer();

test('draws the same picture of a fight after a lost WebGL context', async () => {
  const page = await game.play('p1=folem&p2=pimux&a1=siran&a2=&map=pubu&seed=7&mode=40&touch=1');
  await step(page, 60);
  const before = await pixels(page);
  await page.evaluate(`Promise.all([
    import('/src/engine/Clock.ts'),
    new Promise((restored) => {
      const canvas = document.querySelector('canvas');
      const memory = canvas.getContext('webgl2').getExtension('WEBGL_lose_context');
      canvas.addEventListener('webglcontextlost', () => setTimeout(() => memory.restoreContext()));
      canvas.addEventListener('webglcontextrestored', restored);
      memory.loseContext();
    }),
  ]).then(([{ Clock }]) => {
    Clock.pause();
    step(1);
  })`);
  const after = await pixels(page);
  // Half transparent colours may be rounded differently when a picture is decoded again.
  expect(after.filter((value, i) => Math.abs(value - before[i]) > 8)).toHaveLength(0);
});

test('draws a fighter again for a large screen: only the edges change, also when that is dropped', async () => {
  const page = await game.play('p1=folem&p2=pimux&a1=&a2=&map=pubu&seed=7&mode=40', {
    width: 1280,
    height: 720,
  });
  const small = async () =>
    sharp(await page.screenshot())
      .resize({ width: 128 })
      .raw()
      .toBuffer();
  // Nothing moves on the frame after this one.
  await page.evaluate(`import('/src/engine/SharpTextures.ts').then(({ SharpTextures }) => {
    globalThis.painter = SharpTextures.painter;
    SharpTextures.painter = null;
    step(70);
  })`);
  const before = await small();
  const drawn =
    await page.evaluate(`import('/src/engine/SharpTextures.ts').then(async ({ SharpTextures }) => {
    SharpTextures.painter = globalThis.painter;
    Object.defineProperty(navigator, 'hardwareConcurrency', { value: 8 });
    await SharpTextures.draw(['hero_folem']);
    step(1);
    return SharpTextures.drawn.size;
  })`);
  const after = await small();
  await page.evaluate(`import('/src/engine/SharpTextures.ts').then(({ SharpTextures }) => {
    SharpTextures.drop();
    step(0);
  })`);
  const again = await small();
  expect(drawn).toBeGreaterThan(100);
  for (const picture of [after, again])
    expect(picture.filter((value, i) => Math.abs(value - before[i]) > 24)).toHaveLength(0);
});
