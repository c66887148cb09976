import { afterEach, describe, expect, test, vi } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { GameMode } from '../content/GameMode';
import { Bullet } from '../fighter/Bullet';
import { FighterActionState as State } from '../fighter/FighterActionState';
import { FighterEvent } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import type { FighterMain } from '../fighter/FighterMain';
import type { IFighterActionCtrl } from '../fighter/IFighterActionCtrl';
import { FightSetup } from './FightSetup';
import { untilControl } from './fixture';
import { GameCtrl } from './GameCtrl';
import { GameStartCtrl } from './GameStartCtrl';

let arena: Arena;
afterEach(() => arena.close());

const match = () => GameCtrl.I.gameRunData;
const wins = () => [match().p1Wins, match().p2Wins];
const winnerDelay = () => GameCtrl.I.ui?._showWinnerDelay ?? 0;
const countdown = () => GameStartCtrl.forceRoundTowSecond;

/** Lets one side knock the other out with a single hit. */
function strikeDown(winner: 1 | 2): void {
  const [one, two] = [arena.one, arena.two];
  one.x = two.x - 40;
  [one.direct, two.direct] = [1, -1];
  const loser = winner === 1 ? two : one;
  loser.hp = 1;
  const controller = (winner === 1 ? one : two).owerKeyBoardMode;
  controller?.setvalue?.({ _attack: true });
  arena.step(2);
  controller?.setvalue?.({ _attack: false });
  expect(arena.until(() => !loser.isAlive, 20)).toBeGreaterThanOrEqual(0);
}

function nextRound(): void {
  const { round } = arena;
  arena.until(() => arena.round > round || arena.result !== null, 900);
  if (arena.result === null) untilControl(arena);
}

describe('a round ends once', () => {
  const dies = (fighter: FighterMain) => FighterEventDispatcher.dispatchEvent(fighter, FighterEvent.DIE);

  test('and side 1 wins when both fighters knock each other out', async () => {
    const fighters = ['folem', 'folem'] as const;
    arena = await Arena.open({ fighters, mode: GameMode.SINGLE_VS_CPU, distance: 40 });
    arena.one.hp = arena.two.hp = 1;
    arena.press(1, '_attack').press(2, '_attack').step(2).press(1).press(2).step(10);
    expect([arena.one.isAlive, arena.two.isAlive]).toEqual([false, false]);
    expect(wins()).toEqual([1, 0]);
  });

  test.each([
    ['while the knock-out is shown', () => GameCtrl.I.isHeld],
    ['just before the winner is shown', () => winnerDelay() === 1],
    ['while the winner is shown', () => countdown() === 20],
  ])('also when the winner falls %s', async (_when, moment) => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 400 });
    strikeDown(1);
    expect(arena.until(moment, 400)).toBeGreaterThanOrEqual(0);
    dies(arena.one);
    expect(wins()).toEqual([1, 0]);
    arena.until(() => arena.round === 2, 400);
    arena.step(200);
    expect([arena.round, ...wins()]).toEqual([2, 1, 0]);
  });
});

test('a bullet of the last round hurts nobody before the next one begins', async () => {
  arena = await Arena.open({ fighters: ['garis', 'folem'], mode: GameMode.SINGLE_VS_CPU, distance: 400 });
  arena.press(1, '_skill').step(1).press(1);
  const shot = () => GameCtrl.I.gameState.getGameSprites().find((sprite) => sprite instanceof Bullet);
  arena.until(() => shot() !== undefined, 30);
  GameCtrl.I.startNextRound();
  const isHurt = () => {
    shot()?.setx(arena.two.x);
    return arena.two.hp < arena.two.hpMax;
  };
  const inControl = () => arena.two.owerKeyBoardMode?.enabled() && match().isTimeRuning;
  match().isTimeRuning = false;
  expect(arena.until(() => isHurt() || !!inControl(), 200)).toBeGreaterThan(60);
  strikeDown(1);
});

test('refuses a second fight while one is running, but not after one that failed to open', async () => {
  arena = await Arena.open();
  await expect(Arena.open()).rejects.toThrow('A fight is running');
  arena.step(5).close();
  const start = vi.spyOn(GameCtrl.prototype, 'startGame').mockImplementationOnce(() => {
    throw new Error('no stage');
  });
  await expect(Arena.open()).rejects.toThrow('no stage');
  start.mockRestore();
  arena = (await Arena.open()).step(5);
});

test('keeps the loser of a match, but destroys the controller', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU });
  match().p2Wins = 1;
  const driver = arena.one.owerKeyBoardMode as IFighterActionCtrl;
  const leaves = vi.spyOn(driver, 'destory');
  strikeDown(2);
  arena.until(() => arena.result !== null, 900);
  expect([arena.result, leaves.mock.calls.length]).toEqual([false, 1]);
});

