import { build, preview } from 'vite';
import { makePackage } from './makePackage';

/** npm start: makes what the game shows and plays, builds the page, serves it, and says where. */
for (const fault of await makePackage()) console.error(fault);
await build({ logLevel: 'warn' });
const server = await preview({ preview: { port: Number(process.env.PORT ?? 8080), host: true } });
const { local = [], network = [] } = server.resolvedUrls ?? {};
console.log(`The game is at ${[...local, ...network].join(' and ')}`);
