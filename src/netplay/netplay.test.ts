import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { openServer, pause } from '../../server/fixture';
import type { GameServer } from '../../server/GameServer';
import { GameMode } from '../content/GameMode';
import { Clock } from '../engine/Clock';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { FightLine } from './FightLine';
import { LanLine } from './LanLine';
import { MatchLayer } from './MatchLayer';
import { screenHooks } from './screenHooks';

/** The game runs one player. `opponent` is the other player, who sends what the tests say. */
let server: GameServer;
let opponent: FightLine;
/** Names of the screen hooks that the game has called. */
const called: string[] = [];

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  server = await openServer();
  for (const name of Object.keys(screenHooks) as (keyof typeof screenHooks)[])
    screenHooks[name] = () => void called.push(name);
});
beforeEach(() => {
  called.length = 0;
});
afterEach(() => {
  opponent.leave();
  MatchLayer.FinishRoom();
  LanLine.I.close();
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
  Object.assign(GameData.I.config, { fighterHP: 1, fightTime: 60 });
});
afterAll(() => server.close());

const TEAM = ['pimux', 'dervo', 'garis'];
const GUEST = { hero: 'pimux', teamHero: TEAM, assist: 'vuves' };
const STAGE = { map_id: 1, map_sky_id: 2, map_tz_id: 2, time: 90, life: 2 };
const HOST = { hero: 'folem', teamHero: ['folem', 'garis', 'siran'], assist: 'siran', ...STAGE };

/** Waits long enough for a busy machine. */
const soon = (holds: () => void) => vi.waitFor(holds, 10_000);
const expectCalls = (...names: string[]) => soon(() => expect(called).toEqual(names));

interface Connection {
  readonly room: { dropConnection(): void };
  onMove(): void;
}

/** Makes the game lose its connection to a room by `act`. Its first attempt to enter a room again fails. */
async function loseConnection(match: object, act: (connection: Connection) => void): Promise<void> {
  const { origin } = location;
  const current = () => (match as { connection: Connection }).connection;
  const lost = current();
  Object.assign(location, { origin: 'http://localhost:1' });
  act(lost);
  await soon(() => expect(current()).not.toBe(lost));
  Object.assign(location, { origin });
}
const breakOff = ({ room }: Connection) => room.dropConnection();
/** A server that restarts asks its players to search again. */
const moveOn = (connection: Connection) => connection.onMove();

describe('an online match', () => {
  const choose = (data: object) => opponent.text(JSON.stringify({ type: 1, data }));

  /** Brings both players into a room. The game's own player enters first or second. */
  async function meet(own: 1 | 2, code: string): Promise<void> {
    if (own === 1) await MatchLayer.search(code);
    opponent = await FightLine.open('joinOrCreate', 'match', code);
    if (own === 2) await MatchLayer.search(code);
    await expectCalls('choose');
    expect(GameMode.currentMode).toBe(GameMode.SINGLE_VS_PEOPLE);
  }

  test('sets up the fight once, with the stage, time and life that player 1 has chosen', async () => {
    await meet(2, '1');
    choose(HOST);
    await soon(() => expect(MatchLayer.dataP1).toEqual(HOST));
    MatchLayer.dataP2 = GUEST;
    MatchLayer.synchronization();
    expect(called).toEqual(['choose', 'load']);
    const { hero1, hero2, assist2, map_id } = FightSetup;
    expect([hero1, hero2, assist2, map_id]).toEqual(['folem', 'pimux', 'vuves', 1]);
    expect(GameData.I.config).toMatchObject({ fighterHP: 2, fightTime: 90 });
    choose({ ...HOST, hero: 'garis' });
    MatchLayer.synchronization();
    opponent.text('res');
    await soon(() => expect(MatchLayer.PVP_RES_OK).toBe(true));
    expect(called).toEqual(['choose', 'load']);
    expect(FightSetup.hero1).toBe('folem');
  });

  test.each<[string, object]>([
    ['an unknown fighter', { hero: '../x' }],
    ['an unknown assist', { assist: 'toString' }],
    ['an unknown stage', { map_id: 7 }],
    ['an unknown sky', { map_sky_id: 4 }],
    ['the sky of another stage', { map_sky_id: 3 }],
    ['a fractional floor', { map_tz_id: 0.5 }],
    ['a time that is not offered', { time: 1e9 }],
    ['too much life', { life: '5' }],
  ])('ignores choices with %s', async (_, fault) => {
    await meet(2, '2');
    choose({ ...HOST, ...fault });
    opponent.text('{');
    opponent.text('null');
    opponent.text('res');
    await soon(() => expect(MatchLayer.PVP_RES_OK).toBe(true));
    expect(MatchLayer.dataP1).toBeNull();
  });

  test('returns to the menu when the opponent leaves during the choice of fighters', async () => {
    await meet(1, '3');
    const notice = vi.spyOn(screenHooks, 'notice');
    opponent.leave();
    await expectCalls('choose', 'notice');
    expect(notice).toHaveBeenCalledWith('对方已离开，即将回到主页');
    expect(MatchLayer.isInRoom).toBe(false);
    // The meeting screen does this when it closes.
    MatchLayer.CancelMatch();
    Clock.step(50);
    expect(called).toEqual(['choose', 'notice', 'home']);
  });

  test('does not return to the menu if the player has found another opponent meanwhile', async () => {
    await meet(1, '5');
    opponent.leave();
    await expectCalls('choose', 'notice');
    called.length = 0;
    await meet(1, '6');
    Clock.step(50);
    expect(called).toEqual(['choose']);
  });

  test.each([
    ['the connection breaks', breakOff],
    ['the server restarts', moveOn],
  ])('searches again when %s while the player waits alone', async (_, act) => {
    await MatchLayer.search('7');
    await loseConnection(MatchLayer, act);
    await soon(() => expect(MatchLayer.isInRoom).toBe(true));
    opponent = await FightLine.open('joinOrCreate', 'match', '7');
    await expectCalls('choose');
  });

  test('finds no opponent after the search was cancelled', async () => {
    const search = MatchLayer.search('4');
    expect(MatchLayer.state).toBe('searching');
    MatchLayer.CancelMatch();
    await search;
    opponent = await FightLine.open('joinOrCreate', 'match', '4');
    await pause(100);
    expect([MatchLayer.state, called]).toEqual(['idle', []]);
  });
});

