import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export const ROOT = join(import.meta.dirname, '../..');
/** What lies here can be thrown away: it only saves time. */
export const CACHE = join(ROOT, '.cache/resources');
export const RESOURCES = join(ROOT, 'resource');

/** The modules of a folder by their names, tests and the folder's index left out. */
function modulesOf(folder: string): { name: string; path: string }[] {
  return readdirSync(join(ROOT, folder))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file !== 'index.ts')
    .sort()
    .map((file) => ({ name: file.slice(0, -3), path: join(ROOT, folder, file) }));
}

/** Those that export what the folder is for; the others are their helpers. */
export function modulesWith(folder: string, exported: RegExp): { name: string; path: string }[] {
  return modulesOf(folder).filter(({ path }) => exported.test(readFileSync(path, 'utf8')));
}
