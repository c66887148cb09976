/** What a fighter is doing. The gaps between the numbers have no meaning. */
export class FighterActionState {
  static readonly NORMAL = 0;
  static readonly ATTACK_ING = 10;
  static readonly SKILL_ING = 11;
  static readonly BISHA_ING = 12;
  static readonly BISHA_SUPER_ING = 13;
  static readonly JUMP_ING = 14;
  static readonly DASH_ING = 15;
  /** The next hit starts a counter instead of hurting the fighter. */
  static readonly HURT_ACT_ING = 16;
  static readonly DEFENCE_ING = 20;
  static readonly HURT_ING = 21;
  static readonly HURT_FLYING = 22;
  static readonly HURT_DOWN = 23;
  /** Bouncing off the ground after a knock-down. */
  static readonly HURT_DOWN_TAN = 24;
  static readonly DEAD = 30;
  /** The active part of the move is over: it plays on, and no other move can start yet. */
  static readonly FREEZE = 40;
  static readonly WAN_KAI_ING = 50;
  /** Playing the intro before a round. */
  static readonly KAI_CHANG = 60;
  static readonly WIN = 61;
  static readonly LOSE = 62;

  static isAttacking(state: number): boolean {
    return state >= FighterActionState.ATTACK_ING && state <= FighterActionState.BISHA_SUPER_ING;
  }

  /** True from the start of an attack to its end, also for counters and transformations. */
  static isInMove(state: number): boolean {
    const { HURT_ACT_ING, FREEZE, WAN_KAI_ING } = FighterActionState;
    const others: readonly number[] = [HURT_ACT_ING, FREEZE, WAN_KAI_ING];
    return FighterActionState.isAttacking(state) || others.includes(state);
  }

  static isHurting(state: number): boolean {
    return state >= FighterActionState.HURT_ING && state <= FighterActionState.HURT_DOWN_TAN;
  }

  /** False during super moves and transformations: the winner's pose waits for their end. */
  static isAllowWinState(state: number): boolean {
    const { BISHA_ING, BISHA_SUPER_ING, WAN_KAI_ING } = FighterActionState;
    return state !== BISHA_ING && state !== BISHA_SUPER_ING && state !== WAN_KAI_ING;
  }

  static allowGhostStep(state: number): boolean {
    return FighterActionState.isAllowWinState(state);
  }
}
