import type { IFighterActionCtrl } from '../control/IFighterActionCtrl';
import type { InputPack } from '../control/InputPack';
import type { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterMain } from '../fighter/FighterMain';
import { enterFightWorld, type FightWorld } from '../fighter/FightWorld';
import { GameEvent } from '../foundation/GameEvent';
import type { IGameSprite } from '../foundation/IGameSprite';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { DataGuide } from '../progress/DataGuide';
import { EffectCtrl } from './EffectCtrl';
import { FighterEventCtrl } from './FighterEventCtrl';
import type { FightHost } from './FightHost';
import { FightUI } from './FightUI';
import { GameConfig } from './GameConfig';
import { GameEndCtrl } from './GameEndCtrl';
import { GameLogic } from './GameLogic';
import { GameMainLogicCtrler } from './GameMainLogicCtrler';
import { GameMode } from './GameMode';
import { GameRender, type renderFun } from './GameRender';
import { GameRunDataVO } from './GameRunDataVO';
import type { GameRunFighterGroup } from './GameRunFighterGroup';
import { GameStartCtrl } from './GameStartCtrl';
import type { GameState } from './GameState';
import { Random } from './Random';
import { TeamMap } from './TeamMap';
import { TeamVO } from './TeamVO';
import { TrainingCtrler } from './TrainingCtrler';

/** A second of the round's clock, in steps of the animation. */
const CLOCK_TICKS = 30;

/** One match: builds it, runs it frame by frame, and decides what follows on a round. */
export class GameCtrl {
  private static instance: GameCtrl | null = null;

  gameState!: GameState;
  host!: FightHost;
  readonly gameRunData = new GameRunDataVO();
  /** Set in a fight that has begun without an intro, until its first round ends: keys of old ask it before they act. */
  actionEnable = false;
  autoStartAble = true;
  autoEndRoundAble = true;
  /** What runs on every frame of the display while this fight lasts. */
  renderfun: renderFun | null = null;
  private readonly _teamMap = new TeamMap();
  private random = new Random(0);
  private _mainLogicCtrl: GameMainLogicCtrler | null = null;
  private readonly _fighterEventCtrl = new FighterEventCtrl();
  private _startCtrl: GameStartCtrl | null = null;
  private _endCtrl: GameEndCtrl | null = null;
  private _trainingCtrl: TrainingCtrler | null = null;
  /** Side 1's buttons while the tutorial shows them one by one. */
  private _mobile_btn_ctrl: IFighterActionCtrl | null = null;
  private _gameRunning = false;
  /** Cleared while something holds the fight: effects, camera and HUD go on. */
  private _isRenderGame = true;
  private _renderAnimateGap = 0;
  private _renderAnimateFrame = 0;
  private _renderTimeFrame = 0;
  /** Frames run since the fight was built, plus one. */
  private _framerunid = 1;

  static get I(): GameCtrl {
    GameCtrl.instance ??= new GameCtrl();
    return GameCtrl.instance;
  }

  get ui(): FightUI | null {
    return this.gameState?.gameUI ?? null;
  }
  get isRunning(): boolean {
    return this._gameRunning;
  }
  /** The next round comes by itself when the winner has been shown. */
  get isCountingDown(): boolean {
    return GameStartCtrl.forceRoundTowSecond > 0;
  }
  /** The round has been decided, though its winner may still have to be shown. */
  private get isRoundEnding(): boolean {
    return this._endCtrl !== null || this.isCountingDown || (this.ui?._showWinnerDelay ?? 0) > 0;
  }
  /** The frame that comes next: the one whose buttons a line has to bring. */
  getRunid(): number {
    return this._framerunid;
  }
  get randomState(): number {
    return this.random.current;
  }

  currentFighters(): FighterMain[] {
    const { p1FighterGroup, p2FighterGroup } = this.gameRunData;
    return [p1FighterGroup.currentFighter, p2FighterGroup.currentFighter].filter((f) => f !== null);
  }

