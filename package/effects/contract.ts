import type { Cel } from '../figure/contract';

/**
 * What `package/effects/index.ts` exports as `drawEffect`: draws one of `EFFECTS`, with 0, 0 where the game places the
 * effect. Dark rims keep effects visible on any stage. The layers "back" and "light" lie behind the fighters; the
 * layers "light" and "front" are never tinted.
 */
export type DrawEffect = (symbol: string, frames: number) => readonly Cel[];
