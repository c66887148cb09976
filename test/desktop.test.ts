import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, onPage, TIMEOUT_MS } from '../tools/browser';
import { PagePlayer, type ScreenName } from './PagePlayer';

/*
 * Two players at one keyboard, on the desktop screen. They choose from its lists by keys.
 */

let game: GameBrowser;
let players: PagePlayer;

const desktop = () => onPage<typeof import('./onPage/desktop')>(players.page, '/test/onPage/desktop.ts');

beforeAll(async () => {
  game = await GameBrowser.open();
  // With `hand=1` the frames are stepped here, without being drawn.
  const query = 'hand=1&screen=desktop&p1=folem&p2=pimux&map=pubu&seed=7';
  players = await PagePlayer.arrive(game, query, { width: 667, height: 375 });
  await players.until('DesktopScene');
});
afterAll(() => game.close());

const press = async (key: string) => {
  await players.page.keyboard.press(key);
  await players.wait(3);
};

/** Repeats `act` until `isSo` returns true. */
async function until(what: string, isSo: () => Promise<boolean>, act: () => Promise<void> = async () => {}) {
  const end = Date.now() + TIMEOUT_MS;
  while (!(await isSo())) {
    if (Date.now() > end)
      throw new Error(`Timed out waiting for ${what}. The current screen is "${await players.screen()}".`);
    await act();
    await players.wait(20);
  }
}

async function choose(entry: string): Promise<void> {
  await until(
    `"${entry}"`,
    async () => (await desktop().selectedEntry()) === entry,
    () => press('ArrowDown'),
  );
  await press('Enter');
}

/** Skips the introductions with Escape, and waits until both players have control. */
async function enterFight(): Promise<void> {
  await players.until('DesktopFight');
  await press('Escape');
  await until('the call to fight', () => desktop().haveBothControl());
}

test('two players fight, pause, play another match and return to the list', async () => {
  await choose('TEAM PLAY');
  await choose('TEAM VS PEOPLE');
  await enterFight();

  const before = await desktop().places();
  await players.page.keyboard.down('KeyD');
  await players.page.keyboard.down('ArrowLeft');
  await players.wait(10);
  await players.page.keyboard.up('KeyD');
  await players.page.keyboard.up('ArrowLeft');
  const after = await desktop().places();
  expect(after[0]).toBeGreaterThan(before[0]);
  expect(after[1]).toBeLessThan(before[1]);

  await press('Escape');
  expect(await desktop().selectedEntry()).toBe('CONTINUE');
  const stopped = await desktop().gameTime();
  await players.wait(60);
  expect(await desktop().gameTime()).toBe(stopped);
  await choose('MOVE LIST');
  await choose('BACK');
  await choose('CONTINUE');
  await players.wait(60);
  expect(await desktop().gameTime()).toBeLessThan(stopped);
  // The button in the corner pauses the fight, too.
  await players.page.mouse.click(55, 23);
  await players.wait(3);
  await choose('CONTINUE');
  expect(await desktop().selectedEntry()).toBe('');

  await desktop().lose();
  // A pause while the winner is shown does not keep the result from appearing and receiving keys.
  await until('the winner', () => desktop().isDecided());
  await press('Escape');
  expect(await desktop().selectedEntry()).toBe('CONTINUE');
  await until('the question', () => desktop().shows('fighuiresult_failor_bg'));
  await until(
    'another match',
    () => desktop().isInFight(),
    () => press('Enter'),
  );
  await enterFight();

  await desktop().lose();
  await until('the question', () => desktop().shows('fighuiresult_failor_bg'));
  await until(
    'the end',
    () => desktop().shows('fighuiresult_success_bg'),
    async () => {
      await press('ArrowRight');
      await press('Enter');
    },
  );
  await until(
    'the list',
    async () => (await players.screen()) === 'DesktopScene',
    () => press('Enter'),
  );
  await until('its first entry', async () => (await desktop().selectedEntry()) === 'TEAM PLAY');
});

test.each<[ScreenName, string[]]>([
  ['CreditsLayer', ['CREDITS']],
  ['SelectHero', ['SINGLE PLAY', 'SINGLE ACRADE']],
])('Escape leads from %s back to the list', async (screen, entries) => {
  for (const entry of entries) await choose(entry);
  await players.until(screen);
  await press('Escape');
  await players.until('DesktopScene');
  await until('its first entry', async () => (await desktop().selectedEntry()) === 'TEAM PLAY');
});

test('Escape does not lead back once the player has gone on to the main menu', async () => {
  await choose('CREDITS');
  await players.until('CreditsLayer');
  await desktop().openHome();
  await players.wait(3);
  await desktop().openSettings();
  await players.wait(3);
  await press('Escape');
  expect(await players.screen()).toBe('SettingScene');
});
