import { startInNode } from '../simulation/playMatch';
import { clipSteps } from './bench/clipSteps';
import { matchSpeed } from './bench/matchSpeed';
import { meetAndFight } from './bench/meetAndFight';
import { pageTime } from './bench/pageTime';
import { GameBrowser } from './browser';
import { makePackage } from './makePackage';

/** npm run bench: prints the performance figures, one per line. Nothing else should run on the machine. */
for (const fault of await makePackage()) console.error(fault);
await startInNode();
for (const line of await matchSpeed('folem', 'pimux')) console.log(line);
// Drawing is off: without a GPU it would use the processor and distort the script times.
const game = await GameBrowser.open(['--disable-gl-drawing-for-tests']);
const page = await meetAndFight(game, 'p1=folem&p2=pimux&a1=siran&a2=vuves&seed=7');
// In the first round the browser still compiles some of the code, so a second one is measured.
for (const _round of [1, 2]) console.log(await pageTime(page));
console.log(await clipSteps(page, 'folem'));
await game.close();
