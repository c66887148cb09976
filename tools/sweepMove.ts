import { delayed, LATE_FRAMES, type Press, THROWS } from '../simulation/presses';
import type { Outcome, Sparring } from '../simulation/Sparring';

/** Distances between the fighters, in pixels. */
export const DISTANCES = Array.from({ length: 28 }, (_, i) => 30 + i * 10);
export const SIDES = ['', 'at the wall '] as const;
/** A move that causes less than this share of its full damage has broken off. */
export const WHOLE_SHARE = 0.6;
/**
 * An opponent has guarded in time if the move deals less than this share of the damage that it deals to one who stands
 * still.
 */
const CAUGHT_SHARE = 0.75;

/** A move with the moves that lead to it, and the buttons for all of them. */
export interface MoveChain {
  readonly steps: readonly string[];
  readonly presses: readonly Press[];
}

/** Results of a move against an opponent who stands still (`calm`) and one who guards as soon as possible (`wary`). */
export interface Trial {
  readonly apart: number;
  readonly side: (typeof SIDES)[number];
  readonly isSlow: boolean;
  readonly calm: Outcome;
  readonly wary: Outcome;
}

/** Tries a move from every distance, in the open and at the wall. */
export function tryOut({ steps, presses }: MoveChain, sparring: Sparring): Trial[] {
  const isThrow = steps[0] in THROWS;
  // The first move may need two presses: a jump, then the attack. Only the presses of later moves can be late.
  const firstMove = presses.length - steps.length;
  const slowly = presses.map((press, i) => (i > firstMove ? delayed(press, LATE_FRAMES) : press));
  const trials: Trial[] = [];
  for (const isSlow of steps.length > 1 ? [false, true] : [false]) {
    for (const side of SIDES) {
      for (const apart of isThrow ? DISTANCES.slice(0, 1) : DISTANCES) {
        const place = { apart, wall: side ? ('right' as const) : undefined };
        const pressed = isSlow ? slowly : presses;
        const calm = sparring.try(place, pressed);
        if (steps.length > 1 && !calm.played.has(steps[steps.length - 1])) continue;
        const wary = sparring.try(place, pressed, isThrow ? 'is guarding' : 'guards');
        trials.push({ apart, side, isSlow, calm, wary });
      }
    }
  }
  return trials;
}

export const strongest = (trials: readonly Trial[]) =>
  trials.reduce((a, b) => (b.calm.damage > a.calm.damage ? b : a)).calm;

const first = ({ landed }: Outcome) => [...landed][0];

/** Returns the faults of a move, with the distances at which they occur. */
export function judge(trials: readonly Trial[]): string[] {
  // Only trials count in which all earlier moves have hit and the opponent was still standing.
  const before = Math.max(...trials.map(({ calm }) => calm.before));
  const due = trials.filter(({ calm }) => calm.before === before && !calm.tooLate);
  if (due.length === 0) return [];
  const best = strongest(due).damage > 0 ? strongest(due) : strongest(trials);
  const reach = Math.max(...due.map(({ apart, side, calm }) => (side || calm.landed.size === 0 ? 0 : apart)));

  const faultOf = ({ apart, calm, wary }: Trial): string => {
    if (!calm.ends) return 'never ends';
    if (wary.hasGap && wary.damage < CAUGHT_SHARE * calm.damage) return 'lets the opponent guard';
    const isOpening = calm.opening >= 0 && calm.opening <= best.opening + 3 && first(calm) === first(best);
    if ((before > 0 || isOpening) && calm.damage < WHOLE_SHARE * best.damage) return 'breaks off';
    if (calm.landed.size > 0 || best.damage === 0 || apart <= 60) return '';
    return apart < reach ? 'misses' : calm.reaches ? 'passes the opponent' : '';
  };
  const found = due.map((trial) => ({ ...trial, fault: faultOf(trial) }));
  return [...new Set(found.map(({ fault }) => fault))].filter(Boolean).flatMap((fault) => {
    // A fault at a single distance doesn't count: that is only the edge of the reach. Throws are tried at one distance,
    // so there it does. "passes the opponent" needs more distances, because a fighter may slide up to the opponent at
    // the end of a move.
    const few = trials.length <= 2 ? 0 : fault === 'passes the opponent' ? 5 : 1;
    for (const isSlow of [false, true]) {
      const alike = found.filter((one) => one.fault === fault && one.isSlow === isSlow);
      const where = SIDES.flatMap((side) => {
        const here = alike.filter((one) => one.side === side);
        return here.length > few ? [`${side}from ${spans(here)} px`] : [];
      }).join(', ');
      if (where) return [`${fault}${isSlow ? ` when pressed ${LATE_FRAMES} frames late` : ''} ${where}`];
    }
    return [];
  });
}

/** Joins neighbouring distances: 30, 40, 50 and 70 become "30-50, 70". */
function spans(trials: readonly Trial[]): string {
  const found: number[][] = [];
  for (const { apart } of trials) {
    if (apart - 10 === found.at(-1)?.at(-1)) found.at(-1)?.push(apart);
    else found.push([apart]);
  }
  return found.map((span) => (span.length > 1 ? `${span[0]}-${span.at(-1)}` : span[0])).join(', ');
}
