import { expect, test } from 'vitest';
import { FightSetup } from '../fight/FightSetup';
import { applyQuery } from './applyQuery';
import { GameScene } from './GameScene';

const read = (query: string) => applyQuery(new URLSearchParams(query));

test('replaces unknown fighters, assists and stages in an address', () => {
  const [usual1, usual2] = [FightSetup.hero1, FightSetup.hero2];
  expect(read('p1=nobody&p2=toString&map=nowhere&a1=constructor').screen).toBe('fight');
  expect([FightSetup.hero1, FightSetup.hero2]).toEqual([usual1, usual2]);
  expect(FightSetup.map_lst[FightSetup.map_id]).toBeDefined();
  expect(FightSetup.assist1).not.toBe('constructor');
});

test.each([
  ['7.5', 8],
  ['99', 10],
  ['-3', 0],
])('turns level %s into %i', (level, played) => {
  read(`eve=1&level=${level}`);
  expect(GameScene.eveLevel).toBe(played);
});
