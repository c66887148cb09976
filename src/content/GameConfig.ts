/**
 * The numbers of a fight that a designer would turn. Speeds are stage pixels a frame, rates are shares. A DAMPING brakes a
 * speed. For a GAP of frames whoever was struck can't be struck again, for a HOLD he can do nothing else.
 */
export class GameConfig {
  static FPS_GAME = 30;
  /** Steps of the animation in a second at normal speed. */
  static readonly FPS_ANIMATE = 30;
  /** Factor on every motion; slow motion lowers it. */
  static SPEED_PLUS = 1;
  static GAME_SIZE = { x: 800, y: 480 };

  /** The factor at normal speed. */
  static get SPEED_PLUS_DEFAULT(): number {
    return 30 / GameConfig.FPS_GAME;
  }

  static setGameFps(fps: number): void {
    GameConfig.FPS_GAME = fps;
    GameConfig.SPEED_PLUS = GameConfig.SPEED_PLUS_DEFAULT;
  }

  // Falls and jumps.

  static readonly G = 12;
  static readonly G_ON_FLOOR = 4;
  static readonly FALL_SPEED_MAX = GameConfig.G + 20;
  static readonly JUMP_DELAY_FRAME = 2;
  static readonly JUMP_DELAY_FRAME_AIR = 1;
  static readonly JUMP_DAMPING = 0.5;

  // Blows that meet a body.

  /** Added to every stagger. */
  static readonly HURT_FRAME_OFFSET = 3;
  /** No hit stuns for longer than this, whatever it declares. */
  static readonly HURT_TIME_MAX = 15000;
  static readonly HURT_GAP_FRAME = 4;
  static readonly HURT_DAMPING_X = 0.1;
  static readonly HURT_DAMPING_Y = 0.5;
  /** Whom a blow throws up it throws up so much faster. */
  static readonly HURT_Y_ADD_INAIR = 3;
  static readonly HURT_Y_ADD = 6;

  // Blows on a guard, and guards that break. DOWN is for blows that would knock away.

  static readonly DEFENSE_GAP_FRAME = 4;
  static readonly DEFENSE_GAP_FRAME_DOWN = 8;
  static readonly DEFENSE_DAMPING_X = 1;
  static readonly DEFENSE_LOSE_HP_RATE = 0.05;
  static readonly DEFENSE_HOLD_FRAME_MIN = 5;
  static readonly DEFENSE_HOLD_FRAME_MAX = 10;
  static readonly DEFENSE_HOLD_FRAME_DOWN = 10;
  static readonly BREAK_DEF_GAP_FRAME = 4;
  static readonly BREAK_DEF_DOWN_GAP_FRAME = 10;
  static readonly BREAK_DEF_HOLD_FRAME = 42;
  /** A guarded blow takes a part of its damage from the breath, up to a limit; a guard breaker always as much. */
  static readonly DEFENSE_DAMAGE_PER_ENERGY = 5;
  static readonly DEFENSE_ENERGY_MAX = 50;
  static readonly DEFENSE_ENERGY_BREAK = 90;

  // Knocked away: through the air, up again from the ground once, and lying there.

  /** Nobody lands sooner, unless he is thrown down. */
  static readonly HURT_JUMP_FRAME = 15;
  /** Blows that throw down faster than this end in a heavy fall. */
  static readonly HIT_DOWN_BY_HITY = 5;
  static readonly HURT_FLY_DAMPING_X = 0;
  static readonly HURT_FLY_DAMPING_Y = 0.5;
  static readonly HIT_FLOOR_DAMPING_X = 2;
  static readonly HIT_FLOOR_DAMPING_X_HEAVY = 4;
  /** How fast he bounces: the faster, the farther he has fallen. */
  static readonly HIT_FLOOR_TAN_Y_MIN = 3;
  static readonly HIT_FLOOR_TAN_Y_MAX = 8;
  static readonly HIT_DOWN_FRAME = 15;
  static readonly HIT_DOWN_FRAME_HEAVY = 30;

