import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { Visitor } from './Visitor';

/*
 * Whatever goes wrong on the way, it ends in a menu that can be played.
 */

let game: GameBrowser;
let visitor: Visitor;

beforeAll(async () => {
  game = await GameBrowser.open();
  visitor = await Visitor.arrive(game, '', { width: 667, height: 375, touch: true });
}, 60_000);
afterAll(() => game.close());

const comeAgain = async () => {
  await visitor.page.reload();
  await visitor.page.waitForSelector('canvas', { timeout: 60_000 });
};

beforeEach(async () => {
  await visitor.page.unrouteAll();
  await visitor.run('localStorage.clear()');
  await comeAgain();
  await visitor.until('HomeScene');
}, 60_000);

const mayPlay = async () => {
  await visitor.until('HomeScene');
  await visitor.tap('defineBtn');
  await visitor.tap('topButton');
  await visitor.tap('menu4');
  await visitor.tap('menu4');
  await visitor.until('SelectHero');
};

test('a profile that somebody has spoilt', async () => {
  await visitor.run(`for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"[');
    localStorage.setItem('setData', '[9,"x",null]');
    localStorage.setItem('version', 'old');`);
  await comeAgain();
  await mayPlay();
}, 60_000);

test('pictures of the menu that do not come, until the line is back', async () => {
  await visitor.page.route('**/menu.webp', (route) => route.abort());
  await comeAgain();
  await visitor.until('ResfailorScene');
  await visitor.page.unrouteAll();
  await visitor.tap('retryBtn');
  await mayPlay();
}, 60_000);

test('a fighter whose file never comes', async () => {
  await visitor.page.route('**/hero_garis/**', (route) => route.abort());
  await visitor.run(`const [{ FightSetup }, { FightloadScene }, { openScene }] =
      [await load('fight/FightSetup'), await load('screens/FightloadScene'), await load('screens/openScene')];
    FightSetup.hero2 = 'garis';
    openScene(new FightloadScene());`);
  await visitor.until('ResfailorScene');
  await visitor.tap('homeBtn');
  expect(await visitor.screen()).toBe('HomeScene');
}, 60_000);
