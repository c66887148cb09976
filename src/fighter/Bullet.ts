import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import type { Display } from '../engine/Display';
import { nextHashCode } from '../engine/hashCode';
import { Log } from '../engine/Log';
import { Rectangle } from '../engine/Rectangle';
import type { MivraClip } from '../foundation/MivraClip';
import { fighterBehind } from './AttackOwner';
import { BaseGameSprite } from './BaseGameSprite';
import { boxOf, placeOnStage } from './boxes';
import type { FighterMain } from './FighterMain';
import { fightWorld } from './FightWorld';
import type { HitVO } from './HitVO';
import type { IGameSprite, ITeam } from './IGameSprite';
import { isFighter } from './isFighter';
import { type Stroke, strokeOf } from './Stroke';
import type { FireParams, SpeedAxisParams } from './script/ScriptOps';

const NO_LIMIT = -1;
/** Frames left for a projectile that a cornered target has stopped. The target can't move away from its hits. */
const STOPPED_FRAMES = 50;

/** Speed along one axis, and how it changes. */
interface Axis {
  speed: number;
  add: number;
  max: number;
  min: number;
  /** Speed after a hit; null keeps the current speed. */
  hit: number | null;
}

function axisFrom(params: number | SpeedAxisParams | undefined, start: number): Axis {
  const axis = typeof params === 'number' ? { start: params } : (params ?? {});
  return {
    speed: axis.start ?? start,
    add: (axis.add ?? 0) * 2,
    max: axis.max ?? 999,
    min: axis.min ?? -999,
    hit: axis.hit ?? null,
  };
}

/** A projectile: a clip that a move has released. It flies until its time or its number of hits is used up. */
export class Bullet implements IGameSprite {
  readonly isFighter = false;
  readonly hashCode = nextHashCode();
  mc: MivraClip | null;
  owner: IGameSprite | null = null;
  hp: number;
  hpMax: number;
  onRemove: ((bullet: Bullet) => void) | null = null;
  team: ITeam | null = null;
  stroke: Stroke | null = null;

  private readonly axisX: Axis;
  private readonly axisY: Axis;
  private holdFrame: number;
  private hitTimes: number;
  private _direct = 0;
  private readonly clipScaleX: number;
  private readonly clipRotation: number;
  private readonly hasLabels: boolean;
  private hitVO: HitVO | null = null;
  private box: Rectangle | null = null;
  private readonly stageBox = new Rectangle();
  private readonly liveHits: HitVO[] = [];
  private loopTarget: string | number | null = null;
  private _isHit = false;
  private _isTimeout = false;
  private hasFlown = false;
  private _hitAble = true;
  private _destoryed = false;

  constructor(clip: MivraClip, params: FireParams | null = null) {
    this.mc = clip;
    this.clipScaleX = clip.scaleX;
    this.clipRotation = clip.rotation;
    this.hasLabels = Object.keys(clip.getLabels() ?? {}).length > 0;
    this.axisX = axisFrom(params?.x, 5);
    this.axisY = axisFrom(params?.y, 0);
    const hold = params?.hold || NO_LIMIT;
    this.holdFrame = hold === NO_LIMIT ? NO_LIMIT : hold * GameConfig.FPS_GAME;
    this.hitTimes = params?.hits || NO_LIMIT;
    this.hp = this.hpMax = params?.hp || 100;
  }

  /** Sets hit, owner, hit box and position. The clip must still be in its movie. */
  setHitVO(hit: HitVO): void {
    const clip = this.mc;
    const owner = hit.owner;
    if (!clip || !owner) return;
    this.owner = owner;
    this.stroke = strokeOf(owner);
    this.hitVO = hit.clone();
    this.hitVO.owner = this;
    this.box = boxOf(clip.getChildMovie('main') ?? clip, clip.parent);
    this.box.x -= clip.x;
    this.box.y -= clip.y;
    this.direct = owner.getdirect();
    const inner = isFighter(owner) ? owner.getMC() : null;
    clip.x += owner.getx() + (inner?.x ?? 0);
    clip.y += owner.gety() + (inner?.y ?? 0);
  }

