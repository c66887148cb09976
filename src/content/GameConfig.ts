/**
 * Numbers that balance the fight. Speeds are stage pixels a frame, a RATE is a share, and a DAMPING slows a speed down.
 * After a hit the target can't be hit again for the frames of a GAP, and can't act for those of a HOLD. Numbers that only
 * make a single rule work, and hardly change the balance, are beside that rule.
 */
export class GameConfig {
  static FPS_GAME = 30;
  /** Animation steps a second at normal speed. */
  static readonly FPS_ANIMATE = 30;
  /** Factor on every movement; slow motion lowers it. */
  static SPEED_PLUS = 1;
  static GAME_SIZE = { x: 800, y: 480 };

  /** `SPEED_PLUS` at normal speed. */
  static get SPEED_PLUS_DEFAULT(): number {
    return 30 / GameConfig.FPS_GAME;
  }

  static setGameFps(fps: number): void {
    GameConfig.FPS_GAME = fps;
    GameConfig.SPEED_PLUS = GameConfig.SPEED_PLUS_DEFAULT;
  }

  // Gravity and jumps.

  static readonly G = 12;
  static readonly G_ON_FLOOR = 4;
  static readonly FALL_SPEED_MAX = GameConfig.G + 20;
  static readonly JUMP_DELAY_FRAME = 2;
  static readonly JUMP_DELAY_FRAME_AIR = 1;
  static readonly JUMP_DAMPING = 0.5;

  // Hits on a body.

  /** Frames added to the stun of every hit. */
  static readonly HURT_FRAME_OFFSET = 3;
  /** Longest stun of a hit, in milliseconds. */
  static readonly HURT_TIME_MAX = 15000;
  static readonly HURT_GAP_FRAME = 4;
  static readonly HURT_DAMPING_X = 0.1;
  static readonly HURT_DAMPING_Y = 0.5;
  /** Added to the upward speed of hits that launch; in the air also to that of level hits. */
  static readonly HURT_Y_ADD_INAIR = 3;
  static readonly HURT_Y_ADD = 6;

  // Hits on armour. They don't interrupt the fighter.

  /** Shares of a hit's damage that the fighter loses as health and as energy. */
  static readonly ARMOUR_LOSE_RATE = {
    hit: { health: 0.65, energy: 0.4 },
    guardBreaker: { health: 0.65, energy: 1 },
    superArmour: { health: 0.3, energy: 0.2 },
  };
  /** The GAP after hits that would knock away a target without armour. After all others it is HURT_GAP_FRAME. */
  static readonly ARMOUR_GAP_FRAME_DOWN = 10;

  // Hits on a guard, and broken guards. DOWN is for hits that would knock the target away.

  static readonly DEFENSE_GAP_FRAME = 4;
  static readonly DEFENSE_GAP_FRAME_DOWN = 8;
  static readonly DEFENSE_DAMPING_X = 1;
  static readonly DEFENSE_LOSE_HP_RATE = 0.05;
  /** Frames for which the guard stays up after its button is released. */
  static readonly DEFENSE_LINGER_FRAME = 5;
  /** Frames of the HOLD for each millisecond of the hit's stun. The HOLD is never shorter than MIN or longer than MAX. */
  static readonly DEFENSE_HOLD_FRAME_PER_MS = 0.006;
  static readonly DEFENSE_HOLD_FRAME_MIN = 5;
  static readonly DEFENSE_HOLD_FRAME_MAX = 10;
  static readonly DEFENSE_HOLD_FRAME_DOWN = 10;
  static readonly BREAK_DEF_GAP_FRAME = 4;
  static readonly BREAK_DEF_DOWN_GAP_FRAME = 10;
  static readonly BREAK_DEF_HOLD_FRAME = 42;
  /** A hit that breaks the guard costs health: its damage, divided by this. */
  static readonly BREAK_DEF_DAMAGE_DIVISOR = 10;
  /** Limits of the speed at which the fighter slides back. */
  static readonly BREAK_DEF_SPEED_MIN = 5;
  static readonly BREAK_DEF_SPEED_MAX = 10;
  /** A guarded hit costs energy: damage / DAMAGE_PER_ENERGY, at most MAX. A guard breaker always costs BREAK. */
  static readonly DEFENSE_DAMAGE_PER_ENERGY = 5;
  static readonly DEFENSE_ENERGY_MAX = 50;
  static readonly DEFENSE_ENERGY_BREAK = 90;

  // Knocked away: the fighter flies, bounces once, and lies on the ground.

  /** Frames before a fighter can land, unless the hit throws the fighter down. */
  static readonly HURT_JUMP_FRAME = 15;
  /** Hits that throw the target down faster than this cause a heavy fall, without a bounce. */
  static readonly HIT_DOWN_BY_HITY = 5;
  static readonly HURT_FLY_DAMPING_X = 0;
  static readonly HURT_FLY_DAMPING_Y = 0.5;
  static readonly HIT_FLOOR_DAMPING_X = 2;
  static readonly HIT_FLOOR_DAMPING_X_HEAVY = 4;
  /** Limits of the speed of the bounce, which grows with the height of the fall. */
  static readonly HIT_FLOOR_TAN_Y_MIN = 3;
  static readonly HIT_FLOOR_TAN_Y_MAX = 8;
  static readonly HIT_DOWN_FRAME = 15;
  static readonly HIT_DOWN_FRAME_HEAVY = 30;

