import { beforeEach, expect, test } from 'vitest';
import { Clock } from '../engine/Clock';
import { Stage } from '../engine/Stage';
import { Scene } from './Scene';
import { SceneManager } from './SceneManager';
import { TipsLayer } from './TipsLayer';
import { UI } from './UI';

const manager = SceneManager.Instance;
let log: string[] = [];

class Witness extends Scene {
  constructor(
    readonly title: string,
    private readonly arrive: (self: Scene) => void = () => {},
  ) {
    super();
  }
  override onEnter(): void {
    log.push(`+${this.title}`);
    this.arrive(this);
  }
  override onExit(): void {
    log.push(`-${this.title}`);
  }
}

const open = () => manager.layer_scene.map((scene) => (scene as Witness).title);

beforeEach(() => {
  Object.assign(manager, { rootLayer: new Stage(), currentScene: null, layer_scene: [] });
  log = [];
});

test('a new screen closes all pop-ups from the lowest up, then the old screen', () => {
  const menu = new Witness('menu');
  manager.changeScene(menu);
  for (const title of ['a', 'b']) manager.pushScene(new Witness(title));
  log = [];
  manager.changeScene(new Witness('fight'));
  expect(log.splice(0)).toEqual(['-a', '-b', '-menu', '+fight']);
  manager.changeScene(manager.currentScene as Scene);
  expect(log).toEqual(['-fight', '+fight']);
  expect([manager.rootLayer.numChildren, open()]).toEqual([1, []]);
});

test('popSelfScene closes no other pop-up, even if one has the same index or its own is already closed', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((title) => new Witness(title));
  manager.pushScene(a);
  manager.pushScene(b);
  manager.popSelfScene(a);
  manager.pushScene(c);
  expect([b.index, c.index]).toEqual([2, 2]);
  manager.popSelfScene(c);
  manager.popSelfScene(a);
  expect(open()).toEqual(['b']);
  manager.popScene();
  manager.popScene();
  expect([open(), manager.rootLayer.numChildren]).toEqual([[], 0]);
});

test('a pop-up may close itself in onEnter', () => {
  manager.pushScene(new Witness('brief', (self) => manager.popSelfScene(self)));
  expect([log, open(), manager.rootLayer.numChildren]).toEqual([['+brief', '-brief'], [], 0]);
});

test('touchEnabled of the screen that opened a pop-up is off until the pop-up closes', () => {
  const [screen, popup] = [new Witness('screen'), new Witness('popup')];
  screen.touchEnabled = true;
  manager.changeScene(screen);
  manager.pushScene(popup, screen);
  expect([screen.touchEnabled, screen.touchChildren]).toEqual([false, true]);
  manager.popSelfScene(popup);
  expect(screen.touchEnabled).toBe(true);
});

test('several toasts can be open at once, and each closes after its own time', () => {
  UI.toast('one');
  UI.toast('two', 1500);
  const [one, two] = manager.layer_scene;
  expect(one).toBeInstanceOf(TipsLayer);
  Clock.step(44);
  expect(manager.layer_scene).toEqual([one, two]);
  Clock.step(1);
  expect(manager.layer_scene).toEqual([one]);
  Clock.step(15);
  expect(manager.rootLayer.numChildren).toBe(0);
});

test('a timer still runs after its scene has closed', () => {
  let ran = 0;
  const brief = new Witness('brief', (self) => self.setTimeout(() => ran++, null, 100));
  manager.pushScene(brief);
  manager.popSelfScene(brief);
  Clock.step(10);
  expect(ran).toBe(1);
});
