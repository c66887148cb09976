import { afterEach, beforeEach, expect, test } from 'vitest';
import { Arena, labelOf } from '../../test/Arena';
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

/** Frames on which nothing moves, from what has just begun. */
const heldFrames = () => arena.until(() => !GameCtrl.I.isHeld, 100) - 1;

test.each([
  ['a substitution', () => EffectCtrl.I.replaceSkill(arena.one), 30],
  ['a burst of energy', () => EffectCtrl.I.energyExplode(arena.one), 20],
  ['a light blow', () => EffectCtrl.I.freeze(50), 1],
  ['a heavy one', () => EffectCtrl.I.freeze(400), 11],
  [
    'a light one right after it',
    () => {
      EffectCtrl.I.freeze(400);
      EffectCtrl.I.freeze(50);
    },
    1,
  ],
])('the fight stands still for %s', (_what, begin, frames) => {
  begin();
  expect(heldFrames()).toBe(frames);
});

test.each([
  ['a hit-stop counts after it', () => EffectCtrl.I.freeze(400), DEFAULT_LABELS.skill1],
  ['a ghost step, too', () => EffectCtrl.I.ghostStep(arena.two), DEFAULT_LABELS.skill1],
  [
    'a cut-in is forgotten, what is held at its end counts',
    () => EffectCtrl.I.bisha(arena.two),
    FighterLabel.GUARD,
  ],
])('a blow that is tapped in %s', (_what, begin, label) => {
  begin();
  arena.step(1).press(1, '_attack').press(1).step(1).press(1, '_down').step(3);
  EffectCtrl.I.endCutIn();
  EffectCtrl.I.endGhostStep();
  arena.until(() => !GameCtrl.I.isHeld);
  expect(labelOf(arena.step().one)).toBe(label);
});

test('whoever leaps and holds the fight is seen where he has come down', () => {
  arena.one.x += 200;
  EffectCtrl.I.bisha(arena.one);
  expect(arena.step(3).one.mc?.x).toBe(arena.one.x);
});

test('a hit-stop that ends leaves a cut-in as it is', () => {
  EffectCtrl.I.bisha(arena.one);
  EffectCtrl.I.freeze(50);
  arena.step(10);
  expect(GameCtrl.I.isHeld).toBe(true);
  EffectCtrl.I.endBisha();
  expect(GameCtrl.I.isHeld).toBe(false);
});

test('a hit-stop waits until hit-stops are allowed again', () => {
  EffectCtrl.I.freeze(400);
  EffectCtrl.I.freezeEnabled = false;
  arena.step(50);
  expect(GameCtrl.I.isHeld).toBe(true);
  EffectCtrl.I.freezeEnabled = true;
  expect(heldFrames()).toBe(11);
});

test.each([
  ['half a second', 500, 15],
  ['until it is called off', 0, -1],
])('slow motion lasts %s', (_how, ms, frames) => {
  EffectCtrl.I.slowDown(2, ms);
  expect(GameConfig.SPEED_PLUS).toBe(0.5);
  expect(arena.until(() => GameConfig.SPEED_PLUS === 1)).toBe(frames);
  EffectCtrl.I.slowDownResume();
  expect(GameConfig.SPEED_PLUS).toBe(1);
});

test('slow motion lets go of who comes to rest in it, and leaves nobody slow who left in it', () => {
  const { one } = arena;
  const friend = GameCtrl.I.gameRunData.p1FighterGroup.fuzhu;
  if (!friend) throw new Error('Nobody stands by.');
  const wayOf = (sprite: BaseGameSprite) => {
    const start = sprite.x;
    sprite.move(10);
    return sprite.x - start;
  };
  GameCtrl.I.addGameSprite(1, friend);
  EffectCtrl.I.slowDown(2, 0);
  expect([wayOf(one), wayOf(friend)]).toEqual([5, 5]);
  one.idle();
  expect([wayOf(one), wayOf(friend)]).toEqual([10, 5]);
  GameCtrl.I.removeGameSprite(friend);
  EffectCtrl.I.slowDownResume();
  GameCtrl.I.addGameSprite(1, friend);
  expect([wayOf(one), wayOf(friend)]).toEqual([10, 10]);
});

test('in a ghost step only he who takes it moves, and not off the stage', () => {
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

test('of two cut-ins from the same frame the first that ends ends both: blows land again', () => {
  const { one, two } = arena;
  EffectCtrl.I.ghostStep(one);
  EffectCtrl.I.bisha(two);
  EffectCtrl.I.endGhostStep();
  two.x = one.x + 60;
  arena.press(1, '_attack');
  expect(arena.until(() => two.hp < two.hpMax, 30)).toBeGreaterThan(0);
});

test('armour lights up for as long as it is struck, and glows on only if it has lasted', () => {
  const { two } = arena;
  const clip = two.mc as MivraClip;
  const strike = () =>
    EffectCtrl.I.doSteelHitEffect(new HitVO({ hitType: HitType.KAN }), new Rectangle(0, 0, 9, 9), two);
  const glow = [ColorMatrixFilter.tint(1, 1, 0)];
  clip.filterList = glow;
  strike();
  strike();
  expect(clip.filterList).not.toBe(glow);
  heldFrames();
  expect(clip.filterList).toBe(glow);
  strike();
  clip.filterList = null;
  heldFrames();
  expect(clip.filterList).toEqual([]);
});

test.each([
  ['folem', 1],
  ['pimux', 0],
])('who fights against himself is tinted: folem against %s', async (other, tints) => {
  arena.close();
  arena = (await Arena.open({ fighters: ['folem', other] })).step();
  const filters = [arena.one, arena.two].map(({ mc }) => mc?.filterList.length);
  expect(filters).toEqual([0, tints]);
});

test('a guard against what has no sparks of its own shows those of heavy magic', () => {
  const heavyMagic = EffectModel.I.getDefenseEffect(5);
  expect([0, 10, 11].map((type) => EffectModel.I.getDefenseEffect(type))).toEqual(Array(3).fill(heavyMagic));
  expect([0, 10].map((type) => EffectModel.I.getHitEffect(type))).toEqual([null, null]);
});
