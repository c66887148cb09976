import { spawnSync } from 'node:child_process';

/** Runs a tool of this project, which says for itself what is wrong. */
export const npx = (...args: string[]): boolean =>
  spawnSync('npx', args, { stdio: 'inherit', shell: process.platform === 'win32' }).status === 0;

/** Whether types, lint and format are in order; asked to write, it puts right what it can. */
export function isClean(write = false): boolean {
  const checks = [
    npx('tsc', '--noEmit'),
    npx('biome', 'check', '--error-on-warnings', ...(write ? ['--write'] : []), '.'),
  ];
  return checks.every(Boolean);
}
