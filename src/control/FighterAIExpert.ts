import { GameConfig } from '../content/GameConfig';
import { Rectangle } from '../engine/Rectangle';
import { Bullet } from '../fighter/Bullet';
import { FighterActionState } from '../fighter/FighterActionState';
import { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterMain } from '../fighter/FighterMain';
import { fightWorld } from '../fighter/FightWorld';
import type { Chances } from './aiTables';
import { type Combo, FighterAILogic } from './FighterAILogic';
import { Habit } from './Habit';
import { MoveMemory } from './MoveMemory';

/** What practice gives to each level from 6 to 10. */
interface Practice {
  /** In so many of ten moments he has his mind on the fight; else he does as the levels below. */
  readonly alert: number;
  /** So many ticks shorter is his first look at the other. */
  readonly hurry: number;
  /** So much health he loses by waiting, or by going in, before he tries the other. */
  readonly doubt: number;
}
const PRACTICE: readonly Practice[] = [
  { alert: 4, hurry: 5, doubt: 300 },
  { alert: 6, hurry: 10, doubt: 250 },
  { alert: 7, hurry: 15, doubt: 200 },
  { alert: 8.5, hurry: 20, doubt: 150 },
  { alert: 10, hurry: 25, doubt: 100 },
];
/** Ticks of a moment, of noticing that the other stands open, and of seeing ahead where he walks. */
const [MOMENT, NOTICE, FORESIGHT] = [30, 2, 3];

/** Against somebody who does the same again and again: in with a blow, or out of his. */
type Plan = 'strike' | 'wait' | null;
/** As far as an arm reaches, and the ticks that the quickest blow and a throw take. */
const [ARM, BLOW, THROW] = [60, 5, 2];
/** Ticks that a move may take until it strikes, before he has used it. */
const LONG_MOVE = 25;
/** Ticks after which waiting becomes dull; each of them weighs like so much lost health. */
const [PATIENCE, DULLNESS] = [45, 0.6];
/** Ticks before a blow at which a guard is up in time; whoever falls cannot raise one until he has landed. */
const [GUARD, LANDING] = [5, 12];

/** Near enough to strike first. */
const CLOSE = 110;
/** Nearer than this nobody needs to run through shots. */
const AT_HAND = 130;
const { DASH_ENERGY } = GameConfig;
/** With that much energy he also dashes when nothing flies at him. */
const FRESH = 70;
const DASH_AHEAD: Chances = [1, 1, 1, 1, 1];
/** Less than this is no breath for a guard. */
const BREATH = 30;
/** Whoever moves further in a tick does not walk. */
const FASTEST_WALK = 40;

/**
 * The computer opponent from level 6 on. He learns the other's moves from being attacked with them, strikes into those
 * that have missed or take long, and goes through shots instead of waiting behind his guard. The same blow again and
 * again surprises him no more.
 */
export class FighterAIExpert extends FighterAILogic {
  private readonly practice = PRACTICE[Math.min(10, this.AILevel) - 6];
  protected override readonly hurry = this.practice.hurry;
  private readonly memory = new MoveMemory();
  private readonly habit = new Habit();
  /** How soon his own moves strike, as far as he has used them. */
  private readonly practised = new MoveMemory();
  private plan: Plan = null;
  /** What waiting has won him, less what going in has. */
  private patience = 0;
  /** Waiting has not helped: he goes in whatever comes. */
  private isBold = false;
  private hp = 0;
  private targetHp = 0;
  private waited = 0;
  /** What the other side has in the air. */
  private shots = 0;
  private openTicks = 0;
  private targetX = 0;
  private targetSpeed = 0;
  private moment = 0;
  private isAlert = false;

  override render(): void {
    if (this.moment-- === 0) {
      this.moment = MOMENT;
      this.isAlert = fightWorld().random() * 10 < this.practice.alert;
    }
    const movie = this._fighter.getMC();
    if (movie && FighterActionState.isAttacking(this._fighter.actionState))
      this.practised.watch(movie, false);
    super.render();
    const target = this._target;
    if (!(target instanceof FighterMain)) return;
    // On the ground he gets his breath back, and the next blow is sure to come.
    if (this.habit.isKnown && this._fighter.energy < FRESH) this.dashJump = false;
    if (this.plan === 'strike') this.closeIn(target);
    else if (this.plan === 'wait') this.waitOut(target);
    else if (this.isAlert || this.habit.isKnown) this.braveShots(target);
  }