  initlize(state: GameState, host: FightHost): void {
    this.gameState = state;
    this.host = host;
    this.random = new Random(host.seed);
    this._isRenderGame = true;
    this._gameRunning = true;
    this.initlizeFrame();
    GameStartCtrl.forceRoundTowSecond = 0;
    this._fighterEventCtrl.initlize();
    this.setAnimateFPS(30);
    enterFightWorld(this.world());
  }

  initlizeFrame(): void {
    this._framerunid = 1;
  }

  /** The fight as its sprites see it. */
  private world(): FightWorld {
    const ctrl = this;
    const events = this._fighterEventCtrl;
    return {
      get effects() {
        return EffectCtrl.I;
      },
      get stage() {
        return ctrl.gameRunData.map;
      },
      get isRoundEnding() {
        return ctrl.isRoundEnding;
      },
      random: () => this.random.next(),
      checkFighterDie: GameLogic.checkFighterDie,
      hitTarget: GameLogic.hitTarget,
      isTouchBottomFloor: GameLogic.isTouchBottomFloor,
      isOutRange: GameLogic.isOutRange,
      getAttacker: (name, side, hashCode) => this.getAttacker(name, side, hashCode),
      removeSpawnsOf: (owner) => events.removeSpawnsOf(owner),
      hasAttackersOf: (owner, move) => events.hasAttackersOf(owner, move),
    };
  }

  /** Begins the match once stage, fighters and assists are there. */
  startGame(frame: () => void = this.render): void {
    if (this.autoStartAble) this.doStartGame(frame);
  }

  private doStartGame(frame: () => void): void {
    this.gameRunData.reset();
    this.initTeam();
    this.buildGame();
    GameEvent.dispatchEvent2(GameEvent.GAME_START);
    this.renderfun = { _Fun: frame, _This: this };
    GameRender.add(this.renderfun);
    GameRender.initlize(this.gameState);
  }

  private initTeam(): void {
    this._teamMap.clear();
    for (const { id, name } of GameMode.getTeams()) this._teamMap.add(new TeamVO(id, name));
  }

  private buildGame(): void {
    const { p1FighterGroup: side1, p2FighterGroup: side2, map } = this.gameRunData;
    const [p1, p2] = [side1.currentFighter, side2.currentFighter];
    if (!p1 || !p2 || !map) return;
    p1.qi = p2.qi = 0;
    if (GameMode.currentMode === GameMode.TRAINING) {
      this._trainingCtrl = new TrainingCtrler([p1, p2]);
      this.gameRunData.gameTimeMax = -1;
    }
    // Side 1 comes last and so stands in front.
    this.addFighter(p2, 2);
    this.addFighter(p1, 1);
    map.initlize();
    const ui = new FightUI(this.host.views.hud(), this.gameState);
    this.gameState.initFight(side1, side2, map, ui);
    GameLogic.initGameLogic(map, this.gameState.camera);
    this._mainLogicCtrl = new GameMainLogicCtrler();
    this._mainLogicCtrl.initlize(this.gameState, this._teamMap);
    const { TRAINING, SINGLE_VS_CPU, SINGLE_VS_PEOPLE } = GameMode;
    this.actionEnable = [TRAINING, SINGLE_VS_CPU, SINGLE_VS_PEOPLE].includes(GameMode.currentMode);
    if (this.actionEnable) {
      this.gameRunData.isTimeRuning = GameMode.currentMode !== TRAINING;
      ui.fadIn();
      SoundCtrl.I.playFightBGM('map');
    } else {
      this._startCtrl = new GameStartCtrl(this.gameState, ui);
      this._startCtrl.start1v1(p1, p2);
    }
  }

