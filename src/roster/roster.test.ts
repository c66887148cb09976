import { afterEach, describe, expect, it } from 'vitest';
import { faultsOf } from '../../package/movies/faults';
import { Arena, BLOWS, labelOf } from '../../test/Arena';
import type { Form, Part } from '../fighter/script/FighterTable';
import { ROSTER } from './index';

/** What an opponent may lose to these moves, by hit. */
function strikes({ moves, clips = {}, hits }: Form, played: ReadonlySet<string>): Map<string, number> {
  const power = new Map(hits.map((hit) => [hit.id, hit.power ?? 0]));
  const found = new Map<string, number>();
  const look = (parts: readonly Part[]): void => {
    for (const { name, clip } of parts) {
      const id = power.has(name) ? name : name.replace('atm', '');
      if (power.get(id)) found.set(id, power.get(id) as number);
      const loose = clips[clip ?? ''];
      if (loose) look([...(loose.parts ?? []), ...(loose.moves ?? []).flatMap((move) => move.parts ?? [])]);
    }
  };
  look(moves.filter((move) => played.has(move.label)).flatMap((move) => move.parts ?? []));
  return found;
}

let arena: Arena;
afterEach(() => arena?.close());

describe.each(Object.values(ROSTER))('$id', (table) => {
  const [form] = table.forms;

  it('asks for nothing that he lacks', () => expect(faultsOf(table)).toEqual([]));

  it('strikes whoever stands before him, and ends a super move with its heaviest blow', async () => {
    arena = await Arena.open({ fighters: [table.id, 'pimux'], distance: 60 });
    const missed: string[] = [];
    for (const [label, buttons] of Object.entries(BLOWS)) {
      const { one, two } = arena;
      [one.x, two.x, one.qi, two.hp] = [700, 760, 300, two.hpMax];
      arena.until(() => one.direct === 1);
      arena.press(1, ...buttons);
      const played = new Set<string>();
      const landed = new Set<string>();
      const over = () => {
        played.add(labelOf(one));
        if (two.hurtHit?.id) landed.add(two.hurtHit.id);
        arena.press(1);
        return played.size > 1 && [one, two].every((fighter) => labelOf(fighter) === '站立');
      };
      arena.step();
      expect(arena.until(over, 1000), `${label} ends`).toBeGreaterThan(0);
      arena.step(60);
      const blows = strikes(form, played);
      const heaviest = [...blows].sort((a, b) => b[1] - a[1])[0]?.[0];
      const lands = label.includes('必杀')
        ? landed.has(heaviest)
        : [...blows.keys()].some((id) => landed.has(id));
      if (blows.size > 0 && !lands) missed.push(`${label} (${[...blows.keys()]})`);
    }
    expect(missed).toEqual([]);
  });
});
