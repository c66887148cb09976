import { DefAssist } from '../content/DefAssist';
import { DefHero } from '../content/DefHero';
import { choosable, whereIs } from '../content/places';
import { FightSetup } from '../fight/FightSetup';
import { GameData } from '../fight/GameData';
import { Setting, SettingRow } from '../foundation/Setting';
import { Roster } from '../roster/index';

/** The choices of one side for a fight between two devices. Only side 1 chooses the stage, the time and the life. */
export interface SideSetup {
  readonly hero: string;
  readonly teamHero?: readonly string[];
  readonly assist: string;
  readonly map_id?: number;
  readonly map_sky_id?: number;
  readonly map_tz_id?: number;
  readonly time?: number;
  readonly life?: number;
}

type Check = (value: unknown) => boolean;

const isHero: Check = (id) => DefHero.data.some(({ NAME }) => NAME === id) && Roster.has(id as string);
const isAssist: Check = (id) => DefAssist.data.some(({ NAME }) => NAME === id);
const isTeam: Check = (ids) =>
  Array.isArray(ids) && ids.length === 3 && new Set(ids).size === 3 && ids.every(isHero);
const isOneOf =
  (choices: readonly unknown[]): Check =>
  (value) =>
    choices.includes(value);

const RULE_CHECKS: Readonly<Record<string, Check>> = {
  time: isOneOf(Setting.choices[SettingRow.TIME]),
  life: isOneOf(Setting.choices[SettingRow.LIFE]),
};

const isPlace = ({ map_id, map_sky_id, map_tz_id }: Record<string, unknown>): boolean =>
  choosable.map(whereIs).some((at) => [map_id, map_sky_id, map_tz_id].every((value, i) => value === at[i]));

/** Checks the choices that the opponent has sent. Returns null if the game doesn't offer them. */
export function readSetup(data: unknown, side: 1 | 2, withTeam: boolean): SideSetup | null {
  if (typeof data !== 'object' || data === null) return null;
  const checks: Record<string, Check> = { hero: isHero, assist: isAssist, ...(side === 1 && RULE_CHECKS) };
  // A team fight doesn't use `hero`, and a single fight doesn't use `teamHero`.
  if (withTeam) {
    delete checks.hero;
    checks.teamHero = isTeam;
  }
  const record = data as Record<string, unknown>;
  const isKnown = Object.entries(checks).every(([key, check]) => check(record[key]));
  return isKnown && (side === 2 || isPlace(record)) ? (data as SideSetup) : null;
}

/** Sets up the fight from the choices of both sides. */
export function applySetups(one: SideSetup, two: SideSetup, withTeam: boolean): void {
  const { map_id = 0, map_sky_id = 0, map_tz_id = 0, life = 1, time = 60 } = one;
  if (withTeam) {
    FightSetup.teamHero1 = [...(one.teamHero ?? [])] as typeof FightSetup.teamHero1;
    FightSetup.teamHero2 = [...(two.teamHero ?? [])] as typeof FightSetup.teamHero2;
  } else {
    FightSetup.hero1 = one.hero;
    FightSetup.hero2 = two.hero;
  }
  Object.assign(FightSetup, { assist1: one.assist, assist2: two.assist, map_id, map_sky_id, map_tz_id });
  GameData.I.config.fighterHP = Number(life);
  GameData.I.config.fightTime = Number(time);
  // The desktop version may have changed this setting on one device. The fights of the two devices would then differ.
  GameData.I.config.keyInputMode = 1;
}
