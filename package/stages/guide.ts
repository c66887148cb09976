import { ground, hills, sky } from './plain';
import type { Stage } from './Stage';

export const stage: Stage = {
  density: 1,
  skies: { '': sky('#9cc4d8', '#eef0e0') },
  scenery: [hills('#b8ccbc', 250, 200), hills('#8cac90', 320, 130), ground('#c8b898')],
};
