import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from './findChromium';

export interface Screen {
  readonly width: number;
  readonly height: number;
  /** A phone or tablet: fingers, no mouse. */
  readonly touch?: boolean;
  readonly density?: number;
}

/** Milliseconds. What hasn't come by then won't: on a busy machine everything takes its time. */
export const PATIENCE = 90_000;

/** Draws without a graphics chip, and asks nobody outside for anything. */
export const openChromium = (switches: readonly string[] = []): Promise<Browser> =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--use-gl=angle',
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--autoplay-policy=no-user-gesture-required',
      ...switches,
    ],
  });

/** The game in a real browser, its frames stepped by whoever has opened it. */
export class GameBrowser {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
  ) {}

  static async open(switches: readonly string[] = []): Promise<GameBrowser> {
    const server = await createServer({
      logLevel: 'warn',
      // Somebody may be at work on the game meanwhile: every module stays the one that it was.
      server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    });
    await server.listen();
    return new GameBrowser(server, await openChromium(switches));
  }

  /** A fight as the address' query describes it, ready to be stepped. */
  async play(query: string, screen?: Screen): Promise<Page> {
    const page = await this.visit(`hand=1&${query}`, screen);
    await page.waitForFunction(() => 'step' in globalThis);
    return page;
  }

  /** The game as a player opens it, running by itself. Errors of the page end the run. */
  async visit(
    query: string,
    { width, height, touch, density }: Screen = { width: 854, height: 480 },
  ): Promise<Page> {
    const context = await this.browser.newContext({
      viewport: { width, height },
      hasTouch: touch ?? false,
      isMobile: touch ?? false,
      deviceScaleFactor: density ?? 1,
    });
    context.setDefaultTimeout(PATIENCE);
    const page = await context.newPage();
    page.on('pageerror', (error) => {
      throw error;
    });
    const address = this.server.resolvedUrls?.local[0] ?? '';
    await page.goto(`${address}?${query}`);
    return page;
  }

  /** A module as the server runs it, where a test wants to turn something in it. */
  serverModule<Module>(path: string): Promise<Module> {
    return this.server.ssrLoadModule(path) as Promise<Module>;
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }
}

export function step(page: Page, frames: number): Promise<void> {
  return page.evaluate((count) => (globalThis as unknown as { step(n: number): void }).step(count), frames);
}
