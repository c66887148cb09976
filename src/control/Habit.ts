import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';

/** Uses of a move that make a habit, and ticks without a move after which it doesn't count until the next move. */
const [MIN_USES, MAX_PAUSE_TICKS] = [2, 25];
/**
 * An opening is the first move of an attack. The latest openings are compared: how many of them, and how many different
 * ones a habit may have among them.
 */
const [COMPARED_OPENINGS, MAX_OPENING_KINDS] = [5, 2];
/**
 * A predicted hit must have occurred in one of this many latest uses of the move. The last use alone is not enough: an
 * attack that is stopped halfway doesn't show how far it can reach.
 */
const COMPARED_USES = 5;
/** Ticks for which hits are predicted. */
const FORESIGHT_TICKS = 45;
/** Hits are stored by strips of the ground: width of a strip, number of strips, and half the width of a body. */
const [STRIP_WIDTH, STRIP_COUNT, HALF_BODY_WIDTH] = [20, 1000, 20];
/**
 * A fighter that moves further than this in one tick leaps to its opponent. The move then hits at any distance, like one
 * whose attack animation appears where the opponent is.
 */
const MIN_LEAP = 60;
/** Distance from the fighter beyond which an attack animation doesn't move along with it. */
const LOOSE_DISTANCE = 150;

/** What is known of a move: its length in ticks, how far it carries the fighter, which move follows, what it hits. */
class Move {
  /** How often the fighter has used the move. */
  uses = 0;
  length = 0;
  travel = 0;
  next: Move | null = null;
  leaps = false;
  shoots = false;
  breaksGuard = false;
  /** By tick and strip: the number of the last use of the move that hit there. */
  readonly lastHitUses = new Map<number, number>();
}

/** Learns the attacks that a fighter repeats, and predicts when and where they hit. */
export class Habit {
  private readonly moves = new Map<string, Move>();
  /** First moves of the latest attacks, the last one first. */
  private readonly openings: Move[] = [];
  private kinds = 0;
  private move: Move | null = null;
  private serial = 0;
  /** Ticks since the current move began, ticks since the last move ended, and the pause before the last opening. */
  private ticks = 0;
  private pause = 0;
  private rest = 0;
  /** Position and direction of the fighter when the current move began. */
  private x = 0;
  private direct = 1;
  /** Position of the fighter one tick ago, which the first tick doesn't know. */
  private lastX = Number.NaN;

  get isKnown(): boolean {
    const [opening] = this.openings;
    if (
      !opening ||
      opening.uses < MIN_USES ||
      this.kinds > MAX_OPENING_KINDS ||
      this.pause >= MAX_PAUSE_TICKS
    )
      return false;
    return opening.shoots || opening.lastHitUses.size > 0 || opening.uses > COMPARED_USES;
  }
  /** The move releases attacks that travel on their own. They are no danger until they are near. */
  get shoots(): boolean {
    return (this.move ?? this.openings[0])?.shoots ?? false;
  }
  get breaksGuard(): boolean {
    return (this.move ?? this.openings[0])?.breaksGuard ?? false;
  }

  /** Records one tick of a fighter and of all sprites on the fighter's side. */
  watch(fighter: FighterMain, side: readonly IGameSprite[]): void {
    this.ticks++;
    const isOn = FighterActionState.isInMove(fighter.actionState);
    const isHurt = FighterActionState.isHurting(fighter.actionState);
    // A move may follow another one, or itself, without a tick between them.
    const isNew = isOn && (!this.move || fighter.moveSerial !== this.serial);
    this.serial = fighter.moveSerial;
    if (isNew || !isOn) {
      const next = isNew ? this.moveOf(fighter) : null;
      if (this.move && !isHurt) this.finish(this.move, next, fighter.x);
      if (next) this.begin(next);
      this.move = next;
      this.x = fighter.x;
      this.direct = fighter.direct;
    }
    if (this.move) {
      this.move.leaps ||= Math.abs(fighter.x - this.lastX) > MIN_LEAP;
      for (const sprite of side) this.recordHits(this.move, sprite);
    } else this.pause = isHurt ? 0 : this.pause + 1;
    this.lastX = fighter.x;
  }

  private moveOf(fighter: FighterMain): Move {
    const label = fighter.getMC()?.currentFrameName ?? '';
    const move = this.moves.get(label) ?? new Move();
    this.moves.set(label, move);
    return move;
  }

  private finish(move: Move, next: Move | null, x: number): void {
    move.length = this.ticks;
    move.travel = this.ahead(x);
    move.next = next;
  }

  private begin(move: Move): void {
    if (!this.move) {
      this.openings.unshift(move);
      if (this.openings.length > COMPARED_OPENINGS) this.openings.pop();
      this.kinds = new Set(this.openings).size;
      this.rest = this.pause;
    }
    move.uses++;
    this.ticks = this.pause = 0;
  }

  private recordHits(move: Move, sprite: IGameSprite): void {
    const isAimed = sprite instanceof FighterAttacker && sprite.isAimed;
    move.leaps ||= isAimed;
    const isLoose =
      sprite instanceof FighterAttacker &&
      !isAimed &&
      (sprite.getVecX() !== 0 || Math.abs(sprite.x - this.lastX) > LOOSE_DISTANCE);
    move.shoots ||= isLoose || sprite instanceof Bullet;
    // Such an attack hits wherever it meets its target, so the place can't be predicted.
    if (isLoose) return;
    for (const hit of sprite.getCurrentHits() ?? []) {
      if (!hit.currentArea) continue;
      move.breaksGuard ||= hit instanceof HitVO && hit.isBreakDef;
      const { x, width } = hit.currentArea;
      const [one, other] = [this.ahead(x), this.ahead(x + width)];
      const last = stripAt(Math.max(one, other) + HALF_BODY_WIDTH);
      for (let strip = stripAt(Math.min(one, other) - HALF_BODY_WIDTH); strip <= last; strip++)
        move.lastHitUses.set(this.ticks * STRIP_COUNT + strip, move.uses);
      if (move.leaps) move.lastHitUses.set(this.ticks * STRIP_COUNT, move.uses);
    }
  }

  /** How far `x` is in front of the place where the current move began. */
  private ahead(x: number): number {
    return (x - this.x) * this.direct;
  }

  /** Ticks until the next hit at `x` if the fighter goes on like this, or `FORESIGHT_TICKS` if none is expected. */
  ticksLeft(x: number): number {
    const [opening] = this.openings;
    let move = this.move ?? opening;
    if (!move) return FORESIGHT_TICKS;
    let at = this.move ? this.ticks : Math.min(0, this.pause - this.rest);
    let ahead = this.ahead(x);
    for (let left = 0; left < FORESIGHT_TICKS; left++, at++) {
      if (move.length > 0 && at >= move.length) {
        ahead -= move.travel;
        at = move.next ? 0 : -this.rest;
        move = move.next ?? opening;
      }
      const lastUse = move.lastHitUses.get(at * STRIP_COUNT + (move.leaps ? 0 : stripAt(ahead)));
      if (lastUse !== undefined && lastUse > move.uses - COMPARED_USES) return left;
    }
    return FORESIGHT_TICKS;
  }
}

function stripAt(ahead: number): number {
  return Math.floor(ahead / STRIP_WIDTH) + STRIP_COUNT / 2;
}
