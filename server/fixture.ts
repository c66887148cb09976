export { setTimeout as pause } from 'node:timers/promises';

import { GameServer } from './GameServer';

/** Opens a server with rooms, and sets `location` as if this process were a page from it. */
export async function openServer(): Promise<GameServer> {
  const { FightRooms } = await import('./FightRooms');
  const server = await GameServer.open({ port: 0, folder: '.', openRooms: (http) => FightRooms.open(http) });
  const { origin, hostname, href } = new URL(server.addresses[0]);
  Object.assign(globalThis, { location: { origin, hostname, href } });
  return server;
}
