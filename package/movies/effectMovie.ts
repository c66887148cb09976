import type { DrawEffect } from '../effects/contract';
import { EFFECTS } from '../effects/symbols';
import type { Cel } from '../figure/contract';
import type { MovieSource, PackageSource } from '../maker/sources';
import { symbol } from './layers';
import { PictureBook, pictureLayers } from './pictures';

/** The number of sheets that the game loads, whether they are needed or not. */
const EFFECT_SHEETS = 7;

export const effectSource = (draw: DrawEffect): PackageSource => ({ movies: [effectMovie(draw)] });

/** Builds one movie with all effects of a fight. */
export function effectMovie(draw: DrawEffect): MovieSource {
  const book = new PictureBook();
  const symbols = Object.entries(EFFECTS).flatMap(([name, { frames, labels, color }]) => {
    const clip = (cels: readonly Cel[]) => {
      const scene = { from: 0, to: frames, brief: { length: frames }, cels };
      return symbol(frames, pictureLayers(book, [scene], color !== undefined), {
        ...(labels && { frameLabels: { ...labels } }),
        ...(color && { colors: [color] }),
      });
    };
    const cels = draw(name, frames);
    const [back, hearts] = ['back', 'light'].map((wanted) => cels.filter(({ layer }) => layer === wanted));
    const front = cels.filter((cel) => !back.includes(cel) && !hearts.includes(cel));
    // The fighters are drawn between the two clips. In each clip only the layer "body" is tinted.
    const behind = [
      ...back.map((cel) => ({ ...cel, layer: 'body' as const })),
      ...hearts.map((cel) => ({ ...cel, layer: 'front' as const })),
    ];
    return [
      [name, clip(front)] as const,
      ...(behind.length > 0 ? [[`${name}_behind`, clip(behind)] as const] : []),
    ];
  });
  return {
    name: 'effect',
    symbols: Object.fromEntries(symbols),
    pictures: book.pictures,
    density: 1.5,
    sheets: EFFECT_SHEETS,
    soft: true,
    late: true,
  };
}
