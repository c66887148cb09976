import type { Ink } from '../../art/Ink';
import type { Look } from '../Look';

/** One moment of something loose, drawn 50 to each side of 0, 0. */
export interface Life {
  /** Counts the moments: the first three follow each other for as long as it lives, then it falls apart. */
  readonly step: number;
  /** How far it has fallen apart, from 0 to 1. */
  readonly fade: number;
  /** Comes out of the ground; what flies turns round its middle. */
  readonly grounded: boolean;
  readonly core: string;
  readonly edge: string;
  readonly look: Look;
}

export type Draw = (ink: Ink, life: Life) => void;

export const MOMENTS = 6;
/** As far below 0, 0. */
export const GROUND = 46;
