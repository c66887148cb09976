import { sdkConfig } from './sdkConfig';

/** Resource groups with their folders. A name that ends in "_" stands for all groups that begin with it. */
type Entries = readonly string[];

const heros = (...ids: string[]): Entries => ids.map((id) => `heros/hero_${id}`);
const withoutFolders = (entries: Entries): Entries => entries.map((entry) => entry.replace(/.*\//, ''));

const KINDS = ['maps/map_', 'assists/assist_', 'heros/hero_'];
const STAGES6 = ['mazir', 'loti', 'satex', 'pubu', 'kurit', 'wenquan'].map((id) => `maps/map_${id}`);
const ASSISTS23 = [
  ...['siran', 'vuves', 'sotex', 'suber', 'ruvex_folax', 'ruvex_white2', 'fosox', 'fadus', 'vuvel', 'pazil'],
  ...['pefal', 'pozus', 'babal', 'farax', 'zepes', 'lepor', 'vesix', 'bemor', 'basix', 'dusis', 'duvux'],
  ...['dodes', 'lurur'],
].map((id) => `assists/assist_${id}`);
const ALL_BUT_HEROS = ['hero_seles', 'ui', 'maps/map_guide', ...STAGES6, ...ASSISTS23];

/**
 * An edition is the game as built for one app platform. It has resource groups in its main package, and others in
 * sub-packages, which the platform fetches on demand.
 */
interface Edition {
  readonly main: Entries;
  readonly subpackages: Entries;
}

const ALL_IN_MAIN: Edition = { main: ['RES', 'ui', 'hero_seles', ...KINDS], subpackages: [] };
const OM_AND_HW: Edition = {
  main: ['RES', 'ui'],
  subpackages: withoutFolders([
    'hero_seles',
    ...STAGES6,
    ...heros('zemux', 'gopas', 'dagor', 'zivex', 'bezex', 'vilax_xz', 'poban'),
  ]),
};

const EDITIONS: Readonly<Record<string, Edition>> = {
  android: ALL_IN_MAIN,
  windows: ALL_IN_MAIN,
  om: OM_AND_HW,
  hw: OM_AND_HW,
  tt: {
    main: ['RES'],
    subpackages: withoutFolders([
      'hero_seles',
      'ui',
      ...STAGES6,
      ...heros('zemux', 'gopas', 'reze', 'zivex', 'bezex', 'vilax_xz', 'poban'),
    ]),
  },
  wx: {
    main: ['RES'],
    subpackages: [
      ...ALL_BUT_HEROS,
      ...heros('siran', 'ruvex_1', 'zemux', 'zaro', 'gopas', 'dures', 'guful', 'turu', 'lizux', 'poban'),
    ],
  },
  43: {
    main: ['RES'],
    subpackages: [
      ...ALL_BUT_HEROS,
      ...heros('vilax_xz', 'zivex', 'pimux', 'zemux', 'turu', 'gopas', 'zaro', 'lizux', 'vudor', 'gopas_2'),
    ],
  },
  qq: {
    main: ['RES'],
    subpackages: [
      'hero_seles',
      'ui',
      'effect',
      ...STAGES6,
      ...heros('zivex', 'vilax_xz', 'zaro', 'gopas', 'gopas_2'),
    ],
  },
  vm: {
    main: ['RES', 'ui'],
    subpackages: [
      'hero_seles',
      ...STAGES6,
      ...heros('pimux', 'zemux', 'zaro', 'gopas', 'gopas_2', 'zivus', 'zivex', 'zivex_2', 'bezex', 'vudor'),
      ...heros('turu', 'vilax_xz', 'lizux', 'poban'),
    ],
  },
};

/** Finds the folders of this edition's resource groups. */
export class SubConfig {
  /** Returns the path of a group in the main package; empty if it isn't there. */
  static getMain(group: string): string {
    return find(EDITIONS[sdkConfig.channel]?.main, group);
  }

  /** Returns the path of a group's sub-package, which has the group's name; empty if it has none. */
  static getSubpackage(group: string): string {
    return find(EDITIONS[sdkConfig.channel]?.subpackages, group);
  }

  /** Returns the URL of a group's folder, with a slash at the end; empty for an unknown kind of group. */
  static getFileUrl(group: string): string {
    const main = SubConfig.getMain(group);
    if (main) return main === 'RES' ? 'resource/assets/' : `resource/assets/subPackage/main/${main}/`;
    const subpackage = SubConfig.getSubpackage(group);
    if (subpackage) return `${sdkConfig.channel === 'om' ? '.' : 'subpackages'}/${subpackage}/`;
    const stored = group.includes('sele') ? group : find(KINDS, group);
    return stored && `${sdkConfig.store}/fighter/${stored}/`;
  }
}

function find(entries: Entries = [], group: string): string {
  for (const entry of entries) {
    const nameAt = entry.indexOf('/') + 1;
    const name = entry.slice(nameAt);
    if (name === group || (name.endsWith('_') && group.startsWith(name)))
      return entry.slice(0, nameAt) + group;
  }
  return '';
}
