import type { SymbolData } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';

/** A movie before it is packed: the documented symbols, and a drawing for every picture key they name. */
export interface MovieSource {
  /** "hero_folem", "effect", "map_pubu": gives every file of the movie its name. */
  readonly name: string;
  readonly symbols: Readonly<Record<string, SymbolData>>;
  readonly pictures: ReadonlyMap<string, Drawing>;
  /** Pixels drawn for each stage pixel. */
  readonly density: number;
  /** How many sheets the pictures may be spread over: 1 where the game asks for one sheet only. */
  readonly sheets?: number;
  /** Full of glows and gradients, which weigh more than flat tones; what is painted keeps all of its colours. */
  readonly soft?: Softness;
  /** Nothing of it is seen in the first moments of a fight: that begins without waiting for it. */
  readonly late?: true;
}

export type Softness = true | 'painted';

/** A picture that is a file of its own, or a texture of a shared sheet; its key is `name` + "_png" or "_jpg". */
export interface PictureSource {
  readonly name: string;
  readonly drawing: Drawing;
  readonly density: number;
  readonly type?: 'png' | 'jpg';
  readonly soft?: Softness;
  readonly late?: true;
}

/** The key says whether one can see through a picture; its file says how it is packed. */
export const formatOf = (type: PictureSource['type']): 'webp' | 'jpg' => (type === 'jpg' ? 'jpg' : 'webp');

/** A sound or a track: mono or stereo samples from -1 to 1. */
export interface SoundSource {
  readonly name: string;
  readonly rate: number;
  /** A track that comes round again without a seam. */
  readonly loops?: true;
  render(): readonly Float32Array[];
}

/** A font of which only some signs are needed. */
export interface FontSource {
  readonly name: string;
  readonly family: string;
  readonly font: Buffer;
  readonly signs: string;
  /** The text of the font's licence, which is served beside it. */
  readonly licence: Buffer;
}

/** Pictures that every movie and screen may ask for by name, together on one sheet. */
export interface SheetSource {
  readonly name: string;
  readonly pictures: ReadonlyMap<string, Drawing>;
  readonly density: number;
}

/** Something of a resource group that is made in one go. */
export interface PackageSource {
  readonly movies?: readonly MovieSource[];
  readonly sheets?: readonly SheetSource[];
  readonly pictures?: readonly PictureSource[];
  readonly sounds?: readonly SoundSource[];
  readonly fonts?: readonly FontSource[];
  /** Sounds that are no resource, by folder: the game opens them by their address when they are first heard. */
  readonly calls?: Readonly<Record<string, readonly SoundSource[]>>;
  /** What is wrong with it, each in one line that tells where to mend it. */
  readonly faults?: readonly string[];
}
