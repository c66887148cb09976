import { createServer } from 'node:net';

/** Returns whether a server could listen on this port. */
export function isPortFree(port: number): Promise<boolean> {
  return new Promise((answer) => {
    const probe = createServer()
      .once('error', () => answer(false))
      .listen(port, () => probe.close(() => answer(true)));
  });
}
