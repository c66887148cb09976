import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * Two players, in pages of different sizes, fight over a room of the server.
 */

/** The rooms send frames this many times faster than usual. A busy machine has to keep up with them. */
const SPEED_FACTOR = 6;

let game: GameBrowser;
let players: PagePlayer[];

beforeAll(async () => {
  game = await GameBrowser.open();
  const { FrameBeat } = await game.serverModule<typeof import('../server/FrameBeat')>('/server/FrameBeat.ts');
  FrameBeat.interval /= SPEED_FACTOR;
}, 300_000);
afterAll(() => game.close());

beforeEach(async () => {
  players = await Promise.all(
    [667, 500].map((width) =>
      PagePlayer.arrive(game, `${TITLE}&touch=0&time=30`, { width, height: 375, touch: true }),
    ),
  );
  await Promise.all(players.map(watch));
});
afterEach(() => Promise.all(players.map((player) => player.leave())));

/** Records a hash of the fight's state after each frame. */
const watch = (player: PagePlayer) =>
  player.run(`const [{ GameCtrl }, { hashFight }] = [await load('fight/GameCtrl'), await load('fight/hashFight')];
    const { render } = GameCtrl.prototype;
    GameCtrl.prototype.render = function () {
      render.call(this);
      if (this.isRunning) (globalThis.frames_seen ??= []).push(hashFight());
    };
    // Without drawing and logging the page runs ten times faster.
    delete globalThis.step;
    (await load('engine/Log')).Log.quiet = true;`);

/**
 * Runs the page in real time until the fight opens. The clock stops while the page waits for the opponent to load: the
 * page would give up after ten seconds, and a busy machine may need longer.
 */
const goToFight = (player: PagePlayer) =>
  player.run(`const [{ SceneManager }, { Clock }, { MatchLayer }, { GameData }] =
      [await load('foundation/SceneManager'), await load('engine/Clock'), await load('netplay/MatchLayer'),
        await load('fight/GameData')];
    const end = performance.now() + 90_000;
    for (let screen = ''; screen !== 'GameScene'; screen = SceneManager.Instance.currentScene?.constructor.name) {
      if (performance.now() > end) throw new Error('No fight came on ' + screen);
      // A few hits are enough for a match.
      GameData.I.config.fighterHP = 0.1;
      if (screen !== 'FightWaitScene' || MatchLayer.PVP_RES_OK) Clock.step();
      await new Promise((go) => setTimeout(go, Clock.FRAME_MS));
    }`);

/** Runs at the opponent and presses random keys, to the result or for some frames. Returns the hash of each frame. */
const fight = (player: PagePlayer, side: 1 | 2, frames = Infinity) =>
  player.run<string[]>(`const [{ SceneManager }, { Clock }, { Keyboard }, { GameCtrl }] =
      [await load('foundation/SceneManager'), await load('engine/Clock'), await load('engine/Keyboard'),
        await load('fight/GameCtrl')];
    const seen = (globalThis.frames_seen ??= []);
    const keys = [...'JJJUOLK'].map((letter) => 'Key' + letter);
    while (SceneManager.Instance.currentScene?.constructor.name === 'GameScene' && seen.length < ${frames}) {
      const key = keys[Math.floor(Math.random() * keys.length)];
      const [one, two] = GameCtrl.I.currentFighters();
      const toOther = one?.x < two?.x === (${side} === 1) ? 'KeyD' : 'KeyA';
      Keyboard.press(toOther);
      Clock.step(3);
      Keyboard.release(toOther);
      for (const act of ['press', 'release']) {
        Keyboard[act](key);
        Clock.step(2);
        // The room disconnects a player who sends too many messages a second.
        await new Promise((go) => setTimeout(go, 12));
      }
    }
    return seen.splice(0, ${frames});`);

/** Breaks the connection as a change of network does: the room does not know it yet. */
const changeNetwork = (player: PagePlayer) =>
  player.run(`const [{ MatchLayer }, { LanLine }] = [await load('netplay/MatchLayer'), await load('netplay/LanLine')];
    (MatchLayer.line ?? LanLine.I.line).room.dropConnection();`);

