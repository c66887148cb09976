import { Stage } from '../engine/Stage';

/** Most screens were composed on a sheet 600 high. */
export const ZOOM = Stage.HEIGHT / 600;

/** Light letters have an edge of night. */
export const NIGHT = 0x1a1224;
export const LAMPLIGHT = 0xffe9c4;
