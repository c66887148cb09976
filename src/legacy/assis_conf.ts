import { hero_conf } from './hero_conf';

/** Number, id, an unused field, unlockType, unlockNum. */
type Row = readonly [number, string, null, number, number];

/** The assists of the game's first edition. */
export class assis_conf {
  /** One more than the number of assists, because the first edition counted from 1. */
  static readonly MAX_ASSIS = 28;

  static readonly data: readonly Row[] = [
    [1, 'pozus', null, hero_conf.UNLOCK_TYPE_FREE, 0],
    [2, 'zepes', null, hero_conf.UNLOCK_TYPE_FREE, 0],
    [3, 'siran', null, hero_conf.UNLOCK_TYPE_VIDEOS, 20],
    [4, 'vuves', null, hero_conf.UNLOCK_TYPE_VIDEOS, 18],
    [5, 'sotex', null, hero_conf.UNLOCK_TYPE_VIDEOS, 15],
    [6, 'suber', null, hero_conf.UNLOCK_TYPE_VIDEOS, 20],
    [7, 'ruvex_folax', null, hero_conf.UNLOCK_TYPE_VIDEOS, 25],
    [8, 'ruvex_white2', null, hero_conf.UNLOCK_TYPE_VIDEOS, 40],
    [9, 'fosox', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [10, 'fadus', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [11, 'vuvel', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [12, 'pazil', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [13, 'pefal', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [14, 'babal', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [15, 'farax', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [16, 'lepor', null, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [17, 'vesix', null, hero_conf.UNLOCK_TYPE_GOLD, 8000],
    [18, 'zepon', null, hero_conf.UNLOCK_TYPE_GOLD, 14000],
    [19, 'bemor', null, hero_conf.UNLOCK_TYPE_GOLD, 20000],
    [20, 'basix', null, hero_conf.UNLOCK_TYPE_GOLD, 10000],
    [21, 'dusis', null, hero_conf.UNLOCK_TYPE_GOLD, 14000],
    [22, 'duvux', null, hero_conf.UNLOCK_TYPE_GOLD, 20000],
    [23, 'dodes', null, hero_conf.UNLOCK_TYPE_DIAMOND, 380],
    [24, 'lurur', null, hero_conf.UNLOCK_TYPE_DIAMOND, 500],
    [25, 'lizux', null, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [26, 'fitu', null, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [27, 'gotis', null, hero_conf.UNLOCK_TYPE_DIAMOND, 350],
  ];
}
