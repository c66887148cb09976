import type { Page } from 'playwright-core';
import { type GameBrowser, type Screen, TIMEOUT_MS } from '../tools/browser';

/** Defines `load` in the page: it imports a module by its path below `src`, without `.ts`. */
const MODULES = `const load = (path) => import('/src/' + path + '.ts');`;

/** Query of the title screen. With `hand=1` the game's time passes only when the test steps it. */
export const TITLE = 'hand=1&screen=menu';

/** Plays the game in a page as a player does: it finds buttons by their texture and taps them. */
export class PagePlayer {
  private constructor(readonly page: Page) {}

  static async arrive(game: GameBrowser, query: string, screen: Screen): Promise<PagePlayer> {
    const player = new PagePlayer(await game.visit(query, screen));
    await player.settle();
    return player;
  }

  /** Reloads the page. */
  async reload(): Promise<void> {
    await this.page.reload();
    await this.settle();
  }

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

  /** Steps the game by this many frames at once, without drawing them. */
  async wait(frames: number): Promise<void> {
    await this.run(`const { Clock } = await load('engine/Clock'); Clock.step(${frames});`);
  }

  /** Steps one frame and draws it: with `hand=1` the page draws nothing by itself. */
  async look(): Promise<void> {
    await this.run('globalThis.step?.(1);');
  }

  until(screen: string): Promise<void> {
    return this.waitUntil(`"${screen}" to come`, async () => (await this.screen()) === screen);
  }

  /** Taps the middle of a picture as soon as it is visible, takes touches and has stopped moving. */
  async tap(picture: string): Promise<void> {
    await this.waitUntil(`"${picture}" to be seen`, async () => {
      const place = await this.find(picture);
      if (place) await this.page.touchscreen.tap(place.x, place.y);
      return place !== null;
    });
    await this.wait(3);
    await this.look();
  }

  /** Taps the digits of a room number. */
  async type(number: string): Promise<void> {
    for (const digit of number) await this.tap(`meetKey${digit}`);
  }

  /** Returns the four digits of the room number on the screen, as soon as they are shown. */
  async readNumber(): Promise<string> {
    let number = '';
    await this.waitUntil('the number of a room', async () => {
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

  private async waitUntil(what: string, happens: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    while (!(await happens())) {
      if (Date.now() > end) throw new Error(`Waited in vain for ${what} on "${await this.screen()}".`);
      await this.wait(15);
      // Files load in real time, and need the processor meanwhile.
      await this.page.waitForTimeout(20);
    }
  }

  /** Returns the middle of a picture in page pixels, or null while the picture is hidden, moving or off the screen. */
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
