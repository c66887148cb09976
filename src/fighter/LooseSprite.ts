import type { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { BaseGameSprite } from './BaseGameSprite';
import { boxOf, placeOnStage, RectanglePool } from './boxes';
import type { FighterMain } from './FighterMain';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import { collectHits, scanHits } from './hitScan';
import type { IGameSprite } from './IGameSprite';
import { type AreaEntry, McAreaCacher } from './McAreaCacher';

/**
 * A sprite that plays its own clip on the stage and attacks with the hit boxes in it: an attack animation or an assist.
 * It has no body, so nothing can hit it.
 */
export abstract class LooseSprite extends BaseGameSprite {
  /** True while the computer opponent should guard against it. */
  isAttacking = false;

  private _advancing = true;
  private readonly hitCache = new McAreaCacher<readonly AreaEntry[]>('hit');
  private readonly checkCache = new McAreaCacher<AreaEntry>('hit_check');
  private readonly rects = new RectanglePool();
  private readonly currentHits: HitVO[] = [];

  /** The fighter that the hits count for. */
  abstract getOwnerFighter(): FighterMain | null;
  abstract removeSelf(): void;
  /** Qi that the fighter gets for a hit, as a share of the hit's power. */
  protected abstract get qiRate(): number;
  protected abstract findHit(childName: string): HitVO | null;
  /** Called after the clip has advanced by one frame. */
  protected abstract afterStep(clip: MivraClip): void;

  /** The clip's name in the movie that it comes from. */
  get name(): string {
    return this._mainMc?.name ?? '';
  }
  getTargets(): IGameSprite[] | null {
    return this.getOwnerFighter()?.getTargets() ?? null;
  }
  getCurrentTarget(): IGameSprite | null {
    return this.getOwnerFighter()?.getCurrentTarget() ?? null;
  }

  protected get advancing(): boolean {
    return this._advancing;
  }
  stop(): void {
    this._advancing = false;
  }
  gotoAndPlay(frame: string | number): void {
    this._advancing = true;
    this._mainMc?.gotoAndStop(frame);
  }
  gotoAndStop(frame: string | number): void {
    this._advancing = false;
    this._mainMc?.gotoAndStop(frame);
  }

  override updatePosition(): void {
    super.updatePosition();
    const stage = fightWorld().stage;
    if (stage) this._mainMc?.rise(stage.playerBottom - this.y);
  }

  moveToTarget(dx: number | null = null, dy: number | null = null): void {
    const target = this.getCurrentTarget();
    if (!target) return;
    if (dx !== null) this.x = target.getx() + dx * this.direct;
    if (dy !== null) this.y = target.gety() + dy;
  }

  /** While the clip is stopped, delayed calls wait too. */
  override renderAnimate(): void {
    if (!this._advancing || !this._mainMc) return;
    super.renderAnimate();
    this._mainMc?.nextFrame();
    this.findHitArea();
    if (this._mainMc) this.afterStep(this._mainMc);
  }

  findHitArea(): void {
    if (this._mainMc) scanHits(this._mainMc, this.hitCache, this.hitOf);
  }
  private readonly hitOf = (childName: string) => this.findHit(childName);

  override getCurrentHits(): HitVO[] | null {
    if (!this._mainMc) return null;
    const entries = this.hitCache.getAreaByFrame(this._mainMc.getCurrFrame());
    return collectHits(entries, this, this.rects, this.currentHits);
  }

  getCheckHitRect(childName: string): Rectangle | null {
    const marker = this._mainMc?.getChildMovie(childName);
    if (!marker) return null;
    const cache = this.checkCache;
    return (cache.getAreaByDisplay(marker) ?? cache.cacheAreaByDisplay(marker, boxOf(marker))).area;
  }

  getHitCheckRect(childName: string): Rectangle | null {
    const box = this.getCheckHitRect(childName);
    return box && placeOnStage(box, this.x, this.y, this.direct, this.rects.get('hit_check'));
  }

  override hit(hit: HitVO, target: IGameSprite | null): void {
    const fighter = this.getOwnerFighter();
    if (!target || !fighter) return;
    fighter.addQi(hit.power * this.qiRate);
    fightWorld().hitTarget(hit, fighter, target);
  }

  override destory(): void {
    this.hitCache.destory();
    this.checkCache.destory();
    super.destory(true);
  }
}
