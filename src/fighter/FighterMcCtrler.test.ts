import { beforeEach, describe, expect, it, test } from 'vitest';
import { GameConfig } from '../content/GameConfig';
import { HitType } from '../content/HitType';
import { Bullet } from './Bullet';
import { FighterActionState as State } from './FighterActionState';
import { HitVO } from './HitVO';
import type { Command } from './script/commands';
import { hit } from './script/FighterTable';
import type { HitDefinition } from './script/ScriptOps';
import { clipOf, type FighterWish, frameOf, GROUND, symbol } from './testing/fixture';
import { labelOf, movesOf, Ring } from './testing/Ring';

/** A fighter with a combo of two attacks. The second one knocks away. */
const FIGHTER: FighterWish = {
  hits: [hit('k1', 50, 1, 4, 0, 500), hit('k2', 80, 6, 6, -6, 500, 1)],
  things: [
    { at: [frameOf('砍1') + 2, frameOf('砍1') + 3], mcName: 'k1atm', x: 60, y: -50 },
    { at: [frameOf('砍2') + 2, frameOf('砍2') + 3], mcName: 'k2atm', x: 60, y: -50 },
    { at: [frameOf('招1'), frameOf('招1') + 9], mcName: 'hand', x: 40, y: -30 },
  ],
  frames: {
    走: { [frameOf('走') + 9]: [['loop', '走']] },
    砍1: { [frameOf('砍1') + 5]: [['setAttack', '砍2']] },
    瞬步: { [frameOf('瞬步')]: [['dash']], [frameOf('瞬步') + 5]: [['dashStop']] },
  },
};

let ring: Ring;
beforeEach(() => {
  ring = new Ring(FIGHTER).step(5);
});

const lost = () => ring.two.hpMax - ring.two.hp;
const strikeBack = () => ring.one.beHit(new HitVO({ power: 10, hitType: 2 }));
const isUp = () => labelOf(ring.two) === '站立';

describe('a fighter on the ground', () => {
  it('walks while a direction is held, and turns without stopping', () => {
    const start = ring.one.x;
    ring.want(1, 'moveLEFT').step(4);
    expect(ring.one.x).toBe(start - 3 * ring.one.speed);
    ring.want(1, 'moveRIGHT').step();
    expect([labelOf(ring.one), ring.one.direct]).toEqual(['走', 1]);
    ring.want(1).step();
    expect(labelOf(ring.one)).toBe('站立');
  });

  it('cannot be hit during a dash', () => {
    ring.tap(2, 'dash');
    ring.hit({});
    ring.step(3);
    expect(lost()).toBe(0);
    expect(ring.two.energy).toBe(80);
    ring.step(4);
    ring.hit({});
    expect(lost()).toBe(50);
  });

  it('can overdraw the energy for one dash, not for two', () => {
    ring.one.energy = 10;
    ring.tap(1, 'dash');
    expect(labelOf(ring.one)).toBe('瞬步');
    ring.until(() => labelOf(ring.one) === '站立');
    ring.tap(1, 'dash');
    expect(labelOf(ring.one)).toBe('站立');
  });

  it('can throw only a target that is close and not stunned', () => {
    const throws = () => {
      ring.tap(1, 'catch1');
      return labelOf(ring.one) === '摔1';
    };
    ring.two.x = ring.one.x + 200;
    expect(throws()).toBe(false);
    ring.two.x = ring.one.x + 130;
    ring.hit({ hurtTime: 400 });
    expect(throws()).toBe(false);
    ring.until(isUp);
    ring.two.x = ring.one.x + 130;
    ring.step();
    expect(throws()).toBe(true);
  });
});

