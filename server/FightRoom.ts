import { type Client, matchMaker, Room, ServerError } from '@colyseus/core';
import { BUTTONS, type FrameWord, HISTORY, LONGEST_TEXT, ROOMS, SAY, TAKEN } from '../src/netplay/roomWords';
import { FrameBeat } from './FrameBeat';
import { Seats } from './Seats';

/** Somebody whose page has slept for so many milliseconds keeps the other one waiting for nobody. */
const ASLEEP = 15_000;
/** Whatever was held up on the way comes at once, but not without end. */
const WORDS_A_SECOND = 400;
/** So many presses of a side fit into a frame. No two thumbs bring about more; then only how they end counts. */
const PRESSES = 8;

/** Two players, and the frames of their fight: both get the same buttons for the same frame. */
export class FightRoom extends Room {
  /** Where a friend in the same house opens the game; empty when he can't. */
  static findAddress: () => string = () => '';
  static override onAuth = Seats.admit;

  override maxClients = 2;
  override maxMessagesPerSecond = WORDS_A_SECOND;
  /** Seconds for whoever has been given a seat to take it. */
  override seatReservationTimeout = 5;

  /** In the order in which they came: sides 1 and 2. */
  private readonly players: string[] = [];
  private readonly lastHeard = new Map<string, number>();
  /** What each side has said of its buttons since the last frame. */
  private pressed: readonly [number[], number[]] = [[], []];
  private history: FrameWord[] = [];
  private frame = 0;
  private readonly beat = new FrameBeat(() => this.sendFrame());
  private isClosing = false;

  override async onCreate({ build, code }: { build: string; code: string }): Promise<void> {
    // Whoever makes a room tells its number to a friend: nobody else may have it.
    const isTaken = (await matchMaker.query({ name: this.roomName, build, code } as object)).length > 0;
    if (this.roomName === ROOMS.lan && isTaken) throw new ServerError(TAKEN, 'This number is taken');
    // Nothing is drawn from this room's state. Set before now, the room's own timers would slow down.
    this.patchRate = null;
    this.onMessage(SAY.press, (client, bits: unknown) => this.press(client, bits));
    this.onMessage(SAY.text, (client, text: unknown) => this.passOn(client, text));
    this.onMessage(SAY.missed, (client, range: unknown) => this.repeat(client, range));
    this.onMessage(SAY.begin, (client) => this.isFirst(client) && this.begin());
    this.onMessage(SAY.end, (client) => this.isFirst(client) && this.beat.stop());
    this.onMessage(SAY.here, (client) => this.hearFrom(client));
    this.clock.setInterval(() => this.wakeUp(), 1000);
  }

  override onJoin(client: Client): void {
    this.players.push(client.sessionId);
    this.lastHeard.set(client.sessionId, Date.now());
    client.send(SAY.address, FightRoom.findAddress());
    if (this.players.length < 2) return;
    // Whoever leaves is not replaced.
    void this.lock();
    this.broadcast(SAY.both, this.players);
  }

  override onLeave(client: Client): void {
    this.lastHeard.delete(client.sessionId);
    // Nobody has met him yet: his place is free again.
    if (this.players.length < 2) this.players.pop();
    this.beat.stop();
    this.broadcast(SAY.left);
  }

  override onDispose(): void {
    this.beat.stop();
  }

  /** The server is about to end: a fight may finish, nothing else. */
  override onBeforeShutdown(): void {
    this.isClosing = true;
    if (!this.beat.isRunning) void this.disconnect();
  }

  private isFirst(client: Client): boolean {
    return client.sessionId === this.players[0];
  }

  private begin(): void {
    if (this.clients.length < 2) return;
    if (this.isClosing) {
      void this.disconnect();
      return;
    }
    this.frame = 0;
    this.history = [];
    this.beat.start();
  }

  private sendFrame(): void {
    const id = ++this.frame;
    const [one, two] = this.pressed.map((presses) => (presses.length > 0 ? presses : null));
    const word: FrameWord = one || two ? [id, one, two] : id;
    if (one || two) this.pressed = [[], []];
    this.history.push(word);
    if (this.history.length > HISTORY) this.history.shift();
    this.broadcast(SAY.frame, word);
  }

  private press(client: Client, bits: unknown): void {
    if (!Number.isInteger(bits) || (bits as number) < 0 || (bits as number) >= 1 << BUTTONS) return;
    const presses = this.pressed[this.isFirst(client) ? 0 : 1];
    // As long as no frame comes, only what is still held will count.
    presses.splice(this.beat.isRunning ? PRESSES - 1 : 0);
    presses.push(bits as number);
  }

  private passOn(client: Client, text: unknown): void {
    if (typeof text === 'string' && text.length <= LONGEST_TEXT)
      this.broadcast(SAY.text, text, { except: client });
  }

  private repeat(client: Client, range: unknown): void {
    const [begin, end] = Array.isArray(range) ? range : [];
    if (!Number.isInteger(begin) || !Number.isInteger(end)) return;
    const first = this.frame - this.history.length + 1;
    const frames = this.history.slice(Math.max(0, begin - first), Math.max(0, end - first + 1));
    client.send(SAY.missed, frames);
  }

  private hearFrom(client: Client): void {
    this.lastHeard.set(client.sessionId, Date.now());
    client.send(SAY.here);
  }

  private wakeUp(): void {
    for (const client of this.clients) {
      const heard = this.lastHeard.get(client.sessionId) ?? 0;
      if (Date.now() - heard > ASLEEP) client.leave();
    }
  }
}
