import { performance } from 'node:perf_hooks';
import { COME_BACK } from '../src/netplay/roomWords';

/** Milliseconds that each break costs at least: whoever breaks off all the time would keep the other one for ever. */
const LEAST = 1000;

/** Whose lines have broken, and how long they may be looked for: all breaks of a player together. */
export class Breaks {
  /** Milliseconds that a player has for his next break. */
  private readonly patience = new Map<string, number>();
  /** When he has to be back. */
  private readonly ends = new Map<string, number>();

  /** Gives the seconds that he has; none, and he has had them all. */
  begin(player: string): number {
    const left = this.patience.get(player) ?? COME_BACK;
    if (left <= 0) return 0;
    this.ends.set(player, performance.now() + left);
    this.patience.set(player, left - LEAST);
    return left / 1000;
  }

  /** Seconds until somebody who is away has to be back; null when he is here. */
  leftTo(player: string): number | null {
    const end = this.ends.get(player);
    return end === undefined ? null : Math.max(0, (end - performance.now()) / 1000);
  }

  /** He is back, or won't come. */
  end(player: string): void {
    const end = this.ends.get(player);
    if (end === undefined) return;
    this.ends.delete(player);
    this.patience.set(player, Math.min(this.patience.get(player) ?? 0, end - performance.now()));
  }

  /** Nobody waits for him, now or later. */
  giveUp(player: string): void {
    this.ends.delete(player);
    this.patience.set(player, 0);
  }

  /** Seconds until somebody who is still away has to be back; none when nobody is. */
  get left(): number {
    return Math.max(0, ...[...this.ends.values()].map((end) => (end - performance.now()) / 1000));
  }

  /** Another fight begins. */
  forget(): void {
    this.patience.clear();
    this.ends.clear();
  }
}
