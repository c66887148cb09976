import type { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import type { Rectangle } from '../engine/Rectangle';
import { GameConfig } from '../fight/GameConfig';
import { MivraClip } from '../foundation/MivraClip';
import type { ZImage } from '../foundation/ZImage';
import { boxOf } from './boxes';
import { FighterActionState } from './FighterActionState';
import { FighterEvent } from './FighterEvent';
import { FighterEventDispatcher } from './FighterEventDispatcher';
import { FighterHitRange } from './FighterHitRange';
import type { FighterMain } from './FighterMain';
import type { FighterMcCtrler } from './FighterMcCtrler';
import { scanHits } from './hitScan';
import { type AreaEntry, McAreaCacher } from './McAreaCacher';

/** What `goFrame` does later: a jump to a label, or a call. */
export interface FrameFollowUp {
  readonly name?: string;
  readonly isPlay?: boolean;
  readonly playFrame?: number;
  readonly call?: () => void;
  /** Ticks; nothing follows without any. */
  delay: number;
}

const STAND = '站立';

const FlyState = { NONE: 0, FLYING: 1, LANDED: 2, BOUNCING: 3, LYING: 4 } as const;

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));

/** One form's movie: plays its moves frame by frame, measures its boxes, and carries the fall of a knocked-away fighter. */
export class FighterMC {
  private _mcCtrler!: FighterMcCtrler;
  private _fighter!: FighterMain;
  private _mc!: MivraClip;
  private _renderMainAnimate = false;
  private _renderMainAnimateFrame = 0;
  private _curFrameName = '';
  private _curFrameCount = 0;
  private readonly missingLabels = new Set<string>();
  private _hurtFlyFrame = 0;
  private _hurtFlyState: number = FlyState.NONE;
  /** The highest point of the flight. */
  private _hurtYMin = 0;
  private _isHeavyDownAttack = false;
  private _hity = 0;
  private _hurtDownFrame = 0;
  private readonly _bodyAreaCache = new McAreaCacher<AreaEntry>('body');
  private readonly _hitAreaCache = new McAreaCacher<readonly AreaEntry[]>('hit');
  private readonly _hitCheckAreaCache = new McAreaCacher<AreaEntry>('hit_check');
  private _hitRangeObj: Map<string, Rectangle> | null = null;
  private _goFrameDelay: FrameFollowUp | null = null;

  initlize(innerClip: MivraClip, fighter: FighterMain, moveController: FighterMcCtrler): void {
    this._mc = innerClip;
    this._fighter = fighter;
    this._mcCtrler = moveController;
    if (!innerClip.hasLabel(STAND)) {
      throw new Error(`The movie of ${fighter.clipName} has no label "${STAND}": its fighter cannot stand.`);
    }
    // At once, since the clip that holds them flickers until somebody has brought it to rest.
    this._hitRangeObj = this.readRanges();
    moveController.setMc(this);
  }

  get innerClip(): MivraClip {
    return this._mc;
  }
  get clipName(): string {
    return this._mc._name;
  }
  get currentFrameName(): string {
    return this._curFrameName;
  }
  get currentFrameCount(): number {
    return this._curFrameCount;
  }
  get x(): number {
    return this._mc.x;
  }
  set x(value: number) {
    this._mc.x = value;
  }
  get y(): number {
    return this._mc.y;
  }
  set y(value: number) {
    this._mc.y = value;
  }

  getChildByName(name: string): MivraClip | ZImage | null {
    return this._mc.getChildMovie(name);
  }

  /** Jumps to a move. With a play count it advances one frame less than that and holds. */
  goFrame(label: string, play = true, playFrames = 0, followUp: FrameFollowUp | null = null): void {
    this._curFrameName = label;
    this._curFrameCount = 0;
    this._renderMainAnimate = play;
    this._renderMainAnimateFrame = play ? playFrames : 0;
    const follows = followUp && (followUp.name || followUp.call) && followUp.delay > 0;
    this._goFrameDelay = follows ? { ...followUp } : null;
    if (!this.checkFrame(label)) {
      // Some fighters have no quick get-up: nothing to report.
      if (label !== '起身') Log.warn(`没有找到帧标签：${label}`);
      this._mcCtrler.idle();
      // Who is falling already shows no other label by himself.
      if (this._curFrameName === label) this.goFrame(STAND, play);
      return;
    }
    this._mc.gotoAndStop(label);
    this.renderChildren();
  }

  stopRenderMainAnimate(): void {
    this._renderMainAnimate = false;
  }

  resumeRenderMainAnimate(): void {
    this._renderMainAnimate = true;
  }

