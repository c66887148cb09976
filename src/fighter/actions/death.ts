import { FighterEvent } from '../FighterEvent';
import { FighterEventDispatcher } from '../FighterEventDispatcher';
import { fightWorld } from '../FightWorld';
import type { FighterMcState } from './FighterMcState';

/** Tells the fight of a death, once. */
export function announceDeath(s: FighterMcState): void {
  if (s._deathAnnounced) return;
  s._deathAnnounced = true;
  FighterEventDispatcher.dispatchEvent(s._fighter, FighterEvent.DIE);
}

/** After a hit has cost health: a fighter with none left dies. True when this hit was the fatal one. */
export function dieIfSpent(s: FighterMcState): boolean {
  const fighter = s._fighter;
  if (s._deathAnnounced || !fightWorld().checkFighterDie(fighter)) return false;
  fighter.isAlive = false;
  fighter.hp = 0;
  announceDeath(s);
  return true;
}

/** He has paid for a move with his life, and nobody has been told yet. */
export function isDying(s: FighterMcState): boolean {
  return !s._fighter.isAlive && !s._deathAnnounced;
}
