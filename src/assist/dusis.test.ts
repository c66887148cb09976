import { expect, test } from 'vitest';
import { Arena } from '../../test/Arena';

test('the swarm stings a cornered fighter as often as one in the open', async () => {
  const stings = async (place: number) => {
    const arena = await Arena.open({ assists: ['dusis', ''] });
    arena.until(() => arena.one.direct === 1, 60);
    arena.two.x = place;
    arena.step();
    arena.one.x = arena.two.x - 60;
    arena.step(2).press(1, '_Assister').step(2).press(1);
    let lost = 0;
    for (let i = 0, hp = arena.two.hp; i < 260; i++, hp = arena.two.hp) {
      arena.step();
      lost += Math.max(0, hp - arena.two.hp);
    }
    arena.close();
    return lost;
  };
  const [open, cornered] = [await stings(700), await stings(3000)];
  expect(open).toBeGreaterThan(100);
  expect(Math.abs(cornered - open)).toBeLessThan(50);
});
