import { setTimeout as pause } from 'node:timers/promises';
import { matchMaker } from '@colyseus/core';
import { RedisDriver } from '@colyseus/redis-driver';
import { RedisPresence } from '@colyseus/redis-presence';
import { Redis } from 'ioredis';

/** Doesn't log failed attempts to reconnect, of which there are several a second. */
class QuietPresence extends RedisPresence {
  constructor(redis: Redis) {
    super(redis);
    for (const each of [this.pub, this.sub]) each.removeAllListeners('error').on('error', () => {});
  }
}

/** The list of rooms that several servers share in Redis. While Redis is down, requests for a room wait for it. */
export class SharedRoomList {
  readonly driver: RedisDriver;
  readonly presence: RedisPresence;
  private readonly redis: Redis;
  private hasWarned = false;

  constructor(address: string) {
    // Queries must not fail: the driver would answer all later ones with the same error.
    this.redis = new Redis(address, { maxRetriesPerRequest: null });
    this.driver = new RedisDriver(this.redis);
    this.presence = new QuietPresence(this.redis.duplicate());
    this.redis.on('error', ({ message }) => this.warnOnce(message));
    this.redis.on('ready', () => this.restoreRooms());
  }

  get isConnected(): boolean {
    return this.redis.status === 'ready';
  }

  /** Resolves when Redis has been down for this many milliseconds without a break. */
  async waitUntilDownFor(milliseconds: number): Promise<void> {
    for (let since = Date.now(); Date.now() - since < milliseconds; await pause(100)) {
      if (this.isConnected) since = Date.now();
    }
  }

  private warnOnce(why: string): void {
    if (!this.hasWarned) console.warn(`Redis is down, and nobody can meet: ${why}`);
    this.hasWarned = true;
  }

  /** Adds this server's rooms to the list again, as Redis may have restarted without its data. */
  private async restoreRooms(): Promise<void> {
    if (this.hasWarned) console.warn('Redis is back');
    this.hasWarned = false;
    await matchMaker.restoreMissingRoomCaches();
  }
}
