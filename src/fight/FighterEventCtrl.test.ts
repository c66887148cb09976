import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Arena } from '../../simulation/Arena';
import { GameMode } from '../content/GameMode';
import { FighterEvent } from '../fighter/FighterEvent';
import { FighterEventDispatcher } from '../fighter/FighterEventDispatcher';
import type { FighterMain } from '../fighter/FighterMain';
import { HitVO } from '../fighter/HitVO';
import { clipOf, symbol } from '../fighter/testing/fixture';
import type { FightUI } from './FightUI';
import { GameCtrl } from './GameCtrl';
import { GameData } from './GameData';

let arena: Arena;
beforeEach(async () => {
  arena = await Arena.open({ assists: ['suber', ''], distance: 300 });
});
afterEach(() => arena.close());

const tell = (fighter: FighterMain, type: string, params: unknown = null) =>
  FighterEventDispatcher.dispatchEvent(fighter, type, params);

test('shows the combo counter of the attacking side from the second hit until the target recovers', () => {
  const ui = GameCtrl.I.ui as FightUI;
  const [shown, hidden] = [vi.spyOn(ui, 'showHits'), vi.spyOn(ui, 'hideHits')];
  const { one, two } = arena;
  const strike = () => tell(two, FighterEvent.HIT_TARGET, { target: one, hitvo: new HitVO() });
  for (let i = 0; i < 3; i++) strike();
  tell(two, FighterEvent.HURT_RESUME);
  strike();
  tell(one, FighterEvent.HURT_DOWN);
  strike();
  expect(shown.mock.calls).toEqual([
    [2, 2],
    [3, 2],
    [4, 2],
  ]);
  expect(hidden.mock.calls).toEqual([[2]]);
});

test('starts a new combo count in a new round', () => {
  const shown = vi.spyOn(GameCtrl.I.ui as FightUI, 'showHits');
  const { one, two } = arena;
  const strike = () => tell(one, FighterEvent.HIT_TARGET, { target: two, hitvo: new HitVO() });
  for (let i = 0; i < 3; i++) strike();
  GameCtrl.I.startNextRound();
  for (let i = 0; i < 2; i++) strike();
  expect(shown.mock.calls.map(([hits]) => hits)).toEqual([2, 3, 2]);
});

test('in the arcade only the player scores', () => {
  GameMode.currentMode = GameMode.SINGLE_ACRADE;
  GameData.I.score = 0;
  const { one, two } = arena;
  tell(two, FighterEvent.HIT_TARGET, { target: one, hitvo: new HitVO({ power: 50 }) });
  expect(GameData.I.score).toBe(0);
  tell(one, FighterEvent.HIT_TARGET, { target: two, hitvo: new HitVO({ power: 50 }) });
  expect(GameData.I.score).toBeGreaterThan(0);
});

test('finds an attacker by name, side and hash code', () => {
  const loose = (fighter: FighterMain) => {
    const mc = clipOf(symbol(60));
    mc.name = 'wave';
    tell(fighter, FighterEvent.ADD_ATTACKER, { mc });
    return mc;
  };
  const [theirs, older, newer] = [loose(arena.two), loose(arena.one), loose(arena.one)];
  const find = (side: number, hashCode?: number) => GameCtrl.I.getAttacker('wave', side, hashCode)?.mc;
  expect([find(2), find(1), find(1, newer.hashCode)]).toEqual([theirs, older, newer]);
  expect([find(2, newer.hashCode), GameCtrl.I.getAttacker('tide', 1)]).toEqual([undefined, null]);
});

test('brings in the same assist at every call, behind the fighter', () => {
  const assist = GameCtrl.I.gameRunData.p1FighterGroup.fuzhu;
  const isHere = () => GameCtrl.I.gameState.getGameSprites().some((sprite) => sprite === assist);
  for (const direct of [1, -1]) {
    arena.one.direct = direct;
    tell(arena.one, FighterEvent.ADD_ASSISTER);
    expect([isHere(), assist?.x, assist?.direct]).toEqual([true, arena.one.x - 30 * direct, direct]);
    expect(arena.until(() => !isHere(), 400)).toBeGreaterThan(0);
  }
});

test('a fighter with the offer of a revival loses only when the player gives up', () => {
  let giveUp = () => {};
  GameMode.currentMode = GameMode.SINGLE_ACRADE;
  GameCtrl.I.host = {
    ...GameCtrl.I.host,
    offerRevival: (_fallen, end) => {
      giveUp = end;
      return true;
    },
  };
  const fall = () => {
    arena.one.hp = 0;
    arena.one.isAlive = false;
    tell(arena.one, FighterEvent.DIE);
  };
  const { gameRunData } = GameCtrl.I;
  fall();
  expect(gameRunData.p2Wins).toBe(0);
  arena.one.relive();
  fall();
  giveUp();
  expect([gameRunData.p2Wins, arena.one.isAlive]).toEqual([1, false]);
});
