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

/** What each level from 6 to 10 is better at. */
interface Expertise {
  /** Chance, out of 10, of full attention for the next second; otherwise the fighter plays like the levels below. */
  readonly alert: number;
  /** Ticks by which the first movement and the first attack come earlier. */
  readonly leadTicks: number;
  /** The fighter changes between waiting and attacking when `waitingScore` is further from 0 than this. */
  readonly switchScore: number;
}
const EXPERTISE: readonly Expertise[] = [
  { alert: 4, leadTicks: 5, switchScore: 300 },
  { alert: 6, leadTicks: 10, switchScore: 250 },
  { alert: 7, leadTicks: 15, switchScore: 200 },
  { alert: 8.5, leadTicks: 20, switchScore: 150 },
  { alert: 10, leadTicks: 25, switchScore: 100 },
];
/**
 * In ticks: the time between two rolls of `alert`, the delay in noticing that the target is open to an attack, and how
 * far ahead the target's walk is predicted.
 */
const [ATTENTION_TICKS, NOTICE_TICKS, FORESIGHT_TICKS] = [30, 2, 3];

/** What to do against a target that repeats its attacks: attack now, or wait for a gap. */
type Plan = 'attack' | 'wait' | null;
/** Reach of an attack in pixels, and the ticks until the quickest attack and a throw hit. */
const [REACH, ATTACK_TICKS, THROW_TICKS] = [60, 5, 2];
/** Ticks until a move hits, assumed as long as the fighter has not used the move. */
const UNKNOWN_MOVE_TICKS = 25;
/** Ticks of waiting before the fighter dashes in, and how much each tick lowers `waitingScore`. */
const [MAX_WAIT_TICKS, WAIT_COST] = [45, 0.6];
/** Ticks before a hit at which the fighter reacts. In the air it reacts earlier: it can't guard before it lands. */
const [GUARD_LEAD_TICKS, AIR_LEAD_TICKS] = [5, 12];

/** Distance at which the fighter can hit before a slow attack does, and at which a shot is near. */
const CLOSE_DISTANCE = 110;
/** Beyond this distance the fighter runs through shots to get near the target. */
const APPROACH_DISTANCE = 130;
const { DASH_ENERGY } = GameConfig;
/** Energy needed to dash without a shot to avoid, and to get up quickly when the target repeats its attacks. */
const SPARE_ENERGY = 70;
/** Chance of a dash towards a target that shoots from far away. */
const DASH_AHEAD: Chances = [1, 1, 1, 1, 1];
/** Energy below which a guard may break. */
const MIN_GUARD_ENERGY = 30;
/** Pixels a tick. Faster movements are not walking, and are not predicted. */
const MAX_WALK_SPEED = 40;

/**
 * The computer opponent from level 6 on. It learns when the target's moves hit, attacks during moves that have missed
 * or take long, and runs through shots instead of guarding. When the target repeats its attacks, the next hit is
 * predicted: the fighter then attacks before that hit, or waits until it is over.
 */
export class FighterAIExpert extends FighterAILogic {
  private readonly expertise = EXPERTISE[Math.min(10, this.AILevel) - 6];
  protected override readonly leadTicks = this.expertise.leadTicks;
  /** In a team match the next opponent has other moves under the same labels. */
  private opponent: FighterMain | null = null;
  private memory = new MoveMemory();
  private habit = new Habit();
  /** When the fighter's own moves hit, for those that it has used. */
  private readonly ownMoves = new MoveMemory();
  private plan: Plan = null;
  /** Health won by waiting, minus health won by attacking. */
  private waitingScore = 0;
  /** Waiting has not paid off: the fighter attacks without looking for a gap. */
  private isBold = false;
  /** Health of both fighters on the last tick. */
  private hp = 0;
  private targetHp = 0;
  private waitedTicks = 0;
  /** Number of projectiles and attack animations of the other side. */
  private shots = 0;
  private openTicks = 0;
  private targetX = 0;
  private targetSpeed = 0;
  /** Ticks until the next roll of `alert`. */
  private ticksToRoll = 0;
  private isAlert = false;

  override render(): void {
    if (this.ticksToRoll-- === 0) {
      this.ticksToRoll = ATTENTION_TICKS;
      this.isAlert = fightWorld().random() * 10 < this.expertise.alert;
    }
    const movie = this._fighter.getMC();
    if (movie && FighterActionState.isAttacking(this._fighter.actionState)) this.ownMoves.watch(movie, false);
    super.render();
    const target = this._target;
    if (!(target instanceof FighterMain)) return;
    // The next hit is certain, so the fighter stays down to recover energy.
    if (this.habit.isKnown && this._fighter.energy < SPARE_ENERGY) this.dashJump = false;
    if (this.plan === 'attack') this.approachToAttack(target);
    else if (this.plan === 'wait') this.waitForGap(target);
    else if (this.isAlert || this.habit.isKnown) this.approachThroughShots(target);
  }

