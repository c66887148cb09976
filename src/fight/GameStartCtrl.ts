import { GameConfig } from '../content/GameConfig';
import { clamp } from '../engine/clamp';
import type { Display } from '../engine/Display';
import { Log } from '../engine/Log';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import { GameEvent } from '../foundation/GameEvent';
import { SoundCtrl } from '../foundation/SoundCtrl';
import type { FightUI } from './FightUI';
import type { GameCtrl } from './GameCtrl';
import type { GameState } from './GameState';
import { endOf } from './RoundBanner';
import { StateCtrl } from './StateCtrl';

/** Pauses after the steps of the intro. */
const FOCUS_SECONDS = 0.5;
const INTRO_SECONDS = 0.3;
const LOOK_BACK_SECONDS = 0.1;
const SKIP_SECONDS = 0.5;

const BOTH_SIDES = -1;

/** Steps of the intro. */
const Step = {
  LOOK_AT_1: 0,
  INTRO_1: 1,
  LOOK_AT_2: 2,
  INTRO_2: 3,
  LOOK_BACK: 4,
  BANNER: 5,
  DONE: 6,
} as const;

/** Opens a round: the fighters introduce themselves, then the banner gives them control and starts the clock. */
export class GameStartCtrl {
  /** Frames until the next round, counted down after the winner is shown; 0 while idle. */
  static forceRoundTowSecond = 0;

  /** True once the banner plays. From then on only its hooks act. */
  _uiPlaying = false;
  private _p1: FighterMain | null = null;
  private _p2: FighterMain | null = null;
  private readonly _state: GameState;
  private _isStart1v1 = false;
  private _isStartNextRound = false;
  private _step: number = Step.LOOK_AT_1;
  private _holdFrame = 0;
  private _introTeamId = BOTH_SIDES;
  private readonly round: number;

  constructor(
    private readonly fight: GameCtrl,
    private readonly ui: FightUI,
  ) {
    this._state = fight.gameState;
    this.round = fight.gameRunData.round;
    ui._startKOmc.setHooks(this.bannerHooks());
  }

  /** Callbacks by banner frame, from the announcement of the round to the end of a knock-out. */
  private bannerHooks(): Map<number, () => void> {
    const { ui } = this;
    const banner = ui._startKOmc;
    const callFight = () => {
      banner.play('fight');
      ui._startKOmcAnimate = true;
      SoundCtrl.I.playStartSound('l_108');
    };
    return new Map([
      ...ui.restHooks(),
      [26, () => this.callRound()],
      [52, callFight],
      [57, () => GameEvent.dispatchEvent2('fight')],
      [endOf('fight'), () => this.giveControl()],
      [endOf('start_final'), callFight],
      [
        endOf('ko'),
        () => {
          banner.stop();
          ui.koBack();
        },
      ],
      [endOf('timeover'), () => ui.endTimeover()],
    ]);
  }

  private callRound(): void {
    const round = clamp(this.round, 1, 5);
    this.ui.view.showRoundNumber(round);
    SoundCtrl.I.playStartSound(`l_${round}`);
    this.fight.resetClock();
  }

  private giveControl(): void {
    this.ui._startKOmc.stop();
    for (const fighter of this.fight.currentFighters()) fighter.owerKeyBoardMode?.setenabled(true);
    this.fight.gameRunData.isTimeRuning = true;
    this.fight.setTruce(false);
    this.fight.resetClock();
    Log.info('runid ', this.fight.getRunid());
  }

  /** Starts a round with the intro of both fighters, or only of the side `introTeamId`, whose fighter is new. */
  start1v1(p1: FighterMain, p2: FighterMain, introTeamId = BOTH_SIDES): void {
    for (const fighter of [p1, p2]) fighter.owerKeyBoardMode?.setenabled(false);
    this.ui.view.setVisible(false);
    this._p1 = p1;
    this._p2 = p2;
    this._isStart1v1 = true;
    this._introTeamId = introTeamId;
    this.preRenderStart();
  }

  /** Points the camera at the new fighter, or at both when both are new. */
  preRenderStart(): void {
    const side = this._introTeamId;
    const newcomer = side === BOTH_SIDES ? null : side === 1 ? this._p1 : this._p2;
    this._step = Step.LOOK_AT_1;
    if (newcomer) {
      this.focus(newcomer);
      SoundCtrl.I.playFightBGM(newcomer.data?.id);
      this._step = side === 1 ? Step.INTRO_1 : Step.LOOK_AT_2;
    }
    this._state.camera?.updateNow();
    StateCtrl.I.transOut();
  }

  private focus(fighter: FighterMain): void {
    this._state.cameraFocusOne(fighter.getDisplay() as Display);
  }

  /** Starts a round without an intro: only the banner plays. */
  startNextRound(): void {
    this._isStartNextRound = true;
    this._uiPlaying = true;
    StateCtrl.I.transOut();
    this.ui.showStart();
  }

  /** Returns true until the banner plays. */
  render(): boolean {
    if (this._isStart1v1) this.renderStart1v1();
    else if (!this._isStartNextRound) return false;
    return !this._uiPlaying;
  }

  private renderStart1v1(): void {
    const { _p1: p1, _p2: p2 } = this;
    if (this._uiPlaying || !p1 || !p2) return;
    const intro = FighterActionState.KAI_CHANG;
    if (p1.actionState === intro || p2.actionState === intro) return;
    if (--this._holdFrame > 0) return;
    this.renderStep(p1, p2);
  }

  private renderStep(p1: FighterMain, p2: FighterMain): void {
    switch (this._step) {
      case Step.LOOK_AT_1:
        this.focus(p1);
        this.next(Step.INTRO_1, FOCUS_SECONDS);
        break;
      case Step.INTRO_1:
        p1.sayIntro();
        this.next(Step.LOOK_AT_2, INTRO_SECONDS);
        break;
      case Step.LOOK_AT_2:
        if (this._introTeamId === 1) {
          this.next(Step.LOOK_BACK, 0);
          break;
        }
        this.focus(p2);
        this.next(Step.INTRO_2, FOCUS_SECONDS);
        break;
      case Step.INTRO_2:
        p2.sayIntro();
        this.next(Step.LOOK_BACK, INTRO_SECONDS);
        break;
      case Step.LOOK_BACK:
        this._state.cameraResume();
        this.next(Step.BANNER, LOOK_BACK_SECONDS);
        break;
      case Step.BANNER:
        this._uiPlaying = true;
        this.ui.showStart();
        this.next(Step.DONE, 0);
        break;
    }
  }

  private next(step: number, seconds: number): void {
    this._step = step;
    this._holdFrame = seconds * GameConfig.FPS_GAME;
  }

  destory(): void {
    this._p1 = this._p2 = null;
  }

  /** Skips the rest of the intro. The banner follows half a second later. */
  skip(): void {
    const { _p1: p1, _p2: p2 } = this;
    if (this._step >= Step.BANNER || !p1 || !p2) return;
    StateCtrl.I.quickTrans();
    this._state.cameraResume();
    p1.idle();
    p2.idle();
    this.next(Step.BANNER, SKIP_SECONDS);
  }
}
