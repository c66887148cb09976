import { DefHero } from '../content/DefHero';
import { Unlocks } from './Unlocks';

/** The fighters that the player has unlocked. */
export class DataHero {
  static readonly heroes = new Unlocks('hero_unlock', DefHero.DEF_MAX_HEROS);
  /** The week's free hero: whether it was bought, videos watched for it, and its row in `DefHero`. */
  static readonly weekHero_unlock: [number, number, number] = [0, 0, 0];

  /** Row of the selected fighter. */
  static get select_hero_index(): number {
    return DataHero.heroes.selected;
  }

  static unlockHero(row: number): void {
    DataHero.heroes.unlock(row);
  }
}
