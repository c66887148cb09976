import type { FighterAction } from '../src/fighter/FighterAction';
import type { FighterMain } from '../src/fighter/FighterMain';
import { BLOWS, type Buttons } from './Arena';

export const GROUND = 430;

/** Moves open slots for others; these buttons use them. */
export const SLOTS = {
  attack: BLOWS.砍1,
  skill1: BLOWS.砍技1,
  skill2: BLOWS.砍技2,
  zhao1: BLOWS.招1,
  zhao2: BLOWS.招2,
  zhao3: BLOWS.招3,
  bisha: BLOWS.必杀,
  bishaUP: BLOWS.上必杀,
  bishaSUPER: BLOWS.超必杀,
  attackAIR: ['_attack'],
  skillAIR: ['_skill'],
  bishaAIR: ['_superSkill'],
} satisfies Partial<Record<keyof FighterAction, Buttons>>;

export const THROWS: Readonly<Record<string, Buttons>> = {
  摔1: ['_right', '_attack'],
  摔2: ['_right', '_skill'],
};

/** Buttons that go down for a moment, as soon as the fighter is ready for them. */
export interface Press {
  readonly buttons: Buttons;
  readonly ready?: (fighter: FighterMain) => boolean;
}

/** Few press a follow-up in the very first frame that allows it: so many later it should still hold. */
export const SLOW = 3;

/** So many frames later than it could be. */
export function delayed({ buttons, ready }: Press, frames: number): Press {
  let open = 0;
  const isDue = (fighter: FighterMain) => {
    open = ready?.(fighter) === false ? 0 : open + 1;
    return open > frames;
  };
  return { buttons, ready: isDue };
}

/** From a jump, on the way up or down again, so high above the ground. */
export function fromAbove(height: number, way: 'up' | 'down', buttons: Buttons): Press[] {
  let reached = false;
  const ready = ({ y }: FighterMain) => {
    const above = GROUND - y >= height;
    reached = y < GROUND && (reached || above);
    return way === 'up' ? above : reached && !above;
  };
  return [{ buttons: ['_jump'] }, { buttons, ready }];
}

/** What a fighter can begin with from where he stands. */
export const OPENINGS: Readonly<Record<string, readonly Press[]>> = {
  ...Object.fromEntries(
    Object.entries({ ...BLOWS, ...THROWS }).map(([label, buttons]) => [label, [{ buttons }]]),
  ),
  跳砍: fromAbove(50, 'down', ['_attack']),
  跳招: fromAbove(50, 'down', ['_skill']),
  空中必杀: fromAbove(90, 'up', ['_superSkill']),
};
