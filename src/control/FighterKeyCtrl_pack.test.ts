import { afterEach, expect, test } from 'vitest';
import { Keyboard } from '../engine/Keyboard';
import { FighterKeyCtrl_pack } from './FighterKeyCtrl_pack';

const player = () => {
  const controller = new FighterKeyCtrl_pack({ id: '', isLocal: true, send: null });
  controller.initlize();
  return controller;
};
afterEach(() => Keyboard.releaseAll());

test('a held key counts for the next fighter, and its release reaches only that fighter', () => {
  const first = player();
  Keyboard.press('KeyD');
  const second = player();
  first.destory();
  second.render();
  expect(second.moveRIGHT()).toBe(true);
  Keyboard.release('KeyD');
  second.render();
  expect([first.moveRIGHT(), second.moveRIGHT()]).toEqual([true, false]);
});

test('after a pause, keys tapped during it are forgotten, and held keys count', () => {
  const controller = player();
  Keyboard.press('KeyJ');
  Keyboard.release('KeyJ');
  Keyboard.press('KeyD');
  controller.forgetTaps();
  controller.render();
  expect([controller.attack(), controller.moveRIGHT()]).toEqual([false, true]);
});
