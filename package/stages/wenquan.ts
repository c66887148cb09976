import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#88a8c0', '#e9d6d0') },
  scenery: [hills('#a8b6b0', 250, 200), hills('#7a9484', 320, 130), ground('#a89886')],
};
