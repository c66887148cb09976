import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { SheetData } from '../../src/engine/SpriteSheet';
import { EFFECT_SOUNDS, FIGHT_UI_SOUNDS, INTERFACE_SOUNDS } from '../../src/foundation/soundCatalogue';
import { ROOT } from './paths';
import { folderOf, type UnitRecord } from './unit';

const SHARED = ['RES', 'effect_body', 'ui', 'pve', 'hero_icons1', 'hero_icons2', 'assist_icons'];

/** What screens and fights ask for by name, and the group in which it must have arrived by then. */
const NEEDED: Readonly<Record<string, string>> = {
  default: 'bg_jpg barbg_png barpic_png bartext_png barfront_png',
  RES: `RES_json effect_json effect0_json fightui_json fightui0_json score_num_json assist_icons_json
    music_mazir_mp3 winloop_mp3 continue_mp3 snd_hit11_mp3
    white background blackTop mask_bg tipbg arrow line back returnTxt pauseBtn
    control_attack control_jump control_skill control_dash control_spskill control_special control_wankai
    control_arrow1 control_arrow2 player_pos_p1 player_pos_p2 facebg icon_top icon_top2 qibg fightui01 smask
    round1num round2num round3num round4num round5num pause0 pause1 pause2 pauseTxt0 pauseTxt1 pauseTxt2 movelist`,
  ui: 'ui_json bgmusic_mp3 select_mp3 loading_mp3',
  hero_seles: 'hero_seles_json',
};

const MB = 1024 * 1024;
/** On a phone every second of loading loses players. */
const HEAVIEST = { fighter: 1.5 * MB, usualFighter: 0.7 * MB, shared: 8 * MB, all: 100 * MB };

interface Package {
  readonly records: readonly UnitRecord[];
  /** Names on the shared sheets, with the sheet that holds them. */
  readonly textures: readonly (readonly [name: string, sheet: string])[];
}

/** Faults that only show when everything is looked at together. */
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
  ({ records, textures }) =>
    Object.entries(NEEDED).flatMap(([group, names]) => {
      const keys = records.filter((record) => record.group === group).flatMap(({ entries }) => entries);
      const there = new Set([...keys.map((entry) => entry.name), ...textures.map(([name]) => name)]);
      return names.split(/\s+/).flatMap((name) => (there.has(name) ? [] : [`"${group}" lacks "${name}"`]));
    }),
];

const WEIGHTS = ({ records }: Package): string[] => {
  const weigh = (list: readonly UnitRecord[], which = /./) =>
    list
      .flatMap(({ files }) => files)
      .filter((file) => which.test(file))
      .reduce((sum, file) => sum + statSync(join(ROOT, file)).size, 0);
  const sheets = /hero_\w+\d\.(webp|json)$/;
  const fighters = records.filter(({ group }) => group.startsWith('hero_') && group !== 'hero_seles');
  const tooHeavy = (name: string, weight: number, most: number) =>
    weight > most
      ? [`${name} weighs ${(weight / MB).toFixed(1)} MB; ${(most / MB).toFixed(1)} is the most`]
      : [];
  return [
    ...fighters.flatMap((record) => tooHeavy(record.group, weigh([record], sheets), HEAVIEST.fighter)),
    ...tooHeavy(
      'a fighter as a rule',
      weigh(fighters, sheets) / Math.max(1, fighters.length),
      HEAVIEST.usualFighter,
    ),
    ...tooHeavy('"RES"', weigh(records.filter(({ group }) => group === 'RES')), HEAVIEST.shared),
    ...tooHeavy('everything', weigh(records), HEAVIEST.all),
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
