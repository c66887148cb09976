import { UtilData } from './UtilData';

/** Who of a table belongs to the player, and who of them stands for him; kept from run to run. */
export class Belongings {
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

  /** He is the player's from now on, and stands for him. */
  unlock(row: number): void {
    if (!this.has(row)) this.unlocked.push(row);
    this.selected = row;
    UtilData.setRows(this.key, this.unlocked);
    UtilData.setItem(`${this.key}_index`, row);
  }
}
