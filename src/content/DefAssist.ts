import { type Assist, assists, inOrder } from './characters';
import { UNLOCK } from './DefHero';

export interface AssistRow {
  readonly NAME: string;
  readonly NAME_CN: string;
  /** As for heroes. */
  readonly UNLOCK_TYPE: number;
  readonly UNLOCK_NUM: number;
}

/** The assists that can be chosen, in the order of the grid. Progress is stored by row number: rows never move. */
export class DefAssist {
  static readonly data: readonly AssistRow[] = inOrder(assists, 'row').map(([id, assist]) => row(id, assist));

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

function row(NAME: string, { name: NAME_CN, price: [how, UNLOCK_NUM] = ['FREE', 0] }: Assist): AssistRow {
  return { NAME, NAME_CN, UNLOCK_TYPE: UNLOCK[how], UNLOCK_NUM };
}
