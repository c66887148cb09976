import { Store } from '../engine/Store';
import { Setting } from '../foundation/Setting';
import { DataAssis } from './DataAssis';
import { DataGuide } from './DataGuide';
import { DataHero } from './DataHero';
import { UtilData } from './UtilData';

/** Keys in the store: VISITED_KEY is set on the first visit, LAST_VISIT_KEY holds the day of the last one. */
const VISITED_KEY = 'vavidav_idizuzuru';
const LAST_VISIT_KEY = `${VISITED_KEY}_day`;
const DAILY_ENERGY = 5;

/** The player's gold, cash and energy. */
export class DataGame {
  static gold = 0;
  static cash = 0;
  static energy = 0;

  /** Loads settings and progress from the store. Returns true on the first visit. */
  static dataInitial(): boolean {
    const isNew = Store.get(VISITED_KEY) === null;
    Store.set(VISITED_KEY, '1');
    if (isNew) Setting.saveSetData();
    else Setting.getSetData();
    for (const kind of ['gold', 'cash', 'energy'] as const)
      DataGame[kind] = Math.max(0, Math.floor(UtilData.getItem(kind)));
    DataHero.heroes.load();
    DataAssis.assists.load();
    DataGuide.load();
    DataGame.addDailyEnergy(new Date().toDateString());
    return isNew;
  }

  /** Gives energy on the first visit of a day. */
  private static addDailyEnergy(today: string): void {
    if (Store.get(LAST_VISIT_KEY) === today) return;
    Store.set(LAST_VISIT_KEY, today);
    DataGame.addEnergy(DAILY_ENERGY);
  }

  static addGold(amount: number): void {
    DataGame.add('gold', amount);
  }

  static addCash(amount: number): void {
    DataGame.add('cash', amount);
  }

  static addEnergy(amount: number): void {
    DataGame.add('energy', amount);
  }

  private static add(kind: 'gold' | 'cash' | 'energy', amount: number): void {
    const whole = Math.trunc(amount);
    if (!whole) return;
    DataGame[kind] += whole;
    UtilData.setItem(kind, DataGame[kind]);
  }
}
