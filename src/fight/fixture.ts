import type { Arena } from '../../simulation/Arena';
import { FighterEvent } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import type { FighterMain } from '../fighter/FighterMain';
import { FightSetup } from './FightSetup';

/** Helpers for the tests in this folder. */

/** Knocks a fighter out without a hit, and throws the body up at this speed. */
export function knockOut(loser: FighterMain, speed = 4): void {
  loser.hp = 0;
  loser.isAlive = false;
  loser.getCtrler().getMcCtrl().hurtFly(0, -speed);
  FighterEventDispatcher.dispatchEvent(loser, FighterEvent.DIE);
}

export function setTeams(): void {
  Object.assign(FightSetup, {
    teamHero1: ['folem', 'pimux', 'folem'],
    teamHero2: ['pimux', 'folem', 'pimux'],
  });
}

/** Runs the fight until side 1 has control. Returns the number of frames. */
export const untilControl = (arena: Arena): number =>
  arena.until(() => arena.one.owerKeyBoardMode?.enabled() ?? false, 900);
