import type { Light } from '../../src/engine/BodyLight';
import type { Drawing } from '../art/Drawing';

/**
 * A stage. Its coordinates are those of the fight: x from 0 to `STAGE.width`, the ground at `STAGE.ground`, and up to
 * -480 for a distant camera. It is shown at up to 3.5 times its size. Fighters stay between the `walls`.
 */
export interface Stage {
  /** Pixels per stage pixel. All scenery shares one sheet of 4096 by 4096. */
  readonly density: number;
  /** The light on the fighters: a tint, and a bright edge that separates them from the background. */
  readonly light: Light;
  /** The light on other grounds, by number from 1. A ground is a version of the stage, such as another time of day. */
  readonly lights?: Readonly<Record<number, Light>>;
  /** The backgrounds, 800 by 480 from 0, 0, stretched to the screen's width. Keys: '' for a single sky, or 1, 2 …. */
  readonly skies: Readonly<Record<string, Drawing>>;
  /** Behind the fighters, the most distant first. Together they fill the whole width and never exceed it. */
  readonly scenery: readonly Piece[];
  /** Pieces in front of the fighters, which fade when a fighter stands behind them. */
  readonly props?: readonly Piece[];
  /** The nearest pieces, with a depth above 1. Keep them below the fighters' feet. */
  readonly front?: readonly Piece[];
  /** Platforms to stand on, drawn by the scenery: 90 to 100 above the ground, 60 away from the sides. */
  readonly floors?: readonly { readonly x: number; readonly y: number; readonly length: number }[];
}

export interface Piece {
  readonly drawing: Drawing;
  readonly x?: number;
  readonly y?: number;
  /** For soft things, which need few pixels: draw them small and enlarge them. */
  readonly scale?: number;
  readonly alpha?: number;
  readonly blend?: 'add' | 'screen' | 'multiply';
  /**
   * How much it moves and grows with the ground: 1 stands on the ground, 0 hangs in the sky and is always shown whole.
   * A fight shows the ground from x = 630 to 970, and pieces at 0.2 from 360 to 1240.
   */
  readonly depth?: number;
  /** Degrees that it swings to each side, about its own `x` and `y`. */
  readonly sway?: number;
  /** The pictures after `drawing`, for pieces that move by themselves. Each is shown for `hold` frames. */
  readonly frames?: readonly Drawing[];
  readonly hold?: number;
  /** Alternates between the first two pictures, and shows the others when a hit has landed. */
  readonly cheers?: true;
  /** The drawing on the other grounds of the stage, by their numbers from 1. */
  readonly variants?: Readonly<Record<number, Drawing>>;
}

export const STAGE = {
  width: 1600,
  height: 480,
  /** The far end of the ground, on which everything distant stands. */
  back: 404,
  ground: 430,
  bottom: 450,
  starts: [700, 900],
  walls: [96, 1504],
} as const;