  addFighter(fighter: FighterMain, side: number): void {
    const { host } = this;
    const byComputer = side === 2 ? GameMode.isVsCPU(false) || GameMode.isAcrade() : host.isEve;
    const controller = byComputer ? host.computerController(side, fighter) : host.playerController(side);
    if (host.isLocalSide(side) && !byComputer) fighter.mc?.addPoint();
    if (DataGuide.isGuiding) {
      if (side === 1) this._mobile_btn_ctrl = controller;
      else fighter.mc?.addGuidePoint();
    }
    controller.setenabled(true);
    fighter.initlize();
    fighter.setActionCtrl(controller);
    this.addGameSprite(side, fighter);
    fighter.owerKeyBoardMode = controller;
  }

  addGameSprite(side: number, sprite: IGameSprite): void {
    this.gameState.addGameSprite(sprite);
    const team = this._teamMap.getTeam(side);
    if (!team) return;
    sprite.team = team;
    team.addChild(sprite);
    if (sprite instanceof FighterMain) sprite.targetTeams = this._teamMap.getOtherTeams(side);
  }

  removeGameSprite(sprite: IGameSprite): void {
    this.gameState.removeGameSprite(sprite);
    (sprite.team as TeamVO | null)?.removeChild(sprite);
    sprite.destory(false);
  }

  removeFighter(fighter: FighterMain | null): void {
    if (fighter) this.removeGameSprite(fighter);
  }

  getAttacker(name: string, side: number, hashCode = -1): FighterAttacker | null {
    return this._fighterEventCtrl.getAttacker(name, side, hashCode);
  }

  getEnemyTeam(sprite: IGameSprite): TeamVO | null {
    const side = sprite.getteam()?.id;
    return side ? this._teamMap.getTeam(side === 1 ? 2 : 1) : null;
  }

  get teams(): readonly TeamVO[] {
    return this._teamMap.teams;
  }

  /** A decided round listens to no player. The computer needs no telling. */
  disablePlayers(): void {
    for (const fighter of this.currentFighters()) {
      const controller = fighter.owerKeyBoardMode;
      if (controller?.setvalue) controller.setenabled(false);
    }
  }

  setRenderHit(on: boolean): void {
    if (this._mainLogicCtrl) this._mainLogicCtrl.renderHit = on;
  }

  /** Buttons that a line has brought. Nothing new leaves a side's buttons as they are. */
  takeButtons(side: number, pack: Partial<InputPack> | null): void {
    this.gameRunData.groupOf(side).currentFighter?.owerKeyBoardMode?.setvalue?.(pack);
  }

  /** One frame of the fight. */
  render(): void {
    this._framerunid++;
    if (!this._gameRunning) return;
    if (this.countDown()) {
      this.runNext();
      return;
    }
    EffectCtrl.I.render();
    this.gameState.render();
    if (!this._isRenderGame) return;
    if (this.checkRenderAnimate()) this.renderAnimate();
    this._mainLogicCtrl?.render();
    this.renderStart();
    this.renderEnd();
    this._trainingCtrl?.render();
    // The tutorial has the last word on which buttons are to be seen.
    this._mobile_btn_ctrl?.render();
  }

  /** True on the frame that brings the next round; an end that is still at work is waited for. */
  private countDown(): boolean {
    const left = GameStartCtrl.forceRoundTowSecond;
    if (left === 0 || (left === 1 && this._endCtrl)) return false;
    GameStartCtrl.forceRoundTowSecond = left - 1;
    return left === 1;
  }

  private renderStart(): void {
    if (!this._startCtrl) return;
    this._startCtrl.render();
    if (!this._startCtrl._uiPlaying) return;
    this._startCtrl.destory();
    this._startCtrl = null;
  }

  private renderEnd(): void {
    if (!this._endCtrl) return;
    this._endCtrl.render();
    if (this._endCtrl._isRender) return;
    this._endCtrl.destory();
    this._endCtrl = null;
    this.gameRunData.setAllowLoseHP(true);
    if (!this.isCountingDown && this.ui?._showWinnerDelay === 0) this.runNext();
  }

