import { spawnSync } from 'node:child_process';

/** npm run check: types, lint and format; with --write it puts right what it can. */
const npx = (...args: string[]) => spawnSync('npx', args, { stdio: 'inherit' }).status === 0;
const write = process.argv.includes('--write') ? ['--write'] : [];
const isClean = [npx('tsc', '--noEmit'), npx('biome', 'check', '--error-on-warnings', ...write, '.')];
process.exitCode = isClean.every(Boolean) ? 0 : 1;