  /** Returns FREEZE for a target that is open to an attack, so that `aiTables` treats it like one in that state. */
  protected override stateOf(target: FighterMain): number {
    if (target !== this.opponent) this.meet(target);
    const walked = target.x - this.targetX;
    this.targetSpeed = Math.abs(walked) < MAX_WALK_SPEED ? walked : 0;
    this.targetX = target.x;
    const before = this.shots;
    this.shots = this.countShots();
    this.habit.watch(target, this._fighter.getTargets() ?? []);
    this.updateStrategy(target);
    this.plan = this.planAgainst(target);
    this.openTicks = this.isOpen(target, this.shots > before) ? this.openTicks + 1 : 0;
    if (this.plan === 'attack') return FighterActionState.FREEZE;
    return this.isAlert && this.openTicks > NOTICE_TICKS ? FighterActionState.FREEZE : target.actionState;
  }

  private meet(opponent: FighterMain): void {
    this.opponent = opponent;
    this.memory = new MoveMemory();
    this.habit = new Habit();
    this.waitingScore = 0;
    this.isBold = false;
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
    if (this.memory.isFarOff(movie) && this.distanceX(target) < CLOSE_DISTANCE) return true;
    const isBehind = (this._fighter.x - target.x) * target.direct < -20;
    return isBehind && !movie.getCurrentHitArea();
  }

  /** Checks the range at the place where the target will be when the hit lands. */
  protected override targetInRange(range: string): boolean {
    const body = this._target?.getBodyArea();
    if (!body || this._isConting || !this.isAlert) return super.targetInRange(range);
    const x = body.x + this.targetSpeed * FORESIGHT_TICKS;
    const ahead = new Rectangle(x, body.y, body.width, body.height);
    return this._fighter.getHitRange(range)?.intersects(ahead) ?? false;
  }

  /** Changes from waiting to attacking, or back, when the current choice costs too much health. */
  private updateStrategy(target: FighterMain): void {
    const { hp } = this._fighter;
    if (this.habit.isKnown) {
      const gain = Math.max(0, this.targetHp - target.hp) - Math.max(0, this.hp - hp);
      this.waitingScore += this.isBold ? -gain : gain;
      if (Math.abs(this.waitingScore) > this.expertise.switchScore) this.isBold = this.waitingScore < 0;
    }
    this.hp = hp;
    this.targetHp = target.hp;
  }

  private planAgainst(target: FighterMain): Plan {
    const { actionState, speed, x } = this._fighter;
    const isBusy = FighterActionState.isInMove(actionState) || FighterActionState.isHurting(actionState);
    if (isBusy || !this.habit.isKnown) return null;
    // No plan against a target that is stunned or ready to counter: the usual decisions are better.
    const { HURT_ACT_ING, HURT_ING } = FighterActionState;
    if (target.actionState === HURT_ING || target.actionState === HURT_ACT_ING) return null;
    const distance = this.distanceX(target);
    if (this.habit.shoots && distance > APPROACH_DISTANCE) return null;
    if (this.isBold) return 'attack';
    const needed = Math.max(0, distance - REACH) / (speed * 1.5) + ATTACK_TICKS;
    // A fighter that is nearly in reach attacks from where it stands.
    const attackX = distance < 1.5 * REACH ? x : target.x + (x < target.x ? -REACH : REACH);
    return this.habit.ticksLeft(attackX) > needed ? 'attack' : 'wait';
  }

  /** The plan to wait allows only `attackAIR`; the plan to attack allows `attack` and moves that hit first. */
  protected override canStart(id: Combo): boolean {
    if (!super.canStart(id)) return false;
    if (this._isConting && this.habit.isKnown && !this.isTargetStunned()) return this.hitsFirst(id);
    if (this.plan === null || id === 'attackAIR') return true;
    // The fighter turns to the target first, except among shots, where there is no time for it.
    if (this.isTurnedAway() && !this.habit.shoots) return false;
    return this.plan === 'attack' && (id === 'attack' || this.hitsFirst(id));
  }

  private isTargetStunned(): boolean {
    return this._target instanceof FighterMain && FighterActionState.isHurting(this._target.actionState);
  }

