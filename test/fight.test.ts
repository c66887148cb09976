import { afterEach, describe, expect, test } from 'vitest';
import { Arena, type Buttons, labelOf } from '../simulation/Arena';
import { GameMode } from '../src/content/GameMode';
import { EffectCtrl } from '../src/fight/EffectCtrl';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameData } from '../src/fight/GameData';
import { hashFight } from '../src/fight/hashFight';
import { FighterActionState as State } from '../src/fighter/FighterActionState';

let arena: Arena;
afterEach(() => arena.close());

const lost = (fighter: Arena['one']) => fighter.hpMax - fighter.hp;

describe('a hit', () => {
  test('takes health, causes a hit stop, and stuns the target for a limited time', async () => {
    arena = await Arena.open({ distance: 40 });
    arena.press(1, '_attack').step(1).press(1);
    expect(arena.until(() => lost(arena.two) > 0, 10)).toBeGreaterThan(0);
    expect(arena.two.actionState).toBe(State.HURT_ING);
    expect(GameCtrl.I.isHeld).toBe(true);
    expect(arena.one.qi).toBeGreaterThan(0);
    expect(arena.until(() => arena.two.actionState === State.NORMAL, 60)).toBeGreaterThan(0);
  });

  test('lands once, however long its hit box lasts', async () => {
    arena = await Arena.open({ distance: 40 });
    arena.press(1, '_attack').step(1).press(1).step(40);
    const once = lost(arena.two);
    arena.two.hp = arena.two.hpMax;
    arena.press(1, '_attack').step(1).press(1).step(40);
    expect(lost(arena.two)).toBe(once);
  });

  test('takes a twentieth of its damage and some energy from a target that guards', async () => {
    arena = await Arena.open({ distance: 40 });
    arena.press(2, '_down').step(5);
    expect(labelOf(arena.two)).toBe('防御');
    arena.press(1, '_attack').step(1).press(1);
    arena.until(() => lost(arena.two) > 0, 20);
    expect(lost(arena.two)).toBe(1.5);
    expect(arena.two.actionState).toBe(State.DEFENCE_ING);
    expect(arena.two.energy).toBeLessThan(arena.two.energyMax);
  });

  test('misses a target that dashes', async () => {
    arena = await Arena.open({ distance: 40 });
    arena.press(2, '_dash').step(1).press(2);
    arena.press(1, '_attack').step(1).press(1).step(5);
    expect(lost(arena.two)).toBe(0);
  });
});

test('a held button plays the whole chain of attacks', async () => {
  arena = await Arena.open({ distance: 40 });
  const seen = new Set<string>();
  arena.press(1, '_attack');
  for (let i = 0; i < 90; i++) {
    arena.step();
    seen.add(labelOf(arena.one));
  }
  expect([...seen]).toEqual(expect.arrayContaining(['砍1', '砍2', '砍3']));
});

test.each<[string, 'in the open' | 'in a corner', Buttons]>([
  ['vilax_brz', 'in the open', ['_down', '_skill']],
  ['dures', 'in a corner', ['_attack']],
  ['bezex', 'in a corner', ['_attack']],
])('a held button cannot keep a combo going for ever: %s, %s', async (id, place, buttons) => {
  arena = await Arena.open({ fighters: [id, 'pimux'], mode: GameMode.SINGLE_VS_CPU, distance: 55 });
  const { one, two } = arena;
  if (place === 'in a corner') {
    two.x = (GameCtrl.I.gameRunData.map?.right ?? 0) - 10;
    one.x = two.x - 50;
  }
  arena.press(1, ...buttons);
  arena.until(() => lost(two) > 0);
  arena.press(2, '_down');
  expect(arena.until(() => two.actionState === State.HURT_FLYING, 500)).toBeGreaterThan(0);
  expect(lost(two)).toBeLessThan(450);
});

test('other held buttons do not interrupt a super move before it hits', async () => {
  arena = await Arena.open({ fighters: ['dervo', 'pimux'], distance: 200 });
  arena.one.qi = 100;
  arena.press(1, '_right').step(2).press(1, '_right', '_superSkill');
  expect(arena.until(() => lost(arena.two) >= 300, 150)).toBeGreaterThan(0);
});

