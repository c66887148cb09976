import { afterEach, describe, expect, test } from 'vitest';
import { GameMode } from '../content/GameMode';
import { Display } from '../engine/Display';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { BaseGameSprite } from './BaseGameSprite';
import type { IHit } from './IGameSprite';

const MOVIE = {
  fileName: 'made-up',
  mcObjs: { root: { totalFrame: 3, frameTime: 33, layers: [] } },
} as unknown as MovieData;

const makeSprite = () => new BaseGameSprite(new MivraClip([], MOVIE, 'root'));

/** Returns how far a sprite moves in each frame. */
function movesPerFrame(sprite: BaseGameSprite, axis: 'x' | 'y', frames: number, act: () => void): number[] {
  return Array.from({ length: frames }, () => {
    const before = sprite[axis];
    act();
    return Math.round((sprite[axis] - before) * 1e6) / 1e6;
  });
}

describe('speed and damping', () => {
  test.each<[string, (sprite: BaseGameSprite) => void, number[]]>([
    [
      'damping stops the sprite without turning it back',
      (s) => [s.setVelocity(3, 0), s.setDamping(1, 0)],
      [3, 1, 0, 0],
    ],
    ['a negative damping has no effect', (s) => [s.setVelocity(4, 0), s.setDamping(-0.5, 0)], [4, 4, 4, 4]],
    ['setVelocity resets the damping', (s) => [s.setDamping(1, 1), s.setVelocity(4, 0)], [4, 4, 4, 4]],
    [
      'setDampingX does not double the damping, as setDamping does',
      (s) => [s.setVelocity(-3, 0), s.setDampingX(1)],
      [-3, -2, -1, 0],
    ],
    ['setVec2 adds a second velocity', (s) => [s.setVelocity(1, 0), s.setVec2(5, 0, 0.5, 0)], [6, 3, 1, 1]],
  ])('%s', (_, set, expected) => {
    const sprite = makeSprite();
    set(sprite);
    expect(movesPerFrame(sprite, 'x', 4, () => sprite.render())).toEqual(expected);
    expect(sprite.mc?.x).toBe(sprite.x);
  });

  test('half the speed rate halves movement and damping', () => {
    const sprite = makeSprite();
    sprite.setVelocity(4, 0);
    sprite.setDamping(1, 0);
    sprite.setSpeedRate(0.5);
    const gone = movesPerFrame(sprite, 'x', 4, () => sprite.render());
    expect(gone).toEqual([2, 1.5, 1, 0.5]);
  });

  test('a jump of the usual power rises 120 pixels', () => {
    const sprite = makeSprite();
    sprite.setVelocity(0, -15);
    sprite.setDamping(0, 0.5);
    for (let i = 0; i < 20; i++) sprite.render();
    expect([sprite.y, sprite.getVecY()]).toEqual([-120, 0]);
  });
});

describe('gravity', () => {
  test('grows up to its cap, and starts with G_ON_FLOOR after standing', () => {
    const sprite = makeSprite();
    sprite.heavy = 3;
    const fall = (frames: number) => movesPerFrame(sprite, 'y', frames, () => sprite.applayG(32));
    expect(fall(12)).toEqual([3, 6, 9, 12, 15, 18, 21, 24, 27, 30, 32, 32]);
    sprite.setInAir(false);
    expect(fall(1)).toEqual([7]);
  });

  test('has no effect while the sprite rises or isApplyG is off', () => {
    const sprite = makeSprite();
    sprite.applayG(32);
    sprite.setVelocity(0, -1);
    sprite.setVec2(0, 5);
    expect(movesPerFrame(sprite, 'y', 1, () => sprite.applayG(32))).toEqual([0]);
    sprite.setVelocity(0, 0);
    sprite.isApplyG = false;
    expect(movesPerFrame(sprite, 'y', 1, () => sprite.applayG(32))).toEqual([0]);
    sprite.isApplyG = true;
    expect(movesPerFrame(sprite, 'y', 1, () => sprite.applayG(32))).toEqual([2]);
  });
});

