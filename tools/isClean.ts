import { spawnSync } from 'node:child_process';

/** Runs a tool of this project and returns whether it succeeded. The tool prints its own errors. */
export const npx = (...args: string[]): boolean =>
  spawnSync('npx', args, { stdio: 'inherit', shell: process.platform === 'win32' }).status === 0;

/** Returns whether types, lint and format are correct. With `write` it also fixes what it can. */
export function isClean(write = false): boolean {
  const checks = [
    npx('tsc', '--noEmit'),
    npx('biome', 'check', '--error-on-warnings', ...(write ? ['--write'] : []), '.'),
  ];
  return checks.every(Boolean);
}
