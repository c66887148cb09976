import type { Room } from '@colyseus/sdk';
import { bringScript } from './bringScript';
import { NewVersion } from './NewVersion';

const library = () => import('@colyseus/sdk');

/** A seat in a room of the server that has sent this page: who sits there hears and says numbered words. */
export class RoomClient {
  /** The line is gone, whoever's fault it was. Not told to whoever leaves by himself. */
  onLost: () => void = () => {};

  private constructor(private readonly room: Room) {
    // Whoever drops out of a fight has lost it: a new seat would come too late.
    room.reconnection.enabled = false;
    room.onLeave(() => this.lose());
    room.onError(() => this.lose());
  }

  /** The library comes with the first room. Fails when there is no server, or no such room. */
  static async enter(
    way: 'join' | 'create' | 'joinOrCreate',
    name: string,
    wishes: Readonly<Record<string, string>>,
    server = location.origin,
  ): Promise<RoomClient> {
    const { ColyseusSDK } = await bringScript(library).catch(NewVersion.blame);
    return new RoomClient(await new ColyseusSDK(server)[way](name, wishes));
  }

  get id(): string {
    return this.room.roomId;
  }
  /** Who sits here. */
  get seat(): string {
    return this.room.sessionId;
  }

  on<Said>(word: number, hear: (said: Said) => void): void {
    this.room.onMessage(word as unknown as string, hear);
  }

  say(word: number, what?: unknown): void {
    if (this.room.connection.isOpen) this.room.send(word, what);
  }

  leave(): void {
    this.onLost = () => {};
    if (this.room.connection.isOpen) void this.room.leave();
  }

  private lose(): void {
    const { onLost } = this;
    this.onLost = () => {};
    onLost();
  }
}
