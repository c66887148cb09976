import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, onPage } from '../tools/browser';
import { PagePlayer } from './PagePlayer';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

test('a player who follows the tutorial completes it, and gets to the menu', async () => {
  const player = await PagePlayer.arrive(game, 'hand=1&screen=guide&touch=1', {
    width: 667,
    height: 375,
    touch: true,
  });
  await player.until('GameScene');
  const tutorial = onPage<typeof import('./onPage/tutorial')>(player.page, '/test/onPage/tutorial.ts');
  /** Presses where the hand is shown, for this many frames. */
  const press = async (frames: number) => {
    const { x, y } = await tutorial.handPlace();
    await player.page.mouse.move(x, y);
    await player.page.mouse.down();
    await player.wait(frames);
    await player.page.mouse.up();
  };
  await player.wait(60);
  expect(await tutorial.hasSky()).toBe(true);
  // Doing nothing completes no step.
  expect(await tutorial.currentStep()).toBe(0);
  await press(40);
  for (const learnt of [1, 2, 3, 4, 5]) {
    expect(await tutorial.currentStep()).toBe(learnt);
    await player.wait(20);
    await press(3);
    await player.wait(110);
  }
  await player.tap('guideSuccess');
  expect(await player.screen()).toBe('HomeScene');
});
