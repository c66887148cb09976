import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import type { FightUI } from './FightUI';
import type { GameCtrl } from './GameCtrl';
import { StateCtrl } from './StateCtrl';

/** Subtracted from `_holdFrame` every frame: a value of 80 lasts 10 frames. */
const HOLD_STEP = 8;
/** First values of `_holdFrame`: the longest wait for the end banner, and the wait during the winner's pose. */
const [BANNER_HOLD, POSE_HOLD] = [15 * GameConfig.FPS_GAME, 3 * GameConfig.FPS_GAME];
/** Frames that the end waits for a loser who is still in the air. */
const FALL_FRAMES_MAX = 120;
/** Frames that the end waits for a busy winner. Some super moves loop until a button ends them, and buttons are off. */
const BUSY_FRAMES_MAX = 15 * GameConfig.FPS_GAME;

/** Steps of a round's end. */
const Step = { SHOW_END: 0, WINNER_POSE: 1, TRANSITION: 2, CLEAR: 3 } as const;

/** Runs the end of one round, from the hit that decides it until the match can go on. */
export class GameEndCtrl {
  _isRender = false;
  private _winner: FighterMain | null = null;
  private _loser: FighterMain | null = null;
  private _drawGame = false;
  private _step: number = Step.SHOW_END;
  private _holdFrame = 0;
  private fallFrames = 0;
  private busyFrames = 0;

  /** Without a winner and a loser the round is a draw. */
  constructor(
    private readonly fight: GameCtrl,
    private readonly ui: FightUI,
    winner: FighterMain | null = null,
    loser: FighterMain | null = null,
  ) {
    if (winner && loser) this.initlize(winner, loser);
    else this.drawGame();
  }

  initlize(winner: FighterMain, loser: FighterMain): void {
    this._winner = winner;
    this._loser = loser;
    this.begin(false);
  }

  drawGame(): void {
    this.begin(true);
  }

  private begin(isDraw: boolean): void {
    this.fight.gameRunData.setAllowLoseHP(false);
    this._drawGame = isDraw;
    this._step = Step.SHOW_END;
    this._isRender = true;
  }

  render(): void {
    if (!this._isRender) return;
    this._holdFrame -= HOLD_STEP;
    if (this._holdFrame > 0) return;
    for (const fighter of this.fight.currentFighters()) fighter.owerKeyBoardMode?.setenabled(false);
    if (this._drawGame) this.renderDraw();
    else if (this._winner && this._loser) this.renderWin(this._winner, this._loser);
  }

  private renderDraw(): void {
    if (this._step === Step.SHOW_END) {
      this.ui.showEnd(() => {}, { drawGame: true });
      this.next(Step.CLEAR, BANNER_HOLD);
      return;
    }
    this._isRender = false;
    this.ui.clearStartAndEnd();
  }

  private renderWin(winner: FighterMain, loser: FighterMain): void {
    switch (this._step) {
      case Step.SHOW_END:
        this.ui.showEnd(() => this.endHold(), { winner, loser });
        this.next(Step.WINNER_POSE, BANNER_HOLD);
        break;
      case Step.WINNER_POSE:
        if (isBusy(winner)) {
          if (this.busyFrames++ < BUSY_FRAMES_MAX) break;
          winner.idle();
        }
        winner.win();
        this.addBonus();
        this.fight.gameRunData.lastWinnerHp = winner.hp;
        this.next(Step.TRANSITION, POSE_HOLD);
        break;
      case Step.TRANSITION:
        StateCtrl.I.transIn();
        this.next(Step.CLEAR, 0);
        break;
      case Step.CLEAR:
        if (this.ui.isWaitingForLoser) {
          if (this.fallFrames++ < FALL_FRAMES_MAX) break;
          this.ui.stopWaiting();
        }
        this._isRender = false;
        // The winner's banner and the mark beside the clock stay visible. The banner starts the next round by itself.
        if (this.fight.isCountingDown || this.ui._showWinnerDelay > 0) break;
        this.ui.clearStartAndEnd();
        this.ui.fadOut();
    }
  }

  /** In team and survival fights the winner recovers 5 to 20 % of full health, more when more time is left. */
  private addBonus(): void {
    const data = this.fight.gameRunData;
    const winner = data.lastWinner;
    if (!winner || (!GameMode.isTeamMode() && GameMode.currentMode !== GameMode.SURVIVOR)) return;
    const timeShare = data.gameTime === -1 ? 1 : data.gameTime / data.gameTimeMax;
    winner.hp += Math.max(0.05, 0.2 * timeShare) * winner.hpMax;
  }

  private next(step: number, hold: number): void {
    this._step = step;
    this._holdFrame = hold;
  }

  private endHold(): void {
    this._holdFrame = 0;
  }

  destory(): void {
    this._winner = this._loser = null;
  }

  /** Skips the rest of the winner's pose. */
  skip(): void {
    if (this._step === Step.TRANSITION) this.endHold();
  }
}

/** True during a super move or a transformation, and while the winner is still hurt by a late hit. */
const isBusy = ({ actionState }: FighterMain): boolean =>
  !FighterActionState.isAllowWinState(actionState) || FighterActionState.isHurting(actionState);
