/** The fight that is to come: who fights, with whose help, and where. Screens write it, the fight reads it. */
export class FightSetup {
  static hero1 = 'folem';
  static hero2 = 'pimux';
  static teamHero1: [string, string, string] = ['folem', 'garis', 'siran'];
  static teamHero2: [string, string, string] = ['pimux', 'dervo', 'gosil'];
  static assist1 = 'siran';
  static assist2 = 'vuves';

  static readonly map_lst = ['mazir', 'loti', 'satex', 'pubu', 'kurit', 'wenquan', 'guide'];
  static map_id = 3;
  /** Which sky the stage shows; 0 for its only one. */
  static map_sky_id = 0;
  /** Which of its floors the stage "loti" shows. */
  static map_tz_id = 0;
}
