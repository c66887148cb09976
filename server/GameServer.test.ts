import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameServer } from './GameServer';

let folder: string;
let server: GameServer;
let address: string;
let isMade = false;

const CODE = 'fight();'.repeat(500);

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'server-'));
  await mkdir(join(folder, 'dist/assets'), { recursive: true });
  await mkdir(join(folder, 'resource'));
  await writeFile(join(folder, 'dist/index.html'), '<p>game</p>');
  await writeFile(join(folder, 'dist/.env'), 'secret');
  await writeFile(join(folder, 'dist/assets/index-a1B2c3_4.js'), CODE);
  await writeFile(join(folder, 'package.json'), 'secret');
  server = await GameServer.open({
    port: 0,
    folder,
    ready: async (path) => {
      if (path !== '/resource/late.json' || isMade) return;
      await writeFile(join(folder, 'resource/late.json'), '"made"');
      isMade = true;
    },
    openRooms: async () => ({
      answer: async (_, response) => void response.end('a seat'),
      isSeat: () => false,
      close: async () => {},
    }),
  });
  [address] = server.addresses;
});
afterAll(async () => {
  await server.close();
  await rm(folder, { recursive: true });
});

const get = (path: string, headers = {}) => fetch(new URL(path, address), { headers });

test('serves the page, its resources and the rooms on one port', async () => {
  expect(await (await get('/?p1=folem')).text()).toBe('<p>game</p>');
  expect(await (await get('/resource/late.json')).text()).toBe('"made"');
  expect(await (await get('/matchmake/join')).text()).toBe('a seat');
  expect((await get('/health')).status).toBe(200);
  expect((await get('/nothing')).status).toBe(404);
});

test('compresses text, and lets browsers keep files with a content hash without asking again', async () => {
  const code = await get('/assets/index-a1B2c3_4.js', { 'Accept-Encoding': 'gzip, br' });
  expect(Number(code.headers.get('content-length'))).toBeLessThan(100);
  expect([code.headers.get('content-encoding'), await code.text()]).toEqual(['br', CODE]);
  expect(code.headers.get('cache-control')).toContain('immutable');
  const page = await get('/');
  expect(page.headers.get('cache-control')).toBe('no-cache');
  const tag = page.headers.get('etag');
  // Proxies that compress the page themselves mark its tag as weak.
  for (const known of [tag, `W/${tag}`]) {
    expect((await get('/', { 'If-None-Match': known })).status).toBe(304);
  }
});

// Not sent with `fetch`, which would normalise these paths.
test.each(['/../package.json', '/resource/../package.json', '/%2e%2e/package.json', '/.env', '/%', '/a%00b'])(
  'refuses the path %s',
  async (path) => {
    const { port } = new URL(address);
    const status = await new Promise((resolve) => {
      request({ port, path }, (response) => resolve(response.resume().statusCode)).end();
    });
    expect([400, 404]).toContain(status);
  },
);

test('closes sockets that are not for a room, and keeps running when one of them breaks off', async () => {
  const ask = () => {
    const socket = connect(Number(new URL(address).port)).on('error', () => {});
    socket.write('GET / HTTP/1.1\r\nHost: x\r\nConnection: Upgrade\r\nUpgrade: x\r\n\r\n');
    return socket;
  };
  const socket = ask();
  const [answer] = await once(socket, 'data');
  expect(String(answer)).toMatch(/^HTTP\/1.1 400 /);
  await once(socket, 'close');
  // Breaks off as soon as it is connected.
  const aborted = ask();
  await once(aborted, 'ready');
  aborted.resetAndDestroy();
  expect((await get('/health')).status).toBe(200);
});

test('reports that it is closing, and waits for the last fight', async () => {
  let endFights = () => {};
  const rooms = { answer: async () => {}, isSeat: () => false, close: () => fights };
  const fights = new Promise<void>((over) => (endFights = over));
  const server = await GameServer.open({ port: 0, folder, openRooms: async () => rooms });
  const [address] = server.addresses;
  let isClosed = false;
  const closing = server.close().then(() => (isClosed = true));
  const health = await fetch(new URL('health', address));
  expect([health.status, await health.text(), isClosed]).toEqual([503, 'closing', false]);
  endFights();
  await closing;
  await expect(fetch(address)).rejects.toThrow();
});