  private hitsFirst(id: Combo): boolean {
    const label = this._fighterAction?.[id];
    const needed = (label && this.ownMoves.ticksTo(label)) || UNKNOWN_MOVE_TICKS;
    return needed + 1 < this.habit.ticksLeft(this._fighter.x);
  }

  private approachToAttack(target: FighterMain): void {
    const { actionState, energy, x } = this._fighter;
    this.defense = false;
    // The target may have got behind the fighter.
    if (this.isTurnedAway()) {
      this.walkTo(target, 0);
      return;
    }
    this.catch1 = this.habit.ticksLeft(x) > THROW_TICKS;
    if (actionState === FighterActionState.DEFENCE_ING || this.distanceX(target) < REACH) return;
    this.walkTo(target, REACH);
    this.dash = this.distanceX(target) > 200 && energy > 2 * DASH_ENERGY;
  }

  /**
   * Stays as near to the target as is safe. Guards against hits that reach the fighter, or dashes through them if a
   * guard would fail.
   */
  private waitForGap(target: FighterMain): void {
    this.waitingScore -= WAIT_COST;
    const { actionState, energy, isInAir, x } = this._fighter;
    this.moveLeft = this.moveRight = this.jump = this.jumpDown = false;
    this.catch1 = this.catch2 = this.dash = this.defense = false;
    // Nothing to guard against yet: a dash now would only cost the energy for the next one.
    if (FighterActionState.isHurting(target.actionState)) return;
    const left = this.habit.ticksLeft(x);
    const hasWaitedEnough = ++this.waitedTicks > MAX_WAIT_TICKS && energy >= DASH_ENERGY;
    if (actionState === FighterActionState.DEFENCE_ING) {
      this.defense = left < AIR_LEAD_TICKS && !hasWaitedEnough;
      this.faceTo(target);
    } else if (hasWaitedEnough) this.dashThrough(target);
    else if (left > (isInAir ? AIR_LEAD_TICKS : GUARD_LEAD_TICKS)) this.stepNearer(target);
    else if (this.wouldGuardFail() && energy >= DASH_ENERGY) this.dashThrough(target);
    else this.defense = true;
  }

  private wouldGuardFail(): boolean {
    return this._fighter.isInAir || this.habit.breaksGuard || this._fighter.energy < MIN_GUARD_ENERGY;
  }

  private faceTo(target: FighterMain): void {
    if (this.isTurnedAway()) this.walkTo(target, 0);
  }

  private isTurnedAway(): boolean {
    const { direct, x } = this._fighter;
    return this._target !== null && direct !== (this._target.getx() > x ? 1 : -1);
  }

  private stepNearer(target: FighterMain): void {
    const { speed, x } = this._fighter;
    const next = x + (target.x > x ? 2 : -2) * speed;
    if (this.habit.ticksLeft(next) > 2 * GUARD_LEAD_TICKS) this.walkTo(target, REACH);
  }

  private dashThrough(target: FighterMain): void {
    this.walkTo(target, 0);
    this.dash = true;
    this.waitedTicks = 0;
  }

  /** Walks up to a target that shoots, and dashes through near shots: guarding would not bring the fighter closer. */
  private approachThroughShots(target: FighterMain): void {
    const movie = target.getMC();
    const { BISHA_ING, BISHA_SUPER_ING } = FighterActionState;
    const isShooting = this.shots > 0 || (movie !== null && this.memory.shoots(movie));
    if (!isShooting || this.distanceX(target) < APPROACH_DISTANCE) return;
    if (target.actionState === BISHA_ING || target.actionState === BISHA_SUPER_ING) return;
    const { energy, x } = this._fighter;
    const isShotNear = this._fighter.getTargets()?.some((sprite) => this.isFlyingAtMe(sprite)) ?? false;
    this.defense = isShotNear && energy < DASH_ENERGY;
    if (this.defense) return;
    this.moveRight = target.x > x;
    this.moveLeft = !this.moveRight;
    const isFar = this.distanceX(target) > 200;
    this.dash = isShotNear || (isFar && energy > SPARE_ENERGY && this.getAIResult(DASH_AHEAD));
  }

  private isFlyingAtMe(sprite: unknown): boolean {
    if (!(sprite instanceof FighterAttacker) && !(sprite instanceof Bullet && sprite.isAttacking()))
      return false;
    return this.distanceX(sprite) < CLOSE_DISTANCE && (sprite.x - this._fighter.x) * sprite.direct < 0;
  }
}
