import { makePackage } from './makePackage';

/**
 * npm run resources                       makes what the game shows and plays, as far as it has changed
 * npm run resources -- --data folem pubu  only what a fight without a screen needs, here of one fighter and one stage
 * npm run resources -- --sheet folem      one picture with every pose; also "folem:砍1", "effect:XG_bs", "map_pubu"
 * npm run resources -- --sheet cast       everybody side by side; "cast:folem,pimux" for some
 */
const args = process.argv.slice(2);
const only = args.filter((arg) => !arg.startsWith('--'));

if (args.includes('--sheet')) {
  const { contactSheet } = await import('../package/maker/contactSheet');
  for (const wish of only) console.log(await contactSheet(wish));
  process.exit();
}

const started = Date.now();
const faults = await makePackage({ only, complete: !args.includes('--data') });
const state = faults.length === 0 ? 'Resources are ready' : `Faults in the resources: ${faults.length}`;
console.log(`${state} (${((Date.now() - started) / 1000).toFixed(1)} s).`);
for (const fault of faults) console.error(fault);
process.exitCode = faults.length > 0 ? 1 : 0;