const take = async (player: PagePlayer, picture: string) => {
  await player.tap(picture);
  await player.tap(picture);
};

async function choose(player: PagePlayer, hero: string, friend: string): Promise<void> {
  await player.until('SelectHero');
  await take(player, hero);
  await player.until('SelectAssist');
  await take(player, friend);
}

/** Asks for another match. The winner and the loser see different buttons. */
async function playAgain(player: PagePlayer): Promise<void> {
  await player.until('FightResult');
  const won = await player.run<boolean>(`const { SceneManager } = await load('foundation/SceneManager');
    // The opponent's page accepts only health that a player can choose in the settings.
    (await load('fight/GameData')).GameData.I.config.fighterHP = 1;
    return SceneManager.Instance.currentScene._resultFlag !== 0;`);
  await player.tap(won ? 'continue1' : 'lossYes');
}

/** Both enter the same number. The first one in the room is player 1. */
async function enterNumber(players: readonly PagePlayer[]): Promise<void> {
  for (const player of players) {
    await player.until('Matching');
    await player.type('2580');
    await player.run(`const { MatchLayer } = await load('netplay/MatchLayer');
      while (!MatchLayer.isInRoom) await new Promise((go) => setTimeout(go, 10));`);
  }
}

/** The host opens a room, and the guest enters its number. */
async function joinByNumber([host, guest]: readonly PagePlayer[]): Promise<void> {
  await host.tap('lanCreate');
  await host.tap('lanSetGo');
  await guest.until('LanPage');
  await guest.type(await host.readNumber());
}

/** How two players meet, for the first match and for the next, and where a player ends whose opponent leaves early. */
const WAYS = {
  'over the internet': { slip: ['menu21'], meet: enterNumber, meetAgain: enterNumber, leftOn: 'HomeScene' },
  'in a local network': {
    slip: ['menu22', 'menu22'],
    meet: joinByNumber,
    meetAgain: async () => {},
    leftOn: 'LanPage',
  },
};

async function goOut(player: PagePlayer, slip: readonly string[]): Promise<void> {
  for (const picture of ['defineBtn', 'topButton', 'menu2', ...slip]) await player.tap(picture);
}

/** Player 1 also chooses the stage. */
async function chooseAll([one, two]: readonly PagePlayer[]): Promise<void> {
  await Promise.all([choose(one, 'folem', 'siran'), choose(two, 'pimux', 'vuves')]);
  await one.tap('mapArrow');
  await one.tap('mapPic1');
  await Promise.all([one, two].map(goToFight));
}

test.each(Object.entries(WAYS))(
  'two players %s see the same on every frame of two matches, also after a reconnect',
  async (_, { slip, meet, meetAgain }) => {
    const [one, two] = players;
    await Promise.all(players.map((player) => goOut(player, slip)));
    await meet(players);
    await chooseAll(players);
    const [seen, seenByOther] = await Promise.all([fight(one, 1), fight(two, 2)]);
    expect(seen.length).toBeGreaterThan(300);
    expect(seenByOther).toEqual(seen);

    await Promise.all(players.map(playAgain));
    await meetAgain(players);
    await chooseAll(players);
    const fightOn = async () => {
      const before = await fight(two, 2, 100);
      await changeNetwork(two);
      return [...before, ...(await fight(two, 2, 200))];
    };
    const again = await Promise.all([fight(one, 1, 300), fightOn()]);
    expect(again[0]).toHaveLength(300);
    expect(again[1]).toEqual(again[0]);
    expect(again[0]).not.toEqual(seen.slice(0, 300));

    await two.leave();
    await one.until('HomeScene');
  },
  300_000,
);

test.each(Object.entries(WAYS))(
  'a player %s can look for another opponent when the first one leaves before the fight',
  async (_, { slip, meet, leftOn }) => {
    const [one, two] = players;
    await Promise.all(players.map((player) => goOut(player, slip)));
    await meet(players);
    await Promise.all(players.map((player) => player.until('SelectHero')));
    await one.leave();
    await two.until(leftOn);
  },
);
