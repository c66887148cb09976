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
}
const PRACTICE: readonly Practice[] = [
  { alert: 4, hurry: 5 },
  { alert: 6, hurry: 10 },
  { alert: 7, hurry: 15 },
  { alert: 8.5, hurry: 20 },
  { alert: 10, hurry: 25 },
];
/** Ticks of a moment, of noticing that the other stands open, and of seeing ahead where he walks. */
const [MOMENT, NOTICE, FORESIGHT] = [30, 2, 3];

/** Against somebody who does the same again and again: in with a blow, or out of his. */
type Plan = 'strike' | 'wait' | null;
/** As far as an arm reaches, and the ticks that the quickest blow takes. */
const [ARM, BLOW] = [60, 5];
/** Ticks that any other move may take until it strikes. */
const LONG_MOVE = 25;
/** Ticks after which waiting becomes dull. */
const PATIENCE = 45;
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
  private plan: Plan = null;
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
    super.render();
    const target = this._target;
    if (!(target instanceof FighterMain)) return;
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

  private planAgainst(target: FighterMain): Plan {
    const { actionState, speed, x } = this._fighter;
    const isBusy = FighterActionState.isInMove(actionState) || FighterActionState.isHurting(actionState);
    if (isBusy || !this.habit.isKnown || target.actionState === FighterActionState.HURT_ING) return null;
    const distance = this.distanceX(target);
    if (this.habit.shoots && distance > AT_HAND) return null;
    const needed = Math.max(0, distance - ARM) / (speed * 1.5) + BLOW;
    // Who is nearly there need not come any closer.
    const spot = distance < 1.5 * ARM ? x : target.x + (x < target.x ? -ARM : ARM);
    return this.habit.ticksLeft(spot) > needed ? 'strike' : 'wait';
  }

  /** While he waits nothing tempts him, except a blow on his way down. He begins nothing long if he is struck first. */
  protected override isSlotOpen(id: Combo): boolean {
    if (!super.isSlotOpen(id)) return false;
    if (this.plan === null || id === 'attackAIR') return true;
    return this.plan === 'strike' && (id === 'attack' || this.habit.ticksLeft(this._fighter.x) >= LONG_MOVE);
  }

  private closeIn(target: FighterMain): void {
    const { actionState, energy } = this._fighter;
    this.defense = false;
    if (actionState === FighterActionState.DEFENCE_ING || this.distanceX(target) < ARM) return;
    this.walkTo(target, ARM);
    this.dash = this.distanceX(target) > 200 && energy > 2 * DASH_ENERGY;
  }

  /** As near as he can get unhurt. What reaches him is guarded, or dashed through where a guard would not hold. */
  private waitOut(target: FighterMain): void {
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
    const { direct, x } = this._fighter;
    if (direct !== (target.x > x ? 1 : -1)) this.walkTo(target, 0);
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
    const isWave = sprite instanceof FighterAttacker && sprite.getVecX() !== 0;
    if (!isWave && !(sprite instanceof Bullet && sprite.isAttacking())) return false;
    return this.distanceX(sprite) < CLOSE && (sprite.x - this._fighter.x) * sprite.direct < 0;
  }
}
