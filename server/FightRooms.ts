import type { Server as HttpServer, IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause, setImmediate as turn } from 'node:timers/promises';
import { createNodeMatchmakingMiddleware, matchMaker, type Room, Server } from '@colyseus/core';
import { setTransport } from '@colyseus/core/Transport';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { ROOMS } from '../src/netplay/roomMessages';
import { FightRoom } from './FightRoom';
import { addressesOf, type Rooms } from './GameServer';
import { Seats } from './Seats';
import type { SharedRoomList } from './SharedRoomList';

/** A connection that leaves two pings in a row unanswered is closed, after four seconds at most. */
const PULSE = { pingInterval: 1250, pingMaxRetries: 2 };
/** Maximum size of a request for a seat, in bytes. */
const MAX_REQUEST_BYTES = 4096;
/** Address of a room's socket: "/<process>/<room>?sessionId=…". Other sockets on this port don't belong to rooms. */
const SEAT = /^\/[\w-]+\/[\w-]+\?.*sessionId=/;

const isSeat = ({ url }: IncomingMessage): boolean => SEAT.test(url ?? '');

class SeatTransport extends WebSocketTransport {
  disconnectAll(): void {
    for (const socket of this.wss.clients) socket.terminate();
  }
}

export interface RoomsOptions {
  /** Build of the page that this server sends. Without it players of all builds may enter. */
  readonly build?: string;
  /** Address of the Redis in which several servers share their list of rooms. Without it this server is alone. */
  readonly redis?: string;
  /** Where players reach this server when there are several, such as "fight1.example.org". */
  readonly publicAddress?: string;
}

/** The rooms in which players meet. There is one instance in a process. */
export class FightRooms implements Rooms {
  /** Milliseconds that Redis may be down before a closing server no longer waits for it. */
  static maxRedisDownMs = 10_000;

  readonly isSeat = isSeat;
  private readonly matchmake = createNodeMatchmakingMiddleware();
  private readonly rooms = new Set<Room>();
  /** Requests for a room that are not answered yet. */
  private readonly unanswered = new Set<ServerResponse>();
  private readonly accepting: Promise<void>;
  private lastTurn: Promise<void> = Promise.resolve();

  private constructor(
    private readonly server: Server,
    private readonly transport: SeatTransport,
    private readonly list: SharedRoomList | null,
  ) {
    // Players with a number meet only those with the same one. Different builds would run different fights.
    for (const name of Object.values(ROOMS)) {
      const kind = server.define(name, FightRoom).filterBy(['build', 'code']);
      kind.on('create', (room) => this.rooms.add(room)).on('dispose', (room) => this.rooms.delete(room));
      Seats.watch(name, kind);
    }
    this.accepting = matchMaker.accept();
  }

  static async open(
    http: HttpServer,
    { build = '', redis, publicAddress }: RoomsOptions = {},
  ): Promise<FightRooms> {
    // Only pages from this server may ask for a seat, and not by a room's internal id.
    Object.assign(matchMaker.controller, {
      DEFAULT_CORS_HEADERS: {},
      getCorsHeaders: () => ({}),
      exposedMethods: ['joinOrCreate', 'create', 'join', 'reconnect'],
    });
    const transport = new SeatTransport({ noServer: true, ...PULSE });
    transport.attachToServer(http, { filter: isSeat });
    setTransport(transport);
    const list = redis ? new (await import('./SharedRoomList')).SharedRoomList(redis) : null;
    const server = new Server({
      transport,
      publicAddress,
      greet: false,
      gracefullyShutdown: false,
      // Another server would answer with a general error when a number is taken.
      selectProcessIdToCreateRoom: async () => matchMaker.processId,
      ...(list && { driver: list.driver, presence: list.presence }),
    });
    Seats.build = build;
    FightRoom.findAddress = () => addressesOf(http)[1] ?? '';
    const rooms = new FightRooms(server, transport, list);
    // With Redis the server doesn't wait: the page works even while Redis is down.
    if (!list) await rooms.accepting;
    return rooms;
  }

  get trouble(): string {
    return this.list?.isConnected === false ? 'Redis is down: nobody can meet' : '';
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    this.unanswered.add(response);
    response.once('close', () => this.unanswered.delete(response));
    await this.accepting;
    await this.takeTurn();
    const answered = this.matchmake(request, response, () => response.writeHead(404).end());
    let length = 0;
    request.on('data', (part: Buffer) => {
      length += part.length;
      if (length > MAX_REQUEST_BYTES) request.destroy();
    });
    await answered;
  }

  /** Lets the requests start one after the other, so that running fights can send frames in between. */
  private takeTurn(): Promise<void> {
    this.lastTurn = this.lastTurn.then(() => turn());
    return this.lastTurn;
  }

  async close(): Promise<void> {
    const ended = this.server.gracefullyShutdown(false);
    await (this.list ? Promise.race([ended, this.closeWithoutRedis(this.list)]) : ended);
  }

  /** Closes without Redis if it stays down: drops open requests, and lets running fights finish. */
  private async closeWithoutRedis(list: SharedRoomList): Promise<void> {
    await list.waitUntilDownFor(FightRooms.maxRedisDownMs);
    for (const response of this.unanswered) response.destroy();
    for (const room of this.rooms) room.onBeforeShutdown();
    while (this.rooms.size > 0) await pause(100);
    this.transport.disconnectAll();
  }
}
