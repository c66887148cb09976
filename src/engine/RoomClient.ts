import type { Room } from '@colyseus/sdk';
import { bringScript } from './bringScript';
import { NewVersion } from './NewVersion';

const library = () => import('@colyseus/sdk');

/** Milliseconds between two tries to find a broken line again. The first comes at once. */
const RETRY = 500;
/** What the library calls a line that is closed for another one. */
const FOR_ANOTHER = 4010;

/** A seat in a room of the server that has sent this page: who sits there hears and says numbered words. */
export class RoomClient {
  /** The line is gone, whoever's fault it was. Not told to whoever leaves by himself. */
  onLost: () => void = () => {};
  /** It has broken, and a new one to the same seat is looked for. Told of each try that fails, too. */
  onBroken: () => void = () => {};
  /** There is a new one. What was said meanwhile has been lost, on both ends. */
  onBack: () => void = () => {};

  private isBroken = false;
  private hasLeft = false;

  private constructor(private readonly room: Room) {
    // The room says when it is too late.
    const always = {
      minUptime: 0,
      maxRetries: Infinity,
      backoff: (attempt: number) => (attempt === 1 ? 0 : RETRY),
    };
    Object.assign(room.reconnection, always, { enabled: false });
    room.onDrop(() => this.breakOff());
    room.onReconnect(() => this.comeBack());
    room.onLeave(() => this.lose());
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

  /** Whether a line that breaks is looked for: only where the room keeps the seat free. */
  set isPatient(on: boolean) {
    this.room.reconnection.enabled = on;
  }

  on<Said>(word: number, hear: (said: Said) => void): void {
    this.room.onMessage(word as unknown as string, hear);
  }

  say(word: number, what?: unknown): void {
    if (!this.isBroken && this.room.connection.isOpen) this.room.send(word, what);
  }

  /**
   * Nothing comes over this line any more, though nobody has closed it. Between two tries there is none to give up: whoever
   * did it then would look for two at once.
   */
  giveUpLine(): void {
    this.room.connection.close(FOR_ANOTHER);
  }

  leave(): void {
    this.onLost = this.onBroken = this.onBack = () => {};
    this.isPatient = false;
    this.hasLeft = true;
    if (!this.isBroken && this.room.connection.isOpen) void this.room.leave();
  }

  private breakOff(): void {
    if (!this.room.reconnection.enabled) return;
    this.isBroken = true;
    this.onBroken();
  }

  private comeBack(): void {
    this.isBroken = false;
    // He left while a try was under way: that seat is not his any more.
    if (this.hasLeft) void this.room.leave();
    else this.onBack();
  }

  private lose(): void {
    const { onLost } = this;
    this.onLost = () => {};
    onLost();
  }
}
