import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Store } from '../engine/Store';
import { Setting } from '../foundation/Setting';
import { DataGame } from './DataGame';
import { DataGuide } from './DataGuide';
import { DataHero } from './DataHero';

const DEFAULTS = [1, 5, 1, 2, 2, 1];
const KEYS = ['setData', 'gold', 'cash', 'energy', 'hero_unlock', 'hero_unlock_index', 'isGuide'];

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 0, 5) });
  for (const key of [...KEYS, 'vavidav_idizuzuru', 'vavidav_idizuzuru_day']) Store.remove(key);
  Setting.saveSetData(DEFAULTS);
  Store.remove('setData');
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const settings = () => {
  const { _sound, _joyAlpha, _comLevel, _life, _time } = Setting;
  return [_sound, _joyAlpha, _comLevel, _life, _time];
};

test('stores the default settings on the first visit, and loads the saved ones later', () => {
  expect(DataGame.dataInitial()).toBe(true);
  expect(Store.get('setData')).toBe('[1,5,1,2,2,1]');
  expect(settings()).toEqual([true, 1, 0, 1, 60]);
  Setting.saveSetData([2, 1, 6, 5, 4, 1]);
  Setting.setData = DEFAULTS;
  expect(DataGame.dataInitial()).toBe(false);
  expect(settings()).toEqual([false, 0.1, 5, 5, -1]);
});

test.each([
  ['not a list', '{"0":1}', DEFAULTS],
  ['broken JSON', '[1,5,', DEFAULTS],
  ['too few values', '[2,1]', DEFAULTS],
  ['values out of range', '[3,0,6,2.5,"4",1]', [1, 5, 6, 2, 2, 1]],
  ['only null', '[null,null,null,null,null,null]', DEFAULTS],
])('replaces damaged settings with defaults: %s', (_, stored, expected) => {
  DataGame.dataInitial();
  Store.set('setData', stored);
  DataGame.dataInitial();
  expect(Setting.setData).toEqual(expected);
});

test('resets only the damaged values of a profile', () => {
  DataGame.dataInitial();
  DataHero.unlockHero(7);
  Store.set('gold', 'much');
  Store.set('cash', '-3.5');
  Store.set('hero_unlock', '[7,-1,99999,"x",7]');
  Store.set('hero_unlock_index', '99999');
  DataGame.dataInitial();
  expect([DataGame.gold, DataGame.cash, DataHero.select_hero_index]).toEqual([0, 0, 0]);
  expect([DataHero.heroes.has(7), DataHero.heroes.has(-1)]).toEqual([true, false]);
});

test('keeps settings in memory when the browser refuses to store them', () => {
  const refuse = () => {
    throw new Error('forbidden');
  };
  vi.stubGlobal('localStorage', { getItem: refuse, setItem: refuse, removeItem: refuse });
  DataGame.dataInitial();
  Setting.saveSetData([1, 5, 3, 2, 2, 1]);
  expect(DataGame.dataInitial()).toBe(false);
  expect(Setting._comLevel).toBe(2);
});

test('gives energy once a day, also on the same day of another month', () => {
  DataGame.dataInitial();
  const { energy } = DataGame;
  DataGame.dataInitial();
  expect(DataGame.energy).toBe(energy);
  vi.setSystemTime(new Date(2026, 1, 5));
  DataGame.dataInitial();
  expect(DataGame.energy).toBeGreaterThan(energy);
});

test('the tutorial goes on only after the action that it asks for', async () => {
  const { Clock } = await import('../engine/Clock');
  const nextStep = vi.fn(() => DataGuide.currGuideStep++);
  DataGuide.overlay = { nextStep };
  DataGuide.begin();
  DataGuide.hitEvent(3, 0);
  for (let i = 0; i < 3; i++) DataGuide.hitEvent(0, 0);
  Clock.step(2);
  expect(nextStep).toHaveBeenCalledTimes(1);
  for (const step of [1, 2, 3, 4, 5, 6, 6]) {
    DataGuide.hitEvent(step, 0);
    Clock.step(2);
  }
  expect(DataGuide.currGuideStep).toBe(DataGuide.data.length - 1);
  DataGuide.isGuiding = false;
  DataGuide.overlay = null;
});
