import { ASSISTS } from '../assist/index';
import { GameMode } from '../content/GameMode';
import { clamp } from '../engine/clamp';
import { FightSetup } from '../fight/FightSetup';
import { Setting } from '../foundation/Setting';
import { Roster } from '../roster/index';
import { GameScene } from './GameScene';

/**
 * Applies the settings in an address, such as "?p1=folem&p2=pimux&map=pubu&level=3&seed=7", and returns what to open.
 *
 * - `p1`, `p2`: the fighters; teams of three are separated by commas
 * - `a1`, `a2`: the assists
 * - `map`, `sky`, `ground`: the stage
 * - `mode`, `level`, `life`, `time`: game mode, computer level, health and time limit
 * - `seed`: the random seed
 * - `eve=1`: the computer plays both sides
 * - `touch=1`, `touch=0`: buttons on the screen, or keys
 * - `hand=1`: tests step the frames themselves
 * - `screen`: a screen, such as "settings"; without it, an address that describes no fight opens the menu
 * - `foo=<id>@<id>`: an invitation, which leads everybody who opens it to the same room
 *
 * Unknown fighters, assists and stages are replaced.
 */
export function applyQuery(query: URLSearchParams): { byHand: boolean; screen: string; invitation: string } {
  const number = (name: string, other: number) => {
    const value = Number(query.get(name) ?? other);
    return Number.isFinite(value) ? value : other;
  };
  const level = (usual: number, highest: number) => Math.round(clamp(number('level', usual), 0, highest));
  const team = (name: string, other: string) => {
    const known = (query.get(name) ?? '').split(',').filter(Roster.has);
    return known.length > 0 ? known : [other];
  };
  const assist = (name: string, other: string) => {
    const id = query.get(name) ?? other;
    return id === '' || Object.hasOwn(ASSISTS, id) ? id : other;
  };
  const [team1, team2] = [team('p1', FightSetup.hero1), team('p2', FightSetup.hero2)];
  const map = FightSetup.map_lst.indexOf(query.get('map') ?? 'pubu');
  FightSetup.setFightData(
    team1[0],
    team2[0],
    assist('a1', FightSetup.assist1),
    assist('a2', FightSetup.assist2),
    Math.max(0, map),
    number('sky', 0),
    number('ground', 0),
  );
  FightSetup.teamHero1 = fullTeam(team1, FightSetup.teamHero1);
  FightSetup.teamHero2 = fullTeam(team2, FightSetup.teamHero2);
  GameMode.currentMode = number('mode', team1.length > 1 ? GameMode.TEAM_VS_CPU : GameMode.SINGLE_VS_CPU);
  Setting._comLevel = level(Setting._comLevel, 5);
  Setting._life = number('life', Setting._life);
  Setting._time = number('time', Setting._time);
  if (query.has('seed')) GameScene.nextSeed = () => number('seed', 0);
  GameScene.isEve = query.get('eve') === '1';
  if (query.has('level')) GameScene.eveLevel = level(GameScene.eveLevel, 10);
  GameScene._isMobile = query.has('touch')
    ? query.get('touch') === '1'
    : (globalThis.matchMedia?.('(pointer: coarse)').matches ?? false);
  const byHand = query.get('hand') === '1';
  const namesFight = byHand || ['p1', 'p2', 'map', 'mode', 'eve'].some((name) => query.has(name));
  const screen = query.get('screen') ?? (namesFight ? 'fight' : 'menu');
  return { byHand, screen, invitation: query.get('foo') ?? '' };
}

/** Fills a team up to three: first the fighters named in the address, then the usual ones. */
function fullTeam(named: readonly string[], usual: readonly string[]): [string, string, string] {
  const others = usual.filter((id) => !named.includes(id));
  const [one, two, three] = [...named, ...others];
  return [one, two, three];
}
