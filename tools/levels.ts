import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import type { InputPack } from '../src/fighter/InputPack';
import { Roster } from '../src/roster/index';
import { playMatch, startInNode } from './playMatch';

/**
 * npm run levels -- folem pimux: does a higher level of the computer opponent win? The same fighter on both sides, 50
 * matches for each pair of levels, sides changed half-way. Then he stands still with one button held, against level 6
 * and everybody in turn. Without names everybody fights.
 */
const MATCHES = 50;
/** The higher level, the lower, and how many of the matches it must win. */
const PAIRS = [
  [2, 0, 26],
  [3, 1, 26],
  [4, 2, 26],
  [5, 3, 20],
  [6, 5, 26],
  [7, 6, 26],
  [8, 7, 26],
  [9, 8, 26],
  [10, 9, 26],
] as const;
const BUTTONS = ['_skill', '_attack', '_superSkill'] as const;
const HELD_LEVEL = 6;

class HeldButton extends PlayerCtrl {
  constructor(private readonly button: keyof InputPack) {
    super({ id: '', isLocal: true, send: null });
  }
  protected listen(): void {
    this.hold({ [this.button]: true });
  }
  protected unlisten(): void {}
}

const ids = process.argv.length > 2 ? process.argv.slice(2) : Roster.ids;
await startInNode();
let failed = 0;

async function winsOfLevel(id: string, high: number, low: number): Promise<number> {
  let wins = 0;
  for (let i = 0; i < MATCHES; i++) {
    const isFirst = i < MATCHES / 2;
    const levels = isFirst ? ([high, low] as const) : ([low, high] as const);
    const { winner } = await playMatch({ sides: [[id], [id]], map: 'pubu', levels, seed: 1000 + i });
    if ((winner === 1) === isFirst) wins++;
  }
  return wins;
}

async function winsOfButton(id: string, button: keyof InputPack): Promise<number> {
  let wins = 0;
  for (let i = 0; i < MATCHES; i++) {
    const other = Roster.ids[(Roster.ids.indexOf(id) + i) % Roster.ids.length];
    const sides = [[id], [other]] as const;
    const levels = [HELD_LEVEL, HELD_LEVEL] as const;
    const { winner } = await playMatch({
      sides,
      map: 'pubu',
      levels,
      seed: 1000 + i,
      controller: (side, fighter) =>
        side === 1 ? new HeldButton(button) : new FighterAICtrl(HELD_LEVEL, fighter),
    }).catch(() => ({ winner: null }));
    // Nobody has won a match that never ends.
    if (winner === 1) wins++;
  }
  return wins;
}

for (const id of ids) {
  const found: string[] = [];
  const note = (what: string, wins: number, isGood: boolean) => {
    if (!isGood) failed++;
    found.push(`${what} ${wins}${isGood ? '' : '!'}`);
  };
  for (const [high, low, least] of PAIRS) {
    const wins = await winsOfLevel(id, high, low);
    note(`${high}:${low}`, wins, wins >= least);
  }
  for (const button of BUTTONS) {
    const wins = await winsOfButton(id, button);
    note(button, wins, wins <= MATCHES / 2);
  }
  console.log(`${id.padEnd(10)} ${found.join('   ')}`);
}
console.log(failed === 0 ? 'Every level holds.' : `${failed} results fall short.`);
process.exitCode = failed > 0 ? 1 : 0;
