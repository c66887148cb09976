import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { afterAll, expect, test } from 'vitest';
import { withLock } from './withLock';

const folder = mkdtempSync(join(tmpdir(), 'withLock-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('runs tasks one after another, even after a failure or an abandoned lock', async () => {
  const path = join(folder, 'folem');
  // No process has this id.
  writeFileSync(path, String(2 ** 30));
  const steps: string[] = [];
  const work = (name: string) => async () => {
    steps.push(`${name} begins`);
    await sleep(20);
    steps.push(`${name} ends`);
    if (name === 'first') throw new Error('out of ink');
  };
  const first = withLock(path, work('first'));
  await Promise.all([expect(first).rejects.toThrow('out of ink'), withLock(path, work('second'))]);
  const [one, two] = steps[0] === 'first begins' ? ['first', 'second'] : ['second', 'first'];
  expect(steps).toEqual([`${one} begins`, `${one} ends`, `${two} begins`, `${two} ends`]);
});
