import { afterEach, expect, test } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { GameMode } from '../content/GameMode';
import { setTeams } from '../fight/fixture';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { GameLoader_qor } from './GameLoader_qor';

let arena: Arena;
afterEach(() => arena.close());

test('stores the selected fighters of each side, and none from the last fight', async () => {
  setTeams();
  arena = await Arena.open({ mode: GameMode.TEAM_VS_CPU });
  const { p1Select, p2Select } = GameData.I;
  expect([p1Select, p2Select].map((side) => side.getSelectFighters())).toEqual([
    ['folem', 'pimux', 'folem'],
    ['pimux', 'folem', 'pimux'],
  ]);
  arena.close();
  arena = await Arena.open({ fighters: ['pimux', 'folem'] });
  expect(p1Select.tostring2()).toBe(
    '{"select":{"fighter1":"pimux","fighter2":null,"fighter3":null,"fuzhu":null}}',
  );
});

test('builds no more than three fighters for a team', async () => {
  arena = await Arena.open();
  const first = arena.one;
  expect(GameLoader_qor.loadFighter(1, ['pimux', 'pimux', 'folem'])).toBe(first);
  const { fighter2, fighter3 } = GameCtrl.I.gameRunData.p1FighterGroup;
  expect([fighter2?.clipName, fighter3?.clipName]).toEqual(['hero_pimux', 'hero_pimux']);
});

test.each(['nobody', 'constructor'])('names the unknown fighter "%s" in the error', async (id) => {
  arena = await Arena.open();
  expect(() => GameLoader_qor.loadFighter(1, id)).toThrow(`There is no fighter "${id}"`);
});
