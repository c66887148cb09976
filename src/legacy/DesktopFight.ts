import { DefPve } from '../content/DefPve';
import { GameMode } from '../content/GameMode';
import { FighterAICtrl } from '../control/FighterAICtrl';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { GameRender, type renderFun } from '../fight/GameRender';
import type { GameRunDataVO } from '../fight/GameRunDataVO';
import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { GameEvent } from '../foundation/GameEvent';
import { GameScene } from '../screens/GameScene';
import { FighterKeyCtrl } from './FighterKeyCtrl';
import { GameInputer, GameInputType } from './GameInputer';
import { MainGame } from './MainGame';
import { PauseDialog } from './PauseDialog';

/** A fight for one or two players at one keyboard. Escape pauses it. */
export class DesktopFight extends GameScene {
  private match: GameRunDataVO | null = null;
  private pauseDialog: PauseDialog | null = null;
  private readonly keys: renderFun = { _Fun: this.renderPause, _This: this };

  override onEnter(): void {
    super.onEnter();
    this.match = GameCtrl.I.gameRunData;
    GameRender.add(this.keys, this);
    GameEvent.addEventListener(GameEvent.PAUSE_GAME, this.showPause, this);
    GameEvent.addEventListener(GameEvent.RESUME_GAME, this.hidePause, this);
  }

  override onExit(): void {
    GameRender.remove(this.keys, this);
    GameEvent.removeEventListener(GameEvent.PAUSE_GAME, this.showPause, this);
    GameEvent.removeEventListener(GameEvent.RESUME_GAME, this.hidePause, this);
    this.pauseDialog?.destory();
    this.pauseDialog = null;
    super.onExit();
  }

  override playerController(side: number): IFighterActionCtrl {
    return new FighterKeyCtrl(side === 1 ? GameInputType.P1 : GameInputType.P2);
  }

  override computerController(_side: number, fighter: FighterMain): IFighterActionCtrl {
    return new FighterAICtrl(DefPve.customData[GameData.I.config.AI_level - 1], fighter);
  }

  override leave(): void {
    MainGame.I.goMenu();
  }

  private renderPause(): void {
    const fight = GameCtrl.I;
    if (GameInputer.back(1)) this.pause();
    else if (fight.isRunning && !this.isPaused && GameInputer.select(GameInputType.MENU, 1)) fight.skip();
  }

  /**
   * Called by the pause button and by Escape. Resumes a paused fight, skips an introduction or a winner's pose, or
   * pauses.
   */
  protected override pause(): void {
    const fight = GameCtrl.I;
    if (!fight.isRunning) return;
    if (this.isPaused) fight.resume(true);
    else if (!fight.skip()) fight.pause(true);
  }

  private get isPaused(): boolean {
    return this.pauseDialog?.isShowing() ?? false;
  }

  private showPause(): void {
    this.pauseDialog ??= new PauseDialog();
    this.addChild(this.pauseDialog);
    this.pauseDialog.show();
  }
  private hidePause(): void {
    this.pauseDialog?.hide();
  }

  /** Asks for another match after every fight between two players; against the computer, only after a defeat. */
  override showResult(localPlayerWon: boolean): void {
    this._GameState = null;
    // A match can also end while the pause menu is open.
    this.hidePause();
    GameRender.initlize(this);
    GameCtrl.I.gameRunData.continueLoser = this.match?.continueLoser ?? null;
    if (localPlayerWon && !GameMode.isVsPeople()) MainGame.I.goGameOver();
    else MainGame.I.goContinue();
  }
}