  // The stage.

  /** A sprite whose own downward speed, without gravity, is at least this passes through floors. */
  static readonly NO_TOUCH_BAN_ON_VECY = 5;
  static readonly X_SIDE_OFFSET = 10;

  // Energy, and how it recovers.

  /** Seconds without recovery after energy was spent. */
  static readonly USE_ENERGY_CD = 0.8;
  static readonly ENERGY_ADD_NORMAL = 2;
  static readonly ENERGY_ADD_DEFENSE = 0.8;
  static readonly ENERGY_ADD_OVER_LOAD_PERFRAME = 0.6;
  /** Energy at which a fighter has recovered from an overdraft. */
  static readonly ENERGY_ADD_OVER_LOAD_RESUME = 30;

  // Costs of the moves that every fighter has.

  static readonly DASH_ENERGY = 20;
  static readonly DASH_AIR_ENERGY = 30;
  static readonly GHOST_STEP_ENERGY = 80;
  static readonly GHOST_STEP_QI = 60;
  static readonly GHOST_STEP_FRAME = 12;
  static readonly WAN_KAI_QI = 300;
  /** Qi for super moves whose scripts set no other cost. */
  static readonly SUPER_QI: Readonly<Record<'bisha' | 'bishaUP' | 'bishaSUPER' | 'bishaAIR', number>> = {
    bisha: 100,
    bishaUP: 100,
    bishaSUPER: 300,
    bishaAIR: 100,
  };
  /**
   * Getting up early after a knock-down: possible for FRAME frames after the bounce, unless the hits have cost more
   * health than DAMAGE_MAX.
   */
  static readonly SPRING_UP_FRAME = 18;
  static readonly SPRING_UP_ENERGY = 30;
  static readonly SPRING_UP_DAMAGE_MAX = 240;
  /** Escaping a combo: not possible when it has cost more health than DAMAGE_MAX. Half of ENERGY is enough. */
  static readonly ESCAPE_ENERGY = 100;
  static readonly ESCAPE_QI = 100;
  static readonly ESCAPE_DAMAGE_MAX = 210;
  /** Some fighters escape with a burst: its damage, and the speed at which it knocks opponents away. */
  static readonly ESCAPE_BURST_POWER = 50;
  static readonly ESCAPE_BURST_SPEED = 15;
  /** The others escape to a place this many pixels ahead, and can't be hit for the frames of the GAP. */
  static readonly ESCAPE_DISTANCE = 250;
  static readonly ESCAPE_GAP_FRAME = 30;
  /**
   * Once a combo has cost more health than this, the next move that is started knocks the target away, unless it is a
   * super move or a throw.
   */
  static readonly COMBO_DAMAGE_MAX = 300;
  /** The same move can hit this often in one combo. The next time it knocks the target away. */
  static readonly COMBO_REPEATS_MAX = 2;
  /** Lowest speeds, forward and up, at which the last hit of a combo knocks the target away. */
  static readonly COMBO_END_SPEED = { x: 8, y: -10 };
  /** A combo ends when its target has been free for this many frames. */
  static readonly COMBO_GAP_FRAME = 10;

  // Qi, which super moves cost. Fighters gain it when they hit (HIT) and when they are hit (HURT).

  static readonly QI_MAX = 300;
  static readonly QI_ADD_HIT_BISHA_RATE = 0.02;
  static readonly QI_ADD_HIT_RATE = 0.17;
  static readonly QI_ADD_HIT_MAX = 15;
  static readonly QI_ADD_HIT_BULLET_RATE = 0.1;
  static readonly QI_ADD_HIT_ATTACKER_RATE = 0.13;
  static readonly QI_ADD_HIT_ASSISTER_RATE = 0.15;
  static readonly QI_ADD_HURT_RATE = 0.08;
  static readonly QI_ADD_HURT_MAX = 20;
  /** Recovery of the assist a frame. At 100 it can be called. */
  static readonly FUZHU_QU_ADD_PERFRAME = 0.2;

  static readonly CAMERA_TWEEN_SPD = 2.5;
  static readonly FIGHTER_HP_MAX = 1000;

  /** 0 switches the flashes of the screen off. */
  static readonly FPS_SHINE_EFFECT: number = 15;

  // Nothing reads these yet.

  static readonly G_ADD = 1.2;
  static readonly HURT_DOWN_JUMP_FRAME = 20;
  static readonly HURT_DOWN_JUMP_DAMPING = 1;
  static readonly BULLET_HOLD_FRAME_PLUS = 2;
  static readonly FPS_UI = 30;
  static readonly SHOW_HOW_TO_PLAY = true;
  static readonly MAP_LOGO_STATE = 0;
}