  private checkRenderAnimate(): boolean {
    if (this._renderAnimateGap === 0) return true;
    if (++this._renderAnimateFrame < this._renderAnimateGap) return false;
    this._renderAnimateFrame = 0;
    return true;
  }

  private renderAnimate(): void {
    this._mainLogicCtrl?.renderAnimate();
    if (this.gameRunData.isTimeRuning) this.renderGameTime();
  }

  setAnimateFPS(fps: number): void {
    this._renderAnimateGap = Math.ceil(GameConfig.FPS_GAME / fps) - 1;
    this._renderAnimateFrame = 0;
  }

  resetClock(): void {
    this._renderTimeFrame = 0;
    this.gameRunData.gameTime = this.gameRunData.gameTimeMax;
  }

  private renderGameTime(): void {
    const data = this.gameRunData;
    if (data.gameTimeMax === -1 || ++this._renderTimeFrame < CLOCK_TICKS) return;
    this._renderTimeFrame = 0;
    if (--data.gameTime <= 0) this.timeover();
  }

  /** A player who pauses the fight is told so; a blow that holds it for a moment says nothing. */
  pause(showUI = false): void {
    if (!this._gameRunning) return;
    if (showUI) GameEvent.dispatchEvent2(GameEvent.PAUSE_GAME);
    this._isRenderGame = false;
  }
  /** One switch for all who hold the fight: whoever lets go first lets it go. */
  resume(showUI = false): void {
    if (!this._gameRunning) return;
    if (showUI) GameEvent.dispatchEvent2(GameEvent.RESUME_GAME);
    this._isRenderGame = true;
  }
  get isHeld(): boolean {
    return !this._isRenderGame;
  }

  slow(factor: number): void {
    this.setAnimateFPS(30 / factor);
    this._mainLogicCtrl?.setSpeedPlus(GameConfig.SPEED_PLUS_DEFAULT / factor);
    if (this.gameState.camera) this.gameState.camera.tweenSpd = GameConfig.CAMERA_TWEEN_SPD * factor;
  }
  slowResume(): void {
    this.slow(1);
  }

  /** A round ends once, however many fall in it. */
  gameEnd(winner: FighterMain, loser: FighterMain): void {
    if (this.autoEndRoundAble && !this.isRoundEnding) this.doGameEnd(winner, loser);
  }

  private doGameEnd(winner: FighterMain, loser: FighterMain): void {
    const data = this.gameRunData;
    data.lastWinnerTeam = winner.getteam() as TeamVO;
    data.lastWinner = winner;
    data.lastLoserData = loser.data;
    data.lastLoserQi = loser.qi;
    if (data.lastWinnerTeam.id === 1) {
      data.p1Wins++;
      if (GameMode.isAcrade() && loser.hp <= 0) GameLogic.addScoreByKO();
    } else {
      data.p2Wins++;
    }
    this.endRound(winner, loser);
    GameEvent.dispatchEvent2(GameEvent.ROUND_END);
  }

  timeover(): void {
    const data = this.gameRunData;
    data.isTimeRuning = this.actionEnable = false;
    data.isTimerOver = true;
    const [p1, p2] = this.currentFighters();
    if (p1.hp === p2.hp) this.drawGame();
    else if (p1.hp > p2.hp) this.gameEnd(p1, p2);
    else this.gameEnd(p2, p1);
  }

  drawGame(): void {
    if (this.isRoundEnding) return;
    this.gameRunData.lastWinnerTeam = this.gameRunData.lastWinner = null;
    this.gameRunData.isDrawGame = true;
    this.endRound();
  }

  private endRound(winner: FighterMain | null = null, loser: FighterMain | null = null): void {
    this._endCtrl = new GameEndCtrl(this.ui as FightUI, winner, loser);
    this.actionEnable = false;
  }

