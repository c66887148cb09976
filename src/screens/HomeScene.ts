import type { TextRun } from '../engine/TextField';
import type { MivraClip } from '../foundation/MivraClip';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { sdkConfig } from '../platform/sdkConfig';
import { DataGuide } from '../progress/DataGuide';
import { Arcade } from '../startup/Arcade';
import { Feedback } from './Feedback';
import { HomeMenu } from './HomeMenu';
import { sink } from './sink';
import { LAMPLIGHT } from './style';
import { heading, Tips } from './Tips';
import { UpdateDesc } from './UpdateDesc';

/** Frames of the title film: end of the loop before the menu, start of the menu, end of the loop behind the menu. */
const ON_FRAME = { startLoopEnd: 44, menu: 70, menuLoopEnd: 74 };
/** The x of the film's middle, and the stage height for which the film was made. */
const [FILM_MIDDLE, FILM_HEIGHT] = [641, 600];

const NEWS_DELAY_MS = 1200;

const CHOOSE: readonly TextRun[] = [
  heading('小提示：'),
  { text: '\n选择模式后\n再次点击进入战斗\n' },
  heading('小队模式：'),
  { text: '\n选择三个人物战斗\n一个人物失败后\n小队中下一个人物上场\n直到所有人物倒下' },
];

/** The title screen. A tap opens the main menu. */
export class HomeScene extends Scene {
  override get isEntrance(): boolean {
    return true;
  }

  override onEnter(): void {
    // Leaves any match with another player, and tells that player.
    LanLine.I.close();
    MatchLayer.FinishRoom();
    DataGuide.isGuiding = false;
    Arcade.leave();
    UI.addBg(this);
    UtilSound.playMusic();
    const title = this.addTitle();
    this.addVersion();
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    const start = UI.addBtnTouch(
      this,
      'topButton_png',
      x,
      y,
      true,
      () => {
        // The news also tells new players how to fight, so they see it before the menu.
        if (UpdateDesc.isDue) {
          this.tellNews();
          return;
        }
        start.detach();
        title.gotoAndPlay('menu');
      },
      UI.WINSIZE_W / 10,
      UI.WINSIZE_H / 10,
    );
    const write = () => SceneManager.Instance.pushScene(new Feedback(this));
    sink(UI.addBtnTouch(this, 'feedbackBtn_png', UI.WINSIZE_W - 100, 80, true, write));
    // Leaves time to see the title first.
    this.after(NEWS_DELAY_MS, () => this.tellNews());
  }

  private tellNews(): void {
    // Not while the player is writing feedback.
    if (UpdateDesc.isDue && this.touchChildren) SceneManager.Instance.pushScene(new UpdateDesc(this));
  }

  private addTitle(): MivraClip {
    const zoom = UI.WINSIZE_H / FILM_HEIGHT;
    const title = UI.addMovie(this, 'loading', UI.WINSIZE_W / 2);
    title.anchorOffsetX = FILM_MIDDLE;
    title.setScale(zoom);
    UI.cover(this, title);
    title.addFrameScript(this, [
      ...[ON_FRAME.startLoopEnd, () => title.gotoAndPlay('startLoop')],
      ...[ON_FRAME.menu, this.buildMenu],
      ...[ON_FRAME.menuLoopEnd, () => title.gotoAndPlay('menuLoop')],
    ]);
    title.gotoAndPlay('start');
    return title;
  }

  private buildMenu(): void {
    Tips.addGuideTips(this, CHOOSE);
    this.addChild(new HomeMenu());
  }

  private addVersion(): void {
    const version = UI.addText(this, `Version 1.1.${sdkConfig.version}`, 0, 0, false, 17).outline(
      LAMPLIGHT,
      3,
    );
    version.position.set(UI.WINSIZE_W / 2 + 310 - version.width, UI.WINSIZE_H - version.height);
  }
}
