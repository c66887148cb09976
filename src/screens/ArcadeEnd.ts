import type { Display } from '../engine/Display';
import { Shape } from '../engine/Shape';
import { Tween } from '../engine/Tween';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { backSign } from './backSign';
import { goHome } from './goHome';
import { LAMPLIGHT, NIGHT } from './style';

/** The closing credits. `goesOn` puts a line closer to the one before, whose sentence it continues. */
const CREDITS: readonly (readonly [text: string, size: number, goesOn?: true])[] = [
  ['恭喜！整条巷子的灯，今晚都是你点亮的。', 20],
  ['谢谢你一路打到山门，街坊们都看着呢。', 17],
  ['还不过瘾？到设置里把对手调强一点。', 17],
  ['叫上朋友来比一场，', 17],
  ['输的人请吃包子。', 17, true],
  ['安卓版也在巷口等你。', 17],
  ['手机版很快就能面对面联机，', 17],
  ['一张桌子、两部手机就够。', 17, true],
  ['搭台、画灯、敲锣：巷尾擂台的街坊们', 17],
  ['谢谢每一位来打擂的人', 17],
  ['谢谢每一位来看热闹的人', 17],
  ['谢谢替我们吆喝的人', 17],
  ['谢谢给灯添过油的人', 17],
];
/** Pixels by which the credits move up. */
const CREDITS_RISE = 765;

/** The end of the arcade: the whole town lights up, and the credits roll. */
export class ArcadeEnd extends Scene {
  override onEnter(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    this.addChild(new Shape().fillRect(0, 1, x - 320, 0, 640, 480));
    const town = UI.addPic(this, 'endingBg_png', x, y, true);
    town.alpha = 0;
    Tween.get(town).to({ alpha: 1 }, 20_000);
    UI.addPic(this, 'gatePosts_png', x, y, true);
    UtilSound.playUISound('acradeEnd');
    const title = UI.addPic(this, 'endTitle_png', x, y, true, 3);
    UI.cover(this, title);
    this.flash(title);
    this.after(600, () => this.gleam());
    this.after(1500, () => this.roll(title));
  }

  /** Shrinks the title to its normal size, in a white flash that fades. */
  private flash(title: Display): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const letters = UI.addPic(this, 'endTitle_png', x, y, true, 3);
    const white = new Shape().fillRect(0xffffff, 1, x - 320, 0, 640, 480);
    white.mask = letters;
    Tween.get(this.addChild(white)).to({ alpha: 0 }, 500);
    for (const each of [title, letters]) Tween.get(each).to({ scaleX: 1, scaleY: 1 }, 500);
    this.after(550, () => this.removeChild(white, letters));
  }

  /** Moves a light across the letters of the title. */
  private gleam(): void {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const letters = UI.addPic(this, 'endTitle_png', x, y, true);
    const light = UI.addPic(this, 'endTitle0_png', x - 350, y, true);
    light.mask = letters;
    Tween.get(light).to({ x: x + 350 }, 500);
    this.after(550, () => this.removeChild(light, letters));
  }

  private roll(title: Display): void {
    const x = UI.WINSIZE_W / 2;
    let y = UI.WINSIZE_H + 20;
    const rising = CREDITS.map(([text, size, goesOn], i): Display => {
      if (i > 0) y += goesOn ? 30 : 50;
      return UI.addText(this, text, x, y, true, size, LAMPLIGHT).outline(NIGHT, 4);
    });
    rising.push(title, backSign(this, x, UI.WINSIZE_H - 85 + CREDITS_RISE, goHome));
    for (const each of rising) Tween.get(each).to({ y: each.y - CREDITS_RISE }, 30_000);
  }
}
