import type { Bitmap } from '../engine/Bitmap';
import type { EngineEvent } from '../engine/Dispatcher';
import { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import { Tween } from '../engine/Tween';
import { GameData } from '../fight/GameData';
import { GameRender, type renderFun } from '../fight/GameRender';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { UI } from '../foundation/UI';
import { GameInputer, GameInputType } from './GameInputer';
import { GameInterface } from './GameInterface';
import { type Entry, type Option, SetBtn } from './SetBtn';
import { SetBtnEvent } from './SetBtnEvent';
import { KEY_ENTRIES, SETTINGS } from './settings';

/** Smallest gap between entries that stand side by side, in pixels. */
const MIN_GAP = 40;
/** Lists with fewer entries never scroll. */
const SCROLLS_FROM = 8;

/** A list for keys and pointer. An arrow marks the selected entry. */
export class SetBtnGroup extends Display {
  /** All open lists, the newest last. Only the newest one with `keyEnable` reacts to keys. */
  private static open: readonly SetBtnGroup[] = [];

  /** While this is false, the list ignores keys and pointer. */
  keyEnable = true;
  startX = 100;
  startY = 50;
  /** Height of the visible part of a scrolling list; 0 for the height of its window. */
  endY = 0;
  /** Distance from one entry to the next. */
  gap = 75;
  /** 1: entries in a column, where left and right change the options. 0: entries side by side. */
  direct = 1;
  gameInputType: string = GameInputType.MENU;
  private _btns: SetBtn[] = [];
  private _arrow: Bitmap | null = null;
  private _arrowIndex = -1;
  private _scrollRect: Rectangle | null = null;
  private readonly step: renderFun = { _Fun: this.render, _This: this };

  initScroll(width: number, height: number): void {
    this._scrollRect = new Rectangle(0, 0, width, height);
    this.updateScroll();
  }

  initMainSet(): void {
    this.initMainBtns();
    this.initArrow();
    this.start();
  }

  initKeySet(): void {
    this.setBtnData(KEY_ENTRIES);
  }

  setBtnData(entries: readonly Entry[], arrowIndex = 0): void {
    this.clear();
    for (const { label, cn, options, optoinKey, optionValue } of entries) {
      const entry = this.addBtn(label, cn, options);
      if (optoinKey !== undefined) entry.optionKey = optoinKey;
      if (optionValue !== undefined) entry.setOptionByValue(optionValue);
    }
    this.initArrow(arrowIndex);
    this.start();
  }

  private start(): void {
    SetBtnGroup.open = [...SetBtnGroup.open.filter((list) => list !== this), this];
    GameRender.add(this.step, this);
    GameInputer.focus();
    GameInputer.enabled = true;
  }

  private clear(): void {
    for (const entry of this._btns) {
      entry.destory();
      entry.detach();
    }
    this._btns = [];
  }

  destory(): void {
    this.clear();
    GameRender.remove(this.step, this);
    SetBtnGroup.open = SetBtnGroup.open.filter((list) => list !== this);
  }

  initMainBtns(): void {
    this.clear();
    const { config } = GameData.I;
    for (const record of GameInterface.instance?.getSettingMenu?.() ?? SETTINGS) {
      const entry = this.addBtn(record.txt, record.cn, record.options);
      entry.onSelect = record.select ?? null;
      entry.optionKey = record.optoinKey ?? null;
      if (record.optoinKey) entry.setOptionByValue(config.getValueByKey(record.optoinKey));
      entry.hoverOut();
    }
    this.addBtn('APPLY', '应用');
  }

  addBtn(label: string, cn: string, options: readonly Option[] | null = null): SetBtn {
    const entry = new SetBtn(label, cn);
    const handle = (event: EngineEvent) => this.mouseHandler(event, entry);
    entry.events.addEventListener('mouseOver', handle);
    entry.events.addEventListener('click', handle);
    if (options) {
      entry.setOption(options);
      entry.events.addEventListener(SetBtnEvent.OPTION_CHANGE, this.onChangeOption, this);
    } else {
      entry.events.addEventListener(SetBtnEvent.SELECT, this.onSelect, this);
    }
    const last = this._btns.at(-1);
    const { startX, startY, gap } = this;
    if (this.direct === 1) entry.position.set(startX, startY + gap * this._btns.length);
    else entry.position.set(last ? last.x + Math.max(gap, last.right + MIN_GAP) : startX, startY);
    this._btns.push(entry);
    return this.addChild(entry);
  }

  /** Right edge of the last entry, for entries side by side. */
  get right(): number {
    const last = this._btns.at(-1);
    return last ? last.x + last.right : 0;
  }

  mouseHandler({ type }: EngineEvent, entry: SetBtn): void {
    if (!this.keyEnable) return;
    if (type === 'mouseOver') this.setArrowIndex(this._btns.indexOf(entry));
    else if (!entry.getOption()) entry.select();
  }

  initArrow(index = 0): void {
    this._arrow?.detach();
    this._arrow = UI.addPic(this, 'arrow_png', 0, 0);
    this._arrow.anchorOffsetX = this._arrow.width;
    this._arrow.anchorOffsetY = this._arrow.height / 2;
    this._arrowIndex = -1;
    this.setArrowIndex(index);
  }

  /** Wraps round at both ends. */
  setArrowIndex(index: number): void {
    const count = this._btns.length;
    if (index === this._arrowIndex || count === 0) return;
    this._arrowIndex = index < 0 ? count - 1 : index >= count ? 0 : index;
    const chosen = this._btns[this._arrowIndex];
    this._arrow?.position.set(chosen.x - 10, chosen.y + 15);
    for (const entry of this._btns) {
      if (entry === chosen) entry.hover();
      else entry.hoverOut();
    }
    SoundCtrl.I.sndSelect();
    this.moveScroll();
  }

  moveScroll(): void {
    const window = this._scrollRect;
    const count = this._btns.length;
    if (!window || this.direct !== 1 || count < SCROLLS_FROM) return;
    const seen = this.endY || window.height;
    if (this.height < seen) return;
    const step = (seen - this.startY) / count;
    Tween.removeTweens(window);
    Tween.get(window).to({ y: -this._arrowIndex * (step - this.gap) }, 200);
  }

  /** Applies the scroll position, which a tween changes. */
  updateScroll(): void {
    this.scrollRect = this._scrollRect;
  }

  /** Called once per frame. A press of OK selects the entry that was marked before this frame's arrow keys. */
  render(): void {
    if (this._scrollRect) this.updateScroll();
    const entry = this._btns[this._arrowIndex];
    const hasKeys = SetBtnGroup.open.findLast(({ keyEnable }) => keyEnable) === this;
    if (!hasKeys || !entry) return;
    const type = this.gameInputType;
    const isColumn = this.direct === 1;
    if (GameInputer.up(type, 1) && isColumn) this.setArrowIndex(this._arrowIndex - 1);
    if (GameInputer.down(type, 1) && isColumn) this.setArrowIndex(this._arrowIndex + 1);
    if (GameInputer.left(type, 1)) {
      if (isColumn) entry.prevOption();
      else this.setArrowIndex(this._arrowIndex - 1);
    }
    if (GameInputer.right(type, 1)) {
      if (isColumn) entry.nextOption();
      else this.setArrowIndex(this._arrowIndex + 1);
    }
    if (GameInputer.select(type, 1)) entry.select();
  }

  /** The new value counts from the next fight on. */
  onChangeOption({ optionKey, optionValue }: SetBtnEvent): void {
    GameData.I.config.setValueByKey(String(optionKey), optionValue);
  }

  onSelect(event: SetBtnEvent): void {
    this._btns.find(({ label }) => label === event.selectedLabel)?.onSelect?.();
    this.events.dispatchEvent(event);
  }
}
