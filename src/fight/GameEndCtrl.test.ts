import { afterEach, describe, expect, test } from 'vitest';
import { Arena, labelOf } from '../../test/Arena';
import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { FighterActionState as State } from '../fighter/FighterActionState';
import type { FightUI } from './FightUI';
import { knockOut, setTeams, untilControl } from './fixture';
import { GameCtrl } from './GameCtrl';

let arena: Arena;
afterEach(() => arena.close());

const match = () => GameCtrl.I.gameRunData;
const ui = () => GameCtrl.I.ui as FightUI;
const isWinnerShown = () => ui()._startKOmc.frame >= 199 && ui()._startKOmc.frame <= 209;

describe('a loser who is still in the air', () => {
  test.each([
    ['a short hop', 4],
    ['a high throw', 40],
  ])('lands before his winner is shown: %s', async (_what, speed) => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
    knockOut(arena.two, speed);
    expect(arena.until(isWinnerShown, 900)).toBeGreaterThan(0);
    expect([arena.two.actionState, arena.round]).toEqual([State.DEAD, 1]);
    expect(arena.until(() => arena.round === 2, 60)).toBe(45);
    expect(GameConfig.SPEED_PLUS).toBe(1);
  });

  test('is waited for 120 frames; then the winner is shown all the same', async () => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
    knockOut(arena.two);
    arena.until(() => GameCtrl.I.isHeld);
    arena.until(() => !GameCtrl.I.isHeld);
    const hangs = () => {
      arena.two.y = 100;
      return isWinnerShown();
    };
    // By then the winner has had his pose.
    expect(arena.until(hangs, 400)).toBe(70 + 120);
    expect([arena.two.actionState, GameConfig.SPEED_PLUS]).toEqual([State.HURT_FLYING, 1]);
    expect(arena.until(() => arena.round === 2, 60)).toBe(45);
    expect([match().p1Wins, match().p2Wins]).toEqual([1, 0]);
  });
});

test.each([
  ['untouched', 0, true],
  ['with a scratch', 1, false],
])('the banner knows who has won %s', async (_how, lost, isPerfect) => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  arena.one.hp -= lost;
  knockOut(arena.two);
  arena.until(isWinnerShown, 900);
  expect(ui()._startKOmc.isPerfect).toBe(isPerfect);
});

test('a winner whose super move goes round for ever is called out of it', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  const heals = () => {
    if (arena.one.actionState !== State.WIN) arena.one.actionState = State.BISHA_ING;
    return arena.round === 2;
  };
  knockOut(arena.two);
  expect(arena.until(heals, 400)).toBe(-1);
  expect(arena.until(heals, 300)).toBeGreaterThan(0);
});

test('a winner whom a last shot has thrown takes his bow on his feet', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  knockOut(arena.two);
  arena.until(() => GameCtrl.I.isHeld);
  arena.until(() => !GameCtrl.I.isHeld);
  arena.step(50);
  arena.one.getCtrler().getMcCtrl().hurtFly(0, -10);
  expect(arena.until(() => arena.one.actionState === State.WIN, 200)).toBeGreaterThan(10);
  expect([labelOf(arena.one), arena.one.isInAir, arena.round]).toEqual(['胜利', false, 1]);
  expect(arena.until(() => arena.round === 2, 200)).toBeGreaterThan(0);
});

test.each([
  ['a quarter of the time is gone', GameMode.TEAM_VS_CPU, 45, 60, 150],
  ['time is all but over', GameMode.TEAM_VS_CPU, 3, 60, 50],
  ['there is no limit', GameMode.TEAM_VS_CPU, -1, -1, 200],
  ['nobody follows: the next round begins whole', GameMode.SINGLE_ACRADE, 45, 60, 0],
])('a winner recovers when %s', async (_when, mode, left, limit, bonus) => {
  setTeams();
  arena = await Arena.open({ mode });
  untilControl(arena);
  Object.assign(match(), { gameTime: left, gameTimeMax: limit });
  arena.one.hp = 400;
  knockOut(arena.two);
  expect(arena.until(() => arena.one.actionState === State.WIN, 200)).toBeGreaterThan(0);
  expect(match().lastWinnerHp).toBe(400 + bonus);
  const next = mode === GameMode.TEAM_VS_CPU ? 400 + bonus : arena.one.hpMax;
  expect(arena.until(() => arena.round === 2, 400)).toBeGreaterThan(0);
  expect(arena.one.hp).toBe(next);
});
