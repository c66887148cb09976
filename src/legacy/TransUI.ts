import { GameRender, type renderFun } from '../fight/GameRender';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';
import { MainGame } from './MainGame';

/** A curtain that closes and opens. The caller adds `ui` to the display tree. */
export class TransUI {
  readonly ui = new MivraClip(['trans0_json'], Ress.getRes('trans_json') as MovieData, 'root');
  private _renderAnimateGap = 0;
  private _renderAnimateFrame = 0;
  private _rendering = true;
  private _fadInBack: (() => void) | null = null;
  private _fadOutBack: (() => void) | null = null;
  private readonly step: renderFun = { _Fun: this.render, _This: this };

  destory(): void {
    this.stopRender();
  }

  startRender(): void {
    this._renderAnimateGap = Math.ceil(MainGame.I.getFPS() / 30) - 1;
    this._renderAnimateFrame = 0;
    this._rendering = true;
    GameRender.add(this.step, this);
  }
  stopRender(): void {
    this._rendering = false;
    GameRender.remove(this.step, this);
  }

  render(): void {
    if (!this._rendering) return;
    if (this._renderAnimateGap > 0 && ++this._renderAnimateFrame < this._renderAnimateGap) return;
    this._renderAnimateFrame = 0;
    this.renderAnimate();
  }

  /** Plays one frame. After the last one it stops and calls back once. */
  renderAnimate(): void {
    if (this.ui.getCurrFrame() < this.ui.endFrame) {
      this.ui.nextFrame();
      return;
    }
    this.stopRender();
    const back = this._fadInBack ?? this._fadOutBack;
    this._fadInBack = this._fadOutBack = null;
    back?.();
  }

  fadIn(back: (() => void) | null = null): void {
    this._fadOutBack = null;
    this._fadInBack = back;
    this.ui.gotoAndStop('fadin');
    this.startRender();
  }
  fadOut(back: (() => void) | null = null): void {
    this._fadInBack = null;
    this._fadOutBack = back;
    this.ui.gotoAndStop('fadout');
    this.startRender();
  }
}
