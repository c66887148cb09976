import { performance } from 'node:perf_hooks';
import { type Client, type ClientPrivate, CloseCode, matchMaker, Room, ServerError } from '@colyseus/core';
import {
  BUTTONS,
  DIRECTION_BITS,
  type FrameMessage,
  HISTORY_FRAMES,
  MAX_TEXT_LENGTH,
  ROOMS,
  SAY,
  TAKEN_CODE,
} from '../src/netplay/roomMessages';
import { FrameBeat } from './FrameBeat';
import { ReconnectBudget } from './ReconnectBudget';
import { Seats } from './Seats';

/** Milliseconds without a message after which a player counts as away. Clients send one every `HEARTBEAT_MS`. */
const AWAY_AFTER_MS = 1500;
/**
 * Milliseconds without a message after which a player's attack buttons count as released. Otherwise a connection that
 * stalls would turn one attack into two. Directions and guard stay held.
 */
const RELEASE_AFTER_MS = 200;
/** Milliseconds without a message after which a client is disconnected: nobody should wait for a page that sleeps. */
const DISCONNECT_AFTER_MS = 15_000;
/** Messages that a client may send in a second. After a stall those of several seconds arrive all at once. */
const MAX_MESSAGES_PER_SECOND = 1000;
/** Button changes that a side can make in one frame. Two thumbs make no more. Any further one replaces the last. */
const MAX_PRESSES_PER_FRAME = 8;
/** Bytes that a client may leave unread before it is disconnected. Ten seconds of a fight have a few thousand. */
const MAX_UNREAD_BYTES = 1_000_000;
/** Close codes of connections that were not closed on purpose. A page that the player closes sends another code. */
const BROKEN_CODES: readonly (number | undefined)[] = [
  CloseCode.NO_STATUS_RECEIVED,
  CloseCode.ABNORMAL_CLOSURE,
  CloseCode.MAY_TRY_RECONNECT,
];

/** A room for two players. It sends the frames of their fight: both get the same buttons for the same frame. */
export class FightRoom extends Room {
  /** Returns the game's address for other devices in the same network; empty if there is none. */
  static findAddress: () => string = () => '';
  static override onAuth = Seats.admit;

  override maxClients = 2;
  override maxMessagesPerSecond = MAX_MESSAGES_PER_SECOND;
  /** Seconds that a client has to take its reserved seat. */
  override seatReservationTimeout = 5;

  /** Session ids in the order of arrival: sides 1 and 2. */
  private readonly players: string[] = [];
  private readonly lastHeard = new Map<string, number>();
  /** The button changes of each side since the last frame. */
  private pressed: readonly [number[], number[]] = [[], []];
  /** The buttons that each client says are held, and those that were last added to `pressed`. */
  private readonly held = [0, 0];
  private readonly queued = [0, 0];
  private history: FrameMessage[] = [];
  private frame = 0;
  private readonly beat = new FrameBeat(() => this.sendFrame());
  /** Players who have not seen the end of the fight yet. The fight lasts while there are any, even if it is paused. */
  private readonly fighting = new Set<string>();
  private readonly reconnectBudget = new ReconnectBudget();
  /** Players who are ready for the fight. It begins when both are. */
  private readonly ready = new Set<string>();
  private hasPlayerLeft = false;
  private isClosing = false;

  override async onCreate({ build, code }: { build: string; code: string }): Promise<void> {
    // The host tells the number to a friend, so no other room may have it.
    if (this.roomName === ROOMS.lan) {
      const others = await matchMaker.query({ name: this.roomName, build, code } as object);
      if (others.length > 0) throw new ServerError(TAKEN_CODE, 'This number is taken');
    }
    // This room has no state to send.
    this.patchRate = null;
    this.onMessage(SAY.press, (client, bits: unknown) => this.press(client, bits));
    this.onMessage(SAY.text, (client, said: unknown) => this.forwardText(client, said));
    this.onMessage(SAY.missed, (client, range: unknown) => this.resendFrames(client, range));
    this.onMessage(SAY.begin, (client) => this.begin(client));
    this.onMessage(SAY.end, (client) => this.finish(client));
    this.onMessage(SAY.here, (client) => this.hearFrom(client));
    this.clock.setInterval(() => this.disconnectSilent(), 1000);
  }

  override onJoin(client: Client): void {
    this.players.push(client.sessionId);
    this.lastHeard.set(client.sessionId, performance.now());
    client.send(SAY.address, FightRoom.findAddress());
    if (this.players.length < 2) return;
    // No third player may replace one who leaves.
    void this.lock();
    this.broadcast(SAY.both, this.players);
  }

