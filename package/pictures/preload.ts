import { sky } from '../stages/scenery/air';
import type { Pictures } from './contract';
import { fill, plate, shape, words } from './plates';

const evening = sky({ colors: ['#1c1a3c', '#5c3c64', '#b0606c'] });

/** What is seen while the rest is still on its way. */
export const pictures: Pictures = {
  density: 1.5,
  drawings: {
    bg_jpg: { ...evening, svg: `<g transform="scale(1.335 1)">${evening.svg}</g>`, width: 1068 },
    barbg: plate(420, 22),
    barfront: fill(420, 22, '#f4d27a', 0.8),
    barpic: shape(32, 32, 'M16 0L20 12L32 16L20 20L16 32L12 20L0 16L12 12Z', '#f4d27a'),
    bartext: words('载入中', 18),
  },
};
