import { clipSteps } from './bench/clipSteps';
import { matchSpeed } from './bench/matchSpeed';
import { meetAndFight } from './bench/meetAndFight';
import { pageTime } from './bench/pageTime';
import { GameBrowser } from './browser';
import { makePackage } from './makePackage';
import { startInNode } from './playMatch';

/** npm run bench: the figures that matter, a line each. Measure with the machine to yourself. */
for (const fault of await makePackage()) console.error(fault);
await startInNode();
for (const line of await matchSpeed('folem', 'pimux')) console.log(line);
// Without a graphics chip pictures are computed too, and take the script's time away: none are drawn.
const game = await GameBrowser.open(['--disable-gl-drawing-for-tests']);
const page = await meetAndFight(game, 'p1=folem&p2=pimux&a1=siran&a2=vuves&seed=7');
// In the first round the browser still learns some of its code.
for (const _round of [1, 2]) console.log(await pageTime(page));
console.log(await clipSteps(page, 'folem'));
await game.close();
