import { Assister } from '../assist/Assister';
import { ASSISTS } from '../assist/index';
import { Resources } from '../engine/Resources';
import { GameCtrl } from '../fight/GameCtrl';
import { GameData } from '../fight/GameData';
import { MapMain } from '../fight/MapMain';
import { FighterMain } from '../fighter/FighterMain';
import { FighterClip } from '../fighter/script/FighterClip';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { UI } from '../foundation/UI';
import { Roster } from '../roster/index';

const SLOTS = ['fighter1', 'fighter2', 'fighter3'] as const;
const LAST_SERIAL = 1_000_000;

/** Builds the stage, the fighters and the assists of a fight from their ids. Their resources have to be loaded. */
export class GameLoader_qor {
  private static only = 0;
  static _mapName: string | null = null;

  /** Builds one fighter, or a team in the order in which it fights. Returns the first fighter. */
  static loadFighter(side: number, ids: string | readonly string[]): FighterMain {
    const group = GameCtrl.I.gameRunData.groupOf(side);
    const selection = side === 1 ? GameData.I.p1Select : GameData.I.p2Select;
    for (const id of typeof ids === 'string' ? [ids] : ids) {
      const slot = SLOTS.find((name) => !group[name]);
      if (!slot) break;
      group[slot] = GameLoader_qor.buildFighter(id);
      selection[slot] = id;
    }
    for (const slot of SLOTS) if (!group[slot]) selection[slot] = null;
    group.currentFighter = group.fighter1;
    if (!group.currentFighter) throw new Error(`Side ${side} has no fighter.`);
    return group.currentFighter;
  }

  private static buildFighter(id: string): FighterMain {
    const table = Roster.table(id);
    const movie = `hero_${id}`;
    const clip = new FighterClip(UI.getHeroMovieJson(movie), movieOf(movie), table);
    clip.onlyId = GameLoader_qor.setOnlyId();
    return new FighterMain(clip);
  }

  static setOnlyId(): number {
    GameLoader_qor.only = (GameLoader_qor.only % LAST_SERIAL) + 1;
    return GameLoader_qor.only;
  }

  /** Builds the assist of a side. If the id is unknown, the side has none. */
  static loadAssister(side: number, assistId: string, owner: FighterMain): void {
    const table = Object.hasOwn(ASSISTS, assistId) ? ASSISTS[assistId] : null;
    if (!table) return;
    const movie = `assist_${assistId}`;
    const clip = new MivraClip(UI.getHeroMovieJson(movie), movieOf(movie), 'root', 1, movie);
    const assist = new Assister(clip, table);
    assist.setOwner(owner);
    GameCtrl.I.gameRunData.groupOf(side).fuzhu = assist;
  }

  static LoadMap(map = 'pubu'): void {
    GameLoader_qor._mapName = map;
    const movie = `map_${map}`;
    const clip = new MivraClip([`${movie}0_json`], movieOf(movie), movie);
    GameCtrl.I.gameRunData.map = new MapMain(clip, map);
  }
}

function movieOf(name: string): MovieData {
  const movie = Resources.get(`${name}_json`);
  if (!movie) throw new Error(`The movie "${name}" is not loaded.`);
  return movie as MovieData;
}
