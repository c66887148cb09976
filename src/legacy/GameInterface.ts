import type { IGameInput } from './IGameInput';
import type { SettingRecord } from './settings';

export interface MenuRecord {
  readonly txt: string;
  readonly cn: string;
  readonly children?: readonly MenuRecord[];
}

/** What a program that embeds the game can do for it. Every method is optional. */
export interface GameHost {
  getSettingMenu?(): readonly SettingRecord[] | null;
  getGameInput?(type: string): readonly IGameInput[] | null;
  /** Returns true when it has set the keys itself. */
  updateInputConfig?(): boolean;
  getConfigExtend?(): object | null;
  saveGame?(record: object): void;
  loadGame?(): object | null;
  moreGames?(): void;
  submitScore?(score: number): void;
  showRank?(): void;
}

export class GameInterface {
  static instance: GameHost | null = null;

  static getDefaultMenu(): MenuRecord[] {
    return [
      {
        txt: 'TEAM PLAY',
        cn: '小队模式',
        children: [
          { txt: 'TEAM ACRADE', cn: '闯关模式' },
          { txt: 'TEAM VS PEOPLE', cn: '2P对战' },
          { txt: 'TEAM VS CPU', cn: '对战电脑' },
        ],
      },
      {
        txt: 'SINGLE PLAY',
        cn: '单人模式',
        children: [
          { txt: 'SINGLE ACRADE', cn: '闯关模式' },
          { txt: 'SINGLE VS PEOPLE', cn: '2P对战' },
          { txt: 'SINGLE VS CPU', cn: '对战电脑' },
        ],
      },
      { txt: 'OPTION', cn: '游戏设置' },
      { txt: 'TRAINING', cn: '练习模式' },
      { txt: 'CREDITS', cn: '制作组' },
      { txt: 'MORE GAMES', cn: '更多游戏' },
    ];
  }
}
