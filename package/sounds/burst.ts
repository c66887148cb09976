import type { SoundSource } from '../maker/sources';

const RATE = 44100;

/** A puff of noise whose colour comes from its name. */
export function burst(name: string, seconds: number): SoundSource {
  const render = () => {
    let seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7);
    const smooth = 0.05 + (Math.abs(seed) % 60) / 100;
    const samples = new Float32Array(Math.round(seconds * RATE));
    let value = 0;
    for (let i = 0; i < samples.length; i++) {
      seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
      value += (seed / 2 ** 31 - value) * smooth;
      samples[i] = value * 0.6 * (1 - i / samples.length) ** 2;
    }
    return [samples];
  };
  return { name, rate: RATE, render };
}
