import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { GameCtrl } from '../src/fight/GameCtrl';
import { Random } from '../src/fight/Random';
import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';
import { PACK_KEYS } from '../src/fighter/InputPack';
import { Roster } from '../src/roster/index';
import { playMatch, startInNode } from './playMatch';

/**
 * npm run rumble -- 1000 folem pimux --from 1: so many matches of random pairings, with buttons pressed at random on
 * one side. Names every exception, and everybody who gets stuck. Without names everybody fights.
 */
const [count = '100', ...rest] = process.argv.slice(2);
const split = rest.indexOf('--from');
const from = split < 0 ? 1 : Number(rest[split + 1]);
const names = split < 0 ? rest : rest.slice(0, split);
const ids = names.length > 0 ? names : Roster.ids;

/** Frames for which nobody can be busy with himself. */
const STUCK = 10 * 30;

/** Somebody who holds some buttons for a moment, then others. */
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
      this.hold(Object.fromEntries(PACK_KEYS.map((key) => [key, this.random.next() < 0.18])));
    }
    super.render();
  }
}

/** He could walk or guard now, or is in somebody's hands. */
function isFree(fighter: FighterMain): boolean {
  const { moveLeft, isDefensing } = fighter.getCtrler().getMcCtrl().getAction();
  const isSuffering = FighterActionState.isHurting(fighter.actionState);
  return isSuffering || isDefensing || (!fighter.isInAir && moveLeft !== null);
}

const describe = (fighter: FighterMain): string => {
  const { innerClip, currentFrameName } = fighter.getMC() ?? {};
  const place = `${Math.round(fighter.x)}/${Math.round(fighter.y)}`;
  return `${fighter.clipName} in ${currentFrameName} ${innerClip?.getCurrFrame()}, state ${fighter.actionState}, at ${place}`;
};

await startInNode(names.length > 0 ? [...names, 'pubu'] : []);
let faults = 0;
for (let seed = from; seed < from + Number(count); seed++) {
  const random = new Random(seed);
  const anyone = () => ids[Math.floor(random.next() * ids.length)];
  const [one, two] = [anyone(), anyone()];
  const busy = [0, 0];
  const watch = () => {
    const { isHeld, gameRunData } = GameCtrl.I;
    if (isHeld) return;
    GameCtrl.I.currentFighters().forEach((fighter, i) => {
      busy[i] = !gameRunData.isTimeRuning || isFree(fighter) ? 0 : busy[i] + 1;
      if (busy[i] > STUCK) throw new Error(`Stuck: ${describe(fighter)}`);
    });
  };
  try {
    const controller = (side: number, fighter: FighterMain) =>
      side === 1 ? new WildPlayer(random) : new FighterAICtrl(5, fighter);
    await playMatch({ sides: [[one], [two]], map: 'pubu', levels: [5, 5], seed, watch, controller });
  } catch (error) {
    faults++;
    console.log(`seed ${seed}, ${one} against ${two}: ${(error as Error).stack ?? error}`);
  }
}
console.log(`${count} matches from seed ${from}, ${faults} with a fault`);
process.exitCode = faults > 0 ? 1 : 0;
