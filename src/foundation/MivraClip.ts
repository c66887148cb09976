import { Bitmap } from '../engine/Bitmap';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Tween } from '../engine/Tween';
import { ClipLayers, type MovieChild } from './ClipLayers';
import type { FrameLabel, MovieData, SymbolData } from './MovieData';
import { PictureSet } from './PictureSet';
import { Ress } from './Ress';
import { SoundCtrl } from './SoundCtrl';
import { Timeline } from './Timeline';

export type ScriptFunction = (this: unknown, owner?: unknown) => void;

export interface FrameScript {
  readonly mc: unknown;
  readonly frameIndex: number;
  readonly fun: ScriptFunction;
}

/** A nested clip on the label of this name does not follow the steps of its parent. */
const REST_LABEL = 'stop';

/** Plays one symbol of a movie. Its owner steps it frame by frame, or it plays by itself on the clock. */
export class MivraClip extends Display {
  static readonly EVENT_FRAME_COMPLETE = 'frameComplete';

  /** The name that the clip's sounds begin with. Nested clips have that of their parent. */
  _name: string;
  _mcName = '';
  currFrame = 0;
  /** The last frame of the label that the clip jumped to last. */
  endFrame = 0;
  frameTime = 0;
  isPlay = false;
  forceStop = false;
  parentPlayTime = 0;
  /** The clip no longer follows its parent: it is a projectile or attacks on its own. */
  unControlerFlag = false;
  /** Runs the first UI script on every step. */
  checkAtmAnchor = false;
  /** The fighter of this clip can transform. */
  waiKai = false;
  _timeScale = 1;
  _point: Display | null = null;
  _pointCircle: Display | null = null;
  _handCircle: Display | null = null;

  private timeline!: Timeline;
  private layers!: ClipLayers;
  private loops = true;
  /** The scripts of each frame that has any. */
  private frameFuncArray: FrameScript[][] = [];
  private readonly uiFrameFuncArray: FrameScript[] = [];
  /**
   * Counts the frames entered. If it changes during a script, the script has jumped, and the rest of its frame is
   * skipped.
   */
  private visits = 0;
  private runningFrame = -1;
  /** Game code steps or plays this nested clip, so it no longer follows the steps of its parent. */
  private ownPace = false;
  /** The clip was created by the current step of its parent, and stays on its first frame during that step. */
  private isNew = false;

  constructor(
    imgArr: readonly string[] | PictureSet,
    libObj: MovieData,
    mcName: string,
    scale_ = 1,
    _name = '',
    isLoop = true,
  ) {
    super();
    this._name = _name;
    this.setMovieObject(imgArr, libObj, mcName, scale_, isLoop);
    this.setTimeScale(1.01);
  }

  setMovieObject(
    imgArr: readonly string[] | PictureSet,
    libObj: MovieData,
    mcName: string,
    scale_: number,
    isLoop: boolean,
  ): void {
    const pictures = imgArr instanceof PictureSet ? imgArr : new PictureSet(imgArr);
    this.timeline = Timeline.of(libObj, mcName);
    this._mcName = mcName;
    this.loops = isLoop;
    this.endFrame = this.timeline.totalFrame - 1;
    this.layers = new ClipLayers(this, this.timeline.layers, {
      pictures,
      fileName: libObj.fileName,
      scale: scale_,
      clip: (symbol, jumping) => {
        const clip = new MivraClip(pictures, libObj, symbol, scale_, this._name);
        clip.isNew = !jumping;
        return clip;
      },
    });
    this.show(0, true);
  }

  get mcObj(): SymbolData {
    return this.timeline.data;
  }

  get totalFrame(): number {
    return this.timeline.totalFrame;
  }

  /** The current frame counted from 1, as `gotoAndStop` takes it. */
  get currentFrame(): number {
    return this.currFrame + 1;
  }

  get currentLabel(): string | null {
    return this.getCurrPlayLabel();
  }

