import type { Syllable } from './synth/throat';

/** How somebody sounds. It stands beside his look. */
export interface Voicing {
  readonly body: 'man' | 'woman' | 'child';
  readonly age: number;
  /** How his voice differs from others of his kind. */
  readonly sound: readonly (Height | Colour)[];
  /** How he cries out. */
  readonly temper: readonly Temper[];
  /** Any numbers: the first makes his throat his own, from 0 to 999, the second his syllables. Families share them. */
  readonly seeds: readonly [throat: number, cries: number];
  /** Where he cries otherwise than they would have it. */
  readonly cries?: Cries;
}

export type Height = 'deep' | 'low' | 'light' | 'boyish' | 'sweet';
export type Colour = 'strong' | 'rough' | 'breathy';
export type Temper = 'brisk' | 'slow' | 'merry' | 'dry' | 'dramatic';
export type Cries = Readonly<Record<string, readonly Syllable[]>>;
