import { setPriority } from 'node:os';
import { makeUnit } from './unit';
import { findUnits } from './units';

/** Asks a worker process to make the unit called `name`. */
export interface Order {
  readonly name: string;
  readonly complete: boolean;
}

const units = new Map(findUnits().map((unit) => [unit.name, unit]));
setPriority(10);
// Ends this worker when its parent process has ended. A reply to an ended parent causes an `error` event.
for (const end of ['disconnect', 'error']) process.once(end, () => process.exit());

process.on('message', async ({ name, complete }: Order) => {
  const unit = units.get(name);
  try {
    if (unit) await makeUnit(unit, complete);
    process.send?.('');
  } catch (error) {
    process.send?.(error instanceof Error ? error.message : String(error));
  }
});
