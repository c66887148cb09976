import type { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import type { Rectangle } from '../engine/Rectangle';
import { MivraClip } from '../foundation/MivraClip';
import type { ZImage } from '../foundation/ZImage';
import { boxOf } from './boxes';
import { FighterHitRange } from './FighterHitRange';
import { FighterLabel } from './FighterLabel';
import type { FighterMain } from './FighterMain';
import type { FighterMcCtrler } from './FighterMcCtrler';
import { fightWorld } from './FightWorld';
import { scanHits } from './hitScan';
import { KnockAway } from './KnockAway';
import { type AreaEntry, McAreaCacher } from './McAreaCacher';

/** What `goFrame` does later: a jump to a label, or a call. */
export interface FrameFollowUp {
  readonly name?: string;
  readonly isPlay?: boolean;
  readonly playFrame?: number;
  readonly call?: () => void;
  /** Ticks until the follow-up. With 0 it never happens. */
  delay: number;
}

/** Frames of the hurt animation that are played before it is held. */
const HURT_FRAMES = 7;

/** The movie of one form: plays the moves frame by frame and measures their boxes. */
export class FighterMC {
  private _mcCtrler!: FighterMcCtrler;
  private _fighter!: FighterMain;
  private _mc!: MivraClip;
  private knockAway!: KnockAway;
  private _renderMainAnimate = false;
  private _renderMainAnimateFrame = 0;
  private _curFrameName = '';
  private _curFrameCount = 0;
  private readonly missingLabels = new Set<string>();
  private readonly _bodyAreaCache = new McAreaCacher<AreaEntry>('body');
  private readonly _hitAreaCache = new McAreaCacher<readonly AreaEntry[]>('hit');
  private readonly _hitCheckAreaCache = new McAreaCacher<AreaEntry>('hit_check');
  private _hitRangeObj: Map<string, Rectangle> | null = null;
  private _goFrameDelay: FrameFollowUp | null = null;
  /** Area of the standing body, in square pixels. */
  stature = 0;

  initlize(innerClip: MivraClip, fighter: FighterMain, moveController: FighterMcCtrler): void {
    this._mc = innerClip;
    this._fighter = fighter;
    this._mcCtrler = moveController;
    this.knockAway = new KnockAway(fighter, this);
    if (!innerClip.hasLabel(FighterLabel.STAND)) {
      throw new Error(
        `The movie of ${fighter.clipName} has no label "${FighterLabel.STAND}": its fighter cannot stand.`,
      );
    }
    const body = innerClip.getChildMovie('body')?.getContentBounds();
    this.stature = body ? body.width * body.height : 0;
    // Read at once, because this also hides the clip that holds the ranges.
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

  /** Jumps to a label. With `playFrames` the movie advances by one frame less than that, then holds. */
  goFrame(label: string, play = true, playFrames = 0, followUp: FrameFollowUp | null = null): void {
    this._curFrameName = label;
    this._curFrameCount = 0;
    this._renderMainAnimate = play;
    this._renderMainAnimateFrame = play ? playFrames : 0;
    const follows = followUp && (followUp.name || followUp.call) && followUp.delay > 0;
    this._goFrameDelay = follows ? { ...followUp } : null;
    if (!this.checkFrame(label)) {
      // Some fighters have no quick get-up: no warning for that.
      if (label !== FighterLabel.SPRING_UP) Log.warn(`没有找到帧标签：${label}`);
      this._mcCtrler.idle();
      // `idle` does not change the label of a fighter who is already falling.
      if (this._curFrameName === label) this.goFrame(FighterLabel.STAND, play);
      return;
    }
    this._mc.gotoAndStop(label);
    this.renderChildren();
  }

  stopRenderMainAnimate(): void {
    this._renderMainAnimate = false;
  }

  /** True while the movie rests on one frame and no follow-up is due. */
  get isHeld(): boolean {
    return !this._renderMainAnimate && this._goFrameDelay === null;
  }

  checkFrame(label: string): boolean {
    if (this.missingLabels.has(label)) return false;
    if (this._mc.hasLabel(label)) return true;
    this.missingLabels.add(label);
    return false;
  }

  /** One tick: advances the movie, measures its boxes, steps a knock-down and starts a follow-up that is due. */
  renderAnimate(): void {
    if (this._renderMainAnimate) this.stepMain();
    this.renderChildren();
    this.findBodyArea();
    this.findHitArea();
    this.knockAway.render();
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
    if (this._renderMainAnimateFrame > 0 && --this._renderMainAnimateFrame <= 1)
      this._renderMainAnimate = false;
    try {
      this._mc.nextFrame();
    } catch (error) {
      const row = `${this._fighter.clipName}, "${this._curFrameName}", frame ${this._mc.getCurrFrame()}`;
      fightWorld().tellFault(new Error(`A row has failed: ${row}`, { cause: error }));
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

  /** Returns the box of a marker relative to the fighter's clip: without the fighter's position, facing and scale. */
  private readonly measure = (marker: Display) => boxOf(marker, this._fighter.mc as MivraClip);

  /** Plays the start of the hurt animation and holds it. */
  playHurt(): void {
    this.goFrame(FighterLabel.HURT, true, HURT_FRAMES);
  }
  /** Knocks the fighter away. With `viaHurt` the hurt pose is shown first. */
  playHurtFly(vx: number, vy: number, viaHurt = true): void {
    this.knockAway.fly(vx, vy, viaHurt);
  }
  playHurtDown(): void {
    this.knockAway.dropOnTheSpot();
  }
  stopHurtFly(): void {
    this.knockAway.stop();
  }

  /** Ends a move whose check box has touched no opponent, on its last frame. Returns whether it has ended. */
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

  // Nothing calls these yet.

  resumeRenderMainAnimate(): void {
    this._renderMainAnimate = true;
  }

  /** Returns the children that are hit boxes, with or without a hit defined for them. */
  getCurrentHitSprite(): (MivraClip | ZImage)[] {
    const boxes: (MivraClip | ZImage)[] = [];
    this._mc.eachMovieChild((child) => {
      if (child.name.includes('atm')) boxes.push(child);
    });
    return boxes;
  }
}

/** Advances a decoration such as smoke by one frame. It loops, or rests on its label "stop". */
function stepDecoration(child: MivraClip | ZImage): void {
  if (!(child instanceof MivraClip) || child.totalFrame < 2) return;
  const name = child.name;
  if (name === 'AImain' || name === 'bdmn' || name.includes('atm')) return;
  if (child.getCurrPlayLabel() === 'stop') return;
  if (child.getCurrFrame() === child.totalFrame - 1) child.gotoAndStop(1);
  else child.nextFrame();
}
