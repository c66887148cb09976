import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { fightWorld } from '../FightWorld';
import type { FighterMcState } from './FighterMcState';

/** Tells the fight of the fighter's death, once. */
export function announceDeath(s: FighterMcState): void {
  if (s._deathAnnounced) return;
  s._deathAnnounced = true;
  FighterEventDispatcher.dispatchEvent(s._fighter, FighterEvent.DIE);
}

/** Ends the fighter's life if a hit has taken the last health. Returns whether this hit was the fatal one. */
export function dieIfOutOfHealth(s: FighterMcState): boolean {
  const fighter = s._fighter;
  if (s._deathAnnounced || !fightWorld().checkFighterDie(fighter)) return false;
  fighter.isAlive = false;
  fighter.hp = 0;
  announceDeath(s);
  return true;
}

/** True when a move has cost its fighter the last health and the fight was not told yet. */
export function isDying(s: FighterMcState): boolean {
  return !s._fighter.isAlive && !s._deathAnnounced;
}
