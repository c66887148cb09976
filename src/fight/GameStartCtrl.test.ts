import { afterEach, describe, expect, test } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { GameMode } from '../content/GameMode';
import { FighterActionState as State } from '../fighter/FighterActionState';
import type { FightUI } from './FightUI';
import { knockOut, setTeams } from './fixture';
import type { GameCamera } from './GameCamera';
import { GameCtrl } from './GameCtrl';
import { GameStartCtrl } from './GameStartCtrl';

let arena: Arena;
afterEach(() => arena.close());

const match = () => GameCtrl.I.gameRunData;
const ui = () => GameCtrl.I.ui as FightUI;
const banner = () => ui()._startKOmc;
const inControl = () => [arena.one, arena.two].map((fighter) => fighter.owerKeyBoardMode?.enabled());
/** Runs the fight until `holds` returns true, and returns the number of frames. */
const wait = (holds: () => boolean) => arena.until(holds, 900);

const { TEAM_ACRADE, TEAM_VS_PEOPLE, TEAM_VS_CPU, SINGLE_ACRADE, SINGLE_VS_PEOPLE, SINGLE_VS_CPU } = GameMode;
const { CPU_VS_CPU, SURVIVOR, LAN_VS, LAN_TEAM_VS } = GameMode;

describe('the banner of the first round', () => {
  test.each([
    ['team arcade', TEAM_ACRADE, true, 44],
    ['team against a player', TEAM_VS_PEOPLE, true, 44],
    ['team against the computer', TEAM_VS_CPU, true, 44],
    ['arcade', SINGLE_ACRADE, true, 44],
    ['online', SINGLE_VS_PEOPLE, false, 36],
    ['against the computer', SINGLE_VS_CPU, false, 36],
    ['computers only', CPU_VS_CPU, true, 44],
    ['survival', SURVIVOR, true, 44],
    ['local network', LAN_VS, true, 44],
    ['teams on the local network', LAN_TEAM_VS, true, 44],
  ])('%s', async (_name, mode, hasIntro, knockOutFrames) => {
    setTeams();
    arena = await Arena.open({ mode });
    expect(inControl()).toEqual([!hasIntro, !hasIntro]);
    expect(match().isTimeRuning).toBe(!hasIntro);
    if (hasIntro) {
      expect(ui().view.display.visible).toBe(false);
      expect(wait(() => banner().frame === 9)).toBeGreaterThan(0);
      expect(ui().view.display.visible).toBe(true);
      match().gameTime = 5;
      expect(wait(() => match().isTimeRuning)).toBe(75);
      expect(inControl()).toEqual([true, true]);
      expect(match().gameTime).toBe(match().gameTimeMax);
      arena.step(10);
      expect(banner().frame).toBe(86);
    }
    knockOut(arena.two);
    expect(wait(() => GameCtrl.I.isHeld)).toBe(1);
    expect(banner().frame).toBe(144);
    expect(wait(() => !GameCtrl.I.isHeld)).toBe(knockOutFrames);
    expect(banner().frame).toBe(308);
    expect(wait(() => arena.two.actionState === State.DEAD)).toBeGreaterThan(0);
    expect(wait(() => banner().frame === 200)).toBe(61);
    // The banner shows the winner until the next round or the end of the match.
    arena.step(40);
    expect(banner().frame).toBe(209);
  });
});

/** Returns the sides whose fighters play an intro before they get control. */
function introductions(): number[] {
  const seen = new Set<number>();
  const watch = () => {
    [arena.one, arena.two].forEach((fighter, i) => {
      if (fighter.actionState === State.KAI_CHANG) seen.add(i + 1);
    });
    return inControl()[0] === true;
  };
  expect(wait(watch)).toBeGreaterThan(0);
  return [...seen].sort();
}

test.each([
  ['after a win of side 1', 1, [2]],
  ['after a win of side 2', 2, [1]],
  ['after a draw', 0, [1, 2]],
])(
  'a team round begins with the new fighters in view and their intro: %s',
  async (_what, winner, newcomers) => {
    setTeams();
    arena = await Arena.open({ mode: TEAM_VS_CPU });
    expect(introductions()).toEqual([1, 2]);
    if (winner === 0) match().gameTime = 1;
    else knockOut(winner === 1 ? arena.two : arena.one);
    expect(wait(() => arena.round === 2)).toBeGreaterThan(0);
    const { x, width } = (GameCtrl.I.gameState.camera as GameCamera).getScreenRect();
    const places = newcomers.map((side) => (side === 1 ? arena.one.x : arena.two.x));
    expect(x + width / 2).toBeCloseTo((places[0] + places[places.length - 1]) / 2);
    expect(introductions()).toEqual(newcomers);
  },
);

test.each([
  [4, 9, 75],
  [5, 94, 76],
])(
  'round %i opens on frame %i of the banner and gives control %i frames later',
  async (round, frame, frames) => {
    arena = await Arena.open({ mode: SINGLE_VS_CPU });
    match().round = round - 1;
    knockOut(arena.two);
    expect(wait(() => arena.round === round)).toBeGreaterThan(0);
    expect([banner().frame, ...inControl()]).toEqual([frame, false, false]);
    expect(wait(() => inControl()[0] ?? false)).toBe(frames);
  },
);

test.each([0, 20])('an intro that is skipped after %i frames still leads into the fight', async (frames) => {
  arena = await Arena.open({ mode: SINGLE_ACRADE });
  const intro = new GameStartCtrl(GameCtrl.I, ui());
  intro.start1v1(arena.one, arena.two);
  GameCtrl.I.pause();
  for (let i = 0; i < frames; i++) intro.render();
  intro.skip();
  expect([arena.one.actionState, arena.two.actionState]).toEqual([State.NORMAL, State.NORMAL]);
  let left = 1;
  while (intro.render() && left < 60) left++;
  expect(left).toBe(15);
  expect(wait(() => inControl()[0] ?? false)).toBe(75);
});
