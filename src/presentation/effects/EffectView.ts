import type { Display } from '../../engine/Display';
import type { EffectVO } from '../../fight/EffectVO';
import type { MivraClip } from '../../foundation/MivraClip';
import { AssetManager } from '../AssetManager';

/** The effect that covers the whole screen. To save pixels, its clip is made at half size and shown at double size. */
const FULL_SCREEN_EFFECT = 'kobg_effect_mc';
const UNTINTED = 0xffffff;

/** The attacker's own colour and size for an effect. */
export interface EffectStyle {
  readonly color?: string;
  readonly size?: number;
}

/** Plays the clip of one effect. The fight steps the clip, so that it runs at the fight's speed. */
export class EffectView {
  readonly clip: MivraClip;
  /** Smoke, glow and flames. They are drawn behind the fighters, which stay visible. */
  private readonly behind: MivraClip | null;
  isActive = false;
  /** Ticks until the effect is cut off; a shorter clip plays twice. With -1 the clip plays to its end. */
  holdFrame = -1;
  protected frame = 0;
  /** Tint of the children named `body`. All others are not tinted. */
  private color = UNTINTED;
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
    { color, size = 1 }: EffectStyle = {},
  ): void {
    const scale = effect.className === FULL_SCREEN_EFFECT ? 2 : size;
    const [usual] = this.clip.mcObj.colors ?? [];
    // A number, because the library would parse a string on every use.
    this.color = usual ? Number.parseInt((color ?? usual).slice(1), 16) : UNTINTED;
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

  /** Called on every frame of the fight. */
  render(): void {}

  /** Shows the next frame of the clip. */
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
    part.tint = part.name === 'body' ? this.color : UNTINTED;
  };

  private show(): void {
    for (const clip of this.clips) clip.gotoAndStop(this.frame + 1);
    if (this.color === UNTINTED) return;
    for (const clip of this.clips) clip.eachMovieChild(this.dye);
  }
}
