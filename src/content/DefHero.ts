import { sdkConfig } from '../platform/sdkConfig';
import { type Fighter, fighters, type FighterId as Hero, inOrder } from './characters';

/** How a fighter or an assist is unlocked. `UNLOCK_NUM` is the number of videos, or the price. */
export const UNLOCK = { FREE: 0, VIDEOS: 1, GOLD: 2, CASH: 3, GIFT: 4, CODE: 5 } as const;

export interface HeroRow {
  readonly NAME: Hero;
  readonly NAME_CN: string;
  /** Frames of the selection clip: the opening begins at FRAME1, the standing pose comes back at FRAME2. */
  readonly FRAME1: number;
  readonly FRAME2: number;
  UNLOCK_TYPE: number;
  readonly UNLOCK_NUM: number;
}

/**
 * The fighters that can be chosen, in the order of the grid, which is that of `row` in the cast.
 * Progress is stored by row number: rows never move, new ones go to the end.
 */
export class DefHero {
  static readonly DEF_SPIN_HERO: Hero = 'zivex_3';
  static readonly DEF_GIFT_HERO: Hero = 'zivex_2';
  static readonly DEF_DAY_HERO: Hero = 'zaro';
  static readonly DEF_EXCHANGE_HERO_1: Hero = 'ruvex_1';
  static readonly DEF_EXCHANGE_HERO_2: Hero = 'duselpm';
  static DEF_WEEK_HERO: Hero = 'pimux';

  static readonly data: HeroRow[] = inOrder(fighters, 'row').map(([id, fighter]) => row(id as Hero, fighter));

  static readonly DEF_MAX_HEROS = DefHero.data.length;

  /** Adapts the table to the edition. Call it once, before progress is read. Returns the row of the hero of the week. */
  static init(storedWeekHero: number): number {
    const { data } = DefHero;
    for (const hero of data) {
      if (GIFTS.has(hero.NAME)) hero.UNLOCK_TYPE = UNLOCK.GIFT;
      if (sdkConfig.channel === 'tt' && CODES.has(hero.NAME)) hero.UNLOCK_TYPE = UNLOCK.CODE;
    }
    if (sdkConfig.channel === 'tt') {
      // This edition has another first hero. Row 21 is removed for it, so that all later rows keep their number.
      data.splice(21, 1);
      data.unshift(row('reze', { ...fighters.reze, price: ['VIDEOS', 3] }));
    }
    const week = data[storedWeekHero] ? storedWeekHero : 0;
    DefHero.DEF_WEEK_HERO = data[week].NAME;
    return week;
  }

  static getHeroName(index: number): string {
    return DefHero.data[index].NAME;
  }

  /** Returns the row of a hero; 0 for an unknown name. */
  static getHeroIndex(name: string): number {
    return Math.max(
      0,
      DefHero.data.findIndex((hero) => hero.NAME === name),
    );
  }

  /** Returns FRAME1 and FRAME2 for the id of a clip, such as "hero_zivex". */
  static getHeroFrame(id: string): [number, number] {
    const hero = DefHero.data.find(({ NAME }) => `hero_${NAME}` === id);
    return hero ? [hero.FRAME1, hero.FRAME2] : [26, 126];
  }
}

const GIFTS = new Set([DefHero.DEF_SPIN_HERO, DefHero.DEF_GIFT_HERO, DefHero.DEF_DAY_HERO]);
const CODES = new Set([DefHero.DEF_EXCHANGE_HERO_1, DefHero.DEF_EXCHANGE_HERO_2]);

function row(
  NAME: Hero,
  { name: NAME_CN, opening: [FRAME1, FRAME2] = [29, 90], price: [how, UNLOCK_NUM] = ['VIDEOS', 8] }: Fighter,
): HeroRow {
  return { NAME, NAME_CN, FRAME1, FRAME2, UNLOCK_TYPE: UNLOCK[how], UNLOCK_NUM };
}
