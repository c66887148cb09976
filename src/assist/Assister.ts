import type { Rectangle } from '../engine/Rectangle';
import { GameConfig } from '../fight/GameConfig';
import type { AttackOwner } from '../fighter/AttackOwner';
import { boxOf, placeOnStage, RectanglePool } from '../fighter/boxes';
import type { FighterEffectCtrl } from '../fighter/FighterEffectCtrl';
import type { FighterHitModel } from '../fighter/FighterHitModel';
import type { FighterMain } from '../fighter/FighterMain';
import { fightWorld } from '../fighter/FightWorld';
import type { HitVO } from '../fighter/HitVO';
import { collectHits, scanHits } from '../fighter/hitScan';
import { type AreaEntry, McAreaCacher } from '../fighter/McAreaCacher';
import { frameScripts } from '../fighter/script/runner';
import { BaseGameSprite } from '../foundation/BaseGameSprite';
import type { IGameSprite } from '../foundation/IGameSprite';
import type { MivraClip } from '../foundation/MivraClip';
import { DataGuide, GUIDE_TYPE } from '../progress/DataGuide';
import { AssisiterCtrler } from './AssisiterCtrler';
import type { AssistTable } from './AssistTable';
import { ASSIST_LANGUAGE, type AssistScript } from './language';

/** A friend who comes in for one short attack. He has no body: nothing can touch him, and nobody aims at him. */
export class Assister extends BaseGameSprite implements AttackOwner {
  onRemove: ((assist: Assister) => void) | null = null;
  isAttacking = false;

  private _owner: FighterMain | null = null;
  private _isRenderMainAnimate = true;
  private readonly _ctrler: AssisiterCtrler;
  private readonly _hitAreaCache = new McAreaCacher<readonly AreaEntry[]>('hit');
  private readonly _hitCheckAreaCache = new McAreaCacher<AreaEntry>('hit_check');
  private readonly rects = new RectanglePool();
  private readonly currentHits: HitVO[] = [];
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

  get name(): string {
    return this._mainMc?.name ?? '';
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
    this.gotoAndPlay(2);
    this.isAttacking = true;
  }

  stop(): void {
    this._isRenderMainAnimate = false;
  }
  gotoAndPlay(frame: string | number): void {
    this._isRenderMainAnimate = true;
    this._mainMc?.gotoAndStop(frame);
  }
  gotoAndStop(frame: string | number): void {
    this._isRenderMainAnimate = false;
    this._mainMc?.gotoAndStop(frame);
  }

  getTargets(): IGameSprite[] | null {
    return this._owner?.getTargets() ?? null;
  }
  getCurrentTarget(): IGameSprite | null {
    return this._owner?.getCurrentTarget() ?? null;
  }

  removeSelf(): void {
    this.isAttacking = false;
    this.isAlive = false;
    this.onRemove?.(this);
  }

  override render(): void {
    super.render();
    if (!this._destoryed) this._ctrler.render();
  }

  override renderAnimate(): void {
    if (!this._isRenderMainAnimate || !this._mainMc) return;
    super.renderAnimate();
    this._mainMc.nextFrame();
    this.findHitArea();
    if (this._mainMc.getCurrFrame() === this._mainMc.totalFrame - 1) this._ctrler.finish(true);
  }

  findHitArea(): void {
    if (!this._mainMc) return;
    scanHits(this._mainMc, this._hitAreaCache, (name) => this._ctrler.hitModel.getHitVO(name));
  }

  override getCurrentHits(): HitVO[] | null {
    if (!this._mainMc) return null;
    const entries = this._hitAreaCache.getAreaByFrame(this._mainMc.getCurrFrame());
    return collectHits(entries, this, this.rects, this.currentHits);
  }

  getCheckHitRect(name: string): Rectangle | null {
    const marker = this._mainMc?.getChildMovie(name);
    if (!marker) return null;
    const cache = this._hitCheckAreaCache;
    return (cache.getAreaByDisplay(marker) ?? cache.cacheAreaByDisplay(marker, boxOf(marker))).area;
  }

  getHitCheckRect(name: string): Rectangle | null {
    const box = this.getCheckHitRect(name);
    return box ? placeOnStage(box, this.x, this.y, this.direct, this.rects.get('hit_check')) : null;
  }

  override hit(hit: HitVO, target: IGameSprite | null): void {
    if (!target || !this._owner) return;
    this._owner.addQi(hit.power * GameConfig.QI_ADD_HIT_ASSISTER_RATE);
    fightWorld().hitTarget(hit, this._owner, target);
  }

  /** Leaving the stage keeps the assist for his next call; only the end of the match destroys him. */
  override destory(full = true): void {
    if (!full) return;
    this._hitAreaCache.destory();
    this._hitCheckAreaCache.destory();
    this._ctrler.destory();
    this._owner = null;
    super.destory(true);
  }
}
