import { GameConfig } from '../content/GameConfig';
import type { AttackOwner } from '../fighter/AttackOwner';
import type { FighterEffectCtrl } from '../fighter/FighterEffectCtrl';
import type { FighterHitModel } from '../fighter/FighterHitModel';
import type { FighterMain } from '../fighter/FighterMain';
import type { HitVO } from '../fighter/HitVO';
import { LooseSprite } from '../fighter/LooseSprite';
import type { Stroke } from '../fighter/Stroke';
import { frameScripts } from '../fighter/script/runner';
import type { MivraClip } from '../foundation/MivraClip';
import { DataGuide, GUIDE_TYPE } from '../progress/DataGuide';
import { AssisiterCtrler } from './AssisiterCtrler';
import type { AssistTable } from './AssistTable';
import { ASSIST_LANGUAGE, type AssistScript } from './language';

/** An assist: it comes in for one short attack. It has no body, so nothing can hit it or choose it as a target. */
export class Assister extends LooseSprite implements AttackOwner {
  onRemove: ((assist: Assister) => void) | null = null;
  stroke: Stroke | null = null;

  private _owner: FighterMain | null = null;
  private readonly _ctrler: AssisiterCtrler;
  private summons = 0;

  constructor(
    clip: MivraClip,
    readonly table: AssistTable,
  ) {
    super(clip);
    this.isAlive = false;
    this._ctrler = new AssisiterCtrler(this);
    for (const { id, ...definition } of table.hits) this._ctrler.defineAction(id, definition);
    const script: AssistScript = { assist: this._ctrler, self: this, clips: table.clips ?? {} };
    clip.addFrameScript(this, frameScripts(ASSIST_LANGUAGE, script, [table.frames]));
  }

  getOwner(): FighterMain | null {
    return this._owner;
  }
  setOwner(owner: FighterMain): void {
    this._owner = owner;
  }
  getCtrler(): AssisiterCtrler {
    return this._ctrler;
  }

  getOwnerFighter(): FighterMain | null {
    return this._owner;
  }
  getHitModel(): FighterHitModel | null {
    return this._ctrler.hitModel;
  }
  getEffectCtrl(): FighterEffectCtrl {
    return this._ctrler.effect;
  }
  justHit(hitId: string): boolean {
    return this._ctrler.isJustHit(hitId);
  }
  get moveSerial(): number {
    return this.summons;
  }

  goFight(): void {
    DataGuide.hitEvent(GUIDE_TYPE.ASSIST);
    this.summons++;
    this.stroke = { isSuper: false, move: '' };
    this.gotoAndPlay(2);
    this.isAttacking = true;
  }

  removeSelf(): void {
    // Stops a rush that has missed: its speed and its trail would still be there at the next call.
    this.setVelocity();
    this._ctrler.effect.endShadow();
    this.isAttacking = false;
    this.isAlive = false;
    this.onRemove?.(this);
  }

  override render(): void {
    super.render();
    if (!this._destoryed) this._ctrler.render();
  }

  /** Removes the assist on the last frame, in a puff of smoke. */
  protected override afterStep(clip: MivraClip): void {
    if (clip.getCurrFrame() === clip.totalFrame - 1) this._ctrler.finish(true);
  }
  protected override findHit(childName: string): HitVO | null {
    return this._ctrler.hitModel.getHitVO(childName);
  }
  protected override get qiRate(): number {
    return GameConfig.QI_ADD_HIT_ASSISTER_RATE;
  }

  /** Destroys the assist at the end of the match. With `full` false it only leaves the stage, for the next call. */
  override destory(full = true): void {
    if (!full) return;
    this._ctrler.destory();
    this._owner = null;
    super.destory();
  }
}
