import { Clock } from '../engine/Clock';

/** Milliseconds for which the reason is shown before the player is sent to the menu. */
const FAREWELL_MS = 1500;

/** What the screens do when a match between two devices goes on, waits or ends. `openNetWays` sets these functions. */
export const ways = {
  /** The opponent is here: both choose their fighters. */
  choose: () => {},
  /** Both players have chosen. */
  load: () => {},
  /** Both players have loaded the fight. */
  fight: () => {},
  /** The fight is paused: the opponent is away, and has this many seconds to reconnect. */
  awaitOther: (_seconds: number) => {},
  /** The fight is paused: this player's connection is broken, and the game tries to reconnect. */
  awaitLine: () => {},
  /** The fight goes on. Held buttons have to be sent again, as they may have been lost meanwhile. */
  resumeFight: () => {},
  home: () => {},
  lan: () => {},
  meet: () => {},
  /** Shows a text over the current screen. */
  notice: (_text: string) => {},
};

let wayHome = 0;

/** Shows why the match has ended, then returns to the menu. */
export function sayGoodbye(why: string): void {
  ways.notice(why);
  wayHome = Clock.setTimeout(() => ways.home(), null, FAREWELL_MS);
}

/** Cancels the return to the menu, for a player who has gone elsewhere meanwhile. */
export function cancelReturn(): void {
  Clock.clearTimeout(wayHome);
}
