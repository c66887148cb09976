import type { SymbolData } from '../../src/foundation/MovieData';
import { EFFECT_SOUNDS } from '../../src/foundation/soundCatalogue';
import type { MoveBrief } from '../figure/contract';
import type { SoundSource } from '../maker/sources';
import type { Voice } from './contract';

/** Returns the sounds of one timeline in the format of a movie. */
export function soundsAt(
  voice: Voice,
  scenes: readonly { readonly from: number; readonly brief: MoveBrief }[],
): Pick<SymbolData, 'soundObj'> {
  const frames: Record<string, { libName: string }[]> = {};
  for (const { from, brief } of scenes) {
    for (const { at, sound } of voice.move(brief)) {
      const frame = String(from + at);
      frames[frame] ??= [];
      frames[frame].push({ libName: sound });
    }
  }
  return Object.keys(frames).length > 0 ? { soundObj: frames } : {};
}

/** Returns every sound that a movie or its fighter needs, under the name by which the game loads it. */
export function soundsOf(
  movie: string,
  symbols: Readonly<Record<string, SymbolData>>,
  voice: Voice,
  more: readonly string[] = [],
): { sounds: SoundSource[]; faults: string[] } {
  const played = Object.values(symbols).flatMap(({ soundObj }) => Object.values(soundObj ?? {}).flat());
  const all = new Set([...more, ...played.map(({ libName }) => libName)]);
  // Sounds of the catalogue are the same for everybody, and made only once.
  const names = [...all].filter((name) => !EFFECT_SOUNDS.includes(name));
  const sources = names.map((name) => voice.sound(name));
  return {
    sounds: sources.flatMap((source, i) => (source ? [{ ...source, name: `${movie}_${names[i]}` }] : [])),
    faults: names
      .filter((_, i) => !sources[i])
      .map((name) => `package/sounds: nobody made "${name}" of ${movie}`),
  };
}
