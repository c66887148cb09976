import type { Arena } from '../../test/Arena';
import { FighterEvent } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import type { FighterMain } from '../fighter/FighterMain';
import { FightSetup } from './FightSetup';

/** Tests of this room bring fighters down without a blow, and send the same teams in. */

/** Throws a fighter up at this speed; he does not live to land. */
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

/** Frames until side 1 may act. */
export const untilControl = (arena: Arena): number =>
  arena.until(() => arena.one.owerKeyBoardMode?.enabled() ?? false, 900);
