import { afterEach, describe, expect, test } from 'vitest';
import { Arena, type Buttons, GROUND_ATTACKS, labelOf } from '../simulation/Arena';
import { Roster } from '../src/roster/index';

let arena: Arena;
afterEach(() => arena.close());

/** The buttons that start each move far from the opponent, by the move's label. */
const GROUND: Readonly<Record<string, Buttons>> = {
  ...GROUND_ATTACKS,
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
  /** Returns the labels to which a move jumps at its beginning: some moves only lead into another. */
  const leadsInto = (label: string) => {
    const rows = Object.values(moves.find((move) => move.label === label)?.frames ?? {})[0] ?? [];
    return rows.filter(([call]) => call === 'gotoAndPlay').map(([, next]) => next);
  };

  test('starts every move on the ground by its buttons, and returns to a stand', async () => {
    arena = await Arena.open({ fighters: [id, 'pimux'], distance: 400 });
    for (const [label, buttons] of Object.entries(GROUND).filter(([name]) => hasMove(name))) {
      const fighter = arena.one;
      fighter.qi = 300;
      fighter.energy = fighter.energyMax;
      arena.press(1, ...buttons).step(1);
      // The label of a follow-up adds a number to that of its move.
      const started = labelOf(fighter);
      expect(
        [label, ...leadsInto(label)].some((known) => started.startsWith(String(known))),
        started,
      ).toBe(true);
      arena.press(1);
      const isBack = () => labelOf(fighter) === '站立' && fighter.actionState === 0;
      let back = arena.until(isBack, 900);
      // Some moves repeat until another button is pressed.
      if (back < 0) back = arena.press(1, '_dash').until(isBack, 300);
      arena.press(1);
      expect(back, `${label} ends`).toBeGreaterThan(0);
      arena.two.hp = arena.two.hpMax;
      // A projectile may hit later and start another move of its fighter. A hit also stops the fight for some frames.
      arena.step(40).until(() => labelOf(arena.two) === '站立' && isBack(), 300);
      fighter.x = 600;
      arena.two.x = 1000;
      arena.step(3);
    }
  });

  test('attacks in the air', async () => {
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
