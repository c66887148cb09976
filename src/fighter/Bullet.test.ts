import { beforeEach, describe, expect, it, test } from 'vitest';
import type { SymbolData } from '../foundation/MovieData';
import { Bullet } from './Bullet';
import type { FighterMain } from './FighterMain';
import { HitVO } from './HitVO';
import type { FireParams } from './script/ScriptOps';
import { clipOf, GROUND, makeFighter, symbol, TestWorld } from './testing/fixture';

let world: TestWorld;
let shooter: FighterMain;
beforeEach(() => {
  world = TestWorld.open();
  shooter = makeFighter();
});

const SPARK = symbol(
  12,
  [{ at: [0, 11], mcName: 'main', x: -20, y: -10 }],
  [
    ['fly', 0],
    ['loop', 3],
    ['hit', 4],
    ['remove', 8],
  ],
);

const gone = new Set<Bullet>();

function shoot(params: FireParams | null = null, direct = 1, picture: SymbolData = SPARK): Bullet {
  const clip = clipOf(picture);
  clip.position.set(30, -40);
  shooter.getMC()?.innerClip.addChild(clip);
  shooter.direct = direct;
  const hit = new HitVO({ power: 100, hitType: 4 });
  hit.owner = shooter;
  const bullet = new Bullet(clip, params);
  bullet.onRemove = (removed) => gone.add(removed);
  bullet.setHitVO(hit);
  return bullet;
}

function fly(bullet: Bullet, frames: number): void {
  for (let i = 0; i < frames && !gone.has(bullet); i++) bullet.render();
}

/** Returns the frames until the projectile is removed, at most 100. */
function life(bullet: Bullet): number {
  for (let frame = 1; frame <= 100; frame++) {
    bullet.render();
    if (gone.has(bullet)) return frame;
  }
  return 100;
}

test.each([
  [1, 435, 415],
  [-1, 375, 329.05],
])(
  'fired with direct %i, a projectile and its hit box start at their place in the movie',
  (direct, x, left) => {
    const bullet = shoot(null, direct);
    expect([bullet.x, bullet.y]).toEqual([x, GROUND - 38]);
    const { currentArea } = (bullet.getCurrentHits() as HitVO[])[0];
    // The movie is 5 pixels beside the fighter; this offset is not mirrored.
    expect(currentArea?.x).toBeCloseTo(left, 5);
    expect(currentArea).toMatchObject({ y: GROUND - 48, width: 65.95, height: 40.5 });
  },
);

describe('flight', () => {
  const flights: [string, FireParams | null, number, [x: number, y: number]][] = [
    ['goes forward at speed 5 by default', null, 3, [15, 0]],
    ['stands still at speed 0', { x: 0 }, 3, [0, 0]],
    ['can go straight down', { x: 0, y: 2 }, 3, [0, 6]],
    ['gains twice "add" in each frame', { x: { start: 1, add: 1 } }, 3, [1 + 3 + 5, 0]],
    ['speeds up to "max"', { x: { start: 1, add: 1, max: 4 } }, 4, [1 + 3 + 4 + 4, 0]],
    ['slows down to "min"', { x: { start: 30, add: -1, min: 27 } }, 4, [30 + 28 + 27 + 27, 0]],
    ['rises at "max" or faster', { x: 0, y: { start: -1, add: -1, max: -4 } }, 3, [0, -1 - 4 - 6]],
  ];
  test.each(flights)('%s', (_, params, frames, [dx, dy]) => {
    for (const direct of [1, -1]) {
      const bullet = shoot(params, direct);
      const { x, y } = bullet;
      fly(bullet, frames);
      expect((bullet.x - x) * direct).toBeCloseTo(dx);
      expect(bullet.y - y).toBeCloseTo(dy);
    }
  });
});

test.each([
  [0.7, 21],
  [0.25, 8],
  [0, 100],
  [-1, 100],
  [undefined, 100],
])('with a hold of %s a projectile lasts for %i frames (100: no limit)', (hold, frames) => {
  expect(life(shoot({ x: 0, hold }))).toBe(frames);
});

test('a projectile with "timeout" flies on and plays "hit_over" at the end of its time', () => {
  const picture = symbol(
    9,
    [],
    [
      ['fly', 0],
      ['timeout', 2],
      ['hit_over', 4],
    ],
  );
  const bullet = shoot({ x: 1, hold: 0.1 }, 1, picture);
  fly(bullet, 5);
  expect(bullet.mc?.getCurrFrame()).toBe(4);
  expect(bullet.x).toBe(440);
  expect(bullet.isAttacking()).toBe(true);
  bullet.renderAnimate();
  expect(bullet.isAttacking()).toBe(false);
  for (let i = 0; i < 3; i++) bullet.renderAnimate();
  expect(gone).toContain(bullet);
});

