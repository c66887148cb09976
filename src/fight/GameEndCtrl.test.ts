import { afterEach, describe, expect, test } from 'vitest';
import { Arena, labelOf } from '../../simulation/Arena';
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
    ['after a short flight', 4],
    ['after a high flight', 40],
  ])('lands before the winner is shown: %s', async (_what, speed) => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
    knockOut(arena.two, speed);
    expect(arena.until(isWinnerShown, 900)).toBeGreaterThan(0);
    expect([arena.two.actionState, arena.round]).toEqual([State.DEAD, 1]);
    expect(arena.until(() => arena.round === 2, 60)).toBe(45);
    expect(GameConfig.SPEED_PLUS).toBe(1);
  });

  test('delays the winner by 120 frames at most', async () => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
    knockOut(arena.two);
    arena.until(() => GameCtrl.I.isHeld);
    arena.until(() => !GameCtrl.I.isHeld);
    /** Keeps the loser in the air. */
    const isWinnerShownMeanwhile = () => {
      arena.two.y = 100;
      return isWinnerShown();
    };
    // The banner and the winner's pose take 70 frames before the wait begins.
    expect(arena.until(isWinnerShownMeanwhile, 400)).toBe(70 + 120);
    expect([arena.two.actionState, GameConfig.SPEED_PLUS]).toEqual([State.HURT_FLYING, 1]);
    expect(arena.until(() => arena.round === 2, 60)).toBe(45);
    expect([match().p1Wins, match().p2Wins]).toEqual([1, 0]);
  });
});

test.each([
  ['with full health', 0, true],
  ['with one point of health lost', 1, false],
])('the banner knows whether a win is perfect: %s', async (_how, lost, isPerfect) => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  arena.one.hp -= lost;
  knockOut(arena.two);
  arena.until(isWinnerShown, 900);
  expect(ui()._startKOmc.isPerfect).toBe(isPerfect);
});

test('ends the endless super move of a winner', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  /** Keeps the winner in the super move until the game ends it. */
  const hasNextRoundBegun = () => {
    if (arena.one.actionState !== State.WIN) arena.one.actionState = State.BISHA_ING;
    return arena.round === 2;
  };
  knockOut(arena.two);
  expect(arena.until(hasNextRoundBegun, 400)).toBe(-1);
  expect(arena.until(hasNextRoundBegun, 300)).toBeGreaterThan(0);
});

test('a winner who is knocked away by a late hit poses after getting up', async () => {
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
  ['three quarters of the time left', GameMode.TEAM_VS_CPU, 45, 60, 150],
  ['hardly any time left', GameMode.TEAM_VS_CPU, 3, 60, 50],
  ['no time limit', GameMode.TEAM_VS_CPU, -1, -1, 200],
  ['no recovery outside of team fights', GameMode.SINGLE_ACRADE, 45, 60, 0],
])('the winner recovers more health when more time is left: %s', async (_when, mode, left, limit, bonus) => {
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
