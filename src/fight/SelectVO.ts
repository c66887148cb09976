/** Ids of the fighters and the assist that one side has chosen. */
export class SelectVO {
  fighter1: string | null = null;
  fighter2: string | null = null;
  fighter3: string | null = null;
  /** The assist. */
  fuzhu: string | null = null;

  getSelectFighters(): string[] {
    return [this.fighter1, this.fighter2, this.fighter3].filter((id) => id !== null);
  }

  tostring2(): string {
    const { fighter1, fighter2, fighter3, fuzhu } = this;
    return JSON.stringify({ select: { fighter1, fighter2, fighter3, fuzhu } });
  }
}
