import { GameConfig } from '../content/GameConfig';
import { GameMode } from '../content/GameMode';
import type { FighterMain } from '../fighter/FighterMain';
import { GameEvent } from '../foundation/GameEvent';
import type { FightUI } from './FightUI';
import type { GameCtrl } from './GameCtrl';
import { GameEndCtrl } from './GameEndCtrl';
import { GameLogic } from './GameLogic';
import type { GameRunDataVO } from './GameRunDataVO';
import { GameStartCtrl } from './GameStartCtrl';
import type { TeamVO } from './TeamVO';

/** Runs the rounds of a match: starts them, decides who wins, and chooses what follows. */
export class Rounds {
  private start: GameStartCtrl | null = null;
  private end: GameEndCtrl | null = null;

  constructor(private readonly fight: GameCtrl) {}

  private get match(): GameRunDataVO {
    return this.fight.gameRunData;
  }
  private get ui(): FightUI {
    return this.fight.ui as FightUI;
  }
  /** True while the next round is counted down, after the winner was shown. */
  get isCountingDown(): boolean {
    return GameStartCtrl.forceRoundTowSecond > 0;
  }
  /** True from the moment a round is decided until the next one begins. */
  get isEnding(): boolean {
    return this.end !== null || this.isCountingDown || (this.fight.ui?._showWinnerDelay ?? 0) > 0;
  }

  /** True when the whole match is decided: no button can change the result. */
  get isMatchDecided(): boolean {
    return this.isEnding && !this.goesOn;
  }

  /** True when another round follows this one. */
  private get goesOn(): boolean {
    const { p1FighterGroup, p2FighterGroup, p1Wins, p2Wins, lastWinnerTeam } = this.match;
    if (!GameMode.isTeamMode()) return GameMode.isSingleMode() && p1Wins < 2 && p2Wins < 2;
    const [one, two] = [p1FighterGroup, p2FighterGroup].map((group) => group.getNextFighter() !== null);
    // After a draw the last fighters of both teams fight again, until one of them wins.
    return lastWinnerTeam ? (lastWinnerTeam.id === 1 ? two : one) : one === two;
  }

  /** Starts the first round of a match with the intro of both fighters. */
  open(p1: FighterMain, p2: FighterMain): void {
    this.start = new GameStartCtrl(this.fight, this.ui);
    this.start.start1v1(p1, p2);
  }

  /** Counts down to the next round and returns true on its frame. Waits while the end of the last one still runs. */
  countDown(): boolean {
    const left = GameStartCtrl.forceRoundTowSecond;
    if (left === 0 || (left === 1 && this.end)) return false;
    GameStartCtrl.forceRoundTowSecond = left - 1;
    return left === 1;
  }

  /** Skips the fighters' intro or the winner's pose. Returns false when there is nothing to skip. */
  skip(): boolean {
    const shown = this.start ?? this.end;
    shown?.skip();
    return shown !== null;
  }

  render(): void {
    this.renderStart();
    this.renderEnd();
  }

  private renderStart(): void {
    if (!this.start) return;
    this.start.render();
    if (!this.start._uiPlaying) return;
    this.start.destory();
    this.start = null;
  }

  private renderEnd(): void {
    if (!this.end) return;
    this.end.render();
    if (this.end._isRender) return;
    this.end.destory();
    this.end = null;
    this.match.setAllowLoseHP(true);
    if (!this.isCountingDown && this.ui._showWinnerDelay === 0) this.runNext();
  }

  /** Ends a round, once: the fighter who falls first has lost. When two knock each other out, side 2 loses. */
  gameEnd(winner: FighterMain, loser: FighterMain): void {
    if (!this.fight.autoEndRoundAble || this.isEnding) return;
    const { match } = this;
    match.lastWinnerTeam = winner.getteam() as TeamVO;
    match.lastWinner = winner;
    match.lastLoserData = loser.data;
    match.lastLoserQi = loser.qi;
    if (match.lastWinnerTeam.id === 1) {
      match.p1Wins++;
      if (GameMode.isAcrade() && loser.hp <= 0) GameLogic.addScoreByKO();
    } else {
      match.p2Wins++;
    }
    this.close(winner, loser);
    GameEvent.dispatchEvent2(GameEvent.ROUND_END);
  }