test('a fighter with automatic dodges at low health avoids every hit, and can still call the assist', async () => {
  arena = await Arena.open({ fighters: ['dagux', 'pimux'], assists: ['suber', ''] });
  const { one, two } = arena;
  one.hp = 400;
  const dodges = new Set<string>();
  for (let attack = 0; attack < 8; attack++) {
    one.x = 800;
    two.x = 840;
    arena.until(() => one.actionState === State.HURT_ACT_ING && two.direct < 0);
    arena.press(2, '_attack').step().press(2).step(12);
    dodges.add(labelOf(one));
    arena.step(40);
  }
  expect([one.hp, dodges]).toEqual([400, new Set(['miss2', '瞬步2'])]);
  arena.press(1, '_Assister').step(2);
  expect(one.fzqi).toBeLessThan(100);
});

test('a projectile flies, hits and is removed', async () => {
  arena = await Arena.open({ fighters: ['garis', 'folem'], distance: 260 });
  const sprites = () => GameCtrl.I.gameState.getGameSprites().length;
  arena.press(1, '_skill').step(1).press(1);
  expect(arena.until(() => sprites() > 2, 20)).toBeGreaterThan(0);
  expect(arena.until(() => lost(arena.two) > 0, 60)).toBeGreaterThan(0);
  expect(arena.until(() => sprites() === 2, 60)).toBeGreaterThanOrEqual(0);
});

test.each(['in the open', 'at the wall'])(
  'a fighter who runs into the opponent %s does not jitter',
  async (place) => {
    arena = await Arena.open({ distance: 100 });
    const { one, two } = arena;
    if (place === 'at the wall') [one.x, two.x] = [1400, 1494];
    arena.press(1, '_right').step(5);
    const seen: number[] = [];
    for (let i = 0; i < 20; i++) {
      seen.push(one.mc?.x ?? 0);
      arena.step();
    }
    expect(seen).toEqual([...seen].sort((a, b) => a - b));
  },
);

test('a throw needs contact', async () => {
  arena = await Arena.open({ distance: 200 });
  arena.press(1, '_right', '_attack').step(1);
  expect(labelOf(arena.one)).toBe('砍1');
  arena.press(1);
  arena.until(() => labelOf(arena.one) === '站立', 60);
  arena.one.x = arena.two.x - 30;
  arena.step(2).press(1, '_right', '_attack').step(1);
  expect(labelOf(arena.one)).toBe('摔1');
});

test.each([1, 2] as const)('an opponent carried by side %i does not jitter', async (side) => {
  arena = await Arena.open({ fighters: ['vilaxxz', 'vilaxxz'], distance: 60 });
  const [carrier, carried] = side === 1 ? [arena.one, arena.two] : [arena.two, arena.one];
  arena.press(side, '_down', '_skill').step(1).press(side);
  expect(arena.until(() => carried.y === 405, 60)).toBeGreaterThan(0);
  for (let i = 0; i < 8; i++) {
    expect([carried.x, carried.y]).toEqual([carrier.x + 45 * carrier.direct, 405]);
    arena.step();
  }
});

test('a super move stops everyone but the attacker, and hides the HUD meanwhile', async () => {
  arena = await Arena.open({ distance: 300 });
  arena.one.qi = 100;
  arena.press(2, '_left').press(1, '_up', '_superSkill').step(1).press(1);
  expect(arena.one.qi).toBe(0);
  arena.until(() => GameCtrl.I.isHeld, 10);
  const [x, hud] = [arena.two.x, GameCtrl.I.ui?.getUI()];
  arena.step(20);
  expect(arena.two.x).toBe(x);
  expect(hud?.visible).toBe(false);
  expect(arena.until(() => !GameCtrl.I.isHeld, 120)).toBeGreaterThan(0);
  arena.step(5);
  expect(arena.two.x).toBeLessThan(x);
  expect(hud?.visible).toBe(true);
});

test('a move that kills its own fighter ends the round once', async () => {
  arena = await Arena.open({ fighters: ['riru2', 'folem'], distance: 500, mode: GameMode.SINGLE_VS_CPU });
  arena.one.qi = 300;
  arena.one.hp = 300;
  arena.press(1, '_superSkill').step(1).press(1);
  expect(arena.until(() => arena.round === 2, 900)).toBeGreaterThan(0);
  const { p1Wins, p2Wins } = GameCtrl.I.gameRunData;
  expect([p1Wins, p2Wins]).toEqual([0, 1]);
  expect(arena.one.isAlive).toBe(true);
});

/** Side 1 wins the round with one hit. */
function winRound(): void {
  arena.two.hp = 1;
  arena.one.x = arena.two.x - 40;
  arena.one.direct = 1;
  arena.press(1, '_attack').step(2).press(1);
}

