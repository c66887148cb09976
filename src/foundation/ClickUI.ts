import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import type { TouchEvent } from '../engine/TouchEvent';
import { Setting } from '../screens/Setting';
import { type Quarter, quarterOf, TURNS } from './quarters';
import { UI } from './UI';
import { UtilSound } from './UtilSound';

type Press = () => void;
export type PadActions = Readonly<Record<Quarter | 'choice' | 'cancel', Press>>;

/** A direction pad with two buttons, for working a menu as with arrow keys. One at a time. */
export class ClickUI {
  private static actions: PadActions | null = null;
  private static _direct: Quarter | null = null;

  /** Answers with the highlight, the pad and both buttons; they leave with their screen. */
  static addClick(screen: Display, actions: PadActions): readonly [Bitmap, Bitmap, Bitmap, Bitmap] {
    ClickUI.changePopup(actions);
    const held = UI.addPic(screen, 'control_arrow2_png', 0, 0, true);
    const rest = UI.addPic(screen, 'control_arrow1_png', 0, 0, true);
    const [x, y] = [held.width / 2 - 30, UI.WINSIZE_H - held.height / 2 + 30];
    for (const picture of [held, rest]) picture.position.set(x, y);
    held.alpha = 0;
    rest.alpha = Setting._joyAlpha;
    rest.touchEnabled = true;
    const point = ({ stageX, stageY }: TouchEvent) =>
      ClickUI.point(held, rest, quarterOf(stageX - x, stageY - y));
    const letGo = () => ClickUI.point(held, rest, null);
    rest.events.addEventListener('touchBegin', point);
    rest.events.addEventListener('touchMove', point);
    rest.events.addEventListener('touchEnd', letGo);
    rest.events.addEventListener('touchReleaseOutside', letGo);
    const button = (path: string, right: number, up: number, action: 'choice' | 'cancel') => {
      const made = UI.addBtn(screen, path, UI.WINSIZE_W - right, UI.WINSIZE_H - up, true, () =>
        ClickUI.actions?.[action](),
      );
      made.alpha = Setting._joyAlpha;
      return made;
    };
    return [
      held,
      rest,
      button('control_choice_png', 125, 80, 'choice'),
      button('control_cancel_png', 60, 190, 'cancel'),
    ];
  }

  /** The pad now works something else, such as a pop-up over its screen. */
  static changePopup(actions: PadActions): void {
    ClickUI.actions = actions;
  }

  static release(): void {
    ClickUI.actions = null;
    ClickUI._direct = null;
  }

  private static point(held: Bitmap, rest: Bitmap, to: Quarter | null): void {
    held.alpha = to ? Setting._joyAlpha : 0;
    rest.alpha = to ? 0 : Setting._joyAlpha;
    if (to) held.rotation = TURNS[to];
    const isNew = to !== null && to !== ClickUI._direct;
    ClickUI._direct = to;
    if (!isNew) return;
    UtilSound.playUISound();
    ClickUI.actions?.[to]();
  }
}