  getOwnerFighter(): FighterMain | null {
    return fighterBehind(this.owner);
  }

  get direct(): number {
    return this._direct;
  }
  set direct(direct: number) {
    this._direct = direct;
    const clip = this.mc;
    if (!clip) return;
    clip.scaleX = this.clipScaleX * direct;
    clip.rotation = this.clipRotation * direct;
    clip.x *= direct;
    this.axisX.speed *= direct;
    this.axisX.add *= direct;
    if (this.axisX.hit !== null) this.axisX.hit *= direct;
  }
  getdirect(): number {
    return this._direct;
  }

  render(): void {
    if (this._isHit || !this.mc) return;
    const flew = this.isFlying;
    this.fly(this.mc);
    if (this.holdFrame !== NO_LIMIT && !this._isTimeout && --this.holdFrame <= 0 && this.timeOut()) return;
    const restsForEver = this.hasFlown && !flew && !this.isFlying;
    this.hasFlown ||= flew;
    if (restsForEver && this.isEndless) {
      this.doHit();
      return;
    }
    const world = fightWorld();
    if (world.isTouchBottomFloor(this)) {
      if (this.hitVO) this.hit(this.hitVO, null);
      world.effects.shake(0, 1, 200);
    } else if (world.isOutRange(this)) {
      this.removeSelf();
    }
  }

  private get isFlying(): boolean {
    return this.axisX.speed !== 0 || this.axisY.speed !== 0;
  }

  private fly(clip: MivraClip): void {
    const { axisX, axisY } = this;
    clip.x += axisX.speed * GameConfig.SPEED_PLUS;
    clip.y += axisY.speed * GameConfig.SPEED_PLUS;
    axisX.speed += axisX.add * GameConfig.SPEED_PLUS;
    axisY.speed += axisY.add * GameConfig.SPEED_PLUS;
    const forward = this._direct > 0 ? 1 : -1;
    axisX.speed = clamp(axisX.speed * forward, axisX.min, axisX.max) * forward;
    axisY.speed = clamp(axisY.speed, axisY.min, axisY.max);
  }

  /** True if the projectile has no limit of time or hits. It then ends when it stops moving or leaves the stage. */
  private get isEndless(): boolean {
    return this.holdFrame === NO_LIMIT && this.hitTimes === NO_LIMIT;
  }

  /** Removes the projectile when its time is over. Returns false if its end animation has to play first. */
  private timeOut(): boolean {
    if (!this.mc?.hasLabel('timeout') || !this.mc.hasLabel('hit_over')) {
      this.removeSelf();
      return true;
    }
    this._isTimeout = true;
    this.mc.gotoAndStop('hit_over');
    return false;
  }

  renderAnimate(): void {
    const clip = this.mc;
    if (!clip) return;
    clip.nextFrame();
    switch (clip.getCurrPlayLabel()) {
      case 'loop':
        this.loop();
        break;
      case 'hit':
        this.end_lad();
        break;
      case 'hit_over':
        this._hitAble = false;
        this.end_lad();
        break;
      case 'remove':
        this.removeSelf();
        break;
      default:
        if (!this.hasLabels) this.end_lad();
    }
  }

  loop(): void {
    this.loopTarget ??= this.mc?.hasLabel('loop_start') ? 'loop_start' : 1;
    this.mc?.gotoAndStop(this.loopTarget);
  }

  end_lad(): void {
    const clip = this.mc;
    if (!clip) return;
    const frame = clip.getCurrFrame();
    if (frame === clip.endFrame || frame === clip.totalFrame - 1) this.removeSelf();
  }