describe('a match', () => {
  test('ends after two won rounds, each of which begins with full health', async () => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 60 });
    winRound();
    expect(arena.until(() => arena.round === 2, 600)).toBeGreaterThan(0);
    expect(arena.two.hp).toBe(arena.two.hpMax);
    expect(arena.until(() => arena.one.owerKeyBoardMode?.enabled() ?? false, 200)).toBeGreaterThan(0);
    winRound();
    expect(arena.until(() => arena.result !== null, 900)).toBeGreaterThan(0);
    expect(arena.result).toBe(true);
  });

  test.each([
    ['the side with more health wins', 400, 300, 1],
    ['equal health is a draw, and another round follows', 300, 300, 0],
  ])('when time runs out, %s', async (_what, one, two, wins) => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 400 });
    arena.one.hp = one;
    arena.two.hp = two;
    GameCtrl.I.gameRunData.gameTime = 1;
    expect(arena.until(() => arena.round === 2, 600)).toBeGreaterThan(0);
    expect(GameCtrl.I.gameRunData.p1Wins).toBe(wins);
    expect(GameCtrl.I.gameRunData.p2Wins).toBe(0);
    expect(GameCtrl.I.gameRunData.gameTime).toBe(GameData.I.config.fightTime);
  });
});

test('a floor holds a fighter who lands on it, until down and jump are pressed', async () => {
  arena = await Arena.open({ map: 'satex', distance: 500 });
  const ground = arena.one.y;
  arena.one.x = 420;
  arena.press(1, '_jump').step(2).press(1).step(40);
  const floor = arena.one.y;
  expect(floor).toBeLessThan(ground - 60);
  expect(arena.one.isInAir).toBe(false);
  arena.press(1, '_down', '_jump').step(3).press(1).step(30);
  expect(arena.one.y).toBe(ground);
  // Nobody drops through the ground: there the same buttons only guard.
  arena.press(1, '_down', '_jump').step(5);
  expect(labelOf(arena.one)).toBe('防御');
  arena.press(1).step(30);
  arena.press(1, '_jump').step(2).press(1).step(40);
  expect(arena.one.y).toBe(floor);
  arena.press(1, '_left').step(60).press(1).step(5);
  expect(arena.one.y).toBe(ground);
});

test('a fighter who jumps out of a move in the air lands again', async () => {
  arena = await Arena.open({ distance: 300 });
  arena.one.qi = 300;
  arena.press(1, '_jump').step(12).press(1).step(1);
  arena.press(1, '_superSkill').step(1);
  expect(labelOf(arena.one)).toBe('空中必杀');
  arena.press(1, '_jump');
  for (let i = 0; i < 60; i++) arena.step();
  arena.press(1);
  expect(
    arena.until(() => !arena.one.isInAir && arena.one.actionState === State.NORMAL, 300),
  ).toBeGreaterThan(0);
});

test('an assist comes when called, hits, and earns qi for the fighter', async () => {
  arena = await Arena.open({ assists: ['suber', ''], distance: 70 });
  arena.one.qi = 0;
  arena.press(1, '_Assister').step(2).press(1);
  expect(arena.one.fzqi).toBeLessThan(100);
  expect(arena.until(() => lost(arena.two) > 0, 90)).toBeGreaterThan(0);
  arena.step();
  expect(arena.one.qi).toBeCloseTo(lost(arena.two) * 0.15, 0);
});

test('the same buttons give the same fight, frame for frame', async () => {
  const play = async () => {
    arena = await Arena.open({ fighters: ['siran', 'mamin'], distance: 80, seed: 9 });
    const hashes: string[] = [];
    const script = ['_attack', '_skill', '_dash', '_jump', '_superSkill'] as const;
    for (let i = 0; i < 600; i++) {
      arena.press(1, script[Math.floor(i / 7) % 5]).press(2, script[Math.floor(i / 11) % 5]);
      arena.step();
      hashes.push(hashFight());
    }
    arena.close();
    return hashes;
  };
  expect(await play()).toEqual(await play());
  arena = await Arena.open();
});

test.each([
  [50, 1],
  [400, 11],
  [30, 0],
])('a hit stop of %i ms holds the fight for %i frames', async (ms, frames) => {
  arena = await Arena.open();
  EffectCtrl.I.freeze(ms);
  expect(arena.until(() => !GameCtrl.I.isHeld, 30)).toBe(frames === 0 ? 0 : frames + 1);
});
