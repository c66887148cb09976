import { clipSteps } from './bench/clipSteps';
import { matchSpeed } from './bench/matchSpeed';
import { pageTime } from './bench/pageTime';
import { startInNode } from './playMatch';

/** npm run bench: the figures that matter, a line each. Measure with the machine to yourself. */
await startInNode();
for (const line of await matchSpeed('folem', 'pimux')) console.log(line);
console.log(clipSteps('folem'));
console.log(await pageTime('folem', 'pimux'));
