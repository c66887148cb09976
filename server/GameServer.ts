import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join, resolve } from 'node:path';
import type { Duplex } from 'node:stream';
import { CLOSING_CODE } from '../src/netplay/roomMessages';
import { Files } from './Files';

/** The rooms in which players meet. They answer sockets, and requests below `/matchmake`, on the page's own port. */
export interface Rooms {
  answer(request: IncomingMessage, response: ServerResponse): Promise<void>;
  /** True if a socket belongs to a room. The rooms then handle it themselves. */
  isSeat(request: IncomingMessage): boolean;
  /** Resolves when the last fight is over; no new one begins. */
  close(): Promise<void>;
  /** Why players can't meet at the moment; empty if they can. The page is served even then. */
  readonly trouble?: string;
}

export interface ServerOptions {
  readonly port: number;
  /** The project's folder, with the built page in `dist` and its resources in `resource`. */
  readonly folder: string;
  /** Opens the rooms. They listen for their own sockets on the server. */
  readonly openRooms?: (http: Server) => Promise<Rooms>;
  /** Runs before each file is looked up, and may wait until it has been built. */
  readonly ready?: (path: string) => Promise<void>;
}

/** Milliseconds that running downloads have to finish when the server closes. */
const DOWNLOAD_GRACE_MS = 5000;
const ROOMS = /^\/matchmake(\/|$)/;

/** Serves the page, its resources and the rooms on one port. On the internet it needs only a TLS proxy in front. */
export class GameServer {
  private readonly files: Files;
  private rooms: Rooms | null = null;
  private closing: Promise<void> | null = null;

  private constructor(
    private readonly http: Server,
    private readonly options: ServerOptions,
  ) {
    const folder = resolve(options.folder);
    this.files = new Files({ '/resource/': join(folder, 'resource'), '/': join(folder, 'dist') });
  }

  static async open(options: ServerOptions): Promise<GameServer> {
    const http = createServer();
    const server = new GameServer(http, options);
    http.on('request', (request, response) => {
      server.answer(request, response).catch((error: Error) => {
        // A download that breaks off is not logged: usually the client has closed the connection.
        if (!response.headersSent) response.writeHead(500).end();
        else response.destroy();
        if (!response.destroyed) console.error(`${request.url}: ${error.message}`);
      });
    });
    server.rooms = (await options.openRooms?.(http)) ?? null;
    http.on('upgrade', (request, socket) => server.rooms?.isSeat(request) || refuse(socket));
    await new Promise<void>((listening, failed) => {
      http.once('error', failed).listen(options.port, listening);
    });
    return server;
  }

  get addresses(): string[] {
    return addressesOf(this.http);
  }

  /** Refuses new players, lets running fights finish, then closes the server. */
  close(): Promise<void> {
    this.closing ??= this.end();
    return this.closing;
  }

  private async end(): Promise<void> {
    await this.rooms?.close();
    const closed = new Promise<void>((done) => this.http.close(() => done()));
    this.http.closeIdleConnections();
    // A client that doesn't read its download must not keep the server open.
    const timeout = setTimeout(() => this.http.closeAllConnections(), DOWNLOAD_GRACE_MS);
    await closed;
    clearTimeout(timeout);
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const path = pathOf(request.url ?? '/');
    if (this.rooms && path && ROOMS.test(path)) {
      // Tells new players that the server is closing.
      if (this.closing) response.writeHead(CLOSING_CODE).end();
      else await this.rooms.answer(request, response);
      return;
    }
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (path === null) {
      response.writeHead(400).end();
    } else if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { Allow: 'GET, HEAD' }).end();
    } else if (path === '/health') {
      // The error status tells a load balancer to send no more players to this server.
      const [state, text] = this.closing ? [CLOSING_CODE, 'closing'] : [200, this.rooms?.trouble || 'ok'];
      response.writeHead(state, { 'Content-Type': 'text/plain', 'Cache-Control': 'no-store' }).end(text);
    } else {
      await this.options.ready?.(path);
      await this.files.answer(path, request, response);
    }
  }
}

/** Answers 400 and closes the socket. Without the error handler, a client that disconnects would crash the server. */
function refuse(socket: Duplex): void {
  socket.on('error', () => socket.destroy());
  socket.end('HTTP/1.1 400 Bad Request\r\nConnection: close\r\n\r\n', () => socket.destroy());
}

/** Returns the addresses of a server: first the one for this machine, then those for others in the same network. */
export function addressesOf(http: Server): string[] {
  const { port } = http.address() as AddressInfo;
  const outside = Object.values(networkInterfaces())
    .flatMap((all) => all ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal);
  return ['localhost', ...outside.map(({ address }) => address)].map((host) => `http://${host}:${port}/`);
}

function pathOf(url: string): string | null {
  try {
    return decodeURIComponent(url.split('?', 1)[0]);
  } catch {
    return null;
  }
}
