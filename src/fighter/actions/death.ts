import { GameMode } from '../../content/GameMode';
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
export function testDeath(s: FighterMcState): boolean {
  const fighter = s._fighter;
  if (s._deathAnnounced || !fightWorld().checkFighterDie(fighter)) return false;
  fighter.isAlive = false;
  fighter.hp = 0;
  announceDeath(s);
  return true;
}

/** Some moves cost their fighter health, and may cost him the last of it. No hit has told of such a death. */
export function diedByOwnMove(s: FighterMcState): boolean {
  const isUntold = !s._fighter.isAlive && !s._deathAnnounced;
  return isUntold && GameMode.currentMode !== GameMode.TRAINING && !fightWorld().isRoundEnding;
}
