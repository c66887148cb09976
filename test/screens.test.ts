import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser, onPage } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * Leads through the screens of the game by taps. All tests share one page, and each begins at the main menu.
 */

let game: GameBrowser;
let player: PagePlayer;

const screens = () => onPage<typeof import('./onPage/screens')>(player.page, '/test/onPage/screens.ts');

beforeAll(async () => {
  game = await GameBrowser.open();
  player = await PagePlayer.arrive(game, TITLE, { width: 667, height: 375, touch: true });
  await player.until('HomeScene');
  // Closes the list of news.
  await player.tap('defineBtn');
});
afterAll(() => game.close());

beforeEach(async () => {
  await screens().open('home');
  await player.tap('topButton');
});

/** Taps each picture twice: the first tap selects, the second one confirms. */
const tapTwice = async (...pictures: string[]) => {
  for (const picture of pictures) {
    await player.tap(picture);
    await player.tap(picture);
  }
};

/** Goes back in the browser's history, as its back button does. */
const goBack = () =>
  player.page.evaluate(async () => {
    const gone = new Promise((go) => addEventListener('popstate', go, { once: true }));
    history.back();
    await gone;
  });

/** Hides the page and shows it again, as a phone call does. */
const takeCall = () =>
  player.page.evaluate(() => {
    for (const hidden of [true, false]) {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Turns the phone upright and back, in a browser that turns the page with it. */
const turnPhone = async () => {
  for (const [width, height] of [
    [375, 667],
    [667, 375],
  ]) {
    await player.page.setViewportSize({ width, height });
    // The page learns of its new size on the next frame of the browser.
    await player.page.evaluate(async (turned) => {
      do await new Promise(requestAnimationFrame);
      while (innerWidth !== turned);
    }, width);
  }
};

test('shows the news before the menu when the player taps the title at once', async () => {
  await player.page.evaluate(() => localStorage.removeItem('version'));
  await screens().open('home');
  for (const button of ['topButton', 'defineBtn', 'topButton', 'menu1']) await player.tap(button);
});

test('leads from the menu to a fight and its result, to the choice for another fight, and back', async () => {
  await player.tap('menu1');
  await tapTwice('menu12', 'folem', 'pimux');
  await player.until('SelectAssist');
  await tapTwice('siran', 'siran');
  for (let i = 0; i < 7; i++) await player.tap('mapArrow');
  await player.tap('mapPic7');
  await player.until('GameScene');
  expect(await screens().setup()).toMatchObject({ hero1: 'folem', hero2: 'pimux', map_id: 3 });
  await screens().finish(true);
  await player.tap('continue1');
  await player.until('SelectHero');
  for (const comeBack of [takeCall, goBack]) await comeBack();
  await player.tap('yes');
  await player.tap('yes_lit');
  expect(await player.screen()).toBe('HomeScene');
});

test('the arcade leads from stage to stage to its ending, and back to the menu', async () => {
  await player.tap('menu1');
  await player.tap('menu11');
  await screens().setArcadeStage(14);
  await tapTwice('folem');
  await player.until('SelectAssist');
  await tapTwice('siran');
  const places: number[] = [];
  for (let stage = 14; stage < 17; stage++) {
    await player.until('GameScene');
    places.push((await screens().setup()).map_id);
    await screens().finish(true);
    if (stage < 16) await player.tap('continue1');
  }
  expect(places).toEqual([2, 3, 4]);
  await player.tap('back');
  expect(await player.screen()).toBe('HomeScene');
});

test('a team fights in the order that the player chooses, and may try again after a defeat', async () => {
  await player.tap('menu0');
  await player.tap('menu01');
  await tapTwice('folem', 'pimux', 'garis');
  await player.until('SelectAssist');
  // Other fighters for the opponent, so that each picture is on the screen only once.
  await screens().setOpponents(['vidax', 'vidax', 'vidax']);
  await tapTwice('vuves');
  await player.tap('garis_b');
  await player.tap('folem_b');
  expect((await screens().setup()).teamHero1).toEqual(['garis', 'folem', 'pimux']);
  await player.until('GameScene');
  await screens().finish(false);
  await player.tap('lossYes');
  await player.until('SelectHero');
  await player.tap('control_cancel');
  await player.tap('yes');
  await player.tap('yes_lit');
});

test('training pauses when the player goes back, takes a call or turns the phone', async () => {
  await tapTwice('menu4', 'folem', 'pimux');
  await player.until('SelectAssist');
  await tapTwice('siran', 'vuves');
  await player.tap('mapPic0');
  await player.until('GameScene');
  for (const stop of [goBack, takeCall, turnPhone]) {
    await stop();
    // A second time changes nothing.
    await stop();
    await player.tap('pause2_lit');
  }
  await player.tap('pauseBtn');
  await player.tap('pause0');
  await player.tap('pause0_lit');
  await player.until('HomeScene');
});

test.each<['win' | 'loss', number]>([
  ['win', 2],
  ['loss', 3],
])(
  'going back from a %s declines another fight, and then leads to the main menu',
  async (result, presses) => {
    await screens().open(result);
    await player.wait(60);
    for (let press = 0; press < presses; press++) {
      expect(await player.screen()).toBe('FightResult');
      await goBack();
      await player.wait(200);
    }
    expect(await player.screen()).toBe('HomeScene');
  },
);

test('going back from the feedback form only closes the form', async () => {
  await player.tap('feedbackBtn');
  await goBack();
  await tapTwice('menu3');
  expect(await player.screen()).toBe('SettingScene');
});

test('two teams fight to the result by keyboard', async () => {
  await screens().playByKeyboard();
  await player.tap('menu0');
  await tapTwice('menu02', 'folem', 'pimux', 'garis', 'vidax', 'dagor', 'zidin');
  await player.until('SelectAssist');
  await tapTwice('siran', 'vuves');
  await player.tap('mapPic0');
  for (const each of ['folem', 'pimux', 'vidax', 'dagor']) await player.tap(`${each}_b`);
  await player.until('GameScene');
  await player.page.keyboard.down('KeyD');
  while ((await player.screen()) === 'GameScene') {
    await player.page.keyboard.press('KeyJ');
    await player.wait(10);
  }
  expect(await player.screen()).toBe('FightResult');
});
