import { sdkConfig } from '../foundation/sdkConfig';
import { heroNames } from './names';

/** How somebody is won; `UNLOCK_NUM` is the number of videos, or the price. */
export const UNLOCK = { FREE: 0, VIDEOS: 1, GOLD: 2, CASH: 3, GIFT: 4, CODE: 5 } as const;

type Hero = keyof typeof heroNames;

export interface HeroRow {
  readonly NAME: Hero;
  readonly NAME_CN: string;
  /** Where the chosen fighter's clip leaves standing for his opening, and where it comes back. */
  readonly FRAME1: number;
  readonly FRAME2: number;
  UNLOCK_TYPE: number;
  readonly UNLOCK_NUM: number;
}

/**
 * The fighters that can be chosen, in the order of the grid.
 * A player's progress is stored by row number: rows never move, new ones go to the end.
 */
export class DefHero {
  static readonly DEF_SPIN_HERO: Hero = 'zivex_3';
  static readonly DEF_GIFT_HERO: Hero = 'zivex_2';
  static readonly DEF_DAY_HERO: Hero = 'zaro';
  static readonly DEF_EXCHANGE_HERO_1: Hero = 'ruvex_1';
  static readonly DEF_EXCHANGE_HERO_2: Hero = 'duselpm';
  static DEF_WEEK_HERO: Hero = 'pimux';

  static readonly data: HeroRow[] = [
    row('zivex', 24, 104, 1, 4),
    row('zivex_first', 29, 90, 1, 8),
    row('zivex_xl', 29, 90, 1, 8),
    row('zivex_yw', 29, 90, 1, 8),
    row('zivex_sw', 29, 90, 1, 8),
    row('zivex_xr', 29, 90, 1, 8),
    row('zivex_ckl', 29, 90, 1, 8),
    row('zivex_ww', 29, 90, 1, 8),
    row('zivexjwwqt', 29, 90, 1, 8),
    row('zivex_ld', 29, 90, 1, 8),
    row('zivex_ldx', 29, 90, 1, 8),
    row('zivex_qd', 29, 90, 1, 8),
    row('zivex_2', 28, 162, 3, 500),
    row('zivex_3', 29, 120, 3, 800),
    row('zivex_liu', 29, 90, 1, 8),
    row('vilax_xz', 28, 146, 1, 3),
    row('vilax_first', 29, 90, 1, 8),
    row('vilax', 29, 90, 1, 8),
    row('vilax_zy', 29, 90, 1, 8),
    row('vilax_xiao', 29, 90, 1, 8),
    row('vilax_yhwht', 29, 90, 1, 8),
    row('vilaxxz', 29, 90, 1, 8),
    row('vilax_lhy', 29, 90, 1, 8),
    row('vilax_lh', 29, 90, 1, 8),
    row('vilax_brz', 29, 90, 1, 8),
    row('vilax_lh_old', 29, 90, 1, 8),
    row('vilax_xx', 29, 90, 1, 8),
    row('zaro', 30, 110, 1, 20),
    row('zaro_xz', 29, 90, 1, 8),
    row('guful', 29, 90, 1, 8),
    row('guful_2', 29, 90, 1, 8),
    row('gumel', 29, 90, 1, 8),
    row('favur_jw', 29, 90, 1, 8),
    row('govun', 29, 90, 1, 8),
    row('betux', 29, 90, 1, 8),
    row('gopas', 30, 110, 1, 15),
    row('gopas_2', 24, 114, 3, 600),
    row('gopas_jm', 29, 90, 1, 8),
    row('vuvel', 29, 90, 1, 8),
    row('vuvel_xr', 29, 90, 1, 8),
    row('fadus_cz', 29, 90, 1, 8),
    row('fadus_ckl', 29, 90, 1, 8),
    row('fadusx', 29, 90, 1, 8),
    row('fadus_ht', 29, 90, 1, 8),
    row('duselsw', 29, 90, 1, 8),
    row('dusel', 27, 88, 3, 300),
    row('duselpm', 29, 86, 3, 600),
    row('mamin', 29, 90, 1, 8),
    row('mamin_2', 29, 90, 1, 8),
    row('mamin_3', 29, 90, 1, 8),
    row('tuzal', 29, 90, 1, 8),
    row('dagux', 29, 90, 1, 8),
    row('dervo', 29, 90, 1, 8),
    row('vidax', 29, 90, 1, 8),
    row('gosil', 29, 90, 1, 8),
    row('fopus', 29, 90, 1, 8),
    row('riru2', 29, 90, 1, 8),
    row('zirox', 29, 90, 1, 8),
    row('rizu', 29, 90, 1, 8),
    row('sagal', 29, 90, 1, 8),
    row('zemux', 32, 97, 1, 8),
    row('pefal', 29, 90, 1, 8),
    row('dusis_ym', 29, 90, 1, 8),
    row('dorux', 32, 97, 1, 8),
    row('turu', 25, 105, 1, 10),
    row('lizux', 26, 106, 1, 20),
    row('fezo', 31, 111, 1, 30),
    row('dures', 24, 104, 1, 40),
    row('zidin', 33, 106, 1, 50),
    row('didos', 34, 108, 1, 50),
    row('pimux', 21, 98, 2, 2500),
    row('vudor', 28, 108, 2, 3000),
    row('bezex', 26, 134, 2, 4000),
    row('poban', 28, 108, 2, 4000),
    row('zivus', 30, 87, 2, 5000),
    row('siran', 28, 136, 2, 8000),
    row('falol', 30, 110, 2, 10000),
    row('dagor', 28, 116, 2, 15000),
    row('zepes', 24, 104, 2, 20000),
    row('reze', 24, 88, 3, 300),
    row('folem', 32, 109, 3, 400),
    row('garis', 28, 129, 3, 500),
    row('ruvex_1', 26, 106, 3, 600),
  ];

