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
// The parent process has ended, and its order is no longer needed. A reply sent at that moment causes an error.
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
