import type { AttackCommand, Command, Rows } from './commands';
import type { HitDefinition } from './ScriptOps';

/** First and last frame, both included. */
export type Span = readonly [first: number, last: number];

export type Box = readonly [x: number, y: number, width: number, height: number];

/**
 * A named child of a timeline. Hits and checks are boxes; shots and attacks are clips that scripts let go.
 * Without a rectangle a box takes the usual one of its kind of move.
 */
export interface Part {
  readonly name: string;
  readonly at: Span;
  readonly kind: 'hit' | 'check' | 'point' | 'shot' | 'attack';
  readonly box?: Box;
  /** Which of the fighter's clips it is. */
  readonly clip?: string;
}

/** One move: its label, its first frame, and what happens on which frame. It ends where the next begins. */
export interface Move<C = Command> {
  readonly label: string;
  readonly from: number;
  /** Goes round instead of running on into the next move. */
  readonly repeat?: true;
  readonly frames?: Rows<C>;
  readonly parts?: readonly Part[];
  /** Frames on which nothing can touch the fighter. */
  readonly noBody?: readonly Span[];
  /** The label of a move that it looks like, when its own does not say how it is drawn. */
  readonly pose?: string;
}

/** A clip that leaves the fighter: a projectile or an attack animation. */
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

/** One shape of a fighter. Most have only one; a transformation leads to the next. */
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
  /** A later row of the same id replaces the earlier one. */
  readonly hits: readonly HitRow[];
  readonly length: number;
  readonly moves: readonly Move[];
  readonly clips?: Readonly<Record<string, LooseClip>>;
}

/** A fighter, whole. Who he is stands among the characters, how he looks among the looks. */
export interface FighterTable {
  readonly id: string;
  /** Keys under which super moves call for his portrait, with the pictures behind them. */
  readonly faces: Readonly<Record<string, string>>;
  readonly forms: readonly [Form, ...Form[]];
  /** He may transform during a fight. */
  readonly waiKai?: true;
  /** Labels and children that scripts name and the movie lacks on purpose, and hits that are meant never to land. */
  readonly gaps?: readonly string[];
}

/**
 * A row of a table of hits: power, kind (`HitType`), knock-back forward and down, milliseconds of stagger, 1 for what
 * knocks away, and whether it breaks a guard.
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

/** The same calls on each of these frames. */
export const during = (first: number, last: number, ...calls: Command[]): Rows<Command> =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, i) => [first + i, calls]));

/** What is thrown: it flies until it strikes, and bursts. */
export const flight = (look?: string): LooseClip => ({
  length: 14,
  moves: [
    { label: 'loop', from: 5 },
    { label: 'hit', from: 6 },
  ],
  ...(look ? { look } : {}),
});
