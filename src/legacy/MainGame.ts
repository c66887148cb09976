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

/** What the keyboard game leads to. */
export interface Roads {
  title(): Istage;
  /** Opens the fight that has been set up. */
  fight(): void;
  /** Back to the title, out of whatever is open. */
  home(): void;
  end(): { showContinue(): void; showGameOver(): void };
}

type Callback = (() => void) | null;

/** The keyboard game: how it begins, and the ways through it. */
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

  /** Again whenever its screen is opened again; what has been made ready by then stays so. */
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
    // Somebody may have left meanwhile.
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

  /** Its screen is left: nothing of it hears keys any more. */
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
