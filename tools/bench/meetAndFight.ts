import type { Page } from 'playwright-core';
import type { GameBrowser } from '../browser';

/** Opens a fight between two computer opponents as players do, through the versus screen. */
export async function meetAndFight(game: GameBrowser, query: string): Promise<Page> {
  const page = await game.play(`screen=versus&eve=1&${query}`);
  await page.evaluate(`import('/src/screens/GameScene.ts').then(({ GameScene }) => new Promise((done) => {
    requestAnimationFrame(function meetingFrame() {
      step(1);
      if (GameScene.instance) done();
      else requestAnimationFrame(meetingFrame);
    });
  }))`);
  return page;
}
