import type { Face } from './Pose';

/** Heads larger than this scale are drawn in detail, by the files in `near`. */
export const CLOSE = 2;

/** How a mood changes a face. */
export interface Mien {
  /** Height of the brow beside the nose and at its outer end. */
  readonly brow: readonly [inner: number, outer: number];
  /** How far the upper lid is open, and how far the cheek pushes the lower one up. The upper one of a shut eye is 0. */
  readonly lids: readonly [upper: number, lower: number];
  /** How far the upper lid comes down beside the nose, as in anger, or below 0 at the temple, as in grief. */
  readonly slant?: number;
  /** Eyes pressed shut. */
  readonly squeezed?: boolean;
  readonly mouth: 'line' | 'smirk' | 'frown' | 'open' | 'laugh' | 'grin' | 'clenched' | 'gasp';
  /** How far the chin drops. */
  readonly jaw: number;
  /** The eye nearer to the viewer is shut. */
  readonly wink?: boolean;
}

export const MIENS: Readonly<Record<Face, Mien>> = {
  calm: { brow: [-4.3, -4], lids: [0.94, 0], mouth: 'line', jaw: 0 },
  fierce: { brow: [-2.4, -4.9], lids: [0.84, 0.2], slant: 0.5, mouth: 'clenched', jaw: 0.3 },
  shout: { brow: [-2.2, -5.7], lids: [1.1, 0], slant: 0.3, mouth: 'open', jaw: 2 },
  hurt: { brow: [-5.2, -2.2], lids: [0, 0.4], squeezed: true, mouth: 'gasp', jaw: 1.4 },
  smile: { brow: [-4.7, -4.4], lids: [0.9, 0.42], mouth: 'grin', jaw: 0.4 },
  shut: { brow: [-3.2, -3.1], lids: [0, 0], mouth: 'line', jaw: 0 },
  laugh: { brow: [-5, -4.6], lids: [0, 0.5], mouth: 'laugh', jaw: 1.9 },
  proud: { brow: [-3.4, -4.8], lids: [0.5, 0.1], mouth: 'smirk', jaw: 0 },
  sad: { brow: [-5.2, -2.8], lids: [0.66, 0], slant: -0.5, mouth: 'frown', jaw: 0 },
  wink: { brow: [-4.9, -4.6], lids: [1, 0.2], mouth: 'grin', jaw: 0.4, wink: true },
};