describe('health', () => {
  const mode = GameMode.currentMode;
  afterEach(() => {
    GameMode.currentMode = mode;
  });

  test.each([
    ['the sprite lives on with 0 health', GameMode.SINGLE_VS_CPU, 1000, [0, true]],
    ['the sprite dies below 0', GameMode.SINGLE_VS_CPU, 1001, [0, false]],
    ['training refills the health', GameMode.TRAINING, 1001, [1000, true]],
  ])('%s', (_, currentMode, damage, expected) => {
    GameMode.currentMode = currentMode;
    const sprite = makeSprite();
    sprite.loseHp(damage);
    expect([sprite.hp, sprite.isAlive]).toEqual(expected);
  });

  test('healing stops at the maximum and revives no dead sprite', () => {
    const sprite = makeSprite();
    sprite.loseHp(20);
    sprite.addHp(50);
    expect(sprite.hp).toBe(1000);
    sprite.loseHp(1001);
    sprite.addHp(50);
    expect([sprite.hp, sprite.isAlive]).toEqual([50, false]);
  });
});

describe('delayed calls', () => {
  test.each(['delayCall', 'setAnimateFrameOut'] as const)(
    '%s runs each call after its number of passes',
    (queue) => {
      const sprite = makeSprite();
      const log: string[] = [];
      const note = (text: string) => () => void log.push(text);
      const again = () => {
        log.push('again');
        sprite[queue](again, 1);
      };
      sprite[queue](note('third'), 3);
      sprite[queue](again, 1);
      sprite[queue](note('at once'), 0);
      const passes = Array.from({ length: 3 }, () => {
        if (queue === 'delayCall') sprite.render();
        else sprite.renderAnimate();
        return log.splice(0).join();
      });
      expect(passes).toEqual(['again,at once', 'again', 'third,again']);
    },
  );

  test('a call that throws runs once and does not stop the others', () => {
    const sprite = makeSprite();
    let ran = 0;
    sprite.setAnimateFrameOut(() => {
      throw new Error('broken');
    }, 1);
    sprite.setAnimateFrameOut(() => ran++, 1);
    expect(() => sprite.renderAnimate()).toThrow('broken');
    sprite.renderAnimate();
    expect(ran).toBe(1);
  });

  test('are dropped when the sprite is destroyed', () => {
    const sprite = makeSprite();
    const clip = sprite.mc;
    sprite.delayCall(() => sprite.destory(false), 1);
    sprite.delayCall(() => expect.unreachable(), 1);
    sprite.delayCall(() => expect.unreachable(), 2);
    sprite.render();
    sprite.setVelocity(5, 0);
    sprite.render();
    expect([sprite.x, sprite.mc, sprite.isAlive, sprite.isAllowBeHit]).toEqual([0, clip, false, false]);
    sprite.destory();
    expect(sprite.mc).toBeNull();
  });
});

test('setting the scale turns the clip to the right until direct is set', () => {
  const sprite = makeSprite();
  sprite.direct = -1;
  sprite.scale = 3;
  expect(sprite.mc?.scaleX).toBe(3);
  sprite.direct = -1;
  expect([sprite.mc?.scaleX, sprite.mc?.scaleY]).toEqual([-3, 3]);
});

test('a hit draws the attacker in front of the target and moves no other sprite', () => {
  const layer = new Display();
  const [one, two] = [makeSprite(), makeSprite()];
  const between = new Display();
  const [a, b] = [one.mc as MivraClip, two.mc as MivraClip];
  layer.addChild(a, between, b);
  const hit = {} as IHit;
  one.hit(hit, two);
  expect(layer.children).toEqual([b, between, a]);
  one.hit(hit, two);
  one.hit(hit, null);
  expect(layer.children).toEqual([b, between, a]);
  new Display().addChild(b);
  two.hit(hit, one);
  expect(layer.children).toEqual([between, a]);
});
