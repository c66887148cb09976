import type { Bitmap } from '../engine/Bitmap';
import { Ease, Tween } from '../engine/Tween';
import { Ress } from '../foundation/Ress';
import { Scene } from '../foundation/Scene';
import { Setting, SettingRow } from '../foundation/Setting';
import { UI } from '../foundation/UI';
import { goHome } from './goHome';
import { RowMark } from './RowMark';
import { sink } from './sink';
import { addReturn } from './stall';
import { ZOOM } from './style';

/** The y of the first row, the distance from row to row, and the height of a row's touch area. */
const [FIRST_ROW_Y, ROW_STEP, TOUCH_HEIGHT] = [30, 70, 60];
/** Colour of the rows that are not selected. */
const DIM = 0xa890b4;

/** The settings: five values, and an entry that saves them. Changes count only when they are saved. */
export class SettingScene extends Scene {
  private readonly setData = [...Setting.setData];
  private readonly setPic: Bitmap[] = [];
  private readonly setPicMove: Bitmap[] = [];
  private mark!: RowMark;
  private _label = 0;

  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addBg(this);
    UI.addPic(this, 'settingBg_png', x, y, true, ZOOM);
    const collector = UI.addPic(this, 'setBgR_png', x + 420, y, true, ZOOM);
    Tween.get(collector).to({ x: x + 125 }, 300, Ease.quadOut);
    UI.cover(this, collector);
    this.mark = this.addChild(new RowMark());
    for (const row of this.setData.keys()) this.addRow(row);
    this.select(0);
    addReturn(this, () => (this.isChanged ? '改动还没有保存' : ''));
  }

  private get isChanged(): boolean {
    return this.setData.some((value, row) => value !== Setting.setData[row]);
  }

  private addRow(row: number): void {
    const [x, y] = [UI.WINSIZE_W / 2 - 240, FIRST_ROW_Y + ROW_STEP * row];
    const title = UI.addPic(this, `set${row}_png`, x, y, false, ZOOM);
    const value = UI.addPic(this, this.pictureOf('set', row), x + (title.width + 12) * ZOOM, y, false, ZOOM);
    this.setPic.push(title);
    this.setPicMove.push(value);
    // A tap on a row's title chooses the previous value, a tap on the value chooses the next one.
    for (const [shown, step] of [[title, -1] as const, [value, 1] as const]) {
      const [width, top] = [(shown.width + 12) * ZOOM, y + (shown.height * ZOOM - TOUCH_HEIGHT) / 2];
      const tap = () => this.tap(row, step);
      sink(
        UI.addBtnTouch(this, 'topButton_png', shown.x, top, false, tap, width / 10, TOUCH_HEIGHT / 10),
        shown,
      );
    }
  }

  private pictureOf(kind: 'set' | 'setTxt', row: number): string {
    return `${kind}${row}${this.setData[row]}_png`;
  }

  /** The first tap selects a row, the next ones change its value. */
  private tap(row: number, step: number): void {
    if (row !== this._label) this.select(row);
    else if (row === SettingRow.SAVE) this.save();
    else this.change(row, step);
  }

  /** Wraps round at both ends. */
  private change(row: number, step: number): void {
    const count = Setting.choices[row].length;
    this.setData[row] = ((this.setData[row] - 1 + step + count) % count) + 1;
    this.setPicMove[row].texture = Ress.getTexture(this.pictureOf('set', row));
    this.select(row);
  }

  private select(row: number): void {
    this._label = row;
    for (const [i, title] of this.setPic.entries())
      for (const picture of [title, this.setPicMove[i]])
        if (i === row) UI.setNormal(picture);
        else UI.setUIImageColor(picture, DIM);
    const [title, value] = [this.setPic[row], this.setPicMove[row]];
    const width = value.x + value.width * ZOOM - title.x;
    this.mark.show(title.x, title.y + 18, width, 22, this.pictureOf('setTxt', row));
  }

  private save(): void {
    Setting.saveSetData(this.setData);
    goHome();
  }
}