  getCurrFrame(): number {
    return this.currFrame;
  }

  getLabels(): Record<string, FrameLabel> | null {
    return this.timeline.data.frameLabels ?? null;
  }

  hasLabel(name: string): boolean {
    return this.timeline.label(name) !== null;
  }

  /** The first frame of a label, or -1. */
  labelBegin(name: string): number {
    return this.timeline.label(name)?.begin ?? -1;
  }

  /** Whether any frame of the clip shows a child of this name. */
  everShows(childName: string): boolean {
    return this.timeline.childNames.has(childName);
  }

  /** Whether a frame, counted from 0, has a script. */
  hasScriptAt(frame: number): boolean {
    return frame in this.frameFuncArray;
  }

  getCurrPlayLabel(): string | null {
    return this.timeline.labelOf(this.currFrame)?.name ?? null;
  }

  getChildMovie(name: string): MovieChild | null {
    return this.layers.find(name);
  }

  /**
   * Shows a child as it is `ahead` frames later, but not beyond the current label. The clip itself stays on its frame.
   */
  foresee(childName: string, ahead: number): void {
    const end = this.timeline.labelOf(this.currFrame)?.end ?? this.totalFrame;
    this.layers.foresee(childName, Math.min(this.currFrame + ahead, end - 1));
  }

  /**
   * Shows a child as it is on an extra frame behind the clip's last one, counted from 0. The clip itself never gets
   * there.
   */
  foreseeBeyond(childName: string, frame: number): void {
    this.layers.foresee(childName, this.totalFrame + frame);
  }

  /** Sets the height of the clip above the ground. Grounded children stay on the ground. */
  rise(height: number): void {
    this.layers.rise(height);
  }

  /** Calls `visit` for each child of the current frame, from the lowest to the highest. */
  eachMovieChild(visit: (child: MovieChild) => void): void {
    this.layers.each(visit);
  }

  /** Shows a child as it is on a frame of another label, until the clip jumps or takes its second step. */
  borrow(childName: string, label: string, frame: number): void {
    this.layers.keep(childName, this.labelBegin(label) + frame);
  }

  /** Jumps to a label, or to a frame number counted from 1, and stops there. */
  gotoAndStop(frame: string | number): void {
    this.ownPace = true;
    this.halt();
    this.forceStop = false;
    this.jump(frame);
  }

  gotoAndPlay(frame: string | number): void {
    const visits = this.visits;
    this.gotoAndStop(frame);
    // A script of the frame may have sent the clip elsewhere or stopped it.
    if (this.visits === visits + 1 && !this.forceStop) this.play();
  }

  /** Holds the clip on its frame until the next jump or `play`. */
  stop(): void {
    this.ownPace = true;
    this.halt();
    this.forceStop = true;
  }

  play(): void {
    this.ownPace = true;
    this.start();
  }

  /** Advances by exactly one frame, independent of the clock. */
  nextFrame(): void {
    this.ownPace = true;
    this.halt();
    this.parentPlayTime = 0;
    this.advance();
    // A script of the frame may have called `play`, but a clip that is stepped doesn't play by itself.
    this.halt();
  }

  setTimeScale(scale: number): void {
    const value = scale <= 0 ? 0.01 : scale;
    this._timeScale = value;
    this.frameTime = this.timeline.data.frameTime / value;
    this.eachControlled((child) => child.setTimeScale(value));
    const parent = this.parent as Display | null;
    if (!this.isPlay && parent instanceof MivraClip && parent.isPlay && parent._timeScale !== value)
      this.start();
  }

  /** `list` holds pairs of a frame, counted from 0, and a function that runs whenever the clip enters it. */
  addFrameScript(owner: unknown, list: readonly (number | ScriptFunction)[]): void {
    for (let i = 0; i + 1 < list.length; i += 2) {
      const script = { mc: owner, frameIndex: list[i] as number, fun: list[i + 1] as ScriptFunction };
      this.frameFuncArray[script.frameIndex] ??= [];
      this.frameFuncArray[script.frameIndex].push(script);
    }
  }

