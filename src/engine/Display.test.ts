import { expect, onTestFinished, test } from 'vitest';
import { Bitmap } from './Bitmap';
import { Display } from './Display';
import { Rectangle } from './Rectangle';
import { Shape } from './Shape';
import { Stage } from './Stage';
import { Texture } from './Texture';

const box = (width: number, height: number) => new Shape().fillRect(0, 1, 0, 0, width, height);

class Witness extends Display {
  constructor(
    name: string,
    private readonly log: string[],
    private readonly onArrival: (self: Witness) => void = () => {},
  ) {
    super();
    this.name = name;
  }
  protected override onAdded(): void {
    this.log.push(`+${this.name}`);
    this.onArrival(this);
  }
  protected override onRemoved(): void {
    this.log.push(`-${this.name}`);
  }
}

test('onAdded and onRemoved are called once for a display and each of its descendants', () => {
  const log: string[] = [];
  const [parent, child] = [new Witness('parent', log), new Witness('child', log)];
  parent.addChild(child);
  expect(log).toEqual([]);
  const stage = new Stage();
  stage.addChild(parent);
  expect(log.splice(0)).toEqual(['+child', '+parent']);
  stage.addChild(parent);
  stage.addChildAt(parent, 0);
  expect(log).toEqual([]);
  stage.removeChildren();
  expect(log.splice(0)).toEqual(['-child', '-parent']);
  expect([child.isOnStage, child.parent === parent, stage.numChildren]).toEqual([false, true, 0]);
  stage.addChild(parent);
  log.length = 0;
  parent.destroy();
  expect(log.sort()).toEqual(['-child', '-parent']);
});

test('a display that is removed by a sibling in onAdded never reaches the stage', () => {
  const log: string[] = [];
  const screen = new Display();
  const second = new Witness('second', log);
  screen.addChild(new Witness('first', log, () => second.detach()));
  screen.addChild(second);
  new Stage().addChild(screen);
  expect(log).toEqual(['+first']);
  expect(second.isOnStage).toBe(false);
});

test('adding a child again moves it to the top, and findChild returns the lowest child of a name', () => {
  const parent = new Display();
  const [a, b, c] = ['twin', 'twin', 'other'].map((name) => Object.assign(new Display(), { name }));
  parent.addChild(a, b, c);
  expect(parent.findChild('twin')).toBe(a);
  parent.addChild(a);
  expect(parent.children).toEqual([b, c, a]);
  expect(parent.findChild('twin')).toBe(b);
  expect(parent.findChild('nobody')).toBeNull();
});

test('a bitmap has the size of its texture even if nothing is drawn, and no size without a texture', () => {
  const picture = new Bitmap(new Texture(60, 40));
  picture.setScale(3);
  expect([picture.width, picture.height]).toEqual([60, 40]);
  picture.centerAnchor();
  picture.texture = new Texture(10, 10);
  expect([picture.anchorOffsetX, picture.anchorOffsetY, picture.width]).toEqual([30, 20, 10]);
  picture.texture = null;
  expect([picture.width, picture.height]).toEqual([0, 0]);
});

test('a display with a scrollRect has the size of that, and keeps it and its anchor when the content changes', () => {
  const list = new Display();
  list.addChild(box(100, 300));
  list.scrollRect = new Rectangle(0, 50, 40, 20);
  list.centerAnchor();
  const room = new Display();
  room.addChild(list);
  const place = () => list.getTransformedBounds(room);
  expect([list.width, list.height, place()]).toEqual([40, 20, new Rectangle(-20, -10, 40, 20)]);
  list.scrollRect = new Rectangle(0, 90, 40, 20);
  list.removeChildren();
  list.addChild(box(100, 500));
  expect([list.anchorOffsetY, place()]).toEqual([10, new Rectangle(-20, -10, 40, 20)]);
  list.scrollRect = null;
  expect([list.height, place()]).toEqual([500, new Rectangle(-20, -10, 100, 500)]);
});

test('getTransformedBounds returns bounds in the coordinates of another display', () => {
  const world = new Display();
  const fighter = Object.assign(new Display(), { x: 100, y: 50, scaleX: -2 });
  const marker = Object.assign(new Display(), { x: 10, y: 5 });
  const turned = Object.assign(box(20, 10), { x: 10, rotation: 90 });
  world.addChild(fighter);
  fighter.addChild(marker);
  expect(marker.getTransformedBounds(world)).toEqual(new Rectangle(80, 55, 0, 0));
  expect(world.getTransformedBounds(marker)).toEqual(new Rectangle(40, -55, 0, 0));
  fighter.addChild(turned);
  const bounds = turned.getTransformedBounds(world);
  expect([bounds.x, bounds.y, bounds.width, bounds.height].map(Math.round)).toEqual([80, 50, 20, 20]);
  expect(fighter.width).toBeCloseTo(10);
});

test.each([
  { name: 'apart', other: new Rectangle(20, 0, 5, 5), meets: false },
  { name: 'edge to edge', other: new Rectangle(10, 0, 5, 5), meets: false },
  { name: 'over a corner', other: new Rectangle(9, 9, 5, 5), meets: true },
  { name: 'no size, inside', other: new Rectangle(5, 5, 0, 0), meets: false },
])('rectangles intersect only if they share an area: $name', ({ other, meets }) => {
  expect(new Rectangle(0, 0, 10, 10).intersects(other)).toBe(meets);
  expect(other.intersects(new Rectangle(0, 0, 10, 10))).toBe(meets);
});

test('a child in the backdrop does not count for the size of its parent', () => {
  const fighter = new Display();
  const [body, wave] = [box(30, 70), box(370, 190)];
  fighter.addChild(body);
  fighter.addChild(wave);
  wave.sinkToBackdrop(1);
  expect([fighter.width, fighter.height]).toEqual([30, 70]);
});

test('a display that sank before it was added, or that has moved, is drawn in the backdrop', () => {
  Display.draws = true;
  onTestFinished(() => {
    Display.draws = false;
  });
  const [field, fighter, clip, wave] = [new Display(), new Display(), new Display(), new Display()];
  field.openBackdrop();
  new Stage().addChild(field);
  field.addChild(fighter);
  clip.addChild(wave);
  wave.sinkToBackdrop(1);
  fighter.addChild(clip);
  const behindHim = wave.parentRenderLayer;
  field.addChild(clip);
  expect([behindHim, wave.parentRenderLayer]).toEqual([field.children[0], field.children[0]]);
});
