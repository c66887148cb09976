import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#72a4c9', '#cfe3df') },
  scenery: [hills('#8fb0a8', 250, 200), hills('#4f7f6a', 320, 130), ground('#8a8f88')],
};
