import { spawnSync } from 'node:child_process';
import { findChromium } from './findChromium';
import { makeAll } from './makeAll';

/** npm test: types, lint, the resource package and every test, those in a real browser included. */
const run = (...args: string[]) => spawnSync('npx', args, { stdio: 'inherit' }).status === 0;

const isClean = run('tsc', '--noEmit') && run('biome', 'check', '--error-on-warnings', '.');
const faults = await makeAll();
process.env.CHROMIUM = findChromium();
const passed = run('vitest', 'run', ...process.argv.slice(2));
if (!isClean) console.error('Types or lint have faults: they stand at the top.');
for (const fault of faults) console.error(`Fault in the resources: ${fault}`);
process.exitCode = isClean && faults.length === 0 && passed ? 0 : 1;
