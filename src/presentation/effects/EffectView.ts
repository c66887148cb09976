import type { EffectVO } from '../../fight/EffectVO';
import type { MivraClip } from '../../foundation/MivraClip';
import { AssetManager } from '../AssetManager';

/** Fills half the screen's measure, so that it needs a quarter of the pixels. */
const SCREEN_WIDE = 'kobg_effect_mc';

/** Plays the clip of one effect. The fight steps it, so that it keeps the fight's pace. */
export class EffectView {
  readonly clip: MivraClip;
  isActive = false;
  /** Ticks after which it ends, whatever its length; -1 for its own. */
  holdFrame = -1;
  protected frame = 0;
  private readonly loop: { readonly begin: number; readonly end?: number } | undefined;

  constructor(className: string) {
    this.clip = AssetManager.I.getEffect(className);
    this.loop = this.clip.getLabels()?.loop;
  }

  start(effect: EffectVO, x: number, y: number, direct = 1): void {
    const scale = effect.className === SCREEN_WIDE ? 2 : 1;
    this.clip.position.set(x, y);
    this.clip.scale.set(direct * scale, scale);
    this.clip.blendMode = effect.blendMode === 'add' ? 'add' : 'normal';
    this.frame = 0;
    this.holdFrame = -1;
    this.isActive = true;
    this.show();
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
    this.clip.detach();
  }

  private show(): void {
    this.clip.gotoAndStop(this.frame + 1);
  }
}
