import type { MivraClip } from '../foundation/MivraClip';
import { FighterActionState } from './FighterActionState';
import type { FighterAttacker } from './FighterAttacker';
import type { FighterCtrler } from './FighterCtrler';
import type { FighterEffectCtrl } from './FighterEffectCtrl';
import { FighterEvent } from './FighterEvent';
import type { FighterMcCtrler } from './FighterMcCtrler';
import { isFighter } from './isFighter';
import { LooseCtrler } from './LooseCtrler';
import type { AttackerScriptOps, FireParams } from './script/ScriptOps';
import { spawnChild } from './spawnChild';

/** Whether an owner in this state can be sent to another move: not when hurt, transforming or posing. */
const canFollow = (state: number) =>
  state <= FighterActionState.FREEZE && !FighterActionState.isHurting(state);

/** What the scripts of an attack animation can call. */
export class FighterAttackerCtrler extends LooseCtrler implements AttackerScriptOps {
  effect!: FighterEffectCtrl;
  private readonly checks: (() => void)[] = [];

  constructor(private readonly attacker: FighterAttacker) {
    super(attacker);
  }

  /** Current frame of the clip, counted from 0; -1 once the clip is gone. */
  get frame(): number {
    return this.attacker.mc?.getCurrFrame() ?? -1;
  }

  /** The owner's controller; null for an assist and for a fighter who has left the match. */
  get owner_fighter_ctrler(): FighterCtrler | null {
    const owner = this.attacker.getOwner();
    return isFighter(owner) ? owner.getCtrler() : null;
  }
  get owner_mc_ctrler(): FighterMcCtrler | null {
    return this.owner_fighter_ctrler?.getMcCtrl() ?? null;
  }

  /** Plays a label of the owner. If the move that spawned the animation is over, the label starts as a new move. */
  sendOwner(label: string): void {
    const owner = this.attacker.getOwner();
    const moves = this.owner_mc_ctrler;
    if (!isFighter(owner) || !owner.isAlive || !moves) return;
    if (this.attacker.isSpawnOf(owner, moves.moveSerial)) {
      moves.gotoAndPlay(label);
    } else if (canFollow(owner.actionState)) {
      moves.doAction(label);
      owner.stroke = this.attacker.stroke;
      owner.actionState = FighterActionState.SKILL_ING;
    }
  }

  /** Slows the animation down half as much as the same numbers slow a fighter. */
  damping(dx = 0, dy = 0): void {
    this.attacker.setDamping(dx, dy, 0.5);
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
  /** Draws the animation behind all other sprites. */
  toBack(): void {
    const clip = this.attacker.mc;
    if (clip?.parent) clip.parent.setChildIndex(clip, 0);
  }
  /** Runs `check` in every frame until the animation is removed. */
  onEachFrame(check: () => void): void {
    this.checks.push(check);
  }

  /** Fires a projectile that belongs to the animation: its hits bring no qi, and it stays when the fighter leaves. */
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

  override render(): void {
    for (const check of this.checks) check();
    super.render();
  }

  // Nothing calls this yet.

  get _attacker_mc(): MivraClip {
    return this.attacker.mc as MivraClip;
  }
}
