import { BUILDS } from '../figure/builds';
import type { Look } from '../figure/Look';
import { satchel } from '../figure/wardrobe/baskets';
import { vest, wraps } from '../figure/wardrobe/clothes';
import { crop, tail } from '../figure/wardrobe/hair';
import { cap } from '../figure/wardrobe/hats';
import { mallet } from '../figure/wardrobe/tools';

const PINK = '#ff4f9a';

/** The express courier: always on her toes, a swinging mailbag and hair like a swallow's tail. */
export const look: Look = {
  height: 63,
  build: { ...BUILDS.slight, leg: 3.9, foot: 1.02 },
  skin: '#a86f48',
  eyes: '#3a2620',
  brows: '#1a1218',
  features: { jaw: 'pointed', nose: 'snub', eyes: 'round', lashes: true },
  top: '#ffffff',
  sleeves: { upper: '#a86f48', lower: '#a86f48' },
  trousers: { upper: '#22202c', lower: '#5a5670' },
  shoes: '#e0303a',
  accent: PINK,
  glow: ['#ffffff', '#ff6aa8'],
  element: 'blade',
  thrown: 'parcel',
  parts: [
    tail('#1c161e', { name: 'tailA', length: 19, width: 2, fall: [-0.75, 0.5], root: [-7.4, -4] }),
    tail('#2a2230', { name: 'tailB', length: 17, width: 1.8, fall: [-0.5, 0.85], root: [-7, -3], tie: PINK }),
    vest('#fbfaf6', { trim: PINK, wide: 0.3 }),
    satchel('#b5762e', { width: 12, height: 10, strap: '#7a4a24', x: -7 }),
    ...wraps(PINK, ['near', 'far'], { from: 0.66, to: 0.84 }),
    ...wraps(PINK, ['front', 'back'], { from: 0.34, to: 0.5 }),
    crop('#1c161e', { front: -3, back: 1.4, parting: false }),
    cap(PINK, { peak: 4.4, up: true }),
    mallet('#c98a4a', { length: 5.4, head: 3, flat: true }),
  ],
  bearing: {
    stand: {
      hip: [2, -26],
      lean: 18,
      head: -14,
      near: [-2, 9],
      far: [14, 1],
      front: [8, -2],
      back: [-11, -3],
      arm: 40,
      face: 'smile',
      hands: 'fist',
    },
    guard: 'forearms',
    flinch: 'back',
    gait: 'bound',
    tempo: 1.4,
    restless: 3,
  },
  acts: { entrance: 'skid', victory: 'finish', defeat: 'winded' },
  strikes: {
    砍1: 'kick',
    砍2: 'highKick',
    砍4: ['fist', 'backFist'],
    砍5: ['kick', 'sweepKick'],
    砍技1: ['upper', 'highKick'],
    砍技2: ['fist', 'kick', 'highKick'],
    招2: ['fist', 'backFist'],
    招21: ['kick', 'highKick'],
    必杀1: ['thrust', 'kick', 'highKick'],
    必杀2: ['fist', 'backFist', 'kick'],
    必杀3: 'slam',
    上必杀: ['kick', 'fist', 'highKick'],
    跳砍: 'diveKick',
    跳砍2: 'airSpin',
  },
  thing: satchel('#b5762e', { width: 13, height: 11, strap: '#7a4a24', corners: PINK }),
  supers: {
    // One knee up, the stamp over her head: received.
    必杀: {
      form: 'stamp',
      element: 'parcel',
      pose: {
        hip: [2, -30],
        lean: -14,
        near: [-6, -19],
        far: [18, -8],
        front: [13, -17],
        back: [0, -2],
        arm: -130,
      },
    },
    上必杀: { form: 'hail', element: 'parcel' },
    超必杀: { form: 'flock', element: 'bird' },
  },
};
