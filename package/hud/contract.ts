import type { Drawing } from '../art/Drawing';
import type { Cel } from '../figure/contract';

/** A picture of the HUD. `x` and `y` are the place of its 0, 0 in its part; fills shrink towards that point. */
export interface HudPart {
  readonly drawing: Drawing;
  readonly x?: number;
  readonly y?: number;
}

/**
 * What `package/hud/index.ts` exports as `hud`. Side 2 is side 1 mirrored: pictures must not contain text, unless the
 * comment says that they are turned back. The HUD is shown at 0.8 of its size. The comments give the place of each
 * part's 0, 0 on a screen 800 wide.
 */
export interface HudArt {
  /** At (160, 23), about 250 long towards the middle: the health, and under it what the last hits have taken. */
  readonly health: HudPart;
  readonly lost: HudPart;
  /** The empty bars under the fills, each in the coordinates of its bar. They never move. */
  readonly behind: { readonly health: HudPart; readonly energy: HudPart; readonly qi: readonly HudPart[] };
  /** At (380, 42), to the left: plain, and lit when energy runs out. The label is turned back on side 2. */
  readonly energy: readonly [plain: HudPart, lit: HudPart];
  readonly energyLabel: readonly [plain: HudPart, lit: HudPart];
  /** At (400, 34): the background of the two digits of the clock, and the sign of a fight without a time limit. */
  readonly clock: HudPart;
  readonly endless: HudPart;
  /** At (521, 6): the background of the arcade score. It is almost invisible, because it is shown in every fight. */
  readonly score: HudPart;
  /**
   * At (285, -26), so that the screen's lower edge is at y = 560 to 610: the three levels side by side, and the
   * light that blinks when full.
   */
  readonly qi: readonly [HudPart, HudPart, HudPart];
  readonly qiFull: HudPart;
  /** The digits 0 to 3, turned back on side 2. */
  readonly qiLevel: readonly [HudPart, HudPart, HudPart, HudPart];
  /** In the same coordinates as `qi`. It fills upwards; the 0, 0 of the fill is its upper left corner. */
  readonly assist: { readonly back: HudPart; readonly fill: HudPart; readonly frame: HudPart };
  readonly assistReady: HudPart;
  /** At full size, within 50 px of (50, 80) and (750, 80): the word below the number of hits. */
  readonly hits: HudPart;
  /** Returns a text over the fight, which is shown at 0.8 with the middle of the screen at (400, 162). */
  banner(text: BannerText, frames: number): readonly Cel[];
  /** Returns a digit about 20 px wide, centred on its 0, 0. For combos of 100 and more, the tens go up to 20. */
  digit(kind: 'hits' | 'time' | 'score', digit: number): Drawing;
}

export type BannerText = 'round' | 'fight' | 'final' | 'ko' | 'winner' | 'perfect' | 'timeover' | 'drawgame';
