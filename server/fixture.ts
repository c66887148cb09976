export { setTimeout as pause } from 'node:timers/promises';

import { GameServer } from './GameServer';

/** A server with rooms, and this process as a page that it has sent. */
export async function openServer(): Promise<GameServer> {
  const { FightRooms } = await import('./FightRooms');
  const server = await GameServer.open({ port: 0, folder: '.', openRooms: (http) => FightRooms.open(http) });
  const { origin, hostname, href } = new URL(server.addresses[0]);
  Object.assign(globalThis, { location: { origin, hostname, href } });
  return server;
}