  /** Who stands open is seen like somebody at the end of his move. */
  protected override stateOf(target: FighterMain): number {
    const walked = target.x - this.targetX;
    this.targetSpeed = Math.abs(walked) < FASTEST_WALK ? walked : 0;
    this.targetX = target.x;
    const before = this.shots;
    this.shots = this.countShots();
    this.habit.watch(target, this._fighter.getTargets() ?? []);
    this.weigh(target);
    this.plan = this.planAgainst(target);
    this.openTicks = this.isOpen(target, this.shots > before) ? this.openTicks + 1 : 0;
    if (this.plan === 'strike') return FighterActionState.FREEZE;
    return this.isAlert && this.openTicks > NOTICE ? FighterActionState.FREEZE : target.actionState;
  }

  private countShots(): number {
    let shots = 0;
    for (const sprite of this._fighter.getTargets() ?? [])
      if (sprite instanceof Bullet || sprite instanceof FighterAttacker) shots++;
    return shots;
  }

  private isOpen(target: FighterMain, hasShot: boolean): boolean {
    const movie = target.getMC();
    if (!movie || !FighterActionState.isAttacking(target.actionState)) return false;
    this.memory.watch(movie, hasShot);
    if (this.memory.isSpent(movie)) return true;
    if (this.memory.isFarOff(movie) && this.distanceX(target) < CLOSE) return true;
    const isBehind = (this._fighter.x - target.x) * target.direct < -20;
    return isBehind && !movie.getCurrentHitArea();
  }

  /** A blow is aimed at where the other will be when it lands. */
  protected override targetInRange(range: string): boolean {
    const body = this._target?.getBodyArea();
    if (!body || this._isConting || !this.isAlert) return super.targetInRange(range);
    const x = body.x + this.targetSpeed * FORESIGHT;
    const ahead = new Rectangle(x, body.y, body.width, body.height);
    return this._fighter.getHitRange(range)?.intersects(ahead) ?? false;
  }

  /** Whoever loses by waiting goes in, and the other way round. */
  private weigh(target: FighterMain): void {
    const { hp } = this._fighter;
    if (this.habit.isKnown) {
      const gain = Math.max(0, this.targetHp - target.hp) - Math.max(0, this.hp - hp);
      this.patience += this.isBold ? -gain : gain;
      if (Math.abs(this.patience) > this.practice.doubt) this.isBold = this.patience < 0;
    }
    this.hp = hp;
    this.targetHp = target.hp;
  }

  private planAgainst(target: FighterMain): Plan {
    const { actionState, speed, x } = this._fighter;
    const isBusy = FighterActionState.isInMove(actionState) || FighterActionState.isHurting(actionState);
    if (isBusy || !this.habit.isKnown) return null;
    // Whoever stands ready to answer a blow is left alone.
    const { HURT_ACT_ING, HURT_ING } = FighterActionState;
    if (target.actionState === HURT_ING || target.actionState === HURT_ACT_ING) return null;
    const distance = this.distanceX(target);
    if (this.habit.shoots && distance > AT_HAND) return null;
    if (this.isBold) return 'strike';
    const needed = Math.max(0, distance - ARM) / (speed * 1.5) + BLOW;
    // Who is nearly there need not come any closer.
    const spot = distance < 1.5 * ARM ? x : target.x + (x < target.x ? -ARM : ARM);
    return this.habit.ticksLeft(spot) > needed ? 'strike' : 'wait';
  }

  /** While he waits nothing tempts him, except a blow on his way down. He begins nothing long if he is struck first. */
  protected override isSlotOpen(id: Combo): boolean {
    if (!super.isSlotOpen(id)) return false;
    if (this._isConting && this.habit.isKnown && !this.isTargetReeling()) return this.comesFirst(id);
    if (this.plan === null || id === 'attackAIR') return true;
    // Among shots there is no time to turn around first.
    if (this.showsBack() && !this.habit.shoots) return false;
    return this.plan === 'strike' && (id === 'attack' || this.comesFirst(id));
  }

