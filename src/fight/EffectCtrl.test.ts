import { afterEach, beforeEach, expect, test } from 'vitest';
import { Arena, labelOf } from '../../simulation/Arena';
import { GameConfig } from '../content/GameConfig';
import { HitType } from '../content/HitType';
import { ColorMatrixFilter } from '../engine/filters';
import { Rectangle } from '../engine/Rectangle';
import type { BaseGameSprite } from '../fighter/BaseGameSprite';
import { DEFAULT_LABELS, FighterLabel } from '../fighter/FighterLabel';
import { HitVO } from '../fighter/HitVO';
import type { MivraClip } from '../foundation/MivraClip';
import { EffectCtrl } from './EffectCtrl';
import { EffectModel } from './EffectModel';
import { GameCtrl } from './GameCtrl';

let arena: Arena;
beforeEach(async () => {
  arena = await Arena.open({ assists: ['suber', ''], distance: 300 });
});
afterEach(() => arena.close());

/** Runs the fight until nothing holds it, and returns the number of held frames. */
const heldFrames = () => arena.until(() => !GameCtrl.I.isHeld, 100) - 1;

test.each([
  ['a substitution', () => EffectCtrl.I.replaceSkill(arena.one), 30],
  ['an energy burst', () => EffectCtrl.I.energyExplode(arena.one), 20],
  ['a light hit', () => EffectCtrl.I.freeze(50), 1],
  ['a heavy hit', () => EffectCtrl.I.freeze(400), 11],
  [
    'a light hit right after a heavy one',
    () => {
      EffectCtrl.I.freeze(400);
      EffectCtrl.I.freeze(50);
    },
    1,
  ],
])('holds the fight during %s', (_what, begin, frames) => {
  begin();
  expect(heldFrames()).toBe(frames);
});

test.each([
  ['a hit stop counts after it', () => EffectCtrl.I.freeze(400), DEFAULT_LABELS.skill1],
  ['a ghost step counts after it', () => EffectCtrl.I.ghostStep(arena.two), DEFAULT_LABELS.skill1],
  [
    'a cut-in is dropped, and only buttons held at its end count',
    () => EffectCtrl.I.bisha(arena.two),
    FighterLabel.GUARD,
  ],
])('an attack tapped during %s', (_what, begin, label) => {
  begin();
  arena.step(1).press(1, '_attack').press(1).step(1).press(1, '_down').step(3);
  EffectCtrl.I.endCutIn();
  EffectCtrl.I.endGhostStep();
  arena.until(() => !GameCtrl.I.isHeld);
  expect(labelOf(arena.step().one)).toBe(label);
});

test('a cut-in shows its caster at the new place, if the caster has moved on the same frame', () => {
  arena.one.x += 200;
  EffectCtrl.I.bisha(arena.one);
  expect(arena.step(3).one.mc?.x).toBe(arena.one.x);
});

test('the end of a hit stop does not end a cut-in', () => {
  EffectCtrl.I.bisha(arena.one);
  EffectCtrl.I.freeze(50);
  arena.step(10);
  expect(GameCtrl.I.isHeld).toBe(true);
  EffectCtrl.I.endBisha();
  expect(GameCtrl.I.isHeld).toBe(false);
});

test('a hit stop is paused while hit stops are disabled', () => {
  EffectCtrl.I.freeze(400);
  EffectCtrl.I.freezeEnabled = false;
  arena.step(50);
  expect(GameCtrl.I.isHeld).toBe(true);
  EffectCtrl.I.freezeEnabled = true;
  expect(heldFrames()).toBe(11);
});

test.each([
  ['half a second', 500, 15],
  ['until slowDownResume', 0, -1],
])('slow motion lasts %s', (_how, ms, frames) => {
  EffectCtrl.I.slowDown(2, ms);
  expect(GameConfig.SPEED_PLUS).toBe(0.5);
  expect(arena.until(() => GameConfig.SPEED_PLUS === 1)).toBe(frames);
  EffectCtrl.I.slowDownResume();
  expect(GameConfig.SPEED_PLUS).toBe(1);
});

