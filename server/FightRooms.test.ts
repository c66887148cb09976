import type { Socket } from 'node:net';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { RoomClient } from '../src/engine/RoomClient';
import { emptyPack, type InputPack } from '../src/fighter/InputPack';
import { FightLine } from '../src/netplay/FightLine';
import { type FrameMessage, MAX_TEXT_LENGTH, RECONNECT_MS, SAY } from '../src/netplay/roomMessages';
import { screenHooks } from '../src/netplay/screenHooks';
import { openServer, pause } from './fixture';
import type { GameServer } from './GameServer';

let server: GameServer;
const connections: { leave(): void }[] = [];

beforeAll(async () => {
  // The library warns of every message that has no listener.
  vi.spyOn(console, 'warn').mockReturnValue();
  server = await openServer();
});
afterEach(() => {
  for (const player of connections.splice(0)) player.leave();
});
afterAll(() => server.close());

async function enter(code: string): Promise<FightLine> {
  const player = await FightLine.open('joinOrCreate', 'match', code);
  connections.push(player);
  return player;
}

/** Returns two players in a room, and the frames that each of them gets. */
async function meet(code: string) {
  const one = await enter(code);
  const met = new Promise<readonly string[]>((go) => (one.onBoth = go));
  const two = await enter(code);
  expect(await met).toEqual([one.id, two.id]);
  const frames: FrameMessage[][] = [[], []];
  for (const [i, player] of [one, two].entries()) player.hearFrames((frame) => frames[i].push(frame));
  return { one, two, frames };
}

/** Waits long enough for a busy machine. */
const soon = (holds: () => void) => vi.waitFor(holds, 10_000);
const [UP, DOWN, ATTACK] = [1, 2, 16];
const holding = (key: keyof InputPack): InputPack => ({ ...emptyPack(), [key]: true });

test('brings two players together only if their room number and build are the same', async () => {
  const one = await enter('1234');
  const met = vi.fn();
  one.onBoth = met;
  const free = await enter('');
  free.onBoth = met;
  connections.push(await RoomClient.enter('joinOrCreate', 'match', { build: 'another', code: '1234' }));
  await pause(100);
  expect(met).not.toHaveBeenCalled();
  const two = await enter('1234');
  await soon(() => expect(met).toHaveBeenCalledWith([one.id, two.id]));
  expect(two.seed).toBe(one.seed);
  await expect(FightLine.open('join', 'lan', '1234')).rejects.toThrow();
  connections.push(await FightLine.open('create', 'lan', '1234'));
  await expect(FightLine.open('create', 'lan', '1234')).rejects.toThrow('taken');
});

test('starts the frames when both players are ready, and sends both the same ones, 30 a second', async () => {
  const { one, two, frames } = await meet('1');
  const { awaitOpponent, hasResumed } = watchPauses();
  two.begin();
  // Player one has loaded the fight, but looks at another tab.
  await soon(() => expect(awaitOpponent).toHaveBeenCalledWith(RECONNECT_MS / 1000));
  await pause(500);
  expect([frames[0], hasResumed()]).toEqual([[], false]);
  one.begin();
  await soon(() => expect(frames[0].length).toBeGreaterThan(5));
  const begun = performance.now() - frames[0].length * (1000 / 30);
  one.press(holding('_up'));
  // A tap that begins and ends within one frame.
  two.press(holding('_dash'));
  two.press(emptyPack());
  await pause(400);
  one.press(holding('_left'));
  await pause(400);
  const expected = ((performance.now() - begun) * 30) / 1000;
  expect(Math.abs(frames[0].length - expected)).toBeLessThan(10);
  const missed = await new Promise((go) => two.ask(2, 4, go));
  expect(missed).toEqual(frames[0].slice(1, 4));
  for (const player of [one, two]) player.end();
  await pause(100);
  await soon(() => expect(frames[1]).toEqual(frames[0]));
  const pressedBy = (side: 1 | 2) =>
    frames[0].flatMap((frame) => (typeof frame === 'number' ? [] : (frame[side] ?? [])));
  expect([pressedBy(1), pressedBy(2)]).toEqual([
    [1, 4],
    [1024, 0],
  ]);
  expect(frames[0].map((frame) => (typeof frame === 'number' ? frame : frame[0]))).toEqual(
    frames[0].map((_, i) => i + 1),
  );
  // Otherwise a player who reconnects before the next fight would take them for its first frames.
  expect(await new Promise((go) => two.ask(1, 4, go))).toEqual([]);
});

