import type { Page } from 'playwright-core';
import { type GameBrowser, PATIENCE, type Screen } from '../tools/browser';

/** What a page's own code can do for a test: modules by their path below `src`, without the ending. */
const MODULES = `const load = (path) => import('/src/' + path + '.ts');`;

/** To the title, at his own pace: with "hand=1" in the address time passes only while he waits for something. */
export const TITLE = 'hand=1&screen=menu';

/** Somebody who plays by what he sees: he taps pictures, and knows only the name of the screen that he is on. */
export class Visitor {
  private constructor(readonly page: Page) {}

  static async arrive(game: GameBrowser, query: string, screen: Screen): Promise<Visitor> {
    const visitor = new Visitor(await game.visit(query, screen));
    await visitor.settle();
    return visitor;
  }

  /** As if the page had been opened anew. */
  async comeAgain(): Promise<void> {
    await this.page.reload();
    await this.settle();
  }

  /** Closes the page, as somebody does who has had enough. */
  async leave(): Promise<void> {
    await this.page.close();
  }

  private async settle(): Promise<void> {
    await this.page.waitForSelector('canvas');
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

  /** Where time passes by hand, nothing is drawn but what he looks at. */
  async look(): Promise<void> {
    await this.run('globalThis.step?.(1);');
  }

  until(screen: string): Promise<void> {
    return this.patiently(`"${screen}" to come`, async () => (await this.screen()) === screen);
  }

  /** A finger on the middle of a picture, as soon as it is to be seen, takes touches and has come to rest. */
  async tap(picture: string): Promise<void> {
    await this.patiently(`"${picture}" to be seen`, async () => {
      const place = await this.find(picture);
      if (place) await this.page.touchscreen.tap(place.x, place.y);
      return place !== null;
    });
    await this.wait(3);
    await this.look();
  }

  /** A number, key by key. */
  async type(number: string): Promise<void> {
    for (const digit of number) await this.tap(`meetKey${digit}`);
  }

  /** The number of the room that waits for somebody, as soon as it is to be seen. */
  async readNumber(): Promise<string> {
    let number = '';
    await this.patiently('the number of a room', async () => {
      number = await this.run(`
        const [{ stage }, { TextField }] = [await load('engine/Stage'), await load('engine/TextField')];
        const read = (node) => {
          if (!node.visible) return '';
          if (node instanceof TextField) return /^\\d$/.test(node.text) ? node.text : '';
          return node.children.map(read).join('');
        };
        return read(stage);`);
      return number.length === 4;
    });
    return number;
  }

  private async patiently(what: string, happens: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + PATIENCE;
    while (!(await happens())) {
      if (Date.now() > end) throw new Error(`Waited in vain for ${what} on "${await this.screen()}".`);
      await this.wait(15);
      // Files come by the clock on the wall, and need the machine meanwhile.
      await this.page.waitForTimeout(20);
    }
  }

  /** Where a picture rests on the page, if its middle is on the screen. */
  private find(picture: string): Promise<{ x: number; y: number } | null> {
    return this.run(`
      const [{ stage }, { Ress }, { Clock }] =
        [await load('engine/Stage'), await load('foundation/Ress'), await load('engine/Clock')];
      const texture = Ress.getTexture('${picture}_png');
      const search = (node) => {
        if (!node.visible || node.alpha === 0 || node.touchChildren === false) return null;
        for (const child of [...node.children].reverse()) {
          const found = search(child);
          if (found) return found;
        }
        return texture && node.texture === texture && node.getTransformedBounds ? node : null;
      };
      const found = search(stage);
      if (!found) return null;
      const before = found.getTransformedBounds(stage);
      Clock.step();
      const { x, y, width, height } = found.getTransformedBounds(stage);
      if (Math.hypot(x - before.x, y - before.y) > 2) return null;
      const [left, top] = [x + width / 2, y + height / 2];
      if (left < 0 || top < 0 || left > stage.stageWidth || top > stage.stageHeight) return null;
      const { onPage } = stage;
      return { x: onPage.left + left * onPage.scale, y: onPage.top + top * onPage.scale };`);
  }
}
