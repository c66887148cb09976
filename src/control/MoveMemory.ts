import type { FighterMC } from '../fighter/FighterMC';

/** First and last tick at which a move hits, counted from the start of its label. */
interface HitTiming {
  first: number;
  last: number;
  shoots: boolean;
}

/** Ticks before a hit in which no other attack can stop it any more. */
const MIN_INTERRUPT_TICKS = 4;

/** Remembers when a fighter's moves hit. A move is known once it has been used. */
export class MoveMemory {
  private readonly timings = new Map<string, HitTiming>();

  /** Records one tick of an attack. `shoots`: it has just released a projectile or an attack animation. */
  watch(movie: FighterMC, shoots: boolean): void {
    if (!shoots && !movie.getCurrentHitArea()) return;
    const { currentFrameName: label, currentFrameCount: at } = movie;
    const timing = this.timings.get(label) ?? { first: at, last: at, shoots: false };
    timing.first = Math.min(timing.first, at);
    timing.last = Math.max(timing.last, at);
    timing.shoots ||= shoots;
    this.timings.set(label, timing);
  }

  /** Whether the last hit of the current move is over, while the move still plays. */
  isSpent({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const timing = this.timings.get(currentFrameName);
    return !!timing && currentFrameCount > timing.last;
  }

  /** Whether the current move takes so long to hit that another attack can hit first. */
  isFarOff({ currentFrameName, currentFrameCount }: FighterMC): boolean {
    const timing = this.timings.get(currentFrameName);
    return !!timing && currentFrameCount < timing.first - MIN_INTERRUPT_TICKS;
  }

  /** Ticks from the start of a move to its first hit, or undefined if the move is not known yet. */
  ticksTo(label: string): number | undefined {
    return this.timings.get(label)?.first;
  }

  shoots({ currentFrameName }: FighterMC): boolean {
    return this.timings.get(currentFrameName)?.shoots ?? false;
  }
}
