import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { MessionModel, type MissionFight } from '../content/MessionModel';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import { FighterAttacker } from '../fighter/FighterAttacker';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import { clipOf, makeFighter, symbol, TestWorld } from '../fighter/testing/fixture';
import { FloorVO } from './FloorVO';
import { GameData } from './GameData';
import { GameLogic } from './GameLogic';
import { GameRunDataVO } from './GameRunDataVO';
import type { MapMain } from './MapMain';

const floor = (y: number, xFrom: number, xTo: number) => Object.assign(new FloorVO(), { y, xFrom, xTo });
const FLOORS = [floor(300, 200, 400), floor(305, 390, 600)];
const STAGE = {
  left: 0,
  right: 1000,
  bottom: 520,
  playerBottom: 500,
  getFloorHitTest: (x: number, y: number, tolerance: number) =>
    FLOORS.find((one) => one.hitTest(x, y, tolerance)) ?? null,
} as MapMain;

const place = <T extends BaseGameSprite>(sprite: T, x: number, y: number, vy = 0): T => {
  sprite.x = x;
  sprite.y = y;
  sprite.setVelocity(0, vy);
  return sprite;
};
const sprite = (x: number, y: number, vy = 0) => place(new BaseGameSprite(clipOf(symbol(1))), x, y, vy);

beforeEach(() => {
  TestWorld.open();
  GameLogic.initGameLogic(STAGE);
});
afterEach(() => {
  GameLogic.clear();
  GameMode.currentMode = GameMode.SINGLE_VS_CPU;
});

describe('ground and floors', () => {
  test.each<[string, BaseGameSprite, boolean, number, boolean]>([
    ['a sprite that jumps off the ground is in the air at once', sprite(100, 500, -1), true, 500, false],
    ['a sprite 11 pixels above the ground stands on it', sprite(100, 489), false, 500, true],
    ['a sprite 12 pixels above the ground falls', sprite(100, 488), true, 488, false],
    ['a floor catches a slow sprite', sprite(300, 291, 4.9), false, 300, false],
    ['a floor lets a fast sprite through', sprite(300, 300, 5), true, 300, false],
    ['a floor does not reach beyond its end', sprite(200, 300), true, 300, false],
    ['a floor does not catch a sprite 10 pixels above it', sprite(300, 290), true, 290, false],
    [
      'a floor catches a FighterAttacker less than 60 pixels above it',
      place(new FighterAttacker(clipOf(symbol(1)), {}), 300, 245),
      false,
      300,
      false,
    ],
  ])('%s', (_what, one, inAir, y, onGround) => {
    expect(GameLogic.isInAir(one)).toBe(inAir);
    expect([one.y, one.isTouchBottom]).toEqual([y, onGround]);
  });

  test('a floor catches a sprite that falls from any height', () => {
    for (let height = 20; height < 280; height++) {
      const one = sprite(300, 300 - height);
      one.heavy = 5;
      while (GameLogic.isInAir(one)) one.applayG(GameConfig.FALL_SPEED_MAX);
      expect([height, one.y]).toEqual([height, 300]);
    }
  });

  test('a sprite that walks off a floor falls for one frame before the next floor catches it', () => {
    const walker = sprite(395, 302);
    expect([GameLogic.isInAir(walker), walker.y]).toEqual([false, 300]);
    walker.x = 401;
    expect(GameLogic.isInAir(walker)).toBe(true);
    expect([GameLogic.isInAir(walker), walker.y]).toEqual([false, 305]);
  });
});

test.each([
  ['at the left end', 10, 500, [10, 500, true]],
  ['beyond the right end', 1005, 500, [990, 500, true]],
  ['below the bottom', 11, 530, [11, 520, false]],
])('keeps a sprite on the stage: %s', (_where, x, y, kept) => {
  const one = sprite(x, y);
  GameLogic.fixGameSpritePosition(one);
  expect([one.x, one.y, one.getIsTouchSide()]).toEqual(kept);
});

test.each([
  ['a little below it', 500, 540, false],
  ['farther below', 500, 541, true],
  ['high above', 500, -5000, false],
  ['a little beside it', -20, 500, false],
  ['farther to the left', -21, 500, true],
  ['farther to the right', 1021, 500, true],
])('a sprite is out of range only when it is well off the stage: %s', (_where, x, y, isForgotten) => {
  expect(GameLogic.isOutRange(sprite(x, y))).toBe(isForgotten);
});

