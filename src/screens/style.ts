import { Stage } from '../engine/Stage';

/** Scale for screens that were designed with a height of 600 pixels. */
export const ZOOM = Stage.HEIGHT / 600;

/** Milliseconds within which two taps on one spot belong together. */
export const DOUBLE_TAP_MS = 500;

/** Most texts are light, with a dark outline. */
export const NIGHT = 0x1a1224;
export const LAMPLIGHT = 0xffe9c4;
