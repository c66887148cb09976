import type { Page } from 'playwright-core';
import type { GameBrowser, Screen } from '../tools/browser';

/** What a page's own code can do for a test: modules by their path below `src`, without the ending. */
const MODULES = `const load = (path) => import('/src/' + path + '.ts');`;

/** Somebody who plays by what he sees: he taps pictures, and knows only the name of the screen that he is on. */
export class Visitor {
  /** Taps that found nothing to meet within this many frames of the game have failed. */
  private static readonly PATIENCE = 1200;

  private constructor(readonly page: Page) {}

  static async arrive(game: GameBrowser, query: string, screen: Screen): Promise<Visitor> {
    const visitor = new Visitor(await game.visit(query, screen));
    await visitor.page.waitForSelector('canvas', { timeout: 60_000 });
    return visitor;
  }

  /** Runs code in the page, with `load` for the game's modules. */
  run<T = void>(code: string): Promise<T> {
    return this.page.evaluate<T>(`(async () => { ${MODULES} ${code} })()`);
  }

  screen(): Promise<string> {
    return this.run(
      `const { SceneManager } = await load('foundation/SceneManager');
      return SceneManager.Instance.currentScene?.constructor.name ?? '';`,
    );
  }

  /** Lets time pass faster than it does. */
  async wait(frames: number): Promise<void> {
    await this.run(`const { Clock } = await load('engine/Clock'); Clock.step(${frames});`);
  }

  async until(screen: string): Promise<void> {
    for (let frames = 0; (await this.screen()) !== screen; frames += 15) {
      if (frames > Visitor.PATIENCE)
        throw new Error(`"${screen}" never came: still "${await this.screen()}".`);
      await this.wait(15);
    }
  }

  /** A finger on the middle of a picture, as soon as it is to be seen. */
  async tap(picture: string): Promise<void> {
    for (let frames = 0; frames <= Visitor.PATIENCE; frames += 15) {
      const place = await this.find(picture);
      if (place) {
        await this.page.touchscreen.tap(place.x, place.y);
        await this.wait(4);
        return;
      }
      await this.wait(15);
    }
    throw new Error(`Nobody can see "${picture}" on "${await this.screen()}".`);
  }

  /** Where a picture is on the page, if all of its middle is on the screen. */
  private find(picture: string): Promise<{ x: number; y: number } | null> {
    return this.run(`
      const [{ stage }, { Ress }] = [await load('engine/Stage'), await load('foundation/Ress')];
      const texture = Ress.getTexture('${picture}_png');
      const search = (node) => {
        if (!node.visible || node.alpha === 0) return null;
        for (const child of [...node.children].reverse()) {
          const found = search(child);
          if (found) return found;
        }
        return texture && node.texture === texture && node.getTransformedBounds ? node : null;
      };
      const found = search(stage);
      if (!found) return null;
      const { x, y, width, height } = found.getTransformedBounds(stage);
      const [left, top] = [x + width / 2, y + height / 2];
      if (left < 0 || top < 0 || left > stage.stageWidth || top > stage.stageHeight) return null;
      const { onPage } = stage;
      return { x: onPage.left + left * onPage.scale, y: onPage.top + top * onPage.scale };`);
  }
}
