import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#d98f5a', '#f4d9a0') },
  scenery: [hills('#c48a62', 250, 200), hills('#9a6040', 320, 130), ground('#c09a68')],
};
