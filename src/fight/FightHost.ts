import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import type { FightViews } from './FightViews';

/** What the code that opens a fight provides: controllers, views, and callbacks for what happens around the fight. */
export interface FightHost {
  readonly views: FightViews;
  /** Seed of the random numbers. The same seed and the same inputs give the same fight. */
  readonly seed: number;
  /** True when the computer plays side 1 too. */
  readonly isEve: boolean;
  /** Controller of a player, at this device or a remote one. */
  playerController(side: number): IFighterActionCtrl;
  computerController(side: number, fighter: FighterMain): IFighterActionCtrl;
  /** Returns whether the player at this device plays this side. */
  isLocalSide(side: number): boolean;
  /** Removes the touch buttons, before those of the next fighter are added. */
  clearButtons(): void;
  /** Called when the connection to the other player is lost in a fight on the local network. */
  readonly lineLost: () => void;
  /** Offers to revive a fallen fighter; returns whether it does. If the player declines, `giveUp` ends the round. */
  offerRevival?(fallen: FighterMain, giveUp: () => void): boolean;
  /** Called when the match is over and its sprites are removed. */
  showResult(localPlayerWon: boolean): void;
}