  hit(hit: HitVO, target: IGameSprite | null): void {
    if (target instanceof Bullet) {
      this.takeHitSpeed();
      return;
    }
    if (this.hitTimes !== NO_LIMIT && --this.hitTimes <= 0) this.doHit();
    if (!target) return;
    if (isFighter(this.owner)) {
      this.owner.addQi(hit.power * GameConfig.QI_ADD_HIT_BULLET_RATE);
      fightWorld().hitTarget(hit, this.owner, target);
    }
    if (this.axisX.hit === 0 && this.axisY.hit === 0) return;
    if (target instanceof BaseGameSprite && target.getIsTouchSide()) {
      for (const axis of [this.axisX, this.axisY]) {
        const speed = axis.hit ?? axis.speed;
        axis.hit = Math.abs(speed) < 1 ? 0 : speed / 2;
      }
      const isStopped = this.hasFlown && this.axisX.hit === 0 && this.axisY.hit === 0;
      if (isStopped && !this.isEndless) this.endWithin(STOPPED_FRAMES);
    }
    this.takeHitSpeed();
  }

  private endWithin(frames: number): void {
    this.holdFrame = this.holdFrame === NO_LIMIT ? frames : Math.min(this.holdFrame, frames);
  }

  private takeHitSpeed(): void {
    for (const axis of [this.axisX, this.axisY]) if (axis.hit !== null) axis.speed = axis.hit;
  }

  beHit(hit: HitVO, _contact: Rectangle | null = null): void {
    this.hp -= hit.owner instanceof Bullet ? hit.owner.hpMax : hit.power;
    if (this.hp <= 0) this.doHit();
  }

  doHit(): void {
    if (!this._isHit && this.mc) {
      if (this.mc.hasLabel('hit')) {
        this.mc.gotoAndStop('hit');
      } else if (this.hasLabels) {
        // The clip's other labels do not end it: it would stay in the air for ever.
        Log.warn('Bullet', this.mc.name, 'has no "hit"');
        this.removeSelf();
      }
    }
    this._isHit = true;
    this._hitAble = false;
  }

  removeSelf(): void {
    this.onRemove?.(this);
  }

  isAttacking(): boolean {
    return this._hitAble;
  }

  getCurrentRect(box: Rectangle): Rectangle {
    return placeOnStage(box, this.x, this.y, this._direct, this.stageBox);
  }

  getCurrentHits(): HitVO[] | null {
    if (!this.hitVO || !this.box || !this._hitAble) return null;
    this.hitVO.currentArea = this.getCurrentRect(this.box);
    this.liveHits[0] = this.hitVO;
    return this.liveHits;
  }

  getArea(): Rectangle | null {
    return this.box ? this.getCurrentRect(this.box) : null;
  }
  getBodyArea(): Rectangle | null {
    return this.getArea();
  }

  get x(): number {
    return this.mc?.x ?? 0;
  }
  set x(value: number) {
    if (this.mc) this.mc.x = value;
  }
  get y(): number {
    return this.mc?.y ?? 0;
  }
  set y(value: number) {
    if (this.mc) this.mc.y = value;
  }
  getx(): number {
    return this.x;
  }
  gety(): number {
    return this.y;
  }
  setx(value: number): void {
    this.x = value;
  }
  sety(value: number): void {
    this.y = value;
  }
  getteam(): ITeam | null {
    return this.team;
  }
  setteam(team: ITeam | null): void {
    this.team = team;
  }
  getDisplay(): Display | null {
    return this.mc;
  }
  allowCrossMapXY(): boolean {
    return true;
  }
  allowCrossMapBottom(): boolean {
    return false;
  }
  getIsTouchSide(): boolean {
    return false;
  }
  setIsTouchSide(): void {}

  destory(): void {
    this._destoryed = true;
    this.mc?.ClearFrameScript();
    this.mc = null;
    this.owner = null;
    this.team = null;
    this.box = null;
    this.hitVO = null;
  }
  isDestoryed(): boolean {
    return this._destoryed;
  }
}
