import { playMatch, startInNode } from '../simulation/playMatch';
import { Roster } from '../src/roster/index';

/** npm run pairs -- 3: plays three matches of every pairing, and prints all errors and how often each fighter wins. */
const seeds = Number(process.argv[2] ?? 1);
const { ids } = Roster;

await startInNode();
const wins = new Map(ids.map((id) => [id, 0]));
let [matches, failures, frames] = [0, 0, 0];
for (const one of ids) {
  for (const two of ids) {
    for (let seed = 1; seed <= seeds; seed++) {
      matches++;
      try {
        const result = await playMatch({ sides: [[one], [two]], map: 'pubu', levels: [5, 5], seed });
        const winner = result.winner === 1 ? one : two;
        wins.set(winner, (wins.get(winner) ?? 0) + 1);
        frames += result.frames;
      } catch (error) {
        failures++;
        console.log(`${one} against ${two}, seed ${seed}: ${(error as Error).stack ?? error}`);
      }
    }
  }
}
const fought = (2 * matches) / ids.length;
for (const [id, won] of [...wins].sort((a, b) => b[1] - a[1])) {
  console.log(`${id.padEnd(12)} wins ${Math.round((won / fought) * 100)} %`);
}
console.log(`${matches} matches, ${Math.round(frames / matches / 30)} s each, ${failures} failed`);
process.exitCode = failures > 0 ? 1 : 0;
