import { performance } from 'node:perf_hooks';
import { type Client, type ClientPrivate, CloseCode, matchMaker, Room, ServerError } from '@colyseus/core';
import {
  BUTTONS,
  type FrameWord,
  HISTORY,
  LONGEST_TEXT,
  ROOMS,
  SAY,
  TAKEN,
  WAYS,
} from '../src/netplay/roomWords';
import { Breaks } from './Breaks';
import { FrameBeat } from './FrameBeat';
import { Seats } from './Seats';

/** Who says nothing for so many milliseconds can't fight now: every other line brings a sign of life by then. */
const SILENT = 1500;
/**
 * A blow counts as held for so many milliseconds after its player's last word: he may have let go, and a line that stalls
 * would make two blows of one. Ways and guard are held until he says otherwise.
 */
const HELD = 200;
/** Somebody whose page has slept for so many milliseconds keeps the other one waiting for nobody. */
const ASLEEP = 15_000;
/** Whatever was held up on the way comes at once, but not without end. */
const WORDS_A_SECOND = 400;
/** So many presses of a side fit into a frame. No two thumbs bring about more; then only how they end counts. */
const PRESSES = 8;
/** Bytes that somebody may leave unread. A fight of ten seconds has a few thousand. */
const MOST_UNREAD = 1_000_000;
/** How a line ends that nobody has closed on purpose. A page that is closed says that it goes. */
const BROKEN: readonly (number | undefined)[] = [
  CloseCode.NO_STATUS_RECEIVED,
  CloseCode.ABNORMAL_CLOSURE,
  CloseCode.MAY_TRY_RECONNECT,
];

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
  /** What each side has said last, and what its fighter has been told. */
  private readonly held = [0, 0];
  private readonly told = [0, 0];
  private history: FrameWord[] = [];
  private frame = 0;
  private readonly beat = new FrameBeat(() => this.sendFrame());
  /** Who has not seen the end of the fight yet. As long as there is somebody it lasts, even if it stands still. */
  private readonly fighting = new Set<string>();
  private readonly breaks = new Breaks();
  /** Whose fight stands ready. It begins when both do. */
  private readonly ready = new Set<string>();
  private isLeft = false;
  private isClosing = false;

  override async onCreate({ build, code }: { build: string; code: string }): Promise<void> {
    // Whoever makes a room tells its number to a friend: nobody else may have it.
    if (this.roomName === ROOMS.lan) {
      const others = await matchMaker.query({ name: this.roomName, build, code } as object);
      if (others.length > 0) throw new ServerError(TAKEN, 'This number is taken');
    }
    // Nothing is drawn from this room's state. Set before now, the room's own timers would slow down.
    this.patchRate = null;
    this.onMessage(SAY.press, (client, bits: unknown) => this.press(client, bits));
    this.onMessage(SAY.text, (client, said: unknown) => this.passOn(client, said));
    this.onMessage(SAY.missed, (client, range: unknown) => this.repeat(client, range));
    this.onMessage(SAY.begin, (client) => this.begin(client));
    this.onMessage(SAY.end, (client) => this.finish(client));
    this.onMessage(SAY.here, (client) => this.hearFrom(client));
    this.clock.setInterval(() => this.wakeUp(), 1000);
  }

  override onJoin(client: Client): void {
    this.players.push(client.sessionId);
    this.lastHeard.set(client.sessionId, performance.now());
    client.send(SAY.address, FightRoom.findAddress());
    if (this.players.length < 2) return;
    // Whoever leaves is not replaced.
    void this.lock();
    this.broadcast(SAY.both, this.players);
  }

  /** A line has broken. As soon as two have met, its player may come back. */
  override onDrop(client: Client, code?: number): void {
    if (!BROKEN.includes(code) || !this.isAwaited(client)) return;
    this.ready.delete(client.sessionId);
    const seconds = this.waitFor(client);
    if (seconds <= 0) return;
    // It may break again before he has heard that he is back: his key still fits, and he counts as known.
    delete (client as Client & ClientPrivate)._enqueuedMessages;
    const { reconnectionToken } = client;
    this.allowReconnection(client, seconds).then(
      (back) => Object.assign(back, { reconnectionToken }),
      () => {},
    );
  }

  /** Whoever comes back while his old line still hangs cuts that one by it. */
  override hasReservedSeat(sessionId: string, token?: string): boolean {
    const isHis = super.hasReservedSeat(sessionId, token);
    const old = this.clients.get(sessionId);
    if (isHis && token && old) lineOf(old).terminate();
    return isHis;
  }

  override onReconnect(client: Client): void {
    // The library asks for it next, and Node has it since version 22.
    globalThis.WebSocket ??= client.ref.constructor as typeof WebSocket;
    this.lastHeard.set(client.sessionId, performance.now());
    this.broadcast(SAY.back, null, { except: client });
    this.goOn(client);
  }

  /** He won't come back. */
  override onLeave(client: Client): void {
    this.lastHeard.delete(client.sessionId);
    this.fighting.delete(client.sessionId);
    this.ready.delete(client.sessionId);
    this.breaks.end(client.sessionId);
    // Nobody has met him yet: his place is free again.
    if (this.players.length < 2) this.players.pop();
    else this.isLeft = true;
    this.beat.stop();
    this.broadcast(SAY.left);
    if (this.isClosing) void this.disconnect();
  }

  override onDispose(): void {
    this.beat.stop();
  }

  /** The server is about to end: a fight may finish, nothing else. */
  override onBeforeShutdown(): void {
    this.isClosing = true;
    // Whoever waits alone asks again: another server may take him in, and this one says why it can't.
    if (this.players.length < 2) this.broadcast(SAY.move);
    if (this.fighting.size === 0) void this.disconnect();
  }

  private isFirst(client: Client): boolean {
    return client.sessionId === this.players[0];
  }

  /** Two who have met wait for each other, but no fight waits for somebody who has seen its end. */
  private isAwaited({ sessionId }: Client): boolean {
    return this.players.length === 2 && (this.fighting.size === 0 || this.fighting.has(sessionId));
  }

  private begin({ sessionId }: Client): void {
    // Whoever has come back says it again.
    if (this.fighting.size > 0) return;
    this.ready.add(sessionId);
    if (this.ready.size < 2) {
      this.clock.setTimeout(() => this.awaitMissing(), SILENT);
      return;
    }
    this.ready.clear();
    if (this.isClosing) {
      void this.disconnect();
      return;
    }
    this.frame = 0;
    this.history = [];
    this.breaks.forget();
    for (const player of this.players) this.fighting.add(player);
    this.beat.start();
  }

  private finish(client: Client): void {
    if (!this.fighting.delete(client.sessionId) || this.fighting.size > 0) return;
    this.beat.stop();
    if (this.isClosing) void this.disconnect();
  }

  /** Only one stands ready: the other one's page sleeps. */
  private awaitMissing(): void {
    for (const client of this.clients) if (this.isMissing(client)) this.waitFor(client);
  }

  private isMissing({ sessionId }: Client): boolean {
    return this.ready.size === 1 && !this.ready.has(sessionId);
  }

  /** The fight stands still for both, as long as its player may still come back. Gives the seconds that he has. */
  private waitFor(client: Client): number {
    const left = this.breaks.leftTo(client.sessionId);
    if (left !== null) return left;
    const seconds = this.breaks.begin(client.sessionId);
    if (seconds <= 0) return 0;
    this.beat.stop();
    this.broadcast(SAY.away, seconds, { except: client });
    return seconds;
  }

  /** He is back. The other one may be away by now. */
  private goOn(client: Client): void {
    // His line is whole, but his fight doesn't stand ready.
    if (this.isMissing(client)) return;
    this.breaks.end(client.sessionId);
    if (this.breaks.left > 0) {
      client.send(SAY.away, this.breaks.left);
      return;
    }
    this.broadcast(SAY.away, 0, { except: client });
    if (this.clients.length === 2 && this.fighting.size > 0) this.beat.start();
  }

  /** Nobody is struck while his line hangs, long before it counts as broken. */
  private awaitSilent(): void {
    for (const client of this.clients)
      if (this.fighting.has(client.sessionId) && this.silenceOf(client.sessionId) > SILENT)
        this.waitFor(client);
  }

  private silenceOf(player: string): number {
    return performance.now() - (this.lastHeard.get(player) ?? 0);
  }

  private sendFrame(): void {
    this.awaitSilent();
    if (!this.beat.isRunning) return;
    this.tellHeld();
    const id = ++this.frame;
    const [one, two] = this.pressed.map((presses) => (presses.length > 0 ? presses : null));
    const word: FrameWord = one || two ? [id, one, two] : id;
    if (one || two) this.pressed = [[], []];
    this.history.push(word);
    if (this.history.length > HISTORY) this.history.shift();
    this.broadcast(SAY.frame, word);
  }

  /** Whoever is silent may have let go of his blow. As soon as he speaks he holds it again, if he says nothing else. */
  private tellHeld(): void {
    for (const [side, player] of this.players.entries()) {
      const held = this.silenceOf(player) > HELD ? this.held[side] & WAYS : this.held[side];
      if (held !== this.told[side]) this.pressed[side].push(held);
      this.told[side] = held;
    }
  }

  private press(client: Client, bits: unknown): void {
    if (!Number.isInteger(bits) || (bits as number) < 0 || (bits as number) >= 1 << BUTTONS) return;
    this.lastHeard.set(client.sessionId, performance.now());
    const side = this.isFirst(client) ? 0 : 1;
    this.held[side] = this.told[side] = bits as number;
    const presses = this.pressed[side];
    // As long as no frame comes, only what is still held will count.
    presses.splice(this.beat.isRunning ? PRESSES - 1 : 0);
    presses.push(bits as number);
  }

  private passOn(client: Client, said: unknown): void {
    const [id, text] = Array.isArray(said) ? said : [];
    if (Number.isInteger(id) && typeof text === 'string' && text.length <= LONGEST_TEXT)
      this.broadcast(SAY.text, [id, text], { except: client });
  }

  private repeat(client: Client, range: unknown): void {
    const [begin, end] = Array.isArray(range) ? range : [];
    if (!Number.isInteger(begin) || !Number.isInteger(end)) return;
    const first = this.frame - this.history.length + 1;
    const frames = this.history.slice(Math.max(0, begin - first), Math.max(0, end - first + 1));
    client.send(SAY.missed, frames);
    // Whoever was away when the other one left has to see first what was fought until then.
    if (this.isLeft) client.send(SAY.left);
  }

  private hearFrom(client: Client): void {
    this.lastHeard.set(client.sessionId, performance.now());
    client.send(SAY.here);
    if (this.breaks.leftTo(client.sessionId) !== null) this.goOn(client);
  }

  /** Whoever sleeps or reads nothing has no seat to come back to. */
  private wakeUp(): void {
    for (const client of this.clients) {
      const left = this.breaks.leftTo(client.sessionId);
      const mayStay = left === null ? this.silenceOf(client.sessionId) <= ASLEEP : left > 0;
      if (mayStay && lineOf(client).bufferedAmount <= MOST_UNREAD) continue;
      this.breaks.giveUp(client.sessionId);
      lineOf(client).terminate();
    }
  }
}

/** What the library's sockets can do besides. */
const lineOf = ({ ref }: Client) =>
  ref as unknown as { readonly bufferedAmount: number; readonly terminate: () => void };
