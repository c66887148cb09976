import { fork } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { COMBO_EXCEPTIONS } from '../simulation/comboExceptions';
import { startInNode } from '../simulation/playMatch';
import { OPENINGS } from '../simulation/presses';
import { Sparring } from '../simulation/Sparring';
import type { Form } from '../src/fighter/script/FighterTable';
import { Roster } from '../src/roster/index';
import {
  DISTANCES,
  judge,
  type MoveChain,
  SIDES,
  strongest,
  type Trial,
  tryOut,
  WHOLE_SHARE,
} from './sweepMove';

/**
 * npm run sweep -- folem --against dagux: shows from which distances each move of a fighter hits, and where it breaks
 * off. Without names, all fighters are tested and only moves with a fault are shown.
 */
const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { against: { type: 'string', default: 'pimux' }, brief: { type: 'boolean', default: false } },
});
const { against, brief: isBrief } = values;

/** Returns a line of the table. A Chinese character is as wide as two others. */
function row(name: string, damage: number | string, bars: readonly string[]): string {
  const width = name.length + (name.match(/[^ -~]/g) ?? []).length;
  const [open, wall] = bars;
  return `${name.padEnd(name.length + Math.max(1, 46 - width))}${String(damage).padStart(6)}  ${open.padEnd(30)}${wall}`;
}

/** Returns a line with a sign for each distance: how the move hits an opponent who stands still. */
function draw(name: string, trials: readonly Trial[]): string {
  const most = strongest(trials).damage;
  const sign = ({ calm: { damage } }: Trial) =>
    damage === 0 ? '·' : damage < WHOLE_SHARE * most ? '▒' : '█';
  const bars = SIDES.map((side) => {
    const here = trials.filter((one) => one.side === side && !one.isSlow);
    const signs = new Map(here.map((one) => [one.apart, sign(one)]));
    return DISTANCES.map((apart) => signs.get(apart) ?? ' ').join('');
  });
  return row(name, most, bars);
}

async function sweep(id: string, form: number, { moves }: Form): Promise<void> {
  const has = (label: string) => moves.some((move) => move.label === label);
  const sparring = await Sparring.with(id, form, against);
  const known = new Set(['站立', ...Object.keys(OPENINGS)]);
  const chains: MoveChain[] = Object.entries(OPENINGS)
    .filter(([label]) => has(label))
    .map(([label, presses]) => ({ steps: [label], presses }));
  for (const chain of chains) {
    const trials = tryOut(chain, sparring);
    for (const [label, press] of trials.flatMap(({ calm }) => [...calm.opens])) {
      if (known.has(label) || !has(label)) continue;
      known.add(label);
      chains.push({ steps: [...chain.steps, label], presses: [...chain.presses, press] });
    }
    if (trials.length === 0) continue;
    const isIntended = COMBO_EXCEPTIONS[id]?.includes(chain.steps[chain.steps.length - 1]);
    const faults = judge(trials);
    if (faults.length > 0 && !isIntended) process.exitCode = 1;
    else if (isBrief) continue;
    const name = `${form > 0 ? `${id} (form ${form + 1})` : id} ${chain.steps.join(' ')}`;
    const told = faults.map((fault) => `    ${fault}${isIntended ? ' (intended)' : ''}`);
    console.log([draw(name, trials), ...told].join('\n'));
  }
  sparring.close();
}

if (!isBrief) {
  console.log('█ hits   ▒ hits with a part of its damage   · misses\n');
  console.log(row('', 'damage', ['30 to 300 px away', 'opponent at the wall']));
}
for (const id of names)
  for (const [i, form] of (await Roster.load(id)).forms.entries()) await sweep(id, i, form);
if (names.length === 0) {
  await startInNode();
  const ids = [...Roster.ids];
  const runWorker = async () => {
    // The fights fill the memory, so each process tests only four fighters.
    while (ids.length > 0) {
      const some = ['--brief', '--against', against, ...ids.splice(0, 4)];
      const [code] = await once(fork(import.meta.filename, some), 'exit');
      if (code !== 0) process.exitCode = 1;
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, runWorker));
  if (!process.exitCode) console.log('No move has a fault.');
}
