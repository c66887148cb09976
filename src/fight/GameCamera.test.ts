import { beforeEach, describe, expect, test } from 'vitest';
import { Display } from '../engine/Display';
import { Rectangle } from '../engine/Rectangle';
import { GameCamera } from './GameCamera';

const VIEW = { x: 800, y: 480 };
const GROUND = 430;

let camera: GameCamera;
beforeEach(() => {
  camera = new GameCamera(new Display(), VIEW, { x: 1600, y: 480 }, true);
  camera.setStageBounds(new Rectangle(0, -800, 1600, 480));
  camera.autoZoom = true;
  camera.autoZoomMin = 0.5;
  camera.autoZoomMax = 2.5;
});

const at = (x: number, y = GROUND): Display => {
  const display = new Display();
  display.position.set(x, y);
  return display;
};

describe('two fighters', () => {
  test.each([
    ['fill four fifths of the view', 600, 1000, 1.6, 550],
    ['close together are shown at the largest zoom', 750, 850, 2.5, 640],
    ['in the same place are shown at the largest zoom', 800, 800, 2.5, 640],
    ['far apart are shown with the whole stage', 40, 1560, 0.5, 0],
    ['in the left corner do not move the view off the stage', 10, 210, 2.5, 0],
    ['in the right corner do not move the view off the stage', 1390, 1590, 2.5, 1280],
  ])('%s', (_what, one, two, zoom, left) => {
    camera.focus([at(one), at(two)], true);
    const { x, y, width, height } = camera.getScreenRect();
    expect([camera.getZoom(true), x, width]).toEqual([zoom, left, VIEW.x / zoom]);
    // Nothing is shown below the stage.
    expect(y + height).toBe(480);
  });

  test('are zoomed by height when one is high above the other', () => {
    camera.focus([at(700, 130), at(900)], true);
    expect(camera.getZoom()).toBeCloseTo(1.23);
  });
});

test('keeps the lower fighter in view while the upper one is moved far up', () => {
  const [one, two] = [at(700), at(900)];
  camera.focus([one, two], true);
  camera.tweenSpd = 2.5;
  one.y -= 600;
  const views = Array.from({ length: 12 }, () => {
    camera.render();
    const { y, height } = camera.getScreenRect(true);
    return y + height;
  });
  expect(Math.min(...views)).toBeGreaterThan(GROUND);
});

test('a close-up keeps its zoom, but the zoom on two fighters depends on their distance', () => {
  const fighters = [at(600), at(1000)];
  camera.focus([fighters[0]]);
  camera.setZoom(3.5);
  camera.updateNow();
  expect(camera.getZoom(true)).toBe(3.5);
  camera.focus(fighters, true);
  expect(camera.getZoom(true)).toBe(1.6);
});

test('eases towards the target, and jumps with updateNow', () => {
  camera.autoZoom = false;
  camera.tweenSpd = 2.5;
  camera.focus([at(500)]);
  const seen = [0, 1, 2].map(() => {
    camera.render();
    return camera.getScreenRect(true).x;
  });
  expect(seen.map((x) => Math.round(x * 10) / 10)).toEqual([40, 64, 78.4]);
  expect(camera.getScreenRect().x).toBe(100);
  camera.updateNow();
  expect(camera.getScreenRect(true).x).toBe(100);
  camera.move(600, GROUND);
  camera.render();
  expect(camera.getScreenRect(true).x).toBe(140);
});

test('takes the size of the stage from the display when none is given', () => {
  const stage = new Display();
  stage.getContentBounds = () => new Rectangle(10, 0, 990, 480);
  stage.setScale(2);
  const free = new GameCamera(stage, VIEW);
  free.moveCenter();
  free.render();
  expect(free.getScreenRect().x).toBe(1000 / 2 - 400);
});
