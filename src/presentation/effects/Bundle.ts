import type { FighterMain } from '../../fighter/FighterMain';
import type { MivraClip } from '../../foundation/MivraClip';
import { AssetManager } from '../AssetManager';
import { ownColors } from '../ownColors';

/** The bundle appears when the fighter has been hidden for this many frames. Fast leaps take fewer. */
const APPEARANCE_FRAME = 4;
/** Fight frames for which each frame of the clip is shown. */
const FRAME_HOLD = 3;

/** A struggling bundle of cloth in the opponent's colour. It is shown in place of a fighter that a move has hidden. */
export class Bundle {
  private clip: MivraClip | null = null;
  private hidden = 0;
  /** How much the last hit flattens the bundle, as a share of its height. */
  private flat = 0;

  reactToHit(): void {
    this.flat = 0.3;
  }

  follow(fighter: FighterMain): void {
    const display = fighter.getDisplay();
    this.hidden = display?.parent && !display.visible ? this.hidden + 1 : 0;
    if (!display?.parent || this.hidden < APPEARANCE_FRAME) {
      this.clip?.detach();
      return;
    }
    this.clip ??= AssetManager.I.getEffect('bundle_mc');
    const { clip } = this;
    if (clip.parent !== display.parent) display.parent.addChild(clip);
    clip.gotoAndStop(1 + (Math.floor(this.hidden / FRAME_HOLD) % clip.totalFrame));
    clip.position.set(display.x, display.y);
    clip.scale.set(1 + this.flat, 1 - this.flat);
    this.flat *= 0.75;
    const [color = '#ffffff'] = ownColors(fighter.getCurrentTarget()?.getDisplay() ?? null);
    const cloth = clip.getChildMovie('body');
    if (cloth) cloth.tint = Number.parseInt(color.slice(1), 16);
  }

  leave(): void {
    this.clip?.detach();
  }
}
