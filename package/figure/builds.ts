import type { Build } from './rig';

const LEAN: Build = {
  legs: 1,
  trunk: 1,
  arms: 1,
  head: 1,
  shoulders: 6.4,
  waist: 4.7,
  hips: 5.2,
  arm: 2.5,
  leg: 3.5,
  hand: 2.7,
  foot: 1,
  belly: 0,
};

/** Builds that a look can use or change. */
export const BUILDS = {
  lean: LEAN,
  slight: { ...LEAN, shoulders: 5.4, waist: 4, hips: 5, arm: 2.1, leg: 3.1, hand: 2.5, foot: 0.92 },
  tall: { ...LEAN, legs: 1.08, trunk: 1.04, arms: 1.08, head: 0.94, shoulders: 6.6, waist: 4.5 },
  broad: {
    ...LEAN,
    legs: 0.97,
    shoulders: 8,
    waist: 6.2,
    hips: 6.6,
    arm: 3.3,
    leg: 4.3,
    hand: 3.2,
    foot: 1.1,
  },
  heavy: {
    ...LEAN,
    legs: 0.9,
    shoulders: 9,
    waist: 10,
    hips: 9.4,
    arm: 3.9,
    leg: 5,
    hand: 3.6,
    foot: 1,
    belly: 4.5,
  },
} as const satisfies Record<string, Build>;
