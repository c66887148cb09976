import type { AssistTable } from '../../src/assist/AssistTable';
import type { Figure } from '../figure/contract';
import type { PackageSource } from '../maker/sources';
import type { Voice } from '../sounds/contract';
import { soundsOf } from '../sounds/movieSounds';
import { assistMovie } from './assistMovie';
import { assistFaults } from './faults';
import { portraitOf, wallOf } from './portraits';

/** Everything that a fight needs of one assist. */
export function assistSource(table: AssistTable, figure: Figure, voice: Voice): PackageSource {
  const movie = assistMovie(table, figure, voice);
  const { sounds, faults } = soundsOf(movie.name, movie.symbols, voice);
  return {
    movies: [movie],
    pictures: [
      wallOf(movie, figure),
      // Shown beside the health bars.
      { name: table.id, drawing: portraitOf(figure, 'icon'), density: 2 },
    ],
    sounds,
    faults: [...assistFaults(table), ...faults],
  };
}
