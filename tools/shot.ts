import { parseArgs } from 'node:util';
import { findUnits } from '../package/maker/units';
import { GameMode } from '../src/content/GameMode';
import { FightSetup } from '../src/fight/FightSetup';
import { applyQuery } from '../src/screens/applyQuery';
import { GameBrowser, step } from './browser';
import { makePackage } from './makePackage';

/**
 * npm run shot -- "p1=folem&p2=pimux&eve=1&seed=7" out.png --frame 120   a screenshot of the game at exactly that frame
 * npm run shot -- "screen=home" out.png --tap 30:427,240     another screen, tapped on frame 30 at x 427, y 240
 *   the first argument has the settings of an address (`applyQuery`); `eve=1`: the computer plays both sides
 *   --frame 100,110,120 writes out-100.png and so on; --size 1280x720; --touch 1 shows the buttons
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    frame: { type: 'string', default: '120' },
    size: { type: 'string', default: '854x480' },
    touch: { type: 'string', default: '0' },
    tap: { type: 'string', multiple: true, default: [] },
  },
});
const [query = '', file = 'shot.png'] = positionals;
const [width, height] = values.size.split('x').map(Number);
const frames = values.frame.split(',').map(Number);

applyQuery(new URLSearchParams(query));
const wanted = ['default', ...FightSetup.groups(GameMode.isTeamMode())];
// Only the resources that the screenshot needs are made. Screens outside a fight show the faces of all fighters.
const isFight = !/\bscreen=/.test(query);
const only = findUnits().filter(
  ({ group }) => wanted.includes(group) || (!isFight && /^ui$|^hero_seles$/.test(group)),
);
for (const fault of await makePackage({ only: only.map(({ name }) => name), complete: true }))
  console.error(fault);
const game = await GameBrowser.open();
const page = await game.play(query, { width, height, touch: values.touch === '1' });
let now = 0;
const goTo = async (frame: number) => {
  await step(page, frame - now);
  now = frame;
};
const taps = values.tap.map((tap) => tap.split(/[:,]/).map(Number));
for (const frame of frames) {
  while (taps.length > 0 && taps[0][0] <= frame) {
    const [at, x, y] = taps.shift() as number[];
    await goTo(at);
    await page.mouse.click(x, y);
  }
  await goTo(frame);
  const path = frames.length > 1 ? file.replace(/(\.\w+)$/, `-${frame}$1`) : file;
  await page.screenshot({ path });
  console.log(path);
}
await game.close();
