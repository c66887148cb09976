import { callOf } from './announcer';
import { noiseOf } from './blows';
import type { SoundOf } from './contract';
import { RATE } from './synth/parts';

export { voiceOf } from './voice';

export const soundOf: SoundOf = (name) => {
  const sound = noiseOf(name) ?? callOf(name);
  return sound && { name, rate: RATE, render: () => [sound()] };
};
