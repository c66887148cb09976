import { join } from 'node:path';
import { makeResources } from '../package/maker/make';
import { playMatch, startInNode } from './playMatch';

/** npm run bench: the figures that matter, a line each. Measure with the machine to yourself. */
const MATCHES = 100;

await makeResources({ only: [], complete: false });
await startInNode(join(import.meta.dirname, '..'));
const play = (seed: number) =>
  playMatch({ sides: [['folem'], ['pimux']], map: 'pubu', levels: [3, 3], seed });
for (let seed = 0; seed < 5; seed++) await play(seed);
globalThis.gc?.();
const before = process.memoryUsage().heapUsed;
let [frames, milliseconds] = [0, 0];
for (let seed = 0; seed < MATCHES; seed++) {
  const result = await play(seed);
  frames += result.frames;
  milliseconds += result.milliseconds;
}
globalThis.gc?.();
const grown = (process.memoryUsage().heapUsed - before) / MATCHES / 1024;
console.log(
  `A match in Node: ${Math.round((frames / milliseconds) * 1000)} frames a second, 3000 are asked for`,
);
console.log(`Memory that stays after a match: ${grown.toFixed(1)} KB`);
