import { GameConfig } from '../../content/GameConfig';
import type { FighterAction } from '../FighterAction';
import { DEFAULT_LABELS, FighterLabel } from '../FighterLabel';
import type { FighterMcState } from './FighterMcState';

export type SlotName = {
  [K in keyof FighterAction]: FighterAction[K] extends string | null ? K : never;
}[keyof FighterAction];

/** Arms a slot with a label. Returns false and keeps the slot as it is when the fighter's movie lacks the label. */
export function arm(s: FighterMcState, slot: SlotName, label: string | null): boolean {
  if (!label || !s._mc.checkFrame(label)) return false;
  s._action[slot] = label;
  return true;
}

type SuperSlot = keyof typeof GameConfig.SUPER_QI;

export function armSuper(s: FighterMcState, slot: SuperSlot, label: string | null, qi: number): void {
  if (arm(s, slot, label)) s._action[`${slot}Qi`] = qi;
}

type Armable = keyof typeof DEFAULT_LABELS;

function armDefaults(s: FighterMcState, slots: readonly Armable[]): void {
  for (const slot of slots) {
    const armed = arm(s, slot, DEFAULT_LABELS[slot]);
    if (armed && slot in GameConfig.SUPER_QI)
      s._action[`${slot as SuperSlot}Qi`] = GameConfig.SUPER_QI[slot as SuperSlot];
  }
}

/** Every fighter can walk and guard, so these labels are not checked. */
export function armWalk(s: FighterMcState): void {
  s._action.moveLeft = s._action.moveRight = FighterLabel.WALK;
}

export function armGuard(s: FighterMcState): void {
  s._action.defense = FighterLabel.GUARD;
}

const STANDING_SLOTS: readonly Armable[] = [
  'jump',
  'jumpDown',
  'dash',
  'attack',
  'skill1',
  'skill2',
  'zhao1',
  'zhao2',
  'zhao3',
  'catch1',
  'catch2',
  'bisha',
  'bishaUP',
  'bishaSUPER',
  'waiKai',
];
const WALKING_SLOTS: readonly Armable[] = [
  'attack',
  'zhao1',
  'zhao3',
  'skill2',
  'jump',
  'dash',
  'bisha',
  'bishaUP',
  'catch1',
  'catch2',
];
const GUARDING_SLOTS: readonly Armable[] = ['skill1', 'zhao2', 'bishaSUPER', 'jumpDown'];
const AIR_SLOTS: readonly Armable[] = ['dash', 'attackAIR', 'skillAIR', 'bishaAIR'];

export function setAllAct(s: FighterMcState): void {
  armWalk(s);
  armGuard(s);
  armDefaults(s, STANDING_SLOTS);
}

export function armWhileWalking(s: FighterMcState): void {
  armWalk(s);
  armGuard(s);
  armDefaults(s, WALKING_SLOTS);
}

export function armWhileGuarding(s: FighterMcState): void {
  armDefaults(s, GUARDING_SLOTS);
}

export function setAirAllAct(s: FighterMcState): void {
  armDefaults(s, AIR_SLOTS);
  s._action.airMove = true;
}
