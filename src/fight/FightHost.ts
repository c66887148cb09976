import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import type { FightViews } from './FightViews';

/** What a fight asks of whoever has opened it: who drives the fighters, what shows them, and what comes after. */
export interface FightHost {
  readonly views: FightViews;
  /** Where the fight's random draws begin: the same number gives the same fight. */
  readonly seed: number;
  /** Side 1 is driven by the computer too. */
  readonly isEve: boolean;
  /** A player at this device, or far away: his buttons, or those that the network brings. */
  playerController(side: number): IFighterActionCtrl;
  computerController(side: number, fighter: FighterMain): IFighterActionCtrl;
  /** Whether a player at this device plays this side. */
  isLocalSide(side: number): boolean;
  /** Takes the touch buttons away before another fighter brings his own. */
  clearButtons(): void;
  /** The other player's phone is gone. */
  readonly lineLost: () => void;
  /** Whoever has fallen may be offered to go on; true when he is, and `giveUp` then ends the round if he will not. */
  offerRevival?(fallen: FighterMain, giveUp: () => void): boolean;
  /** The match is over; its sprites are gone by then. */
  showResult(localPlayerWon: boolean): void;
}
