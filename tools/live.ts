import { createServer } from 'vite';
import { makePackage } from './makePackage';

/** npm run live: serves the page for development. It reloads by itself after a change. */
for (const fault of await makePackage()) console.error(fault);
const server = await createServer();
await server.listen();
server.printUrls();
