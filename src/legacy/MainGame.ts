import type { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import type { Stage } from '../engine/Stage';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { GameRender } from '../fight/GameRender';
import { GameInputer } from './GameInputer';
import { GameInterface } from './GameInterface';
import { GameLoadingState } from './GameLoadingState';
import { GameLoger } from './GameLoger';
import type { Istage } from './Istage';
import { setDefaultKeys } from './keySets';
import { ResUtils } from './ResUtils';
import { VondStageCtrl } from './VondStageCtrl';

/** Opens or creates the screens of the keyboard game. */
export interface Roads {
  title(): Istage;
  /** Opens the fight that `FightSetup` describes. */
  fight(): void;
  /** Returns to the title from any screen. */
  home(): void;
  end(): { showContinue(): void; showGameOver(): void };
}

type Callback = (() => void) | null;

/** Starts the keyboard game and leads from screen to screen. */
export class MainGame {
  static readonly VERSION = 'V3.1';
  static readonly VERSION_DATE = '2018.1.1';
  private static instance: MainGame | null = null;

  root: Display | null = null;
  stage: Stage | null = null;
  roads: Roads | null = null;
  private stageCtrl: VondStageCtrl | null = null;
  private fps = 60;

  static get I(): MainGame {
    MainGame.instance ??= new MainGame();
    return MainGame.instance;
  }

  /** Called each time the game's screen opens. Its resources are loaded only once. */
  initlize(
    root: Display,
    stage: Stage,
    back: Callback = null,
    fail: ((reason: unknown) => void) | null = null,
  ) {
    this.root = root;
    this.stage = stage;
    ResUtils.I.initalize(() => this.boot(root, stage, back, fail), fail);
  }

  private boot(root: Display, stage: Stage, back: Callback, fail: ((reason: unknown) => void) | null): void {
    // The screen may have been closed during the loading.
    if (!root.isOnStage) return;
    GameLoger.log('frames');
    GameRender.isRender = true;
    GameRender.initlize(root);
    GameLoger.log('keys');
    GameInputer.initlize(stage, () => this.fps);
    GameLoger.log('data');
    GameData.I.loadData();
    setDefaultKeys(GameData.I.config);
    GameInputer.updateConfig();
    root.scrollRect = new Rectangle(0, 0, stage.stageWidth, stage.stageHeight);
    GameLoger.log('stage');
    this.stageCtrl = new VondStageCtrl(root);
    const loading = new GameLoadingState();
    this.stageCtrl.goStage(loading);
    loading.loadGame(back, fail);
  }

  /** Called when the game's screen closes. Ends the current view, so that it no longer reacts to keys. */
  close(): void {
    this.stageCtrl?.clean();
    this.stageCtrl = null;
  }

  getFPS(): number {
    return this.fps;
  }
  setFPS(fps: number): void {
    this.fps = fps;
  }

  resetDefault(): void {
    GameCtrl.I.autoEndRoundAble = GameCtrl.I.autoStartAble = true;
  }

  goLogo(): void {
    this.setFPS(30);
    if (this.roads) this.stageCtrl?.goStage(this.roads.title(), true, true);
  }
  goMenu(): void {
    this.resetDefault();
    this.roads?.home();
  }
  goSelect(): void {
    this.roads?.fight();
  }
  goContinue(): void {
    this.roads?.end().showContinue();
  }
  goGameOver(): void {
    this.roads?.end().showGameOver();
  }

  moreGames(): void {
    GameInterface.instance?.moreGames?.();
  }
  submitScore(): void {
    GameInterface.instance?.submitScore?.(GameData.I.score);
  }
  showRank(): void {
    GameInterface.instance?.showRank?.();
  }
}
