import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { pose } from '../figure/poses';
import { belt, vest, wraps } from '../figure/wardrobe/clothes';
import { crop } from '../figure/wardrobe/hair';
import { bellOnBack, cottonWool, ram } from '../figure/wardrobe/trades/bellRinger';

const VERDIGRIS = '#3fa58a';
const SKIN = '#8a5636';
const ROPE = '#d9bd84';

/** The bell ringer: ten thousand steps in her legs, the bell on her back, and only one stroke to give. */
export const look: Look = {
  height: 78,
  build: { ...BUILDS.tall, legs: 1.14, shoulders: 8.2, waist: 4.8, arm: 2.9, leg: 3.5, hand: 3 },
  skin: SKIN,
  eyes: '#3a2a1c',
  brows: '#f4f2ea',
  features: { jaw: 'square', nose: 'straight', eyes: 'narrow', brow: 'thick' },
  top: VERDIGRIS,
  sleeves: { upper: SKIN, lower: SKIN },
  trousers: { upper: '#2c5f58', lower: '#2c5f58', wide: 1.35 },
  shoes: SKIN,
  accent: VERDIGRIS,
  glow: ['#fff0c4', VERDIGRIS],
  element: 'ring',
  parts: [
    bellOnBack(VERDIGRIS),
    vest('#3a9680', { wide: 1 }),
    ...wraps(ROPE, ['near', 'far'], { from: 0.5 }),
    belt(ROPE, { height: 4 }),
    crop('#f4f2ea', { front: -4, back: 1.4, parting: false }),
    cottonWool(),
    ram('#8c4f2c', ROPE),
  ],
  bearing: { guard: 'bar', flinch: 'stand', gait: 'stride', tempo: 0.75 },
  portrait: { pose: { lean: 0, head: 2, face: 'calm' }, near: 0.74, low: 0.02 },
  acts: {
    // She listens until the last ring has died away.
    victory: [
      pose([0, -30], -6, 8, [-14, 12], [14, -6], [9, 0], [-8, 0], 100, 'calm', { hands: 'open' }),
      pose([0, -31], 0, 14, [-12, 14], [9, -13], [8, 0], [-7, 0], 90, 'shut', { hands: 'open' }),
    ],
    defeat: 'winded',
  },
  strikes: {
    砍1: 'thrust',
    砍2: 'across',
    砍4: 'rising',
    砍技1: 'thrust',
    砍技2: ['across', 'slam'],
    跳砍: 'dive',
  },
  supers: {
    // The ram over her shoulder, and one long breath.
    必杀: {
      form: 'bell',
      pose: {
        hip: [-5, -26],
        lean: -20,
        head: 8,
        near: [-13, -9],
        far: [-4, -13],
        front: [16, 0],
        back: [-13, 0],
        arm: -14,
        face: 'calm',
      },
    },
    上必杀: { form: 'steps' },
    超必杀: { form: 'toll' },
  },
  thing: bellOnBack(VERDIGRIS, 34),
};
