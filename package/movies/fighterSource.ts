import type { FighterTable } from '../../src/fighter/script/FighterTable';
import type { Figure, Portrait } from '../figure/contract';
import type { PackageSource, PictureSource } from '../maker/sources';
import { voiceOf } from '../sounds/index';
import { soundsOf } from '../sounds/voiced';
import { faultsOf, soundsNamed } from './faults';
import { fighterMovie } from './fighterMovie';
import { portraitOf, wallOf } from './portraits';

/** All that a fight needs of one fighter: his movie, his faces, his voice. */
export function fighterSource(table: FighterTable, figure: Figure): PackageSource {
  const { id, faces, forms } = table;
  const voice = voiceOf(id);
  const movie = fighterMovie(table, figure, voice);
  const cries = forms.flatMap((form) => [...Object.values(form.voices ?? {}), ...soundsNamed(form)]);
  const { sounds, faults } = soundsOf(movie.name, movie.symbols, voice, cries);
  const portrait = (name: string, kind: Portrait, face?: number): PictureSource => ({
    name: `${id}_${name}`,
    drawing: portraitOf(figure, kind, face),
    density: 2,
    ...(kind === 'cutIn' && { late: true }),
  });
  const cutIns = [...new Set(Object.values(faces))];
  return {
    movies: [movie],
    sounds,
    pictures: [
      portrait('m', 'hud'),
      portrait('w', 'win'),
      wallOf(movie, figure),
      ...cutIns.map((name, i) => portrait(name, 'cutIn', Number(/\d+$/.exec(name)?.[0] ?? i + 1))),
    ],
    faults: [...faultsOf(table), ...faults],
  };
}
