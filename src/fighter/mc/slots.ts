import type { FighterAction } from '../FighterAction';
import type { FighterMcState } from './FighterMcState';

type SlotName = {
  [K in keyof FighterAction]: FighterAction[K] extends string | null ? K : never;
}[keyof FighterAction];

/** Arms a slot with a label that the fighter has; any other label leaves it as it was. */
export function arm(s: FighterMcState, slot: SlotName, label: string | null): boolean {
  if (!label || !s._mc.checkFrame(label)) return false;
  s._action[slot] = label;
  return true;
}

type SuperSlot = 'bisha' | 'bishaUP' | 'bishaSUPER' | 'bishaAIR';

export function armSuper(s: FighterMcState, slot: SuperSlot, label: string | null, qi: number): void {
  if (arm(s, slot, label)) s._action[`${slot}Qi`] = qi;
}

/** Where each slot goes when nothing else is said. */
export const DEFAULT_LABELS = {
  jump: '跳',
  jumpQuick: '跳',
  jumpDown: '落',
  dash: '瞬步',
  attack: '砍1',
  skill1: '砍技1',
  skill2: '砍技2',
  zhao1: '招1',
  zhao2: '招2',
  zhao3: '招3',
  catch1: '摔1',
  catch2: '摔2',
  bisha: '必杀',
  bishaUP: '上必杀',
  bishaSUPER: '超必杀',
  waiKai: '万解',
  attackAIR: '跳砍',
  skillAIR: '跳招',
  bishaAIR: '空中必杀',
  touchFloor: '落地',
} as const;

type Armable = keyof typeof DEFAULT_LABELS;

const SUPER_QI = { bisha: 100, bishaUP: 100, bishaSUPER: 300, bishaAIR: 100 } as const;

export function armDefaults(s: FighterMcState, slots: readonly Armable[]): void {
  for (const slot of slots) {
    const armed = arm(s, slot, DEFAULT_LABELS[slot]);
    if (armed && slot in SUPER_QI) s._action[`${slot as SuperSlot}Qi`] = SUPER_QI[slot as SuperSlot];
  }
}

/** Walking and guarding need no label of their own to be allowed. */
export function armWalk(s: FighterMcState): void {
  s._action.moveLeft = s._action.moveRight = '走';
}

export function armGuard(s: FighterMcState): void {
  s._action.defense = '防御';
}

const GROUND: readonly Armable[] = [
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
const WALKING: readonly Armable[] = [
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
const GUARDING: readonly Armable[] = ['skill1', 'zhao2', 'bishaSUPER', 'jumpDown'];
const AIR: readonly Armable[] = ['dash', 'attackAIR', 'skillAIR', 'bishaAIR'];

export function setAllAct(s: FighterMcState): void {
  armWalk(s);
  armGuard(s);
  armDefaults(s, GROUND);
}

export function armWhileWalking(s: FighterMcState): void {
  armWalk(s);
  armGuard(s);
  armDefaults(s, WALKING);
}

export function armWhileGuarding(s: FighterMcState): void {
  armDefaults(s, GUARDING);
}

export function setAirAllAct(s: FighterMcState): void {
  armDefaults(s, AIR);
  s._action.airMove = true;
}
