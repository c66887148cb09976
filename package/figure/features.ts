import type { Pt } from '../art/Ink';

/** Outlines of the chin and jaw bone, from below the mouth to the ear. */
export const JAWS = {
  fine: [
    [5.7, 8.4],
    [3.6, 8.1],
    [-0.6, 6],
    [-4.6, 3.6],
  ],
  round: [
    [5.2, 7.6],
    [2, 8],
    [-2, 6.6],
    [-5, 3.8],
  ],
  square: [
    [6.4, 8.2],
    [3, 8.9],
    [-2.4, 7.2],
    [-5, 3.6],
  ],
  long: [
    [6.2, 9.6],
    [3.6, 9.6],
    [-1, 6.6],
    [-4.8, 3.6],
  ],
  /** A chin that juts out. */
  heavy: [
    [7.9, 8.7],
    [4.4, 10.2],
    [-2.2, 8],
    [-5.2, 3.6],
  ],
  /** Hardly any chin. */
  shy: [
    [4.2, 7],
    [2, 7.2],
    [-1.4, 6],
    [-4.8, 3.6],
  ],
  /** Two chins. */
  soft: [
    [5.8, 7.4],
    [3.6, 10],
    [-2.8, 9.3],
    [-5.8, 4.2],
  ],
  pointed: [
    [6.9, 10],
    [4, 8.2],
    [-1, 5.4],
    [-4.6, 3.2],
  ],
} as const satisfies Record<string, readonly Pt[]>;

/** The tip of the nose, and where it meets the upper lip. */
export const NOSES = {
  snub: [
    [8.5, 1.3],
    [7.6, 2.6],
  ],
  straight: [
    [8.9, 2],
    [7.5, 2.9],
  ],
  long: [
    [9.9, 2.6],
    [7.6, 3.1],
  ],
  broad: [
    [9.4, 1.6],
    [7.7, 3.1],
  ],
  hooked: [
    [9.9, 0.8],
    [9.5, 3.5],
  ],
  bulb: [
    [10.3, 1.9],
    [8.8, 4],
  ],
  flat: [
    [8.1, 1.8],
    [7.8, 3],
  ],
  sharp: [
    [10.2, 1.8],
    [8.4, 3.1],
  ],
} as const satisfies Record<string, readonly Pt[]>;

export interface EyeCut {
  readonly wide: number;
  readonly tall: number;
  /** How far the outer corner hangs down, or below 0 how far it rises. */
  readonly corner: number;
  /** How far the lid opens at most. */
  readonly lid: number;
}

const EYE: EyeCut = { wide: 1, tall: 1, corner: 0, lid: 1.1 };

export const EYES = {
  wide: EYE,
  narrow: { ...EYE, lid: 0.72 },
  slits: EYE,
  round: { ...EYE, wide: 1.08, tall: 1.18 },
  small: { ...EYE, wide: 0.7, tall: 0.74 },
  cat: { ...EYE, wide: 1.08, tall: 0.88, corner: -0.95 },
  droopy: { ...EYE, tall: 0.94, corner: 0.95, lid: 0.86 },
  /** Half-closed lids. */
  heavy: { ...EYE, wide: 1.06, lid: 0.54 },
} as const satisfies Record<string, EyeCut>;

/** Thickness of a brow, and how far its middle rises. */
export const BROWS = {
  plain: [1, 0],
  thin: [0.5, 0.3],
  thick: [1.5, 0],
  arched: [0.74, 1],
  bushy: [1.75, 0.2],
} as const satisfies Record<string, readonly [thick: number, rise: number]>;

/** Features by which faces differ. */
export interface Features {
  readonly jaw?: keyof typeof JAWS;
  readonly nose?: keyof typeof NOSES;
  readonly eyes?: keyof typeof EYES;
  readonly brow?: keyof typeof BROWS;
  readonly freckles?: boolean;
  readonly lashes?: boolean;
  readonly old?: boolean;
  readonly rosy?: boolean;
  /** Colour of full lips. */
  readonly lips?: string;
  readonly stubble?: boolean;
  readonly scar?: boolean;
  readonly mole?: boolean;
  /** Sunken cheeks. */
  readonly gaunt?: boolean;
}

/** True for a face that hardly has folds. */
export const isYoung = ({ old, lashes, freckles }: Features): boolean => !old && !!(lashes || freckles);
