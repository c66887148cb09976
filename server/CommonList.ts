import { setTimeout as pause } from 'node:timers/promises';
import { matchMaker } from '@colyseus/core';
import { RedisDriver } from '@colyseus/redis-driver';
import { RedisPresence } from '@colyseus/redis-presence';
import { Redis } from 'ioredis';

/** Its own lines would tell of each try to get them back, several times a second. */
class QuietPresence extends RedisPresence {
  constructor(line: Redis) {
    super(line);
    for (const each of [this.pub, this.sub]) each.removeAllListeners('error').on('error', () => {});
  }
}

/** Several servers keep one list of their rooms in Redis. While that is away, whoever looks for a room waits for it. */
export class CommonList {
  readonly driver: RedisDriver;
  readonly presence: RedisPresence;
  private readonly line: Redis;
  private isMissed = false;

  constructor(address: string) {
    // Given up once, a question would fail all later ones.
    this.line = new Redis(address, { maxRetriesPerRequest: null });
    this.driver = new RedisDriver(this.line);
    this.presence = new QuietPresence(this.line.duplicate());
    this.line.on('error', ({ message }) => this.miss(message));
    this.line.on('ready', () => this.takeUp());
  }

  get isThere(): boolean {
    return this.line.status === 'ready';
  }

  /** Until it has been away for so many milliseconds without a break. */
  async staysAway(patience: number): Promise<void> {
    for (let since = Date.now(); Date.now() - since < patience; await pause(100)) {
      if (this.isThere) since = Date.now();
    }
  }

  private miss(why: string): void {
    if (!this.isMissed) console.warn(`Redis is away, and nobody can meet: ${why}`);
    this.isMissed = true;
  }

  /** It may have come back empty. */
  private async takeUp(): Promise<void> {
    if (this.isMissed) console.warn('Redis is back');
    this.isMissed = false;
    await matchMaker.restoreMissingRoomCaches();
  }
}
