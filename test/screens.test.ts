import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * Ways through the screens of the game, by taps. All tests share one page, and each begins at the main menu.
 */

let game: GameBrowser;
let visitor: PagePlayer;

beforeAll(async () => {
  game = await GameBrowser.open();
  visitor = await PagePlayer.arrive(game, TITLE, { width: 667, height: 375, touch: true });
  await visitor.until('HomeScene');
  // Closes the list of news.
  await visitor.tap('defineBtn');
});
afterAll(() => game.close());

beforeEach(async () => {
  await visitor.run(`const { HomeScene } = await load('screens/HomeScene');
    (await load('screens/openScene')).openScene(new HomeScene());`);
  await visitor.tap('topButton');
});

/** Ends the running fight as if it had been fought out. */
const finish = (won: boolean) =>
  visitor.run(`const { GameScene } = await load('screens/GameScene');
    const fight = GameScene.instance;
    fight.endFight();
    fight.showResult(${won});`);

const setup = <T>(field: string) =>
  visitor.run<T>(`return (await load('fight/FightSetup')).FightSetup.${field}`);

/** Taps each picture twice: the first tap selects, the second one confirms. */
const take = async (...pictures: string[]) => {
  for (const picture of pictures) {
    await visitor.tap(picture);
    await visitor.tap(picture);
  }
};

/** Goes back in the browser's history, as its back button does. */
const goBack = () =>
  visitor.run(`const gone = new Promise((go) => addEventListener('popstate', go, { once: true }));
    history.back();
    await gone;`);

/** Hides the page and shows it again, as a phone call does. */
const takeCall = () =>
  visitor.run(`for (const hidden of [true, false]) {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }`);

/** Turns the phone upright and back, in a browser that turns the page with it. */
const turnPhone = async () => {
  for (const [width, height] of [
    [375, 667],
    [667, 375],
  ]) {
    await visitor.page.setViewportSize({ width, height });
    // The page learns of its new size on the next frame of the browser.
    await visitor.run(`do await new Promise(requestAnimationFrame); while (innerWidth !== ${width});`);
  }
};

test('leads from the menu to a fight and its result, to the choice for another fight, and back', async () => {
  await visitor.tap('menu1');
  await take('menu12', 'folem', 'pimux');
  await visitor.until('SelectAssist');
  await take('siran', 'siran');
  for (let i = 0; i < 7; i++) await visitor.tap('mapArrow');
  await visitor.tap('mapPic7');
  await visitor.until('GameScene');
  expect([await setup('hero1'), await setup('hero2'), await setup('map_id')]).toEqual(['folem', 'pimux', 3]);
  await finish(true);
  await visitor.tap('continue1');
  await visitor.until('SelectHero');
  for (const comeBack of [takeCall, goBack]) await comeBack();
  await visitor.tap('yes');
  await visitor.tap('yes_lit');
  expect(await visitor.screen()).toBe('HomeScene');
});

test('the arcade leads from stage to stage to its ending, and back to the menu', async () => {
  await visitor.tap('menu1');
  await visitor.tap('menu11');
  await visitor.run(`(await load('content/DefPve')).DefPve.pve_single = 14`);
  await take('folem');
  await visitor.until('SelectAssist');
  await take('siran');
  const places: number[] = [];
  for (let stage = 14; stage < 17; stage++) {
    await visitor.until('GameScene');
    places.push(await setup<number>('map_id'));
    await finish(true);
    if (stage < 16) await visitor.tap('continue1');
  }
  expect(places).toEqual([2, 3, 4]);
  await visitor.tap('back');
  expect(await visitor.screen()).toBe('HomeScene');
});

test('a team fights in the order that the player chooses, and may try again after a defeat', async () => {
  await visitor.tap('menu0');
  await visitor.tap('menu01');
  await take('folem', 'pimux', 'garis');
  await visitor.until('SelectAssist');
  // Other fighters for the opponent, so that each picture is on the screen only once.
  await visitor.run(`(await load('fight/FightSetup')).FightSetup.teamHero2 = ['vidax', 'vidax', 'vidax']`);
  await take('vuves');
  await visitor.tap('garis_b');
  await visitor.tap('folem_b');
  expect(await setup('teamHero1')).toEqual(['garis', 'folem', 'pimux']);
  await visitor.until('GameScene');
  await finish(false);
  await visitor.tap('lossYes');
  await visitor.until('SelectHero');
  await visitor.tap('control_cancel');
  await visitor.tap('yes');
  await visitor.tap('yes_lit');
});

test('training pauses when the player goes back, takes a call or turns the phone', async () => {
  await take('menu4', 'folem', 'pimux');
  await visitor.until('SelectAssist');
  await take('siran', 'vuves');
  await visitor.tap('mapPic0');
  await visitor.until('GameScene');
  for (const stop of [goBack, takeCall, turnPhone]) {
    await stop();
    // A second time changes nothing.
    await stop();
    await visitor.tap('pause2_lit');
  }
  await visitor.tap('pauseBtn');
  await visitor.tap('pause0');
  await visitor.tap('pause0_lit');
  await visitor.until('HomeScene');
});

test.each([
  ['win', 2],
  ['loss', 3],
])(
  'going back from a %s declines another fight, and then leads to the main menu',
  async (result, presses) => {
    await visitor.run(`(await load('screens/byName')).openByName('${result}')`);
    await visitor.wait(60);
    for (let press = 0; press < presses; press++) {
      expect(await visitor.screen()).toBe('FightResult');
      await goBack();
      await visitor.wait(200);
    }
    expect(await visitor.screen()).toBe('HomeScene');
  },
);

test('going back from the feedback form only closes the form', async () => {
  await visitor.tap('feedbackBtn');
  await goBack();
  await take('menu3');
  expect(await visitor.screen()).toBe('SettingScene');
});

test('two teams fight to the result by keyboard', async () => {
  await visitor.run(`const [{ Setting }, { GameScene }] =
      [await load('foundation/Setting'), await load('screens/GameScene')];
    Setting._life = 0.5;
    GameScene._isMobile = false;`);
  await visitor.tap('menu0');
  await take('menu02', 'folem', 'pimux', 'garis', 'vidax', 'dagor', 'zidin');
  await visitor.until('SelectAssist');
  await take('siran', 'vuves');
  await visitor.tap('mapPic0');
  for (const each of ['folem', 'pimux', 'vidax', 'dagor']) await visitor.tap(`${each}_b`);
  await visitor.until('GameScene');
  await visitor.page.keyboard.down('KeyD');
  while ((await visitor.screen()) === 'GameScene') {
    await visitor.page.keyboard.press('KeyJ');
    await visitor.wait(10);
  }
  expect(await visitor.screen()).toBe('FightResult');
});
