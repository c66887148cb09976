import { createServer } from 'vite';
import { makePackage } from './makePackage';

/** npm run live: the page while it is being written. It reloads by itself. */
for (const fault of await makePackage()) console.error(fault);
const server = await createServer();
await server.listen();
server.printUrls();
