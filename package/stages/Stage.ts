import type { Light } from '../../src/engine/BodyLight';
import type { Drawing } from '../art/Drawing';

/**
 * A place to fight in. Its plane is that of the fight: 0 to `STAGE.width` across, the ground at `STAGE.ground`, and up
 * to -480 for when the camera stands far off. It is seen at up to 3.5 times its size. Fighters stay between the `walls`.
 */
export interface Stage {
  /** Pixels drawn for each stage pixel. All scenery shares one sheet of 4096 by 4096. */
  readonly density: number;
  /** What the fighters take from it: a tint over all of them, and a bright edge that lifts them off what is behind. */
  readonly light: Light;
  /** The same on its other grounds, by their numbers from 1. */
  readonly lights?: Readonly<Record<number, Light>>;
  /** Behind everything, 800 by 480 from 0, 0, stretched to the screen's width. Its key is '' or a number from 1. */
  readonly skies: Readonly<Record<string, Drawing>>;
  /** Behind the fighters, the farthest first. Together they fill the whole width and nothing sticks out of it. */
  readonly scenery: readonly Piece[];
  /** Things in front of the fighters that fade when somebody stands behind them. */
  readonly props?: readonly Piece[];
  /** Nearest to the eye, with a depth above 1. Keep it below the fighters' feet. */
  readonly front?: readonly Piece[];
  /** Platforms to stand on, drawn by the scenery: 90 to 100 above the ground, 60 away from the sides. */
  readonly floors?: readonly { readonly x: number; readonly y: number; readonly length: number }[];
}

export interface Piece {
  readonly drawing: Drawing;
  readonly x?: number;
  readonly y?: number;
  /** Soft things need few pixels: draw them small and enlarge them. */
  readonly scale?: number;
  readonly alpha?: number;
  readonly blend?: 'add' | 'screen' | 'multiply';
  /**
   * How much it moves and grows with the ground: 1 stands on it, 0 hangs in the sky and always shows all of itself.
   * A fight sees the ground from 630 to 970, and at 0.2 from 360 to 1240.
   */
  readonly depth?: number;
  /** Degrees that it swings to each side, about its own x and y. */
  readonly sway?: number;
  /** What follows the drawing when it moves by itself, each picture shown for `hold` frames. */
  readonly frames?: readonly Drawing[];
  readonly hold?: number;
  /** Rests on its first two pictures, and goes through the others when a blow has landed. */
  readonly cheers?: true;
  /** The same piece on the stage's other grounds, by their numbers from 1. */
  readonly variants?: Readonly<Record<number, Drawing>>;
}

export const STAGE = {
  width: 1600,
  height: 480,
  /** Where the ground ends, and all that is far away has its feet. */
  back: 404,
  ground: 430,
  bottom: 450,
  starts: [700, 900],
  walls: [96, 1504],
} as const;
