import type { ResourceEntry } from '../../src/engine/ResourceDescription';
import { MAX_SHEETS } from '../../src/foundation/MovieData';
import { movieData } from '../movies/movieData';
import { listSheets, type Places, type SheetJob, type Sheets } from './sheets';
import {
  type FontSource,
  formatOf,
  type MovieSource,
  type PackageSource,
  type PictureSource,
  type SheetSource,
  type SoundSource,
} from './sources';

/** The result of building one source. */
export interface Made {
  /** Content by file name, without the group's folder. */
  readonly files: Record<string, string | Buffer>;
  readonly entries: ResourceEntry[];
  /** Places of the drawings, by sheet. */
  readonly places: Record<string, Places>;
  /** Everything that the game can ask for by name: resource keys, and the symbols, labels and children of movies. */
  readonly names: string[];
}

/** The module that draws and encodes. It is only imported when needed, since its libraries load slowly. */
type Studio = typeof import('./studio');

/** Turns a source into files: all of them if `complete`, otherwise only those that a fight without a screen reads. */
export async function build(
  source: PackageSource,
  complete: boolean,
  before: Made['places'] = {},
): Promise<Made> {
  const studio = complete ? await import('./studio') : null;
  const made: Made = { files: {}, entries: [], places: {}, names: [] };
  const sheetsOf: SheetsOf = async (name, job) => {
    const sheets = studio ? await studio.drawSheets(job) : listSheets(job, before[name] ?? {});
    made.places[name] = sheets.places;
    return sheets;
  };
  for (const movie of source.movies ?? []) await addMovie(made, movie, sheetsOf);
  for (const sheet of source.sheets ?? []) await addSheet(made, sheet, sheetsOf);
  for (const picture of source.pictures ?? []) await addPicture(made, picture, studio);
  for (const sound of source.sounds ?? []) await addSound(made, sound, studio);
  for (const font of source.fonts ?? []) await addFont(made, font, studio);
  for (const [folder, sounds] of Object.entries(source.calls ?? {}))
    await addCalls(made, folder, sounds, studio);
  made.names.push(...made.entries.map(({ name }) => name));
  return made;
}

type SheetsOf = (name: string, job: SheetJob) => Promise<Sheets>;

async function addMovie(
  made: Made,
  { name, symbols, pictures, density, sheets, soft, late }: MovieSource,
  sheetsOf: SheetsOf,
) {
  const job = { pictures, density, mostSheets: sheets ?? MAX_SHEETS, ...(soft ? { soft } : {}) };
  const { frames, files } = await sheetsOf(name, job);
  made.files[`${name}.json`] = JSON.stringify(movieData(name, symbols, frames.length));
  made.entries.push({ name: `${name}_json`, type: 'json', url: `${name}.json` });
  made.names.push(...namesOf(symbols));
  frames.forEach((list, k) => {
    putSheet(made, `${name}${k}`, `${name}0${k}.webp`, list, density, files[k], late);
  });
}

async function addSheet(made: Made, { name, pictures, density }: SheetSource, sheetsOf: SheetsOf) {
  const { frames, files } = await sheetsOf(name, { pictures, density, soft: true, mostSheets: 1 });
  made.names.push(...[...pictures.keys()].map((key) => `${key}_png`));
  putSheet(made, name, `${name}.webp`, frames[0], density, files[0]);
}

function putSheet(
  made: Made,
  name: string,
  image: string,
  frames: Sheets['frames'][number],
  scale: number,
  file?: Buffer,
  late?: true,
) {
  made.files[`${name}.json`] = JSON.stringify({ frames, meta: { image, scale } });
  made.entries.push({
    name: `${name}_json`,
    type: 'sheet',
    url: `${name}.json`,
    picture: image,
    density: scale,
    ...(late && { late }),
  });
  if (file) made.files[image] = file;
}

async function addPicture(made: Made, picture: PictureSource, studio: Studio | null) {
  const { name, density, type = 'png', late } = picture;
  const { width, height } = picture.drawing;
  const url = `${name}.${formatOf(type)}`;
  made.entries.push({
    name: `${name}_${type}`,
    type: 'image',
    url,
    width,
    height,
    density,
    ...(late && { late }),
  });
  if (studio) made.files[url] = await studio.drawPicture(picture);
}

async function addSound(made: Made, sound: SoundSource, studio: Studio | null) {
  const url = `${sound.name}.mp3`;
  const entry: ResourceEntry = { name: `${sound.name}_mp3`, type: 'sound', url };
  made.entries.push(entry);
  if (!studio) return;
  const { data, seconds } = await studio.soundFile(sound);
  made.files[url] = data;
  if (sound.loops) entry.seconds = seconds;
}

async function addFont(made: Made, source: FontSource, studio: Studio | null) {
  const { name, family, font, signs, licence } = source;
  const url = `${name}.woff2`;
  made.entries.push({ name: `${name}_woff2`, type: 'font', url, family });
  if (!studio) return;
  made.files[url] = await studio.fontFile(font, signs);
  made.files[`${name}.licence.txt`] = licence;
}

async function addCalls(made: Made, folder: string, sounds: readonly SoundSource[], studio: Studio | null) {
  made.names.push(...sounds.map(({ name }) => `${name}_mp3`));
  if (!studio) return;
  for (const sound of sounds)
    made.files[`${folder}/${sound.name}.mp3`] = (await studio.soundFile(sound)).data;
}

const namesOf = (symbols: MovieSource['symbols']): string[] => [
  ...new Set(
    Object.entries(symbols).flatMap(([name, { frameLabels, layers }]) => [
      name,
      ...Object.keys(frameLabels ?? {}),
      ...layers.flat().flatMap(({ mcName }) => mcName ?? []),
    ]),
  ),
];
