import type { Page } from 'playwright-core';

interface Steps {
  readonly frames: number;
  readonly ours: number;
  readonly flipBook: number;
}

/**
 * Measures one step of a fighter's clip on the page and, for comparison, of the drawing library's own
 * `AnimatedSprite` with the same textures.
 */
export async function clipSteps(page: Page, hero: string): Promise<string> {
  const { frames, ours, flipBook } = await page.evaluate<Steps>(`Promise.all([
    import('/src/engine/pixi.ts'),
    import('/src/engine/Resources.ts'),
    import('/src/foundation/MivraClip.ts'),
  ]).then(([{ AnimatedSprite }, { Resources }, { MivraClip }]) => {
    const movie = Resources.get('hero_${hero}_json');
    const [symbol, { totalFrame }] = Object.entries(movie.mcObjs).reduce((longest, next) =>
      next[1].totalFrame > longest[1].totalFrame ? next : longest,
    );
    const sheet = Resources.getSheet('hero_${hero}0_json');
    const pictures = sheet.names.map((name) => sheet.getTexture(name).native);
    const clip = new MivraClip(['hero_${hero}0_json', 'hero_${hero}1_json'], movie, symbol);
    const book = new AnimatedSprite(Array.from({ length: totalFrame }, (_, i) => pictures[i % pictures.length]));
    // As in a fight: the boxes of the reaches rest, and one move follows another.
    clip.getChildMovie('AImain').gotoAndStop(1);
    const measure = (step) => {
      const steps = totalFrame * 20;
      for (let i = 0; i < steps; i++) step(i);
      const begin = performance.now();
      for (let i = 0; i < steps; i++) step(i);
      return ((performance.now() - begin) * 1000) / steps;
    };
    const ours = measure((i) => {
      clip.nextFrame();
      if (clip.currFrame !== i % totalFrame) clip.gotoAndStop((i % totalFrame) + 1);
    });
    return { frames: totalFrame, ours, flipBook: measure((i) => book.gotoAndStop(i % totalFrame)) };
  })`);
  return (
    `A step of a clip of ${frames} frames: ${ours.toFixed(2)} µs, 20 are the most ` +
    `(flip-book: ${flipBook.toFixed(2)} µs)`
  );
}
