import { btn_actionCtrl } from '../../control/btn_actionCtrl';
import { Display } from '../../engine/Display';
import type { MivraClip } from '../../foundation/MivraClip';
import { UI } from '../../foundation/UI';
import { DataGuide } from '../../progress/DataGuide';
import { TwoDigits } from './Digits';

/** The x of the number, which places it above the caption of the counter. */
const NUMBER_X = -14;
/** How far the counter extends from its position to the left, and down, in pixels. */
const [WIDTH, HEIGHT] = [49, 46];
/** The y of the counter. In the tutorial it is lower, below the sign and the button beside it. */
const [USUAL_Y, TUTORIAL_Y] = [80, 124];

/** The combo counter of one side. */
export class HitsUI {
  private _isShow = false;
  private readonly digits: TwoDigits;

  constructor(
    private readonly clip: MivraClip,
    private readonly side: number,
  ) {
    const ct = new Display();
    ct.x = NUMBER_X;
    clip.addChild(ct);
    this.digits = new TwoDigits(ct, 'hits_num_mc', -20, 0, true);
    clip.visible = false;
    const rest = () => clip.stop();
    clip.addFrameScript(this, [
      ...[0, () => this.appear(false)],
      ...[9, () => this.appear(true)],
      ...[19, rest],
      ...[37, rest],
      ...[55, () => clip.gotoAndStop(1)],
    ]);
  }

  private appear(on: boolean): void {
    this.clip.visible = on;
  }

  /** Hides the counter with the rest of the HUD. It goes on counting and fading meanwhile. */
  setVisible(on: boolean): void {
    this.clip.renderable = on;
  }

  /** Shows the number of hits on `screen`, the layer above the whole fight. */
  show(hits: number, screen: Display): void {
    this.clip.visible = true;
    screen.addChild(this.clip);
    this.digits.number = hits;
    const y = DataGuide.isGuiding ? TUTORIAL_Y : USUAL_Y;
    this.clip.position.set(this.besideThumbs(y + HEIGHT), y);
    this.clip.gotoAndPlay(this._isShow ? 'update' : 'fadin');
    this._isShow = true;
  }

  /** Returns the x of the counter. It moves towards the middle if a touch button covers its usual place. */
  private besideThumbs(foot: number): number {
    let x = UI.WINSIZE_W / 2 + (this.side === 1 ? -350 : 350);
    // The buttons of a row come from the outside in, so one pass is enough.
    for (const button of btn_actionCtrl.instance?.control_btn.values() ?? []) {
      if (!button.isOnStage || !button.parent) continue;
      const { x: left, y: top, width } = button.getTransformedBounds(button.parent);
      if (top > foot || x <= left || x - WIDTH >= left + width) continue;
      x = this.side === 1 ? left + width + WIDTH : left;
    }
    return x;
  }

  hide(): void {
    if (!this._isShow) return;
    this._isShow = false;
    this.clip.gotoAndPlay('fadout');
  }

  destory(): void {
    this.clip.stop();
    this.clip.detach();
  }
}