  private isTargetReeling(): boolean {
    return this._target instanceof FighterMain && FighterActionState.isHurting(this._target.actionState);
  }

  private comesFirst(id: Combo): boolean {
    const label = this._fighterAction?.[id];
    const needed = (label && this.practised.ticksTo(label)) || LONG_MOVE;
    return needed + 1 < this.habit.ticksLeft(this._fighter.x);
  }

  private closeIn(target: FighterMain): void {
    const { actionState, energy, x } = this._fighter;
    this.defense = false;
    // The other may have got behind him.
    if (this.showsBack()) {
      this.walkTo(target, 0);
      return;
    }
    this.catch1 = this.habit.ticksLeft(x) > THROW;
    if (actionState === FighterActionState.DEFENCE_ING || this.distanceX(target) < ARM) return;
    this.walkTo(target, ARM);
    this.dash = this.distanceX(target) > 200 && energy > 2 * DASH_ENERGY;
  }

  /** As near as he can get unhurt. What reaches him is guarded, or dashed through where a guard would not hold. */
  private waitOut(target: FighterMain): void {
    this.patience -= DULLNESS;
    const { actionState, energy, isInAir, x } = this._fighter;
    this.moveLeft = this.moveRight = this.jump = this.jumpDown = false;
    this.catch1 = this.catch2 = this.dash = this.defense = false;
    const left = this.habit.ticksLeft(x);
    const isFedUp = ++this.waited > PATIENCE && energy >= DASH_ENERGY;
    if (actionState === FighterActionState.DEFENCE_ING) {
      this.defense = left < LANDING && !isFedUp;
      this.faceTo(target);
    } else if (isFedUp) this.dashThrough(target);
    else if (left > (isInAir ? LANDING : GUARD)) this.stepNearer(target);
    else if (this.wouldGuardFail() && energy >= DASH_ENERGY) this.dashThrough(target);
    else this.defense = true;
  }

  private wouldGuardFail(): boolean {
    return this._fighter.isInAir || this.habit.breaksGuard || this._fighter.energy < BREATH;
  }

  private faceTo(target: FighterMain): void {
    if (this.showsBack()) this.walkTo(target, 0);
  }

  private showsBack(): boolean {
    const { direct, x } = this._fighter;
    return this._target !== null && direct !== (this._target.getx() > x ? 1 : -1);
  }

  private stepNearer(target: FighterMain): void {
    const { speed, x } = this._fighter;
    const next = x + (target.x > x ? 2 : -2) * speed;
    if (this.habit.ticksLeft(next) > 2 * GUARD) this.walkTo(target, ARM);
  }

  private dashThrough(target: FighterMain): void {
    this.walkTo(target, 0);
    this.dash = true;
    this.waited = 0;
  }

  /** Nobody gets near a shooter behind a guard: he walks up, and dashes through what reaches him. */
  private braveShots(target: FighterMain): void {
    const movie = target.getMC();
    const { BISHA_ING, BISHA_SUPER_ING } = FighterActionState;
    const isShooting = this.shots > 0 || (movie !== null && this.memory.shoots(movie));
    if (!isShooting || this.distanceX(target) < AT_HAND) return;
    if (target.actionState === BISHA_ING || target.actionState === BISHA_SUPER_ING) return;
    const { energy, x } = this._fighter;
    const isShotNear = this._fighter.getTargets()?.some((sprite) => this.isFlyingAtMe(sprite)) ?? false;
    this.defense = isShotNear && energy < DASH_ENERGY;
    if (this.defense) return;
    this.moveRight = target.x > x;
    this.moveLeft = !this.moveRight;
    const isFar = this.distanceX(target) > 200;
    this.dash = isShotNear || (isFar && energy > FRESH && this.getAIResult(DASH_AHEAD));
  }

  private isFlyingAtMe(sprite: unknown): boolean {
    if (!(sprite instanceof FighterAttacker) && !(sprite instanceof Bullet && sprite.isAttacking()))
      return false;
    return this.distanceX(sprite) < CLOSE && (sprite.x - this._fighter.x) * sprite.direct < 0;
  }
}
