import { playMatch, startInNode } from '../simulation/playMatch';
import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { PlayerCtrl } from '../src/control/PlayerCtrl';
import { GameCtrl } from '../src/fight/GameCtrl';
import { Random } from '../src/fight/Random';
import { FighterActionState } from '../src/fighter/FighterActionState';
import type { FighterMain } from '../src/fighter/FighterMain';
import { packOf } from '../src/fighter/InputPack';
import { Roster } from '../src/roster/index';

/**
 * npm run rumble -- 1000 folem pimux --from 1: plays 1000 matches of random pairings, with random buttons on one
 * side. Prints every exception and every fighter who gets stuck. Without names, all fighters take part.
 */
const [count = '100', ...rest] = process.argv.slice(2);
const split = rest.indexOf('--from');
const from = split < 0 ? 1 : Number(rest[split + 1]);
const names = split < 0 ? rest : rest.slice(0, split);
const ids = names.length > 0 ? names : Roster.ids;

/** Frames after which a busy fighter counts as stuck. The longest super moves take fourteen seconds. */
const STUCK_FRAMES = 20 * 30;
/**
 * Frames after which a busy fighter counts as frozen if the clip has not moved. Some super moves carry the fighter
 * through the air on one frame for nearly as long.
 */
const FROZEN_FRAMES = 4 * 30;

/** Throws an error when a fighter is stuck or frozen. */
class Watchdog {
  private busy = 0;
  private still = 0;
  private shown = -1;

  look(fighter: FighterMain, isRoundOn: boolean): void {
    const frame = fighter.getMC()?.innerClip.getCurrFrame() ?? -1;
    const isAtRest = !isRoundOn || isFree(fighter);
    this.busy = isAtRest ? 0 : this.busy + 1;
    this.still = isAtRest || frame !== this.shown ? 0 : this.still + 1;
    this.shown = frame;
    if (this.busy > STUCK_FRAMES) throw new Error(`Busy for too long: ${describe(fighter)}`);
    if (this.still > FROZEN_FRAMES) throw new Error(`Frozen: ${describe(fighter)}`);
  }
}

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

/** True if the fighter can walk, guards, or is being hurt. */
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
  const dogs = [new Watchdog(), new Watchdog()];
  const watch = () => {
    const { isHeld, gameRunData } = GameCtrl.I;
    if (isHeld) return;
    GameCtrl.I.currentFighters().forEach((fighter, i) => {
      dogs[i].look(fighter, gameRunData.isTimeRuning);
    });
  };
  try {
    // A weak opponent, because a hit could free a fighter who is stuck.
    const level = Math.floor(random.next() * 6);
    const controller = (side: number, fighter: FighterMain) =>
      side === 1 ? new WildPlayer(random) : new FighterAICtrl(level, fighter);
    await playMatch({ sides: [[one], [two]], map: 'pubu', levels: [5, 5], seed, watch, controller });
  } catch (error) {
    faults++;
    console.log(`seed ${seed}, ${one} against ${two}: ${(error as Error).stack ?? error}`);
  }
}
console.log(`${count} matches from seed ${from}, ${faults} with a fault`);
process.exitCode = faults > 0 ? 1 : 0;
