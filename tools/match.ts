import { parseArgs } from 'node:util';
import { playMatch, startInNode } from '../simulation/playMatch';

/**
 * npm run match -- folem pimux --map pubu --level 3 --seed 7   plays a whole match between two computer opponents
 *   folem,garis,siran pimux,dervo,gosil                         three fighters a side
 *   --assists siran,vuves   --level 5,2   --matches 100         assists, a level for each side, many seeds in a row
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    map: { type: 'string', default: 'pubu' },
    level: { type: 'string', default: '3' },
    seed: { type: 'string', default: '1' },
    matches: { type: 'string', default: '1' },
    assists: { type: 'string', default: '' },
  },
});

const pair = (text: string): [string, string] => {
  const [one, two = one] = text.split(',');
  return [one, two];
};
const [one = 'folem', two = 'pimux'] = positionals;
const sides = [one.split(','), two.split(',')] as const;
if (![1, 3].includes(sides[0].length) || sides[0].length !== sides[1].length) {
  console.error('A match is one against one, or three against three.');
  process.exit(2);
}
const assists = pair(values.assists);
const [level1, level2] = pair(values.level).map(Number);
if (![level1, level2].every((level) => level >= 0 && level <= 10)) {
  console.error('Levels go from 0 to 10.');
  process.exit(2);
}

await startInNode([...sides.flat(), ...assists, values.map]);

for (let i = 0; i < Number(values.matches); i++) {
  const seed = Number(values.seed) + i;
  const result = await playMatch({ sides, assists, map: values.map, levels: [level1, level2], seed });
  const { winner, rounds, frames, milliseconds, hash } = result;
  const speed = Math.round((frames / milliseconds) * 1000);
  console.log(
    `seed ${seed}: side ${winner} (${sides[winner - 1]}) wins after ${rounds} rounds, ` +
      `${frames} frames at ${speed} a second, hash ${hash}`,
  );
}
