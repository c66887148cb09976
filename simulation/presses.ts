import type { FighterAction } from '../src/fighter/FighterAction';
import type { FighterMain } from '../src/fighter/FighterMain';
import { type Buttons, GROUND_ATTACKS } from './Arena';

/** The y coordinate of the ground of the usual stage. */
export const GROUND = 430;

/** A move arms slots for the moves that may follow it. These buttons start the move in each slot. */
export const SLOTS = {
  attack: GROUND_ATTACKS.砍1,
  skill1: GROUND_ATTACKS.砍技1,
  skill2: GROUND_ATTACKS.砍技2,
  zhao1: GROUND_ATTACKS.招1,
  zhao2: GROUND_ATTACKS.招2,
  zhao3: GROUND_ATTACKS.招3,
  bisha: GROUND_ATTACKS.必杀,
  bishaUP: GROUND_ATTACKS.上必杀,
  bishaSUPER: GROUND_ATTACKS.超必杀,
  attackAIR: ['_attack'],
  skillAIR: ['_skill'],
  bishaAIR: ['_superSkill'],
} satisfies Partial<Record<keyof FighterAction, Buttons>>;

export const THROWS: Readonly<Record<string, Buttons>> = {
  摔1: ['_right', '_attack'],
  摔2: ['_right', '_skill'],
};

/** Buttons that are held for one frame, as soon as `ready` allows it. */
export interface Press {
  readonly buttons: Buttons;
  readonly ready?: (fighter: FighterMain) => boolean;
}

/** Frames by which a follow-up is pressed late. A combo has to work without perfect timing. */
export const LATE_FRAMES = 3;

/** Returns the same press, `frames` frames after the first frame that would allow it. */
export function delayed({ buttons, ready }: Press, frames: number): Press {
  let open = 0;
  const isDue = (fighter: FighterMain) => {
    open = ready?.(fighter) === false ? 0 : open + 1;
    return open > frames;
  };
  return { buttons, ready: isDue };
}

/** Returns a jump, and a press of these buttons `height` pixels above the ground, on the way up or down. */
export function fromAbove(height: number, way: 'up' | 'down', buttons: Buttons): Press[] {
  let reached = false;
  const ready = ({ y }: FighterMain) => {
    const above = GROUND - y >= height;
    reached = y < GROUND && (reached || above);
    return way === 'up' ? above : reached && !above;
  };
  return [{ buttons: ['_jump'] }, { buttons, ready }];
}

/** The presses that start each move from a stand, by the move's label. */
export const OPENINGS: Readonly<Record<string, readonly Press[]>> = {
  ...Object.fromEntries(
    Object.entries({ ...GROUND_ATTACKS, ...THROWS }).map(([label, buttons]) => [label, [{ buttons }]]),
  ),
  跳砍: fromAbove(50, 'down', ['_attack']),
  跳招: fromAbove(50, 'down', ['_skill']),
  空中必杀: fromAbove(90, 'up', ['_superSkill']),
};