  /** Runs when a connection breaks. Once two players have met, the player may reconnect. */
  override onDrop(client: Client, code?: number): void {
    if (!BROKEN_CODES.includes(code) || this.players.length < 2) return;
    this.ready.delete(client.sessionId);
    // A fight isn't paused for a player who has seen its end.
    const isAwaited = this.fighting.size === 0 || this.fighting.has(client.sessionId);
    const seconds = isAwaited ? this.waitFor(client) : this.reconnectBudget.beginBreak(client.sessionId);
    if (seconds <= 0) return;
    // The library refuses to reconnect a client that has a queue of unsent messages.
    delete (client as Client & ClientPrivate)._enqueuedMessages;
    const { reconnectionToken } = client;
    // The old token stays valid, because the new connection may break before the client has received a new token.
    this.allowReconnection(client, seconds).then(
      (newClient) => Object.assign(newClient, { reconnectionToken }),
      () => {},
    );
  }

  /** If a client reconnects while its old connection still hangs, closes the old one. A lone player has to join again. */
  override hasReservedSeat(sessionId: string, token?: string): boolean {
    const ownsSeat = super.hasReservedSeat(sessionId, token);
    const old = this.clients.get(sessionId);
    if (ownsSeat && token && old) socketOf(old).terminate();
    return ownsSeat && (!token || this.players.length === 2);
  }

  override onReconnect(client: Client): void {
    // The library uses this global after `onReconnect`. Node has it only since version 22.
    globalThis.WebSocket ??= client.ref.constructor as typeof WebSocket;
    this.lastHeard.set(client.sessionId, performance.now());
    // The message that an attack button was released may be lost. The client sends its held buttons again.
    this.held[this.isFirst(client) ? 0 : 1] &= DIRECTION_BITS;
    // The connection may have broken before the player heard this.
    client.send(SAY.both, this.players);
    this.broadcast(SAY.back, null, { except: client });
    this.resumeFight(client);
  }

  /** Runs when a player has left for good. */
  override onLeave(client: Client): void {
    this.lastHeard.delete(client.sessionId);
    this.fighting.delete(client.sessionId);
    this.ready.delete(client.sessionId);
    this.reconnectBudget.endBreak(client.sessionId);
    // The player was still alone: the place is free again.
    if (this.players.length < 2) this.players.pop();
    else this.hasPlayerLeft = true;
    this.beat.stop();
    this.broadcast(SAY.left);
    if (this.isClosing) void this.disconnect();
  }

  override onDispose(): void {
    this.beat.stop();
  }

  /** Runs when the server is closing. A running fight may finish; without one the room closes at once. */
  override onBeforeShutdown(): void {
    this.isClosing = true;
    // A player who waits alone searches again. Another server may have a room, or this one after a restart.
    if (this.players.length < 2) this.broadcast(SAY.move);
    if (this.fighting.size === 0) void this.disconnect();
  }

  private isFirst(client: Client): boolean {
    return client.sessionId === this.players[0];
  }

  private begin({ sessionId }: Client): void {
    // Clients send this again after a reconnect.
    if (this.fighting.size > 0) return;
    this.ready.add(sessionId);
    if (this.ready.size < 2) {
      this.clock.setTimeout(() => this.awaitMissing(), AWAY_AFTER_MS);
      return;
    }
    this.ready.clear();
    if (this.isClosing) {
      void this.disconnect();
      return;
    }
    this.reconnectBudget.reset();
    for (const player of this.players) this.fighting.add(player);
    this.beat.start();
  }

  private finish(client: Client): void {
    // The player may have been silent until now.
    this.hearFrom(client);
    if (!this.fighting.delete(client.sessionId) || this.fighting.size > 0) return;
    this.beat.stop();
    // A player who reconnects before the next fight would take these frames for its first ones.
    this.frame = 0;
    this.history = [];
    this.reconnectBudget.reset();
    if (this.isClosing) void this.disconnect();
  }

  /** Starts the wait for a player who is still not ready, for example because the page sleeps. */
  private awaitMissing(): void {
    for (const client of this.clients) if (this.isMissing(client)) this.waitFor(client);
  }

  private isMissing({ sessionId }: Client): boolean {
    return this.ready.size === 1 && !this.ready.has(sessionId);
  }

  /** Pauses the fight while a player is away. Returns the seconds that the player has to come back. */
  private waitFor(client: Client): number {
    const left = this.reconnectBudget.secondsLeft(client.sessionId);
    if (left !== null) return left;
    const seconds = this.reconnectBudget.beginBreak(client.sessionId);
    if (seconds <= 0) return 0;
    this.beat.stop();
    this.broadcast(SAY.away, seconds, { except: client });
    return seconds;
  }

