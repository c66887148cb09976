import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join, resolve } from 'node:path';
import type { Duplex } from 'node:stream';
import { CLOSING } from '../src/netplay/roomWords';
import { Files } from './Files';

/** The rooms in which players meet, on the page's own port: their sockets, and requests below `/matchmake`. */
export interface Rooms {
  answer(request: IncomingMessage, response: ServerResponse): Promise<void>;
  /** Whether a socket asks for a seat in one of them: then they see to it. */
  isSeat(request: IncomingMessage): boolean;
  /** Resolves when the last fight is over; no new one begins. */
  close(): Promise<void>;
  /** What keeps players from meeting, if anything does. The page can be had all the same. */
  readonly trouble?: string;
}

export interface ServerOptions {
  readonly port: number;
  /** The project's folder, with the built page in `dist` and what it shows in `resource`. */
  readonly folder: string;
  /** Listens for its own sockets on the server. */
  readonly openRooms?: (http: Server) => Promise<Rooms>;
  /** Runs before a file is looked for: what is still being made is waited for. */
  readonly ready?: (path: string) => Promise<void>;
}

/** Milliseconds for files that are still on their way when the server ends. */
const LAST_FILES = 5000;
const ROOMS = /^\/matchmake(\/|$)/;

/** Serves the page, what it shows and the rooms on one port, as they are: nothing but a TLS proxy need stand before it. */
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
        // Whoever has gone away in the middle of a file is no fault.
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

  /** Takes nobody new, lets running fights finish, then ends. */
  close(): Promise<void> {
    this.closing ??= this.end();
    return this.closing;
  }

  private async end(): Promise<void> {
    await this.rooms?.close();
    const closed = new Promise<void>((done) => this.http.close(() => done()));
    this.http.closeIdleConnections();
    // Somebody who doesn't read must not keep it.
    const impatience = setTimeout(() => this.http.closeAllConnections(), LAST_FILES);
    await closed;
    clearTimeout(impatience);
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const path = pathOf(request.url ?? '/');
    if (this.rooms && path && ROOMS.test(path)) {
      // Nobody new, and he learns why.
      if (this.closing) response.writeHead(CLOSING).end();
      else await this.rooms.answer(request, response);
      return;
    }
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (path === null) {
      response.writeHead(400).end();
    } else if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405, { Allow: 'GET, HEAD' }).end();
    } else if (path === '/health') {
      // Whoever spreads players over machines sends none to one that is about to end.
      const [state, text] = this.closing ? [CLOSING, 'closing'] : [200, this.rooms?.trouble || 'ok'];
      response.writeHead(state, { 'Content-Type': 'text/plain', 'Cache-Control': 'no-store' }).end(text);
    } else {
      await this.options.ready?.(path);
      await this.files.answer(path, request, response);
    }
  }
}

/** Nobody else listens to such a socket: when its other end broke off, the whole server would end. */
function refuse(socket: Duplex): void {
  socket.on('error', () => socket.destroy());
  socket.end('HTTP/1.1 400 Bad Request\r\nConnection: close\r\n\r\n', () => socket.destroy());
}

/** Where players find a server: on this machine first, then from others in the same network. */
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
