import type { LooseSprite } from './LooseSprite';

/** Script calls that attack animations and assists share. */
export abstract class LooseCtrler {
  hitTargetChecker: string | null = null;
  hitTargetAction: string | null = null;
  private touchesFloor = false;
  private landingLabel: string | null = null;

  constructor(private readonly sprite: LooseSprite) {}

  /** True while a label waits for a landing or for contact with an opponent. */
  get isWaiting(): boolean {
    return this.landingLabel !== null || this.hitTargetChecker !== null;
  }

  endAct(): void {
    this.sprite.isAttacking = false;
  }
  move(vx = 0, vy = 0): void {
    this.sprite.setVelocity(vx * this.sprite.direct, vy);
  }
  stop(): void {
    this.sprite.stop();
  }
  gotoAndPlay(frame: string | number): void {
    this.sprite.gotoAndPlay(frame);
  }
  gotoAndStop(frame: string | number): void {
    this.sprite.gotoAndStop(frame);
  }
  /** Plays the label once, at the next landing; null cancels it. */
  setTouchFloor(label: string | null): void {
    this.landingLabel = label;
  }
  /** Plays the label once, when the named check box touches an opponent. */
  setHitTarget(checker: string, label: string): void {
    this.hitTargetChecker = checker;
    this.hitTargetAction = label;
  }
  removeSelf(): void {
    this.sprite.removeSelf();
  }

  render(): void {
    this.renderCheckTargetHit();
    if (this.sprite.isInAir) {
      this.touchesFloor = false;
    } else if (!this.touchesFloor) {
      this.touchesFloor = true;
      const label = this.landingLabel;
      this.landingLabel = null;
      if (label !== null) this.gotoAndPlay(label);
    }
  }

  renderCheckTargetHit(): void {
    const label = this.hitTargetAction;
    if (this.hitTargetChecker === null || label === null) return;
    const box = this.sprite.getHitCheckRect(this.hitTargetChecker);
    if (!box || !this.sprite.getTargets()?.some((target) => target.getBodyArea()?.intersects(box))) return;
    // Cleared before the jump, because the label's scripts may set a new check.
    this.hitTargetChecker = this.hitTargetAction = null;
    this.gotoAndPlay(label);
  }
}
