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
import { ways } from './ways';

/** The game runs one player. `other` is the opponent, who sends what the tests say. */
let server: GameServer;
let other: FightLine;
const led: string[] = [];

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  server = await openServer();
  for (const way of Object.keys(ways) as (keyof typeof ways)[]) ways[way] = () => void led.push(way);
});
beforeEach(() => {
  led.length = 0;
});
afterEach(() => {
  other.leave();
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
const reaches = (...way: string[]) => soon(() => expect(led).toEqual(way));

/** Breaks the game's connection to its room. */
function breakLine(match: object): void {
  (match as { line: { room: { dropConnection(): void } } }).line.room.dropConnection();
}

describe('an online match', () => {
  const choose = (data: object) => other.text(JSON.stringify({ type: 1, data }));

  /** Brings both players into a room. The game's own player enters first or second. */
  async function meet(own: 1 | 2, code: string): Promise<void> {
    if (own === 1) await MatchLayer.search(code);
    other = await FightLine.open('joinOrCreate', 'match', code);
    if (own === 2) await MatchLayer.search(code);
    await reaches('choose');
    expect(GameMode.currentMode).toBe(GameMode.SINGLE_VS_PEOPLE);
  }

  test('sets up the fight once, with the stage, time and life that player 1 has chosen', async () => {
    await meet(2, '1');
    choose(HOST);
    await soon(() => expect(MatchLayer.dataP1).toEqual(HOST));
    MatchLayer.dataP2 = GUEST;
    MatchLayer.synchronization();
    expect(led).toEqual(['choose', 'load']);
    const { hero1, hero2, assist2, map_id } = FightSetup;
    expect([hero1, hero2, assist2, map_id]).toEqual(['folem', 'pimux', 'vuves', 1]);
    expect(GameData.I.config).toMatchObject({ fighterHP: 2, fightTime: 90 });
    choose({ ...HOST, hero: 'garis' });
    MatchLayer.synchronization();
    other.text('res');
    await soon(() => expect(MatchLayer.PVP_RES_OK).toBe(true));
    expect(led).toEqual(['choose', 'load']);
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
    other.text('{');
    other.text('null');
    other.text('res');
    await soon(() => expect(MatchLayer.PVP_RES_OK).toBe(true));
    expect(MatchLayer.dataP1).toBeNull();
  });

  test('returns to the menu when the opponent leaves during the choice of fighters', async () => {
    await meet(1, '3');
    const notice = vi.spyOn(ways, 'notice');
    other.leave();
    await reaches('choose', 'notice');
    expect(notice).toHaveBeenCalledWith('对方已离开，即将回到主页');
    expect(MatchLayer.isInRoom).toBe(false);
    // The meeting screen does this when it closes.
    MatchLayer.CancelMatch();
    Clock.step(50);
    expect(led).toEqual(['choose', 'notice', 'home']);
  });

  test('does not return to the menu if the player has found another opponent meanwhile', async () => {
    await meet(1, '5');
    other.leave();
    await reaches('choose', 'notice');
    led.length = 0;
    await meet(1, '6');
    Clock.step(50);
    expect(led).toEqual(['choose']);
  });

  test('searches again when the connection breaks while nobody is there', async () => {
    await MatchLayer.search('7');
    breakLine(MatchLayer);
    await soon(() => expect(MatchLayer.isInRoom).toBe(false));
    await soon(() => expect(MatchLayer.isInRoom).toBe(true));
    other = await FightLine.open('joinOrCreate', 'match', '7');
    await reaches('choose');
  });

  test('finds no opponent after the search was cancelled', async () => {
    const search = MatchLayer.search('4');
    expect(MatchLayer.state).toBe('searching');
    MatchLayer.CancelMatch();
    await search;
    other = await FightLine.open('joinOrCreate', 'match', '4');
    await pause(100);
    expect([MatchLayer.state, led]).toEqual(['idle', []]);
  });
});

describe('a match in a local network', () => {
  const tell = (message: object) => other.text(JSON.stringify(message));

  test('leads the guest through a fight in the host’s mode, and on to the next', async () => {
    other = await FightLine.open('create', 'lan', '1000');
    const heard: string[] = [];
    other.onText = (text) => heard.push(text);
    const line = LanLine.I;
    expect(await line.join('1001')).toBe(false);
    expect(await line.join('1000')).toBe(true);
    tell({ mode: GameMode.TRAINING });
    tell({ mode: GameMode.LAN_TEAM_VS });
    await reaches('choose');
    expect([line.isHost, GameMode.currentMode]).toEqual([false, GameMode.LAN_TEAM_VS]);
    line.currentMsg = GUEST;
    tell({ mode: GameMode.LAN_VS });
    tell({ ...HOST, teamHero: ['folem', 'folem', 'siran'] });
    tell(HOST);
    await reaches('choose', 'load');
    expect([FightSetup.teamHero1, FightSetup.teamHero2]).toEqual([HOST.teamHero, TEAM]);
    expect(GameMode.currentMode).toBe(GameMode.LAN_TEAM_VS);

    tell({ loadOpp: true });
    line.currentMsg = { loadOpp: true };
    await reaches('choose', 'load', 'fight');
    other.begin();
    Clock.step();
    await soon(() => expect(line.fpsNum).toBeGreaterThan(2));
    expect(line.frames?.has(1)).toBe(true);
    line.type = 4;
    tell({ continueGame: true });
    line.currentMsg = { continueGame: true };
    await reaches('choose', 'load', 'fight', 'choose');
    expect([line.type, line.roleP1, line.fpsNum]).toEqual([1, null, 1]);
    expect(heard.map((text) => Object.keys(JSON.parse(text))[0])).toEqual([
      'hero',
      'loadOpp',
      'continueGame',
    ]);
  });

  test('tries another room number if one is taken, but fails at once if there is no server', async () => {
    other = await FightLine.open('create', 'lan', '1000');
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
    const line = LanLine.I;
    const first = line.create();
    line.close();
    const second = line.create();
    const [left, kept] = await Promise.all([first, second]);
    expect(await FightLine.open('join', 'lan', left).catch(() => null)).toBeNull();
    other = await FightLine.open('join', 'lan', kept);
    await reaches('choose');
  });

  test('opens the room again with its number and rules when the connection breaks while nobody is there', async () => {
    const line = LanLine.I;
    GameData.I.config.fighterHP = 3;
    const code = await line.create();
    breakLine(line);
    await soon(async () => {
      other = await FightLine.open('join', 'lan', code);
    });
    await reaches('choose');
    expect([line.isHost, GameData.I.config.fighterHP]).toEqual([true, 3]);
    line.close();
    expect(GameData.I.config.fighterHP).toBe(1);
  });

  test('returns to the rooms when the opponent leaves, or from a result to the menu on "play again"', async () => {
    const line = LanLine.I;
    GameMode.currentMode = GameMode.LAN_VS;
    const code = await line.create();
    expect(code).toMatch(/^\d{4}$/);
    other = await FightLine.open('join', 'lan', code);
    await reaches('choose');
    other.leave();
    await reaches('choose', 'lan', 'notice');

    led.length = 0;
    other = await FightLine.open('join', 'lan', await line.create());
    await reaches('choose');
    line.type = 4;
    other.leave();
    await soon(() => expect(line.connect).toBe(false));
    expect(led).toEqual(['choose']);
    line.currentMsg = { continueGame: true };
    Clock.step(50);
    expect(led).toEqual(['choose', 'notice', 'home']);
  });
});
