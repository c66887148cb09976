import { afterEach, expect, test } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import type { Display } from '../engine/Display';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import { GameCtrl } from './GameCtrl';

let arena: Arena;
afterEach(() => arena.close());

/** Lets the camera come to rest, and returns where the fighters are seen. */
function seen(): { x: number; y: number }[] {
  arena.step(60);
  return [arena.one, arena.two].map((fighter) => GameCtrl.I.gameState.getGameSpriteGlobalPosition(fighter));
}

test.each([
  ['in opposite corners', -1000, 3000],
  ['together in the left corner', -1000, -900],
  ['together in the right corner', 2900, 3000],
])('keeps both fighters in view %s', async (_where, one, two) => {
  arena = await Arena.open();
  arena.one.x = one;
  arena.two.x = two;
  const { x: width, y: height } = GameConfig.GAME_SIZE;
  for (const { x, y } of seen()) {
    // At least half a body fits between a fighter and the edge.
    expect(x).toBeGreaterThan(15);
    expect(x).toBeLessThan(width - 15);
    expect(y).toBeGreaterThan(height / 2);
    expect(y).toBeLessThan(height);
  }
});

test('starts each round at the same two places, and shows them at once', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  const places = () => [arena.one, arena.two].map(({ x, y, direct }) => ({ x, y, direct }));
  const first = places();
  expect(first.map(({ direct }) => direct)).toEqual([1, -1]);
  arena.one.x = 1200;
  arena.two.y = 100;
  const { gameState } = GameCtrl.I;
  gameState.cameraFocusOne(arena.one.getDisplay() as Display);
  arena.step(30);
  GameCtrl.I.runNext();
  expect(places()).toEqual(first);
  const [one, two] = [arena.one, arena.two].map((sprite) => gameState.getGameSpriteGlobalPosition(sprite).x);
  expect(one).toBeGreaterThan(0);
  expect(two).toBeLessThan(GameConfig.GAME_SIZE.x);
});

test('destroying an ended fight again leaves the next one running', async () => {
  arena = await Arena.open();
  const old = GameCtrl.I.gameState;
  arena.close();
  arena = await Arena.open();
  old.destory();
  expect(arena.step(5).one.isDestoryed()).toBe(false);
  expect(GameCtrl.I.isRunning).toBe(true);
});

test('draws the attacker in front, but in the same spot always the smaller fighter', async () => {
  arena = await Arena.open({ fighters: ['povur', 'turu'] });
  const { one: big, two: small } = arena;
  const isInFront = (fighter: FighterMain) => {
    const [own, other] = [fighter, fighter === big ? small : big].map(({ mc }) => mc as Display);
    const layer = GameCtrl.I.gameState.playerLayer;
    return layer.getChildIndex(own) > layer.getChildIndex(other);
  };
  const hit = new HitVO();
  small.x = big.x + 60;
  big.hit(hit, small);
  expect(isInFront(big)).toBe(true);
  small.x = big.x + 8;
  GameCtrl.I.gameState.render();
  expect(isInFront(small)).toBe(true);
  big.hit(hit, small);
  expect(isInFront(small)).toBe(true);
});
