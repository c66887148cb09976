import type { MoveBrief } from '../figure/contract';
import type { SoundSource } from '../maker/sources';
import type { Voicing } from './Voicing';

/** What `package/sounds/index.ts` exports as `soundOf`: hits, steps, calls of the announcer, by name. */
export type SoundOf = (name: string) => SoundSource | null;

/** What it exports as `voiceOf`, made once for each fighter or assist. */
export type VoiceOf = (voicing: Voicing) => Voice;

export interface Voice {
  /** What is heard in a move, on which of its frames: breath, cloth, blade, call. */
  move(brief: MoveBrief): readonly { readonly at: number; readonly sound: string }[];
  /** Any sound that `move` or the fighter's table names: "snd_hurt1", "snd_die". */
  sound(name: string): SoundSource | null;
}

/** What each module of `package/sounds/tracks` exports as `track`; the module's name is the track's. */
export type Track = Omit<SoundSource, 'name'>;
