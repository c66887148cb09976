import { EventEmitter, once } from 'node:events';
import { join } from 'node:path';
import { build } from 'vite';
import { findUnits } from '../package/maker/units';
import { FightRooms } from '../server/FightRooms';
import { GameServer } from '../server/GameServer';
import { buildId } from './buildId';
import { isPortFree } from './isPortFree';
import { makePackage } from './makePackage';

/*
 * npm start: builds the page, makes the resources of the first screens, serves the game and prints its address. The
 * other resources are made while the game is already served, requested ones first.
 */

/** The resource groups of the first screens. */
const FIRST_GROUPS = ['default', 'ui', 'RES', 'hero_seles'];

const port = Number(process.env.PORT ?? 8080);
// Checked first, because making the resources may take a minute.
if (!(await isPortFree(port))) {
  console.error(`Port ${port} is taken: set the environment variable PORT to another one.`);
  process.exit(1);
}

const urgent = new Set(FIRST_GROUPS);
const coming = new Set(findUnits().map(({ group }) => group));
const news = new EventEmitter().setMaxListeners(0);

async function ready(group: string): Promise<void> {
  if (!coming.has(group)) return;
  urgent.add(group);
  await once(news, group);
}

const making = makePackage({
  only: [],
  complete: true,
  urgent,
  onGroup: (group) => {
    coming.delete(group);
    news.emit(group);
  },
});
// The page and the rooms must have the same version.
const version = buildId();
const page = build({ logLevel: 'warn', define: { __BUILD__: JSON.stringify(version) } });
await Promise.all([page, ...FIRST_GROUPS.map(ready)]);

const server = await GameServer.open({
  port,
  folder: join(import.meta.dirname, '..'),
  openRooms: (http) =>
    FightRooms.open(http, {
      build: version,
      redis: process.env.REDIS_URL,
      publicAddress: process.env.PUBLIC_ADDRESS,
    }),
  // The page requests the description of a group first.
  ready: (path) => ready(/([^/]+)\.res\.json$/.exec(path)?.[1] ?? ''),
});
console.log(`The game is at ${server.addresses.join(' and ')}`);
async function end(): Promise<void> {
  await server.close();
  process.exit();
}
// A second Ctrl+C ends the process at once. SIGTERM may come several times: service managers signal all processes.
process.once('SIGINT', end).on('SIGTERM', end);
for (const fault of await making) console.error(fault);
