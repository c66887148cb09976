import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser, onPage } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * What can go wrong outside of the game: missing files, broken data, a lost WebGL context. The game has to recover.
 */

let game: GameBrowser;
let player: PagePlayer;

const mishaps = () => onPage<typeof import('./onPage/mishaps')>(player.page, '/test/onPage/mishaps.ts');

beforeAll(async () => {
  game = await GameBrowser.open();
  player = await PagePlayer.arrive(game, TITLE, { width: 667, height: 375, touch: true });
});
afterAll(() => game.close());

beforeEach(async () => {
  await player.page.unrouteAll();
  await player.page.evaluate(() => localStorage.clear());
});

const expectMenuWorks = async () => {
  await player.until('HomeScene');
  await player.tap('defineBtn');
  await player.tap('topButton');
  await player.tap('menu4');
  await player.tap('menu4');
  await player.until('SelectHero');
};

test('starts with a corrupt profile', async () => {
  await player.page.evaluate(() => {
    for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"[');
    localStorage.setItem('setData', '[9,"x",null]');
    localStorage.setItem('version', 'old');
  });
  await player.reload();
  await expectMenuWorks();
});

test('stays open after a reload that left only the history entry that holds the back button', async () => {
  await player.page.evaluate(() => history.replaceState('held', ''));
  await player.reload();
  await expectMenuWorks();
});

test('adds nothing to the browser history until the player leaves the title', async () => {
  const other = await PagePlayer.arrive(game, TITLE, { width: 667, height: 375, touch: true });
  await other.until('HomeScene');
  // The empty page of a new tab, and the game.
  expect(await other.page.evaluate(() => history.length)).toBe(2);
  await other.leave();
});

test('offers a retry when the pictures of the menu fail to load', async () => {
  await player.page.route('**/menu.webp', (route) => route.abort());
  await player.reload();
  await player.until('ResfailorScene');
  await player.page.unrouteAll();
  await player.tap('retryBtn');
  await expectMenuWorks();
});

test('tells the player once that the browser has no WebGL', async () => {
  const browser = await GameBrowser.open(['--disable-3d-apis']);
  const page = await browser.visit('screen=menu');
  const notice = () => page.locator('#status').textContent();
  await page.getByText('WebGL').waitFor();
  const first = await notice();
  await page.waitForTimeout(3000);
  expect(await notice()).toBe(first);
  await browser.close();
});

test('retries loading the first file when the player taps, and starts even if the fonts are missing', async () => {
  const { page } = player;
  for (const files of ['**/default.res.json', '**/*.woff2'])
    await page.route(files, (route) => route.abort());
  await player.reload();
  await page.waitForSelector('#status:has-text("点一下马上再试")');
  await page.unroute('**/default.res.json');
  // The game's clock is stopped, so only the tap can cause the retry.
  await page.touchscreen.tap(300, 200);
  await page.waitForSelector('#status', { state: 'detached' });
  await expectMenuWorks();
});

test("loads a fighter's script again when the server does not answer", async () => {
  await player.page.route('**/src/roster/poban.ts', () => {});
  await mishaps().loadFightAgainst('poban');
  await player.until('GameScene');
});

test("offers to load the new version when a fighter's script is gone from the server", async () => {
  const { page } = player;
  await page.route('**/src/roster/didos.ts*', (route) => route.fulfill({ status: 404 }));
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.fulfill({ body: '<script type="module" src="new.js"></script>' }),
  );
  await mishaps().loadFightAgainst('didos');
  await player.until('ResfailorScene');
  await page.unrouteAll();
  const loaded = page.waitForEvent('load');
  // The page may reload before the tap has ended.
  await player.tap('newBtn').catch(() => {});
  await loaded;
  await page.waitForSelector('canvas');
  await expectMenuWorks();
});

test("leads back to the menu when a fighter's files fail to load", async () => {
  await player.page.route('**/hero_garis/**', (route) => route.abort());
  await mishaps().loadFightAgainst('garis');
  await player.until('ResfailorScene');
  await player.tap('homeBtn');
  expect(await player.screen()).toBe('HomeScene');
});

test('draws the same picture after a lost WebGL context', async () => {
  await mishaps().openHome();
  await player.wait(10);
  const before = await mishaps().smallPicture();
  expect(new Set(before).size).toBeGreaterThan(3);
  await mishaps().loseContext();
  const after = await mishaps().smallPicture();
  expect(Math.max(...after.map((value, i) => Math.abs(value - before[i])))).toBeLessThanOrEqual(1);
  await expectMenuWorks();
});

test('survives random taps with three fingers at once', async () => {
  await player.reload();
  await player.until('HomeScene');
  const screens = await mishaps().tapWildly();
  expect(screens.length).toBeGreaterThan(3);
  await player.page.evaluate(() => localStorage.clear());
  await mishaps().openHome();
  await expectMenuWorks();
});
