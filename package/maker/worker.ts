import { setPriority } from 'node:os';
import { makeUnit } from './unit';
import { findUnits } from './units';

/** One of several processes that make units, each asked for by name. */
export interface Order {
  readonly name: string;
  readonly complete: boolean;
}

const units = new Map(findUnits().map((unit) => [unit.name, unit]));
setPriority(10);
// Whoever has asked is gone, and with him the need for it. An answer that is on its way by then ends as an error.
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
