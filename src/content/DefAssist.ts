import { type Assist, assists, inOrder } from './characters';
import { UNLOCK } from './DefHero';

export interface AssistRow {
  readonly NAME: string;
  readonly NAME_CN: string;
  /** One of `UNLOCK`. */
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

  /** Returns the row of an assist; 0 for an unknown name. */
  static getAssisIndex(name: string): number {
    return Math.max(
      0,
      DefAssist.data.findIndex((assist) => assist.NAME === name),
    );
  }

  /** Returns the computer's assist: always the same one in the player's first ranked fights, later a random one. */
  static getRandAssis(rankTimes: number, opponent: number): string {
    if (rankTimes + opponent < 10) return 'dodes';
    return DefAssist.getAssisName(Math.floor(Math.random() * DefAssist.data.length));
  }
}

function row(NAME: string, { name: NAME_CN, price: [how, UNLOCK_NUM] = ['FREE', 0] }: Assist): AssistRow {
  return { NAME, NAME_CN, UNLOCK_TYPE: UNLOCK[how], UNLOCK_NUM };
}
