import { afterEach, describe, expect, test } from 'vitest';
import { Roster } from '../src/roster/index';
import { Arena, BLOWS, type Buttons, labelOf } from './Arena';

let arena: Arena;
afterEach(() => arena.close());

/** What a fighter who stands far from his opponent does when these buttons go down. */
const GROUND: Readonly<Record<string, Buttons>> = {
  ...BLOWS,
  瞬步: ['_dash'],
  防御: ['_down'],
  走: ['_right'],
};
const AIR: typeof GROUND = {
  跳砍: ['_attack'],
  跳招: ['_skill'],
};

describe.each(await Roster.loadAll())('$id', ({ id, forms: [{ moves }] }) => {
  const hasMove = (label: string) => moves.some((move) => move.label === label);
  /** Some moves are only the way into another. */
  const leadsInto = (label: string) => {
    const rows = Object.values(moves.find((move) => move.label === label)?.frames ?? {})[0] ?? [];
    return rows.filter(([call]) => call === 'gotoAndPlay').map(([, next]) => next);
  };

  test('starts every move of his by its buttons, and comes back from it', async () => {
    arena = await Arena.open({ fighters: [id, 'pimux'], distance: 400 });
    for (const [label, buttons] of Object.entries(GROUND).filter(([name]) => hasMove(name))) {
      const fighter = arena.one;
      fighter.qi = 300;
      fighter.energy = fighter.energyMax;
      arena.press(1, ...buttons).step(1);
      // Some moves have several ways on, told apart by a number.
      const started = labelOf(fighter);
      expect(
        [label, ...leadsInto(label)].some((known) => started.startsWith(String(known))),
        started,
      ).toBe(true);
      arena.press(1);
      const isBack = () => labelOf(fighter) === '站立' && fighter.actionState === 0;
      let back = arena.until(isBack, 900);
      // Some go round until something else is pressed.
      if (back < 0) back = arena.press(1, '_dash').until(isBack, 300);
      arena.press(1);
      expect(back, `${label} ends`).toBeGreaterThan(0);
      arena.two.hp = arena.two.hpMax;
      // What he has let go may strike later, and call him back; a blow holds the fight for a moment.
      arena.step(40).until(() => labelOf(arena.two) === '站立' && isBack(), 300);
      fighter.x = 600;
      arena.two.x = 1000;
      arena.step(3);
    }
  });

  test('strikes in the air', async () => {
    arena = await Arena.open({ fighters: [id, 'pimux'], distance: 400 });
    for (const [label, buttons] of Object.entries(AIR).filter(([name]) => hasMove(name))) {
      arena.press(1, '_jump').step(8).press(1).step(1);
      expect(arena.one.isInAir).toBe(true);
      const strikes = () =>
        [label, ...leadsInto(label)].some((known) => labelOf(arena.one).startsWith(String(known)));
      expect(arena.press(1, ...buttons).until(strikes, 12), label).toBeGreaterThan(0);
      arena.press(1);
      expect(arena.until(() => labelOf(arena.one) === '站立', 600)).toBeGreaterThan(0);
    }
  });
});
