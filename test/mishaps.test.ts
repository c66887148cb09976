import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * What can go wrong outside of the game: missing files, broken data, a lost WebGL context. The game has to recover.
 */

let game: GameBrowser;
let player: PagePlayer;

beforeAll(async () => {
  game = await GameBrowser.open();
  player = await PagePlayer.arrive(game, TITLE, { width: 667, height: 375, touch: true });
});
afterAll(() => game.close());

beforeEach(async () => {
  await player.page.unrouteAll();
  await player.run('localStorage.clear()');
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
  await player.run(`for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"[');
    localStorage.setItem('setData', '[9,"x",null]');
    localStorage.setItem('version', 'old');`);
  await player.reload();
  await expectMenuWorks();
});

test('offers a retry when the pictures of the menu fail to load', async () => {
  await player.page.route('**/menu.webp', (route) => route.abort());
  await player.reload();
  await player.until('ResfailorScene');
  await player.page.unrouteAll();
  await player.tap('retryBtn');
  await expectMenuWorks();
});

test('says so once when the browser has no WebGL', async () => {
  const blind = await GameBrowser.open(['--disable-3d-apis']);
  const page = await blind.visit('screen=menu');
  const says = () => page.locator('#status').textContent();
  await page.getByText('WebGL').waitFor();
  const first = await says();
  await page.waitForTimeout(3000);
  expect(await says()).toBe(first);
  await blind.close();
});

test('retries the first file at a tap, and starts without fonts', async () => {
  const { page } = player;
  for (const files of ['**/default.res.json', '**/*.woff2'])
    await page.route(files, (route) => route.abort());
  await player.reload();
  await page.waitForSelector('#status:has-text("点一下马上再试")');
  await page.unroute('**/default.res.json');
  // The clock stands still here: only the tap can cause the retry.
  await page.touchscreen.tap(300, 200);
  await page.waitForSelector('#status', { state: 'detached' });
  await expectMenuWorks();
});

test("loads a fighter's script again when the server does not answer", async () => {
  await player.page.route('**/src/roster/poban.ts', () => {});
  await player.run(`const [{ FightSetup }, { FightloadScene }, { openScene }] =
      [await load('fight/FightSetup'), await load('screens/FightloadScene'), await load('screens/openScene')];
    FightSetup.hero2 = 'poban';
    openScene(new FightloadScene());`);
  await player.until('GameScene');
});

test("offers to load the new version when a fighter's script is gone from the server", async () => {
  const { page } = player;
  await page.route('**/src/roster/didos.ts*', (route) => route.fulfill({ status: 404 }));
  await page.route(
    ({ pathname }) => pathname === '/',
    (route) => route.fulfill({ body: '<script type="module" src="new.js"></script>' }),
  );
  await player.run(`const [{ FightSetup }, { FightloadScene }, { openScene }] =
      [await load('fight/FightSetup'), await load('screens/FightloadScene'), await load('screens/openScene')];
    FightSetup.hero2 = 'didos';
    openScene(new FightloadScene());`);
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
  await player.run(`const [{ FightSetup }, { FightloadScene }, { openScene }] =
      [await load('fight/FightSetup'), await load('screens/FightloadScene'), await load('screens/openScene')];
    FightSetup.hero2 = 'garis';
    openScene(new FightloadScene());`);
  await player.until('ResfailorScene');
  await player.tap('homeBtn');
  expect(await player.screen()).toBe('HomeScene');
});

test('draws the same picture after a lost WebGL context', async () => {
  await player.run(`(await load('screens/byName')).openByName('home')`);
  await player.wait(10);
  /** A small copy of the canvas in few colours: a second drawing may be rounded differently. */
  const picture = () =>
    player.run<number[]>(`step(0);
      const small = new OffscreenCanvas(16, 9).getContext('2d');
      small.drawImage(document.querySelector('canvas'), 0, 0, 16, 9);
      return [...small.getImageData(0, 0, 16, 9).data].map((value) => Math.round(value / 32));`);
  const before = await picture();
  expect(new Set(before).size).toBeGreaterThan(3);
  await player.run(`const context = document.querySelector('canvas').getContext('webgl2');
    const phone = context.getExtension('WEBGL_lose_context');
    const told = (type) => new Promise((go) => context.canvas.addEventListener(type, go, { once: true }));
    phone.loseContext();
    await told('webglcontextlost');
    // The context can be restored only after all listeners have run.
    await new Promise((go) => setTimeout(go));
    step(0);
    phone.restoreContext();
    await told('webglcontextrestored');`);
  const after = await picture();
  expect(Math.max(...after.map((value, i) => Math.abs(value - before[i])))).toBeLessThanOrEqual(1);
  await expectMenuWorks();
});

test('survives random taps with three fingers at once', async () => {
  await player.reload();
  await player.until('HomeScene');
  const screens = await player.run<string[]>(`
    const [{ stage }, { SceneManager }, { Clock }, { Touches }, { Random }] =
      [await load('engine/Stage'), await load('foundation/SceneManager'), await load('engine/Clock'),
        await load('engine/Touches'), await load('fight/Random')];
    const [random, hands, seen] = [new Random(7), new Touches(stage), new Set()];
    for (let taps = 0; taps < 500; taps++) {
      const places = [1, 2, 3].map((finger) => [finger, random.next() * stage.stageWidth, random.next() * stage.stageHeight]);
      // The first tap selects, the second one confirms.
      for (let times = 0; times < 2; times++) {
        for (const place of places) hands.begin(...place);
        Clock.step(1 + Math.floor(random.next() * 5));
        for (const place of places) hands.end(...place);
      }
      Clock.step(Math.floor(random.next() * 20));
      await new Promise((go) => setTimeout(go));
      const { currentScene, layer_scene } = SceneManager.Instance;
      seen.add(currentScene.constructor.name);
      const left = stage.children.filter((shown) => shown !== currentScene && !layer_scene.includes(shown));
      if (left.length > 0) throw new Error(left[0].constructor.name + ' lies under ' + currentScene.constructor.name);
    }
    return [...seen];`);
  expect(screens.length).toBeGreaterThan(3);
  await player.run(`localStorage.clear(); (await load('screens/byName')).openByName('home')`);
  await expectMenuWorks();
});
