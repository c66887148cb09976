import type { Box } from '../../src/fighter/script/FighterTable';
import type { Drawing } from '../art/Drawing';
import type { Look } from './Look';

/*
 * The maker knows when things happen in a move, the figure knows how they look. They meet here.
 * All in stage pixels: the feet stand at 0, 0, up is negative, the fighter faces right.
 * Frames count from the first one of the move; thirty make a second.
 */

/** One move, as a score for its pictures. */
export interface MoveBrief {
  /** Its name in the fighter's table, or the one whose look it borrows: "砍1", "被打". */
  readonly label: string;
  /** Which of the fighter's shapes it is: 0 until he transforms. */
  readonly form: number;
  /** Frames that a player gets to see. What the last one shows is held for as long as the game holds it. */
  readonly length: number;
  /** Comes round again: the last frame is followed by the first. */
  readonly repeat: boolean;
  readonly air: boolean;
  /** The fighter stays at his place: there is no room to run about. */
  readonly isOnSpot?: boolean;
  /** How far the fighter gets with every frame when he walks, in pixels. */
  readonly pace?: number;
  /** The move that usually leads into this one: start where it ends. */
  readonly after?: string;
  readonly hits: readonly HitBrief[];
  readonly cues: readonly Cue[];
}

/** A box that hurts. What is drawn while it stands must cover it: a blade's sweep, a kick, a burst. */
export interface HitBrief {
  /** First frame, and the first one after it. */
  readonly from: number;
  readonly to: number;
  readonly box: Box;
  readonly id: string;
  readonly power: number;
  /** One of `HitType`: blade, fist, magic, fire, ice, lightning, grab. */
  readonly hitType: number;
  /** Sends the opponent flying. */
  readonly away: boolean;
  /** How hard it drives him on. */
  readonly push?: number;
  /** How far ahead it strikes, when that is along the whole street and more than its box can tell. */
  readonly reach?: number;
}

/** Something that the body does or answers to on one frame. */
export interface Cue {
  readonly at: number;
  readonly what: /** Pushes off; `x` forward and `y` down, in pixels a frame. */
    | 'push'
    | 'brake'
    | 'dash'
    | 'dashEnd'
    /** Lets go of a projectile or calls an attack up, at `x`, `y`. */
    | 'shot'
    | 'call'
    /** The world holds its breath for a super move, and breathes on. */
    | 'super'
    | 'release'
    /** Takes hold of the opponent, who is carried from here on. */
    | 'carry'
    | 'jumpToTarget'
    /** Another part follows here, if he has hit. */
    | 'goesOn';
  readonly x?: number;
  readonly y?: number;
}

/** A clip that leaves the fighter: a shot that flies and bursts, or an attack that plays on its own. */
export interface ClipBrief {
  readonly name: string;
  readonly kind: 'shot' | 'attack';
  readonly form: number;
  /** The super move that has let it go, if one has. */
  readonly superMove?: string;
  /** How high above the ground that happened. */
  readonly above: number;
  /** The table's word for what is seen: "flame", "wave". */
  readonly look?: string;
  readonly length: number;
  /** A shot repeats the frames before "loop" while it flies and plays "hit" when it strikes. */
  readonly labels: readonly { readonly name: string; readonly from: number; readonly to: number }[];
  readonly hits: readonly HitBrief[];
}

/** One picture on the timeline. Drawings of equal content are stored once, so reuse them freely. */
export interface Cel {
  readonly from: number;
  /** In frames. Between two cels of a layer nothing is shown. */
  readonly hold: number;
  readonly drawing: Drawing;
  /**
   * Behind the body, the body itself (when left out), before it, or light that brightens what is under it.
   * "round" lies behind both fighters, "far" behind that, and "sky" behind all.
   */
  readonly layer?: 'sky' | 'far' | 'round' | 'back' | 'body' | 'front' | 'light';
  /** Scenery that stays on the ground when the fighter rises: its 0 is the ground then, and not his feet. */
  readonly grounded?: true;
  /** How the drawing is put down: moved, turned (degrees, clockwise) and stretched about its 0, 0. */
  readonly x?: number;
  readonly y?: number;
  readonly turn?: number;
  readonly stretchX?: number;
  readonly stretchY?: number;
  /** How far each pixel of height leans forward. */
  readonly slant?: number;
  readonly alpha?: number;
}

/** Pictures of the head, drawn for the size at which they are seen. They fill their size from 0, 0; the rest is cut. */
export const PORTRAITS = {
  /** On the grid where fighters are chosen, and beside the health bars for assists. */
  icon: { width: 50, height: 50 },
  card: { width: 245, height: 62 },
  hud: { width: 102, height: 64 },
  /** Flies in with a super move; `face` counts from 1 and gives each its own expression. */
  cutIn: { width: 254, height: 180 },
  win: { width: 200, height: 260 },
} as const;

export type Portrait = keyof typeof PORTRAITS;

/** Everything drawn of one character. */
export interface Figure {
  move(brief: MoveBrief): readonly Cel[];
  clip(brief: ClipBrief): readonly Cel[];
  portrait(kind: Portrait, face?: number, form?: number): Drawing;
  /** Moves that his look draws in a way of its own, by their labels. */
  readonly ownMoves: readonly string[];
  /** The colour that flies where his blows land. */
  readonly spark: string;
  /** What is to be seen behind a super move, where the stage was. */
  wallpaper(): Drawing;
}

/** What `package/figure/index.ts` exports as `figureOf`. The look is what `package/looks/<id>.ts` exports as `look`. */
export type FigureOf = (look: Look) => Figure;

export type { Look };
