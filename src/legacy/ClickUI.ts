import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import type { TouchEvent } from '../engine/TouchEvent';
import { type Quarter, quarterOf, TURNS } from '../foundation/quarters';
import { Setting } from '../foundation/Setting';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';

/** Called with the screen that the pad controls, as `this` and as argument. */
type Press = (screen: never) => void;
type Presses = readonly [up: Press, down: Press, left: Press, right: Press, choice: Press, cancel: Press];

const DIRECTS: Readonly<Record<Quarter, number>> = { up: 1, down: 2, left: 3, right: 4 };

/** An on-screen direction pad with OK and cancel, for menus made for arrow keys. Only one is in use at a time. */
export class ClickUI {
  static _arrow1: Bitmap | null = null;
  /** Highlights the pressed direction. */
  static _arrow2: Bitmap | null = null;
  static _choice: Bitmap | null = null;
  static _cancel: Bitmap | null = null;
  static _centerPoint = { x: 0, y: 0 };
  static _parent: Display | null = null;
  /** The pressed direction: 0 none, 1 up, 2 down, 3 left, 4 right. */
  static _direct = 0;
  static _funS: Press | null = null;
  static _funX: Press | null = null;
  static _funZ: Press | null = null;
  static _funY: Press | null = null;
  static _fun1: Press | null = null;
  static _fun2: Press | null = null;

  /** Adds the pad to `screen`. Returns the highlight, the pad, the OK button and the cancel button. */
  static addClick(screen: Display, ...presses: Presses): readonly [Bitmap, Bitmap, Bitmap, Bitmap] {
    ClickUI.changePopup(screen, ...presses);
    const held = UI.addPic(screen, 'control_arrow2_png', 0, 0, true);
    const rest = UI.addPic(screen, 'control_arrow1_png', 0, 0, true);
    const centre = { x: held.width / 2 - 30, y: UI.WINSIZE_H - held.height / 2 + 30 };
    for (const { position } of [held, rest]) position.set(centre.x, centre.y);
    rest.touchEnabled = true;
    rest.events.addEventListener('touchBegin', ClickUI.clickDown);
    rest.events.addEventListener('touchMove', ClickUI.clickDown);
    rest.events.addEventListener('touchEnd', ClickUI.clickUp);
    rest.events.addEventListener('touchReleaseOutside', ClickUI.clickUp);
    const button = (path: string, right: number, up: number, press: '_fun1' | '_fun2') => {
      const [x, y] = [UI.WINSIZE_W - right, UI.WINSIZE_H - up];
      const made = UI.addBtn(screen, path, x, y, true, () => ClickUI.call(ClickUI[press]));
      made.alpha = Setting._joyAlpha;
      return made;
    };
    ClickUI._arrow1 = rest;
    ClickUI._arrow2 = held;
    ClickUI._centerPoint = centre;
    ClickUI._choice = button('control_choice_png', 125, 80, '_fun1');
    ClickUI._cancel = button('control_cancel_png', 60, 190, '_fun2');
    ClickUI.clickUp();
    return [held, rest, ClickUI._choice, ClickUI._cancel];
  }

  /** Lets the pad control another screen, such as a pop-up over the first one. */
  static changePopup(screen: Display, ...presses: Presses): void {
    ClickUI._parent = screen;
    [ClickUI._funS, ClickUI._funX, ClickUI._funZ, ClickUI._funY, ClickUI._fun1, ClickUI._fun2] = presses;
  }

  static release(): void {
    ClickUI._parent = null;
    ClickUI._funS = ClickUI._funX = ClickUI._funZ = ClickUI._funY = ClickUI._fun1 = ClickUI._fun2 = null;
    ClickUI._arrow1 = ClickUI._arrow2 = null;
    ClickUI._centerPoint = { x: 0, y: 0 };
    ClickUI._direct = 0;
  }

  static clickDown({ stageX, stageY }: TouchEvent): void {
    const { _arrow1, _arrow2, _centerPoint } = ClickUI;
    if (!_arrow1 || !_arrow2) return;
    const to = quarterOf(stageX - _centerPoint.x, stageY - _centerPoint.y);
    _arrow2.rotation = TURNS[to];
    _arrow2.alpha = Setting._joyAlpha;
    _arrow1.alpha = 0;
    if (DIRECTS[to] === ClickUI._direct) return;
    ClickUI._direct = DIRECTS[to];
    UtilSound.playUISound();
    const { _funS: up, _funX: down, _funZ: left, _funY: right } = ClickUI;
    ClickUI.call({ up, down, left, right }[to]);
  }

  static clickUp(): void {
    ClickUI._direct = 0;
    if (ClickUI._arrow1) ClickUI._arrow1.alpha = Setting._joyAlpha;
    if (ClickUI._arrow2) ClickUI._arrow2.alpha = 0;
  }

  private static call(press: Press | null): void {
    press?.call(ClickUI._parent as never, ClickUI._parent as never);
  }
}
