import { createHash } from 'node:crypto';
import type { PackageSource, SoundSource } from './sources';

const heard = new WeakMap<SoundSource, readonly Float32Array[]>();

/** Returns the samples of a sound. Each sound is rendered only once, since music takes seconds. */
export function samplesOf(sound: SoundSource): readonly Float32Array[] {
  const samples = heard.get(sound) ?? sound.render();
  heard.set(sound, samples);
  return samples;
}

/** Returns a hash of all that is seen and heard. It doesn't depend on how the code is written. */
export function contentHash({ faults, ...source }: PackageSource): string {
  const hash = createHash('sha1');
  const read = (value: unknown): void => {
    if (ArrayBuffer.isView(value)) hash.update(value as Uint8Array);
    else if (value instanceof Map) read([...value]);
    else if (typeof value !== 'object' || value === null) hash.update(`${value}\n`);
    else if ('render' in value) {
      const { render, ...sound } = value as SoundSource;
      read({ ...sound, samples: samplesOf(value as SoundSource) });
    } else for (const pair of Object.entries(value)) pair.forEach(read);
  };
  read(source);
  return hash.digest('hex');
}
