import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

setFlagsFromString('--expose-gc');
const collect = runInNewContext('gc') as () => void;

/** Bytes in use after everything that nobody holds has gone. */
export function freshHeap(): number {
  collect();
  return process.memoryUsage().heapUsed;
}