test('drops messages that the game never sends', async () => {
  const one = await enter('2');
  const heard: unknown[] = [];
  one.onText = (text) => heard.push(text);
  one.hearFrames((frame) => typeof frame === 'number' || heard.push(frame));
  const stranger = await RoomClient.enter('joinOrCreate', 'match', { build: 'source', code: '2' });
  connections.push(stranger);
  one.begin();
  stranger.say(SAY.begin);
  for (const bits of [-1, 2048, 1.5, '1', null, [1]]) stranger.say(SAY.press, bits);
  for (const text of [7, {}, 'x'.repeat(MAX_TEXT_LENGTH + 1)]) stranger.say(SAY.text, [1, text]);
  for (const said of ['hello', [], ['1', 'hello'], null]) stranger.say(SAY.text, said);
  for (const range of [null, [1], ['a', 'b'], [-5, 1e9]]) stranger.say(SAY.missed, range);
  for (const id of [1, 1, 3]) stranger.say(SAY.text, [id, 'hello']);
  await soon(() => expect(heard).toEqual(['hello']));
  await pause(100);
  expect(heard).toEqual(['hello']);
  await expect(
    RoomClient.enter('joinOrCreate', 'match', { build: '', code: 'x'.repeat(99) }),
  ).rejects.toThrow();
});

test('does not disconnect a player whose messages of several seconds arrive at once', async () => {
  const { one, two } = await meet('13');
  const heard = vi.fn();
  two.onText = two.onLeft = heard;
  for (let i = 0; i < 350; i++) {
    one.press(holding('_attack'));
    one.press(emptyPack());
  }
  one.text('here');
  await soon(() => expect(heard.mock.calls).toEqual([['here']]));
});

test('tells a player at once when the opponent leaves', async () => {
  const { one, two } = await meet('3');
  const left = vi.fn();
  two.onLeft = left;
  one.leave();
  await soon(() => expect(left).toHaveBeenCalledTimes(1));
});

test('lets a player reconnect before the fight, delivers each text once, and begins when both are ready', async () => {
  const { one, two, frames } = await meet('4');
  const { awaitOpponent, hasResumed } = watchPauses();
  const heard: string[][] = [[], []];
  for (const [i, player] of [one, two].entries()) {
    player.onText = (text) => heard[i].push(text);
    player.onLeft = (why) => heard[i].push(why);
    player.text('hero');
  }
  await soon(() => expect(heard).toEqual([['hero'], ['hero']]));
  socketOf(one)._socket.pause();
  await soon(() => expect(awaitOpponent).toHaveBeenCalledWith(RECONNECT_MS / 1000));
  for (const player of [one, two]) {
    player.text('loaded');
    player.begin();
  }
  await soon(() => expect(frames[0].length).toBeGreaterThan(5));
  const all = ['hero', 'loaded'];
  expect([frames[0][0], frames[1][0], heard, hasResumed()]).toEqual([1, 1, [all, all], true]);
});

/** Watches what both players are told about a paused fight. */
function watchPauses() {
  const awaitOpponent = vi.spyOn(screenHooks, 'awaitOpponent').mockClear();
  const awaitConnection = vi.spyOn(screenHooks, 'awaitConnection').mockClear();
  const resumeFight = vi.spyOn(screenHooks, 'resumeFight').mockClear();
  const last = (...told: { mock: { invocationCallOrder: number[] } }[]) =>
    Math.max(...told.flatMap(({ mock }) => mock.invocationCallOrder));
  return {
    awaitOpponent,
    awaitConnection,
    hasResumed: () => last(resumeFight) > last(awaitOpponent, awaitConnection),
  };
}

test('pauses the fight while a connection hangs, tells both players why, and then goes on', async () => {
  const { one, two, frames } = await meet('8');
  const { awaitOpponent, awaitConnection, hasResumed } = watchPauses();
  for (const player of [one, two]) player.begin();
  one.press({ ...holding('_down'), _attack: true });
  const pressed = () => frames[1].flatMap((frame) => (typeof frame === 'number' ? [] : (frame[1] ?? [])));
  await pause(500);
  expect(pressed()).toEqual([DOWN + ATTACK]);
  const { _socket: socket } = socketOf(one);
  socket.pause();
  socket.cork();
  const begin = performance.now();
  for (const told of [awaitOpponent, awaitConnection]) await soon(() => expect(told).toHaveBeenCalled());
  expect(performance.now() - begin).toBeLessThan(3400);
  const { length } = frames[1];
  await pause(200);
  expect(frames[1]).toHaveLength(length);
  socket.uncork();
  socket.resume();
  await soon(() => expect(frames[0].length).toBeGreaterThan(length + 30));
  await soon(() => expect(hasResumed()).toBe(true));
  // The attack counts as released while the player is silent, but the guard stays held.
  expect(pressed()).toEqual([DOWN + ATTACK, DOWN, DOWN + ATTACK]);
  for (const player of [one, two]) player.end();
  await pause(100);
  await soon(() => expect(frames[0]).toEqual(frames[1]));
});

