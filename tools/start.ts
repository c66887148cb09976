import { createServer } from 'vite';
import { makeAll } from './makeAll';

/** npm start: makes what the game shows and plays, serves it, and says where. */
for (const fault of await makeAll()) console.error(fault);
const server = await createServer({ server: { port: Number(process.env.PORT ?? 8080) } });
await server.listen();
const { local = [], network = [] } = server.resolvedUrls ?? {};
console.log(`The game is at ${[...local, ...network].join(' and ')}`);
