import { afterEach, beforeAll, describe, expect, it } from 'vitest';
import { faultsOf } from '../../package/movies/faults';
import { type Buttons, GROUND_ATTACKS } from '../../simulation/Arena';
import { COMBO_EXCEPTIONS } from '../../simulation/comboExceptions';
import { startInNode } from '../../simulation/playMatch';
import { delayed, fromAbove, LATE_FRAMES, type Press, THROWS } from '../../simulation/presses';
import { type Outcome, Sparring } from '../../simulation/Sparring';
import { fighters } from '../content/characters';
import type { Form, Part } from '../fighter/script/FighterTable';
import { Roster } from './index';

/** Returns the power of each hit that has a box in these moves. Hits without a box never land. */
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

/** The buttons that start each move on the ground, by its label. */
const GROUND_MOVES: typeof GROUND_ATTACKS = {
  ...GROUND_ATTACKS,
  瞬步: ['_dash'],
  防御: ['_down'],
  走: ['_right'],
};

/** Whether the last press has started this move, or one to which the move jumps at its beginning. */
function starts({ moves }: Form, label: string, { played }: Outcome): boolean {
  const [rows = []] = Object.values(moves.find((move) => move.label === label)?.frames ?? {});
  const expected = [label, ...rows.flatMap((row) => (row[0] === 'gotoAndPlay' ? [String(row[1])] : []))];
  const [started = ''] = played;
  // The label of a follow-up adds a number to that of its move.
  return expected.some((known) => started.startsWith(known));
}

/** Super moves and throws must land their strongest hit, or one that knocks away or holds; other moves any hit. */
const endsHeavily = (label: string) => /必杀|摔/.test(label);

function lands(form: Form, { played, landed, tooLate }: Outcome, isHeavy: boolean): boolean {
  const hits = strikes(form, played);
  if (hits.size === 0 || tooLate) return true;
  const most = Math.max(...hits.values());
  const isLast = ({ hurtType, hurtTime = 0 }: Form['hits'][number]) => hurtType === 1 || hurtTime > 15000;
  const away = new Set(form.hits.filter(isLast).map((hit) => hit.id));
  const ends = (id: string) => !isHeavy || hits.get(id) === most || away.has(id);
  return [...hits.keys()].some((id) => landed.has(id) && ends(id));
}

/** Whether a move that begins with the same hit at both distances also lands its strongest hit from far away. */
function keepsOn(form: Form, near: Outcome, far: Outcome): boolean {
  const [[opening], [first]] = [near.landed, far.landed];
  return first === undefined || first !== opening || lands(form, far, true);
}

/** Returns the labels that these moves continue with when one of their hits has landed. */
function rewards(form: Form, played: ReadonlySet<string>): string[] {
  return form.moves
    .filter((move) => played.has(move.label))
    .flatMap((move) => {
      const own = strikes(form, new Set([move.label]));
      const rows = Object.values(move.frames ?? {}).flat();
      return rows.flatMap((row) => (row[0] === 'justHitToPlay' && own.has(row[1]) ? [row[2]] : []));
    });
}

const tables = await Roster.loadAll();
// All data is made at once, which is faster. A fault in it is reported by the fighter's own test.
beforeAll(() => startInNode(tables.map(({ id }) => id)).catch(() => {}));

let sparring: Sparring;
afterEach(() => sparring?.close());

