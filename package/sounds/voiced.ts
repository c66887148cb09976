import type { SymbolData } from '../../src/foundation/MovieData';
import { EFFECT_SOUNDS } from '../../src/foundation/soundCatalogue';
import type { MoveBrief } from '../figure/contract';
import type { SoundSource } from '../maker/sources';
import type { Voice } from './contract';

/** The sounds of one timeline, as a movie stores them. */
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

/** Every sound that a movie or its fighter asks for, under the name that the game looks for. */
export function soundsOf(
  movie: string,
  symbols: Readonly<Record<string, SymbolData>>,
  voice: Voice,
  more: readonly string[] = [],
): { sounds: SoundSource[]; faults: string[] } {
  const played = Object.values(symbols).flatMap(({ soundObj }) => Object.values(soundObj ?? {}).flat());
  const all = new Set([...more, ...played.map(({ libName }) => libName)]);
  // What sounds alike whoever does it is one file for all.
  const names = [...all].filter((name) => !EFFECT_SOUNDS.includes(name));
  const sources = names.map((name) => voice.sound(name));
  return {
    sounds: sources.flatMap((source, i) => (source ? [{ ...source, name: `${movie}_${names[i]}` }] : [])),
    faults: names
      .filter((_, i) => !sources[i])
      .map((name) => `package/sounds: nobody made "${name}" of ${movie}`),
  };
}
