import { createServer } from 'node:net';

/** Whether a server could listen there. */
export function isPortFree(port: number): Promise<boolean> {
  return new Promise((answer) => {
    const probe = createServer()
      .once('error', () => answer(false))
      .listen(port, () => probe.close(() => answer(true)));
  });
}
