import { afterEach, describe, expect, test, vi } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { EffectCtrl } from '../fight/EffectCtrl';
import { GameCtrl } from '../fight/GameCtrl';
import { FighterActionState } from '../fighter/FighterActionState';
import { ASSISTS } from './index';

let arena: Arena;
afterEach(() => arena.close());

/** Returns the health that fighter two loses in the given frames. Health that is regained does not count. */
function lostIn(frames: number): number {
  let lost = 0;
  for (let i = 0, hp = arena.two.hp; i < frames; i++, hp = arena.two.hp) {
    arena.step();
    lost += Math.max(0, hp - arena.two.hp);
  }
  return lost;
}

test.each(Object.keys(ASSISTS))('%s hits or heals, and leaves no sprite behind', async (id) => {
  arena = await Arena.open({ assists: [id, ''], distance: 60 });
  arena.one.hp = 500;
  arena.press(1, '_Assister').step(2).press(1);
  let hasHelped = false;
  const isAlone = () => {
    hasHelped ||= arena.two.hp < arena.two.hpMax || arena.one.hp > 500;
    return GameCtrl.I.gameState.getGameSprites().length === 2;
  };
  expect(arena.until(isAlone, 200)).toBeGreaterThan(0);
  expect(hasHelped).toBe(true);
  const isFree = () => arena.two.actionState === FighterActionState.NORMAL;
  expect(arena.until(isFree, 200)).toBeGreaterThanOrEqual(0);
});

test.each([40, 100, 160])('all hits of the boar of dodes reach an opponent %i pixels away', async (far) => {
  arena = await Arena.open({ assists: ['dodes', ''], distance: far });
  arena.press(1, '_Assister').step(2).press(1);
  expect(lostIn(120)).toBe(20 + 50 + 100);
});

test('the swarm of dusis does about the same damage to a cornered opponent', async () => {
  const stings = async (place: number) => {
    arena = await Arena.open({ assists: ['dusis', ''] });
    arena.until(() => arena.one.direct === 1, 60);
    arena.two.x = place;
    arena.step();
    arena.one.x = arena.two.x - 60;
    arena.step(2).press(1, '_Assister').step(2).press(1);
    return lostIn(260);
  };
  const open = await stings(700);
  arena.close();
  const cornered = await stings(3000);
  expect(open).toBeGreaterThan(100);
  expect(Math.abs(cornered - open)).toBeLessThan(50);
});

describe('a rush that misses', () => {
  const isAlone = () => GameCtrl.I.gameState.getGameSprites().length === 2;
  const call = () => arena.press(1, '_Assister').step(2).press(1);

  test('ends its trail', async () => {
    arena = await Arena.open({ assists: ['farax', ''], distance: 1000 });
    const [begins, ends] = [vi.spyOn(EffectCtrl.I, 'startShadow'), vi.spyOn(EffectCtrl.I, 'endShadow')];
    call();
    expect(arena.until(isAlone, 200)).toBeGreaterThan(0);
    expect(ends).toHaveBeenCalledWith(begins.mock.calls[0][0]);
  });

  test('does not continue at the next call', async () => {
    arena = await Arena.open({ assists: ['vesix', ''], distance: 1000 });
    call();
    expect(arena.until(isAlone, 200)).toBeGreaterThan(0);
    arena.one.fzqi = 100;
    call().step(10);
    expect(GameCtrl.I.gameRunData.p1FighterGroup.fuzhu?.x).toBe(arena.one.x - 30);
  });
});