  ClearFrameScript(): void {
    this.frameFuncArray = [];
  }

  checkCurrUIFrameFunc(): void {
    if (this.uiFrameFuncArray.length === 0) return;
    if (this.checkAtmAnchor)
      this.uiFrameFuncArray[0].fun.call(this.uiFrameFuncArray[0].mc, this.uiFrameFuncArray[0].mc);
    for (const script of this.uiFrameFuncArray) {
      if (script.frameIndex === this.currFrame) script.fun.call(script.mc, script.mc);
    }
  }

  /** Adds the mark that shows which fighter belongs to the player at this device. */
  addPoint(): void {
    this._point = this.addMark('player_pos_p1_png', 0, -75, 0.5);
  }

  addGuidePoint(): void {
    this._pointCircle = this.addMark('select_desk_png', 60, 0, 75 / 408);
    this._handCircle = this.addMark('circle_move_png', 60, -1, 0.1);
    if (this.isOnStage) this.pulse(this._handCircle);
  }

  hideGuidePoint(): void {
    if (this._pointCircle) this._pointCircle.visible = false;
    if (this._handCircle) this._handCircle.visible = false;
  }

  private addMark(picture: string, x: number, y: number, scale: number): Display {
    const mark = new Bitmap(Ress.getTexture(picture));
    mark.setScale(scale);
    mark.position.set(x, y);
    mark.centerAnchor();
    return this.addChild(mark);
  }

  protected override onAdded(): void {
    if (this.isPlay) Clock.onFrame(this.advanceTime, this);
    if (this._handCircle) this.pulse(this._handCircle);
  }

  protected override onRemoved(): void {
    Clock.offFrame(this.advanceTime, this);
    if (this._handCircle) Tween.removeTweens(this._handCircle);
  }

  /** Animates without end, so it may run only while the clip is on the stage. */
  private pulse(circle: Display): void {
    Tween.get(circle, { loop: true })
      .to({ scaleX: 0.35, scaleY: 0.35 }, 450)
      .to({ scaleX: 0.1, scaleY: 0.1 }, 450);
  }

  private start(): void {
    this.forceStop = false;
    if (this.isPlay) return;
    this.isPlay = true;
    // Off the stage the clip waits. Otherwise a clip that is never shown would play for ever.
    if (this.isOnStage) Clock.onFrame(this.advanceTime, this);
    this.eachControlled((child) => {
      if (
        child.timeline.data.frameTime !== this.timeline.data.frameTime ||
        child._timeScale !== this._timeScale
      ) {
        child.start();
      }
    });
  }

  private halt(): void {
    if (!this.isPlay) return;
    this.isPlay = false;
    Clock.offFrame(this.advanceTime, this);
    this.eachControlled((child) => child.halt());
  }

  /** Takes at most one step per frame of the clock. */
  private advanceTime(): void {
    this.parentPlayTime += Clock.FRAME_MS;
    if (this.parentPlayTime < this.frameTime) return;
    this.parentPlayTime = Math.min(this.parentPlayTime - this.frameTime, this.frameTime);
    this.advance();
  }

  private eachControlled(act: (child: MivraClip) => void): void {
    for (let i = this.children.length - 1; i >= 0; i--) {
      const child = this.children[i] as unknown;
      if (child instanceof MivraClip && !child.unControlerFlag) act(child);
    }
  }

  private advance(): void {
    if (this.forceStop) return;
    const label = this.timeline.labelOf(this.currFrame);
    let next = this.currFrame + 1;
    if (label?.repeat && next >= label.end) next = label.begin;
    else if (!this.loops && (this.currFrame === this.endFrame || next === this.totalFrame)) return;
    else if (next === this.totalFrame) next = 0;
    this.stepTo(next);
  }

