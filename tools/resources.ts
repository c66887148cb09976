import { makePackage } from './makePackage';

/**
 * npm run resources                       makes all pictures and sounds that are out of date
 * npm run resources -- --data folem pubu  only the data for a fight without a screen, of one fighter and one stage
 * npm run resources -- --sheet folem      draws every pose in one picture; also "folem:砍1", "effect:XG_bs", "map_pubu"
 * npm run resources -- --sheet cast       draws all fighters side by side; "cast:folem,pimux" for some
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
