import { beforeEach, expect, test } from 'vitest';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import type { FighterMain } from './FighterMain';
import { GROUND, makeFighter, TestWorld } from './testing/fixture';

let world: TestWorld;
let fighter: FighterMain;
let fx: FighterEffectCtrl;
beforeEach(() => {
  world = TestWorld.open();
  fighter = makeFighter();
  fx = fighter.getEffectCtrl();
  world.shown.length = 0;
});

test.each<[string, (fx: FighterEffectCtrl) => void, unknown[]]>([
  ['shine is stronger in white', (fx) => fx.shine(), ['shine', 0xffffff, 0.3]],
  ['shine is weaker in a colour', (fx) => fx.shine(0xffff00), ['shine', 0xffff00, 0.2]],
  ['shake doubles the given distances', (fx) => fx.shake(3, 3, 0.5), ['shake', 6, 6, 500]],
  ['startShake has no time limit', (fx) => fx.startShake(0, 5), ['shake', 0, 10, -1]],
  ['slowDown takes seconds', (fx) => fx.slowDown(0.5), ['slowDown', 1.5, 500]],
])('%s', (_, call, shown) => {
  call(fx);
  expect(world.shown).toEqual([shown]);
});

test('only effects that were started are ended', () => {
  fx.endShake();
  fx.endShadow();
  fx.endWanKai();
  fx.slowDown();
  expect(world.shown).toEqual([]);
  fx.startShake();
  fx.endShake();
  fx.shadow(255);
  fx.endShadow();
  expect(world.shown.map(([effect]) => effect)).toEqual(['shake', 'shake', 'startShadow', 'endShadow']);
});

test('walk shows an effect only during a ghost step', () => {
  fx.walk();
  expect(world.shown).toEqual([]);
  fx.ghostStep();
  fx.walk();
  expect(world.of('doEffectById')).toEqual([['ghost_step', 400, GROUND, 1]]);
  fx.endGhostStep();
  fx.walk();
  expect(world.of('doEffectById')).toHaveLength(1);
});

test('the glow lasts from startGlow to endGlow', () => {
  fx.startGlow();
  expect(fighter.mc?.filterList).toHaveLength(1);
  fx.endGlow();
  expect(fighter.mc?.filterList).toHaveLength(0);
});
