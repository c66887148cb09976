import { expect, test } from 'vitest';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import type { IGameSprite } from '../fighter/IGameSprite';
import { clipOf, makeFighter, symbol, TestWorld } from '../fighter/testing/fixture';
import { GameRunFighterGroup } from './GameRunFighterGroup';
import { TeamMap } from './TeamMap';
import { TeamVO } from './TeamVO';

const sprite = () => new BaseGameSprite(clipOf(symbol(1)));

test('living sprites can be targets, and projectiles always', () => {
  const team = new TeamVO(1);
  const [standing, fallen] = [sprite(), sprite()];
  const projectile = { isAlive: false } as unknown as IGameSprite;
  fallen.isAlive = false;
  for (const one of [standing, fallen, projectile, standing]) team.addChild(one);
  const targets = team.getAliveChildren();
  expect(targets).toEqual([standing, projectile]);
  standing.isAlive = false;
  team.getAliveChildren();
  // The first list stays as it was.
  expect(targets).toHaveLength(2);
});

test('keeps one team for each id, in the order of the ids', () => {
  const map = new TeamMap();
  const [one, two, another] = [new TeamVO(1), new TeamVO(2), new TeamVO(2)];
  for (const team of [two, one, another]) map.add(team);
  expect(map.teams).toEqual([one, another]);
  expect([map.getOtherTeams(1), map.getOtherTeams(3)]).toEqual([[another], [one, another]]);
  expect([map.getTeam(2), map.getTeam(3)]).toEqual([another, null]);
});

test('finds the next fighter, and destroys all fighters but the one to keep', () => {
  TestWorld.open();
  const group = new GameRunFighterGroup();
  const [first, second, third] = [makeFighter(), makeFighter(), makeFighter()];
  Object.assign(group, { fighter1: first, fighter2: second, fighter3: third, currentFighter: first });
  const next = group.getNextFighter();
  expect(next).toBe(second);
  group.removeCurrentFighter();
  expect([group.currentFighter, group.fighter1, first.isDestoryed()]).toEqual([null, null, true]);
  group.currentFighter = third;
  expect(group.getNextFighter()).toBe(null);
  group.destoryFighters(third);
  expect([second.isDestoryed(), third.isDestoryed(), group.fighter3]).toEqual([true, false, third]);
});
