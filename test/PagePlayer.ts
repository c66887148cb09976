import type { Page } from 'playwright-core';
import { type GameBrowser, onPage, type Screen, TIMEOUT_MS } from '../tools/browser';

/** The class names of the screens that tests wait for. */
export type ScreenName = keyof (typeof import('../src/legacy/DesktopFight') &
  typeof import('../src/legacy/desktop') &
  typeof import('../src/screens/CreditsLayer') &
  typeof import('../src/screens/FightResult') &
  typeof import('../src/screens/GameScene') &
  typeof import('../src/screens/HomeScene') &
  typeof import('../src/screens/LanPage') &
  typeof import('../src/screens/Matching') &
  typeof import('../src/screens/ResfailorScene') &
  typeof import('../src/screens/SelectAssist') &
  typeof import('../src/screens/SelectHero') &
  typeof import('../src/screens/SettingScene'));

/** Query of the title screen. With `hand=1` the game's time passes only when the test steps it. */
export const TITLE = 'hand=1&screen=menu';

/** Plays the game in a page as a player does: it finds buttons by their texture and taps them. */
export class PagePlayer {
  private readonly inside;

  private constructor(readonly page: Page) {
    this.inside = onPage<typeof import('./onPage/player')>(page, '/test/onPage/player.ts');
  }

  static async arrive(game: GameBrowser, query: string, screen: Screen): Promise<PagePlayer> {
    const player = new PagePlayer(await game.visit(query, screen));
    await player.waitForCanvas();
    return player;
  }

  /** Reloads the page. */
  async reload(): Promise<void> {
    await this.page.reload();
    await this.waitForCanvas();
  }

  async leave(): Promise<void> {
    await this.page.close();
  }

  private async waitForCanvas(): Promise<void> {
    await this.page.waitForSelector('canvas');
  }

  screen(): Promise<string> {
    return this.inside.screen();
  }

  /** Steps the game by this many frames at once, without drawing them. */
  wait(frames: number): Promise<void> {
    return this.inside.wait(frames);
  }

  /** Steps one frame and draws it: with `hand=1` the page draws nothing by itself. */
  async drawFrame(): Promise<void> {
    await this.page.evaluate(() => globalThis.step?.(1));
  }

  until(screen: ScreenName): Promise<void> {
    return this.waitUntil(`"${screen}" to come`, async () => (await this.screen()) === screen);
  }

  /** Taps the middle of a picture as soon as it is visible, takes touches and has stopped moving. */
  async tap(picture: string): Promise<void> {
    await this.waitUntil(`"${picture}" to be seen`, async () => {
      const place = await this.inside.find(picture);
      if (place) await this.page.touchscreen.tap(place.x, place.y);
      return place !== null;
    });
    await this.wait(3);
    await this.drawFrame();
  }

  /** Taps the digits of a room number. */
  async type(number: string): Promise<void> {
    for (const digit of number) await this.tap(`meetKey${digit}`);
  }

  /** Returns the four digits of the room number on the screen, as soon as they are shown. */
  async readNumber(): Promise<string> {
    let number = '';
    await this.waitUntil('the number of a room', async () => {
      number = await this.inside.readDigits();
      return number.length === 4;
    });
    return number;
  }

  private async waitUntil(what: string, happens: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    while (!(await happens())) {
      if (Date.now() > end)
        throw new Error(`Timed out waiting for ${what}. The current screen is "${await this.screen()}".`);
      await this.wait(15);
      // Files load in real time, and need the processor meanwhile.
      await this.page.waitForTimeout(20);
    }
  }
}
