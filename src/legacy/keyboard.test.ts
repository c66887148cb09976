import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Keyboard } from '../engine/Keyboard';
import { GameData } from '../fight/GameData';
import { GameRender } from '../fight/GameRender';
import { FighterKeyCtrl } from './FighterKeyCtrl';
import { GameInputer } from './GameInputer';
import { GameUI } from './GameUI';
import { setDefaultKeys } from './keySets';
import { SetBtnEvent } from './SetBtnEvent';
import { SetBtnGroup } from './SetBtnGroup';

const screen = new Display();

beforeEach(() => {
  GameRender.initlize(screen);
  GameInputer.initlize(screen, () => 60);
  setDefaultKeys(GameData.I.config);
  GameInputer.updateConfig();
});
afterEach(() => {
  Keyboard.releaseAll();
  GameRender.destory();
  GameInputer.clearInput();
});

const tap = (...keys: string[]) => {
  for (const key of keys) Keyboard.press(key);
  for (const key of keys) Keyboard.release(key);
  Clock.step(3);
};

function listOf(...labels: string[]) {
  const list = new SetBtnGroup();
  const chosen: (string | null)[] = [];
  list.events.addEventListener(SetBtnEvent.SELECT, (event: SetBtnEvent) => chosen.push(event.selectedLabel));
  list.setBtnData(labels.map((label) => ({ label, cn: label })));
  return { list, chosen };
}

test('two players at one keyboard control only their own fighters', () => {
  const [one, two] = ['P1', 'P2'].map((name) => new FighterKeyCtrl(name));
  for (const player of [one, two]) player.initlize();
  Keyboard.press('KeyD');
  Keyboard.press('ArrowUp');
  Keyboard.press('Digit1');
  Clock.step();
  expect([one.moveRIGHT(), one.attack(), two.moveRIGHT(), two.skill2()]).toEqual([true, false, false, true]);
});

test('a held key counts only for a short time, but in classic mode until it is released', () => {
  const [modern, classic] = ['P1', 'P1'].map((name) => new FighterKeyCtrl(name));
  classic.classicMode = true;
  for (const player of [modern, classic]) player.initlize();
  Keyboard.press('KeyJ');
  const seen = Array.from({ length: 10 }, () => {
    Clock.step();
    return modern.attack();
  });
  expect(seen.indexOf(false)).toBeGreaterThan(1);
  expect([seen.at(-1), classic.attack()]).toEqual([false, true]);
  modern.destory();
});

test('the arrow wraps round, and OK selects the entry that was marked one frame before', () => {
  const { list, chosen } = listOf('one', 'two', 'three');
  tap('ArrowUp');
  tap('Enter');
  tap('ArrowDown', 'Enter');
  tap('Enter');
  expect(chosen).toEqual(['three', 'three', 'one']);
  list.destory();
  tap('Enter');
  expect(chosen).toHaveLength(3);
});

test('new entries replace the old ones', () => {
  const { list, chosen } = listOf('old', 'older');
  const count = list.numChildren;
  list.setBtnData([
    { label: 'new', cn: '' },
    { label: 'newer', cn: '' },
  ]);
  tap('Enter');
  expect([chosen, list.numChildren]).toEqual([['new'], count]);
  list.destory();
});

test('an option wraps round and changes the config of the next fight', () => {
  const list = new SetBtnGroup();
  list.initMainSet();
  const { config } = GameData.I;
  const before = config.fighterHP;
  for (let i = 0; i < 4; i++) tap('ArrowDown');
  tap('ArrowRight');
  expect([before, config.fighterHP]).toEqual([1, 2]);
  for (let i = 0; i < 4; i++) tap('ArrowRight');
  expect(config.fighterHP).toBe(before);
  list.destory();
});

test('a question can be answered once, and blocks the list under it until then', () => {
  const { list, chosen } = listOf('below');
  const [yes, no] = [vi.fn(), vi.fn()];
  GameUI.confrim('REALLY', '', yes, no);
  tap('ArrowLeft');
  tap('Enter');
  expect([yes.mock.calls.length, no.mock.calls.length, chosen, GameUI.showingDialog()]).toEqual([
    1,
    0,
    [],
    false,
  ]);
  tap('Enter');
  expect(chosen).toEqual(['below']);
  list.destory();
});
