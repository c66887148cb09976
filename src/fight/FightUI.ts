import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import type { Display } from '../engine/Display';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterMain } from '../fighter/FighterMain';
import { GameEvent } from '../foundation/GameEvent';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { UtilSound } from '../foundation/UtilSound';
import { EffectCtrl } from './EffectCtrl';
import type { HudView } from './FightViews';
import type { GameCtrl } from './GameCtrl';
import { GameData } from './GameData';
import type { GameRunFighterGroup } from './GameRunFighterGroup';
import { GameStartCtrl } from './GameStartCtrl';
import type { GameState } from './GameState';
import { BANNER, type BannerHooks, type BannerLabel, endOf, RoundBanner } from './RoundBanner';

/** How a round has ended. */
export interface RoundEndParams {
  readonly winner?: FighterMain;
  readonly loser?: FighterMain;
  readonly drawGame?: true;
}

/** After a fall of at least this many frames the winner is shown sooner. */
const LONG_FALL_FRAMES = 60;
/** Frames from the winner's banner to the next round. */
const NEXT_ROUND_FRAMES = 45;

/** The part of the HUD that influences the fight: banners, and when the winner is shown. A view draws it. */
export class FightUI {
  readonly _startKOmc = new RoundBanner();
  _startKOmcAnimate = false;
  /** Frames left until the winner is shown. */
  _showWinnerDelay = 0;

  private _endParam: (RoundEndParams & { finishBack: () => void }) | null = null;
  private _playOver = false;
  private _drawGame = false;
  private _isSlowDown = false;
  private flightFrames = 0;

  constructor(
    private readonly fight: GameCtrl,
    readonly view: HudView,
    private readonly state: GameState,
  ) {
    // For a first round without an intro. In all other rounds `GameStartCtrl` replaces these hooks.
    this._startKOmc.setHooks(
      new Map([
        ...this.restHooks(),
        [180, () => this.koBack()],
        [endOf('timeover'), () => this.endTimeover()],
      ]),
    );
    if (GameMode.isAcrade()) GameEvent.addEventListener(GameEvent.SCORE_UPDATE, this.updateScore, this);
  }

  /** Hooks that all rounds use: they show the winner and stop the banner. */
  restHooks(): BannerHooks {
    const banner = this._startKOmc;
    return new Map([
      [
        0,
        () => {
          this._startKOmcAnimate = false;
        },
      ],
      [BANNER.winner[0], () => this.view.showWinner(banner.isPerfect)],
      [BANNER.winner[1], () => banner.stop()],
      [endOf('drawgame'), () => banner.stop()],
    ]);
  }

  initlize(side1: GameRunFighterGroup, side2: GameRunFighterGroup): void {
    this.view.setFighters(side1, side2);
    this.updateScore();
  }

  getUI(): Display {
    return this.view.display;
  }

  /** Runs every frame, also while the fight is held. */
  render(): void {
    if (this._endParam) this.renderEnd();
    if (this._startKOmcAnimate) this._startKOmc.nextFrame();
    this.show();
  }

  show(): void {
    const { frame, x, y } = this._startKOmc;
    this.view.showBanner(frame, x, y);
    this.view.render();
  }

  fadIn(): void {
    this.view.fadIn();
  }
  fadOut(): void {
    this.view.fadOut();
  }

  showStart(): void {
    this.view.setVisible(true);
    this.fadIn();
    this._startKOmc.y = -50;
    this.playBanner(this.fight.gameRunData.round < 5 ? 'start' : 'start_final');
    SoundCtrl.I.playStartSound('l_101');
  }

  private playBanner(label: BannerLabel): void {
    this._startKOmc.play(label);
    this._startKOmcAnimate = true;
  }

  showEnd(finishBack: () => void, params: RoundEndParams): void {
    this._endParam = { ...params, finishBack };
    this._drawGame = params.drawGame ?? false;
    this._playOver = false;
    if (this.fight.gameRunData.isTimerOver) this.playTimeOver();
    else this.playKO(params.loser ?? null);
  }

