import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ResourceEntry } from '../../src/engine/ResourceDescription';
import { SubConfig } from '../../src/platform/SubConfig';
import { build, type Made } from './build';
import { contentHash } from './contentHash';
import { fingerprint, hashOf } from './fingerprint';
import { CACHE, ROOT } from './paths';
import type { Unit } from './units';
import { withLock } from './withLock';

/** What is stored about a unit, such as a fighter's movie or a stage, when it is made. */
export interface UnitRecord {
  /** Fingerprint of the unit's modules. */
  readonly made: string;
  /** Hash of the unit's content when it was last drawn in full. */
  readonly content: string;
  /** False if it has sizes and data, but not all pictures and sounds. */
  readonly complete: boolean;
  readonly group: string;
  /** Paths relative to the project's folder. */
  readonly files: readonly string[];
  readonly entries: readonly ResourceEntry[];
  /** Places of the drawings on their sheets, and all names that the game can ask for. */
  readonly places: Made['places'];
  readonly names: Made['names'];
  readonly faults: readonly string[];
}

export const folderOf = (group: string): string => SubConfig.getFileUrl(group) || 'resource/';

/** True if `id` is the name of a unit, with or without its prefix: "folem", "pubu". */
export const isCalled = (name: string, id: string): boolean =>
  ['', 'hero_', 'assist_', 'map_', 'film_'].some((kind) => name === kind + id);

const recordPath = (name: string) => join(CACHE, `${name}.json`);

/** Returns the record of a unit, or null if the record or one of the files is missing or damaged. */
export function readRecord(name: string): UnitRecord | null {
  const path = recordPath(name);
  if (!existsSync(path)) return null;
  const isThere = (file: string) => statSync(join(ROOT, file), { throwIfNoEntry: false })?.size;
  try {
    const record = JSON.parse(readFileSync(path, 'utf8')) as UnitRecord;
    return record.files.every(isThere) ? record : null;
  } catch {
    return null;
  }
}

const MAKER = join(import.meta.dirname, 'build.ts');

const stateOf = ({ modules }: Unit): string => fingerprint([...modules, MAKER]);

export function isCurrent(unit: Unit, complete: boolean): boolean {
  const record = readRecord(unit.name);
  return record !== null && (record.complete || !complete) && record.made === stateOf(unit);
}

/** Makes a unit, unless another process has made it in the meantime. */
export const makeUnit = (unit: Unit, complete: boolean): Promise<void> =>
  withLock(join(CACHE, `${unit.name}.lock`), async () => {
    if (!isCurrent(unit, complete)) await make(unit, complete);
  });

async function make(unit: Unit, complete: boolean): Promise<void> {
  const source = await unit.load();
  const before = readRecord(unit.name);
  const [made, faults] = [stateOf(unit), source.faults ?? []];
  const isDrawn = complete || before?.complete;
  const content = isDrawn ? hashOf(unit.group, contentHash(source), fingerprint([MAKER])) : '';
  if (before?.complete && before.content === content) {
    writeIfChanged(recordPath(unit.name), JSON.stringify({ ...before, made, faults }));
    return;
  }
  const { files, entries, places, names } = shareFiles(await build(source, complete, before?.places));
  const folder = folderOf(unit.group);
  const written = Object.keys(files).map((name) => folder + name);
  for (const [name, content] of Object.entries(files)) writeIfChanged(join(ROOT, folder + name), content);
  // Without new pictures, those of the earlier run stay in use.
  const kept = (before?.files ?? []).filter((file) => !written.includes(file));
  const record: UnitRecord = {
    made,
    content,
    complete,
    group: unit.group,
    files: complete ? written : [...written, ...kept],
    entries,
    places,
    names,
    faults,
  };
  writeIfChanged(recordPath(unit.name), JSON.stringify(record));
  if (complete) for (const file of kept) rmSync(join(ROOT, file), { force: true });
}

/** Stores equal pictures in one file, so that a phone keeps them in memory only once. */
function shareFiles({ files, entries, ...made }: Made): Made {
  const first = new Map<string, string>();
  const shared = entries.map((entry) => {
    const file = files[entry.url];
    if (entry.type !== 'image' || !file) return entry;
    const look = `${entry.density} ${hashOf(file)}`;
    const url = first.get(look) ?? entry.url;
    first.set(look, url);
    if (url !== entry.url) delete files[entry.url];
    return { ...entry, url };
  });
  return { files, entries: shared, ...made };
}

/** Replaces a file in one step, since other runs may write it and the game may read it at the same time. */
export function writeIfChanged(path: string, content: string | Buffer): void {
  const bytes = Buffer.from(content);
  if (existsSync(path) && readFileSync(path).equals(bytes)) return;
  mkdirSync(dirname(path), { recursive: true });
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, bytes);
  renameSync(draft, path);
}
