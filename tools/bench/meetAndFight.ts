import type { Page } from 'playwright-core';
import { type GameBrowser, onPage } from '../browser';

/** Opens a fight between two computer opponents as players do, through the versus screen. */
export async function meetAndFight(game: GameBrowser, query: string): Promise<Page> {
  const page = await game.play(`screen=versus&eve=1&${query}`);
  await onPage<typeof import('./onPage')>(page, '/tools/bench/onPage.ts').goToFight();
  return page;
}
