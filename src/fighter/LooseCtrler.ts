import type { LooseSprite } from './LooseSprite';

/** What the scripts of attack animations and of assists do alike. */
export abstract class LooseCtrler {
  hitTargetChecker: string | null = null;
  hitTargetAction: string | null = null;
  private touchesFloor = false;
  private landingLabel: string | null = null;

  constructor(private readonly sprite: LooseSprite) {}

  /** It waits for the ground or for contact. */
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
  /** Played once, at the next landing; null calls it off. */
  setTouchFloor(label: string | null): void {
    this.landingLabel = label;
  }
  /** Played once, when the named box meets an opponent. */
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
    // The label may show the box again, or arm it anew.
    this.hitTargetChecker = this.hitTargetAction = null;
    this.gotoAndPlay(label);
  }
}
