/** The player's settings as the fight reads them. */
export class Setting {
  static _sound = true;
  /** Opacity of the touch buttons. */
  static _joyAlpha = 1;
  /** Level of the computer opponent, 0 to 5. */
  static _comLevel = 0;
  /** Factor on the fighters' health. */
  static _life = 1;
  /** Seconds of a round; -1 for no limit. */
  static _time = 60;
}
