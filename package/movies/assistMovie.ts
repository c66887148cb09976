import type { AssistTable } from '../../src/assist/AssistTable';
import type { Figure } from '../figure/contract';
import type { MovieSource } from '../maker/sources';
import type { Voice } from '../sounds/contract';
import { soundsAt } from '../sounds/movieSounds';
import { assistBrief } from './briefs';
import { labelsOf, stack, symbol } from './layers';
import { addClips, type ClipContext, placePart } from './looseClips';
import { PictureBook, pictureLayers } from './pictures';

/** Pixels per stage pixel. Most pictures belong to a super move that is stretched over half the screen. */
const DENSITY = 3.5;

/** Builds the movie of an assist from its table. The first frame is empty: the assist waits there. */
export function assistMovie(table: AssistTable, figure: Figure, voice: Voice): MovieSource {
  const { id, hits, length, frames, parts, clips = {} } = table;
  const context: ClipContext = { figure, voice, book: new PictureBook(), symbols: {}, index: 0, hits, clips };
  const brief = assistBrief(table);
  const scene = { from: 1, to: length, brief, cels: figure.move(brief) };
  const setting = { label: brief.label, frames };
  const labels = Object.entries(table.labels ?? {}).map(([name, from]) => ({ name, from }));
  context.symbols.root = symbol(
    length,
    [...pictureLayers(context.book, [scene], true), ...stack(parts.map((part) => placePart(setting, part)))],
    {
      ...(labels.length > 0 ? { frameLabels: labelsOf(labels.sort((a, b) => a.from - b.from)) } : {}),
      ...soundsAt(voice, [scene]),
      colors: [figure.spark],
    },
  );
  addClips(context, parts);
  return {
    name: `assist_${id}`,
    symbols: context.symbols,
    pictures: context.book.pictures,
    density: DENSITY,
  };
}