test('lets a player reconnect in a fight, and sends both players the same frames, each once', async () => {
  const { one, two, frames } = await meet('5');
  const { awaitOpponent, awaitConnection, hasResumed } = watchPauses();
  const left = vi.fn();
  one.onLeft = two.onLeft = left;
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames[1].length).toBeGreaterThan(5));
  one.press({ ...holding('_up'), _attack: true });
  let framesAtPause = [0, 0];
  awaitOpponent.mockImplementationOnce(() => {
    framesAtPause = frames.map(({ length }) => length);
  });
  // Nothing comes through any more, but the connection isn't closed, as in a tunnel.
  socketOf(one)._socket.pause();
  await soon(() => expect(awaitOpponent).toHaveBeenCalledWith(RECONNECT_MS / 1000));
  expect(framesAtPause[1]).toBeGreaterThan(framesAtPause[0] + 30);

  await soon(() => expect(frames[1].length).toBeGreaterThan(framesAtPause[1] + 10));
  expect(awaitConnection).toHaveBeenCalled();
  await soon(() => expect(hasResumed()).toBe(true));
  for (const player of [one, two]) player.end();
  await pause(100);
  await soon(() => expect(frames[0]).toEqual(frames[1]));
  expect(frames[0].map((frame) => (typeof frame === 'number' ? frame : frame[0]))).toEqual(
    frames[0].map((_, i) => i + 1),
  );
  // The attack may have been released meanwhile.
  const pressed = frames[1].flatMap((frame) => (typeof frame === 'number' ? [] : (frame[1] ?? [])));
  expect(pressed).toEqual([UP + ATTACK, UP]);
  expect(left).not.toHaveBeenCalled();
});

test('brings two players together even if the first one’s connection breaks as the second arrives', async () => {
  const one = await enter('13');
  const met = vi.fn();
  one.onBoth = met;
  // What the room says from now on is lost.
  socketOf(one).onmessage = null;
  const two = await enter('13');
  await new Promise((go) => (two.onBoth = go));
  socketOf(one)._socket.destroy();
  await soon(() => expect(met).toHaveBeenCalledWith([one.id, two.id]));
});

test('sends a player who reconnects the missed frames before it says that the opponent has left', async () => {
  const { one, two, frames } = await meet('10');
  const left = vi.fn(() => frames[0].length);
  one.onLeft = left;
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames[0].length).toBeGreaterThan(5));
  socketOf(one)._socket.pause();
  const { length } = frames[1];
  await soon(() => expect(frames[1].length).toBeGreaterThan(length + 20));
  vi.spyOn(screenHooks, 'resumeFight').mockImplementationOnce(() => two.leave());
  socketOf(one)._socket.destroy();
  await soon(() => expect(left).toHaveReturnedWith(frames[1].length));
});

test('gives players the full time to reconnect again after a fight', async () => {
  const { one, two, frames } = await meet('11');
  const { awaitOpponent, hasResumed } = watchPauses();
  const breakOff = async (seconds: number) => {
    awaitOpponent.mockClear();
    socketOf(one)._socket.destroy();
    await soon(() => expect(awaitOpponent).toHaveBeenCalledWith(seconds));
    await soon(() => expect(hasResumed()).toBe(true));
  };
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames[1].length).toBeGreaterThan(0));
  await breakOff(20);
  await breakOff(19);
  for (const player of [one, two]) player.end();
  await pause(100);
  await breakOff(20);
});

test('lets a player reconnect after the fight while the opponent still sees its end', async () => {
  const { one, two, frames } = await meet('12');
  const { awaitOpponent } = watchPauses();
  const heard: string[] = [];
  two.onText = (text) => heard.push(text);
  two.onLeft = (why) => heard.push(why);
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames[1].length).toBeGreaterThan(0));
  one.end();
  await pause(100);
  socketOf(one)._socket.destroy();
  const { length } = frames[1];
  await soon(() => expect(frames[1].length).toBeGreaterThan(length + 10));
  one.text('again');
  await soon(() => expect(heard).toEqual(['again']));
  expect(awaitOpponent).not.toHaveBeenCalled();
});

test('tells the opponent when a player closes the page in a fight', async () => {
  const { one, two, frames } = await meet('6');
  const left = vi.fn();
  two.onLeft = left;
  for (const player of [one, two]) player.begin();
  await soon(() => expect(frames[1].length).toBeGreaterThan(0));
  socketOf(one).close(1001);
  await vi.waitFor(() => expect(left).toHaveBeenCalledWith('left'), 2000);
});

interface WsSocket {
  readonly _socket: Socket;
  onmessage: unknown;
  close(code: number): void;
}

const socketOf = (player: FightLine): WsSocket =>
  (player as unknown as { room: { room: { connection: { transport: { ws: WsSocket } } } } }).room.room
    .connection.transport.ws;