  checkFrame(label: string): boolean {
    if (this.missingLabels.has(label)) return false;
    if (this._mc.hasLabel(label)) return true;
    this.missingLabels.add(label);
    return false;
  }

  /** One tick: a frame on, its boxes, the fall, and what was to follow. */
  renderAnimate(): void {
    if (this._renderMainAnimate) this.stepMain();
    this.renderChildren();
    this.findBodyArea();
    this.findHitArea();
    if (this._hurtFlyState !== FlyState.NONE) this.renderHurtFly();
    this._curFrameCount++;
    const next = this._goFrameDelay;
    if (!next) return;
    if (next.delay > 0) {
      next.delay--;
      return;
    }
    if (next.call) next.call();
    else this.goFrame(next.name as string, next.isPlay ?? true, next.playFrame ?? 0);
    this._goFrameDelay = null;
  }

  private stepMain(): void {
    if (this._renderMainAnimateFrame > 0 && --this._renderMainAnimateFrame - 1 <= 0)
      this._renderMainAnimate = false;
    try {
      this._mc.nextFrame();
    } catch (error) {
      Log.error(this._fighter.clipName, this._curFrameName, error);
    }
  }

  renderChildren(): void {
    this._mc.eachMovieChild(stepDecoration);
  }

  findBodyArea(): void {
    const frame = this._mc.getCurrFrame();
    if (this._bodyAreaCache.areaFrameDefined(frame)) return;
    const marker = this._mc.getChildMovie('bdmn');
    if (marker) this._bodyAreaCache.cacheAreaByFrame(frame, this.entryOf(this._bodyAreaCache, marker));
  }

  findHitArea(): void {
    scanHits(this._mc, this._hitAreaCache, this.findHit, this.measure);
  }

  private readonly findHit = (name: string) => this._fighter.getCtrler().hitModel.getHitVOByDisplayName(name);

  getCurrentBodyArea(): Rectangle | null {
    return this._bodyAreaCache.getAreaByFrame(this._mc.getCurrFrame())?.area ?? null;
  }

  getCurrentHitArea(): readonly AreaEntry[] | null {
    return this._hitAreaCache.getAreaByFrame(this._mc.getCurrFrame());
  }

  getCheckHitRect(name: string): Rectangle | null {
    const marker = this._mc.getChildMovie(name);
    return marker ? this.entryOf(this._hitCheckAreaCache, marker).area : null;
  }

  getHitRange(name: string): Rectangle | null {
    this._hitRangeObj ??= this.readRanges();
    return this._hitRangeObj?.get(name) ?? null;
  }

  private readRanges(): Map<string, Rectangle> | null {
    const holder = this._mc.getChildMovie('AImain');
    if (!(holder instanceof MivraClip)) return null;
    holder.gotoAndStop(2);
    const ranges = new Map<string, Rectangle>();
    for (const name of FighterHitRange.getALL()) {
      const marker = holder.getChildMovie(name);
      if (marker) ranges.set(name, this.measure(marker));
    }
    holder.gotoAndStop(1);
    holder.visible = false;
    return ranges;
  }

  private entryOf(cache: McAreaCacher<AreaEntry>, marker: MivraClip | ZImage): AreaEntry {
    return cache.getAreaByDisplay(marker) ?? cache.cacheAreaByDisplay(marker, this.measure(marker));
  }

  /** In the space of the fighter's own clip: his place, facing and scale do not count, the inner clip's place does. */
  private readonly measure = (marker: Display) => boxOf(marker, this._fighter.mc as MivraClip);

  playHurtFly(vx: number, vy: number, viaHurt = true): void {
    const fighter = this._fighter;
    if (vx !== 0) fighter.direct = vx > 0 ? -1 : 1;
    if (viaHurt) this.goFrame('被打', false, 0, { name: '击飞', isPlay: false, delay: 1 });
    else this.goFrame('击飞', false);
    this._isHeavyDownAttack = vy > GameConfig.HIT_DOWN_BY_HITY;
    this._hurtFlyFrame = this._isHeavyDownAttack ? 0 : GameConfig.HURT_JUMP_FRAME;
    fighter.setVelocity(vx, vy);
    fighter.setDamping(0, GameConfig.HURT_FLY_DAMPING_Y);
    this._hurtFlyState = FlyState.FLYING;
    this._hurtYMin = fighter.y;
    this._hity = vy;
  }

  /** Knocks the fighter down where he stands. */
  playHurtDown(): void {
    this.goFrame('击飞_弹', false, 0, { call: () => this.lieDown(GameConfig.HIT_DOWN_FRAME), delay: 2 });
    this._fighter.getCtrler().getEffectCtrl().shake(0, 2);
    this._fighter.getCtrler().getEffectCtrl().hitFloor(1);
    this._fighter.setDamping(GameConfig.HIT_FLOOR_DAMPING_X, 0);
  }

