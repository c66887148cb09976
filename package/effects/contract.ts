import type { Cel } from '../figure/contract';

/**
 * What `package/effects/index.ts` exports as `drawEffect`: the pictures of one of `EFFECTS`, the effect's own place at
 * 0, 0. Most effects are added to what is under them as a whole, so black is nothing and colours shine.
 */
export type DrawEffect = (symbol: string, frames: number) => readonly Cel[];