  /** Resumes the fight when a player is back, unless the opponent is away by now. */
  private resumeFight(client: Client): void {
    // The player is connected, but not ready for the fight.
    if (this.isMissing(client)) return;
    this.reconnectBudget.endBreak(client.sessionId);
    if (this.reconnectBudget.maxSecondsLeft > 0) {
      client.send(SAY.away, this.reconnectBudget.maxSecondsLeft);
      return;
    }
    this.broadcast(SAY.away, 0, { except: client });
    if (this.clients.length === 2 && this.fighting.size > 0) this.beat.start();
  }

  /** Pauses the fight for silent players, long before their connection counts as broken, so that nobody hits them. */
  private awaitSilent(): void {
    for (const client of this.clients)
      if (this.fighting.has(client.sessionId) && this.silenceOf(client.sessionId) > AWAY_AFTER_MS)
        this.waitFor(client);
  }

  private silenceOf(player: string): number {
    return performance.now() - (this.lastHeard.get(player) ?? 0);
  }

  private sendFrame(): void {
    this.awaitSilent();
    if (!this.beat.isRunning) return;
    this.releaseSilent();
    const id = ++this.frame;
    const [one, two] = this.pressed.map((presses) => (presses.length > 0 ? presses : null));
    const message: FrameMessage = one || two ? [id, one, two] : id;
    if (one || two) this.pressed = [[], []];
    this.history.push(message);
    if (this.history.length > HISTORY_FRAMES) this.history.shift();
    this.broadcast(SAY.frame, message);
  }

  /** Releases the attack buttons of silent players. They count as held again after the player's next message. */
  private releaseSilent(): void {
    for (const [side, player] of this.players.entries()) {
      const held =
        this.silenceOf(player) > RELEASE_AFTER_MS ? this.held[side] & DIRECTION_BITS : this.held[side];
      if (held !== this.queued[side]) this.pressed[side].push(held);
      this.queued[side] = held;
    }
  }

  private press(client: Client, bits: unknown): void {
    if (!Number.isInteger(bits) || (bits as number) < 0 || (bits as number) >= 1 << BUTTONS) return;
    this.lastHeard.set(client.sessionId, performance.now());
    const side = this.isFirst(client) ? 0 : 1;
    this.held[side] = this.queued[side] = bits as number;
    const presses = this.pressed[side];
    // While the fight is paused, only the newest buttons are kept.
    presses.splice(this.beat.isRunning ? MAX_PRESSES_PER_FRAME - 1 : 0);
    presses.push(bits as number);
  }

  private forwardText(client: Client, said: unknown): void {
    const [id, text] = Array.isArray(said) ? said : [];
    if (Number.isInteger(id) && typeof text === 'string' && text.length <= MAX_TEXT_LENGTH)
      this.broadcast(SAY.text, [id, text], { except: client });
  }

  private resendFrames(client: Client, range: unknown): void {
    const [begin, end] = Array.isArray(range) ? range : [];
    if (!Number.isInteger(begin) || !Number.isInteger(end)) return;
    const first = this.frame - this.history.length + 1;
    const frames = this.history.slice(Math.max(0, begin - first), Math.max(0, end - first + 1));
    client.send(SAY.missed, frames);
    // A player who was away when the opponent left first sees the frames until then.
    if (this.hasPlayerLeft) client.send(SAY.left);
  }

  private hearFrom(client: Client): void {
    this.lastHeard.set(client.sessionId, performance.now());
    client.send(SAY.here);
    if (this.reconnectBudget.secondsLeft(client.sessionId) !== null) this.resumeFight(client);
  }

  /** Disconnects clients that were silent for too long, or that don't read their messages. They can't reconnect. */
  private disconnectSilent(): void {
    for (const client of this.clients) {
      const left = this.reconnectBudget.secondsLeft(client.sessionId);
      const mayStay = left === null ? this.silenceOf(client.sessionId) <= DISCONNECT_AFTER_MS : left > 0;
      if (mayStay && socketOf(client).bufferedAmount <= MAX_UNREAD_BYTES) continue;
      this.reconnectBudget.giveUp(client.sessionId);
      socketOf(client).terminate();
    }
  }
}

/** Returns a client's socket, with the members that the library's type lacks. */
const socketOf = ({ ref }: Client) =>
  ref as unknown as { readonly bufferedAmount: number; readonly terminate: () => void };
