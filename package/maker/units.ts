import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { AssistTable } from '../../src/assist/AssistTable';
import { assists as assistCast, fighters as cast } from '../../src/content/characters';
import type { FighterTable } from '../../src/fighter/script/FighterTable';
import type { Drawing } from '../art/Drawing';
import type { Figure, Look } from '../figure/contract';
import { fontSource, textModules } from '../fonts/index';
import type { ScreenMovie } from '../movies/screens/ScreenMovie';
import type { Pictures } from '../pictures/contract';
import type { Track, Voice } from '../sounds/contract';
import type { Voicing } from '../sounds/Voicing';
import type { Stage } from '../stages/Stage';
import { modulesWith, ROOT } from './paths';
import type { PackageSource, PictureSource } from './sources';

/** A part of the package that is made as a whole, and again only when one of its modules has changed. */
export interface Unit {
  readonly name: string;
  /** The resource group that contains it. */
  readonly group: string;
  readonly modules: readonly string[];
  load(): Promise<PackageSource>;
}

/** Returns all units. They are found by their files, without a list to maintain. */
export function findUnits(): Unit[] {
  return [
    // The slowest come first, so that no process works alone at the end.
    effects(),
    ...tracks(),
    hud(),
    ...fighters(),
    ...selections(),
    ...assists(),
    ...stages(),
    ...screenMovies(),
    ...pictures(),
    ...icons(),
    sounds(),
    ...fonts(),
    desktop(),
  ];
}

const own = (path: string) => join(ROOT, 'package', path);

const moduleOf = async <T>(path: string): Promise<T> => (await import(pathToFileURL(path).href)) as T;

/** Returns the table whose id is the name of its module. */
async function tableOf<T extends { id: string }>(path: string, id: string): Promise<T> {
  const table = Object.values(await moduleOf<Record<string, T>>(path)).find((value) => value.id === id);
  if (!table) throw new Error(`${path} holds no table with the id "${id}"`);
  return table;
}

const fighterTables = () => modulesWith('src/roster', /: FighterTable =/);
const assistTables = () => modulesWith('src/assist', /: AssistTable =/);

const lookPath = (id: string) => own(`looks/${id}.ts`);
const hasLook = (id: string) => existsSync(lookPath(id));
/** The modules that decide how a fighter or assist is drawn. */
const figureModules = (...ids: string[]) => [own('figure/index.ts'), ...ids.filter(hasLook).map(lookPath)];

async function person(id: string): Promise<[Figure, Voice]> {
  if (!(id in cast || id in assistCast)) throw new Error(`src/content/cast lacks "${id}": who that is`);
  if (!hasLook(id)) throw new Error(`package/looks/${id}.ts is missing: what "${id}" looks like`);
  const { look, voice } = await moduleOf<{ look: Look; voice?: Voicing }>(lookPath(id));
  if (!voice) throw new Error(`package/looks/${id}.ts has no "voice": how "${id}" sounds`);
  const [{ figureOf }, { voiceOf }] = await Promise.all([
    import('../figure/index'),
    import('../sounds/index'),
  ]);
  return [figureOf(look), voiceOf(voice)];
}

function fighters(): Unit[] {
  return fighterTables().map(({ name, path }) => ({
    name: `hero_${name}`,
    group: `hero_${name}`,
    modules: [path, own('movies/fighterSource.ts'), own('sounds/index.ts'), ...figureModules(name)],
    load: async () => {
      const { fighterSource } = await import('../movies/fighterSource');
      return fighterSource(await tableOf<FighterTable>(path, name), ...(await person(name)));
    },
  }));
}

/** Units of the selection screen. Each is loaded when the player looks at that fighter. */
function selections(): Unit[] {
  return fighterTables().map(({ name, path }) => ({
    name: `hero_${name}_sele`,
    group: `hero_${name}_sele`,
    modules: [path, own('movies/selectionSource.ts'), own('sounds/index.ts'), ...figureModules(name)],
    load: async () => {
      const { selectionSource } = await import('../movies/selectionSource');
      return selectionSource(await tableOf<FighterTable>(path, name), ...(await person(name)));
    },
  }));
}

function assists(): Unit[] {
  return assistTables().map(({ name, path }) => ({
    name: `assist_${name}`,
    group: `assist_${name}`,
    modules: [path, own('movies/assistSource.ts'), own('sounds/index.ts'), ...figureModules(name)],
    load: async () => {
      const { assistSource } = await import('../movies/assistSource');
      return assistSource(await tableOf<AssistTable>(path, name), ...(await person(name)));
    },
  }));
}

const stageModules = () => modulesWith('package/stages', /: Stage =/);

function stages(): Unit[] {
  return stageModules().map(({ name, path }) => ({
    name: `map_${name}`,
    group: `map_${name}`,
    modules: [path, own('movies/stageMovie.ts')],
    load: async () => {
      const { stageSource } = await import('../movies/stageMovie');
      return stageSource(name, (await moduleOf<{ stage: Stage }>(path)).stage);
    },
  }));
}