describe.each(tables)('$id', (table) => {
  const [form] = table.forms;

  it('has a table without missing labels, clips or hits', () => expect(faultsOf(table)).toEqual([]));

  it('has 变身 in its name if it can transform, and only then', () =>
    expect(fighters[table.id].name.endsWith('(变身)')).toBe(Boolean(table.waiKai)));

  it('starts every move by its buttons, hits a near target with it, and ends it', async () => {
    sparring = await Sparring.with(table.id);
    const wrong: string[] = [];
    const played = new Set<string>();
    const attempt = (label: string, where: number | string, ...tries: (() => Outcome)[]) => {
      const outcomes = tries.map((act) => act());
      for (const outcome of outcomes) for (const name of outcome.played) played.add(name);
      const lost = outcomes.flatMap((outcome) => outcome.lost);
      if (outcomes.some(({ ends }) => !ends)) wrong.push(`${label} (${where}) never ends`);
      else if (lost.length > 0) wrong.push(`${label} (${where}) takes him ${lost}`);
      else if (outcomes.some(({ hasGap }) => hasGap)) wrong.push(`${label} (${where}) lets him guard`);
      else if (!outcomes.some((outcome) => lands(form, outcome, endsHeavily(label))))
        wrong.push(`${label} (${where}) misses`);
      return outcomes[0];
    };
    const mustStart = (label: string, outcome: Outcome) => {
      if (!starts(form, label, outcome))
        wrong.push(`${[...outcome.played][0] ?? 'nothing'} starts in place of ${label}`);
      return outcome;
    };
    const has = (label: string) => form.moves.some((move) => move.label === label);
    const known = new Set([
      '站立',
      '跳砍',
      '跳招',
      '空中必杀',
      ...Object.keys({ ...GROUND_ATTACKS, ...THROWS }),
    ]);
    const followUps: { label: string; presses: Press[]; after: string }[] = [];
    const isLoose = (label: string) => COMBO_EXCEPTIONS[table.id]?.includes(label);
    const answerTo = (label: string) => (isLoose(label) ? 'stands' : 'guards');

    for (const [label, buttons] of Object.entries(GROUND_MOVES).filter(([name]) => has(name))) {
      const far = mustStart(label, sparring.try({ apart: 400 }, [{ buttons }]));
      if (!far.ends) wrong.push(`${label} (400) never ends`);
    }
    for (const [label, buttons] of Object.entries(GROUND_ATTACKS).filter(([name]) => has(name))) {
      const near = attempt(label, 60, () => sparring.try({ apart: 60 }, [{ buttons }], answerTo(label)));
      for (const [next, press] of near.opens)
        followUps.push({ label: next, presses: [{ buttons }, press], after: label });
      for (const wall of [undefined, 'right', 'left'] as const)
        attempt(label, wall ?? 30, () => sparring.try({ apart: 30, wall }, [{ buttons }]));
      if (!keepsOn(form, near, sparring.try({ apart: 110 }, [{ buttons }])))
        wrong.push(`${label} (110) breaks off`);
    }
    for (const [label, buttons] of Object.entries(THROWS).filter(([name]) => has(name))) {
      for (const wall of [undefined, 'right'] as const)
        attempt(label, wall ?? 30, () => mustStart(label, sparring.try({ apart: 30, wall }, [{ buttons }])));
    }
    const attemptInAir = (label: string, buttons: Buttons, ...heights: [number, 'up' | 'down'][]) => {
      const from = (height: number, way: 'up' | 'down') => () =>
        mustStart(label, sparring.try({ apart: 45 }, fromAbove(height, way, buttons)));
      if (has(label)) attempt(label, 'in the air', ...heights.map((height) => from(...height)));
    };
    attemptInAir('跳砍', ['_attack'], [50, 'down']);
    attemptInAir('跳招', ['_skill'], [50, 'down'], [90, 'up']);
    attemptInAir('空中必杀', ['_superSkill'], [90, 'up']);
    for (const { label, presses, after } of followUps) {
      if (known.has(label)) continue;
      known.add(label);
      for (const late of isLoose(label) ? [0] : [0, LATE_FRAMES]) {
        const pressed = presses.map((press, i) => (i > 0 ? delayed(press, late) : press));
        const outcome = sparring.try({ apart: 50 }, pressed, answerTo(label));
        // Some follow-ups can't start here: their time was too short, or the fighter has to be in the air.
        if (outcome.played.has(label)) attempt(label, `${late} frames late after ${after}`, () => outcome);
        for (const [next, press] of outcome.opens)
          followUps.push({ label: next, presses: [...presses, press], after: label });
      }
    }
    for (const label of rewards(form, played)) if (!played.has(label)) wrong.push(`${label} never follows`);
    expect(wrong).toEqual([]);
  });
});
