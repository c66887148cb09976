import { HitType } from '../content/HitType';
import { Rectangle } from '../engine/Rectangle';
import { placeOnStage } from './boxes';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';

/** The burst reaches this far around its fighter. */
const BURST_BOX = new Rectangle(-100, -200, 200, 210);
const BURST_TICKS = 10;
/** With so many left he is free again, and it strikes. */
const BURST_OPENS = 8;
/** How far a substitution takes him, and for how many ticks nothing touches him then. */
const [REPLACE_WAY, REPLACE_TICKS] = [250, 30];

/** A fighter's two ways out of a combo. Whatever his moves say: nothing touches him until he is out. */
export class Escape {
  private burst: HitVO | null = null;
  private burstTicks = 0;
  private replaceTicks = 0;

  constructor(private readonly fighter: FighterMain) {}

  get isRunning(): boolean {
    return this.burstTicks > 0 || this.replaceTicks > 0;
  }

  /** What he strikes with, once the burst has opened. */
  get hits(): HitVO[] | null {
    return this.burst && this.burstTicks < BURST_OPENS ? [this.burst] : null;
  }

  /** With a burst that throws everybody near away. */
  explode(): void {
    const { fighter } = this;
    const { x, y, direct } = fighter;
    fighter.getEffectCtrl().energyExplode();
    this.burst = new HitVO({ power: 50, hitx: 15 * direct, hitType: HitType.MAGIC_HEAVY, hurtType: 1 });
    this.burst.currentArea = placeOnStage(BURST_BOX, x, y, direct, new Rectangle());
    this.burstTicks = BURST_TICKS;
    fighter.isAllowBeHit = false;
  }

  /** By being somewhere else: `arrive` takes him through his first moment there. */
  replace(arrive: () => void): void {
    const { fighter } = this;
    fighter.getEffectCtrl().replaceSkill();
    fighter.move(REPLACE_WAY * fighter.direct, 0);
    fighter.idle();
    fighter.isAllowBeHit = false;
    arrive();
    fighter.getCtrler().setDirectToTarget();
    this.replaceTicks = REPLACE_TICKS;
  }

  renderAnimate(): void {
    if (this.burstTicks > 0) this.renderBurst();
    if (this.replaceTicks > 0) this.fighter.isAllowBeHit = --this.replaceTicks === 0;
  }

  private renderBurst(): void {
    if (--this.burstTicks === BURST_OPENS) this.fighter.idle();
    this.fighter.isAllowBeHit = this.burstTicks === 0;
    if (this.burstTicks === 0) this.burst = null;
  }
}
