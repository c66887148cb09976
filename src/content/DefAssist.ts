import { assistNames } from './names';

type Assist = keyof typeof assistNames;

export interface AssistRow {
  readonly NAME: Assist;
  readonly NAME_CN: string;
  /** As for heroes. */
  readonly UNLOCK_TYPE: number;
  readonly UNLOCK_NUM: number;
}

/** The assists that can be chosen, in the order of the grid. Progress is stored by row number: rows never move. */
export class DefAssist {
  static readonly data: readonly AssistRow[] = [
    row('dodes', 0, 0),
    row('siran', 2, 2000),
    row('vuves', 2, 3000),
    row('sotex', 2, 3000),
    row('suber', 2, 4000),
    row('ruvex_folax', 2, 5000),
    row('ruvex_white2', 2, 6000),
    row('fosox', 2, 10000),
    row('fadus', 2, 20000),
    row('vuvel', 2, 20000),
    row('pefal', 2, 20000),
    row('babal', 2, 30000),
    row('dusis', 3, 200),
    row('farax', 3, 200),
    row('lepor', 3, 200),
    row('vesix', 3, 300),
    row('pazil', 3, 300),
    row('bemor', 3, 300),
    row('basix', 3, 400),
    row('duvux', 3, 500),
    row('lurur', 4, 0),
    row('pozus', 4, 0),
    row('zepes', 4, 0),
  ];

  static readonly DEF_MAX_ASSIS = 23;

  static getAssisName(index: number): string {
    return DefAssist.data[index].NAME;
  }

  /** 0 for a name that no row has. */
  static getAssisIndex(name: string): number {
    return Math.max(
      0,
      DefAssist.data.findIndex((assist) => assist.NAME === name),
    );
  }

  /** Whom the computer brings along: always the same helper until the player has some ranked fights behind him. */
  static getRandAssis(rankTimes: number, opponent: number): string {
    if (rankTimes + opponent < 10) return 'dodes';
    return DefAssist.getAssisName(Math.floor(Math.random() * DefAssist.data.length));
  }
}

function row(NAME: Assist, UNLOCK_TYPE: number, UNLOCK_NUM: number): AssistRow {
  return { NAME, NAME_CN: assistNames[NAME], UNLOCK_TYPE, UNLOCK_NUM };
}
