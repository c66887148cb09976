import { afterEach, expect, test } from 'vitest';
import { DefPve } from '../content/DefPve';
import { GameMode } from '../content/GameMode';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { Roster } from '../roster/index';
import { Arcade } from './Arcade';

afterEach(() => Arcade.leave());

test.each([
  [GameMode.SINGLE_ACRADE, 17, () => [FightSetup.hero2]],
  [GameMode.TEAM_ACRADE, 11, () => FightSetup.teamHero2],
] as const)(
  'the arcade in mode %i has %i fights, each with opponents that can be played',
  (mode, length, opponents) => {
    GameMode.currentMode = mode;
    for (let stage = 1; stage <= length; stage++) {
      Arcade.meetOpponents();
      Arcade.goToStage();
      const met = opponents();
      expect([met.every(Roster.has), new Set(met).size]).toEqual([true, met.length]);
      expect(FightSetup.map_lst[FightSetup.map_id]).toBeDefined();
      expect(Arcade.passStage()).toBe(stage === length);
    }
  },
);

test('resets progress and score when the player leaves', () => {
  GameMode.currentMode = GameMode.SINGLE_ACRADE;
  Arcade.passStage();
  GameData.I.score = 12000;
  Arcade.leave();
  expect([DefPve.pve_single, GameData.I.score]).toEqual([0, 0]);
});