  static readonly DEF_MAX_HEROS = DefHero.data.length;

  /** Fits the table to the edition; once, before any progress is read. Gives the row of the week's free hero. */
  static init(storedWeekHero: number): number {
    const { data } = DefHero;
    for (const hero of data) {
      if (GIFTS.has(hero.NAME)) hero.UNLOCK_TYPE = UNLOCK.GIFT;
      if (sdkConfig.channel === 'tt' && CODES.has(hero.NAME)) hero.UNLOCK_TYPE = UNLOCK.CODE;
    }
    if (sdkConfig.channel === 'tt') {
      // This edition opens with a hero of its own; row 21 makes room, so that all later rows keep their number.
      data.splice(21, 1);
      data.unshift(row('reze', 24, 88, UNLOCK.VIDEOS, 3));
    }
    const week = data[storedWeekHero] ? storedWeekHero : 0;
    DefHero.DEF_WEEK_HERO = data[week].NAME;
    return week;
  }

  static getHeroName(index: number): string {
    return DefHero.data[index].NAME;
  }

  /** 0 for a name that no row has. */
  static getHeroIndex(name: string): number {
    return Math.max(
      0,
      DefHero.data.findIndex((hero) => hero.NAME === name),
    );
  }

  /** By the full id of a clip, "hero_zivex". */
  static getHeroFrame(id: string): [number, number] {
    const hero = DefHero.data.find(({ NAME }) => `hero_${NAME}` === id);
    return hero ? [hero.FRAME1, hero.FRAME2] : [26, 126];
  }
}

const GIFTS = new Set([DefHero.DEF_SPIN_HERO, DefHero.DEF_GIFT_HERO, DefHero.DEF_DAY_HERO]);
const CODES = new Set([DefHero.DEF_EXCHANGE_HERO_1, DefHero.DEF_EXCHANGE_HERO_2]);

function row(NAME: Hero, FRAME1: number, FRAME2: number, UNLOCK_TYPE: number, UNLOCK_NUM: number): HeroRow {
  return { NAME, NAME_CN: heroNames[NAME], FRAME1, FRAME2, UNLOCK_TYPE, UNLOCK_NUM };
}
