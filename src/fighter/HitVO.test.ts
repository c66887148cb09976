import { expect, test } from 'vitest';
import { FighterHitModel } from './FighterHitModel';
import { HitVO } from './HitVO';
import type { HitDefinition } from './script/ScriptOps';
import { makeFighter, TestWorld } from './testing/fixture';

test.each<[string, object, Partial<HitVO>]>([
  ['a cut stuns for at least 100 ms', { hitType: 1, hurtTime: 40 }, { hurtTime: 100 }],
  ['other hits can have no stun', { hitType: 5, hurtTime: 0 }, { hurtTime: 0 }],
  ['numbers can be given as text', { power: '30', isBreakDef: '1' }, { power: 30, isBreakDef: true }],
  [
    'of all numbers only 1 is true',
    { isBreakDef: 2, checkDirect: 0 },
    { isBreakDef: false, checkDirect: false },
  ],
  ['null keeps the default', { isBreakDef: null }, { isBreakDef: false }],
  [
    'id, owner and unknown fields are ignored',
    { id: 'k1', owner: {}, misspelt: 1 },
    { id: null, owner: null },
  ],
])('a definition: %s', (_, definition, hit) => {
  expect(new HitVO(definition as HitDefinition)).toMatchObject(hit);
});

test('the hit of a child is found by the name of the child', () => {
  TestWorld.open();
  const model = new FighterHitModel(makeFighter());
  for (const id of ['k1', 'k2atm', 'k2', 'watm']) model.addHitVO(id, {});
  const found = (name: string) => model.getHitVOByDisplayName(name)?.id ?? null;
  expect(['k1', 'k1atm', 'k2atm', 'watmatm', 'k3atm', 'k1x'].map(found)).toEqual([
    'k1',
    'k1',
    'k2atm',
    'watm',
    null,
    null,
  ]);
  model.addHitVO('k3', {});
  expect(found('k3atm')).toBe('k3');
});

test('setPowerRate changes the hits defined so far, but no copies', () => {
  TestWorld.open();
  const model = new FighterHitModel(makeFighter());
  model.addHitVO('k1', { power: 30 });
  const [copy] = model.getHitVOLike('k1');
  model.setPowerRate(2);
  model.addHitVO('k2', { power: 30 });
  expect([copy, model.getHitVO('k1'), model.getHitVO('k2')].map((hit) => hit?.getDamage())).toEqual([
    30, 60, 30,
  ]);
  expect(model.getHitVOLike('k')).toEqual([]);
});

test.each([
  ['bs', true],
  ['kbs1', true],
  ['k1', false],
  [null, false],
])('the hit "%s" belongs to a super move: %s', (id, isBisha) => {
  const hit = new HitVO();
  hit.id = id;
  expect(hit.isBisha()).toBe(isBisha);
});
