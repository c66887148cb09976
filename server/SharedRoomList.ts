import { setTimeout as pause } from 'node:timers/promises';
import { matchMaker } from '@colyseus/core';
import { RedisDriver } from '@colyseus/redis-driver';
import { RedisPresence } from '@colyseus/redis-presence';
import { Redis } from 'ioredis';

/** Doesn't log failed attempts to reconnect, of which there are several a second. */
class QuietPresence extends RedisPresence {
  constructor(line: Redis) {
    super(line);
    for (const each of [this.pub, this.sub]) each.removeAllListeners('error').on('error', () => {});
  }
}

/** The list of rooms that several servers share in Redis. While Redis is down, requests for a room wait for it. */
export class SharedRoomList {
  readonly driver: RedisDriver;
  readonly presence: RedisPresence;
  private readonly line: Redis;
  private isMissed = false;

  constructor(address: string) {
    // Queries must not fail: the driver would answer all later ones with the same error.
    this.line = new Redis(address, { maxRetriesPerRequest: null });
    this.driver = new RedisDriver(this.line);
    this.presence = new QuietPresence(this.line.duplicate());
    this.line.on('error', ({ message }) => this.miss(message));
    this.line.on('ready', () => this.takeUp());
  }

  get isThere(): boolean {
    return this.line.status === 'ready';
  }

  /** Resolves when Redis has been down for this many milliseconds without a break. */
  async staysAway(patience: number): Promise<void> {
    for (let since = Date.now(); Date.now() - since < patience; await pause(100)) {
      if (this.isThere) since = Date.now();
    }
  }

  private miss(why: string): void {
    if (!this.isMissed) console.warn(`Redis is away, and nobody can meet: ${why}`);
    this.isMissed = true;
  }

  /** Adds this server's rooms to the list again, as Redis may have restarted without its data. */
  private async takeUp(): Promise<void> {
    if (this.isMissed) console.warn('Redis is back');
    this.isMissed = false;
    await matchMaker.restoreMissingRoomCaches();
  }
}
