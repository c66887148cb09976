import { join } from 'node:path';
import { makeResources } from '../package/maker/make';
import { clipSteps } from './bench/clipSteps';
import { matchSpeed } from './bench/matchSpeed';
import { pageTime } from './bench/pageTime';
import { startInNode } from './playMatch';

/** npm run bench: the figures that matter, a line each. Measure with the machine to yourself. */
await makeResources({ only: [], complete: false });
await startInNode(join(import.meta.dirname, '..'));
for (const line of await matchSpeed('folem', 'pimux')) console.log(line);
console.log(clipSteps('folem'));
console.log(await pageTime('folem', 'pimux'));
