import { DefPve, PVE_SEG } from '../content/DefPve';
import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import { btn_actionCtrl } from '../control/btn_actionCtrl';
import { FighterAICtrl } from '../control/FighterAICtrl';
import { FighterKeyCtrl_pack } from '../control/FighterKeyCtrl_pack';
import type { Seat } from '../control/PlayerCtrl';
import { Display } from '../engine/Display';
import { SharpTextures } from '../engine/SharpTextures';
import { Tween } from '../engine/Tween';
import type { FightHost } from '../fight/FightHost';
import { FightSetup } from '../fight/FightSetup';
import type { GameState } from '../fight/GameState';
import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import type { InputPack } from '../fighter/InputPack';
import { RecentAssets } from '../foundation/RecentAssets';
import { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { Setting } from '../foundation/Setting';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { sdk } from '../platform/sdk';
import { sdkConfig } from '../platform/sdkConfig';
import { servHttp } from '../platform/servHttp';
import { fightViews } from '../presentation/fightViews';
import { DataGuide } from '../progress/DataGuide';
import { openFight } from '../startup/openFight';
import { hangCurtain } from './curtain';
import { FightResult } from './FightResult';
import { GuideLayer } from './GuideLayer';
import { goHome } from './goHome';
import { PAUSE } from './hearDevice';
import { openScene } from './openScene';
import { ownSide } from './ownSide';
import { PauseLayer } from './PauseLayer';
import { RankScene } from './RankScene';
import { RESULT } from './RESULT';
import { ReviveOffer } from './ReviveOffer';
import { LAMPLIGHT } from './style';

const ADVERT_DELAY_MS = 5000;

/** The screen of a fight. It starts the fight, connects the players to it and opens the result. */
export class GameScene extends Scene implements FightHost {
  static instance: GameScene | null = null;
  /** True when the computer plays both sides. */
  static isEve = false;
  /** Level of the computer opponents while `isEve` is set. */
  static eveLevel = 10;
  /** True when the main pointer is a finger: the player gets buttons on the screen instead of keys. */
  static _isMobile = true;
  /** Returns the random seed of the next fight. */
  static nextSeed = () => Date.now();

  _GameState: GameState | null = null;
  readonly _BtnState = new Display();
  readonly seed = seedOfFight();
  readonly views = fightViews;

  constructor() {
    super();
    UI.addPic(this, 'background_png', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true).scale.set(30, 20);
  }

  override get groups(): readonly string[] {
    return FightSetup.groups(GameMode.isTeamMode());
  }

  override onEnter(): void {
    GameScene.instance = this;
    UtilSound.playFightMusic();
    GameConfig.GAME_SIZE.x = UI.WINSIZE_W;
    GameConfig.GAME_SIZE.y = UI.WINSIZE_H;
    if (GameMode.isRealPersonBattle() && !hasLine()) {
      this.lineLost();
      return;
    }
    RecentAssets.startFight(this.groups);
    this.doWork();
    const { hero1, hero2, assist1, assist2 } = FightSetup;
    const assists = [`assist_${assist1}`, `assist_${assist2}`];
    void SharpTextures.draw([`hero_${hero1}`, `hero_${hero2}`], [...assists, 'effect']);
    if (GameMode.isNetwork()) MatchLayer.StartFrame();
    // The curtain starts where the loading screen has left it.
    const curtain = hangCurtain(this, UI.WINSIZE_W / 2);
    Tween.get(curtain).to({ x: UI.WINSIZE_W * 2 }, 700);
    this.after(700, () => this.removeChild(curtain));
    if (DataGuide.isGuiding) return;
    servHttp.visit(startCounter());
    if (GameMode.currentMode !== GameMode.SINGLE_VS_CPU || RankScene.RANK_CPU_FLAG) this.showAdverts();
  }

  /** Shows the banner only after the first seconds of the fight. */
  private showAdverts(): void {
    sdk.hideBanner();
    this.after(ADVERT_DELAY_MS, () => sdk.showBanner());
  }

  doWork(): void {
    openFight(this, (state) => {
      this._GameState = state;
      this.addChild(state);
      this.addChild(this._BtnState).alpha = Setting._joyAlpha;
    });
    if (DataGuide.isGuiding) {
      this.addChild(new GuideLayer(!GameScene._isMobile));
      return;
    }
    UI.addText(this, `V${sdkConfig.version}`, 0, 0, false, 17, 0).outline(LAMPLIGHT, 3);
    // On narrow screens the first face of the HUD is further to the left, and so is the pause button.
    const beside = Math.min(70, UI.WINSIZE_W / 2 - 342);
    const pause = UI.addBtn(this, 'pauseBtn_png', beside, 30, true, () => this.pause());
    pause.name = PAUSE;
    pause.visible = !GameMode.isRealPersonBattle();
  }

  /** Opens the pause menu. Called by the pause button. */
  protected pause(): void {
    SceneManager.Instance.pushScene(new PauseLayer(this));
  }

  /** Also ends a fight that is still running. */
  override onExit(): void {
    if (!DataGuide.isGuiding) sdk.hideBanner();
    this.endFight();
    // The renderer keeps shapes for minutes. Once detached, they no longer keep the whole fight in memory.
    this.removeChildren();
    SharpTextures.drop();
    if (GameScene.instance === this) GameScene.instance = null;
    RankScene.RANK_CPU_FLAG = false;
  }

  endFight(): void {
    const state = this._GameState;
    this._GameState = null;
    state?.destory();
  }

  /** Leaves the fight for the main menu. */
  leave(): void {
    goHome();
  }

  get isEve(): boolean {
    return GameScene.isEve;
  }

  /** Tells that the connection is lost, then opens the main menu if this fight is still on the screen. */
  readonly lineLost = (): void => {
    const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
    UI.addText(this, '断开连接，即将回到主页', x, y, true, 30, 0xffffff).outline(0x201828, 5);
    this.after(3000, () => this.leave());
  };

  playerController(side: number): IFighterActionCtrl {
    const seat = seatOf(side);
    if (!GameScene._isMobile) return new FighterKeyCtrl_pack(seat);
    return new btn_actionCtrl(seat, this._BtnState, GameConfig.GAME_SIZE);
  }

  computerController(_side: number, fighter: FighterMain): IFighterActionCtrl {
    return new FighterAICtrl(GameScene.isEve ? GameScene.eveLevel : computerLevel(), fighter);
  }

  isLocalSide(side: number): boolean {
    return side === ownSide();
  }

  clearButtons(): void {
    this._BtnState.removeChildren();
  }

  offerRevival(fallen: FighterMain, giveUp: () => void): boolean {
    if (!ReviveOffer.isFor(fallen)) return false;
    SceneManager.Instance.pushScene(new ReviveOffer(fallen, giveUp));
    return true;
  }

  showResult(localPlayerWon: boolean): void {
    this._GameState = null;
    openScene(new FightResult(localPlayerWon ? RESULT.SUCCESS : RESULT.FAILOR));
  }
}

/** True while there is a connection to the other player. */
const hasLine = (): boolean =>
  GameMode.isNetwork() ? MatchLayer.isInRoom : LanLine.I.frames !== null && LanLine.I.connect;

/** In a fight between two devices both use the same seed. */
function seedOfFight(): number {
  if (GameMode.isNetwork()) return MatchLayer.seed;
  return GameMode.isLan() ? LanLine.I.seed : GameScene.nextSeed();
}

/** Tells whether a side's player is at this device, and where the pressed buttons are sent. */
function seatOf(side: number): Seat {
  if (GameMode.isLan()) {
    const send = (pack: Readonly<InputPack>) => {
      LanLine.I.currentMsg = pack;
    };
    return { id: String(side), isLocal: side === ownSide(), send };
  }
  // In training the opponent is a player too, but not a local one, so that no buttons move it.
  if (!GameMode.isNetwork()) return { id: '', isLocal: side === ownSide(), send: null };
  const id = side === 1 ? MatchLayer.player1id : MatchLayer.player2id;
  return { id, isLocal: side === ownSide(), send: MatchLayer.press };
}

/** The level from the settings, raised by the current stage of the arcade. */
function computerLevel(): number {
  const { pve_single, pve_team, singleData, teamData, customData } = DefPve;
  const stage = pve_single !== 0 ? singleData[pve_single] : teamData[pve_team];
  return customData[Setting._comLevel + stage[PVE_SEG.DEGREE]];
}

/** Name of the statistic that counts the fights begun in this mode. */
function startCounter(): string {
  if (GameMode.isLan()) return 'pvp_times';
  if (GameMode.isNetwork()) return 'p2p_times';
  if (GameMode.isSingleMode()) return 'pve_times';
  return GameMode.isTeamMode() ? 'cve_times' : 'train_times';
}
