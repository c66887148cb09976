import { createMp3Encoder } from 'wasm-media-encoders';
import { samplesOf } from './contentHash';
import type { SoundSource } from './sources';

/** Shared by all sounds of a process. */
const encoder = createMp3Encoder();

export async function soundFile(source: SoundSource): Promise<{ data: Buffer; seconds: number }> {
  const samples = samplesOf(source);
  const channels = samples.length === 1 ? 1 : 2;
  const mp3 = await encoder;
  mp3.configure({ sampleRate: source.rate as 44100, channels, vbrQuality: channels === 1 ? 5 : 4 });
  // The encoder reuses its memory: copy the data before the next call.
  const parts = [Buffer.from(mp3.encode(samples as [Float32Array])), Buffer.from(mp3.finalize())];
  return { data: Buffer.concat(parts), seconds: samples[0].length / source.rate };
}
