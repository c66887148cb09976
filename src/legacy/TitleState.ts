import { GameMode } from '../content/GameMode';
import { Display } from '../engine/Display';
import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { CreditsLayer } from '../screens/CreditsLayer';
import { goHome } from '../screens/goHome';
import { openScene } from '../screens/openScene';
import { SelectHero } from '../screens/SelectHero';
import { EscapeToMenu } from './EscapeToMenu';
import { GameInterface, type MenuRecord } from './GameInterface';
import { GameUI } from './GameUI';
import type { Istage } from './Istage';
import { MainGame } from './MainGame';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnGroup } from './SetBtnGroup';
import { TransUI } from './TransUI';

/** Returns a function that opens the arcade of the current game, from its fighter selection on. */
const arcade = (mode: number) => () => {
  GameMode.currentMode = mode;
  openCurrentGame(new SelectHero(1));
};

/** Opens a screen of the current game. Escape leads back to this menu. */
function openCurrentGame(scene: Scene): void {
  openScene(scene);
  EscapeToMenu.open();
}

/** The title screen of the keyboard game: a menu of everything that can be played. */
export class TitleState implements Istage {
  private readonly view = new Display();
  private list: SetBtnGroup | null = null;
  /** The entry whose sub-menu is shown; null for the main menu. Sub-menus have an entry that leads back. */
  private above: MenuRecord | null = null;

  private readonly ways: Readonly<Record<string, () => void>> = {
    'TEAM ACRADE': arcade(GameMode.TEAM_ACRADE),
    'TEAM VS PEOPLE': this.fight(GameMode.TEAM_VS_PEOPLE),
    'TEAM VS CPU': this.fight(GameMode.TEAM_VS_CPU),
    'SINGLE ACRADE': arcade(GameMode.SINGLE_ACRADE),
    'SINGLE VS PEOPLE': () => GameUI.alert('TEAMS ONLY', '一个键盘上的两个人，各带一队来打'),
    'SINGLE VS CPU': this.fight(GameMode.SINGLE_VS_CPU),
    OPTION: () => this.showSettings(),
    TRAINING: this.fight(GameMode.TRAINING),
    CREDITS: () => openCurrentGame(new CreditsLayer(() => MainGame.I.goMenu())),
    'MORE GAMES': () => this.leave(),
    BACK: () => this.showMenu(),
    APPLY: () => this.showMenu(),
    'P1 KEY SET': () =>
      GameUI.alert('P1 KEYS', 'W A S D 移动　J 砍　K 跳　L 闪　U 技　O 必杀　I 援　J + K 变身'),
    'P2 KEY SET': () =>
      GameUI.alert('P2 KEYS', '方向键移动　1 砍　2 跳　3 闪　4 技　5 必杀　6 援　1 + 2 变身'),
  };

  display(): Display {
    return this.view;
  }
  build(): void {
    EscapeToMenu.close();
    UtilSound.playMusic();
    UI.addBg(this.view);
    UI.addShelter(this.view);
    const hint = UI.addText(
      this.view,
      '方向键选择，回车确定',
      UI.WINSIZE_W - 20,
      UI.WINSIZE_H - 36,
      false,
      18,
      0xffe9c4,
    );
    hint.anchorOffsetX = hint.width;
    this.showMenu();
  }
  afterBuild(): void {}
  destory(back: (() => void) | null = null): void {
    this.list?.destory();
    this.list = null;
    back?.();
  }

  private openList(): SetBtnGroup {
    this.list?.destory();
    this.list?.detach();
    this.list = this.view.addChild(new SetBtnGroup());
    this.list.events.addEventListener(SetBtnEvent.SELECT, this.choose, this);
    return this.list;
  }

  private showMenu(above: MenuRecord | null = null): void {
    this.above = above;
    const records = above?.children ?? GameInterface.getDefaultMenu();
    const entries = records.map(({ txt, cn }) => ({ label: txt, cn }));
    const list = this.openList();
    list.gap = 68;
    list.startY = 36;
    list.setBtnData(above ? [...entries, { label: 'BACK', cn: '返回' }] : entries);
  }

  private showSettings(): void {
    const list = this.openList();
    list.initScroll(UI.WINSIZE_W, UI.WINSIZE_H);
    list.endY = UI.WINSIZE_H - 40;
    list.initMainSet();
  }

  private choose({ selectedLabel }: SetBtnEvent): void {
    if (GameUI.showingDialog() || selectedLabel === null) return;
    const record = this.above
      ? null
      : GameInterface.getDefaultMenu().find(({ txt }) => txt === selectedLabel);
    if (record?.children) this.showMenu(record);
    else this.ways[selectedLabel]?.();
  }

  /** Returns a function that closes the curtain, then starts a fight in this mode. */
  private fight(mode: number): () => void {
    return () => {
      GameMode.currentMode = mode;
      if (this.list) this.list.keyEnable = false;
      const curtain = new TransUI();
      this.view.addChild(curtain.ui);
      curtain.fadIn(() => MainGame.I.goSelect());
    };
  }

  /** Shows the host's other games. Without any, it offers to open the current game. */
  private leave(): void {
    if (GameInterface.instance?.moreGames) MainGame.I.moreGames();
    else GameUI.confrim('LEAVE', '去今天的擂台？', goHome);
  }
}
