import type { MivraClip } from '../foundation/MivraClip';
import type { FighterAttacker } from './FighterAttacker';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import { FighterEvent } from './FighterEvent';
import { FighterMain } from './FighterMain';
import type { FighterMcCtrler } from './FighterMcCtrler';
import type { AttackerScriptOps, FireParams } from './script/ScriptOps';
import { spawnChild } from './spawnChild';

/** An attack animation as its own scripts see it. */
export class FighterAttackerCtrler implements AttackerScriptOps {
  effect!: FighterEffectCtrl;
  hitTargetChecker: string | null = null;
  hitTargetAction: string | null = null;
  private touchesFloor = false;
  private landingLabel: string | null = null;
  private readonly checks: (() => void)[] = [];

  constructor(private readonly attacker: FighterAttacker) {}

  get _attacker_mc(): MivraClip {
    return this.attacker.mc as MivraClip;
  }

  /** The owner's moves; an assist has none. */
  get owner_mc_ctrler(): FighterMcCtrler | null {
    const owner = this.attacker.getOwner();
    return owner instanceof FighterMain ? (owner.getCtrler()?.getMcCtrl() ?? null) : null;
  }

  get owner_fighter_ctrler(): ReturnType<FighterMain['getCtrler']> | null {
    const owner = this.attacker.getOwner();
    return owner instanceof FighterMain ? owner.getCtrler() : null;
  }

  /** It waits for the ground or for contact. */
  get isWaiting(): boolean {
    return this.landingLabel !== null || this.hitTargetChecker !== null;
  }

  endAct(): void {
    this.attacker.isAttacking = false;
  }
  move(vx = 0, vy = 0): void {
    this.attacker.setVelocity(vx * this.attacker.direct, vy);
  }
  damping(dx = 0, dy = 0): void {
    this.attacker.setDamping(dx, dy, 0.5);
  }
  stop(): void {
    this.attacker.stop();
  }
  gotoAndPlay(label: string): void {
    this.attacker.gotoAndPlay(label);
  }
  gotoAndStop(label: string): void {
    this.attacker.gotoAndStop(label);
  }
  /** Played once, at the next landing; null calls it off. */
  setTouchFloor(label: string | null): void {
    this.landingLabel = label;
  }
  setHitTarget(checker: string, label: string): void {
    this.hitTargetChecker = checker;
    this.hitTargetAction = label;
  }
  justHit(hitId: string): boolean {
    return this.attacker.getOwner()?.justHit(hitId) ?? false;
  }
  setCrossMap(on: boolean): void {
    this.attacker.isAllowCrossX = this.attacker.isAllowCrossBottom = on;
  }
  moveToTarget(dx: number | null = null, dy: number | null = null): void {
    this.attacker.moveToTarget(dx, dy);
  }
  stopFollowTarget(): void {
    this.attacker.stopFollowTarget();
  }
  removeSelf(): void {
    this.attacker.removeSelf();
  }
  /** Behind everybody on the stage. */
  toBack(): void {
    const clip = this.attacker.mc;
    if (clip?.parent) clip.parent.setChildIndex(clip, 0);
  }
  /** Where its clip stands, counted from 0; -1 once it is gone. */
  get frame(): number {
    return this.attacker.mc?.getCurrFrame() ?? -1;
  }
  /** Runs on every frame until the animation is gone. */
  onEachFrame(check: () => void): void {
    this.checks.push(check);
  }

  fire(childName: string, params: FireParams | null = null): void {
    const clip = this.attacker.mc;
    const model = this.attacker.getHitModel();
    if (!clip || !model) return;
    spawnChild(this.attacker, clip, FighterEvent.FIRE_BULLET, childName, params, (name) => {
      const hit = model.getHitVOByDisplayName(name)?.clone() ?? null;
      if (hit) hit.owner = this.attacker;
      return hit;
    });
  }

  render(): void {
    for (const check of this.checks) check();
    this.renderCheckTargetHit();
    if (this.attacker.isInAir) {
      this.touchesFloor = false;
    } else if (!this.touchesFloor) {
      this.touchesFloor = true;
      const label = this.landingLabel;
      this.landingLabel = null;
      if (label !== null) this.gotoAndPlay(label);
    }
  }

  renderCheckTargetHit(): void {
    if (this.hitTargetChecker === null || this.hitTargetAction === null) return;
    const box = this.attacker.getHitCheckRect(this.hitTargetChecker);
    if (!box) return;
    for (const target of this.attacker.getTargets() ?? []) {
      if (target.getBodyArea()?.intersects(box)) this.gotoAndPlay(this.hitTargetAction);
    }
  }
}