describe('the arcade score', () => {
  let fighter: FighterMain;
  beforeEach(() => {
    fighter = makeFighter();
    GameData.I.score = 0;
    GameMode.currentMode = GameMode.SINGLE_ACRADE;
    const match = new GameRunDataVO();
    match.p1FighterGroup.currentFighter = fighter;
    GameLogic.initGameLogic(STAGE, null, match);
  });
  afterEach(() => {
    GameData.I.config.keyInputMode = 1;
  });

  const hitOf = (id: string, power = 100, more = {}) =>
    Object.assign(new HitVO({ power, hitType: 2, ...more }), { id });

  test.each([
    ['a normal hit, the first of a combo', hitOf('k1'), 1, 150],
    ['a super move, the third hit of a combo', hitOf('bs'), 3, 350],
    ['a super move, the fourth hit of a combo', hitOf('bs'), 4, 600],
    [
      'a throw that breaks the guard and knocks away',
      hitOf('sh1', 50, { isBreakDef: true, hurtType: 1 }),
      1,
      1000,
    ],
  ])('pays %s', (_what, hit, hits, score) => {
    for (let i = 0; i < hits; i++) GameLogic.addHits(fighter.id, 'target', 1);
    GameLogic.addScoreByHitTarget(hit, fighter);
    // Classic controls score less.
    expect(GameData.I.score).toBeCloseTo(score * 0.8);
  });

  test.each([
    ['with full health, by a super move', 1, 'bs', 22000],
    ['with full health', 1, 'k1', 20000],
    ['with less than full health', 0.5, 'k1', 3000],
  ])('pays a knock-out: %s', (_what, health, id, score) => {
    GameData.I.config.keyInputMode = 0;
    fighter.hp = fighter.hpMax * health;
    fighter.lastHitVO = hitOf(id);
    GameLogic.addScoreByKO();
    expect(GameData.I.score).toBe(score);
  });

  test('a continue costs 10000 points, but not more than there are', () => {
    GameData.I.score = 12000;
    GameLogic.loseScoreByContinue();
    expect(GameData.I.score).toBe(2000);
    GameLogic.loseScoreByContinue();
    expect(GameData.I.score).toBe(0);
  });
});

test('counts a combo until its own target recovers', () => {
  expect([GameLogic.addHits('me', 'him', 2), GameLogic.addHits('me', 'him', 2)]).toEqual([1, 2]);
  GameLogic.clearHitsByTargetId('another');
  expect(GameLogic.getHitsObjByTargetId('him')).toEqual({ hits: 2, targetID: 'him', uiID: 2 });
  GameLogic.clearHitsByTargetId('him');
  expect(GameLogic.addHits('me', 'him', 2)).toBe(1);
});

describe('health at the start of a round', () => {
  const arcade: MissionFight = {
    comicType: 0,
    isTeam: true,
    isAcrade: true,
    AI_level: 1,
    loadOpponent: () => {},
    loadMap: () => {},
    addPassScore: () => {},
    resetScore: () => {},
  };
  afterEach(() => {
    GameData.I.config.fighterHP = 1;
    MessionModel.I.reset(arcade);
  });

  test.each([
    ['is 1000 by default', 0, 1, 1000],
    ['is multiplied by the setting', 0, 2, 2000],
    ["is the fighter's own value times the setting", 1200, 0.5, 600],
  ])('%s', (_what, own, setting, hp) => {
    const fighter = makeFighter();
    fighter.customHpMax = own;
    GameData.I.config.fighterHP = setting;
    fighter.isAlive = false;
    GameLogic.resetFighterHP(fighter);
    expect([fighter.hp, fighter.hpMax, fighter.isAlive]).toEqual([hp, hp, true]);
  });

  test('is higher on a hard stage of the arcade, but not in other modes', () => {
    const fighter = makeFighter();
    MessionModel.I.initByXML();
    MessionModel.I.initMession(arcade);
    for (let stage = 1; stage < 5; stage++) MessionModel.I.messionComplete(arcade);
    GameMode.currentMode = GameMode.TEAM_ACRADE;
    GameLogic.resetFighterHP(fighter);
    GameLogic.setMessionEnemyAttack(fighter);
    expect([fighter.hp, fighter.attackRate]).toEqual([2000, 2]);
    GameMode.currentMode = GameMode.SINGLE_VS_CPU;
    GameLogic.resetFighterHP(fighter);
    expect(fighter.hp).toBe(1000);
  });
});