  /** What follows on a round: another one, or the end of the match. */
  runNext(): void {
    const data = this.gameRunData;
    data.nextRound();
    this.ui?.dropEnd();
    if (GameMode.isTeamMode() && this.startNextTeamFight()) {
      this.buildNextRound(true);
    } else if (GameMode.isSingleMode() && data.p1Wins < 2 && data.p2Wins < 2) {
      this.buildNextRound(false);
    } else {
      this.fightFinish();
      return;
    }
    data.lastWinner = null;
  }

  private startNextTeamFight(): boolean {
    const { p1FighterGroup: side1, p2FighterGroup: side2, lastWinnerTeam } = this.gameRunData;
    if (lastWinnerTeam) return this.nextFighter(lastWinnerTeam.id === 1 ? 2 : 1);
    const [one, two] = [side1.getNextFighter(), side2.getNextFighter()];
    // The last two of both teams fight on until one of them falls.
    if (!one && !two) return true;
    if (!one || !two) {
      this.gameRunData.lastWinnerTeam = this._teamMap.getTeam(one ? 1 : 2);
      return false;
    }
    this.nextFighter(1);
    return this.nextFighter(2);
  }

  private nextFighter(side: number): boolean {
    const data = this.gameRunData;
    const group: GameRunFighterGroup = data.groupOf(side);
    const next = group.getNextFighter();
    if (!next) return false;
    if (data.lastLoserData && data.lastLoserData.comicType === next.data?.comicType) {
      next.qi = Math.min(GameConfig.QI_MAX, data.lastLoserQi + 100);
    }
    this.removeFighter(group.currentFighter);
    group.removeCurrentFighter();
    group.currentFighter = next;
    if (this.host.isLocalSide(side)) this.host.clearButtons();
    this.addFighter(next, side);
    return true;
  }

  startNextRound(): void {
    this.buildNextRound(GameMode.isTeamMode());
  }

  private buildNextRound(isTeamRound: boolean): void {
    const data = this.gameRunData;
    const ui = this.ui as FightUI;
    this.gameState.resetFight(data.p1FighterGroup, data.p2FighterGroup);
    this._startCtrl = new GameStartCtrl(this.gameState, ui);
    if (isTeamRound) {
      if (data.lastWinner) data.lastWinner.hp = data.lastWinnerHp;
      const newcomer = data.lastWinnerTeam ? (data.lastWinnerTeam.id === 1 ? 2 : 1) : -1;
      const [p1, p2] = this.currentFighters();
      this._startCtrl.start1v1(p1, p2, newcomer);
    } else {
      this._startCtrl.startNextRound();
    }
    data.isDrawGame = false;
    GameEvent.dispatchEvent2(GameEvent.ROUND_START);
    GameStartCtrl.forceRoundTowSecond = 0;
  }

  private fightFinish(): void {
    const data = this.gameRunData;
    data.isTimeRuning = false;
    GameEvent.dispatchEvent2(GameEvent.GAME_END);
    const loser = data.p1Wins < data.p2Wins ? 1 : 2;
    data.continueLoser = data.groupOf(loser).currentFighter;
    const { host } = this;
    this.gameState.destory();
    const localSide = GameMode.isRealPersonBattle() && !host.isLocalSide(1) ? 2 : 1;
    host.showResult(loser !== localSide);
  }

  destory(): void {
    GameRender.destory();
    GameRender.remove(this.renderfun);
    this.ui?.dropEnd();
    const { p1FighterGroup, p2FighterGroup, continueLoser } = this.gameRunData;
    p1FighterGroup.destoryFighters(continueLoser);
    p2FighterGroup.destoryFighters(null);
    GameLogic.clear();
    this._fighterEventCtrl.destory();
    this._trainingCtrl?.destory();
    this._mainLogicCtrl = this._trainingCtrl = this._startCtrl = this._endCtrl = null;
    this._mobile_btn_ctrl = null;
    this._gameRunning = false;
    GameConfig.SPEED_PLUS = GameConfig.SPEED_PLUS_DEFAULT;
    enterFightWorld(null);
    GameCtrl.instance = null;
  }
}
