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

/** Frames until it is gone, at most 100. */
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
])('facing %i it leaves from its place in the movie, box and all', (direct, x, left) => {
  const bullet = shoot(null, direct);
  expect([bullet.x, bullet.y]).toEqual([x, GROUND - 38]);
  const { currentArea } = (bullet.getCurrentHits() as HitVO[])[0];
  // The movie stands 5 beside its fighter, which no facing mirrors.
  expect(currentArea?.x).toBeCloseTo(left, 5);
  expect(currentArea).toMatchObject({ y: GROUND - 48, width: 65.95, height: 40.5 });
});

describe('flight', () => {
  const flights: [string, FireParams | null, number, [x: number, y: number]][] = [
    ['without a word', null, 3, [15, 0]],
    ['at speed 0 stands', { x: 0 }, 3, [0, 0]],
    ['straight down', { x: 0, y: 2 }, 3, [0, 6]],
    ['gains twice what is added', { x: { start: 1, add: 1 } }, 3, [1 + 3 + 5, 0]],
    ['gains no more than its limit', { x: { start: 1, add: 1, max: 4 } }, 4, [1 + 3 + 4 + 4, 0]],
    ['slows down to its limit', { x: { start: 30, add: -1, min: 27 } }, 4, [30 + 28 + 27 + 27, 0]],
    ['rises ever faster', { x: 0, y: { start: -1, add: -1, max: -4 } }, 3, [0, -1 - 4 - 6]],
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
])('held for %s seconds it lives %i frames', (hold, frames) => {
  expect(life(shoot({ x: 0, hold }))).toBe(frames);
});

test('at the end of its time it plays an end of its own, flying on', () => {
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

describe('a strike', () => {
  const strike = (bullet: Bullet, target: FighterMain | null = makeFighter()) =>
    bullet.hit(new HitVO({ power: 100 }), target);

  it('counts, and the last one stops it in the air until its clip has ended', () => {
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

  it('pays the fighter who has fired', () => {
    strike(shoot());
    expect(shooter.qi).toBeCloseTo(10);
    expect(world.hurting).toHaveLength(1);
  });

  it('changes its speed only where that is asked for', () => {
    const bullet = shoot({ x: { start: 10, hit: 2 }, y: 1 }, -1);
    strike(bullet);
    const { x, y } = bullet;
    fly(bullet, 1);
    expect([bullet.x - x, bullet.y - y]).toEqual([-2, 1]);
  });

  it('slows it ever more against a victim at the side of the stage', () => {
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

  it('on the ground counts too', () => {
    const bullet = shoot({ x: 0, y: 30, hits: 1 });
    fly(bullet, 2);
    expect(bullet.isAttacking()).toBe(false);
    expect(world.of('shake')).toEqual([[0, 1, 200]]);
  });

  it('leaves nothing hanging when the clip has no end for it', () => {
    const bullet = shoot({ hits: 1 }, 1, symbol(9, [], [['loop', 0]]));
    strike(bullet);
    expect(gone).toContain(bullet);
  });
});

test.each([
  [100, 100, false, false],
  [300, 100, true, false],
])('projectiles of strength %i and %i meet: they live on %s, %s', (one, two, oneLives, twoLives) => {
  const [a, b] = [shoot({ hp: one, hits: 1 }), shoot({ hp: two, hits: 1 }, -1)];
  const [hitA, hitB] = [a, b].map((bullet) => (bullet.getCurrentHits() as HitVO[])[0]);
  b.beHit(hitA);
  a.hit(hitA, b);
  a.beHit(hitB);
  b.hit(hitB, a);
  expect([a.isAttacking(), b.isAttacking()]).toEqual([oneLives, twoLives]);
  expect(shooter.qi).toBe(0);
});

test('a clip without labels ends with its last frame, one that loops does not', () => {
  const [short, endless] = [shoot(null, 1, symbol(4)), shoot()];
  for (let i = 0; i < 3; i++) {
    short.renderAnimate();
    endless.renderAnimate();
  }
  expect([gone.has(short), gone.has(endless)]).toEqual([true, false]);
  expect(endless.mc?.getCurrFrame()).toBe(0);
});

test('what has an end for its time but none for its hits is gone with its time', () => {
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
  ['a swarm without an end', false, { x: { start: 9, hit: 1 } }],
  ['one that has still to strike', true, { x: { start: 9, hit: 1 }, hits: 50 }],
  ['a trap that never flew', true, { x: 0 }],
])('%s lies armed where it has come to rest: %s', (_what, staysArmed, params) => {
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

test('whoever stops it against the side of the stage is let go before two seconds are over', () => {
  const bullet = shoot({ x: { start: 5, hit: 2 }, hold: 10, hits: 100 });
  const cornered = makeFighter();
  cornered.setIsTouchSide(true);
  for (let i = 0; i < 3; i++) {
    fly(bullet, 1);
    bullet.hit(new HitVO({ power: 10 }), cornered);
  }
  expect(life(bullet)).toBe(50);
});

test('it is forgotten beyond the stage', () => {
  expect(life(shoot({ x: 100 }))).toBe(6);
});
