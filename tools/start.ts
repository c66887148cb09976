import { createServer } from 'vite';
import { makePackage } from './makePackage';

/** npm start: makes what the game shows and plays, serves it, and says where. */
for (const fault of await makePackage()) console.error(fault);
const server = await createServer({ server: { port: Number(process.env.PORT ?? 8080) } });
await server.listen();
const { local = [], network = [] } = server.resolvedUrls ?? {};
console.log(`The game is at ${[...local, ...network].join(' and ')}`);
