import { type ChildProcess, fork } from 'node:child_process';
import { readdirSync, rmSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import type { ResourceDescription } from '../../src/engine/ResourceDescription';
import { packageFaults } from './packageFaults';
import { RESOURCES, ROOT } from './paths';
import { folderOf, isCalled, isCurrent, makeUnit, readRecord, type UnitRecord, writeIfChanged } from './unit';
import { findUnits, type Unit } from './units';
import type { Order } from './worker';

export interface Wish {
  /** Ids of fighters, assists and stages, or names of other units. Empty for all. */
  readonly only: readonly string[];
  /** If false, only the data for a fight without a screen is made. */
  readonly complete: boolean;
  readonly onProgress?: (done: number, total: number, name: string) => void;
  /** Groups that are made first. More can be added while it runs. */
  readonly urgent?: ReadonlySet<string>;
  /** Called when every unit of a group is made and described, so that the group can be loaded. */
  readonly onGroup?: (group: string) => void;
}

/** Makes every unit that has changed, and returns the faults, one line each. */
export async function makeResources(wish: Wish): Promise<string[]> {
  const { only, complete, onProgress, urgent, onGroup } = wish;
  const all = findUnits();
  const chosen = only.length === 0 ? all : all.filter(({ name }) => only.some((id) => isCalled(name, id)));
  const unknown = only.filter((id) => !all.some(({ name }) => isCalled(name, id)));
  const faults = unknown.map((id) => `nothing to make is called "${id}"`);
  const stale = chosen.filter((unit) => !isCurrent(unit, complete));
  let done = 0;
  const waiting = new Set(stale);
  const finishGroup = (group: string) => {
    if (!onGroup || [...waiting].some((unit) => unit.group === group)) return;
    describeGroups(all.filter((unit) => unit.group === group).flatMap(({ name }) => readRecord(name) ?? []));
    onGroup(group);
  };
  for (const group of new Set(all.map((unit) => unit.group))) finishGroup(group);
  await inParallel([...stale], urgent ?? new Set(), complete, (unit, error) => {
    if (error) faults.push(`${unit.name}: ${error}`);
    waiting.delete(unit);
    finishGroup(unit.group);
    onProgress?.(++done, stale.length, unit.name);
  });
  const records = all.flatMap(({ name }) => readRecord(name) ?? []);
  const described = describeGroups(records);
  if (complete && only.length === 0) sweep([...described, ...records.flatMap(({ files }) => files)]);
  faults.push(...chosen.flatMap(({ name }) => readRecord(name)?.faults ?? []));
  return only.length > 0 ? faults : [...faults, ...packageFaults(records, complete)];
}

/** Units per process when only data is made. Fewer are made faster than a process starts. */
const MIN_UNITS_PER_PROCESS = 8;

async function inParallel(
  waiting: Unit[],
  urgent: ReadonlySet<string>,
  complete: boolean,
  finished: (unit: Unit, error: string) => void,
): Promise<void> {
  const worthIt = complete ? waiting.length : Math.floor(waiting.length / MIN_UNITS_PER_PROCESS);
  const next = () => {
    const at = waiting.findIndex(({ group }) => urgent.has(group));
    return waiting.splice(Math.max(0, at), 1)[0];
  };
  const processes = Math.min(availableParallelism(), worthIt);
  const alone = async () => {
    for (let unit = next(); unit; unit = next()) {
      const error = await makeUnit(unit, complete).then(
        () => '',
        (reason: Error) => reason.message,
      );
      finished(unit, error);
    }
  };
  const helped = async () => {
    let worker: ChildProcess | null = null;
    for (let unit = next(); unit; unit = next()) {
      worker ??= fork(join(import.meta.dirname, 'worker.ts'), { execArgv: ['--import', 'tsx'] });
      const answer = await ask(worker, { name: unit.name, complete });
      // The renderer ends its process when a half-transparent shape lies far outside the drawing's box.
      if (answer === null) worker = null;
      finished(unit, answer ?? 'the renderer broke down: does something lie far outside its drawing?');
    }
    worker?.disconnect();
  };
  await (processes === 0 ? alone() : Promise.all(Array.from({ length: processes }, helped)));
}

/** Returns the error, '' if there was none, or null if the process has ended. */
function ask(worker: ChildProcess, order: Order): Promise<string | null> {
  return new Promise((resolve) => {
    const answer = (error: unknown) => {
      worker.removeAllListeners();
      resolve(typeof error === 'string' ? error : null);
    };
    worker.once('message', answer);
    worker.once('exit', () => answer(null));
    worker.send(order);
  });
}

/** Describes each group in a file, and returns the paths. The game loads the part called "preload". */
function describeGroups(records: readonly UnitRecord[]): string[] {
  const written: string[] = [];
  for (const group of new Set(records.map((record) => record.group))) {
    const resources = records.filter((record) => record.group === group).flatMap(({ entries }) => entries);
    const keys = resources.map(({ name }) => name);
    // The page also loads "loading" from the first description, for a progress bar that needs no files.
    const first = group === 'default' ? [{ name: 'loading', keys: [] }] : [];
    const description: ResourceDescription = { resources, groups: [...first, { name: 'preload', keys }] };
    const file = `${folderOf(group)}${group}.res.json`;
    writeIfChanged(join(ROOT, file), JSON.stringify(description));
    written.push(file);
  }
  return written;
}

/** Age below which a file is never deleted, since another run may just have made it. */
const MIN_DELETE_AGE_MS = 10 * 60_000;

/** Deletes files that no unit makes any more. */
function sweep(made: readonly string[]): void {
  const wanted = new Set(made.map((file) => join(ROOT, file)));
  for (const entry of readdirSync(RESOURCES, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    if (entry.isFile() && !wanted.has(path) && Date.now() - statSync(path).mtimeMs > MIN_DELETE_AGE_MS)
      rmSync(path);
  }
}