  // The stage.

  /** Floors do not catch what falls at least this fast. */
  static readonly NO_TOUCH_BAN_ON_VECY = 5;
  static readonly X_SIDE_OFFSET = 10;

  // Breath, and how it comes back.

  /** For so many seconds after each use it doesn't. */
  static readonly USE_ENERGY_CD = 0.8;
  static readonly ENERGY_ADD_NORMAL = 2;
  static readonly ENERGY_ADD_DEFENSE = 0.8;
  static readonly ENERGY_ADD_OVER_LOAD_PERFRAME = 0.6;
  /** With so much he has recovered from spending more than he had. */
  static readonly ENERGY_ADD_OVER_LOAD_RESUME = 30;

  // What steps cost that everybody has.

  static readonly DASH_ENERGY = 20;
  static readonly DASH_AIR_ENERGY = 30;
  static readonly GHOST_STEP_ENERGY = 80;
  static readonly GHOST_STEP_QI = 60;
  static readonly WAN_KAI_QI = 300;
  /** Super moves whose scripts ask for no other price. */
  static readonly SUPER_QI: Readonly<Record<'bisha' | 'bishaUP' | 'bishaSUPER' | 'bishaAIR', number>> = {
    bisha: 100,
    bishaUP: 100,
    bishaSUPER: 300,
    bishaAIR: 100,
  };
  /** Up from the ground before his time, unless the combo has cost more health than this. */
  static readonly SPRING_UP_ENERGY = 30;
  static readonly SPRING_UP_DAMAGE_MAX = 240;
  /** Out of a combo, unless it has cost more health than this. Whoever has half of the breath for it may overdraw. */
  static readonly ESCAPE_ENERGY = 100;
  static readonly ESCAPE_QI = 100;
  static readonly ESCAPE_DAMAGE_MAX = 210;
  /** Once a combo has cost more health than this, the next new blow in it knocks away, but for super moves and throws. */
  static readonly COMBO_DAMAGE_MAX = 300;
  /** So often the same move strikes in one combo; once more, and it knocks away. */
  static readonly COMBO_REPEATS_MAX = 2;
  /** Whoever is struck again within so many frames is still in the same combo. */
  static readonly COMBO_GAP_FRAME = 10;

  // Strength for super moves: what blows bring to whoever deals or takes them.

  static readonly QI_MAX = 300;
  static readonly QI_ADD_HIT_BISHA_RATE = 0.02;
  static readonly QI_ADD_HIT_RATE = 0.17;
  static readonly QI_ADD_HIT_MAX = 15;
  static readonly QI_ADD_HIT_BULLET_RATE = 0.1;
  static readonly QI_ADD_HIT_ATTACKER_RATE = 0.13;
  static readonly QI_ADD_HIT_ASSISTER_RATE = 0.15;
  static readonly QI_ADD_HURT_RATE = 0.08;
  static readonly QI_ADD_HURT_MAX = 20;
  /** How fast a friend is ready again: at 100 he can be called. */
  static readonly FUZHU_QU_ADD_PERFRAME = 0.2;

  static readonly CAMERA_TWEEN_SPD = 2.5;
  static readonly FIGHTER_HP_MAX = 1000;

  /** 0 leaves the screen's flashes out. */
  static readonly FPS_SHINE_EFFECT: number = 15;

  // Nothing reads these yet: turning them changes nothing.

  static readonly G_ADD = 1.2;
  static readonly HURT_DOWN_JUMP_FRAME = 20;
  static readonly HURT_DOWN_JUMP_DAMPING = 1;
  static readonly BULLET_HOLD_FRAME_PLUS = 2;
  static readonly FPS_UI = 30;
  static readonly SHOW_HOW_TO_PLAY = true;
  static readonly MAP_LOGO_STATE = 0;
}
