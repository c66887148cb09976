import { UtilData } from './UtilData';

/** The rows of a table that the player has unlocked, and the selected one. Both are stored. */
export class Unlocks {
  selected = 0;
  private unlocked: number[] = [];

  constructor(
    private readonly key: string,
    private readonly count: number,
  ) {}

  load(): void {
    this.unlocked = UtilData.getRows(this.key, this.count);
    const selected = UtilData.getItem(`${this.key}_index`);
    this.selected = Number.isInteger(selected) && selected >= 0 && selected < this.count ? selected : 0;
  }

  has(row: number): boolean {
    return this.unlocked.includes(row);
  }

  /** Unlocks a row and selects it. */
  unlock(row: number): void {
    if (!this.has(row)) this.unlocked.push(row);
    this.selected = row;
    UtilData.setRows(this.key, this.unlocked);
    UtilData.setItem(`${this.key}_index`, row);
  }
}
