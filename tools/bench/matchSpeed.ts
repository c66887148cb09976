import { playMatch } from '../../simulation/playMatch';
import { freshHeap } from './freshHeap';

const MATCHES = 100;

/** Measures how fast two computer opponents fight without a page, and how much memory a match leaves behind. */
export async function matchSpeed(one: string, two: string): Promise<string[]> {
  const play = (seed: number) => playMatch({ sides: [[one], [two]], map: 'pubu', levels: [3, 3], seed });
  // The same matches as a warm-up, so that all caches are filled before the measurement.
  for (let seed = 0; seed < MATCHES; seed++) await play(seed);
  const before = freshHeap();
  let [frames, milliseconds] = [0, 0];
  for (let seed = 0; seed < MATCHES; seed++) {
    const result = await play(seed);
    frames += result.frames;
    milliseconds += result.milliseconds;
  }
  const grown = (freshHeap() - before) / MATCHES / 1024;
  return [
    `A match in Node: ${Math.round((frames / milliseconds) * 1000)} frames a second, 3000 are asked for`,
    `Memory that stays after a match: ${grown.toFixed(1)} KB`,
  ];
}
