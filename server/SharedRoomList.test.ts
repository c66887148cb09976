import { createServer } from 'node:net';
import { expect, test, vi } from 'vitest';
import { FightRooms } from './FightRooms';
import { pause } from './fixture';
import { GameServer } from './GameServer';

test('serves the page while Redis is down, reports that players can’t meet, and can still close', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  FightRooms.maxRedisDownMs = 500;
  const closedServer = createServer().listen(0);
  const { port } = closedServer.address() as { port: number };
  closedServer.close();
  const server = await GameServer.open({
    port: 0,
    folder: '.',
    openRooms: (http) => FightRooms.open(http, { redis: `redis://localhost:${port}` }),
  });
  const health = await fetch(new URL('health', server.addresses[0]));
  expect([health.status, await health.text()]).toEqual([200, expect.stringContaining('nobody can meet')]);
  const search = fetch(new URL('matchmake/joinOrCreate/match', server.addresses[0]), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ build: 'source', code: '' }),
  });
  const rejected = expect(search).rejects.toThrow();
  // By then the search is waiting for Redis.
  await pause(200);
  await server.close();
  await rejected;
});
