import { GameConfig } from '../content/GameConfig';
import type { FighterAttackerCtrler } from '../fighter/FighterAttackerCtrler';
import type { FighterCtrler } from '../fighter/FighterCtrler';
import { FighterEffectCtrl } from '../fighter/FighterEffectCtrl';
import { FighterEvent } from '../fighter/FighterEvent';
import { FighterHitModel } from '../fighter/FighterHitModel';
import type { FighterMain } from '../fighter/FighterMain';
import type { FighterMcCtrler } from '../fighter/FighterMcCtrler';
import { fightWorld } from '../fighter/FightWorld';
import type { IGameSprite } from '../fighter/IGameSprite';
import { isFighter } from '../fighter/isFighter';
import { LooseCtrler } from '../fighter/LooseCtrler';
import type { AssistScriptOps, AttackerParams, FireParams, HitDefinition } from '../fighter/script/ScriptOps';
import { spawnChild } from '../fighter/spawnChild';
import type { MivraClip } from '../foundation/MivraClip';
import type { Assister } from './Assister';

/** What the scripts of an assist can call. */
export class AssisiterCtrler extends LooseCtrler implements AssistScriptOps {
  readonly hitModel: FighterHitModel;
  readonly effect: FighterEffectCtrl;

  constructor(private readonly _assister: Assister) {
    super(_assister);
    this.hitModel = new FighterHitModel(_assister);
    this.effect = new FighterEffectCtrl(_assister);
  }

  destory(): void {
    this.effect.destory();
    this.hitModel.destory();
  }

  getTarget(): IGameSprite | null {
    return this._assister.getCurrentTarget();
  }
  getOwner(): FighterMain | null {
    return this._assister.getOwner();
  }
  get owner_mc_ctrler(): FighterMcCtrler | null {
    return this.getOwner()?.getCtrler()?.getMcCtrl() ?? null;
  }
  get owner_fighter_ctrler(): FighterCtrler | null {
    return this.getOwner()?.getCtrler() ?? null;
  }

  setApplyG(on: boolean): void {
    this._assister.isApplyG = on;
  }

  /** Removes the assist, by default in a puff of smoke. */
  finish(puff = true): void {
    if (puff) fightWorld().effects.assisterEffect(this._assister);
    this._assister.removeSelf();
    this._assister.gotoAndStop(1);
  }

  defineAction(id: string, definition: HitDefinition): void {
    this.hitModel.addHitVO(id, definition);
  }

  moveToTarget(dx: number | null = null, dy: number | null = null, face = true): void {
    this._assister.moveToTarget(dx, dy);
    if (face) this.setDirectToTarget();
  }

  setDirectToTarget(): void {
    const target = this.getTarget();
    if (target) this._assister.direct = this._assister.x < target.getx() ? 1 : -1;
  }

  damping(dx = 0, dy = 0): void {
    this._assister.setDamping(dx, dy, GameConfig.SPEED_PLUS_DEFAULT);
  }

  justHit(hitId: string, label: string | null = null, withGuard = false): boolean {
    const hit = this.isJustHit(hitId, withGuard);
    if (hit && label !== null) this.gotoAndPlay(label);
    return hit;
  }

  isJustHit(hitId: string, withGuard = false): boolean {
    const target = this.getTarget();
    return isFighter(target) && target.suffersFrom(hitId, withGuard);
  }

  /** Fires a child of the movie as a projectile, with the hit of exactly the same name. */
  fire(childName: string, params: FireParams | null = null): MivraClip | null {
    return this.spawn(FighterEvent.FIRE_BULLET, childName, params, (name) => this.hitModel.getHitVO(name));
  }
  addAttacker(childName: string, params: AttackerParams | null = null): MivraClip | null {
    return this.spawn(FighterEvent.ADD_ATTACKER, childName, params, (name) =>
      this.hitModel.getHitVOByDisplayName(name),
    );
  }
  private spawn(
    type: string,
    childName: string,
    params: FireParams | AttackerParams | null,
    findHit: (name: string) => ReturnType<FighterHitModel['getHitVO']>,
  ): MivraClip | null {
    const clip = this._assister.mc;
    return clip && spawnChild(this._assister, clip, type, childName, params, findHit);
  }

  getAttacker(childName: string, side: number, hashCode = -1): FighterAttackerCtrler | null {
    return fightWorld().getAttacker(childName, side, hashCode)?.getCtrler() ?? null;
  }
}
