import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import type { TextField, TextRun } from '../engine/TextField';
import { UI } from '../foundation/UI';
import { DataGuide } from '../progress/DataGuide';

/** How high the panel's picture is, and how much of that is its edge. */
const [HIGH, EDGE] = [140, 30];

/** Of a panel's upper left corner. */
type Place = readonly [x: number, y: number];

export const heading = (text: string): TextRun => ({ text, bold: true, textColor: 0xf97058 });

/** A panel with a few lines, at the upper right of a screen unless told otherwise. It goes with its screen. */
export class Tips {
  /** Of the newest panel. */
  static _guideBg: Bitmap | null = null;
  static _guideTxt: TextField | null = null;

  /** For newcomers only. */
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
    Tips._guideBg.scaleY = (Tips._guideTxt.height + EDGE) / HIGH;
  }

  /** Where it lies over what is to be chosen, the first tap takes it away. */
  static remove(): void {
    Tips._guideBg?.detach();
    Tips._guideTxt?.detach();
    Tips._guideBg = Tips._guideTxt = null;
  }
}