  private lieDown(frames: number): void {
    this.goFrame('击飞_倒', false);
    this._hurtDownFrame = frames;
    this._hurtFlyState = FlyState.LYING;
    this._mcCtrler.touchFloor();
    this._fighter.actionState = FighterActionState.HURT_DOWN;
    FighterEventDispatcher.dispatchEvent(this._fighter, FighterEvent.HURT_DOWN);
  }

  stopHurtFly(): void {
    this._hurtFlyState = FlyState.NONE;
  }

  private renderHurtFly(): void {
    switch (this._hurtFlyState) {
      case FlyState.FLYING:
        this._hurtYMin = Math.min(this._hurtYMin, this._fighter.y);
        if (--this._hurtFlyFrame - 1 <= 0 && !this._fighter.isInAir) {
          this.goFrame('击飞_落');
          this._hurtFlyState = FlyState.LANDED;
        }
        break;
      case FlyState.LANDED:
        if (this._curFrameCount >= 2) this.hitGround();
        break;
      case FlyState.BOUNCING:
        if (this._curFrameCount >= 2 && !this._fighter.isInAir) this.settle();
        break;
      case FlyState.LYING:
        this.lie();
        break;
    }
  }

  private hitGround(): void {
    const fighter = this._fighter;
    const effects = fighter.getCtrler().getEffectCtrl();
    const fallen = (fighter.y - this._hurtYMin) / 25;
    if (this._isHeavyDownAttack) {
      this.toGround(GameConfig.HIT_DOWN_FRAME_HEAVY, GameConfig.HIT_FLOOR_DAMPING_X_HEAVY);
      effects.shake(0, clamp(fallen * (1 + this._hity * 0.1), 5, 10));
      effects.hitFloor(2);
      return;
    }
    this.goFrame('击飞_弹', false);
    const bounce = clamp(fallen, GameConfig.HIT_FLOOR_TAN_Y_MIN, GameConfig.HIT_FLOOR_TAN_Y_MAX);
    fighter.setVecY(-bounce);
    this._hurtFlyState = FlyState.BOUNCING;
    fighter.actionState = FighterActionState.HURT_DOWN_TAN;
    effects.shake(0, clamp(bounce, 2, 5));
    effects.hitFloor(0);
  }

  private settle(): void {
    this.toGround(GameConfig.HIT_DOWN_FRAME, GameConfig.HIT_FLOOR_DAMPING_X);
    const effects = this._fighter.getCtrler().getEffectCtrl();
    effects.shake(0, 2);
    effects.hitFloor(1);
  }

  private toGround(frames: number, damping: number): void {
    this._hurtDownFrame = frames;
    this.goFrame('击飞_倒', false);
    this._fighter.setDamping(damping, 0);
    this._hurtFlyState = FlyState.LYING;
    this._fighter.actionState = FighterActionState.HURT_DOWN;
    FighterEventDispatcher.dispatchEvent(this._fighter, FighterEvent.HURT_DOWN);
  }

  private lie(): void {
    if (!this._fighter.isAlive) {
      this._hurtFlyState = FlyState.NONE;
      this._fighter.actionState = FighterActionState.DEAD;
      return;
    }
    if (--this._hurtDownFrame - 1 > 0) return;
    this.goFrame('击飞_起');
    this._hurtFlyState = FlyState.NONE;
  }

  /** A follow-up that waits for contact and finds none ends with its label. */
  endSkillConnection(): boolean {
    if (this._mc.getCurrFrame() !== this._mc.endFrame) return false;
    // A dive goes on until it lands.
    if (this._fighter.isInAir && this._mcCtrler.getAction().touchFloor !== null) return false;
    this._mcCtrler.idle();
    return true;
  }

  destory(): void {
    this._bodyAreaCache.destory();
    this._hitAreaCache.destory();
    this._hitCheckAreaCache.destory();
    this._goFrameDelay = null;
  }
}

/** Smoke, ribbons and the like loop one frame a tick and rest on a range of their own. */
function stepDecoration(child: MivraClip | ZImage): void {
  if (!(child instanceof MivraClip) || child.totalFrame < 2) return;
  const name = child.name;
  if (name === 'AImain' || name === 'bdmn' || name.includes('atm')) return;
  if (child.getCurrPlayLabel() === 'stop') return;
  if (child.getCurrFrame() === child.totalFrame - 1) child.gotoAndStop(1);
  else child.nextFrame();
}
