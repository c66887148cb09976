import { sparkOf } from '../effects/hues';
import { wallpaper } from '../effects/wallpaper';
import { clipCels } from './clips';
import type { FigureOf } from './contract';
import { moveCels } from './moves';
import { portraitDrawing } from './portrait';

/** Draws whatever somebody does. */
export const figureOf: FigureOf = (look) => {
  const lookIn = (form: number) => look.becomes?.[form - 1] ?? look;
  return {
    move: (brief) => moveCels(brief, lookIn(brief.form)),
    clip: (brief) => clipCels(brief, lookIn(brief.form)),
    portrait: (kind, face, form = 0) => portraitDrawing(kind, lookIn(form), face),
    wallpaper: () => wallpaper(look),
    spark: sparkOf(look),
  };
};
