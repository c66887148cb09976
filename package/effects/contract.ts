import type { Cel } from '../figure/contract';

/**
 * What `package/effects/index.ts` exports as `drawEffect`: the pictures of one of `EFFECTS`, the effect's own place at
 * 0, 0. They lie over the fight like painted flashes, with dark rims that hold before any stage. What stands in the layers
 * "back" and "light" lies behind the fighters; "light" and "front" are never dyed.
 */
export type DrawEffect = (symbol: string, frames: number) => readonly Cel[];
