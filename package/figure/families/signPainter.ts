import { BUILDS } from '../builds';
import type { Look } from '../Look';
import { belt, skirt, vest } from '../wardrobe/clothes';
import { beard, bun, crop } from '../wardrobe/hair';
import { pins } from '../wardrobe/loads';

const SKIN = '#a87448';
const HAIR = '#2a1f20';

/** What differs between the characters of this family. */
interface Variant extends Pick<Look, 'accent' | 'glow'> {
  readonly coat: string;
  readonly trim: string;
  /** The colour that has got into his beard. */
  readonly paint: string;
  readonly onTheBack?: Look['parts'];
  readonly brush: Look['parts'][number];
}

export const signPainter = ({ coat, trim, paint, accent, glow, onTheBack = [], brush }: Variant): Look => ({
  height: 75,
  build: { ...BUILDS.tall, shoulders: 7.4, waist: 6.2, hips: 6.6, arm: 3, hand: 3.2 },
  skin: SKIN,
  eyes: '#3a2418',
  brows: '#2a1c1a',
  features: { jaw: 'long', nose: 'long', eyes: 'droopy', brow: 'thick', old: true },
  top: coat,
  sleeves: { upper: coat, lower: trim, wide: 1.7 },
  trousers: { upper: coat, lower: SKIN },
  shoes: SKIN,
  accent,
  glow,
  element: 'slashes',
  parts: [
    ...onTheBack,
    vest(coat, { trim, wide: 1.4 }),
    skirt(coat, 24, { wide: 7.4, split: true, trim }),
    belt(trim, { height: 3 }),
    beard(HAIR, { length: 9, full: true }),
    beard(paint, { length: 11 }),
    crop(HAIR, { front: -4.4, back: 4 }),
    bun(HAIR, -3, -10.4, 3.6),
    pins(['#e8402a', '#3f9ad8'], 4),
    brush,
  ],
  bearing: { stand: { lean: 14, head: -6 } },
  strikes: { 援护: ['chop', 'slam'] },
});
