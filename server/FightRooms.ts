import type { Server as HttpServer, IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause, setImmediate as turn } from 'node:timers/promises';
import { createNodeMatchmakingMiddleware, matchMaker, type Room, Server } from '@colyseus/core';
import { setTransport } from '@colyseus/core/Transport';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { ROOMS } from '../src/netplay/roomWords';
import type { CommonList } from './CommonList';
import { FightRoom } from './FightRoom';
import { addressesOf, type Rooms } from './GameServer';
import { Seats } from './Seats';

/** Whoever answers none of these has lost his line: the other one reads it after five seconds at most. */
const PULSE = { pingInterval: 1250, pingMaxRetries: 2 };
/** Bytes in which everybody can say whom he looks for. */
const LONGEST_WISHES = 4096;
/** Seats are taken at "/<process>/<room>?sessionId=…"; other sockets on this port belong to others. */
const SEAT = /^\/[\w-]+\/[\w-]+\?.*sessionId=/;

const isSeat = ({ url }: IncomingMessage): boolean => SEAT.test(url ?? '');

class SeatTransport extends WebSocketTransport {
  hangUp(): void {
    for (const socket of this.wss.clients) socket.terminate();
  }
}

export interface RoomsOptions {
  /** Of the page that is played here. Without it players of all builds may sit down. */
  readonly build?: string;
  /** Where several servers keep a common list of their rooms. Without it this one is alone. */
  readonly redis?: string;
  /** Where players reach this very server, when there are several: "fight1.example.org". */
  readonly publicAddress?: string;
}

/** The rooms in which players meet. A process has them once. */
export class FightRooms implements Rooms {
  /** Milliseconds for which a server that is to end waits for the common list. */
  static patience = 10_000;

  readonly isSeat = isSeat;
  private readonly matchmake = createNodeMatchmakingMiddleware();
  private readonly rooms = new Set<Room>();
  /** Whoever looks for a room right now. */
  private readonly asking = new Set<ServerResponse>();
  private readonly accepting: Promise<void>;
  private lastTurn: Promise<void> = Promise.resolve();

  private constructor(
    private readonly server: Server,
    private readonly transport: SeatTransport,
    private readonly list: CommonList | null,
  ) {
    // Who wants a number must not land with somebody who doesn't care, and two builds would drift apart.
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
    // Only pages that this server has sent itself may ask for a seat, and none by the name that a room has inside.
    Object.assign(matchMaker.controller, {
      DEFAULT_CORS_HEADERS: {},
      getCorsHeaders: () => ({}),
      exposedMethods: ['joinOrCreate', 'create', 'join', 'reconnect'],
    });
    const transport = new SeatTransport({ noServer: true, ...PULSE });
    transport.attachToServer(http, { filter: isSeat });
    setTransport(transport);
    const list = redis ? new (await import('./CommonList')).CommonList(redis) : null;
    const server = new Server({
      transport,
      publicAddress,
      greet: false,
      gracefullyShutdown: false,
      ...(list && { driver: list.driver, presence: list.presence }),
    });
    Seats.build = build;
    FightRoom.findAddress = () => addressesOf(http)[1] ?? '';
    const rooms = new FightRooms(server, transport, list);
    // The page can be had without the list.
    if (!list) await rooms.accepting;
    return rooms;
  }

  get trouble(): string {
    return this.list?.isThere === false ? 'Redis is away: nobody can meet' : '';
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    this.asking.add(response);
    response.once('close', () => this.asking.delete(response));
    await this.accepting;
    await this.takeTurn();
    const answered = this.matchmake(request, response, () => response.writeHead(404).end());
    let length = 0;
    request.on('data', (part: Buffer) => {
      length += part.length;
      if (length > LONGEST_WISHES) request.destroy();
    });
    await answered;
  }

  /** However many ask at once, frames of running fights go out between each two of them. */
  private takeTurn(): Promise<void> {
    this.lastTurn = this.lastTurn.then(() => turn());
    return this.lastTurn;
  }

  async close(): Promise<void> {
    const ended = this.server.gracefullyShutdown(false);
    await (this.list ? Promise.race([ended, this.endAlone(this.list)]) : ended);
  }

  /** The list doesn't come back. Fights don't need it, and whoever looks for one has waited long enough. */
  private async endAlone(list: CommonList): Promise<void> {
    await list.staysAway(FightRooms.patience);
    for (const response of this.asking) response.destroy();
    for (const room of this.rooms) room.onBeforeShutdown();
    while (this.rooms.size > 0) await pause(100);
    this.transport.hangUp();
  }
}
