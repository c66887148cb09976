import type { DrawEffect } from '../effects/contract';
import { EFFECTS } from '../effects/symbols';
import type { PackageSource } from '../maker/sources';
import { symbol } from './layers';
import { PictureBook, pictureLayers } from './pictures';

/** The game asks for this many sheets, whether they are needed or not. */
export const EFFECT_SHEETS = 7;

/** All effects of a fight in one movie. */
export function effectSource(draw: DrawEffect): PackageSource {
  const book = new PictureBook();
  const symbols = Object.entries(EFFECTS).map(([name, { frames, labels }]) => {
    const scene = { from: 0, to: frames, brief: { length: frames }, cels: draw(name, frames) };
    return [
      name,
      symbol(frames, pictureLayers(book, [scene]), labels ? { frameLabels: { ...labels } } : {}),
    ] as const;
  });
  return {
    movies: [
      {
        name: 'effect',
        symbols: Object.fromEntries(symbols),
        pictures: book.pictures,
        density: 1.5,
        sheets: EFFECT_SHEETS,
        soft: true,
      },
    ],
  };
}