describe('a fighter in the air', () => {
  const peakOf = (...jumps: number[]) => {
    let peak = GROUND;
    for (let frame = 0; frame < 90; frame++) {
      ring.want(1, ...(jumps.includes(frame) ? (['jump'] as const) : [])).step();
      peak = Math.min(peak, ring.one.y);
    }
    expect([ring.one.y, labelOf(ring.one)]).toEqual([GROUND, '站立']);
    return GROUND - peak;
  };

  it('leaves the ground after a short take-off', () => {
    ring.tap(1, 'jump');
    expect([labelOf(ring.one), ring.one.y]).toEqual(['起跳', GROUND]);
    ring.step(2);
    expect(ring.one.y).toBeLessThan(GROUND);
  });

  it('can jump twice, not three times', () => {
    const once = peakOf(0);
    const twice = peakOf(0, 20);
    expect(twice).toBeGreaterThan(once);
    expect(peakOf(0, 20, 40)).toBe(twice);
  });

  it('cannot jump any more after a dash', () => {
    ring.tap(1, 'jump').step(4).tap(1, 'dash');
    expect([labelOf(ring.one), ring.one.energy]).toEqual(['瞬步', 70]);
    ring.until(() => labelOf(ring.one) !== '瞬步');
    const height = ring.one.y;
    ring.want(1, 'jump').step(3);
    expect(ring.one.y).toBeGreaterThanOrEqual(height);
  });

  it('can attack once in each jump', () => {
    for (const _ of [1, 2]) {
      ring.tap(1, 'jump').step(4).tap(1, 'attackAIR');
      expect(labelOf(ring.one)).toBe('跳砍');
      ring.until(() => labelOf(ring.one) === '落');
      ring.tap(1, 'attackAIR');
      expect(labelOf(ring.one)).not.toBe('跳砍');
      ring.until(() => labelOf(ring.one) === '站立');
    }
  });
});

describe('a combo', () => {
  it('stuns the target, knocks it away and lets it get up', () => {
    ring.want(1, 'attack').until(() => ring.two.actionState === State.HURT_ING);
    ring.until(() => ring.two.actionState === State.HURT_FLYING);
    expect(lost()).toBe(130);
    ring.want(1).until(() => ring.two.actionState === State.HURT_DOWN);
    ring.until(isUp);
    ring.step();
    expect(ring.two.isAllowBeHit).toBe(true);
  });

  it('allows a quick get-up at the bounce, for energy', () => {
    ring.hit({ hurtType: 1, hitx: 6, hity: -6 });
    ring.want(2, 'dashJump').until(() => labelOf(ring.two) === '起身');
    expect(ring.two.actionState).toBe(State.HURT_DOWN_TAN);
    expect([ring.two.energy, ring.two.isAllowBeHit, ring.events]).toEqual([70, false, ['HURT_RESUME']]);
  });

  it('allows no quick get-up after too much damage', () => {
    ring.hit({ hurtType: 1, hitx: 6, hity: -6, power: 400 });
    ring.want(2, 'dashJump').until(isUp);
    expect(ring.two.energy).toBe(100);
  });

  test.each([
    ['for half a bar of energy and one bar of qi', {}, 50, 100, true],
    ['not after a guard breaker', { isBreakDef: true }, 100, 300, false],
    ['not during a super move', { id: 'bs' }, 100, 300, false],
    ['not without qi', {}, 100, 99, false],
    ['not after too much damage', { power: 211 }, 100, 300, false],
  ])('allows an escape: %s', (_, definition, energy, qi, escapes) => {
    ring.hit({ hurtTime: 3000, ...definition }, 'id' in definition ? definition.id : 'k1');
    Object.assign(ring.two, { energy, qi });
    ring.tap(2, 'specailSkill').step(6);
    expect(ring.two.actionState === State.NORMAL).toBe(escapes);
  });

  test.each<[string, HitDefinition, (frame: number) => void, least: number, most: number]>([
    ['ends a second after the last attack', {}, () => {}, 30, 30],
    ['goes on while the attacker attacks', {}, (frame) => void (frame < 40 && ring.want(1, 'zhao1')), 70, 80],
    ['ends when the attacker is hit', {}, (frame) => void (frame === 10 && strikeBack()), 11, 11],
    ['lasts for its full time with "holds", up to 15 seconds', { holds: true }, () => {}, 453, 453],
    ['is short for a dead fighter', { holds: true, power: 5000 }, () => {}, 30, 33],
  ])('a long stun %s', (_, definition, meanwhile, least, most) => {
    ring.hit({ hurtTime: 1_000_000, ...definition });
    let frames = 0;
    for (; ring.two.actionState === State.HURT_ING && frames < 1000; frames++) {
      ring.want(1);
      meanwhile(frames);
      ring.step();
    }
    expect(frames).toBeGreaterThanOrEqual(least);
    expect(frames).toBeLessThanOrEqual(most);
  });
});

test.each([
  ['at the side of the stage pushes the attacker back', true, -1],
  ['away from the sides does not move the attacker', false, 0],
])('a hit on a target %s', (_, isCornered, way) => {
  const { x } = ring.one;
  ring.two.setIsTouchSide(isCornered);
  ring.two.x = x + 60;
  ring.hit({ hitx: 8 });
  ring.step(5);
  expect(Math.sign(ring.one.x - x)).toBe(way);
});

