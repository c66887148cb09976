import { clamp } from '../engine/clamp';
import { FighterActionState } from '../fighter/FighterActionState';

const {
  NORMAL,
  ATTACK_ING,
  SKILL_ING,
  BISHA_ING,
  BISHA_SUPER_ING,
  JUMP_ING,
  HURT_ACT_ING,
  DEFENCE_ING,
  HURT_ING,
  HURT_FLYING,
  HURT_DOWN,
  FREEZE,
} = FighterActionState;

/**
 * Chances out of 10, one column for each level. Levels 0 and 1 share the first column. Levels 6 to 10 only appear late
 * in the arcade; they use the column of level 5 where they have none of their own.
 */
export type Chances = readonly [
  c1: number,
  c2: number,
  c3: number,
  c4: number,
  c5: number,
  ...above: [] | [c6: number, c7: number, c8: number, c9: number, c10: number],
];

/** The column that each level from 0 to 10 reads. */
const COLUMN_OF_LEVEL: readonly number[] = [0, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

export function chanceAt(level: number, chances: Chances): number {
  const column = COLUMN_OF_LEVEL[clamp(level, 0, 10)];
  return chances[column] ?? chances[4];
}

/** Chances of one decision, by the target's action state. `usual` is for all states without a row. */
export interface Decision {
  readonly usual: Chances;
  readonly states?: Readonly<Record<number, Chances>>;
}

const NEVER: Chances = [0, 0, 0, 0, 0];
const SUPERS_NEVER = { [BISHA_ING]: NEVER, [BISHA_SUPER_ING]: NEVER };
const ATTACKS_NEVER = { [ATTACK_ING]: NEVER, [SKILL_ING]: NEVER, ...SUPERS_NEVER };

export const WALK: Decision = {
  usual: [3, 5, 7, 8, 9],
  states: {
    [ATTACK_ING]: [2, 4, 5, 3, 1],
    [SKILL_ING]: [2, 4, 3, 2, 0],
    [BISHA_ING]: [2, 1, 0, 0, 0],
    [BISHA_SUPER_ING]: [2, 1, 0, 0, 0],
  },
};
export const TURN_GUARD: Chances = [1, 2, 4, 5, 6];

const CLIMB_SUPERS = { [BISHA_ING]: [2, 1, 0, 0, 0], [BISHA_SUPER_ING]: [2, 1, 0, 0, 0] } as const;
const IDLE_SUPERS = { [BISHA_ING]: [0.02, 0, 0, 0, 0], [BISHA_SUPER_ING]: [0.02, 0, 0, 0, 0] } as const;
export const JUMP_IN_COMBO: Decision = {
  usual: [1, 2, 3, 2, 1, 1, 0.5, 0, 0, 0],
  states: { [HURT_ING]: [0, 1, 2, 3, 3, 2.5, 2, 1, 0.5, 0] },
};
/** Jumping up to a target above, and dropping down to one below. */
export const CHANGE_FLOOR: Decision = { usual: [2, 3, 4, 5, 6], states: CLIMB_SUPERS };
export const JUMP_IDLY: Decision = { usual: [0.01, 0, 0, 0, 0], states: IDLE_SUPERS };

export const RISE_QUICKLY: Decision = {
  usual: [0, 0, 0.2, 1, 3],
  states: { [SKILL_ING]: NEVER, ...SUPERS_NEVER },
};

export const KEEP_GUARD: Decision = {
  usual: [10, 10, 10, 10, 10],
  states: {
    [FREEZE]: [5, 4, 4, 3, 2],
    [NORMAL]: [2, 1, 1, 0, 0],
    [HURT_ING]: NEVER,
    [HURT_FLYING]: NEVER,
    [HURT_DOWN]: NEVER,
  },
};
const GUARD_AGAINST = {
  [SKILL_ING]: [1, 3, 5, 7, 9],
  [BISHA_ING]: [2, 4, 6, 8, 10],
  [BISHA_SUPER_ING]: [2, 4, 6, 8, 10],
} as const;
export const GUARD_NEAR: Decision = {
  usual: NEVER,
  states: { [ATTACK_ING]: [0.5, 1, 3, 5, 7], ...GUARD_AGAINST },
};
export const GUARD_FAR: Decision = {
  usual: NEVER,
  states: { [ATTACK_ING]: [0.5, 1, 3, 2, 1], ...GUARD_AGAINST },
};
export const GUARD_SHOT_NEAR: Chances = [2, 4, 5, 7, 9];
export const GUARD_SHOT_FAR: Chances = [2, 4, 5, 5, 2];
export const GUARD_SPAWN: Chances = [2, 4, 5, 7, 9];
export const GUARD_ASSIST: Chances = [2, 4, 6, 8, 10];

export const BREAK_HURT: Decision = {
  usual: [0, 0, 0.1, 0.5, 1],
  states: { [SKILL_ING]: [0, 0, 0.1, 1, 2] },
};
export const GHOST_STEP: Decision = {
  usual: NEVER,
  states: { [HURT_ING]: [0, 0, 0, 0.2, 0.3, 0.2, 0.1, 0, 0, 0] },
};

export const DASH_TIRED_FAR: Decision = {
  usual: [0, 0, 0.1, 0.5, 0],
  states: { [ATTACK_ING]: [0, 0.05, 0.3, 1, 0], [SKILL_ING]: [0, 0.05, 0.3, 1, 0], ...SUPERS_NEVER },
};
export const DASH_TIRED: Decision = { usual: [0, 0, 0.05, 0, 0], states: ATTACKS_NEVER };
export const DASH_FAR: Decision = {
  usual: [0.5, 1, 2, 5, 7],
  states: { [ATTACK_ING]: [0, 0, 0.1, 3, 1], [SKILL_ING]: [0, 0, 0.05, 1, 0], ...SUPERS_NEVER },
};
export const DASH_NEAR: Decision = { usual: [0, 0, 0.05, 0.1, 0], states: ATTACKS_NEVER };

const ATTACK_STATES = {
  [DEFENCE_ING]: [0.5, 1, 3, 2, 2],
  [HURT_ACT_ING]: [0.5, 1, 1, 0.5, 0],
  [ATTACK_ING]: [0.5, 1, 1, 0, 0],
  [SKILL_ING]: NEVER,
  ...SUPERS_NEVER,
} as const;
export const ATTACK_IN_COMBO: Decision = { usual: [1, 2, 3, 6, 9], states: ATTACK_STATES };
export const ATTACK: Decision = {
  usual: [0.5, 1, 4, 6, 8, 8, 8.5, 9, 9.5, 10],
  states: { ...ATTACK_STATES, [ATTACK_ING]: [0.5, 1, 1, 0, 0, 0.5, 1, 2, 3, 4] },
};

/** Decisions for moves that break a guard and for all others, each in a combo and outside of one. */
export interface ByClass {
  readonly breaking: { readonly combo: Decision; readonly open: Decision };
  readonly other: { readonly combo: Decision; readonly open: Decision };
}

const SKILL_STATES = {
  [HURT_ACT_ING]: [0.5, 1, 0.5, 0, 0],
  [ATTACK_ING]: [0, 0, 0, 1, 1],
  [SKILL_ING]: NEVER,
  ...SUPERS_NEVER,
} as const;
const SKILL_ON_GUARD = { [DEFENCE_ING]: [0, 0, 1, 1, 0] } as const;
export const SKILL: ByClass = {
  breaking: {
    combo: {
      usual: [0.1, 0.2, 0.5, 3, 6],
      states: { ...SKILL_STATES, [DEFENCE_ING]: [0, 0.2, 0.7, 5, 7] },
    },
    open: {
      usual: [0, 0.2, 0.5, 2, 1],
      states: { ...SKILL_STATES, [DEFENCE_ING]: [0.1, 0.2, 0.5, 1, 2] },
    },
  },
  other: {
    combo: { usual: [0, 0, 0.1, 1, 5], states: { ...SKILL_STATES, ...SKILL_ON_GUARD } },
    open: { usual: [0.1, 0.5, 1, 3, 2], states: { ...SKILL_STATES, ...SKILL_ON_GUARD } },
  },
};

const AGAINST_SUPER: Chances = [0, 0, 0.1, 0, 0];
const BISHA_STATES = {
  [HURT_ACT_ING]: [0.2, 0.5, 0, 0, 0],
  [ATTACK_ING]: [0, 0.2, 0.5, 2, 1],
  [SKILL_ING]: AGAINST_SUPER,
  [BISHA_ING]: AGAINST_SUPER,
  [BISHA_SUPER_ING]: AGAINST_SUPER,
} as const;
/** Higher levels keep their qi for targets that can't guard: those that are stunned, or end a move that missed. */
export const BISHA: ByClass = {
  breaking: {
    combo: {
      usual: [0, 0, 0.3, 2, 5],
      states: {
        ...BISHA_STATES,
        [HURT_ING]: [0, 0, 0.3, 2, 5, 6, 7, 8, 8.5, 9],
        [DEFENCE_ING]: [0, 0, 0.5, 3, 7, 6, 4, 2, 1, 0],
      },
    },
    open: {
      usual: [0.1, 0.2, 0.5, 2, 2, 1.5, 1, 0.5, 0, 0],
      states: {
        ...BISHA_STATES,
        [FREEZE]: [0.1, 0.2, 0.5, 2, 2, 3, 4, 5, 6.5, 8],
        [HURT_ING]: [0.1, 0.2, 0.5, 2, 2, 3, 4, 5, 6.5, 8],
        [DEFENCE_ING]: [0.1, 0.2, 1, 6, 8, 6, 4, 2, 1, 0],
      },
    },
  },
  other: {
    combo: {
      usual: [0, 0, 0.5, 4, 8],
      states: {
        ...BISHA_STATES,
        [HURT_ING]: [0.2, 0.5, 1, 3, 5, 6, 7, 8, 8.5, 9],
        [JUMP_ING]: [0.2, 0.5, 1, 3, 4],
        [DEFENCE_ING]: [0.2, 0.5, 1, 3, 2, 1.5, 1, 0.5, 0, 0],
      },
    },
    open: {
      usual: [0.2, 0.5, 1, 2, 2, 1.5, 1, 0.5, 0, 0],
      states: {
        ...BISHA_STATES,
        [HURT_ING]: [0.2, 0.5, 1, 3, 5, 6, 6.5, 7, 7.5, 8],
        [FREEZE]: [0.2, 0.5, 1, 2, 2, 3, 4, 5, 6.5, 8],
        [JUMP_ING]: [0.2, 0.5, 1, 3, 4, 3, 2, 1, 0.5, 0],
        [DEFENCE_ING]: [0.2, 0.5, 1, 2, 1, 1, 0.5, 0, 0, 0],
      },
    },
  },
};

export const CATCH_NEAR: Decision = {
  usual: [0, 0.5, 1, 3, 2],
  states: { [DEFENCE_ING]: [1, 2, 4, 5, 7] },
};
export const CATCH_FAR: Decision = {
  usual: [0, 0.5, 1, 0, 0],
  states: { [DEFENCE_ING]: [1, 2, 3, 4, 3] },
};

export const CALL_ASSIST: Decision = {
  usual: [0, 0.02, 0.05, 0.5, 1],
  states: {
    [DEFENCE_ING]: [0, 0.05, 0.1, 1, 2],
    [ATTACK_ING]: [0, 0, 0, 1, 2],
    [SKILL_ING]: [0, 0, 0, 1, 1],
    ...SUPERS_NEVER,
  },
};
