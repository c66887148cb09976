import { expect, test } from 'vitest';
import { noiseOf } from './effectSounds';
import { RATE } from './synth/parts';

const played = (name: string) => noiseOf(name)?.() ?? new Float32Array();
const peak = (sound: Float32Array) => sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
/** Energy of the whole sound. */
const weight = (name: string) => played(name).reduce((sum, value) => sum + value ** 2, 0) / RATE;

const HIT_SOUNDS = [
  'snd_hit1',
  'snd_hit2',
  'snd_hit_heavy',
  'snd_kan1',
  'snd_kan2',
  'snd_def',
  'snd_fykan',
  'snd_super',
];

test.each(HIT_SOUNDS)('%s begins at once and ends without a click', (name) => {
  const sound = played(name);
  const loudest = peak(sound);
  expect(peak(sound.subarray(0, RATE * 0.005))).toBeGreaterThan(loudest / 2);
  expect(peak(sound.subarray(-RATE * 0.01))).toBeLessThan(loudest / 100);
});

test.each([
  ['snd_hit1', 'snd_hit2', 'snd_hit_heavy', 'snd_super', 'snd_ko_bs'],
  ['snd_kan1', 'snd_kan2', 'snd_bs', 'snd_cbs'],
  ['snd_def', 'snd_defx'],
  ['step1', 'snd_luodi', 'snd_hitfloor', 'snd_hitfloor_heavy'],
])('each sound has more energy than the one before: %s, %s …', (...names) => {
  const weights = names.map(weight);
  expect(weights).toEqual([...weights].sort((a, b) => a - b));
});
