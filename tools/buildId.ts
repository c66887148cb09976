import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The folders with everything that decides a fight: the rules, and the clips with their hit boxes. */
const SOURCES = ['src', 'package'];

/** Returns twelve hex digits. Two builds share them only if the same fight ends the same way in both. */
export function buildId(): string {
  const hash = createHash('sha256');
  for (const folder of SOURCES) {
    const root = join(import.meta.dirname, '..', folder);
    const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
    for (const file of files.filter((name) => /(?<!\.test)\.ts$/.test(name)).sort())
      hash.update(file.replaceAll('\\', '/')).update(readFileSync(join(root, file)));
  }
  return hash.digest('hex').slice(0, 12);
}
