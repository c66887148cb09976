import { join } from 'node:path';
import { makeResources } from '../package/maker/make';
import { GameMode } from '../src/content/GameMode';
import { FighterAICtrl } from '../src/control/FighterAICtrl';
import { DiskFiles } from '../src/engine/DiskFiles';
import { Log } from '../src/engine/Log';
import { Resources } from '../src/engine/Resources';
import type { FightHost } from '../src/fight/FightHost';
import { FightSetup } from '../src/fight/FightSetup';
import { GameCtrl } from '../src/fight/GameCtrl';
import { GameRender } from '../src/fight/GameRender';
import { hashFight } from '../src/fight/hashFight';
import { UNSEEN } from '../src/fight/UnseenViews';
import type { FighterMain } from '../src/fighter/FighterMain';
import type { IFighterActionCtrl } from '../src/fighter/IFighterActionCtrl';
import { GameEvent } from '../src/foundation/GameEvent';
import { openFight } from '../src/startup/openFight';
import { Subcontractor } from '../src/startup/Subcontractor';
import { start } from '../src/startup/start';

/** Frames after which a match without a winner counts as failed. Draws could go on for ever. */
const MAX_MATCH_FRAMES = 30 * 60 * 30;

export interface MatchWish {
  /** One or three fighters for each side. */
  readonly sides: readonly [readonly string[], readonly string[]];
  readonly assists?: readonly [string, string];
  readonly map: string;
  readonly levels: readonly [number, number];
  readonly seed: number;
  /** Called after each frame. */
  readonly watch?: (frame: number) => void;
  /** Creates the controller of a fighter. By default this is the computer opponent. */
  readonly controller?: (side: number, fighter: FighterMain) => IFighterActionCtrl;
}

export interface MatchResult {
  readonly winner: 1 | 2;
  readonly rounds: number;
  readonly frames: number;
  readonly milliseconds: number;
  readonly hash: string;
}

let started: Promise<void> | null = null;
/** Ids whose data is already up to date. Tests open many fights, and need to check each id only once. */
const made = new Set<string>();

/**
 * Prepares the game in Node: makes the data of these fighters, assists and stages, or of all if none are given. The
 * first call also starts the game.
 */
export async function startInNode(needed: readonly string[] = []): Promise<void> {
  const only = needed.length === 0 ? [] : ['preload', 'RES', 'effect', ...needed].filter((id) => id !== '');
  if (needed.length === 0 || only.some((id) => !made.has(id))) {
    const faults = await makeResources({ only, complete: false });
    if (faults.length > 0) throw new Error(faults.join('\n'));
    for (const id of only) made.add(id);
  }
  Resources.files = new DiskFiles(join(import.meta.dirname, '..'));
  Log.quiet = true;
  started ??= start();
  await started;
}

async function prepare({ sides, assists: [assist1, assist2] = ['', ''], map }: MatchWish): Promise<void> {
  const isTeam = sides[0].length > 1;
  GameMode.currentMode = isTeam ? GameMode.TEAM_VS_CPU : GameMode.SINGLE_VS_CPU;
  const map_id = FightSetup.map_lst.indexOf(map);
  if (map_id < 0) throw new Error(`There is no stage "${map}".`);
  FightSetup.setFightData(sides[0][0], sides[1][0], assist1, assist2, map_id);
  if (isTeam) {
    const team = (ids: readonly string[]) => [ids[0], ids[1], ids[2]] as [string, string, string];
    Object.assign(FightSetup, { teamHero1: team(sides[0]), teamHero2: team(sides[1]) });
  }
  await new Subcontractor().load(FightSetup.groups(isTeam));
}

/** Plays a whole match without a page, as fast as possible. By default both sides are computer opponents. */
export async function playMatch(wish: MatchWish): Promise<MatchResult> {
  const { levels, seed, watch } = wish;
  await prepare(wish);
  let failure: unknown = null;
  let winner: 1 | 2 | null = null;
  let end = { rounds: 0, hash: '' };
  GameRender.onError = (error) => {
    failure ??= error;
  };
  const host: FightHost = {
    views: UNSEEN,
    seed,
    isEve: true,
    playerController: () => {
      throw new Error('Nobody plays here.');
    },
    computerController: wish.controller ?? ((side, fighter) => new FighterAICtrl(levels[side - 1], fighter)),
    isLocalSide: (side) => side === 1,
    clearButtons: () => {},
    lineLost: () => {},
    showResult: (sideOneWon) => {
      winner = sideOneWon ? 1 : 2;
    },
  };
  const noteEnd = () => {
    end = { rounds: GameCtrl.I.gameRunData.round - 1, hash: hashFight() };
  };
  const begin = performance.now();
  const state = openFight(host);
  GameEvent.addEventListener(GameEvent.GAME_END, noteEnd);
  let frames = 0;
  try {
    while (winner === null && failure === null && frames < MAX_MATCH_FRAMES) {
      GameRender.render();
      frames++;
      watch?.(frames);
    }
  } catch (error) {
    failure = error;
  }
  GameEvent.removeEventListener(GameEvent.GAME_END, noteEnd);
  if (winner === null) {
    state.destory();
    throw failure ?? new Error(`No winner after ${frames} frames.`);
  }
  return { winner, ...end, frames, milliseconds: performance.now() - begin };
}
