import { COLUMN_OF_LEVEL } from '../src/control/aiTables';
import { Roster } from '../src/roster/index';
import { playMatch, startInNode } from './playMatch';

/**
 * npm run levels -- folem pimux: does a higher level of the computer opponent win? The same fighter on both sides, 50
 * matches for each pair of levels, sides changed half-way. Without names everybody fights.
 */
const MATCHES = 50;
/** The higher level, the lower, and how many of the matches it must win. */
const PAIRS = [
  [2, 0, 26],
  [3, 1, 26],
  [4, 2, 26],
  [5, 3, 20],
  [6, 5, 20],
  [10, 5, 20],
] as const;

const ids = process.argv.length > 2 ? process.argv.slice(2) : Roster.ids;
await startInNode();

let failed = 0;
for (const id of ids) {
  const found: string[] = [];
  for (const [high, low, least] of PAIRS) {
    if (COLUMN_OF_LEVEL[high] === COLUMN_OF_LEVEL[low]) {
      found.push(`${high}:${low} alike`);
      continue;
    }
    let wins = 0;
    for (let i = 0; i < MATCHES; i++) {
      const isFirst = i < MATCHES / 2;
      const levels = isFirst ? ([high, low] as const) : ([low, high] as const);
      const { winner } = await playMatch({ sides: [[id], [id]], map: 'pubu', levels, seed: 1000 + i });
      if ((winner === 1) === isFirst) wins++;
    }
    if (wins < least) failed++;
    found.push(`${high}:${low} ${wins}${wins < least ? '!' : ''}`);
  }
  console.log(`${id.padEnd(10)} ${found.join('   ')}`);
}
console.log(failed === 0 ? 'Every level holds.' : `${failed} pairs fall short.`);
process.exitCode = failed > 0 ? 1 : 0;
