import { expect, test } from 'vitest';
import { soundFile } from '../../package/maker/sound';
import { mp3Lead } from './mp3Lead';

test('mp3Lead returns the silence before a sound, without the part that the browser has removed', async () => {
  const samples = new Float32Array(12_000).map((_, i) => Math.sin(i / 3));
  const { data } = await soundFile({ name: 'cry', rate: 44100, render: () => [samples] });
  const file = new Uint8Array(data).buffer;
  // 12 frames, decoded by browsers that remove nothing, the decoder's part of the silence, or all of it.
  const lead = (leftOut: number) => Math.round(mp3Lead(file, (12 * 1152 - leftOut) / 44100) * 44100);
  expect([0, 529, 1105].map(lead)).toEqual([1105, 576, 0]);
  expect(mp3Lead(new ArrayBuffer(9), 1)).toBe(0);
});
