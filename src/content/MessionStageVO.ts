import type { MessionVO } from './MessionVO';
import type { XmlElement } from './tag';

/** One stage of an arcade chain. */
export class MessionStageVO {
  readonly fighters: string[];
  readonly assister: string | null;
  readonly map: string | null;
  readonly attackRate: number;
  readonly hpRate: number;

  constructor(
    node: XmlElement,
    readonly mession: MessionVO,
  ) {
    this.fighters = (node.attribute('fighter') ?? '').split(',');
    this.assister = node.attribute('assister');
    this.map = node.attribute('map');
    this.attackRate = rate(node.attribute('attackRate'));
    this.hpRate = rate(node.attribute('hpRate'));
  }

  /** Returns the ids of the opponents. A team always has three entries, with null for a missing fighter. */
  getFighters(): (string | null)[] {
    if (this.mession.gameMode !== 0) return this.fighters;
    const team: (string | null)[] = [...this.fighters];
    while (team.length < 3) team.push(null);
    return team;
  }
}

function rate(text: string | null): number {
  const value = Number(text);
  return value > 0 ? value : 1;
}