describe('a guard', () => {
  const guard = (frames = 2) => ring.want(2, 'defense').step(frames);

  test.each([
    ['stops a hit', {}, 2.5, State.DEFENCE_ING],
    ['stops one guard breaker', { isBreakDef: true }, 2.5, State.DEFENCE_ING],
    ['does not stop a throw', { isBreakDef: true, hitType: 11 }, 50, State.HURT_ING],
  ])('%s', (_, definition, cost, state) => {
    guard();
    ring.hit(definition);
    expect([lost(), ring.two.actionState]).toEqual([cost, state]);
  });

  it('breaks without energy and leaves the fighter stunned for 42 frames', () => {
    guard();
    ring.two.energy = 15;
    ring.hit({ power: 100, hurtTime: 100 });
    expect([lost(), ring.two.energyOverLoad]).toEqual([15, false]);
    expect(ring.until(isUp)).toBe(42);
  });

  it('breaks for the same time after a long stun that ended early', () => {
    ring.hit({ hurtTime: 5000 });
    strikeBack();
    ring.until(isUp);
    guard();
    ring.two.energy = 0;
    ring.hit({});
    strikeBack();
    expect(ring.until(isUp)).toBe(42);
  });

  it('must face the attacker', () => {
    guard();
    ring.two.direct = 1;
    ring.one.x = ring.two.x - 100;
    ring.hit({});
    expect(lost()).toBe(50);
  });

  it('goes up again if it is hit while it is lowered', () => {
    ring.tap(2, 'defense');
    ring.until(() => labelOf(ring.two) === '防御恢复');
    ring.hit({});
    ring.want(2, 'moveRIGHT').step(3).want(2);
    expect([labelOf(ring.two), lost()]).toEqual(['防御', 2.5]);
    ring.until(isUp);
  });

  it('still stops a hit shortly after its button is released', () => {
    ring.tap(2, 'defense').step(4);
    ring.hit({});
    expect(lost()).toBe(2.5);
    ring.until(isUp);
    ring.hit({});
    expect(lost()).toBe(52.5);
  });
});

describe('armour', () => {
  const strike = () => {
    ring.tap(2, 'zhao1');
    movesOf(ring.two).setSteelBody(true);
  };

  it('takes a third off the damage and keeps the move going, and can be hit again', () => {
    strike();
    ring.hit({});
    expect([lost(), labelOf(ring.two), ring.two.isAllowBeHit]).toEqual([32.5, '招1', false]);
    ring.step(3);
    expect(ring.two.isAllowBeHit).toBe(true);
  });

  it.each([
    ['a normal hit', false, {}, 1],
    ['a guard breaker, twice as far', false, { isBreakDef: true }, 2],
    ['no hit if it is super armour', true, {}, 0],
  ])('is pushed by %s', (_, isSuper, definition, force) => {
    strike();
    movesOf(ring.two).setSteelBody(true, isSuper);
    const { x } = ring.two;
    ring.hit({ hitx: 6, ...definition });
    ring.step();
    expect(ring.two.x - x).toBe(6 * force);
  });

  it('that is switched off during a move lets the fighter be hit again', () => {
    strike();
    ring.hit({});
    movesOf(ring.two).setSteelBody(false);
    ring.step(3);
    expect([labelOf(ring.two), ring.two.isAllowBeHit]).toEqual(['招1', true]);
  });

  test.each([
    ['a super move', 'bs', {}],
    ['a throw', 'k1', { hitType: 11, isBreakDef: true }],
  ])('is broken by %s', (_, id, definition) => {
    strike();
    ring.hit(definition, id);
    expect([lost(), ring.two.isSteelBody]).toEqual([50, false]);
  });

  it('ends with the move', () => {
    strike();
    ring.until(isUp);
    expect(ring.two.isSteelBody).toBe(false);
  });

  it('ends with a jump out of the move, and the fighter can be hit', () => {
    strike();
    ring.hit({});
    movesOf(ring.two).setJump();
    ring.tap(2, 'jump');
    expect([ring.two.isSteelBody, ring.two.isAllowBeHit]).toEqual([false, true]);
  });
});

