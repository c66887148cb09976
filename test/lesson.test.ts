import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { PagePlayer } from './PagePlayer';

let game: GameBrowser;

beforeAll(async () => {
  game = await GameBrowser.open();
});
afterAll(() => game.close());

test('a player who follows the tutorial completes it, and gets to the menu', async () => {
  const visitor = await PagePlayer.arrive(game, 'hand=1&screen=guide&touch=1', {
    width: 667,
    height: 375,
    touch: true,
  });
  await visitor.until('GameScene');
  const step = () => visitor.run<number>(`return (await load('progress/DataGuide')).DataGuide.currGuideStep`);
  /** Presses where the hand is shown, for this many frames. */
  const press = async (frames: number) => {
    const { x, y } = await visitor.run<{ x: number; y: number }>(`
      const [{ stage }, { DataGuide }] = [await load('engine/Stage'), await load('progress/DataGuide')];
      const { hand } = DataGuide.overlay;
      const { left, top, scale } = stage.onPage;
      return { x: left + hand.x * scale, y: top + hand.y * scale };`);
    await visitor.page.mouse.move(x, y);
    await visitor.page.mouse.down();
    await visitor.wait(frames);
    await visitor.page.mouse.up();
  };
  await visitor.wait(60);
  const lacksSky = `return (await load('fight/GameCtrl')).GameCtrl.I.gameRunData.map.bgLayer.texture === null`;
  expect(await visitor.run<boolean>(lacksSky)).toBe(false);
  // Doing nothing completes no step.
  expect(await step()).toBe(0);
  await press(40);
  for (const learnt of [1, 2, 3, 4, 5]) {
    expect(await step()).toBe(learnt);
    await visitor.wait(20);
    await press(3);
    await visitor.wait(110);
  }
  await visitor.tap('guideSuccess');
  expect(await visitor.screen()).toBe('HomeScene');
});
