import type { Pictures } from './contract';
import { friendRibbon, gong, orderRibbons, pointer, sign, theatre } from './theatre';

/** Pictures of the screen before a fight, while the fight loads. */
export const pictures: Pictures = {
  density: 2,
  drawings: {
    versus_stall: theatre(),
    gameLoadTitle: sign,
    gameLoadIcon1: gong,
    assist: friendRibbon,
    '1st': orderRibbons[0],
    '2nd': orderRibbons[1],
    '3rd': orderRibbons[2],
    arrow_hero1: pointer(1),
    arrow_hero2: pointer(2),
  },
};
