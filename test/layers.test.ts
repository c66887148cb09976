import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize, relative, sep } from 'node:path';
import { expect, test } from 'vitest';

const SRC = join(import.meta.dirname, '../src');
const RELATIVE_IMPORT = /(?:from|import|import\()\s*'(\.[^']+)'/g;

/** The folders of `src` in the order of the README's table. */
const folders = [...readFileSync(join(SRC, '../README.md'), 'utf8').matchAll(/^\| `src\/(\w+)`/gm)].map(
  (row) => row[1],
);

const folderOf = (file: string) => relative(SRC, file).split(sep)[0];

test('a folder of src imports only from those that the README lists above it', () => {
  const files = (readdirSync(SRC, { recursive: true }) as string[]).filter((file) => file.endsWith('.ts'));
  const upward = files
    .filter((file) => file.includes(sep) && !file.endsWith('.test.ts') && !file.endsWith('fixture.ts'))
    .flatMap((file) => {
      const from = join(SRC, file);
      return [...readFileSync(from, 'utf8').matchAll(RELATIVE_IMPORT)]
        .map((found) => normalize(join(dirname(from), found[1])))
        .filter(
          (to) =>
            folders.indexOf(folderOf(to)) > folders.indexOf(folderOf(from)) ||
            !folders.includes(folderOf(to)),
        )
        .map((to) => `${file} -> ${relative(SRC, to)}`);
    });
  expect(folders.length).toBeGreaterThan(10);
  expect(upward).toEqual([]);
});
