import { expect, test } from 'vitest';
import { callOf } from './announcer';
import { filter, RATE } from './synth/parts';

/** Loudness of the fight music in decibels, at the frequencies at which words are understood. */
const MUSIC_DB = -23;

test.each(['l_1', 'l_2', 'l_3', 'l_4', 'l_108', 'l_128'])('the call %s is louder than the music', (name) => {
  const [above, below] = [filter('high'), filter('low')];
  const words = callOf(name)?.().map((value) => below(above(value, 500), 4000)) ?? new Float32Array();
  const spoken = words.subarray(0, RATE * 0.8);
  const power = spoken.reduce((sum, value) => sum + value ** 2, 0) / spoken.length;
  expect(10 * Math.log10(power)).toBeGreaterThan(MUSIC_DB + 3);
});