// A free label is one that a script plays after `idle`. It belongs to no move, so the fighter can act during it.
describe('a move that ends in the air', () => {
  /** Starts the attack of a new fighter that has the given frame scripts. */
  const rise = (frames: FighterWish['frames']) => {
    ring = new Ring({ ...FIGHTER, frames: { ...FIGHTER.frames, ...frames } }).step(5);
    ring.tap(1, 'attack');
  };
  const hasLanded = () => labelOf(ring.one) === '站立' && ring.one.y === GROUND && !ring.one.isInAir;
  const at = frameOf('砍1') + 1;
  const leap: Command[] = [['fc.moveOnce', 0, -200], ['idle'], ['gotoAndPlay', '招1']];
  const hover = { 招1: { [frameOf('招1')]: [['isApplyG', false]] } } satisfies FighterWish['frames'];

  it('plays its free label on, can be hit, and lands', () => {
    rise({ 砍1: { [at]: leap }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(7);
    expect([labelOf(ring.one), ring.one.isAllowBeHit]).toEqual(['招1', true]);
    ring.until(hasLanded);
  });

  it('lands after a jump has interrupted its free label', () => {
    rise({ 砍1: { [at]: leap }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).tap(1, 'jump').step(3);
    expect(labelOf(ring.one)).toBe('跳');
    ring.until(hasLanded);
  });

  it('lands after a walk out of its free label and a jump', () => {
    rise({ 砍1: { [at]: [['idle'], ['gotoAndPlay', '招1']] }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).want(1, 'moveLEFT').step(3).tap(1, 'jump').step(10);
    expect(ring.one.isInAir).toBe(true);
    ring.until(hasLanded);
  });

  it('can be hit again after a guard has interrupted its free label', () => {
    rise({ 砍1: { [at]: [['idle'], ['gotoAndPlay', '招1']] } });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).want(1, 'defense').step();
    strikeBack();
    const { hp } = ring.one;
    ring.step(6);
    strikeBack();
    expect(ring.one.hp).toBeLessThan(hp);
  });

  it('falls after a walk over an edge', () => {
    rise({ 砍1: { [at]: [['setMove']] } });
    ring.step(2).want(1, 'moveRIGHT').step(2);
    expect(labelOf(ring.one)).toBe('走');
    ring.one.y -= 100;
    ring.step(2);
    expect(labelOf(ring.one)).toBe('落');
  });

  it('ends on the ground if no label waits for the landing', () => {
    rise({ 砍1: { [at]: [['fc.moveOnce', 0, -200], ['setTouchFloor'], ['endAct'], ['stop']] } });
    ring.step(3);
    expect(labelOf(ring.one)).toBe('砍1');
    ring.until(hasLanded);
  });

  it('lands at once if an opponent has stopped its leap on the ground', () => {
    rise({ 砍1: { [at]: [['move', 5, -20], ['setTouchFloor', '招1'], ['stop']] } });
    ring.until(() => ring.one.getVecY() < 0);
    ring.one.setVelocity(0, 0);
    ring.until(() => labelOf(ring.one) === '招1');
  });
});

describe('a counter', () => {
  beforeEach(() => {
    ring.one.stroke = { isSuper: false, move: '砍1' };
    movesOf(ring.two).setHurtAction('招1');
    ring.hit({});
    ring.step(6).hit({});
  });

  it('stops all hits of the attack that it answers until it is over', () => {
    expect([lost(), labelOf(ring.two)]).toEqual([0, '招1']);
    ring.until(isUp);
    ring.hit({});
    expect(lost()).toBe(50);
  });

  it('stops projectiles of the attack that it has answered, even later', () => {
    ring.until(isUp);
    const shot = new Bullet(clipOf(symbol(1)));
    ring.hit({}, 'zh1', Object.assign(shot, { owner: ring.one, stroke: ring.one.stroke }));
    expect(lost()).toBe(0);
  });

  it('stops the burst of an escape', () => {
    movesOf(ring.two).setHurtAction('招1');
    const burst = new HitVO({ power: 50 });
    ring.two.beHit(burst);
    expect(ring.two.passesBy(burst)).toBe(true);
  });

  it('is interrupted by any other attack', () => {
    ring.one.stroke = { isSuper: false, move: '砍1' };
    ring.hit({});
    expect([lost(), labelOf(ring.two)]).toEqual([50, '被打']);
  });
});

describe('a long combo', () => {
  const { COMBO_DAMAGE_MAX, COMBO_GAP_FRAME } = GameConfig;
  const press = (isSuper = false, move = '') => {
    ring.one.stroke = { isSuper, move };
  };
  const goOn = () => void ring.step(4);
  const isFree = (frames: number) => () => {
    ring.until(isUp);
    ring.step(frames);
  };

  it.each<[string, number, () => void, boolean]>([
    ['ends with the next attack after too much damage', 1, () => [goOn(), press()], true],
    ['goes on after exactly the maximum damage', 0, () => [goOn(), press()], false],
    ['goes on to the end of the current attack', 1, goOn, false],
    ['goes on with a super move', 1, () => [goOn(), press(true)], false],
    ['ends even if the target was free for a frame', 1, () => [isFree(1)(), press()], true],
    [
      'is over after the target was free for long enough',
      1,
      () => [isFree(COMBO_GAP_FRAME)(), press()],
      false,
    ],
  ])('%s', (_, more, meanwhile, ends) => {
    press();
    ring.hit({ power: COMBO_DAMAGE_MAX + more });
    meanwhile();
    ring.hit({});
    expect(ring.two.actionState).toBe(ends ? State.HURT_FLYING : State.HURT_ING);
  });

  it('goes on with a throw', () => {
    press();
    ring.hit({ power: COMBO_DAMAGE_MAX + 1 });
    goOn();
    press();
    ring.hit({ hitType: HitType.CATCH, isBreakDef: true });
    expect(ring.two.actionState).toBe(State.HURT_ING);
  });

  it.each([false, true])('ends with the third use of the same move, super: %s', (isSuper) => {
    const states = ['砍1', '砍1', '砍2', '砍1'].map((move) => {
      press(isSuper, move);
      ring.hit({ power: 1 });
      // Further hits of the same attack do not count.
      ring.step(6).hit({ power: 1 });
      ring.step(6);
      return ring.two.actionState;
    });
    expect(states).toEqual([State.HURT_ING, State.HURT_ING, State.HURT_ING, State.HURT_FLYING]);
  });

  it('also ends with the third use if the target was knocked down before and has just got up', () => {
    for (const hurtType of [1, 1, 0]) {
      press(false, '砍1');
      ring.hit({ power: 1, hurtType });
      if (hurtType === 1) isFree(1)();
    }
    expect(ring.two.actionState).toBe(State.HURT_FLYING);
  });
});

describe('a ghost step', () => {
  it('cannot be hit, and costs qi and energy', () => {
    ring.two.qi = 60;
    ring.tap(2, 'ghostStep');
    expect([ring.two.qi, ring.two.energy]).toEqual([0, 20]);
    ring.step(10);
    ring.hit({});
    expect(lost()).toBe(0);
    ring.step(2);
    ring.hit({});
    expect(lost()).toBe(50);
  });

  it('right after a stun cannot be hit from its first frame on', () => {
    ring.two.qi = 100;
    ring.hit({ hurtTime: 100 });
    ring.want(2, 'ghostJump').until(() => ring.world.of('ghostStep').length > 0);
    expect(ring.two.isAllowBeHit).toBe(false);
  });

  it.each([
    ['during a jump', 4],
    ['during a fall', 18],
  ])('upwards %s allows an attack afterwards', (_, frames) => {
    ring.one.qi = 60;
    ring.tap(1, 'jump').step(frames).tap(1, 'ghostJump');
    ring.until(() => ring.world.of('endGhostStep').length > 0);
    expect(labelOf(ring.one)).toBe('落');
    ring.tap(1, 'attackAIR');
    expect(labelOf(ring.one)).toBe('跳砍');
  });

  it('does not start without enough qi', () => {
    ring.two.qi = 59;
    ring.tap(2, 'ghostStep');
    expect(ring.world.of('ghostStep')).toEqual([]);
  });
});

test('a transformation costs all three bars of qi', () => {
  ring = new Ring({ ...FIGHTER, forms: 2 }).step(5);
  ring.one.qi = 299;
  ring.tap(1, 'waiKai');
  expect(labelOf(ring.one)).toBe('站立');
  ring.one.qi = 300;
  ring.tap(1, 'waiKai');
  expect([labelOf(ring.one), ring.one.qi]).toEqual(['万解', 0]);
});

test.each([
  ['at once', {}, 0],
  ['step by step', { speed: 10 }, 5],
])('a carried target follows the hand of the fighter %s', (_, how, within) => {
  ring.tap(1, 'zhao1');
  movesOf(ring.one).moveTarget({ followmc: 'hand', ...how });
  ring.two.x = ring.one.x + 70;
  ring.step(7);
  expect(Math.abs(ring.two.x - (ring.one.x + 40))).toBeLessThanOrEqual(within);
  ring.until(() => labelOf(ring.one) === '站立');
  ring.two.x = 900;
  ring.step(2);
  expect(ring.two.x).toBe(900);
});

test('a move hides its target only while the target is being hurt', () => {
  ring.tap(1, 'zhao1');
  movesOf(ring.one).showTarget(false);
  expect(ring.two.mc?.visible).toBe(true);
  ring.hit({ hurtTime: 100 });
  ring.step();
  expect(ring.two.mc?.visible).toBe(false);
  ring.until(() => ring.two.actionState === State.NORMAL);
  ring.step();
  expect(movesOf(ring.one).getCurAction()).toBe('招1');
  expect(ring.two.mc?.visible).toBe(true);
});

describe('a move that a hit interrupts', () => {
  it('shows the hidden target again', () => {
    ring.tap(1, 'zhao1');
    ring.hit({ hurtTime: 1000 });
    movesOf(ring.one).showTarget(false);
    ring.step(2);
    expect(ring.two.mc?.visible).toBe(false);
    ring.one.beHit(ring.hit({ power: 2000 }));
    ring.step();
    expect(ring.two.mc?.visible).toBe(true);
  });

  it('no longer runs its checks', () => {
    let runs = 0;
    ring.tap(1, 'zhao1');
    movesOf(ring.one).onEachFrame(() => void runs++);
    ring.step(3);
    ring.one.beHit(ring.hit({}));
    ring.step(3);
    expect(runs).toBe(3);
  });
});

describe('a death', () => {
  const deaths = () => ring.events.filter((type) => type === 'DIE').length;

  it('is announced once, even if the dead fighter is hit again', () => {
    ring.hit({ power: 1000 });
    expect([ring.two.isAlive, deaths()]).toEqual([false, 1]);
    ring.step(4);
    ring.hit({ power: 10 });
    expect(deaths()).toBe(1);
    ring.until(() => ring.two.actionState === State.DEAD);
  });

  it('by a guarded hit ends the guard', () => {
    ring.want(2, 'defense').step(2);
    ring.two.hp = 2;
    ring.hit({});
    expect([deaths(), ring.two.actionState]).toEqual([1, State.HURT_ING]);
  });

  it('by the cost of a move is announced when the move is over', () => {
    ring.tap(2, 'zhao1');
    ring.two.die();
    ring.step(2);
    expect(deaths()).toBe(0);
    ring.until(() => ring.two.actionState === State.DEAD);
    expect(deaths()).toBe(1);
  });

  it('follows a move that costs exactly the remaining health', () => {
    ring.tap(2, 'zhao1');
    ring.two.getCtrler().loseHpPercent(1);
    ring.until(() => ring.two.actionState === State.DEAD);
    expect(deaths()).toBe(1);
  });

  it('by the cost of a move allows no other input', () => {
    ring.two.qi = 300;
    ring.tap(2, 'zhao1');
    ring.two.loseHp(5000);
    ring.want(2, 'ghostJump', 'jump', 'attack').until(() => ring.two.actionState === State.DEAD);
    expect([deaths(), ring.two.qi]).toEqual([1, 300]);
  });

  it('by the cost of a move does not happen after the round is decided', () => {
    ring.tap(2, 'zhao1');
    ring.two.loseHp(5000);
    ring.world.isRoundEnding = true;
    ring.until(isUp);
    ring.step();
    expect([deaths(), ring.two.isAlive]).toEqual([0, true]);
  });

  it('is undone by relive, even during the fall', () => {
    ring.hit({ power: 1000, hurtType: 1, hitx: 6, hity: -6 });
    ring.until(() => ring.two.actionState === State.HURT_DOWN_TAN);
    ring.two.relive();
    ring.two.addHp(500);
    const seen = new Set<number>();
    for (let frame = 0; frame < 60; frame++) seen.add(ring.step().two.actionState);
    expect([...seen]).toEqual([State.NORMAL]);
  });

  it('is announced again after a new life', () => {
    ring.hit({ power: 1000 });
    Object.assign(ring.two, { isAlive: true, hp: 500 });
    ring.two.idle();
    ring.step();
    ring.hit({ power: 1000 });
    expect(deaths()).toBe(2);
  });
});
