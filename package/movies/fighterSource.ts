import type { FighterTable, Form } from '../../src/fighter/script/FighterTable';
import type { Figure, Portrait } from '../figure/contract';
import type { PackageSource, PictureSource } from '../maker/sources';
import type { Voice } from '../sounds/contract';
import { soundsOf } from '../sounds/movieSounds';
import { facesNamed, faultsOf, soundsNamed, unusedStrikes } from './faults';
import { fighterMovie } from './fighterMovie';
import { portraitOf, wallOf } from './portraits';

/** Everything that a fight needs of one fighter: movie, portraits and voice. */
export function fighterSource(table: FighterTable, figure: Figure, voice: Voice): PackageSource {
  const { id, faces, forms } = table;
  const movie = fighterMovie(table, figure, voice);
  const cries = forms.flatMap((form) => [...Object.values(form.voices ?? {}), ...soundsNamed(form)]);
  const { sounds, faults } = soundsOf(movie.name, movie.symbols, voice, cries);
  const portrait = (name: string, kind: Portrait, face?: number, form?: number): PictureSource => ({
    name: `${id}_${name}`,
    drawing: portraitOf(figure, kind, face, form),
    density: 2,
    ...(kind === 'cutIn' && { late: true }),
  });
  const cutIns = [...new Set(Object.values(faces))];
  const moodOf = (name: string) => Number(/\d+$/.exec(name)?.[0] ?? cutIns.indexOf(name) + 1);
  const shownIn = (form: Form) =>
    cutIns.filter((name) => facesNamed(form).some((key) => faces[key] === name));
  return {
    movies: [movie],
    sounds,
    pictures: [
      portrait('m', 'hud'),
      portrait('w', 'win'),
      wallOf(movie, figure),
      ...cutIns.map((name) => portrait(name, 'cutIn', moodOf(name))),
      // Later forms have portraits of their own.
      ...forms.flatMap((form, i) =>
        i === 0 ? [] : shownIn(form).map((name) => portrait(`${name}_${i}`, 'cutIn', moodOf(name), i)),
      ),
    ],
    faults: [...faultsOf(table), ...unusedStrikes(table, figure.ownMoves), ...faults],
  };
}
