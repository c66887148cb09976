import type { SymbolData } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';

/** A movie before it is packed: its symbols, and a drawing for every picture key in them. */
export interface MovieSource {
  /** The beginning of the movie's file names, such as "hero_folem", "effect" or "map_pubu". */
  readonly name: string;
  readonly symbols: Readonly<Record<string, SymbolData>>;
  readonly pictures: ReadonlyMap<string, Drawing>;
  /** Pixels per stage pixel. */
  readonly density: number;
  /** Maximum number of sheets for the pictures. 1 where the game loads only one. */
  readonly sheets?: number;
  /** Set for glows and gradients, which need more space than flat tones. 'painted' keeps all colours. */
  readonly soft?: Softness;
  /** Set if nothing of it is visible when a fight begins, so that the fight doesn't wait for it. */
  readonly late?: true;
}

export type Softness = true | 'painted';

/** A picture with a file of its own. Its key is `name` + "_png" or "_jpg". */
export interface PictureSource {
  readonly name: string;
  readonly drawing: Drawing;
  readonly density: number;
  readonly type?: 'png' | 'jpg';
  readonly soft?: Softness;
  readonly late?: true;
}

/** Returns the file format of a picture. `type` is part of the key and tells whether the picture can be transparent. */
export const formatOf = (type: PictureSource['type']): 'webp' | 'jpg' => (type === 'jpg' ? 'jpg' : 'webp');

/** A sound or a music track: mono or stereo samples from -1 to 1. */
export interface SoundSource {
  readonly name: string;
  readonly rate: number;
  /** Set for music that repeats without a gap. */
  readonly loops?: true;
  render(): readonly Float32Array[];
}

/** A font of which only the characters in `signs` are needed. */
export interface FontSource {
  readonly name: string;
  readonly family: string;
  readonly font: Buffer;
  readonly signs: string;
  /** The text of the font's licence, which is served beside it. */
  readonly licence: Buffer;
}

/** Pictures that every movie and screen can use by name, together on one sheet. */
export interface SheetSource {
  readonly name: string;
  readonly pictures: ReadonlyMap<string, Drawing>;
  readonly density: number;
}

/** The content of one unit, which is all or part of a resource group. */
export interface PackageSource {
  readonly movies?: readonly MovieSource[];
  readonly sheets?: readonly SheetSource[];
  readonly pictures?: readonly PictureSource[];
  readonly sounds?: readonly SoundSource[];
  readonly fonts?: readonly FontSource[];
  /** Sounds by folder that are not resources: the game loads them by address when they are first played. */
  readonly calls?: Readonly<Record<string, readonly SoundSource[]>>;
  /** Faults, one line each, that say where to fix them. */
  readonly faults?: readonly string[];
}
