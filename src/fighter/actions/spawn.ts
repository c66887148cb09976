import type { FighterAttackerCtrler } from '../FighterAttackerCtrler';
import { fightWorld } from '../FightWorld';
import type { FighterMcState } from './FighterMcState';

/** Returns the controller of an attack animation of this fighter's side, or null. */
export function getAttacker(
  s: FighterMcState,
  childName: string,
  hashCode = -1,
): FighterAttackerCtrler | null {
  const side = s._fighter.getteam()?.id ?? 0;
  const attacker = fightWorld().getAttacker(childName, side, hashCode);
  if (!attacker?.mc) return null;
  attacker.mc._name = s._mc.clipName;
  return attacker.getCtrler();
}
