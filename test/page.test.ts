import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, onPage, step } from '../tools/browser';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

const FIGHT = 'p1=folem&p2=pimux&a1=&a2=&map=pubu&seed=7&mode=40';

const inside = (page: Page) => onPage<typeof import('./onPage/page')>(page, '/test/onPage/page.ts');

/** Counts the colours of a screenshot, roughly. An empty page has one. */
async function colours(page: Page): Promise<number> {
  const { default: sharp } = await import('sharp');
  const { data, info } = await sharp(await page.screenshot())
    .raw()
    .toBuffer({ resolveWithObject: true });
  const seen = new Set<number>();
  for (let i = 0; i < data.length; i += info.channels * 7) {
    seen.add((data[i] >> 4) * 256 + (data[i + 1] >> 4) * 16 + (data[i + 2] >> 4));
  }
  return seen.size;
}

test('opens a fight and draws it', async () => {
  const page = await game.play(FIGHT);
  await step(page, 30);
  expect(await colours(page)).toBeGreaterThan(40);
});

test('draws a frame of the fight in a few draw calls', async () => {
  const page = await game.play(FIGHT);
  await step(page, 60);
  const draws = await inside(page).countDrawCalls(20);
  expect(draws).toBeGreaterThan(0);
  // Only enlarged textures use the sharpening shader, and each change of the shader costs a draw call.
  expect(draws).toBeLessThan(5);
});

test('measures a text at once, and each run of a text has its own size', async () => {
  const page = await game.play(FIGHT);
  const [small, large, mixed, none] = await inside(page).measureTexts();
  expect(large / small).toBeCloseTo(2, 0);
  expect(mixed).toBeGreaterThan(large * 2.9);
  expect(mixed).toBeLessThan(large * 4);
  expect(none).toBe(0);
});

test('masks by the alpha of a bitmap, adds the colours of a clip, and clips to a scrollRect', async () => {
  const page = await game.play(FIGHT);
  const seen = await inside(page).drawCovered();
  const [ground, green] = [
    [128, 0, 0],
    [0, 255, 0],
  ];
  expect(seen).toEqual({
    ...{ masked: green, cut: ground, added: [128, 0, 128] },
    ...{ within: green, beside: ground, below: ground },
  });
});

test('splits a long text into pages that fit, without losing any of it', async () => {
  const page = await game.play(FIGHT);
  const { pages, heights, text } = await inside(page).splitText(72);
  expect(pages.length).toBeGreaterThan(3);
  expect(pages.join('')).toBe(text);
  expect(Math.max(...heights)).toBeLessThanOrEqual(72);
});

/** The `actionState` of a fighter who attacks. */
const ATTACKING = 10;

test('a key starts its move on the next frame, even if it is released before', async () => {
  const page = await game.play(`${FIGHT}&touch=0`);
  await step(page, 30);
  expect((await inside(page).fighter()).actionState).toBe(0);
  await page.keyboard.down('KeyJ');
  await page.keyboard.up('KeyJ');
  await step(page, 1);
  expect((await inside(page).fighter()).actionState).toBe(ATTACKING);
});

test('a fighter keeps walking when a finger slips onto the Tab key', async () => {
  const page = await game.play(`${FIGHT}&touch=0`);
  await step(page, 30);
  const start = await inside(page).fighter();
  await page.keyboard.down('KeyD');
  await page.keyboard.press('Tab');
  await step(page, 10);
  expect((await inside(page).fighter()).x).toBeGreaterThan(start.x + 10);
});

test('walks and attacks by touch, and releases a button when the finger slides off', async () => {
  const page = await game.play(`${FIGHT}&touch=1`, { width: 640, height: 360, touch: true });
  await step(page, 30);
  const session = await page.context().newCDPSession(page);
  const touch = (type: string, ...touchPoints: { x: number; y: number; id: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
  const start = await inside(page).fighter();
  const stick = { x: 110, y: 300, id: 1 };
  await touch('touchStart', stick);
  await step(page, 10);
  const walked = await inside(page).fighter();
  expect(walked.x).toBeGreaterThan(start.x + 10);

  await touch('touchStart', stick, { x: 640 - 150, y: 360 - 100, id: 2 });
  await step(page, 1);
  expect((await inside(page).fighter()).actionState).toBe(ATTACKING);

  await touch('touchMove', { x: 320, y: 40, id: 1 }, { x: 320, y: 80, id: 2 });
  await touch('touchEnd');
  await step(page, 60);
  const stopped = await inside(page).fighter();
  await step(page, 5);
  expect(await inside(page).fighter()).toEqual({ x: stopped.x, actionState: 0 });
});

test('runs at 30 frames a second at most, and stops while the page is hidden', async () => {
  const page = await game.visit(FIGHT);
  await inside(page).waitForFight();
  const seen = await inside(page).countFrames(1500, 4);
  expect(seen.frames).toBeLessThanOrEqual(seen.seconds * 30 + 2);
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  expect((await inside(page).countFrames(300)).frames).toBe(0);
});
