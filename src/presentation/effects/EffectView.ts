import type { Display } from '../../engine/Display';
import type { EffectVO } from '../../fight/EffectVO';
import type { MivraClip } from '../../foundation/MivraClip';
import { AssetManager } from '../AssetManager';

/** Fills half the screen's measure, so that it needs a quarter of the pixels. */
const SCREEN_WIDE = 'kobg_effect_mc';
const PLAIN = 0xffffff;

/** How a blow is seen that is somebody's own. */
export interface Manner {
  readonly color?: string;
  readonly size?: number;
}

/** Plays the clip of one effect. The fight steps it, so that it keeps the fight's pace. */
export class EffectView {
  readonly clip: MivraClip;
  /** Smoke, glow and flames: whoever is struck stands before them and is seen. */
  private readonly behind: MivraClip | null;
  isActive = false;
  /** Ticks after which it ends, whatever its length; -1 for its own. */
  holdFrame = -1;
  protected frame = 0;
  /** In whose colour it is seen; its white heart has none. */
  private color = PLAIN;
  private readonly loop: { readonly begin: number; readonly end?: number } | undefined;

  constructor(className: string) {
    this.clip = AssetManager.I.getEffect(className);
    this.behind = AssetManager.I.getEffectBehind(className);
    this.loop = this.clip.getLabels()?.loop;
  }

  private get clips(): readonly MivraClip[] {
    return this.behind ? [this.behind, this.clip] : [this.clip];
  }

  enter(layer: Display): void {
    if (this.behind) layer.addChildAt(this.behind, 0);
    layer.addChild(this.clip);
  }

  start(
    effect: EffectVO,
    x: number,
    y: number,
    direct = 1,
    turn = 0,
    { color, size = 1 }: Manner = {},
  ): void {
    const scale = effect.className === SCREEN_WIDE ? 2 : size;
    const [usual] = this.clip.mcObj.colors ?? [];
    // The library takes a name of a colour apart each time, a number not.
    this.color = usual ? Number.parseInt((color ?? usual).slice(1), 16) : PLAIN;
    this.place(x, y);
    for (const clip of this.clips) {
      clip.scale.set(direct * scale, scale);
      clip.rotation = turn * direct;
      clip.blendMode = effect.blendMode === 'add' ? 'add' : 'normal';
    }
    this.frame = 0;
    this.holdFrame = -1;
    this.isActive = true;
    this.show();
  }

  protected place(x: number, y: number): void {
    for (const clip of this.clips) clip.position.set(x, y);
  }

  /** Every frame of the fight. */
  render(): void {}

  /** One step of the animation. */
  renderAnimate(): void {
    if (this.frame === this.clip.totalFrame) {
      if (this.holdFrame === -1) {
        this.remove();
        return;
      }
      this.frame = 0;
      this.holdFrame = -1;
    }
    if (this.holdFrame !== -1 && --this.holdFrame <= 0) {
      this.remove();
      return;
    }
    if (this.loop && this.repeats() && this.frame === (this.loop.end ?? this.clip.totalFrame) + 1) {
      this.frame = this.loop.begin;
    }
    this.show();
    this.frame++;
  }

  protected repeats(): boolean {
    return true;
  }

  remove(): void {
    this.isActive = false;
    for (const clip of this.clips) clip.detach();
  }

  private readonly dye = (part: Display): void => {
    part.tint = part.name === 'body' ? this.color : PLAIN;
  };

  private show(): void {
    for (const clip of this.clips) clip.gotoAndStop(this.frame + 1);
    if (this.color === PLAIN) return;
    for (const clip of this.clips) clip.eachMovieChild(this.dye);
  }
}
