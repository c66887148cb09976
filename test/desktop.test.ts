import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, TIMEOUT_MS } from '../tools/browser';
import { PagePlayer } from './PagePlayer';

/*
 * Two players at one keyboard, on the desktop screen. They choose from its lists by keys.
 */

let game: GameBrowser;
let players: PagePlayer;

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
    if (Date.now() > end) throw new Error(`Waited in vain for ${what} on "${await players.screen()}".`);
    await act();
    await players.wait(20);
  }
}

/** Returns the selected entry of the list that receives the keys. */
const arrow = () =>
  players.run<string>(`const { SetBtnGroup } = await load('legacy/SetBtnGroup');
    const list = SetBtnGroup.open.findLast(({ keyEnable }) => keyEnable);
    return list?._btns[list._arrowIndex]?.label ?? '';`);

async function choose(entry: string): Promise<void> {
  await until(
    `"${entry}"`,
    async () => (await arrow()) === entry,
    () => press('ArrowDown'),
  );
  await press('Enter');
}

const inFight = <T>(code: string) =>
  players.run<T>(`const { GameCtrl } = await load('fight/GameCtrl');
    const [one, two] = GameCtrl.I.currentFighters();
    ${code}`);
const places = () => inFight<number[]>('return [one.x, two.x]');

/** Skips the introductions with Escape, and waits until both players have control. */
async function enterFight(): Promise<void> {
  await players.until('DesktopFight');
  await press('Escape');
  const ready = 'return Boolean(one?.owerKeyBoardMode?.enabled() && two?.owerKeyBoardMode?.enabled())';
  await until('the call to fight', () => inFight<boolean>(ready));
}

/** Player 1 loses the match: the last fighter has less health when the time is over. */
const lose = () =>
  inFight(`const { p1FighterGroup } = GameCtrl.I.gameRunData;
    p1FighterGroup.fighter2 = p1FighterGroup.fighter3 = null;
    one.hp = 1;
    GameCtrl.I.timeover();`);

const shows = (picture: string) => () =>
  players.run<boolean>(`const [{ GameScene }, { Ress }] = [await load('screens/GameScene'), await load('foundation/Ress')];
    const texture = Ress.getTexture('${picture}_png');
    return GameScene.instance?.children.some((child) => child.texture === texture) ?? false;`);

test('two players fight, pause, play another match and return to the list', async () => {
  await choose('TEAM PLAY');
  await choose('TEAM VS PEOPLE');
  await enterFight();

  const before = await places();
  await players.page.keyboard.down('KeyD');
  await players.page.keyboard.down('ArrowLeft');
  await players.wait(10);
  await players.page.keyboard.up('KeyD');
  await players.page.keyboard.up('ArrowLeft');
  const after = await places();
  expect(after[0]).toBeGreaterThan(before[0]);
  expect(after[1]).toBeLessThan(before[1]);

  await press('Escape');
  expect(await arrow()).toBe('CONTINUE');
  const clock = () => inFight<number>('return GameCtrl.I.gameRunData.gameTime');
  const stopped = await clock();
  await players.wait(60);
  expect(await clock()).toBe(stopped);
  await choose('MOVE LIST');
  await choose('BACK');
  await choose('CONTINUE');
  await players.wait(60);
  expect(await clock()).toBeLessThan(stopped);
  // The button in the corner pauses the fight, too.
  await players.page.mouse.click(55, 23);
  await players.wait(3);
  await choose('CONTINUE');
  expect(await arrow()).toBe('');

  await lose();
  // A pause while the winner is shown does not keep the result from appearing and receiving keys.
  await until('the winner', () => inFight<boolean>('return GameCtrl.I.isCountingDown'));
  await press('Escape');
  expect(await arrow()).toBe('CONTINUE');
  await until('the question', shows('fighuiresult_failor_bg'));
  await until(
    'another match',
    () => inFight<boolean>('return one !== undefined'),
    () => press('Enter'),
  );
  await enterFight();

  await lose();
  await until('the question', shows('fighuiresult_failor_bg'));
  await until('the end', shows('fighuiresult_success_bg'), async () => {
    await press('ArrowRight');
    await press('Enter');
  });
  await until(
    'the list',
    async () => (await players.screen()) === 'DesktopScene',
    () => press('Enter'),
  );
  await until('its first entry', async () => (await arrow()) === 'TEAM PLAY');
});

test.each([
  ['CreditsLayer', ['CREDITS']],
  ['SelectHero', ['SINGLE PLAY', 'SINGLE ACRADE']],
])('Escape leads from %s back to the list', async (screen, entries) => {
  for (const entry of entries) await choose(entry);
  await players.until(screen);
  await press('Escape');
  await players.until('DesktopScene');
  await until('its first entry', async () => (await arrow()) === 'TEAM PLAY');
});

test('Escape does not lead back once the player has gone on to the main menu', async () => {
  await choose('CREDITS');
  await players.until('CreditsLayer');
  const open = (screen: string) =>
    players.run(`const { ${screen} } = await load('screens/${screen}');
      (await load('screens/openScene')).openScene(new ${screen}());`);
  for (const screen of ['HomeScene', 'SettingScene']) {
    await open(screen);
    await players.wait(3);
  }
  await press('Escape');
  expect(await players.screen()).toBe('SettingScene');
});
