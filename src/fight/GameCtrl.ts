import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import type { FighterAttacker } from '../fighter/FighterAttacker';
import { FighterMain } from '../fighter/FighterMain';
import { enterFightWorld, type FightWorld } from '../fighter/FightWorld';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { InputPack } from '../fighter/InputPack';
import { GameEvent } from '../foundation/GameEvent';
import { SoundCtrl } from '../foundation/SoundCtrl';
import { DataGuide } from '../progress/DataGuide';
import { EffectCtrl } from './EffectCtrl';
import { FighterEventCtrl } from './FighterEventCtrl';
import type { FightHost } from './FightHost';
import { FightUI } from './FightUI';
import { GameData } from './GameData';
import { GameLogic } from './GameLogic';
import { GameMainLogicCtrler } from './GameMainLogicCtrler';
import { GameRender, type renderFun } from './GameRender';
import { GameRunDataVO } from './GameRunDataVO';
import { GameStartCtrl } from './GameStartCtrl';
import type { GameState } from './GameState';
import { Random } from './Random';
import { Rounds } from './Rounds';
import { TeamMap } from './TeamMap';
import { TeamVO } from './TeamVO';
import { TrainingCtrler } from './TrainingCtrler';

/** Reasons to hold the fight. */
export type Hold = 'player' | 'hitStop' | 'ghostStep' | 'cutIn' | 'substitution' | 'burst' | 'knockOut';

/** Holds so short that a button tapped during them counts right after them. */
const SHORT_HOLDS: readonly Hold[] = ['hitStop', 'ghostStep'];

/** One match: builds it, adds and removes its sprites, and runs it frame by frame. */
export class GameCtrl {
  private static instance: GameCtrl | null = null;