const effects = (): Unit => ({
  name: 'effect',
  group: 'RES',
  modules: [own('effects/index.ts'), own('movies/effectMovie.ts')],
  load: async () => {
    const { effectSource } = await import('../movies/effectMovie');
    return effectSource((await import('../effects/index')).drawEffect);
  },
});

const hud = (): Unit => ({
  name: 'fightui',
  group: 'RES',
  modules: [own('hud/index.ts'), own('movies/hudMovie.ts')],
  load: async () => {
    const { hudSource } = await import('../movies/hudMovie');
    return hudSource((await import('../hud/index')).hud);
  },
});

/** Movies of the screens around a fight. */
function screenMovies(): Unit[] {
  return modulesWith('package/movies/screens', /: ScreenMovie =/).map(({ name, path }) => ({
    // The prefix keeps it apart from a track of the same name.
    name: `film_${name}`,
    group: 'ui',
    modules: [path],
    load: async () => {
      const { screenMovie } = await import('../movies/screens/ScreenMovie');
      return { movies: [screenMovie(name, (await moduleOf<{ movie: ScreenMovie }>(path)).movie)] };
    },
  }));
}

export const pictureModules = () => modulesWith('package/pictures', /: Pictures =/);
/** The module whose pictures are needed first. They are files of their own. */
export const LOOSE_PICTURES = 'preload';

/** One shared sheet for each module of pictures, except for `LOOSE_PICTURES`. */
function pictures(): Unit[] {
  return pictureModules().map(({ name, path }) => ({
    name,
    group: { preload: 'default', RES: 'RES', hero_seles: 'hero_seles' }[name] ?? 'ui',
    // This sheet has preview pictures of the stages, so it is made again when a stage changes.
    modules: name === 'places' ? [path, ...stageModules().map((stage) => stage.path)] : [path],
    load: async () => {
      const { density, drawings } = (await moduleOf<{ pictures: Pictures }>(path)).pictures;
      if (name !== LOOSE_PICTURES)
        return { sheets: [{ name, pictures: new Map(Object.entries(drawings)), density }] };
      const files = Object.entries(drawings).map(([key, drawing]): PictureSource => {
        const photo = key.endsWith('_jpg');
        return {
          name: photo ? key.slice(0, -4) : key,
          drawing,
          density,
          type: photo ? 'jpg' : 'png',
          soft: true,
        };
      });
      return { pictures: files };
    },
  }));
}

/** Portraits for the selection. A fighter who is also an assist has one portrait for both. */
function icons(): Unit[] {
  const assists = assistTables().map(({ name }) => name);
  const sheet = (name: string, ids: readonly string[]): Unit => ({
    name,
    group: 'ui',
    modules: [own('movies/portraits.ts'), ...figureModules(...ids)],
    load: async () => {
      const { portraitOf } = await import('../movies/portraits');
      const drawn = new Map<string, Drawing>();
      for (const id of ids) {
        const [drawer] = await person(id);
        drawn.set(id, portraitOf(drawer, 'icon'));
        drawn.set(`${id}_b`, portraitOf(drawer, 'card'));
      }
      return { sheets: [{ name, pictures: drawn, density: 2 }] };
    },
  });
  const heroes = (comicType: number) =>
    fighterTables()
      .map(({ name }) => name)
      .filter((id) => hasLook(id) && !assists.includes(id) && cast[id]?.comicType === comicType);
  return [
    sheet('assist_icons', assists),
    // Two sheets, so that a new look doesn't redraw all portraits.
    sheet('hero_icons1', heroes(0)),
    sheet('hero_icons2', heroes(1)),
  ];
}

/** Tracks that are played before the groups of a fight are loaded. */
const MENU_TRACKS = ['bgmusic', 'select', 'loading'];

function tracks(): Unit[] {
  return modulesWith('package/sounds/tracks', /export const track\b/).map(({ name, path }) => ({
    name,
    group: MENU_TRACKS.includes(name) ? 'ui' : 'RES',
    modules: [path],
    load: async () => ({ sounds: [{ ...(await moduleOf<{ track: Track }>(path)).track, name }] }),
  }));
}

/** Only menus use the brush font. */
const fonts = (): Unit[] =>
  (['text', 'brush'] as const).map((name) => ({
    name: `font_${name}`,
    group: name === 'brush' ? 'ui' : 'default',
    modules: [own('fonts/index.ts'), ...textModules()],
    load: async () => ({ fonts: [fontSource(name)] }),
  }));

/** Resources that only the earlier desktop version loads. */
const desktop = (): Unit => ({
  name: 'desktop',
  group: 'desktop',
  modules: [own('movies/desktopSource.ts')],
  load: async () => (await import('../movies/desktopSource')).desktopSource(),
});

const sounds = (): Unit => ({
  name: 'sounds',
  group: 'RES',
  modules: [own('sounds/index.ts'), own('sounds/shared.ts')],
  load: async () => (await import('../sounds/shared')).sharedSounds(),
});
