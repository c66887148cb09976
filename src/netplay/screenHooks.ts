import { Clock } from '../engine/Clock';

/** Milliseconds for which the reason is shown before the player is sent to the menu. */
const FAREWELL_MS = 1500;

/**
 * Functions with which the network code opens screens and shows notices, since it may not import the screens itself.
 * The function `setScreenHooks` of the screens fills them in.
 */
export const screenHooks = {
  /** The opponent is here: both choose their fighters. */
  choose: () => {},
  /** Both players have chosen. */
  load: () => {},
  /** Both players have loaded the fight. */
  fight: () => {},
  /** The fight is paused: the opponent is away, and has this many seconds to reconnect. */
  awaitOpponent: (_seconds: number) => {},
  /** The fight is paused: this player's connection is broken, and the game tries to reconnect. */
  awaitConnection: () => {},
  /** The fight goes on. Held buttons have to be sent again, as they may have been lost meanwhile. */
  resumeFight: () => {},
  /** Opens the main menu. */
  home: () => {},
  /** Opens the screen on which players in a local network meet. */
  lan: () => {},
  /** Shows a text over the current screen. */
  notice: (_text: string) => {},
};

let returnTimer = 0;

/** Shows why the match has ended, then returns to the menu. */
export function sayGoodbye(why: string): void {
  screenHooks.notice(why);
  returnTimer = Clock.setTimeout(() => screenHooks.home(), null, FAREWELL_MS);
}

/** Cancels the return to the menu, for a player who has gone elsewhere meanwhile. */
export function cancelReturn(): void {
  Clock.clearTimeout(returnTimer);
}
