import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Display } from '../engine/Display';
import { Keyboard } from '../engine/Keyboard';
import { Resources } from '../engine/Resources';
import { Stage } from '../engine/Stage';
import { Texture } from '../engine/Texture';
import { TouchEvent, type TouchType } from '../engine/TouchEvent';
import { Setting } from '../foundation/Setting';
import { UI } from '../foundation/UI';
import { UtilSound } from '../foundation/UtilSound';
import { ClickUI } from './ClickUI';
import { KeySystem } from './KeySystem';

beforeEach(() => {
  [UI.WINSIZE_W, UI.WINSIZE_H] = [800, 480];
  for (const name of ['arrow1', 'arrow2']) Resources.put(`control_${name}_png`, new Texture(200, 200));
});

afterEach(() => {
  ClickUI.release();
  [UI.WINSIZE_W, UI.WINSIZE_H] = [0, 0];
  Setting._joyAlpha = 1;
  Resources.clear();
  vi.restoreAllMocks();
});

test('the pad calls a direction once when the finger enters it, on the screen that it controls', () => {
  const click = vi.spyOn(UtilSound, 'playUISound').mockImplementation(() => {});
  Setting._joyAlpha = 0.5;
  const [screen, popup] = [new Display(), new Display()];
  new Stage().addChild(screen);
  const heard: string[] = [];
  const names = ['up', 'down', 'left', 'right', 'ok', 'cancel'] as const;
  const listener = (name: string) =>
    function (this: unknown, owner: unknown) {
      heard.push(`${owner === popup ? 'popup ' : ''}${name}${this === owner ? '' : ' of nobody'}`);
    };
  const [up, down, left, right, ok, cancel] = names.map(listener);
  const [held, pad, okButton, cancelButton] = ClickUI.addClick(screen, up, down, left, right, ok, cancel);
  const touch = (type: TouchType, dx: number, dy: number) => {
    pad.events.dispatchEvent(new TouchEvent(type, pad, 70 + dx, 410 + dy, 0));
    return [held.alpha, pad.alpha, held.rotation];
  };

  expect([pad.x, pad.y, held.alpha, pad.alpha]).toEqual([70, 410, 0, 0.5]);
  expect(touch('touchBegin', 0, -50)).toEqual([0.5, 0, 0]);
  touch('touchMove', 10, -50);
  expect(touch('touchMove', 50, 0)).toEqual([0.5, 0, 90]);
  expect(touch('touchEnd', 50, 0)).toEqual([0, 0.5, 90]);
  ClickUI.changePopup(popup, up, down, left, right, ok, cancel);
  touch('touchBegin', 50, 0);
  expect(touch('touchMove', -50, 0)).toEqual([0.5, 0, -90]);
  touch('touchMove', 0, 50);
  expect(heard).toEqual(['up', 'right', 'popup right', 'popup left', 'popup down']);
  expect(click).toHaveBeenCalledTimes(5);
  for (const button of [okButton, cancelButton]) button.events.dispatchEvent({ type: 'touchEnd' });
  expect(heard.slice(5)).toEqual(['popup ok', 'popup cancel']);

  // The pad stays on its screen after `release`, but a touch calls nothing.
  ClickUI.release();
  touch('touchBegin', 0, -50);
  expect(heard).toHaveLength(7);
});

test('the flags follow the held keys while a menu listens', () => {
  const keys = KeySystem.instance;
  const held = () =>
    Object.entries(KeySystem).flatMap(([name, on]) => (name.startsWith('keyPressed') && on ? [name] : []));
  keys.addListener();
  keys.add();
  for (const [code, flag] of [
    ['Space', 'keyPressedSpace'],
    ['ArrowLeft', 'keyPressedLeft'],
    ['ArrowUp', 'keyPressedUp'],
    ['ArrowRight', 'keyPressedRight'],
    ['ArrowDown', 'keyPressedDown'],
    ['KeyA', 'keyPressedA'],
    ['KeyD', 'keyPressedD'],
    ['KeyS', 'keyPressedS'],
    ['KeyW', 'keyPressedW'],
  ]) {
    Keyboard.press(code);
    Keyboard.press('KeyQ');
    expect(held()).toEqual([flag]);
    Keyboard.releaseAll();
    expect(held()).toEqual([]);
  }
  Keyboard.press('KeyA');
  keys.removeListener();
  Keyboard.releaseAll();
  expect(held()).toEqual(['keyPressedA']);
  keys.onKeyUp('KeyA');
});
