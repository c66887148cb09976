import type { Page } from 'playwright-core';
import type { GameBrowser, Screen } from '../tools/browser';

/** What a page's own code can do for a test: modules by their path below `src`, without the ending. */
const MODULES = `const load = (path) => import('/src/' + path + '.ts');`;

/** Somebody who plays by what he sees: he taps pictures, and knows only the name of the screen that he is on. */
export class Visitor {
  /** What hasn't come after so many milliseconds won't. Files take their time, whatever the game's clock says. */
  private static readonly PATIENCE = 30_000;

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

  until(screen: string): Promise<void> {
    return this.patiently(`"${screen}" to come`, async () => (await this.screen()) === screen);
  }

  /** A finger on the middle of a picture, as soon as it is to be seen. */
  async tap(picture: string): Promise<void> {
    await this.patiently(`"${picture}" to be seen`, async () => {
      const place = await this.find(picture);
      if (place) await this.page.touchscreen.tap(place.x, place.y);
      return place !== null;
    });
    await this.wait(4);
  }

  private async patiently(what: string, happens: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + Visitor.PATIENCE;
    while (!(await happens())) {
      if (Date.now() > end) throw new Error(`Waited in vain for ${what} on "${await this.screen()}".`);
      await this.wait(15);
    }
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
