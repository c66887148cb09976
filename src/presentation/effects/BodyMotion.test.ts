import { expect, test } from 'vitest';
import { BodyMotion, type BodyState, BREATH_FRAMES } from './BodyMotion';

const STANDING: BodyState = {
  dx: 0,
  dy: 0,
  inAir: false,
  rests: true,
  guards: false,
  reels: false,
  trembles: false,
};
const [FEET, HEAD, FIST, CLOAK] = [
  [0, 0],
  [0, -70],
  [30, -40],
  [-30, -30],
] as const;

function run(motion: BodyMotion, frames: number, stir: Partial<BodyState> = {}): void {
  for (let i = 0; i < frames; i++) motion.step({ ...STANDING, ...stir });
}

function seen(motion: BodyMotion, point: readonly [number, number]) {
  const points = new Float32Array(point);
  motion.bend(points);
  return { x: points[0], y: points[1] };
}

test('a standing body breathes without moving its feet, and every breath is the same', () => {
  const motion = new BodyMotion();
  const heads: number[] = [];
  for (let i = 0; i < 2 * BREATH_FRAMES; i++) {
    run(motion, 1);
    heads.push(seen(motion, HEAD).y);
    expect(seen(motion, FEET).y).toBeCloseTo(0);
  }
  expect(Math.max(...heads) - Math.min(...heads)).toBeGreaterThan(2);
  expect(heads[BREATH_FRAMES]).toBeCloseTo(heads[0], 1);
});

test('a body stretches in a fall, flattens on landing, and then regains its height', () => {
  const motion = new BodyMotion();
  const tall = () => seen(motion, FEET).y - seen(motion, HEAD).y;
  run(motion, 12, { dy: 14, inAir: true, rests: false });
  expect(tall()).toBeGreaterThan(73);
  run(motion, 4);
  expect(tall()).toBeLessThan(67);
  run(motion, 60);
  expect(Math.abs(tall() - 70)).toBeLessThan(2.5);
});

test('a cloak trails behind during a run, a fist in front does not bend', () => {
  const [still, running] = [new BodyMotion(), new BodyMotion()];
  run(still, 20, { rests: false });
  run(running, 20, { rests: false, dx: 8 });
  expect(seen(running, CLOAK).x).toBeLessThan(seen(still, CLOAK).x - 3);
  expect(seen(running, FIST)).toEqual(seen(still, FIST));
});

test('a hit shakes the body from side to side, less and less, until the hit stop ends', () => {
  const motion = new BodyMotion();
  const places = Array.from({ length: 6 }, () => {
    run(motion, 1, { trembles: true });
    return seen(motion, FEET).x;
  });
  places.slice(1).forEach((x, i) => {
    expect(x * places[i]).toBeLessThan(0);
    expect(Math.abs(x)).toBeLessThan(Math.abs(places[i]));
  });
  run(motion, 1);
  expect(seen(motion, FEET).x).toBeCloseTo(0);
});

test('a turn first shows the old side, and soon the full width of the new one', () => {
  const motion = new BodyMotion();
  const breadth = () => seen(motion, FIST).x;
  motion.face(1, true);
  const whole = breadth();
  motion.face(-1, true);
  expect(breadth()).toBeLessThan(0);
  run(motion, 4);
  expect(Math.abs(breadth() - whole)).toBeLessThan(whole * 0.1);
});

test('a hit on the guard bends the body back over fixed feet, and then it straightens up', () => {
  const motion = new BodyMotion();
  run(motion, 4, { guards: true, dx: -6 });
  expect(seen(motion, HEAD).x).toBeLessThan(-3);
  expect(seen(motion, FEET).x).toBeCloseTo(0);
  run(motion, 40, { guards: true, rests: false });
  expect(Math.abs(seen(motion, HEAD).x)).toBeLessThan(0.5);
});

test('a hit dents the body at its own height until the hit stop ends', () => {
  const [high, low] = [new BodyMotion(), new BodyMotion()];
  high.reactToHit(-62, -1);
  low.reactToHit(-24, -1);
  run(high, 9, { trembles: true });
  run(low, 9, { trembles: true });
  expect(seen(high, HEAD).x).toBeLessThan(seen(low, HEAD).x - 4);
  expect(seen(low, FIST).x).toBeLessThan(FIST[0] - 4);
  run(high, 30, { rests: false });
  expect(Math.abs(seen(high, HEAD).x)).toBeLessThan(0.5);
});
