import { DefHero } from '../../src/content/DefHero';
import type { FighterTable } from '../../src/fighter/script/FighterTable';
import type { Figure } from '../figure/contract';
import type { PackageSource } from '../maker/sources';
import type { Voice } from '../sounds/contract';
import { soundsOf } from '../sounds/movieSounds';
import { moveBrief } from './briefs';
import { labelsOf, symbol } from './layers';
import { PictureBook, pictureLayers } from './pictures';

/** Pixels per stage pixel. The selection shows fighters enlarged. */
const DENSITY = 3;

/** Builds the movie of a fighter for the selection: the fighter stands, plays its entrance, and stands again. */
export function selectionSource(
  { id, forms: [form] }: FighterTable,
  figure: Figure,
  voice: Voice,
): PackageSource {
  const name = `hero_${id}_sele`;
  const [stood, shown] = DefHero.getHeroFrame(`hero_${id}`);
  const scene = (label: string, from: number, to: number, repeat: boolean) => {
    const move = form.moves.find((each) => each.label === label);
    if (!move) throw new Error(`src/roster/${id}.ts has no "${label}", which the selection shows`);
    const brief = {
      ...moveBrief(form, 0, move, move.from + to - from),
      length: to - from,
      repeat,
      isOnSpot: true,
    };
    return { from, to, brief, cels: figure.move(brief) };
  };
  // The game stops each of the two on its last frame.
  const scenes = [scene('站立', 0, stood + 1, true), scene('开场', stood + 1, shown + 1, false)];
  const book = new PictureBook();
  const labels = labelsOf(scenes.map(({ from, brief }) => ({ name: brief.label, from })));
  const symbols = {
    root: symbol(2, [[{}, { libName: 'mc', x: 0, y: 0, mcName: 'mc' }]]),
    mc: symbol(shown + 2, pictureLayers(book, scenes), {
      frameLabels: labels,
      soundObj: { [stood + 1]: [{ libName: 'snd_call2' }] },
    }),
  };
  return {
    movies: [{ name, symbols, pictures: book.pictures, density: DENSITY, sheets: 1 }],
    ...soundsOf(name, symbols, voice),
  };
}
