import { performance } from 'node:perf_hooks';
import { RECONNECT_MS } from '../src/netplay/roomMessages';

/** Milliseconds that a lost connection costs at least, so that many short losses can't delay the fight for ever. */
const MIN_BREAK_MS = 1000;

/**
 * Limits how long players may be disconnected. A break is the time from the loss of a connection to the reconnect. All
 * breaks of a player in a fight may last `RECONNECT_MS` together.
 */
export class ReconnectBudget {
  /** Milliseconds that each player has left to reconnect at the next break. */
  private readonly timeLeft = new Map<string, number>();
  /** When each player who is away has to be back. */
  private readonly deadlines = new Map<string, number>();

  /** Starts a break: the player's connection is lost. Returns the seconds that the player has to reconnect; 0 if they are used up. */
  beginBreak(player: string): number {
    const remaining = this.timeLeft.get(player) ?? RECONNECT_MS;
    if (remaining <= 0) return 0;
    this.deadlines.set(player, performance.now() + remaining);
    this.timeLeft.set(player, remaining - MIN_BREAK_MS);
    return remaining / 1000;
  }

  /** Returns the seconds left for a player who is away; null for one who isn't. */
  secondsLeft(player: string): number | null {
    const end = this.deadlines.get(player);
    return end === undefined ? null : Math.max(0, (end - performance.now()) / 1000);
  }

  /** Ends a break, when the player is back or has left for good. */
  endBreak(player: string): void {
    const end = this.deadlines.get(player);
    if (end === undefined) return;
    this.deadlines.delete(player);
    this.timeLeft.set(player, Math.min(this.timeLeft.get(player) ?? 0, end - performance.now()));
  }

  /** Takes all remaining time from a player, for later breaks too. */
  giveUp(player: string): void {
    this.deadlines.delete(player);
    this.timeLeft.set(player, 0);
  }

  /** Seconds left until all players who are away have to be back; 0 if there are none. */
  get maxSecondsLeft(): number {
    return Math.max(0, ...[...this.deadlines.values()].map((end) => (end - performance.now()) / 1000));
  }

  /** Gives both players their full time again, for a new fight. */
  reset(): void {
    this.timeLeft.clear();
    this.deadlines.clear();
  }
}
