import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { SheetData } from '../../src/engine/SpriteSheet';
import { EffectModel } from '../../src/fight/EffectModel';
import { Ress } from '../../src/foundation/Ress';
import { EFFECT_SOUNDS, FIGHT_UI_SOUNDS, INTERFACE_SOUNDS } from '../../src/foundation/soundCatalogue';
import { askedFor } from './askedFor';
import { ROOT } from './paths';
import { folderOf, type UnitRecord } from './unit';
import { LOOSE_PICTURES, pictureModules } from './units';

const SHARED: readonly string[] = Ress.jsons;

/** Groups that may not be loaded yet when a fight begins. */
const AROUND_FIGHTS = ['ui', 'hero_seles'];
/** Folders of `src` whose code runs during a fight. */
const FIGHT_FOLDERS = /^(control|fight|fighter|presentation)\W/;

const MB = 1024 * 1024;
/** Size limits in bytes. On phones, every second of loading loses players. */
const MAX_BYTES = { fighter: 1.75 * MB, usualFighter: 0.85 * MB, shared: 8 * MB, all: 125 * MB };

interface Package {
  readonly records: readonly UnitRecord[];
  /** Texture names of the shared sheets, each with its sheet. */
  readonly textures: readonly (readonly [name: string, sheet: string])[];
}

/** Checks that need all units together. */
const CHECKS: readonly ((all: Package) => string[])[] = [
  ({ textures }) =>
    twice(textures.map(([name]) => name)).map((name) => `"${name}" stands on two shared sheets`),
  ({ records }) =>
    twice(records.flatMap(({ entries }) => entries.map((entry) => entry.name))).map(
      (key) => `two resources are called "${key}"`,
    ),
  ({ records }) => {
    const listed = new Set(
      [...EFFECT_SOUNDS, ...FIGHT_UI_SOUNDS, ...INTERFACE_SOUNDS].map((name) => `${name}_mp3`),
    );
    const keys = records.flatMap(({ entries }) => entries.map((entry) => entry.name));
    return keys
      .filter((key) => listed.has(key))
      .map((key) => `"${key}" is loaded by its address, and a resource too`);
  },
  ({ records }) => {
    const effects = EffectModel.I.ids;
    const namesOf = (list: readonly UnitRecord[]) =>
      [...effects, ...list.flatMap(({ names }) => names)].join('\n');
    const all = namesOf(records);
    const inFights = namesOf(records.filter(({ group }) => !AROUND_FIGHTS.includes(group)));
    return askedFor()
      .filter(({ file, fits }) => !fits.test(FIGHT_FOLDERS.test(file) ? inFights : all))
      .map(({ file, name }) => `src/${file} asks for "${name}", which nobody has made`);
  },
  unusedSheets,
];

/** Finds sheets that the game never loads. Otherwise only a missing picture in the game would show it. */
function unusedSheets(): string[] {
  const opened = [...SHARED.map((name) => `${name}_json`), ...askedFor().map(({ name }) => name)];
  return pictureModules()
    .filter(({ name }) => name !== LOOSE_PICTURES && !opened.includes(`${name}_json`))
    .map(
      ({ name }) => `package/pictures/${name}.ts: "jsons" in src/foundation/Ress.ts doesn't name this sheet`,
    );
}

const WEIGHTS = ({ records }: Package): string[] => {
  const weigh = (list: readonly UnitRecord[], which = /./) =>
    list
      .flatMap(({ files }) => files)
      .filter((file) => which.test(file))
      .reduce((sum, file) => sum + statSync(join(ROOT, file)).size, 0);
  const sheets = /hero_\w+\d\.(webp|json)$/;
  const fighters = records.filter(({ group }) => /^hero_.*(?<!_seles?)$/.test(group));
  const tooHeavy = (name: string, weight: number, most: number) =>
    weight > most
      ? [`${name} weighs ${(weight / MB).toFixed(1)} MB; ${(most / MB).toFixed(1)} is the most`]
      : [];
  return [
    ...fighters.flatMap((record) => tooHeavy(record.group, weigh([record], sheets), MAX_BYTES.fighter)),
    ...tooHeavy(
      'a fighter as a rule',
      weigh(fighters, sheets) / Math.max(1, fighters.length),
      MAX_BYTES.usualFighter,
    ),
    ...tooHeavy('"RES"', weigh(records.filter(({ group }) => group === 'RES')), MAX_BYTES.shared),
    ...tooHeavy('everything', weigh(records), MAX_BYTES.all),
  ];
};

export function packageFaults(records: readonly UnitRecord[], complete: boolean): string[] {
  const sheets = records.flatMap(({ group, entries }) =>
    entries
      .filter(({ name }) => SHARED.includes(name.replace(/_json$/, '')))
      .map(({ name, url }) => ({ name, file: join(ROOT, folderOf(group), url) })),
  );
  const textures = sheets.flatMap(({ name, file }) => {
    const { frames } = JSON.parse(readFileSync(file, 'utf8')) as SheetData;
    return Object.keys(frames).map((texture) => [texture, name] as const);
  });
  const all = { records, textures };
  return [...CHECKS, ...(complete ? [WEIGHTS] : [])].flatMap((check) => check(all));
}

const twice = (names: readonly string[]): string[] => [
  ...new Set(names.filter((name, i) => names.indexOf(name) !== i)),
];
