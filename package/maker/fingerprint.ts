import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

interface Module {
  readonly hash: string;
  readonly imports: readonly string[];
}

const known = new Map<string, Module>();
const IMPORT =
  /(?:^|\n)\s*(?:import|export)\s(?!type\b)[^'";]*?from\s*'(\.[^']*)'|\bimport\(?\s*'(\.[^']*)'/g;

export const hashOf = (...contents: readonly (string | Uint8Array)[]): string => {
  const hash = createHash('sha1');
  for (const content of contents) hash.update(content);
  return hash.digest('hex').slice(0, 16);
};

/** Returns a hash of the modules and everything that they import. */
export function fingerprint(modules: readonly string[]): string {
  const seen = new Set<string>();
  const visit = (path: string) => {
    if (seen.has(path)) return;
    seen.add(path);
    for (const next of read(path).imports) visit(next);
  };
  for (const path of modules) visit(path);
  return hashOf(...[...seen].sort().map((path) => read(path).hash));
}

function read(path: string): Module {
  let module = known.get(path);
  if (!module) {
    const text = readFileSync(path, 'utf8');
    const imports = [...text.matchAll(IMPORT)].map(([, from, bare]) => resolve(path, from ?? bare));
    module = { hash: hashOf(text), imports };
    known.set(path, module);
  }
  return module;
}

function resolve(from: string, to: string): string {
  const path = join(dirname(from), to);
  return [`${path}.ts`, join(path, 'index.ts'), path].find((candidate) => existsSync(candidate)) ?? from;
}
