import type { FighterMC } from '../fighter/FighterMC';

/** First and last tick at which a move hits, counted from the start of its label. */
interface Blow {
  first: number;
  last: number;
  shoots: boolean;
}

/** Ticks before a hit in which no other attack can stop it any more. */
const TOO_LATE = 4;

/** Remembers when a fighter's moves hit. A move is known once it has been used. */
export class MoveMemory {
  private readonly blows = new Map<string, Blow>();

  /** Records one tick of an attack. `shoots` is true when the attack has just released something. */
  watch(movie: FighterMC, shoots: boolean): void {
    if (!shoots && !movie.getCurrentHitArea()) return;
    const { currentFrameName: label, currentFrameCount: at } = movie;
    const blow = this.blows.get(label) ?? { first: at, last: at, shoots: false };
    blow.first = Math.min(blow.first, at);
    blow.last = Math.max(blow.last, at);
    blow.shoots ||= shoots;
    this.blows.set(label, blow);
  }

  /** Whether the last hit of the current move is over, while the move still plays. */
  isSpent({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const blow = this.blows.get(currentFrameName);
    return !!blow && currentFrameCount > blow.last;
  }

  /** Whether the current move takes so long to hit that another attack can hit first. */
  isFarOff({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const blow = this.blows.get(currentFrameName);
    return !!blow && currentFrameCount < blow.first - TOO_LATE;
  }

  /** Ticks from the start of a move to its first hit, or undefined if the move is not known yet. */
  ticksTo(label: string): number | undefined {
    return this.blows.get(label)?.first;
  }

  shoots({ currentFrameName }: FighterMC): boolean {
    return this.blows.get(currentFrameName)?.shoots ?? false;
  }
}
