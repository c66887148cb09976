import type { Ink, Pt } from '../../art/Ink';
import type { Look } from '../Look';
import type { Limb } from './limbs';

/** The space that a form fills: `width` across with 0 in the middle, `height` up from the ground. */
export interface Field {
  readonly width: number;
  readonly height: number;
  /** Number of the drawing. Up to three drawings are repeated for as long as the form stands. */
  readonly step: number;
  /** How far the form has come up, from 0 to 1. */
  readonly grown: number;
  /** True from the strongest hit on, when the form is drawn with all its force. */
  readonly peak: boolean;
  /** How far the form has fallen apart. Only forms with `shuts` have to draw this themselves. */
  readonly fade: number;
  readonly look: Look;
}

/** The parts of a form in one drawing. */
export interface Scene {
  /** Parts that are painted in the fighter's element. */
  readonly limbs: readonly Limb[];
  /** Solid things behind and in front of the limbs: eyes, ribs, a tool as big as a house. */
  readonly under?: (ink: Ink) => void;
  readonly over?: (ink: Ink) => void;
  /** Drawn on the element itself, and gone as soon as that falls apart. */
  readonly face?: (ink: Ink) => void;
  /** The form closes and disappears instead of falling apart. */
  readonly shuts?: true;
}

/** A form is the huge shape in which a super move attacks: a wave, a galloping ox, a falling tree. */
export type Form = (field: Field) => Scene;

/** True while the form isn't complete yet and nothing splashes. */
export const isComing = ({ grown }: Field): boolean => grown < 0.9;

/** Converts shares of a field to a point in it. */
export type Places = (x: number, y: number) => Pt;

export const on =
  ({ width, height }: Field): Places =>
  (x, y) => [x * width, -y * height];

/** Returns the distance from the foot of a field to its border, in one direction. */
export const reachOf = ({ width, height }: Field, turn: number): number =>
  1 / Math.max(Math.abs(Math.cos(turn)) / (width / 2), Math.abs(Math.sin(turn)) / height);

/** Converts shares of a field's height to pixels, for the thickness of limbs. */
export const thickOn =
  ({ height }: Field) =>
  (...shares: readonly number[]): number[] =>
    shares.map((share) => share * height);

/** Radians from one drawing to the next: three of them make one round of whatever sways or walks. */
export const BEAT = 2.1;

export const sway = (step: number, ahead = 0): number => Math.sin(step * BEAT + ahead);

/** How far a splash on the ground has risen, as a share of the field's height. */
export const swellOf = ({ step }: Field): number => [0, 0.03, 0.015][step % 3];
