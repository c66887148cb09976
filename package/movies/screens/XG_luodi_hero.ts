import { puffs, ringOfDust } from '../../effects/dust';
import { flipbook, larger } from '../../effects/flipbook';
import type { ScreenMovie } from './ScreenMovie';

const [FRAMES, ZOOM] = [9, 6];

/** Dust round the feet of a fighter who steps on the drum in a lobby, which shows it six times as large. */
export const movie: ScreenMovie = {
  frames: FRAMES,
  labels: {},
  density: ZOOM,
  cels: flipbook(FRAMES, larger(1 / ZOOM, puffs(ringOfDust(13, FRAMES - 1, 54))), 1),
};
