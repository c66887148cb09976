import { beforeEach, describe, expect, test } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import { BaseGameSprite } from '../fighter/BaseGameSprite';
import type { IHit } from '../fighter/IGameSprite';
import { clipOf, symbol } from '../fighter/testing/fixture';
import { GameMainLogicCtrler } from './GameMainLogicCtrler';
import { TeamMap } from './TeamMap';
import { TeamVO } from './TeamVO';

let told: string[];
let logic: GameMainLogicCtrler;
let teams: TeamVO[];

/** A sprite whose body box, 40 pixels wide, is also its hit box. It records what happens to it. */
class Body extends BaseGameSprite {
  strikes = false;
  onStep = () => {};

  constructor(
    readonly name: string,
    x: number,
  ) {
    super(clipOf(symbol(1)));
    this.x = x;
  }
  override render(): void {
    told.push(`${this.name} steps`);
    this.onStep();
  }
  override getBodyArea(): Rectangle {
    return new Rectangle(this.x - 20, 0, 40, 50);
  }
  override getCurrentHits(): IHit[] | null {
    return this.strikes ? [{ id: this.name, power: 1, currentArea: this.getBodyArea() }] : null;
  }
  override beHit(hit: IHit): void {
    told.push(`${hit.id} hits ${this.name}`);
  }
}

const join = (side: 1 | 2, body: Body) => {
  teams[side - 1].addChild(body);
  return body;
};

beforeEach(() => {
  told = [];
  teams = [new TeamVO(1), new TeamVO(2)];
  const map = new TeamMap();
  for (const team of teams) map.add(team);
  logic = new GameMainLogicCtrler();
  logic.initlize(null, map);
});

interface Meeting {
  /** From the body of side 1 to that of side 2. */
  readonly distance: number;
  readonly speeds?: readonly [number, number];
  readonly weights?: readonly [number, number];
  readonly atEdge?: readonly [boolean, boolean];
  readonly crosses?: boolean;
}

test.each<[string, Meeting, [number, number]]>([
  ['are pushed apart by half each', { distance: 20 }, [-2.5, 2.5]],
  ['on the same spot are pushed apart', { distance: 0 }, [2.5, -2.5]],
  ['that only touch are not pushed', { distance: 38 }, [0, 0]],
  ['are pushed apart by weight', { distance: 20, weights: [1, 4] }, [-4.5, 0.5]],
  ['move at half speed when one walks into the other', { distance: 38, speeds: [10, 0] }, [-5, 5]],
  ['that move apart are not pushed', { distance: 20, speeds: [-5, 0] }, [0, 0]],
  ['are not pushed off the stage', { distance: 20, speeds: [0, -10], atEdge: [true, false] }, [0, 15]],
  ['do not push when one of them dashes', { distance: 20, speeds: [30, 0], crosses: true }, [0, 0]],
])('two bodies %s', (_what, { distance, speeds, weights, atEdge, crosses }, moved) => {
  const bodies = [new Body('one', 100), new Body('two', 100 + distance)];
  bodies[0].isCross = crosses ?? false;
  bodies.forEach((body, i) => {
    body.setVelocity(speeds?.[i] ?? 0);
    body.heavy = weights?.[i] ?? 2;
    body.setIsTouchSide(atEdge?.[i] ?? false);
  });
  logic.checkBodyHit(bodies[0], bodies[1]);
  expect([bodies[0].x - 100, bodies[1].x - 100 - distance]).toEqual(moved);
});

describe('hits', () => {
  const frame = (isTick = true) => {
    told = [];
    if (isTick) logic.renderAnimate();
    logic.render();
    return told.filter((line) => line.includes('hits'));
  };

  test('of both sides can land on the same frame, side 1’s first, but only when the animation steps', () => {
    const [one, two] = [join(1, new Body('one', 100)), join(2, new Body('two', 110))];
    one.strikes = two.strikes = true;
    expect(frame()).toEqual(['one hits two', 'two hits one']);
    expect(frame(false)).toEqual([]);
    one.isAllowBeHit = false;
    expect(frame()).toEqual(['one hits two']);
    logic.renderHit = false;
    expect(frame()).toEqual([]);
  });

  test.each<1 | 2>([1, 2])('of a sprite that side %i adds during its step land in the same frame', (side) => {
    const shooter = join(side, new Body('shooter', 500));
    join(side === 1 ? 2 : 1, new Body('enemy', 100));
    shooter.onStep = () => {
      const spawn = join(side, new Body('new', 110));
      spawn.strikes = true;
      shooter.onStep = () => {};
    };
    expect(frame()).toEqual(['new hits enemy']);
    expect(told).toContain('new steps');
  });
});

test('the sides take turns in stepping first, and hits land after all steps', () => {
  const bodies = [join(1, new Body('one', 100)), join(2, new Body('two', 110))];
  for (const body of bodies) body.strikes = true;
  const orders = [1, 2, 3].map(() => {
    told = [];
    logic.renderAnimate();
    logic.render();
    return told.map((line) => line.split(' ')[0]).join(' ');
  });
  expect(orders).toEqual(['one two one two', 'two one one two', 'one two one two']);
});

test('every sprite steps, even if another one is removed meanwhile', () => {
  const leaving = join(1, new Body('first', 100));
  join(1, new Body('second', 300));
  leaving.onStep = () => teams[0].removeChild(leaving);
  logic.render();
  expect(told).toEqual(['first steps', 'second steps']);
});
