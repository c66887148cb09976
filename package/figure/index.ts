import { wallpaper } from '../effects/wallpaper';
import { clipCels } from './clips';
import type { FigureOf } from './contract';
import { moveCels } from './moves';
import { portraitDrawing } from './portrait';

/** Draws whatever somebody does. */
export const figureOf: FigureOf = (look) => ({
  move: (brief) => moveCels(brief, look),
  clip: (brief) => clipCels(brief, look),
  portrait: (kind, face) => portraitDrawing(kind, look, face),
  wallpaper: () => wallpaper(look),
});
