import type { Drawing } from '../art/Drawing';
import type { Cel } from '../figure/contract';

/** A picture of the HUD and where its 0, 0 lies in its part. Fills shrink towards that point. */
export interface HudPart {
  readonly drawing: Drawing;
  readonly x?: number;
  readonly y?: number;
}

/**
 * What `package/hud/index.ts` exports as `hud`. Side 2 is side 1 mirrored, so nothing here may hold a text that reads
 * only one way, except where it says so. The HUD is drawn at 0.8 of its size; beside each part stands where the 0, 0 of
 * its space is on a screen 800 wide.
 */
export interface HudArt {
  /** At (160, 23), about 250 long to the middle: health, and below it what the last blows have taken. */
  readonly health: HudPart;
  readonly lost: HudPart;
  /** What stands behind the fills and never moves, each in the space of its bar. */
  readonly behind: { readonly health: HudPart; readonly energy: HudPart; readonly qi: readonly HudPart[] };
  /** At (380, 42), outwards, so to the left: plain, and lit when it runs out. Its label is turned back on side 2. */
  readonly energy: readonly [plain: HudPart, lit: HudPart];
  readonly energyLabel: readonly [plain: HudPart, lit: HudPart];
  /** At (400, 34): behind the clock's two digits, and the sign of a fight without end. */
  readonly clock: HudPart;
  readonly endless: HudPart;
  /** At (521, 6): beside the arcade score; next to invisible, since it stands in every fight. */
  readonly score: HudPart;
  /** At (285, -26), so the foot of the screen is at 560 to 610: three levels side by side, and what blinks when full. */
  readonly qi: readonly [HudPart, HudPart, HudPart];
  readonly qiFull: HudPart;
  /** 0 to 3, turned back on side 2. */
  readonly qiLevel: readonly [HudPart, HudPart, HudPart, HudPart];
  /** The same space: fills upwards; the fill's 0, 0 is its upper left corner. */
  readonly assist: { readonly back: HudPart; readonly fill: HudPart; readonly frame: HudPart };
  readonly assistReady: HudPart;
  /** At its own full size within 50 px of (50, 80) and (750, 80): the word below the number of hits. */
  readonly hits: HudPart;
  /** Over the fight, drawn at 0.8 with the middle of the screen at (400, 162). */
  banner(text: BannerText, frames: number): readonly Cel[];
  /** Digits, each about 20 px wide in the middle of its own 0, 0; a combo of 100 and more asks for tens up to 20. */
  digit(kind: 'hits' | 'time' | 'score', digit: number): Drawing;
}

export type BannerText = 'round' | 'fight' | 'final' | 'ko' | 'winner' | 'perfect' | 'timeover' | 'drawgame';
