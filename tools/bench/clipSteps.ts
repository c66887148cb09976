import type { Page } from 'playwright-core';
import { onPage } from '../browser';

/**
 * Measures one step of a fighter's clip on the page and, for comparison, of the drawing library's own
 * `AnimatedSprite` with the same textures.
 */
export async function clipSteps(page: Page, hero: string): Promise<string> {
  const bench = onPage<typeof import('./onPage')>(page, '/tools/bench/onPage.ts');
  const { frames, ours, animatedSprite } = await bench.measureClips(hero);
  return (
    `A step of a clip of ${frames} frames: ${ours.toFixed(2)} µs, the limit is 20 ` +
    `(AnimatedSprite: ${animatedSprite.toFixed(2)} µs)`
  );
}
