import { playMatch, startInNode } from '../simulation/playMatch';
import { ASSISTS } from '../src/assist/index';
import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { GameCtrl } from '../src/fight/GameCtrl';
import { Random } from '../src/fight/Random';
import type { FighterMain } from '../src/fighter/FighterMain';
import { packOf } from '../src/fighter/InputPack';
import { Roster } from '../src/roster/index';
import { Watchdog } from './Watchdog';

/**
 * npm run rumble -- 1000 folem pimux --from 1: plays 1000 matches of random pairings, with random buttons on one
 * side. Prints every exception, and every fighter who gets stuck or stays in a wrong state, such as invisible (see
 * `Watchdog`). Without names, all fighters take part, and random assists help them.
 */
const [count = '100', ...rest] = process.argv.slice(2);
const split = rest.indexOf('--from');
const from = split < 0 ? 1 : Number(rest[split + 1]);
const names = split < 0 ? rest : rest.slice(0, split);
const ids = names.length > 0 ? names : Roster.ids;
const helpers = names.length > 0 ? [''] : Object.keys(ASSISTS);

/** Holds random buttons and changes them every few frames. */
class WildPlayer extends PlayerCtrl {
  private left = 0;

  constructor(private readonly random: Random) {
    super({ id: '', isLocal: true, send: null });
  }
  protected listen(): void {}
  protected unlisten(): void {}

  override render(): void {
    if (--this.left <= 0) {
      this.left = 1 + Math.floor(this.random.next() * 14);
      this.hold(packOf(() => this.random.next() < 0.18));
    }
    super.render();
  }
}

await startInNode(names.length > 0 ? [...names, 'pubu'] : []);
let faults = 0;
for (let seed = from; seed < from + Number(count); seed++) {
  const random = new Random(seed);
  const anyOf = (list: readonly string[]) => list[Math.floor(random.next() * list.length)];
  const [one, two] = [anyOf(ids), anyOf(ids)];
  const assists = [anyOf(helpers), anyOf(helpers)] as const;
  const dogs = [new Watchdog(), new Watchdog()];
  const watch = () => {
    GameCtrl.I.currentFighters().forEach((fighter, i) => {
      dogs[i].check(fighter);
    });
  };
  try {
    // Weak opponents too: a strong one often hits, which could free a stuck fighter before it is noticed.
    const level = Math.floor(random.next() * 6);
    const controller = (side: number, fighter: FighterMain) =>
      side === 1 ? new WildPlayer(random) : new FighterAICtrl(level, fighter);
    await playMatch({ sides: [[one], [two]], assists, map: 'pubu', levels: [5, 5], seed, watch, controller });
  } catch (error) {
    faults++;
    console.log(`seed ${seed}, ${one} against ${two}: ${(error as Error).stack ?? error}`);
  }
}
console.log(`${count} matches from seed ${from}, ${faults} with a fault`);
process.exitCode = faults > 0 ? 1 : 0;
