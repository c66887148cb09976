import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#3b4468', '#8f86a8') },
  scenery: [hills('#5b6284', 250, 200), hills('#3d4562', 320, 130), ground('#7a7688')],
};