  private stepTo(frame: number): void {
    this.show(frame, false);
    if (this.advanceNested()) this.enter();
  }

  private jump(frame: string | number): void {
    let target: number;
    if (typeof frame === 'number') {
      target = Math.max(0, Math.min(frame, this.totalFrame) - 1);
    } else {
      const label = this.timeline.label(frame);
      if (!label) throw new Error(`"${this._name || this._mcName}" has no label "${frame}".`);
      target = label.begin;
      this.endFrame = label.end - 1;
    }
    this.show(target, true);
    this.enter();
  }

  /**
   * Plays the sounds of the current frame, then runs its scripts. A script that jumps to its own frame doesn't run
   * again.
   */
  private enter(): void {
    const visit = ++this.visits;
    const frame = this.currFrame;
    const sounds = this.timeline.sounds.get(frame);
    if (sounds) for (const sound of sounds) SoundCtrl.I.playMivraSound(this._name, sound);
    const scripts = this.frameFuncArray[frame];
    if (scripts && this.runningFrame !== frame) {
      const outer = this.runningFrame;
      this.runningFrame = frame;
      try {
        for (const script of scripts) {
          script.fun.call(script.mc);
          if (this.visits !== visit) return;
        }
      } finally {
        this.runningFrame = outer;
      }
    }
    this.checkCurrUIFrameFunc();
  }

  /** Steps the nested clips. Returns false if one of their scripts has sent this clip to another frame. */
  private advanceNested(): boolean {
    const visit = this.visits;
    for (const { child } of this.layers.slots) {
      if (child instanceof MivraClip && child.parent === this) child.followParent();
      if (this.visits !== visit) return false;
    }
    return true;
  }

  private followParent(): void {
    const isNew = this.isNew;
    this.isNew = false;
    if (isNew || this.timeline.isStill) return;
    if (this.ownPace || this.unControlerFlag || this.isPlay || this.getCurrPlayLabel() === REST_LABEL) return;
    if (this.totalFrame === 1) this.advanceNested();
    else this.advance();
  }

  private show(frame: number, jumping: boolean): void {
    const again = frame < this.currFrame || (jumping && frame === this.currFrame);
    this.currFrame = frame;
    this.layers.show(frame, again, jumping);
  }

  // Nothing calls these yet.

  get totalFrames(): number {
    return this.totalFrame;
  }

  /** The label that begins on the current frame. */
  get currentFrameLabel(): string | null {
    const label = this.timeline.labelOf(this.currFrame);
    return label?.begin === this.currFrame ? label.name : null;
  }

  getTotalFrame(): number {
    return this.totalFrame;
  }
  getTimeScale(): number {
    return this._timeScale;
  }
  getIsPlay(): boolean {
    return this.isPlay;
  }

  /** Stops playing. `nextFrame` still moves the clip. */
  STOP(): void {
    this.halt();
  }

  prevFrame(): void {
    this.ownPace = true;
    this.halt();
    this.parentPlayTime = 0;
    if (!this.forceStop) this.stepTo((this.currFrame + this.totalFrame - 1) % this.totalFrame);
    this.halt();
  }

  frameComplete(): void {
    this.events.dispatchEvent({ type: MivraClip.EVENT_FRAME_COMPLETE });
  }

  /** Like `addFrameScript`, but only the first script of a frame counts, and it gets its owner as an argument. */
  addUIFrameScript(owner: unknown, list: readonly (number | ScriptFunction)[]): void {
    for (let i = 0; i + 1 < list.length; i += 2) {
      const frameIndex = list[i] as number;
      if (this.uiFrameFuncArray.some((script) => script.frameIndex === frameIndex)) continue;
      this.uiFrameFuncArray.push({ mc: owner, frameIndex, fun: list[i + 1] as ScriptFunction });
    }
  }
}
