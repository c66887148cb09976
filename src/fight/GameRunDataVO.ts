import type { FighterVO } from '../content/FighterVO';
import { Log } from '../engine/Log';
import type { FighterMain } from '../fighter/FighterMain';
import { GameData } from './GameData';
import { GameRunFighterGroup } from './GameRunFighterGroup';
import type { MapMain } from './MapMain';
import type { TeamVO } from './TeamVO';

/** State of the running match: fighters, stage, clock, and results of the last round. */
export class GameRunDataVO {
  readonly p1FighterGroup = new GameRunFighterGroup();
  readonly p2FighterGroup = new GameRunFighterGroup();
  map: MapMain | null = null;
  p1Wins = 0;
  p2Wins = 0;
  round = 1;
  /** Seconds left; -1 without a limit. */
  gameTime = 0;
  gameTimeMax = 0;
  isTimeRuning = false;
  isTimerOver = false;
  isDrawGame = false;
  lastWinnerTeam: TeamVO | null = null;
  lastWinner: FighterMain | null = null;
  /** Health with which the winner of a team round starts the next one. */
  lastWinnerHp = 1000;
  lastLoserData: FighterVO | null = null;
  lastLoserQi = 0;
  continueLoser: FighterMain | null = null;

  groupOf(side: number): GameRunFighterGroup {
    return side === 1 ? this.p1FighterGroup : this.p2FighterGroup;
  }

  getWins(fighter: FighterMain): number {
    return fighter.getteam()?.id === 1 ? this.p1Wins : this.p2Wins;
  }

  reset(): void {
    const { fighterHP, fightTime } = GameData.I.config;
    this.p1Wins = this.p2Wins = 0;
    this.round = 1;
    this.lastWinnerTeam = this.lastWinner = this.lastLoserData = this.continueLoser = null;
    this.lastLoserQi = 0;
    this.isTimerOver = this.isDrawGame = false;
    this.lastWinnerHp = fighterHP;
    this.gameTime = this.gameTimeMax = fightTime;
  }

  nextRound(): void {
    this.round++;
    this.gameTime = this.gameTimeMax;
    this.isTimerOver = false;
  }

  /** Does nothing: hits cost health even after a round is decided. */
  setAllowLoseHP(_allow: boolean): void {}

  /** Gives the round its full time again after a revival. */
  reviveAddTime(): void {
    this.gameTime = this.gameTimeMax = GameData.I.config.fightTime;
    Log.info('reviveAddTime ', this.gameTime);
  }

  // Nothing calls this yet.

  clear(): void {
    this.map = null;
    this.lastWinnerTeam = this.lastWinner = this.lastLoserData = this.continueLoser = null;
  }
}