  /** Ends a round when time is over. The fighter with more health wins; equal health is a draw. */
  timeover(): void {
    this.match.isTimeRuning = this.fight.actionEnable = false;
    this.match.isTimerOver = true;
    const [p1, p2] = this.fight.currentFighters();
    if (p1.hp === p2.hp) this.drawGame();
    else if (p1.hp > p2.hp) this.gameEnd(p1, p2);
    else this.gameEnd(p2, p1);
  }

  drawGame(): void {
    if (this.isEnding) return;
    this.match.lastWinnerTeam = this.match.lastWinner = null;
    this.match.isDrawGame = true;
    this.close();
  }

  private close(winner: FighterMain | null = null, loser: FighterMain | null = null): void {
    this.end = new GameEndCtrl(this.fight, this.ui, winner, loser);
    this.fight.actionEnable = false;
  }

  /** Starts the next round, or ends the match. */
  runNext(): void {
    const { match } = this;
    match.nextRound();
    this.fight.ui?.dropEnd();
    if (!this.goesOn) {
      this.fightFinish();
      return;
    }
    const isTeam = GameMode.isTeamMode();
    // After a draw both sides get a new fighter.
    if (isTeam) for (const side of [1, 2]) if (match.lastWinnerTeam?.id !== side) this.nextFighter(side);
    this.buildNextRound(isTeam);
    match.lastWinner = null;
  }

  private nextFighter(side: number): void {
    const { fight, match } = this;
    const group = match.groupOf(side);
    const next = group.getNextFighter();
    if (!next) return;
    // The next fighter inherits the loser's qi if both have the same origin: the mountain or the harbour.
    if (match.lastLoserData && match.lastLoserData.comicType === next.data?.comicType) {
      next.qi = Math.min(GameConfig.QI_MAX, match.lastLoserQi + 100);
    }
    fight.removeFighter(group.currentFighter);
    group.removeCurrentFighter();
    group.currentFighter = next;
    if (fight.host.isLocalSide(side)) fight.host.clearButtons();
    fight.addFighter(next, side);
  }

  buildNextRound(isTeamRound: boolean): void {
    const { fight, match } = this;
    fight.gameState.resetFight(match.p1FighterGroup, match.p2FighterGroup);
    fight.setTruce(true);
    GameLogic.clearAllHits();
    for (const side of [1, 2]) this.ui.hideHits(side);
    this.start = new GameStartCtrl(fight, this.ui);
    if (isTeamRound) {
      if (match.lastWinner) match.lastWinner.hp = match.lastWinnerHp;
      const newcomer = match.lastWinnerTeam ? (match.lastWinnerTeam.id === 1 ? 2 : 1) : -1;
      const [p1, p2] = fight.currentFighters();
      this.start.start1v1(p1, p2, newcomer);
    } else {
      this.start.startNextRound();
    }
    match.isDrawGame = false;
    GameEvent.dispatchEvent2(GameEvent.ROUND_START);
    GameStartCtrl.forceRoundTowSecond = 0;
    fight.gameState.cut();
  }

  private fightFinish(): void {
    const { match } = this;
    const { host, gameState } = this.fight;
    match.isTimeRuning = false;
    GameEvent.dispatchEvent2(GameEvent.GAME_END);
    const loser = match.p1Wins < match.p2Wins ? 1 : 2;
    match.continueLoser = match.groupOf(loser).currentFighter;
    gameState.destory();
    const localSide = GameMode.isRealPersonBattle() && !host.isLocalSide(1) ? 2 : 1;
    host.showResult(loser !== localSide);
  }

  destory(): void {
    this.start = this.end = null;
  }
}
