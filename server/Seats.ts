import { type Client, matchMaker, type Room, ServerError } from '@colyseus/core';
import { OUTDATED_CODE } from '../src/engine/NewVersion';
import { REFUSED_CODE, ROOMS, SAY } from '../src/netplay/roomMessages';

/** What a client sends when it asks for a seat, a player's place in a room. */
interface Wishes {
  readonly build?: unknown;
  readonly code?: unknown;
  readonly tab?: unknown;
}

const BUILD = /^[\w.-]{1,64}$/;
/** A room number, or an invitation with names in any script. */
const CODE = /^[^\p{Cc}\p{Cs}]{0,64}$/u;
const TAB = /^[\w-]{1,40}$/;
/** Key under which all servers store the room of each browser tab. */
const TABS = 'tabs';
/** Milliseconds between two calls of `bringTogether`. A reserved seat that nobody uses is free again after this time. */
const REGROUP_EVERY_MS = 6000;

/** Lets work run in the background. An error is logged, and ends no fight. */
const runInBackground = (work: Promise<void>) => work.catch(({ message }: Error) => console.warn(message));

const matches = (pattern: RegExp, wish: unknown): wish is string =>
  typeof wish === 'string' && pattern.test(wish);

/** Decides who may enter a room, and brings players together who wait alone in different rooms. */
export class Seats {
  /**
   * Build of the page that this server sends. Players of other builds have to reload it. If it is empty, players of all
   * builds are allowed.
   */
  static build = '';

  /** Checks a request before a seat is reserved. The library keeps the result as the client's `auth`. */
  static async admit(_token: string, { build, code, tab }: Wishes): Promise<{ tab: string }> {
    if (!matches(BUILD, build) || !matches(CODE, code))
      throw new ServerError(REFUSED_CODE, 'A room wants a build and a code');
    if (Seats.build && build !== Seats.build) throw new ServerError(OUTDATED_CODE, 'There is a new version');
    if (!matches(TAB, tab)) return { tab: '' };
    await Seats.closeOldRoom(tab);
    return { tab };
  }

  /** Keeps track of who is in the rooms of this kind, and brings together players who wait alone. */
  static watch(name: string, rooms: ReturnType<typeof matchMaker.defineRoomType>): void {
    rooms.on('join', (room, player) => runInBackground(Seats.saveRoom(room, player)));
    rooms.on('leave', (room, player) => runInBackground(Seats.forgetRoom(room, player)));
    if (name === ROOMS.match)
      rooms.on('create', (room) =>
        room.clock.setInterval(() => runInBackground(Seats.bringTogether(room)), REGROUP_EVERY_MS),
      );
  }

  private static async saveRoom({ roomId }: Room, { auth: { tab } }: Client): Promise<void> {
    if (tab) await matchMaker.presence.hset(TABS, tab, roomId);
  }

  private static async forgetRoom({ roomId }: Room, { auth: { tab } }: Client): Promise<void> {
    const { presence } = matchMaker;
    if (tab && (await presence.hget(TABS, tab)) === roomId) await presence.hdel(TABS, tab);
  }

  /** Closes the room where this tab still has a seat. A reloaded page could otherwise meet its own old connection. */
  private static async closeOldRoom(tab: string): Promise<void> {
    const roomId = await matchMaker.presence.hget(TABS, tab);
    if (!roomId || !(await matchMaker.getRoomById(roomId))) return;
    await matchMaker.remoteRoomCall(roomId, 'broadcast', [SAY.left]);
    await matchMaker.remoteRoomCall(roomId, 'disconnect', []);
  }

  /**
   * Sends a player who is alone to the oldest open room. Two players can be waiting in different rooms, if an abandoned
   * request had reserved the second seat of the first room.
   */
  private static async bringTogether(room: Room): Promise<void> {
    if (room.clients.length !== 1 || room.locked) return;
    const wishes = { name: room.roomName, locked: false, ...room.metadata };
    const [first] = await matchMaker.query(wishes, { createdAt: 1 });
    if (!first || first.roomId === room.roomId || room.clients.length !== 1) return;
    await room.lock();
    // An opponent may have arrived meanwhile.
    if (room.clients.length === 1) room.broadcast(SAY.move);
  }
}
