import type { Server as HttpServer, IncomingMessage, ServerResponse } from 'node:http';
import { createNodeMatchmakingMiddleware, matchMaker, Server } from '@colyseus/core';
import { setTransport } from '@colyseus/core/Transport';
import { WebSocketTransport } from '@colyseus/ws-transport';
import { ROOMS } from '../src/netplay/roomWords';
import { FightRoom } from './FightRoom';
import { addressesOf, type Rooms } from './GameServer';

/** Whoever answers none of these is gone: told to the other one after five seconds at most. */
const PULSE = { pingInterval: 1250, pingMaxRetries: 2 };
/** Seats are taken at "/<process>/<room>?sessionId=…"; other sockets on this port belong to others. */
const SEAT = /^\/[\w-]+\/[\w-]+\?.*sessionId=/;

export interface RoomsOptions {
  /** Where several servers keep a common list of their rooms. Without it this one is alone. */
  readonly redis?: string;
  /** Where players reach this very server, when there are several: "fight1.example.org". */
  readonly publicAddress?: string;
}

/** The rooms in which players meet. A process has them once. */
export class FightRooms implements Rooms {
  private readonly matchmake = createNodeMatchmakingMiddleware();

  private constructor(private readonly server: Server) {}

  static async open(http: HttpServer, { redis, publicAddress }: RoomsOptions = {}): Promise<FightRooms> {
    // Only pages that this server has sent itself may ask for a seat.
    Object.assign(matchMaker.controller, { DEFAULT_CORS_HEADERS: {}, getCorsHeaders: () => ({}) });
    const transport = new WebSocketTransport({ noServer: true, ...PULSE });
    transport.attachToServer(http, { filter: ({ url }) => SEAT.test(url ?? '') });
    setTransport(transport);
    const shared = redis ? await openRedis(redis) : {};
    const server = new Server({
      transport,
      publicAddress,
      greet: false,
      gracefullyShutdown: false,
      ...shared,
    });
    // Who wants a number must not land with somebody who doesn't care, and two builds would drift apart.
    for (const name of Object.values(ROOMS)) server.define(name, FightRoom).filterBy(['build', 'code']);
    FightRoom.findAddress = () => addressesOf(http)[1] ?? '';
    await matchMaker.accept();
    return new FightRooms(server);
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    await this.matchmake(request, response, () => response.writeHead(404).end());
  }

  async close(): Promise<void> {
    await this.server.gracefullyShutdown(false);
  }
}

async function openRedis(address: string) {
  const [{ RedisDriver }, { RedisPresence }] = await Promise.all([
    import('@colyseus/redis-driver'),
    import('@colyseus/redis-presence'),
  ]);
  return { driver: new RedisDriver(address), presence: new RedisPresence(address) };
}
