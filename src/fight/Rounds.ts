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

/** The rounds of a match: how each is opened, who wins it, and what follows on it. */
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
  /** The next round comes by itself when the winner has been shown. */
  get isCountingDown(): boolean {
    return GameStartCtrl.forceRoundTowSecond > 0;
  }
  /** The round has been decided, though its winner may still have to be shown. */
  get isEnding(): boolean {
    return this.end !== null || this.isCountingDown || (this.fight.ui?._showWinnerDelay ?? 0) > 0;
  }

  /** So has the match: no button changes how it ends. */
  get isMatchDecided(): boolean {
    return this.isEnding && !this.goesOn;
  }

  /** Another round follows on this one. */
  private get goesOn(): boolean {
    const { p1FighterGroup, p2FighterGroup, p1Wins, p2Wins, lastWinnerTeam } = this.match;
    if (!GameMode.isTeamMode()) return GameMode.isSingleMode() && p1Wins < 2 && p2Wins < 2;
    const [one, two] = [p1FighterGroup, p2FighterGroup].map((group) => group.getNextFighter() !== null);
    // The last two of both teams fight on until one of them falls.
    return lastWinnerTeam ? (lastWinnerTeam.id === 1 ? two : one) : one === two;
  }

  /** The first round of a match whose fighters introduce themselves. */
  open(p1: FighterMain, p2: FighterMain): void {
    this.start = new GameStartCtrl(this.fight, this.ui);
    this.start.start1v1(p1, p2);
  }

  /** True on the frame that brings the next round; an end that is still at work is waited for. */
  countDown(): boolean {
    const left = GameStartCtrl.forceRoundTowSecond;
    if (left === 0 || (left === 1 && this.end)) return false;
    GameStartCtrl.forceRoundTowSecond = left - 1;
    return left === 1;
  }

  /** Cuts short what is only looked at: the fighters' introduction, the winner's pose. False in a running round. */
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

  /** A round ends once: whoever falls first has lost. When both strike each other down, that is side 2. */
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

  /** Whoever has more health left has won. */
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

  /** What follows on a round: another one, or the end of the match. */
  runNext(): void {
    const { match } = this;
    match.nextRound();
    this.fight.ui?.dropEnd();
    if (!this.goesOn) {
      this.fightFinish();
      return;
    }
    const isTeam = GameMode.isTeamMode();
    // After a draw both sides bring somebody new.
    if (isTeam) for (const side of [1, 2]) if (match.lastWinnerTeam?.id !== side) this.nextFighter(side);
    this.buildNextRound(isTeam);
    match.lastWinner = null;
  }

  private nextFighter(side: number): void {
    const { fight, match } = this;
    const group = match.groupOf(side);
    const next = group.getNextFighter();
    if (!next) return;
    // Mountain people leave their strength to one another, and so do harbour people.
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
