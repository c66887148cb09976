import { beforeEach, expect, test } from 'vitest';
import { Display } from './Display';
import { Rectangle } from './Rectangle';
import { ScrollView } from './ScrollView';
import { Shape } from './Shape';
import type { TouchEvent } from './TouchEvent';
import { Touches } from './Touches';

let root: Display;
let touches: Touches;
let log: string[];

beforeEach(() => {
  root = new Display();
  touches = new Touches(root);
  log = [];
});

function button(name: string, x: number, parent = root): Shape {
  const made = Object.assign(new Shape().fillRect(0, 1, 0, 0, 50, 50), { name, x, touchEnabled: true });
  for (const type of ['touchBegin', 'touchEnd', 'touchReleaseOutside']) {
    made.events.addEventListener(type, (event: TouchEvent) => log.push(`${name} ${type} ${event.touchId}`));
  }
  parent.addChild(made);
  return made;
}

test('each touch belongs to the button on which it began', () => {
  button('left', 0);
  button('right', 100);
  touches.begin(1, 10, 10);
  touches.begin(2, 110, 10);
  touches.end(1, 110, 10);
  touches.end(2, 110, 10);
  expect(log).toEqual([
    'left touchBegin 1',
    'right touchBegin 2',
    'left touchReleaseOutside 1',
    'right touchEnd 2',
  ]);
});

test.each<[string, (pressed: Shape) => void]>([
  ['hidden', (pressed) => Object.assign(pressed, { visible: false })],
  ['covered', () => button('cover', 0)],
  ['locked', () => Object.assign(root, { touchChildren: false })],
  ['removed', (pressed) => pressed.detach()],
])('a button that is %s during a touch still gets the end of the touch', (_, change) => {
  const pressed = button('pressed', 0);
  touches.begin(1, 10, 10);
  change(pressed);
  touches.end(1, 10, 10);
  expect(log).toEqual(['pressed touchBegin 1', 'pressed touchReleaseOutside 1']);
});

test('a button that moves away under a resting finger counts as tapped', () => {
  const sliding = button('sliding', 0);
  touches.begin(1, 45, 10);
  sliding.x = -30;
  touches.end(1, 47, 12);
  touches.begin(2, 10, 10);
  sliding.x = 0;
  touches.end(2, 60, 10);
  expect(log.filter((line) => !line.includes('Begin'))).toEqual([
    'sliding touchEnd 1',
    'sliding touchReleaseOutside 2',
  ]);
});

test('a touch on a removed stick continues on the next stick in its place, but presses no button there', () => {
  const stick = (name: string) => {
    const made = button(name, 0);
    made.events.addEventListener('touchMove', () => log.push(`${name} touchMove 1`));
    return made;
  };
  const first = stick('first');
  touches.begin(1, 10, 10);
  first.detach();
  const covering = button('button', 0);
  touches.move(1, 11, 10);
  covering.detach();
  stick('second');
  log = [];
  touches.move(1, 12, 10);
  touches.end(1, 12, 10);
  expect(log).toEqual([
    'first touchReleaseOutside 1',
    'second touchBegin 1',
    'second touchMove 1',
    'second touchEnd 1',
  ]);
});

test('a cancelled touch is no tap', () => {
  button('pressed', 0);
  touches.begin(1, 10, 10);
  touches.cancel(1);
  touches.end(1, 10, 10);
  expect(log).toEqual(['pressed touchBegin 1', 'pressed touchReleaseOutside 1']);
});

test('a touch passes through disabled and hidden displays, but not through a transparent one', () => {
  const below = button('below', 0);
  below.alpha = 0;
  button('above', 0).touchEnabled = false;
  button('gone', 0).visible = false;
  touches.begin(1, 10, 10);
  expect(log).toEqual(['below touchBegin 1']);
});

test('content outside of a scrollRect takes no touches', () => {
  const list = new Display();
  root.addChild(list);
  button('shown', 100, list);
  button('hidden', 200, list);
  list.scrollRect = new Rectangle(100, 0, 60, 50);
  list.touchEnabled = true;
  list.events.addEventListener('touchBegin', ({ touchId }: TouchEvent) => log.push(`list ${touchId}`));
  for (const [id, x] of [10, 55, 110].entries()) touches.begin(id, x, 10);
  expect(log).toEqual(['shown touchBegin 0', 'list 1']);
});

test('a ScrollView follows the later of two fingers and stops at the end of its content', () => {
  const list = new ScrollView(new Shape().fillRect(0, 1, 0, 0, 100, 300), 100, 100);
  root.addChild(list);
  touches.begin(1, 50, 90);
  touches.move(1, 50, 60);
  expect(list.scrollTop).toBe(30);
  touches.move(1, 50, -900);
  expect(list.scrollTop).toBe(200);
  touches.end(1, 50, -900);
  touches.begin(2, 50, 50);
  touches.begin(3, 50, 90);
  touches.move(2, 50, 60);
  expect(list.scrollTop).toBe(200);
  touches.move(3, 50, 100);
  expect(list.scrollTop).toBe(190);
});

test('a small button takes touches beside it unless its neighbour is closer, and a large button takes none', () => {
  touches = new Touches(root, () => 80);
  const [small, wide] = [button('small', 0), button('neighbour', 60)];
  small.setScale(0.8);
  wide.setScale(2);
  for (const [x, y] of [
    [-10, 20],
    [48, 20],
    [62, 20],
    [20, 55],
    [20, 65],
    [100, 110],
  ]) {
    touches.begin(1, x, y);
    touches.end(1, x, y);
  }
  expect(log.filter((line) => line.includes('Begin'))).toEqual([
    'small touchBegin 1',
    'small touchBegin 1',
    'neighbour touchBegin 1',
    'small touchBegin 1',
  ]);
  expect(log.filter((line) => line.includes('Outside'))).toEqual([]);
});

test('tap presses a button by its name only if a finger could reach it', () => {
  const [first, second] = [button('pause', 0), button('pause', 100)];
  expect(touches.tap('pause')).toBe(true);
  button('cover', 0);
  second.visible = false;
  expect(touches.tap('pause')).toBe(false);
  second.visible = true;
  first.detach();
  expect([touches.tap('pause'), touches.tap('nothing')]).toEqual([true, false]);
  expect(log).toEqual(Array(2).fill(['pause touchBegin -1', 'pause touchEnd -1']).flat());
});
