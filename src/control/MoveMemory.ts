import type { FighterMC } from '../fighter/FighterMC';

/** When a move strikes, in ticks since its label began. */
interface Blow {
  first: number;
  last: number;
  shoots: boolean;
}

/** Whoever strikes within so many ticks is too late to be stopped. */
const TOO_LATE = 4;

/** What a watchful opponent has seen of the other's moves: he knows a blow once it has been struck at him. */
export class MoveMemory {
  private readonly blows = new Map<string, Blow>();

  /** Takes in one tick of an attack. `shoots` when something has just left it. */
  watch(movie: FighterMC, shoots: boolean): void {
    if (!shoots && !movie.getCurrentHitArea()) return;
    const { currentFrameName: label, currentFrameCount: at } = movie;
    const blow = this.blows.get(label) ?? { first: at, last: at, shoots: false };
    blow.first = Math.min(blow.first, at);
    blow.last = Math.max(blow.last, at);
    blow.shoots ||= shoots;
    this.blows.set(label, blow);
  }

  /** The blow is over, and its owner still stands in it. */
  isSpent({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const blow = this.blows.get(currentFrameName);
    return !!blow && currentFrameCount > blow.last;
  }

  /** The blow takes so long to come that another one gets there first. */
  isFarOff({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const blow = this.blows.get(currentFrameName);
    return !!blow && currentFrameCount < blow.first - TOO_LATE;
  }

  /** Ticks until a move strikes that has been seen. */
  ticksTo(label: string): number | undefined {
    return this.blows.get(label)?.first;
  }

  shoots({ currentFrameName }: FighterMC): boolean {
    return this.blows.get(currentFrameName)?.shoots ?? false;
  }
}
