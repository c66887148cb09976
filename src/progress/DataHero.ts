import { DefHero } from '../content/DefHero';
import { Belongings } from './Belongings';

/** The fighters whom the player has. */
export class DataHero {
  static readonly heroes = new Belongings('hero_unlock', DefHero.DEF_MAX_HEROS);
  /** Of the week's hero: bought for good, videos watched for it, and its row in the hero table. */
  static readonly weekHero_unlock: [number, number, number] = [0, 0, 0];

  /** Row of the one who stands for him. */
  static get select_hero_index(): number {
    return DataHero.heroes.selected;
  }

  static unlockHero(row: number): void {
    DataHero.heroes.unlock(row);
  }
}
