import type { Room } from '@colyseus/sdk';
import { loadScript } from './loadScript';
import { NewVersion } from './NewVersion';

const library = () => import('@colyseus/sdk');

/** Milliseconds between two attempts to reconnect. The first one is made at once. */
const RETRY_MS = 500;
/** Close code after which the Colyseus client reconnects. */
const RECONNECT_CODE = 4010;

/** A client in a room of the server. It sends and receives messages, whose types are numbers. */
export class RoomClient {
  /** Called when the connection is lost for good. Not called after `leave`. */
  onLost: () => void = () => {};
  /** Called when the connection breaks and the client begins to reconnect, and after each attempt that fails. */
  onBroken: () => void = () => {};
  /** Called after reconnecting. Messages that either side sent meanwhile are lost. */
  onBack: () => void = () => {};

  private isBroken = false;
  private hasLeft = false;

  private constructor(private readonly room: Room) {
    // The client never gives up by itself: the room decides when it is too late.
    const always = {
      minUptime: 0,
      maxRetries: Infinity,
      backoff: (attempt: number) => (attempt === 1 ? 0 : RETRY_MS),
    };
    Object.assign(room.reconnection, always);
    room.onDrop(() => this.breakOff());
    room.onReconnect(() => this.comeBack());
    room.onLeave(() => this.lose());
  }

  /**
   * Joins or creates a room. The first call loads the Colyseus library. Rejects if there is no server or no such room.
   */
  static async enter(
    way: 'join' | 'create' | 'joinOrCreate',
    name: string,
    wishes: Readonly<Record<string, string>>,
    server = location.origin,
  ): Promise<RoomClient> {
    const { ColyseusSDK } = await loadScript(library).catch(NewVersion.blame);
    return new RoomClient(await new ColyseusSDK(server)[way](name, wishes));
  }

  get id(): string {
    return this.room.roomId;
  }
  /** The client's id in the room. */
  get seat(): string {
    return this.room.sessionId;
  }

  on<Said>(word: number, hear: (said: Said) => void): void {
    this.room.onMessage(word as unknown as string, hear);
  }

  say(word: number, what?: unknown): void {
    if (!this.isBroken && this.room.connection.isOpen) this.room.send(word, what);
  }

  /**
   * Closes a connection that no longer answers, in order to reconnect. Don't call it between two attempts to reconnect:
   * two series of attempts would run then.
   */
  dropConnection(): void {
    this.room.connection.close(RECONNECT_CODE);
  }

  leave(): void {
    this.onLost = this.onBroken = this.onBack = () => {};
    this.room.reconnection.enabled = false;
    this.hasLeft = true;
    if (!this.isBroken && this.room.connection.isOpen) void this.room.leave();
  }

  private breakOff(): void {
    this.isBroken = true;
    this.onBroken();
  }

  private comeBack(): void {
    this.isBroken = false;
    // `leave` was called during the attempt, so the client leaves the room again.
    if (this.hasLeft) void this.room.leave();
    else this.onBack();
  }

  private lose(): void {
    const { onLost } = this;
    this.onLost = () => {};
    onLost();
  }
}
