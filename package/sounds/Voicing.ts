import type { Syllable } from './synth/throat';

/** How a fighter or assist sounds. Exported beside the look. */
export interface Voicing {
  readonly body: 'man' | 'woman' | 'child';
  readonly age: number;
  /** How the voice differs from others of the same body. */
  readonly sound: readonly (Height | Colour)[];
  /** How the fighter cries out. */
  readonly temper: readonly Temper[];
  /** Any two numbers: the first, from 0 to 999, varies the throat, the second the syllables. Families share them. */
  readonly seeds: readonly [throat: number, cries: number];
  /** Cries that replace the generated ones. */
  readonly cries?: Cries;
}

export type Height = 'deep' | 'low' | 'light' | 'boyish' | 'sweet';
export type Colour = 'strong' | 'rough' | 'breathy';
export type Temper = 'brisk' | 'slow' | 'merry' | 'dry' | 'dramatic';
export type Cries = Readonly<Record<string, readonly Syllable[]>>;