  private playKO(loser: FighterMain | null): void {
    const effects = EffectCtrl.I;
    this._startKOmc.y = 0;
    this.playBanner('ko');
    this.view.fadOutQi();
    this._showWinnerDelay = 0;
    effects.freezeEnabled = false;
    this._isSlowDown = false;
    if (loser) {
      effects.doEffectById('hit_end', loser.x, loser.y);
      effects.shine(0xffffff, 0.5);
      this.state.cameraFocusOne(loser.getDisplay() as Display);
    }
    this.view.removeAssistIcons();
    this.fight.hold('knockOut');
    const fighters = this.fight.currentFighters();
    if (fighters.length === 2) effects.BGEffect('kobg', 2);
    const { BISHA_ING, BISHA_SUPER_ING } = FighterActionState;
    const bySuper = fighters.some((f) => f.actionState === BISHA_ING || f.actionState === BISHA_SUPER_ING);
    UtilSound.playSound(bySuper ? 'snd_ko_bs' : 'snd_ko');
    effects.shake(5, 0, 1500);
  }

  private playTimeOver(): void {
    this.fight.disablePlayers();
    this._startKOmc.y = 0;
    this.playBanner('timeover');
    SoundCtrl.I.playStartSound('l_128');
    this.view.fadOutQi();
  }

  /** Lets the fight go on after the knock-out banner, so that the loser falls to the ground. */
  koBack(): void {
    EffectCtrl.I.freezeEnabled = true;
    this._startKOmc.play('stop');
    this._playOver = true;
    EffectCtrl.I.endCutIn();
    this.fight.letAllGo();
  }

  endTimeover(): void {
    this._startKOmc.stop();
    this.timeoverBack();
  }

  timeoverBack(): void {
    EffectCtrl.I.freezeEnabled = true;
    if (this._drawGame) {
      this.playBanner('drawgame');
      this._showWinnerDelay = 0;
      return;
    }
    this._playOver = true;
    this._showWinnerDelay = GameConfig.FPS_GAME;
  }

  clearStartAndEnd(): void {
    this._startKOmc.clear();
  }

  /** True while the end of a round waits for the loser to come to rest. */
  get isWaitingForLoser(): boolean {
    return this._endParam !== null && !this._drawGame && this._showWinnerDelay === 0;
  }

  /** Shows the winner on the next frame, even if the loser is still in the air. */
  stopWaiting(): void {
    this._showWinnerDelay = 1;
    this.endSlowMotion();
  }

  private endSlowMotion(): void {
    EffectCtrl.I.slowDownResume();
    this._isSlowDown = false;
  }

  /** Discards the rest of a round's end, so that it does not affect the next round. */
  dropEnd(): void {
    this._endParam = null;
    this._showWinnerDelay = 0;
    if (this._isSlowDown) this.endSlowMotion();
  }

  private renderEnd(): void {
    const end = this._endParam;
    if (!end || !this._playOver) return;
    if (this._showWinnerDelay > 0) {
      if (--this._showWinnerDelay > 0) return;
      this._endParam = null;
      if (end.winner) this.showWinner(end.winner);
      end.finishBack();
      return;
    }
    const state = end.loser?.actionState;
    if (state === FighterActionState.HURT_FLYING && !this._isSlowDown) {
      EffectCtrl.I.slowDown(2, 0);
      this._isSlowDown = true;
      this.flightFrames = 0;
    }
    if (this._isSlowDown) this.flightFrames++;
    if (state !== FighterActionState.DEAD) return;
    const seconds = this._isSlowDown && this.flightFrames >= LONG_FALL_FRAMES ? 1 : 2;
    this._showWinnerDelay = seconds * GameConfig.FPS_GAME;
    this.endSlowMotion();
  }

  private showWinner(winner: FighterMain): void {
    const banner = this._startKOmc;
    this.state.cameraFocusOne(winner.getDisplay() as Display);
    banner.y = 30;
    banner.isPerfect = winner.hp >= winner.hpMax;
    this.playBanner('winner');
    GameStartCtrl.forceRoundTowSecond = NEXT_ROUND_FRAMES;
    // x keeps this value: later banners only set y.
    banner.x = 30;
    if (GameMode.isSingleMode()) {
      this.view.showWins(winner.getteam()?.id ?? 1, this.fight.gameRunData.getWins(winner));
    }
  }

  showHits(hits: number, side: number): void {
    this.view.showHits(hits, side);
  }
  hideHits(side: number): void {
    this.view.hideHits(side);
  }
  updateScore(): void {
    this.view.updateScore(GameData.I.score);
  }

  destory(): void {
    GameEvent.removeEventListener(GameEvent.SCORE_UPDATE, this.updateScore, this);
    this._endParam = null;
    this.view.destory();
  }
}
