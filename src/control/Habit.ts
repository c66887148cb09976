import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';

/** Once is chance, twice is a habit, unless he stops for so many ticks. */
const [TIMES, PAUSE] = [2, 25];
/** Among so many openings in a row a habit has no more than so many different ones. */
const [OPENINGS, KINDS] = [5, 2];
/**
 * Only what has struck in so many of the last rounds of it still counts. Whom he meets halfway stops him: one round
 * doesn't show how far he goes.
 */
const ROUNDS = 5;
/** So far ahead it can be foreseen, in ticks. */
const FORESIGHT = 45;
/** The ground before and behind him is remembered in strips; a body is wider than the point it stands on. */
const [STRIP, STRIPS, BODY] = [20, 1000, 20];
/** Whoever is so much further on after a tick has leapt to his opponent, wherever that one stood. */
const LEAP = 60;
/** What strikes so far from him has a place of its own. */
const FAR = 150;

/** What one press of a button does: how long it takes, how far it carries him, and what follows. */
class Move {
  rounds = 0;
  length = 0;
  travel = 0;
  next: Move | null = null;
  leaps = false;
  shoots = false;
  breaksGuard = false;
  /** By tick and strip, the last round in which something struck there. */
  readonly score = new Map<number, number>();
}

/** Whoever begins with the same blows again and again can be read like a score: what strikes when, and how far it goes. */
export class Habit {
  private readonly moves = new Map<string, Move>();
  /** What he has begun with, the last first. */
  private readonly openings: Move[] = [];
  private kinds = 0;
  private move: Move | null = null;
  private serial = 0;
  /** Ticks since the move began, since the last one ended, and between two rounds. */
  private ticks = 0;
  private pause = 0;
  private rest = 0;
  /** Where he began, and which way he looked. */
  private x = 0;
  private direct = 1;
  private lastX = 0;

  get isKnown(): boolean {
    const [opening] = this.openings;
    if (!opening || opening.rounds < TIMES || this.kinds > KINDS || this.pause >= PAUSE) return false;
    return opening.shoots || opening.score.size > 0 || opening.rounds > ROUNDS;
  }
  /** Something flies or runs ahead of him: nobody far off needs to fear it before it is there. */
  get shoots(): boolean {
    return (this.move ?? this.openings[0])?.shoots ?? false;
  }
  get breaksGuard(): boolean {
    return (this.move ?? this.openings[0])?.breaksGuard ?? false;
  }

  /** Takes in one tick of a fighter and of all that is on his side. */
  watch(fighter: FighterMain, side: readonly IGameSprite[]): void {
    this.ticks++;
    const isOn = FighterActionState.isInMove(fighter.actionState);
    const isHurt = FighterActionState.isHurting(fighter.actionState);
    // One move may follow on another, or on itself, without a tick between them.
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
      this.move.leaps ||= Math.abs(fighter.x - this.lastX) > LEAP;
      for (const sprite of side) this.listen(this.move, sprite);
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
      if (this.openings.length > OPENINGS) this.openings.pop();
      this.kinds = new Set(this.openings).size;
      this.rest = this.pause;
    }
    move.rounds++;
    this.ticks = this.pause = 0;
  }

  private listen(move: Move, sprite: IGameSprite): void {
    const isLoose =
      sprite instanceof FighterAttacker && (sprite.getVecX() !== 0 || Math.abs(sprite.x - this.lastX) > FAR);
    move.shoots ||= isLoose || sprite instanceof Bullet;
    // It strikes where it meets somebody, and that is never the same place.
    if (isLoose) return;
    for (const hit of sprite.getCurrentHits() ?? []) {
      if (!hit.currentArea) continue;
      move.breaksGuard ||= hit instanceof HitVO && hit.isBreakDef;
      const { x, width } = hit.currentArea;
      const [one, other] = [this.ahead(x), this.ahead(x + width)];
      const last = stripAt(Math.max(one, other) + BODY);
      for (let strip = stripAt(Math.min(one, other) - BODY); strip <= last; strip++)
        move.score.set(this.ticks * STRIPS + strip, move.rounds);
      if (move.leaps) move.score.set(this.ticks * STRIPS, move.rounds);
    }
  }

  private ahead(x: number): number {
    return (x - this.x) * this.direct;
  }

  /** Ticks until something strikes here, if he goes on like this. */
  ticksLeft(x: number): number {
    const [opening] = this.openings;
    let move = this.move ?? opening;
    if (!move) return FORESIGHT;
    let at = this.move ? this.ticks : Math.min(0, this.pause - this.rest);
    let ahead = this.ahead(x);
    for (let left = 0; left < FORESIGHT; left++, at++) {
      if (move.length > 0 && at >= move.length) {
        ahead -= move.travel;
        at = move.next ? 0 : -this.rest;
        move = move.next ?? opening;
      }
      const round = move.score.get(at * STRIPS + (move.leaps ? 0 : stripAt(ahead)));
      if (round !== undefined && round > move.rounds - ROUNDS) return left;
    }
    return FORESIGHT;
  }
}

function stripAt(ahead: number): number {
  return Math.floor(ahead / STRIP) + STRIPS / 2;
}
