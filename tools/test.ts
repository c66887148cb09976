import { findChromium } from './findChromium';
import { isClean, npx } from './isClean';
import { makePackage } from './makePackage';

/** npm test: checks types and lint, makes the resource package and runs all tests, also those in a real browser. */
const clean = isClean();
const faults = await makePackage();
let missing = '';
try {
  process.env.CHROMIUM = findChromium();
} catch (error) {
  missing = (error as Error).message;
}
const withoutPage = missing ? ['--project', 'rules'] : [];
const passed = npx('vitest', 'run', ...withoutPage, ...process.argv.slice(2));
if (!clean) console.error('Types or lint have faults: see the beginning of the output.');
for (const fault of faults) console.error(`Fault in the resources: ${fault}`);
if (missing) console.error(`The tests of the page did not run. ${missing}`);
process.exitCode = clean && faults.length === 0 && passed && !missing ? 0 : 1;
