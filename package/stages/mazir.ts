import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#6f8fc0', '#e8d2b8') },
  scenery: [hills('#9db0b8', 250, 200), hills('#6f8f8a', 320, 130), ground('#b09a78')],
};
