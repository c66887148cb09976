import { Stage } from '../engine/Stage';

/** Most screens were composed on a sheet 600 high. */
export const ZOOM = Stage.HEIGHT / 600;

/** Milliseconds within which two taps on one spot belong together. */
export const DOUBLE_TAP = 500;

/** Light letters have an edge of night. */
export const NIGHT = 0x1a1224;
export const LAMPLIGHT = 0xffe9c4;