describe('a hit by a projectile', () => {
  const strike = (bullet: Bullet, target: FighterMain | null = makeFighter()) =>
    bullet.hit(new HitVO({ power: 100 }), target);

  it('counts, and the last one stops the projectile until its clip has ended', () => {
    const bullet = shoot({ hits: 2 });
    strike(bullet);
    expect(bullet.isAttacking()).toBe(true);
    strike(bullet);
    expect(bullet.isAttacking()).toBe(false);
    const { x } = bullet;
    fly(bullet, 5);
    expect(bullet.x).toBe(x);
    for (let i = 0; i < 3; i++) bullet.renderAnimate();
    expect(gone).toContain(bullet);
  });

  it('brings qi to the fighter who has fired it', () => {
    strike(shoot());
    expect(shooter.qi).toBeCloseTo(10);
    expect(world.hurting).toHaveLength(1);
  });

  it('changes the speed only on an axis with "hit"', () => {
    const bullet = shoot({ x: { start: 10, hit: 2 }, y: 1 }, -1);
    strike(bullet);
    const { x, y } = bullet;
    fly(bullet, 1);
    expect([bullet.x - x, bullet.y - y]).toEqual([-2, 1]);
  });

  it('slows the projectile down more each time when the target is cornered', () => {
    const bullet = shoot({ x: { start: 8, hit: 2 }, y: 0 });
    const cornered = makeFighter();
    cornered.setIsTouchSide(true);
    const ways = [1, 2, 3].map(() => {
      strike(bullet, cornered);
      const { x } = bullet;
      fly(bullet, 1);
      return bullet.x - x;
    });
    expect(ways).toEqual([1, 0.5, 0]);
  });

  it('counts on the ground, too', () => {
    const bullet = shoot({ x: 0, y: 30, hits: 1 });
    fly(bullet, 2);
    expect(bullet.isAttacking()).toBe(false);
    expect(world.of('shake')).toEqual([[0, 1, 200]]);
  });

  it('removes the projectile when its clip has no label "hit"', () => {
    const bullet = shoot({ hits: 1 }, 1, symbol(9, [], [['loop', 0]]));
    strike(bullet);
    expect(gone).toContain(bullet);
  });
});

test.each([
  [100, 100, false, false],
  [300, 100, true, false],
])(
  'when projectiles with %i and %i health meet, they stay active: %s, %s',
  (one, two, oneLives, twoLives) => {
    const [a, b] = [shoot({ hp: one, hits: 1 }), shoot({ hp: two, hits: 1 }, -1)];
    const [hitA, hitB] = [a, b].map((bullet) => (bullet.getCurrentHits() as HitVO[])[0]);
    b.beHit(hitA);
    a.hit(hitA, b);
    a.beHit(hitB);
    b.hit(hitB, a);
    expect([a.isAttacking(), b.isAttacking()]).toEqual([oneLives, twoLives]);
    expect(shooter.qi).toBe(0);
  },
);

test('a projectile ends with a clip without labels, but not with one that loops', () => {
  const [short, endless] = [shoot(null, 1, symbol(4)), shoot()];
  for (let i = 0; i < 3; i++) {
    short.renderAnimate();
    endless.renderAnimate();
  }
  expect([gone.has(short), gone.has(endless)]).toEqual([true, false]);
  expect(endless.mc?.getCurrFrame()).toBe(0);
});

test('a projectile with "timeout" but no "hit_over" is removed at the end of its time', () => {
  const ice = symbol(
    12,
    [],
    [
      ['loop', 3],
      ['timeout', 8],
    ],
  );
  expect(life(shoot({ x: 0, hold: 0.5 }, 1, ice))).toBe(15);
});

test.each<[string, boolean, FireParams]>([
  ['without any limit', false, { x: { start: 9, hit: 1 } }],
  ['with hits left', true, { x: { start: 9, hit: 1 }, hits: 50 }],
  ['that never flew', true, { x: 0 }],
])('a projectile %s stays active after it has stopped: %s', (_what, staysArmed, params) => {
  const bullet = shoot(params);
  const cornered = makeFighter();
  cornered.setIsTouchSide(true);
  for (let i = 0; i < 6; i++) {
    fly(bullet, 1);
    if (bullet.isAttacking()) bullet.hit(new HitVO({ power: 10 }), cornered);
  }
  fly(bullet, 2);
  expect(bullet.isAttacking()).toBe(staysArmed);
});

test('a projectile that a cornered target has stopped ends after 50 frames', () => {
  const bullet = shoot({ x: { start: 5, hit: 2 }, hold: 10, hits: 100 });
  const cornered = makeFighter();
  cornered.setIsTouchSide(true);
  for (let i = 0; i < 3; i++) {
    fly(bullet, 1);
    bullet.hit(new HitVO({ power: 10 }), cornered);
  }
  expect(life(bullet)).toBe(50);
});

test('a projectile is removed outside the stage', () => {
  expect(life(shoot({ x: 100 }))).toBe(6);
});