  gameState!: GameState;
  host!: FightHost;
  readonly gameRunData = new GameRunDataVO();
  /** True in a fight that began without an intro, until its first round ends. Nothing reads it yet. */
  actionEnable = false;
  autoStartAble = true;
  autoEndRoundAble = true;
  /** The callback that runs this fight on every frame of the display. */
  renderfun: renderFun | null = null;
  private readonly _teamMap = new TeamMap();
  private random = new Random(0);
  private _mainLogicCtrl: GameMainLogicCtrler | null = null;
  private readonly _fighterEventCtrl = new FighterEventCtrl(this);
  private readonly rounds = new Rounds(this);
  private _trainingCtrl: TrainingCtrler | null = null;
  private _gameRunning = false;
  /** Current holds. While there is one, only effects, camera and HUD go on. */
  private readonly holds = new Set<Hold>();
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
  get isCountingDown(): boolean {
    return this.rounds.isCountingDown;
  }
  get isDecided(): boolean {
    return this._gameRunning && this.rounds.isMatchDecided;
  }
  /** Number of the next frame. A fight over a connection needs both sides' buttons for it. */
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
    if (this._gameRunning)
      throw new Error('A fight is running: it has to end before the next one is opened.');
    this.gameState = state;
    this.host = host;
    this.random = new Random(host.seed);
    this.holds.clear();
    this._gameRunning = true;
    this.initlizeFrame();
    GameStartCtrl.forceRoundTowSecond = 0;
    this._fighterEventCtrl.initlize();
    this.setAnimateFPS(GameConfig.FPS_ANIMATE);
    enterFightWorld(this.world());
  }

  initlizeFrame(): void {
    this._framerunid = 1;
  }

  /** The part of the fight that its sprites can use. */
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
        return ctrl.rounds.isEnding;
      },
      tellFault: (fault) => GameRender.onError(fault),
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

  /** Starts the match. Stage, fighters and assists have to be loaded. */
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
    // Side 1 is added last, so that its fighter is drawn in front.
    this.addFighter(p2, 2);
    this.addFighter(p1, 1);
    map.initlize();
    const ui = new FightUI(this, this.host.views.hud(), this.gameState);
    this.gameState.initFight(side1, side2, map, ui);
    GameLogic.initGameLogic(map, this.gameState.camera, this.gameRunData);
    this._mainLogicCtrl = new GameMainLogicCtrler();
    this._mainLogicCtrl.initlize(this.gameState, this._teamMap);
    const { TRAINING, SINGLE_VS_CPU, SINGLE_VS_PEOPLE } = GameMode;
    this.actionEnable = [TRAINING, SINGLE_VS_CPU, SINGLE_VS_PEOPLE].includes(GameMode.currentMode);
    if (this.actionEnable) {
      this.gameRunData.isTimeRuning = GameMode.currentMode !== TRAINING;
      ui.fadIn();
      SoundCtrl.I.playFightBGM('map');
    } else {
      this.rounds.open(p1, p2);
    }
  }

  addFighter(fighter: FighterMain, side: number): void {
    const { host } = this;
    const byComputer = side === 2 ? GameMode.isVsCPU(false) || GameMode.isAcrade() : host.isEve;
    const controller = byComputer ? host.computerController(side, fighter) : host.playerController(side);
    if (host.isLocalSide(side) && !byComputer) fighter.mc?.addPoint();
    if (DataGuide.isGuiding && side === 2) fighter.mc?.addGuidePoint();
    if (!byComputer) controller.classicMode = GameData.I.config.keyInputMode === 1;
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
    keepPace(sprite);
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

  getTeam(side: number): TeamVO | null {
    return this._teamMap.getTeam(side);
  }
  get teams(): readonly TeamVO[] {
    return this._teamMap.teams;
  }

  /** Disables the players' controllers when a round is decided. Those of the computer are left alone. */
  disablePlayers(): void {
    for (const fighter of this.currentFighters()) {
      const controller = fighter.owerKeyBoardMode;
      if (controller?.setvalue) controller.setenabled(false);
    }
  }

  setRenderHit(on: boolean): void {
    if (this._mainLogicCtrl) this._mainLogicCtrl.renderHit = on;
  }

  /** While on, no hit lands, so that attacks left over from the last round hurt nobody. */
  setTruce(on: boolean): void {
    if (this._mainLogicCtrl) this._mainLogicCtrl.isTruce = on;
  }

  /** Applies buttons that came over a connection. null leaves the side's buttons as they are. */
  takeButtons(side: number, pack: Partial<InputPack> | null): void {
    this.playerOf(side)?.setvalue?.(pack);
  }
  private playerOf(side: number): IFighterActionCtrl | null {
    return this.gameRunData.groupOf(side).currentFighter?.owerKeyBoardMode ?? null;
  }

  /** Drops buttons that were tapped during a longer hold: only those still held at its end count. */
  private forgetTaps(): void {
    for (const hold of this.holds) {
      if (SHORT_HOLDS.includes(hold)) continue;
      this.playerOf(1)?.forgetTaps?.();
      this.playerOf(2)?.forgetTaps?.();
      return;
    }
  }

  /** One frame of the fight. */
  render(): void {
    this._framerunid++;
    if (!this._gameRunning) return;
    if (this.rounds.countDown()) {
      this.runNext();
      return;
    }
    EffectCtrl.I.render();
    this.gameState.render();
    if (this.isHeld) {
      this.forgetTaps();
      return;
    }
    if (this.checkRenderAnimate()) this.renderAnimate();
    this._mainLogicCtrl?.render();
    this.rounds.render();
    this._trainingCtrl?.render();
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
    if (data.gameTimeMax === -1 || ++this._renderTimeFrame < GameConfig.FPS_ANIMATE) return;
    this._renderTimeFrame = 0;
    if (--data.gameTime <= 0) this.timeover();
  }

  /** Pauses the fight. With `showUI` it also dispatches `PAUSE_GAME`. */
  pause(showUI = false): void {
    if (!this._gameRunning) return;
    if (showUI) GameEvent.dispatchEvent2(GameEvent.PAUSE_GAME);
    this.hold('player');
  }
  resume(showUI = false): void {
    if (!this._gameRunning) return;
    if (showUI) GameEvent.dispatchEvent2(GameEvent.RESUME_GAME);
    this.letGo('player');
  }
  /** Holds the fight until `letGo` is called with the same reason. Other holds may begin and end meanwhile. */
  hold(by: Hold): void {
    this.holds.add(by);
  }
  letGo(by: Hold): void {
    this.holds.delete(by);
  }
  letAllGo(): void {
    this.holds.clear();
  }
  get isHeld(): boolean {
    return this.holds.size > 0;
  }

  slow(factor: number): void {
    this.setAnimateFPS(GameConfig.FPS_ANIMATE / factor);
    GameConfig.SPEED_PLUS = GameConfig.SPEED_PLUS_DEFAULT / factor;
    for (const { children } of this.teams) for (const sprite of children) keepPace(sprite);
    if (this.gameState.camera) this.gameState.camera.tweenSpd = GameConfig.CAMERA_TWEEN_SPD * factor;
  }
  slowResume(): void {
    this.slow(1);
  }

  // `Rounds` decides how rounds end and what follows.

  gameEnd(winner: FighterMain, loser: FighterMain): void {
    this.rounds.gameEnd(winner, loser);
  }
  drawGame(): void {
    this.rounds.drawGame();
  }
  timeover(): void {
    this.rounds.timeover();
  }
  runNext(): void {
    this.rounds.runNext();
  }
  skip(): boolean {
    return this.rounds.skip();
  }
  startNextRound(): void {
    this.rounds.buildNextRound(GameMode.isTeamMode());
  }

  destory(): void {
    GameRender.destory();
    GameRender.remove(this.renderfun);
    this.ui?.dropEnd();
    const { p1FighterGroup, p2FighterGroup, continueLoser } = this.gameRunData;
    p1FighterGroup.destoryFighters(continueLoser);
    p2FighterGroup.destoryFighters(null);
    // The loser is kept, but no longer needs a controller.
    continueLoser?.owerKeyBoardMode?.destory();
    GameLogic.clear();
    this._fighterEventCtrl.destory();
    this._trainingCtrl?.destory();
    this.rounds.destory();
    this._mainLogicCtrl = this._trainingCtrl = null;
    this._gameRunning = false;
    GameConfig.SPEED_PLUS = GameConfig.SPEED_PLUS_DEFAULT;
    enterFightWorld(null);
    GameCtrl.instance = null;
  }
}

/** Sets a sprite's speed to that of the fight. Bullets read `SPEED_PLUS` themselves. */
function keepPace(sprite: IGameSprite): void {
  if (sprite instanceof BaseGameSprite) sprite.setSpeedRate(GameConfig.SPEED_PLUS);
}
