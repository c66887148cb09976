import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import type { TextField, TextRun } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { DataGuide } from '../progress/DataGuide';

/** Height of the panel's picture, and the part of it that is the border. */
const [PANEL_HEIGHT, BORDER] = [140, 30];

/** The upper left corner of a panel. */
type Place = readonly [x: number, y: number];

export const heading = (text: string): TextRun => ({ text, bold: true, textColor: 0xf97058 });

/** A panel with a few lines, by default in the upper right of a screen. It disappears with the screen. */
export class Tips {
  /** The picture and the text of the newest panel. */
  static _guideBg: Bitmap | null = null;
  static _guideTxt: TextField | null = null;

  /** Adds the panel only for new players. */
  static addGuideTips(screen: Display, runs: readonly TextRun[] = [], place = Tips.usualPlace()): void {
    if (DataGuide.isGuide) Tips.addTips(screen, runs, place);
  }

  static changeGuideTips(runs: readonly TextRun[] = []): void {
    if (DataGuide.isGuide) Tips.changeTips(runs);
  }

  private static usualPlace(): Place {
    return [UI.WINSIZE_W - 200, 150];
  }

  static addTips(screen: Display, runs: readonly TextRun[] = [], [x, y] = Tips.usualPlace()): void {
    Tips._guideBg = UI.addPic(screen, 'guideTipBg_png', x, y);
    Tips._guideTxt = UI.addText(screen, '', x + 5, y + 15, false, 17, 0xffffff);
    Tips.changeTips(runs);
  }

  static changeTips(runs: readonly TextRun[] = []): void {
    if (!Tips._guideBg || !Tips._guideTxt) return;
    Tips._guideTxt.runs = runs;
    Tips._guideBg.scaleY = (Tips._guideTxt.height + BORDER) / PANEL_HEIGHT;
  }

  /** Removes the newest panel, for screens on which it covers something that the player can choose. */
  static remove(): void {
    Tips._guideBg?.detach();
    Tips._guideTxt?.detach();
    Tips._guideBg = Tips._guideTxt = null;
  }
}
