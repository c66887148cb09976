import type { Display } from '../engine/Display';
import { TextField } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { Subcontractor } from '../startup/Subcontractor';
import { DesktopAssets } from './DesktopAssets';
import type { Istage } from './Istage';

/** The loading screen: loads the fonts and the resources that every fight needs. */
export class GameLoadingState implements Istage {
  private readonly _ui = new TextField();
  private _initBack: (() => void) | null = null;
  private _initFail: ((reason: unknown) => void) | null = null;

  display(): Display {
    return this._ui;
  }
  build(): void {
    this._ui.textColor = 0xffffff;
    this._ui.size = 20;
    this._ui.position.set(UI.WINSIZE_W / 2 - 120, UI.WINSIZE_H - 60);
  }
  afterBuild(): void {}
  destory(back: (() => void) | null = null): void {
    back?.();
  }

  msg(text: string): void {
    this._ui.text = text;
  }

  loadGame(back: (() => void) | null, fail: ((reason: unknown) => void) | null): void {
    this._initBack = back;
    this._initFail = fail;
    new Subcontractor((text) => this.msg(text)).load(['RES', 'ui']).then(
      () => this.loadConfigBack(),
      (reason) => this.loadConfigFail(reason),
    );
  }

  loadConfigBack(): void {
    DesktopAssets.I.loadFonts(() => this.loadAssetBack());
  }
  loadConfigFail(reason: unknown): void {
    this._initFail?.(reason);
  }

  loadAssetBack(): void {
    const back = this._initBack;
    this._initBack = this._initFail = null;
    back?.();
  }
}
