import { GameConfig } from '../content/GameConfig';
import { HitType } from '../content/HitType';
import { Rectangle } from '../engine/Rectangle';
import { placeOnStage } from './boxes';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';

/** Hit box of the burst, relative to the fighter. */
const BURST_BOX = new Rectangle(-100, -200, 200, 210);
const BURST_TICKS = 10;
/** When this many of the `BURST_TICKS` are left, the fighter can act again. The burst hits from the next tick on. */
const BURST_ACTIVE_TICKS = 8;

/** The two escapes from a combo: a burst and a substitution. The fighter can't be hit until they are over. */
export class Escape {
  private burst: HitVO | null = null;
  private burstTicks = 0;
  private replaceTicks = 0;

  constructor(private readonly fighter: FighterMain) {}

  get isRunning(): boolean {
    return this.burstTicks > 0 || this.replaceTicks > 0;
  }

  /** The hit of the burst while it is active. */
  get hits(): HitVO[] | null {
    return this.burst && this.burstTicks < BURST_ACTIVE_TICKS ? [this.burst] : null;
  }

  /** Escapes with a burst that knocks away all opponents nearby. */
  explode(): void {
    const { fighter } = this;
    const { x, y, direct } = fighter;
    fighter.getEffectCtrl().energyExplode();
    const { ESCAPE_BURST_POWER: power, ESCAPE_BURST_SPEED: speed } = GameConfig;
    this.burst = new HitVO({ power, hitx: speed * direct, hitType: HitType.MAGIC_HEAVY, hurtType: 1 });
    this.burst.currentArea = placeOnStage(BURST_BOX, x, y, direct, new Rectangle());
    this.burstTicks = BURST_TICKS;
    fighter.isAllowBeHit = false;
  }

  /** Escapes to a place further ahead. `arrive` steps the fighter once there. */
  replace(arrive: () => void): void {
    const { fighter } = this;
    fighter.getEffectCtrl().replaceSkill();
    fighter.move(GameConfig.ESCAPE_DISTANCE * fighter.direct, 0);
    fighter.idle();
    fighter.isAllowBeHit = false;
    arrive();
    fighter.getCtrler().setDirectToTarget();
    this.replaceTicks = GameConfig.ESCAPE_GAP_FRAME;
  }

  renderAnimate(): void {
    if (this.burstTicks > 0) this.renderBurst();
    if (this.replaceTicks > 0) this.fighter.isAllowBeHit = --this.replaceTicks === 0;
  }

  private renderBurst(): void {
    if (--this.burstTicks === BURST_ACTIVE_TICKS) this.fighter.idle();
    this.fighter.isAllowBeHit = this.burstTicks === 0;
    if (this.burstTicks === 0) this.burst = null;
  }
}
