import type { AttackCommand, Command, Rows } from './commands';
import type { HitDefinition } from './ScriptOps';

/** First and last frame, both included. */
export type Span = readonly [first: number, last: number];

export type Box = readonly [x: number, y: number, width: number, height: number];

/**
 * A named child of a timeline. A `hit` is a box that hurts, and a `check` is a box that only finds out whether it
 * touches an opponent. A `shot` (a projectile) and an `attack` (an attack animation) are clips that scripts release. A
 * box without a rectangle gets the usual one for its kind of move.
 */
export interface Part {
  readonly name: string;
  readonly at: Span;
  readonly kind: 'hit' | 'check' | 'point' | 'shot' | 'attack';
  readonly box?: Box;
  /** Name of the clip, for shots and attacks. */
  readonly clip?: string;
}

/** One move: its label, its first frame and its rows by frame. It ends where the next move begins. */
export interface Move<C = Command> {
  readonly label: string;
  readonly from: number;
  /** Loops instead of running on into the next move. */
  readonly repeat?: true;
  readonly frames?: Rows<C>;
  readonly parts?: readonly Part[];
  /** Frames in which the fighter can't be hit. */
  readonly noBody?: readonly Span[];
  /** Another move's label. This move is drawn like that one, because there are no drawings for its own label. */
  readonly pose?: string;
}

/** A clip that is released from the fighter's movie: a projectile or an attack animation. */
export interface LooseClip {
  readonly length: number;
  readonly moves?: readonly Move<AttackCommand>[];
  readonly frames?: Rows<AttackCommand>;
  readonly parts?: readonly Part[];
  /** How it is drawn. */
  readonly look?: string;
}

export interface HitRow extends HitDefinition {
  readonly id: string;
}

/** One form of a fighter. Most fighters have only one; a transformation leads to the next. */
export interface Form {
  readonly tuning: {
    readonly speed: number;
    readonly jumpPower: number;
    readonly heavy: number;
    readonly defenseType?: number;
    readonly hp?: number;
    readonly energy?: number;
  };
  readonly voices?: { readonly hurt?: string; readonly fly?: string; readonly die?: string };
  /** A later row with the same id replaces the earlier one. */
  readonly hits: readonly HitRow[];
  readonly length: number;
  readonly moves: readonly Move[];
  readonly clips?: Readonly<Record<string, LooseClip>>;
}

/** The complete rules of a fighter. Names and stories are in `src/content/cast`, the drawings in `package/looks`. */
export interface FighterTable {
  readonly id: string;
  /** Portraits for cut-ins: the key that scripts use, and the name of the picture. */
  readonly faces: Readonly<Record<string, string>>;
  readonly forms: readonly [Form, ...Form[]];
  /** The fighter can transform during a fight. */
  readonly waiKai?: true;
  /** Labels and children that the movie lacks on purpose, and hits that never land. They are not reported. */
  readonly gaps?: readonly string[];
}

/**
 * Makes a row of the hit table. `hitType` is one of `HitType`, `hitx` and `hity` are the knock-back forward and down,
 * `hurtTime` is the stun in milliseconds, and a `hurtType` of 1 knocks away.
 */
export const hit = (
  id: string,
  power: number,
  hitType: number,
  hitx: number,
  hity: number,
  hurtTime: number,
  hurtType: 0 | 1 = 0,
  isBreakDef = false,
): HitRow => ({ id, power, hitType, hitx, hity, hurtTime, hurtType, isBreakDef });

export const box = (name: string, first: number, last: number, rect?: Box): Part => ({
  name,
  at: [first, last],
  kind: 'hit',
  box: rect,
});

export const check = (name: string, first: number, last: number, rect?: Box): Part => ({
  name,
  at: [first, last],
  kind: 'check',
  box: rect,
});

/** A point that a carried target follows. */
export const point = (name: string, first: number, last: number, x = 30, y = -40): Part => ({
  name,
  at: [first, last],
  kind: 'point',
  box: [x, y, 0, 0],
});

export const shot = (name: string, first: number, clip: string, x = 20, y = -36, last = first + 2): Part => ({
  name,
  at: [first, last],
  kind: 'shot',
  clip,
  box: [x, y, 0, 0],
});

export const attack = (name: string, first: number, clip: string, x = 0, y = 0, last = first + 2): Part => ({
  name,
  at: [first, last],
  kind: 'attack',
  clip,
  box: [x, y, 0, 0],
});

/** Returns rows with the same calls on every frame from `first` to `last`. */
export const during = (first: number, last: number, ...calls: Command[]): Rows<Command> =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, i) => [first + i, calls]));

/** Returns the clip of a simple projectile: it loops until it hits, then bursts. */
export const flight = (look?: string): LooseClip => ({
  length: 14,
  moves: [
    { label: 'loop', from: 5 },
    { label: 'hit', from: 6 },
  ],
  ...(look ? { look } : {}),
});
