import { type Client, matchMaker, type Room, ServerError } from '@colyseus/core';
import { OUTDATED } from '../src/engine/NewVersion';
import { REFUSED, ROOMS, SAY } from '../src/netplay/roomWords';

/** What somebody who looks for a seat says of himself. */
interface Wishes {
  readonly build?: unknown;
  readonly code?: unknown;
  readonly tab?: unknown;
}

const BUILD = /^[\w.-]{1,64}$/;
/** Names in any script make an invitation. */
const CODE = /^[^\p{Cc}\p{Cs}]{0,64}$/u;
const TAB = /^[\w-]{1,40}$/;
/** Where the servers note in which room a tab sits. */
const TABS = 'tabs';
/** Milliseconds after which a seat that nobody has taken is free again. */
const EXPIRY = 6000;

/** Nobody waits for it, and no fight ends when it fails. */
const aside = (work: Promise<void>) => work.catch(({ message }: Error) => console.warn(message));

const reads = (pattern: RegExp, wish: unknown): wish is string =>
  typeof wish === 'string' && pattern.test(wish);

/** Who may take a seat, and that whoever looks for somebody doesn't miss him. */
export class Seats {
  /** Of the page that this server sends; players of other builds have to load that one first. Empty, it asks nobody. */
  static build = '';

  /** Runs before a seat is looked for. What it gives stays with the player as his `auth`. */
  static async admit(_token: string, { build, code, tab }: Wishes): Promise<{ tab: string }> {
    if (!reads(BUILD, build) || !reads(CODE, code))
      throw new ServerError(REFUSED, 'A room wants a build and a code');
    if (Seats.build && build !== Seats.build) throw new ServerError(OUTDATED, 'There is a new version');
    if (!reads(TAB, tab)) return { tab: '' };
    await Seats.free(tab);
    return { tab };
  }

  static watch(name: string, rooms: ReturnType<typeof matchMaker.defineRoomType>): void {
    rooms.on('join', (room, player) => aside(Seats.note(room, player)));
    rooms.on('leave', (room, player) => aside(Seats.forget(room, player)));
    if (name === ROOMS.match)
      rooms.on('create', (room) => room.clock.setInterval(() => aside(Seats.bringTogether(room)), EXPIRY));
  }

  private static async note({ roomId }: Room, { auth: { tab } }: Client): Promise<void> {
    if (tab) await matchMaker.presence.hset(TABS, tab, roomId);
  }

  private static async forget({ roomId }: Room, { auth: { tab } }: Client): Promise<void> {
    const { presence } = matchMaker;
    if (tab && (await presence.hget(TABS, tab)) === roomId) await presence.hdel(TABS, tab);
  }

  /** Who reloads his page while its old line hangs would else meet himself, or keep somebody waiting. */
  private static async free(tab: string): Promise<void> {
    const roomId = await matchMaker.presence.hget(TABS, tab);
    if (!roomId || !(await matchMaker.getRoomById(roomId))) return;
    await matchMaker.remoteRoomCall(roomId, 'broadcast', [SAY.left]);
    await matchMaker.remoteRoomCall(roomId, 'disconnect', []);
  }

  /**
   * Two may wait in two rooms for each other: a try that broke off had kept a seat of the first one. Whoever is alone
   * goes to the room that has been open longest.
   */
  private static async bringTogether(room: Room): Promise<void> {
    if (room.clients.length !== 1 || room.locked) return;
    const wishes = { name: room.roomName, locked: false, ...room.metadata };
    const [first] = await matchMaker.query(wishes, { createdAt: 1 });
    if (!first || first.roomId === room.roomId || room.clients.length !== 1) return;
    await room.lock();
    room.broadcast(SAY.move);
  }
}
