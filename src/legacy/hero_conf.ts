/** Number, id, short name, id of the skeleton, speed, jumpPower, heavy, unlockType, unlockNum. */
type Row = readonly [number, string, string, string, number, number, number, number, number];

/** The heroes of the game's first edition. */
export class hero_conf {
  static readonly UNLOCK_TYPE_FREE = 0;
  static readonly UNLOCK_TYPE_GOLD = 1;
  static readonly UNLOCK_TYPE_DIAMOND = 2;
  static readonly UNLOCK_TYPE_VIDEOS = 3;
  static readonly UNLOCK_TYPE_TASK = 4;
  static readonly UNLOCK_TYPE_PANS = 5;
  static readonly MAX_HEROS = 46;

  static readonly data: readonly Row[] = [
    [1, 'zaro', '来福', 'zaro', 10, 16, 3, hero_conf.UNLOCK_TYPE_FREE, 0],
    [2, 'vilax_xz', '满堂', 'vilax_xz', 12, 15, 3, hero_conf.UNLOCK_TYPE_FREE, 0],
    [3, 'zivex', '阿忙', 'zivex', 8, 15, 3, hero_conf.UNLOCK_TYPE_GOLD, 10000],
    [4, 'zepes', '一盏', 'zepes', 7, 16, 1, hero_conf.UNLOCK_TYPE_GOLD, 10000],
    [5, 'zidin', '让让', 'zidin', 11, 16, 5, hero_conf.UNLOCK_TYPE_VIDEOS, 15],
    [6, 'ruvex', '墨迟', 'ruvex', 6, 15, 4, hero_conf.UNLOCK_TYPE_VIDEOS, 20],
    [7, 'gopas', '苦口', 'gopas', 10, 15, 3, hero_conf.UNLOCK_TYPE_TASK, 0],
    [8, 'fezo', '刨冰', 'fezo', 6, 15, 1, hero_conf.UNLOCK_TYPE_VIDEOS, 40],
    [9, 'falol', '鸽哨', 'falol', 10, 16, 1, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [10, 'pimux', '包子', 'pimux', 6, 15, 5, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [11, 'garis', '火捻', 'garis', 10, 16, 3, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [12, 'siran', '眨眼', 'siran', 8, 15, 4, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [13, 'zemux', '年轮', 'zemux', 11, 15, 3, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [14, 'dagor', '沉底', 'dagor', 7, 14, 5, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [15, 'didos', '扎根', 'didos', 10, 15, 3, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [16, 'zivus', '雷罐', 'zivus', 6, 15, 4, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [17, 'bezex', '合脚', 'bezex', 8, 15, 3, hero_conf.UNLOCK_TYPE_VIDEOS, 50],
    [18, 'guful', '发条', 'guful', 10, 15, 3, hero_conf.UNLOCK_TYPE_GOLD, 0],
    [19, 'vudor', '篾青', 'vudor', 8, 15, 3, hero_conf.UNLOCK_TYPE_FREE, 0],
    [20, 'turu', '包甜', 'turu', 6, 15, 2, hero_conf.UNLOCK_TYPE_FREE, 0],
    [21, 'dusel', '走色', 'dusel', 12, 16, 3, hero_conf.UNLOCK_TYPE_GOLD, 12000],
    [22, 'poban', '跑调', 'poban', 10, 16, 2, hero_conf.UNLOCK_TYPE_GOLD, 12500],
    [23, 'vilax', '雷将', 'vilax', 8, 15, 3, hero_conf.UNLOCK_TYPE_GOLD, 15000],
    [24, 'dusis', '嗡嗡', 'dusis', 9, 15, 3, hero_conf.UNLOCK_TYPE_GOLD, 15000],
    [25, 'nigon', '铁哨', 'nigon', 10, 15, 3, hero_conf.UNLOCK_TYPE_GOLD, 17500],
    [26, 'balox', '石碾', 'balox', 10, 15, 4, hero_conf.UNLOCK_TYPE_GOLD, 20000],
    [27, 'lizux', '皂角', 'lizux', 10, 15, 2, hero_conf.UNLOCK_TYPE_GOLD, 20000],
    [28, 'meso', '豆花', 'meso', 10, 15, 2, hero_conf.UNLOCK_TYPE_GOLD, 22500],
    [29, 'pevas', '油灯', 'pevas', 9, 16, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 300],
    [30, 'dures', '趁热', 'dures', 6, 15, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 300],
    [31, 'Zusas', '渔火', 'Zusas', 11, 16, 2, hero_conf.UNLOCK_TYPE_DIAMOND, 300],
    [32, 'sipil', '针脚', 'sipil', 12, 16, 2, hero_conf.UNLOCK_TYPE_DIAMOND, 350],
    [33, 'folem', '芽尖', 'folem', 10, 15, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [34, 'reze', '鸢', 'reze', 15, 17, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 300],
    [35, 'lekut', '铁砧', 'lekut', 10, 16, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [36, 'pazil', '嗓门', 'pazil', 8, 15, 5, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [37, 'zivex_2', '码头', 'zivex', 10, 15, 4, hero_conf.UNLOCK_TYPE_DIAMOND, 500],
    [38, 'zivex_3', '糖人', 'zivex', 12, 15, 5, hero_conf.UNLOCK_TYPE_PANS, 0],
    [39, 'ruvex_2', '朱墨', 'ruvex', 10, 15, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 500],
    [40, 'ruvex_3', '白墨', 'ruvex', 14, 19, 2, hero_conf.UNLOCK_TYPE_DIAMOND, 600],
    [41, 'gopas_2', '补过', 'gopas', 12, 15, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [42, 'fezo_2', '双冰', 'fezo', 10, 16, 2, hero_conf.UNLOCK_TYPE_DIAMOND, 400],
    [43, 'dusel_2', '隔夜', 'dusel', 13, 16, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 600],
    [44, 'vilax_2', '夜行', 'vilax', 10, 15, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 500],
    [45, 'nigon_2', '银哨', 'nigon', 10, 18, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 600],
    [46, 'balox_2', '飞碾', 'balox', 16, 17, 3, hero_conf.UNLOCK_TYPE_DIAMOND, 800],
  ];
}