describe('a team match', () => {
  const open = async () => {
    Object.assign(FightSetup, {
      teamHero1: ['folem', 'folem', 'folem'],
      teamHero2: ['folem', 'folem', 'garis'],
    });
    arena = await Arena.open({ mode: GameMode.TEAM_VS_CPU, fighters: ['folem', 'garis'] });
    untilControl(arena);
  };

  test('brings in the next fighter after each knock-out, and ends with the last one', async () => {
    await open();
    const winner = arena.one;
    const { fighter1: first, fighter2: second, fighter3: third } = match().p2FighterGroup;
    expect(arena.two).toBe(first);
    arena.one.hp = 500;
    arena.two.qi = 250;
    strikeDown(1);
    nextRound();
    expect([arena.one, arena.two]).toEqual([winner, second]);
    // The winner recovers some health, and the next fighter inherits the loser's qi.
    expect(arena.one.hp).toBeGreaterThan(500 + 150);
    expect(arena.one.hp).toBeLessThanOrEqual(500 + 200);
    expect(arena.two.qi).toBe(300);
    strikeDown(1);
    expect(GameCtrl.I.isDecided).toBe(false);
    nextRound();
    expect([arena.two, arena.two.qi]).toEqual([third, 0]);
    strikeDown(1);
    expect(GameCtrl.I.isDecided).toBe(true);
    nextRound();
    expect(arena.result).toBe(true);
  });

  test.each([
    ['both sides have fighters left: both get a new one', [2, 2], [true, true], null],
    ['neither side has fighters left: the last two fight again', [0, 0], [false, false], null],
    ['only side 1 has fighters left: it wins', [2, 0], null, true],
    ['only side 2 has fighters left: it wins', [0, 2], null, false],
  ])('after a draw, %s', async (_what, fightersLeft, areNew, result) => {
    await open();
    const fighters = [arena.one, arena.two];
    [1, 2].forEach((side, i) => {
      const group = match().groupOf(side);
      if (fightersLeft[i] === 0)
        for (const fighter of [group.fighter2, group.fighter3]) group.disposeFighter(fighter);
    });
    [match().p1Wins, match().p2Wins] = fightersLeft;
    match().gameTime = 1;
    nextRound();
    expect(arena.result).toBe(result);
    if (!areNew) return;
    expect([arena.one !== fighters[0], arena.two !== fighters[1]]).toEqual(areNew);
    expect([arena.one.hp, arena.two.hp]).toEqual([arena.one.hpMax, arena.two.hpMax]);
    expect(wins()).toEqual(fightersLeft);
  });

  test('waits until the winner has finished a super move, then brings in only one new fighter', async () => {
    await open();
    const second = match().p2FighterGroup.fighter2;
    strikeDown(1);
    const busy = () => {
      arena.one.actionState = State.BISHA_ING;
      return countdown() === 1;
    };
    expect(arena.until(busy, 600)).toBeGreaterThan(0);
    for (let i = 0; i < 60; i++) {
      busy();
      arena.step();
    }
    expect([arena.round, countdown()]).toEqual([1, 1]);
    arena.one.idle();
    expect(arena.until(() => arena.round === 2, 60)).toBeGreaterThan(0);
    untilControl(arena);
    expect([arena.round, arena.two]).toEqual([2, second]);
  });
});

test.each([
  ['while the fight runs', false, () => {}],
  ['while the fight is held', false, () => GameCtrl.I.pause()],
  ['even if the winner has only just finished a super move', true, () => arena.one.idle()],
])(
  'starts the next round 45 frames after the winner is shown, neither earlier nor later, %s',
  async (_how, isBusy, then) => {
    arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 400 });
    strikeDown(1);
    const isShown = () => {
      if (isBusy) arena.one.actionState = State.BISHA_ING;
      return countdown() > 0;
    };
    expect(arena.until(isShown, 400)).toBeGreaterThan(0);
    then();
    arena.step(44);
    expect(arena.round).toBe(1);
    arena.step();
    expect(arena.round).toBe(2);
  },
);

test('a match that has lost its connection does not affect the next one', async () => {
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_PEOPLE, distance: 40 });
  strikeDown(1);
  arena.until(() => countdown() > 0, 400);
  GameCtrl.I.destory();
  arena.step(100);
  arena.close();
  arena = await Arena.open({ mode: GameMode.SINGLE_VS_CPU, distance: 40 });
  arena.step(60);
  expect([arena.round, ...wins()]).toEqual([1, 0, 0]);
  strikeDown(2);
  expect(wins()).toEqual([0, 1]);
});
