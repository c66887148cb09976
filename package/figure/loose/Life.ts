import type { Ink } from '../../art/Ink';
import type { Look } from '../Look';

/** One drawing of something that is thrown or summoned. It reaches 50 to each side of 0, 0. */
export interface Life {
  /** Counts the drawings: the first three are repeated for as long as the thing lasts, then it falls apart. */
  readonly step: number;
  /** How far it has fallen apart, from 0 to 1. */
  readonly fade: number;
  /** Comes out of the ground instead of flying. */
  readonly grounded: boolean;
  readonly core: string;
  readonly edge: string;
  readonly look: Look;
}

export type Draw = (ink: Ink, life: Life) => void;

/** Number of drawings of each thing. */
export const MOMENTS = 6;
/** Distance from 0, 0 down to the ground. */
export const GROUND = 46;