test('slow motion ends early for a fighter who goes idle, and does not stick to a sprite that is removed', () => {
  const { one } = arena;
  const assist = GameCtrl.I.gameRunData.p1FighterGroup.fuzhu;
  if (!assist) throw new Error('Side 1 has no assist.');
  const distanceMoved = (sprite: BaseGameSprite) => {
    const start = sprite.x;
    sprite.move(10);
    return sprite.x - start;
  };
  GameCtrl.I.addGameSprite(1, assist);
  EffectCtrl.I.slowDown(2, 0);
  expect([distanceMoved(one), distanceMoved(assist)]).toEqual([5, 5]);
  one.idle();
  expect([distanceMoved(one), distanceMoved(assist)]).toEqual([10, 5]);
  GameCtrl.I.removeGameSprite(assist);
  EffectCtrl.I.slowDownResume();
  GameCtrl.I.addGameSprite(1, assist);
  expect([distanceMoved(one), distanceMoved(assist)]).toEqual([10, 10]);
});

test('a ghost step moves only its caster, and not off the stage', () => {
  arena.press(1, '_left').press(2, '_left').step(3);
  const [one, two] = [arena.one.x, arena.two.x];
  EffectCtrl.I.ghostStep(arena.one);
  arena.step(10);
  expect(arena.one.x).toBeLessThan(one);
  expect(arena.two.x).toBe(two);
  arena.one.x = -500;
  arena.step();
  expect(arena.one.x).toBe((GameCtrl.I.gameRunData.map?.left ?? 0) + GameConfig.X_SIDE_OFFSET);
  EffectCtrl.I.endGhostStep();
  arena.step(5);
  expect(arena.two.x).toBeLessThan(two);
});

test('when two cut-ins run at once, the end of one ends both, and hits land again', () => {
  const { one, two } = arena;
  EffectCtrl.I.ghostStep(one);
  EffectCtrl.I.bisha(two);
  EffectCtrl.I.endGhostStep();
  two.x = one.x + 60;
  arena.press(1, '_attack');
  expect(arena.until(() => two.hp < two.hpMax, 30)).toBeGreaterThan(0);
});

test('armour that is hit is brighter during the hit stop, and gets its glow back only if it still lasts', () => {
  const { two } = arena;
  const clip = two.mc as MivraClip;
  const hitArmour = () =>
    EffectCtrl.I.doSteelHitEffect(new HitVO({ hitType: HitType.KAN }), new Rectangle(0, 0, 9, 9), two);
  const glow = [ColorMatrixFilter.tint(1, 1, 0)];
  clip.filterList = glow;
  hitArmour();
  hitArmour();
  expect(clip.filterList).not.toBe(glow);
  heldFrames();
  expect(clip.filterList).toBe(glow);
  hitArmour();
  clip.filterList = null;
  heldFrames();
  expect(clip.filterList).toEqual([]);
});

test.each([
  ['folem', 1],
  ['pimux', 0],
])('tints side 2 only when both sides play the same fighter: folem against %s', async (other, tints) => {
  arena.close();
  arena = (await Arena.open({ fighters: ['folem', other] })).step();
  const filters = [arena.one, arena.two].map(({ mc }) => mc?.filterList.length);
  expect(filters).toEqual([0, tints]);
});

test('a guard shows the sparks of heavy magic for hit types without their own', () => {
  const heavyMagic = EffectModel.I.getDefenseEffect(5);
  expect([0, 10, 11].map((type) => EffectModel.I.getDefenseEffect(type))).toEqual(Array(3).fill(heavyMagic));
  expect([0, 10].map((type) => EffectModel.I.getHitEffect(type))).toEqual([null, null]);
});
