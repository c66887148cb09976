import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from './findChromium';

export interface Screen {
  readonly width: number;
  readonly height: number;
  /** True for a phone or tablet, with a touch screen and without a mouse. */
  readonly touch?: boolean;
  readonly density?: number;
}

/** Timeout in milliseconds. It is long, because a busy machine is slow. */
export const TIMEOUT_MS = 90_000;

/** Starts Chromium with software rendering and without background requests to the internet. */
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

/** Runs the game in a real browser. The caller can step its frames. */
export class GameBrowser {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
  ) {}

  static async open(switches: readonly string[] = []): Promise<GameBrowser> {
    const server = await createServer({
      logLevel: 'warn',
      // Changes to the source files meanwhile must not reload any module.
      server: { port: 0, host: '127.0.0.1', hmr: false, watch: null },
    });
    await server.listen();
    return new GameBrowser(server, await openChromium(switches));
  }

  /** Opens the game as `query` describes it. It stands still until `step` is called. */
  async play(query: string, screen?: Screen): Promise<Page> {
    const page = await this.visit(`hand=1&${query}`, screen);
    await page.waitForFunction(() => 'step' in globalThis);
    return page;
  }

  /** Opens the game as a player does. It runs by itself. An error on the page ends this process. */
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
    context.setDefaultTimeout(TIMEOUT_MS);
    const page = await context.newPage();
    page.on('pageerror', (error) => {
      throw error;
    });
    const address = this.server.resolvedUrls?.local[0] ?? '';
    await page.goto(`${address}?${query}`);
    return page;
  }

  /** Returns a module as it runs in the server, so that a test can change its settings. */
  serverModule<Module>(path: string): Promise<Module> {
    return this.server.ssrLoadModule(path) as Promise<Module>;
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }
}

export function step(page: Page, frames: number): Promise<void> {
  return page.evaluate((count) => globalThis.step!(count), frames);
}

/** The functions of a module, as they are called from outside of the page. */
type OnPage<Module> = {
  readonly [Name in keyof Module]: Module[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Promise<Awaited<Result>>
    : never;
};

/**
 * Returns the functions of a module that the page loads. They run on the page, with the game's own modules. Arguments
 * and results are copied, so they have to be plain data.
 */
export function onPage<Module>(page: Page, path: string): OnPage<Module> {
  const functionCalled =
    (name: string) =>
    (...args: unknown[]) =>
      page.evaluate(`import('${path}').then((module) => module.${name}(...${JSON.stringify(args)}))`);
  return new Proxy({} as OnPage<Module>, { get: (_, name) => functionCalled(String(name)) });
}
