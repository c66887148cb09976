import type { Cel } from '../figure/contract';

/**
 * What `package/effects/index.ts` exports as `drawEffect`: draws one of `EFFECTS`, with the effect's own place at 0, 0.
 * Dark rims keep effects visible on any stage. The layers "back" and "light" lie behind the fighters; the layers
 * "light" and "front" are never tinted.
 */
export type DrawEffect = (symbol: string, frames: number) => readonly Cel[];
