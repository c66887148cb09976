import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameBrowser, onPage } from '../tools/browser';
import { PagePlayer, TITLE } from './PagePlayer';

/*
 * Two players, in pages of different sizes, fight over a room of the server.
 */

/** The rooms send frames this many times faster than usual. A busy machine has to keep up with them. */
const SPEED_FACTOR = 6;

let game: GameBrowser;
let players: PagePlayer[];

const online = ({ page }: PagePlayer) =>
  onPage<typeof import('./onPage/online')>(page, '/test/onPage/online.ts');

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
  await Promise.all(players.map((player) => online(player).watch()));
});
afterEach(() => Promise.all(players.map((player) => player.leave())));

const tapTwice = async (player: PagePlayer, picture: string) => {
  await player.tap(picture);
  await player.tap(picture);
};

async function choose(player: PagePlayer, hero: string, assist: string): Promise<void> {
  await player.until('SelectHero');
  await tapTwice(player, hero);
  await player.until('SelectAssist');
  await tapTwice(player, assist);
}

/** Asks for another match. The winner and the loser see different buttons. */
async function playAgain(player: PagePlayer): Promise<void> {
  await player.until('FightResult');
  const won = await online(player).hasWon();
  await online(player).resetHealth();
  await player.tap(won ? 'continue1' : 'lossYes');
}

/** Both enter the same number. The first one in the room is player 1. */
async function enterNumber(players: readonly PagePlayer[]): Promise<void> {
  for (const player of players) {
    await player.until('Matching');
    await player.type('2580');
    await online(player).waitForRoom();
  }
}

/** The host opens a room, and the guest enters its number. */
async function joinByNumber([host, guest]: readonly PagePlayer[]): Promise<void> {
  await host.tap('lanCreate');
  await host.tap('lanSetGo');
  await guest.until('LanPage');
  await guest.type(await host.readNumber());
}

/**
 * For each kind of connection: the buttons of the menu that lead to it, how two players meet for the first match and
 * for the next, and the screen that a player sees when the opponent leaves before the fight.
 */
const CONNECTIONS = {
  'over the internet': {
    menuButtons: ['menu21'],
    meet: enterNumber,
    meetAgain: enterNumber,
    screenAfterOpponentLeft: 'HomeScene' as const,
  },
  'in a local network': {
    menuButtons: ['menu22', 'menu22'],
    meet: joinByNumber,
    meetAgain: async () => {},
    screenAfterOpponentLeft: 'LanPage' as const,
  },
};

async function openMeeting(player: PagePlayer, menuButtons: readonly string[]): Promise<void> {
  for (const picture of ['defineBtn', 'topButton', 'menu2', ...menuButtons]) await player.tap(picture);
}

/** Player 1 also chooses the stage. */
async function chooseAll([one, two]: readonly PagePlayer[]): Promise<void> {
  await Promise.all([choose(one, 'folem', 'siran'), choose(two, 'pimux', 'vuves')]);
  await one.tap('mapArrow');
  await one.tap('mapPic1');
  await Promise.all([one, two].map((player) => online(player).goToFight()));
}

test.each(Object.entries(CONNECTIONS))(
  'two players %s see the same on every frame of two matches, also after a reconnect',
  async (_, { menuButtons, meet, meetAgain }) => {
    const [one, two] = players;
    await Promise.all(players.map((player) => openMeeting(player, menuButtons)));
    await meet(players);
    await chooseAll(players);
    const [seen, seenByOther] = await Promise.all([online(one).fight(1), online(two).fight(2)]);
    expect(seen.length).toBeGreaterThan(300);
    expect(seenByOther).toEqual(seen);

    await Promise.all(players.map(playAgain));
    await meetAgain(players);
    await chooseAll(players);
    const fightOn = async () => {
      const before = await online(two).fight(2, 100);
      await online(two).changeNetwork();
      return [...before, ...(await online(two).fight(2, 200))];
    };
    const again = await Promise.all([online(one).fight(1, 300), fightOn()]);
    expect(again[0]).toHaveLength(300);
    expect(again[1]).toEqual(again[0]);
    expect(again[0]).not.toEqual(seen.slice(0, 300));

    await two.leave();
    await one.until('HomeScene');
  },
  300_000,
);

test.each(Object.entries(CONNECTIONS))(
  'a player %s can look for another opponent when the first one leaves before the fight',
  async (_, { menuButtons, meet, screenAfterOpponentLeft }) => {
    const [one, two] = players;
    await Promise.all(players.map((player) => openMeeting(player, menuButtons)));
    await meet(players);
    await Promise.all(players.map((player) => player.until('SelectHero')));
    await one.leave();
    await two.until(screenAfterOpponentLeft);
  },
);
