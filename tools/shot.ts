import { parseArgs } from 'node:util';
import { findUnits } from '../package/maker/units';
import { GameMode } from '../src/content/GameMode';
import { FightSetup } from '../src/fight/FightSetup';
import { readQuery } from '../src/screens/readQuery';
import { GameBrowser, step } from './browser';
import { makePackage } from './makePackage';

/**
 * npm run shot -- "p1=folem&p2=pimux&eve=1&seed=7" out.png --frame 120   the running game at exactly that frame
 *   --frame 100,110,120 writes out-100.png and so on; --size 1280x720; --touch 1 shows the buttons
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    frame: { type: 'string', default: '120' },
    size: { type: 'string', default: '854x480' },
    touch: { type: 'string', default: '0' },
  },
});
const [query = '', file = 'shot.png'] = positionals;
const [width, height] = values.size.split('x').map(Number);
const frames = values.frame.split(',').map(Number);

readQuery(new URLSearchParams(query));
const wanted = FightSetup.groups(GameMode.isTeamMode());
// Who isn't in the picture needn't be drawn for it.
const isPerson = /^(hero|assist|map)_(?!icons)/;
const only = findUnits().filter(({ name }) => !isPerson.test(name) || wanted.includes(name));
for (const fault of await makePackage({ only: only.map(({ name }) => name), complete: true }))
  console.error(fault);
const game = await GameBrowser.open();
const page = await game.play(query, { width, height, touch: values.touch === '1' });
let now = 0;
for (const frame of frames) {
  await step(page, frame - now);
  now = frame;
  const path = frames.length > 1 ? file.replace(/(\.\w+)$/, `-${frame}$1`) : file;
  await page.screenshot({ path });
  console.log(path);
}
await game.close();
