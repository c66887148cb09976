import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import type { IGameSprite } from '../fighter/IGameSprite';

/** Once is chance, twice is a habit, unless he stops for so many ticks. */
const [TIMES, PAUSE] = [2, 12];
/**
 * Only what has struck in so many of the last rounds of it still counts. Whom he meets halfway stops him: one round
 * doesn't show how far he goes.
 */
const ROUNDS = 5;
/** So far ahead it can be foreseen, in ticks. */
const FORESIGHT = 45;
/** The ground before and behind him is remembered in strips; a body is wider than the point it stands on. */
const [STRIP, STRIPS, BODY] = [20, 1000, 20];

/** Whoever begins with the same blow again and again can be read like a score: what strikes when, and how far it goes. */
export class Habit {
  /** Something flies or runs ahead of him: nobody far off needs to fear it before it is there. */
  shoots = false;
  breaksGuard = false;
  private opening = '';
  private rounds = 0;
  private pause = 0;
  private isOn = false;
  /** Ticks since this round began, and how many the last whole one took. */
  private ticks = 0;
  private length = 0;
  /** Where he began, which way he looked, and how far a round takes him. */
  private x = 0;
  private direct = 1;
  private travel = 0;
  /** By tick and strip, the last round in which something struck there. */
  private readonly score = new Map<number, number>();

  get isKnown(): boolean {
    const isSeen = this.shoots || this.score.size > 0 || this.rounds > ROUNDS;
    return isSeen && this.rounds >= TIMES && this.pause < PAUSE;
  }

  /** Takes in one tick of a fighter and of all that is on his side. */
  watch(fighter: FighterMain, side: readonly IGameSprite[]): void {
    const wasOn = this.isOn;
    this.isOn = FighterActionState.isInMove(fighter.actionState);
    this.ticks++;
    if (this.isOn) {
      if (!wasOn) this.begin(fighter.getMC()?.currentFrameName ?? '');
      for (const sprite of side) this.listen(sprite);
      return;
    }
    const isHurt = FighterActionState.isHurting(fighter.actionState);
    if (wasOn && !isHurt) {
      this.length = this.ticks;
      this.travel = this.ahead(fighter.x);
    }
    this.pause = isHurt ? 0 : this.pause + 1;
    this.x = fighter.x;
    this.direct = fighter.direct;
  }

  private begin(label: string): void {
    if (label !== this.opening) {
      this.opening = label;
      this.rounds = this.length = this.travel = 0;
      this.shoots = this.breaksGuard = false;
      this.score.clear();
    }
    this.rounds++;
    this.ticks = this.pause = 0;
  }

  private listen(sprite: IGameSprite): void {
    const isWave = sprite instanceof FighterAttacker && sprite.getVecX() !== 0;
    this.shoots ||= isWave || sprite instanceof Bullet;
    // It strikes where it meets somebody, and that is never the same place.
    if (isWave) return;
    for (const hit of sprite.getCurrentHits() ?? []) {
      if (!hit.currentArea) continue;
      this.breaksGuard ||= hit instanceof HitVO && hit.isBreakDef;
      const { x, width } = hit.currentArea;
      const [one, other] = [this.ahead(x), this.ahead(x + width)];
      const last = stripAt(Math.max(one, other) + BODY);
      for (let strip = stripAt(Math.min(one, other) - BODY); strip <= last; strip++)
        this.score.set(this.ticks * STRIPS + strip, this.rounds);
    }
  }

  private ahead(x: number): number {
    return (x - this.x) * this.direct;
  }

  /** Ticks until something strikes here, if he goes on like this. */
  ticksLeft(x: number): number {
    let at = this.isOn ? this.ticks : 0;
    let ahead = this.ahead(x);
    for (let left = 0; left < FORESIGHT; left++, at++) {
      if (this.length > 0 && at >= this.length) {
        at = 0;
        ahead -= this.travel;
      }
      const round = this.score.get(at * STRIPS + stripAt(ahead));
      if (round !== undefined && round > this.rounds - ROUNDS) return left;
    }
    return FORESIGHT;
  }
}

function stripAt(ahead: number): number {
  return Math.floor(ahead / STRIP) + STRIPS / 2;
}
