import { burst } from './burst';
import type { SoundOf, VoiceOf } from './contract';

export const soundOf: SoundOf = (name) => burst(name, 0.18);

export const voiceOf: VoiceOf = () => ({
  move: ({ hits }) => hits.slice(0, 1).map(({ from }) => ({ at: Math.max(0, from - 1), sound: 'snd_swing' })),
  sound: (name) => burst(name, name === 'snd_swing' ? 0.12 : 0.3),
});
