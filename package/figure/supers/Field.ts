import type { Ink, Pt } from '../../art/Ink';
import type { Look } from '../Look';
import type { Limb } from './matter';

/** The place that a form fills: `width` to both sides of 0 together, `height` up from the ground. */
export interface Field {
  readonly width: number;
  readonly height: number;
  /** Three moments follow each other for as long as it stands. */
  readonly step: number;
  /** How far it has come up, from 0 to 1. */
  readonly grown: number;
  /** The worst blow: it gives all it has. */
  readonly peak: boolean;
  /** How far it has fallen apart: what shuts instead of breaking heeds it. */
  readonly fade: number;
  readonly look: Look;
}

export interface Scene {
  /** Made of the fighter's element. */
  readonly limbs: readonly Limb[];
  /** Behind and before it, what no element is made into: eyes, ribs, a tool as big as a house. */
  readonly under?: (ink: Ink) => void;
  readonly over?: (ink: Ink) => void;
  /** Does not break: it shuts, and is gone. */
  readonly shuts?: true;
}

export type Form = (field: Field) => Scene;

/** Puts shares of a field where they belong. */
export const on =
  ({ width, height }: Field) =>
  (x: number, y: number): Pt => [x * width, -y * height];
