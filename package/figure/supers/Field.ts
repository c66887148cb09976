import type { Ink, Pt } from '../../art/Ink';
import type { Look } from '../Look';
import type { Limb } from './limbs';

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
  /** Looks out of the element itself, and is gone as soon as that parts. */
  readonly face?: (ink: Ink) => void;
  /** Does not break: it shuts, and is gone. */
  readonly shuts?: true;
}

export type Form = (field: Field) => Scene;

/** Not all of it is there yet, and nothing splashes. */
export const isComing = ({ grown }: Field): boolean => grown < 0.9;

/** Puts shares of a field where they belong. */
export type Places = (x: number, y: number) => Pt;

export const on =
  ({ width, height }: Field): Places =>
  (x, y) => [x * width, -y * height];

/** How far it is from the foot of a field to its border. */
export const reachOf = ({ width, height }: Field, turn: number): number =>
  1 / Math.max(Math.abs(Math.cos(turn)) / (width / 2), Math.abs(Math.sin(turn)) / height);

/** Shares of a field's height, for how thick something is. */
export const thickOn =
  ({ height }: Field) =>
  (...shares: readonly number[]): number[] =>
    shares.map((share) => share * height);

/** The three moments of a form are one round of whatever sways or walks in it. */
export const BEAT = 2.1;

export const sway = (step: number, ahead = 0): number => Math.sin(step * BEAT + ahead);

/** What splashes over the ground rises and sinks. */
export const swellOf = ({ step }: Field): number => [0, 0.03, 0.015][step % 3];
