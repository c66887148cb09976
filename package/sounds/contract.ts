import type { MoveBrief } from '../figure/contract';
import type { SoundSource } from '../maker/sources';
import type { Voicing } from './Voicing';

/** What `package/sounds/index.ts` exports as `soundOf`: returns hits, steps and calls of the announcer by name. */
export type SoundOf = (name: string) => SoundSource | null;

/** What it exports as `voiceOf`: returns the voice of one fighter or assist. */
export type VoiceOf = (voicing: Voicing) => Voice;

export interface Voice {
  /** Returns the sounds of a move and the frames on which they begin: breath, cloth, blade, call. */
  move(brief: MoveBrief): readonly { readonly at: number; readonly sound: string }[];
  /** Returns any sound that `move` or the fighter's table names, such as "snd_hurt1" or "snd_die". */
  sound(name: string): SoundSource | null;
}

/** What each module of `package/sounds/tracks` exports as `track`. The track has the name of the module. */
export type Track = Omit<SoundSource, 'name'>;
