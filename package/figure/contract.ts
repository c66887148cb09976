import type { Box } from '../../src/fighter/script/FighterTable';
import type { Drawing } from '../art/Drawing';
import type { Look } from './Look';

/*
 * `package/movies` decides when things happen in a move, `package/figure` how they look. These types are passed between
 * the two.
 * Lengths are in stage pixels: the feet are at 0, 0, up is negative, and the fighter faces right. Frames count from the
 * first frame of the move, 30 a second.
 */

/** What happens in a move, and when: all that is needed to draw it. */
export interface MoveBrief {
  /** The move's label in the fighter's table, or the label of the move whose drawings it reuses: "砍1", "被打". */
  readonly label: string;
  /** The fighter's form: 0 before the first transformation. */
  readonly form: number;
  /** Number of frames that are seen. The last drawing stays for as long as the game holds the move. */
  readonly length: number;
  /** The move loops: the last frame is followed by the first. */
  readonly repeat: boolean;
  readonly air: boolean;
  /** Acts are played in place: a run along the stage becomes a run on the spot. */
  readonly isOnSpot?: boolean;
  /** How far the fighter walks with every frame, in pixels. */
  readonly pace?: number;
  /** The move that usually comes before this one. The first pose continues from its recovery. */
  readonly after?: string;
  readonly hits: readonly HitBrief[];
  readonly cues: readonly Cue[];
}

/** A hit box. What is drawn while it is active must cover it: a blade's sweep, a kick, a burst. */
export interface HitBrief {
  /** First frame, and the frame after the last one. */
  readonly from: number;
  readonly to: number;
  readonly box: Box;
  readonly id: string;
  readonly power: number;
  /** One of `HitType`: blade, fist, magic, fire, ice, lightning, grab. */
  readonly hitType: number;
  /** Launches the opponent. */
  readonly away: boolean;
  /** How hard it pushes the opponent away. */
  readonly push?: number;
  /** How far ahead the attack reaches, where its hit box is larger than `box` shows. */
  readonly reach?: number;
}

/** An event of the move that the drawing follows. */
export interface Cue {
  readonly at: number;
  readonly what: /** Sets the speed: `x` forward and `y` down, in pixels a frame. */
    | 'push'
    | 'brake'
    | 'dash'
    | 'dashEnd'
    /** Releases a projectile or starts a separate attack, at `x`, `y`. */
    | 'shot'
    | 'call'
    /** `super` pauses the fight for a super move, and `release` lets the fight go on. */
    | 'super'
    | 'release'
    /** Grabs the opponent, who moves with the fighter from here on. */
    | 'carry'
    | 'jumpToTarget'
    /** If the move has hit, its next part starts here. */
    | 'goesOn';
  readonly x?: number;
  readonly y?: number;
}

/** A clip apart from the fighter: a projectile that flies and bursts, or an attack that plays by itself. */
export interface ClipBrief {
  readonly name: string;
  readonly kind: 'shot' | 'attack';
  readonly form: number;
  /** The super move that has released the clip, if any. */
  readonly superMove?: string;
  /** Height above the ground at which the clip was released. */
  readonly above: number;
  /** The table's name for the drawing: "flame", "wave". */
  readonly look?: string;
  readonly length: number;
  /** A projectile repeats the frames before "loop" while it flies, and plays "hit" when it hits. */
  readonly labels: readonly { readonly name: string; readonly from: number; readonly to: number }[];
  readonly hits: readonly HitBrief[];
}

/** One drawing on the timeline. Equal drawings are stored once, so reuse them freely. */
export interface Cel {
  readonly from: number;
  /** In frames. Between two cels a layer is empty. */
  readonly hold: number;
  readonly drawing: Drawing;
  /**
   * Behind the body, the body itself (the default), in front of it, or light that brightens what is below it. "round"
   * is behind both fighters, "far" behind that, and "sky" behind everything.
   */
  readonly layer?: 'sky' | 'far' | 'round' | 'back' | 'body' | 'front' | 'light';
  /** The drawing stays on the ground when the fighter rises: its 0, 0 is on the ground, not at the feet. */
  readonly grounded?: true;
  /** How the drawing is placed: moved, turned (degrees, clockwise) and stretched about its 0, 0. */
  readonly x?: number;
  readonly y?: number;
  readonly turn?: number;
  readonly stretchX?: number;
  readonly stretchY?: number;
  /** How far the drawing leans forward for each pixel of height. */
  readonly slant?: number;
  readonly alpha?: number;
}

/**
 * Portraits, and the size in pixels at which each is shown. A drawing fills this size from 0, 0; the rest is cut off.
 */
export const PORTRAITS = {
  /** On the grid where fighters are chosen, and beside the health bars for assists. */
  icon: { width: 50, height: 50 },
  card: { width: 245, height: 62 },
  hud: { width: 102, height: 64 },
  /** Flies in with a super move. `face` counts from 1 and chooses the expression. */
  cutIn: { width: 254, height: 180 },
  win: { width: 200, height: 260 },
} as const;

export type Portrait = keyof typeof PORTRAITS;

/** Draws everything of one character. */
export interface Figure {
  move(brief: MoveBrief): readonly Cel[];
  clip(brief: ClipBrief): readonly Cel[];
  portrait(kind: Portrait, face?: number, form?: number): Drawing;
  /** Labels of the moves that the look draws in its own way. */
  readonly ownMoves: readonly string[];
  /** Colour of the sparks where the fighter's attacks hit. */
  readonly spark: string;
  /** The background of a super move, shown instead of the stage. */
  wallpaper(): Drawing;
}

/** The type of `figureOf` in `package/figure/index.ts`. The look is the `look` of `package/looks/<id>.ts`. */
export type FigureOf = (look: Look) => Figure;

export type { Look };
