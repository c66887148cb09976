import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

/** The stage with three times of day and three grounds. */
export const stage: Stage = {
  density: 1,
  skies: {
    '': sky('#7fb0d0', '#e6ecd8'),
    '1': sky('#7fb0d0', '#e6ecd8'),
    '2': sky('#c0705a', '#f2cf98'),
    '3': sky('#232a4c', '#5c6488'),
  },
  scenery: [
    hills('#8fae9c', 250, 200),
    hills('#5f8a70', 320, 130),
    {
      ...ground('#a8946c'),
      variants: [ground('#a8946c'), ground('#8c7a70'), ground('#6c7484')].map((g) => g.drawing),
    },
  ],
};
