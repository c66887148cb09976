import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, PATIENCE } from '../tools/browser';
import { Visitor } from './Visitor';

/*
 * Two people at one keyboard. They read the list on the screen, and press keys.
 */

let game: GameBrowser;
let players: Visitor;

beforeAll(async () => {
  game = await GameBrowser.open();
  // Nobody looks: frames pass without being drawn.
  const query = 'hand=1&screen=desktop&p1=folem&p2=pimux&map=pubu&seed=7';
  players = await Visitor.arrive(game, query, { width: 667, height: 375 });
  await players.until('DesktopScene');
});
afterAll(() => game.close());

const press = async (key: string) => {
  await players.page.keyboard.press(key);
  await players.wait(3);
};

/** Does something again and again until it has led somewhere. */
async function until(what: string, isSo: () => Promise<boolean>, act: () => Promise<void> = async () => {}) {
  const end = Date.now() + PATIENCE;
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${what} on "${await players.screen()}".`);
    await act();
    await players.wait(20);
  }
}

/** Where the arrow stands in the list that hears the keys. */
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

/** Escape cuts the introductions short. */
async function enterFight(): Promise<void> {
  await players.until('DesktopFight');
  await press('Escape');
  const ready = 'return Boolean(one?.owerKeyBoardMode?.enabled() && two?.owerKeyBoardMode?.enabled())';
  await until('the call to fight', () => inFight<boolean>(ready));
}

/** The first player has only one fighter left, and time runs out. */
const lose = () =>
  inFight(`const { p1FighterGroup } = GameCtrl.I.gameRunData;
    p1FighterGroup.fighter2 = p1FighterGroup.fighter3 = null;
    one.hp = 1;
    GameCtrl.I.timeover();`);

const shows = (picture: string) => () =>
  players.run<boolean>(`const [{ GameScene }, { Ress }] = [await load('screens/GameScene'), await load('foundation/Ress')];
    const texture = Ress.getTexture('${picture}_png');
    return GameScene.instance?.children.some((child) => child.texture === texture) ?? false;`);

test('two people at one keyboard fight, pause, ask for another match, and go back to the list', async () => {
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
  // The button in the corner stops it, too.
  await players.page.mouse.click(55, 23);
  await players.wait(3);
  await choose('CONTINUE');
  expect(await arrow()).toBe('');

  await lose();
  // The end comes to whoever pauses while the winner is shown, too, and hears his keys.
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
])('from %s, which hears no other key, Escape leads back to the list', async (screen, entries) => {
  for (const entry of entries) await choose(entry);
  await players.until(screen);
  await press('Escape');
  await players.until('DesktopScene');
  await until('its first entry', async () => (await arrow()) === 'TEAM PLAY');
});

test('who has gone on into the menu of today stays there', async () => {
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
