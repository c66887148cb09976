import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { NewVersion } from '../src/engine/NewVersion';
import { RoomClient } from '../src/engine/RoomClient';
import { MatchLayer } from '../src/netplay/MatchLayer';
import { REFUSED_CODE, SAY } from '../src/netplay/roomMessages';
import { openServer, pause } from './fixture';
import type { GameServer } from './GameServer';
import { Seats } from './Seats';

let server: GameServer;
const players: RoomClient[] = [];

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  server = await openServer();
});
afterEach(() => {
  for (const player of players.splice(0)) player.leave();
  Seats.build = '';
});
afterAll(() => server.close());

/** Returns a player in a room, and the messages that the player has got about others. */
async function enter(code: string, tab = '') {
  const player = await RoomClient.enter('joinOrCreate', 'match', { build: 'source', code, tab });
  players.push(player);
  const heard: (keyof typeof SAY)[] = [];
  for (const word of ['both', 'left'] as const) player.on(SAY[word], () => heard.push(word));
  return { player, heard };
}

const ask = (way: string, wishes: object) =>
  fetch(new URL(`matchmake/${way}`, server.addresses[0]), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(wishes),
  });

const soon = (holds: () => void) => vi.waitFor(holds, 15_000);

test.each(['小明@小红', 'Ana María@Jörg +1', '🥊@👨‍👩‍👧', ''])('accepts the code "%s"', async (code) => {
  const [one, two] = [await enter(code), await enter(code)];
  await soon(() => expect([one.heard, two.heard]).toEqual([['both'], ['both']]));
});

test('refuses requests without a valid build and code, and requests that name a room by its id', async () => {
  const { player, heard } = await enter('anna@berta');
  await RoomClient.enter('create', 'lan', { build: 'source', code: '7777' }).then((host) =>
    players.push(host),
  );
  const wishes = [{ build: 'source' }, { code: 'anna@berta' }, { build: 'source', code: 7777 }, {}];
  for (const wish of [
    ...wishes,
    { build: 'source', code: 'x'.repeat(65) },
    { build: 'source', code: 'a\nb' },
  ])
    for (const way of ['join/match', 'join/lan', 'joinOrCreate/match', 'create/match'])
      expect((await ask(way, wish)).status, `${way} ${JSON.stringify(wish)}`).toBe(REFUSED_CODE);
  expect((await ask(`joinById/${player.id}`, { build: 'source', code: '' })).ok).toBe(false);
  expect(heard).toEqual([]);
});

test('breaks off a request that is too large', async () => {
  const wishes = { build: 'source', code: '9', more: 'x'.repeat(100_000) };
  await expect(ask('create/match', wishes)).rejects.toThrow();
});

test('tells a page of another build that there is a new version', async () => {
  Seats.build = 'new';
  const late = await enter('1').catch((error) => error);
  expect(NewVersion.isMeant(late)).toBe(true);
  Seats.build = 'source';
  await enter('1');
});

test('brings two players together even if an abandoned request has reserved the second seat', async () => {
  const one = await enter('2');
  expect((await ask('joinOrCreate/match', { build: 'source', code: '2' })).ok).toBe(true);
  await MatchLayer.search('2');
  await pause(100);
  expect([MatchLayer.state, one.heard]).toEqual(['searching', []]);
  await soon(() => expect([MatchLayer.state, one.heard]).toEqual(['found', ['both']]));
  MatchLayer.FinishRoom();
});

test('closes the old room of a reloaded tab, so that it never meets its own old connection', async () => {
  const old = await enter('3', 'tab-1');
  const reloaded = await enter('3', 'tab-1');
  await pause(200);
  expect([old.heard, reloaded.heard]).toEqual([['left'], []]);
  const friend = await enter('3', 'tab-2');
  await soon(() => expect([reloaded.heard, friend.heard]).toEqual([['both'], ['both']]));
  const alone = await enter('3', 'tab-1');
  await soon(() => expect(friend.heard).toEqual(['both', 'left']));
  expect(alone.heard).toEqual([]);
});
