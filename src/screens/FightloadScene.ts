import { GameMode } from '../content/GameMode';
import { Display } from '../engine/Display';
import type { TextRun } from '../engine/TextField';
import { Tween } from '../engine/Tween';
import { FightSetup } from '../fight/FightSetup';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { servHttp } from '../platform/servHttp';
import { DataGuide } from '../progress/DataGuide';
import { Rehearsal } from '../startup/Rehearsal';
import { hangCurtain } from './curtain';
import { FightWaitScene } from './FightWaitScene';
import { fetchNext } from './fetchNext';
import { GameScene } from './GameScene';
import { LoadingBar } from './LoadingBar';
import { openScene } from './openScene';
import { ShadowPlay } from './ShadowPlay';
import { ZOOM } from './style';
import { heading, Tips } from './Tips';
import { VersusCards } from './VersusCards';
import { offerWayOut } from './waitForOther';

/** Waiting times: before the loading, after it, for reading the cards, and while the curtain closes. */
const [LOADING_DELAY_MS, LOADED_MS, CARDS_MS, CURTAIN_MS] = [300, 800, 3000, 1000];
/** Milliseconds until the closing curtain hides the whole screen. */
const CURTAIN_CLOSED_MS = 570;

/** Names of the statistics that count how many players get this far, by mode. */
const COUNTERS: Readonly<Record<number, string>> = {
  [GameMode.SINGLE_VS_PEOPLE]: 'invite_times',
  [GameMode.TRAINING]: 'signcash_times',
};

/** Distance from the middle of the screen to the outer edge of the cards, and width of a panel with hints. */
const [CARDS_HALF_WIDTH, HINTS_WIDTH] = [260, 192];

const HINTS: readonly TextRun[] = [
  heading('小提示：'),
  { text: '\n小队模式可选择\n人物出战顺序\n\n顺序点击人物卡片\n选择完毕后进入战斗' },
];

const KEYS: readonly TextRun[] = [
  heading('键盘这样打：'),
  { text: '\nA D 走，S 挡\nJ 砍，K 跳，L 闪\nU 技，O 必，I 援\nP 变身' },
];

/** The loading screen of a fight. Shows the fighters of both sides meanwhile. */
export class FightloadScene extends Scene {
  private theatre: ShadowPlay | null = null;
  private heroIcon: VersusCards | null = null;
  private keys: Display | null = null;
  private bar!: LoadingBar;
  /** True when everything is loaded and the fight may start. */
  private playGame = false;

  override onEnter(): void {
    UI.addBg(this);
    if (!DataGuide.isGuiding) {
      UtilSound.playFightMusic('loading_mp3');
      this.theatre = this.addChild(new ShadowPlay());
      this.heroIcon = new VersusCards(() => this.gotoGame());
      this.heroIcon.position.set(UI.WINSIZE_W / 2 + 10, UI.WINSIZE_H / 2 + 20);
      this.heroIcon.setScale(ZOOM);
      this.addChild(this.heroIcon);
    }
    this.bar = this.addChild(new LoadingBar('进入中...'));
    if (GameMode.isTeamMode() && !GameMode.isLan()) this.addHints();
    // Players who follow an invitation have seen neither the tutorial nor the news.
    if (GameMode.isNetwork() && MatchLayer.isInvited && !GameScene._isMobile) {
      this.keys = this.addChild(new Display());
      Tips.addTips(this.keys, KEYS);
    }
    this.after(LOADING_DELAY_MS, () => this.preloadFightResource());
  }

  /** Puts the hints beside the cards, and shrinks them on narrow screens. */
  private addHints(): void {
    const panel = this.addChild(new Display());
    const scale = Math.min(1, (UI.WINSIZE_W / 2 - CARDS_HALF_WIDTH) / HINTS_WIDTH);
    panel.setScale(scale);
    panel.position.set(UI.WINSIZE_W - HINTS_WIDTH * scale, 150);
    Tips.addGuideTips(panel, HINTS, [0, 0]);
  }

  private async preloadFightResource(): Promise<void> {
    const groups = FightSetup.groups(GameMode.isTeamMode());
    // A retry opens this screen again, because in online matches no other one leads into the fight.
    if (await fetchNext(this, groups, this.bar, new FightloadScene()))
      // Leaves time to read the keys.
      this.after(this.keys ? CARDS_MS : LOADED_MS, () => this.entryGame());
  }

  private entryGame(): void {
    const counter = COUNTERS[GameMode.currentMode];
    if (DataGuide.isGuiding) servHttp.visit('guide_step', 1);
    else if (counter) servHttp.visit(counter);
    if (GameMode.isNetwork()) {
      const shown = [this.theatre, this.heroIcon, this.keys];
      openScene(new FightWaitScene(shown.filter((each) => each !== null)));
      return;
    }
    if (GameMode.isLan()) {
      this.bar.text = '等待对方进场...';
      offerWayOut(this, UI.WINSIZE_H / 2 + 110);
      LanLine.I.currentMsg = { loadOpp: true };
      return;
    }
    this.playGame = true;
    Tween.get(this.bar).to({ y: 90, alpha: 0 }, 500);
    this.gotoGame();
  }

  /** Closes the curtain, once everything is loaded and every team has its order. */
  private gotoGame(): void {
    if (!this.playGame || this.heroIcon?.isOrdered === false) return;
    this.playGame = false;
    this.theatre?.strikeGong();
    this.after(CARDS_MS, () => {
      const curtain = hangCurtain(this, -UI.WINSIZE_W / 2);
      Tween.get(curtain).to({ x: UI.WINSIZE_W / 2 }, 500);
      // A hidden trial fight prepares the browser. The tutorial would count its moves as the player's.
      if (!DataGuide.isGuiding) this.after(CURTAIN_CLOSED_MS, () => this.addChildAt(new Rehearsal(), 0));
      this.after(CURTAIN_MS, () => openScene(new GameScene()));
    });
  }
}
