import type { Cel } from '../figure/contract';

/**
 * What `package/effects/index.ts` exports as `drawEffect`: the pictures of one of `EFFECTS`, the effect's own place at
 * 0, 0. They lie over the fight like painted flashes, with dark rims that hold before any stage; what stands in the layer
 * "back" lies behind the fighters, and only what stands in the layer "light" is added to what is under it.
 */
export type DrawEffect = (symbol: string, frames: number) => readonly Cel[];
