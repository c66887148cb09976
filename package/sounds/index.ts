import { callOf } from './announcer';
import type { SoundOf } from './contract';
import { noiseOf } from './effectSounds';
import { RATE } from './synth/parts';

export { voiceOf } from './voice';

export const soundOf: SoundOf = (name) => {
  const sound = noiseOf(name) ?? callOf(name);
  return sound && { name, rate: RATE, render: () => [sound()] };
};