describe('a match in a local network', () => {
  const tell = (message: object) => opponent.text(JSON.stringify(message));

  test('leads the guest through a fight in the host’s mode, and on to the next', async () => {
    opponent = await FightLine.open('create', 'lan', '1000');
    const heard: string[] = [];
    opponent.onText = (text) => heard.push(text);
    const match = LanLine.I;
    expect(await match.join('1001')).toBe(false);
    expect(await match.join('1000')).toBe(true);
    tell({ mode: GameMode.TRAINING });
    tell({ mode: GameMode.LAN_TEAM_VS });
    await expectCalls('choose');
    expect([match.isHost, GameMode.currentMode]).toEqual([false, GameMode.LAN_TEAM_VS]);
    match.currentMsg = GUEST;
    tell({ mode: GameMode.LAN_VS });
    tell({ ...HOST, teamHero: ['folem', 'folem', 'siran'] });
    tell(HOST);
    await expectCalls('choose', 'load');
    expect([FightSetup.teamHero1, FightSetup.teamHero2]).toEqual([HOST.teamHero, TEAM]);
    expect(GameMode.currentMode).toBe(GameMode.LAN_TEAM_VS);

    tell({ loadOpp: true });
    match.currentMsg = { loadOpp: true };
    await expectCalls('choose', 'load', 'fight');
    opponent.begin();
    Clock.step();
    await soon(() => expect(match.fpsNum).toBeGreaterThan(2));
    expect(match.frames?.has(1)).toBe(true);
    match.type = 4;
    tell({ continueGame: true });
    match.currentMsg = { continueGame: true };
    await expectCalls('choose', 'load', 'fight', 'choose');
    expect([match.type, match.roleP1, match.fpsNum]).toEqual([1, null, 1]);
    expect(heard.map((text) => Object.keys(JSON.parse(text))[0])).toEqual([
      'hero',
      'loadOpp',
      'continueGame',
    ]);
  });

  test('tries another room number if one is taken, but fails at once if there is no server', async () => {
    opponent = await FightLine.open('create', 'lan', '1000');
    vi.spyOn(Math, 'random').mockReturnValueOnce(0);
    const tries = vi.spyOn(FightLine, 'open');
    expect(await LanLine.I.create()).not.toBe('1000');
    expect(tries).toHaveBeenCalledTimes(2);
    const { location } = globalThis;
    Object.assign(globalThis, { location: { ...location, origin: 'http://localhost:1' } });
    await expect(LanLine.I.create()).rejects.toThrow();
    Object.assign(globalThis, { location });
    expect(tries).toHaveBeenCalledTimes(3);
    vi.mocked(Math.random).mockRestore();
    tries.mockRestore();
  });

  test('leaves the room of a cancelled attempt, and keeps the one that was made after it', async () => {
    const match = LanLine.I;
    const first = match.create();
    match.close();
    const second = match.create();
    const [left, kept] = await Promise.all([first, second]);
    expect(await FightLine.open('join', 'lan', left).catch(() => null)).toBeNull();
    opponent = await FightLine.open('join', 'lan', kept);
    await expectCalls('choose');
  });

  test('opens the room again with its number and rules when the connection of a lone host breaks', async () => {
    const match = LanLine.I;
    GameData.I.config.fighterHP = 3;
    const code = await match.create();
    await loseConnection(match, breakOff);
    await soon(async () => {
      opponent = await FightLine.open('join', 'lan', code);
    });
    await expectCalls('choose');
    expect([match.isHost, GameData.I.config.fighterHP]).toEqual([true, 3]);
    match.close();
    expect(GameData.I.config.fighterHP).toBe(1);
  });

  test('returns to the rooms when the opponent leaves, or from a result to the menu on "play again"', async () => {
    const match = LanLine.I;
    GameMode.currentMode = GameMode.LAN_VS;
    const code = await match.create();
    expect(code).toMatch(/^\d{4}$/);
    opponent = await FightLine.open('join', 'lan', code);
    await expectCalls('choose');
    opponent.leave();
    await expectCalls('choose', 'lan', 'notice');

    called.length = 0;
    opponent = await FightLine.open('join', 'lan', await match.create());
    await expectCalls('choose');
    match.type = 4;
    opponent.leave();
    await soon(() => expect(match.connect).toBe(false));
    expect(called).toEqual(['choose']);
    match.currentMsg = { continueGame: true };
    Clock.step(50);
    expect(called).toEqual(['choose', 'notice', 'home']);
  });
});
