import { sparkOf } from '../effects/hues';
import { wallpaper } from '../effects/wallpaper';
import { Album } from './Album';
import { clipCels } from './clips';
import type { FigureOf } from './contract';
import type { Look } from './Look';
import { moveCels } from './moves';
import { portraitDrawing } from './portrait';

/** Returns what draws the moves, clips and portraits of a look. */
export const figureOf: FigureOf = (look) => {
  const lookIn = (form: number) => look.becomes?.[form - 1] ?? look;
  const albums = new Map<Look, Album>();
  const albumOf = (shown: Look): Album => {
    const album = albums.get(shown) ?? new Album();
    albums.set(shown, album);
    return album;
  };
  return {
    move: (brief) => moveCels(brief, lookIn(brief.form), albumOf(lookIn(brief.form))),
    clip: (brief) => clipCels(brief, lookIn(brief.form)),
    portrait: (kind, face, form = 0) => portraitDrawing(kind, lookIn(form), face),
    wallpaper: () => wallpaper(look),
    ownMoves: Object.keys({ ...look.strikes, ...look.arts }),
    spark: sparkOf(look),
  };
};
