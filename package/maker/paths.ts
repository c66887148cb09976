import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const ROOT = join(import.meta.dirname, '../..');
/** Files in this folder only save time and can be deleted. */
export const CACHE = join(ROOT, '.cache/resources');
export const RESOURCES = join(ROOT, 'resource');

/** Returns the modules of a folder, without its tests and its index. */
function modulesOf(folder: string): { name: string; path: string }[] {
  return readdirSync(join(ROOT, folder))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file !== 'index.ts')
    .sort()
    .map((file) => ({ name: file.slice(0, -3), path: join(ROOT, folder, file) }));
}

/** Returns the modules that contain the export `exported`. The others are helpers. */
export function modulesWith(folder: string, exported: RegExp): { name: string; path: string }[] {
  return modulesOf(folder).filter(({ path }) => exported.test(readFileSync(path, 'utf8')));
}
