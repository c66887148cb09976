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

/** A fighter with a chain of two blows, the second of which throws down. */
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

describe('on the ground', () => {
  it('walks while a direction is held, and turns without a new start', () => {
    const start = ring.one.x;
    ring.want(1, 'moveLEFT').step(4);
    expect(ring.one.x).toBe(start - 3 * ring.one.speed);
    ring.want(1, 'moveRIGHT').step();
    expect([labelOf(ring.one), ring.one.direct]).toEqual(['走', 1]);
    ring.want(1).step();
    expect(labelOf(ring.one)).toBe('站立');
  });

  it('nothing touches a dash', () => {
    ring.tap(2, 'dash');
    ring.blow({});
    ring.step(3);
    expect(lost()).toBe(0);
    expect(ring.two.energy).toBe(80);
    ring.step(4);
    ring.blow({});
    expect(lost()).toBe(50);
  });

  it('breath may be overdrawn for one dash, not for two', () => {
    ring.one.energy = 10;
    ring.tap(1, 'dash');
    expect(labelOf(ring.one)).toBe('瞬步');
    ring.until(() => labelOf(ring.one) === '站立');
    ring.tap(1, 'dash');
    expect(labelOf(ring.one)).toBe('站立');
  });

  it('throws only whom he can reach, and nobody who reels', () => {
    const throws = () => {
      ring.tap(1, 'catch1');
      return labelOf(ring.one) === '摔1';
    };
    ring.two.x = ring.one.x + 200;
    expect(throws()).toBe(false);
    ring.two.x = ring.one.x + 130;
    ring.blow({ hurtTime: 400 });
    expect(throws()).toBe(false);
    ring.until(isUp);
    ring.two.x = ring.one.x + 130;
    ring.step();
    expect(throws()).toBe(true);
  });
});

describe('in the air', () => {
  const peakOf = (...jumps: number[]) => {
    let peak = GROUND;
    for (let frame = 0; frame < 90; frame++) {
      ring.want(1, ...(jumps.includes(frame) ? (['jump'] as const) : [])).step();
      peak = Math.min(peak, ring.one.y);
    }
    expect([ring.one.y, labelOf(ring.one)]).toEqual([GROUND, '站立']);
    return GROUND - peak;
  };

  it('leaves the ground a frame after the press', () => {
    ring.tap(1, 'jump');
    expect([labelOf(ring.one), ring.one.y]).toEqual(['起跳', GROUND]);
    ring.step(2);
    expect(ring.one.y).toBeLessThan(GROUND);
  });

  it('jumps twice, not three times', () => {
    const once = peakOf(0);
    const twice = peakOf(0, 20);
    expect(twice).toBeGreaterThan(once);
    expect(peakOf(0, 20, 40)).toBe(twice);
  });

  it('a dash takes the jumps that were left', () => {
    ring.tap(1, 'jump').step(4).tap(1, 'dash');
    expect([labelOf(ring.one), ring.one.energy]).toEqual(['瞬步', 70]);
    ring.until(() => labelOf(ring.one) !== '瞬步');
    const height = ring.one.y;
    ring.want(1, 'jump').step(3);
    expect(ring.one.y).toBeGreaterThanOrEqual(height);
  });

  it('strikes once in a plain jump, and may again in the next', () => {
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

describe('a chain of blows', () => {
  it('staggers, throws down, and lets its victim get up', () => {
    ring.want(1, 'attack').until(() => ring.two.actionState === State.HURT_ING);
    ring.until(() => ring.two.actionState === State.HURT_FLYING);
    expect(lost()).toBe(130);
    ring.want(1).until(() => ring.two.actionState === State.HURT_DOWN);
    ring.until(isUp);
    ring.step();
    expect(ring.two.isAllowBeHit).toBe(true);
  });

  it('can be left early at the bounce, for breath', () => {
    ring.blow({ hurtType: 1, hitx: 6, hity: -6 });
    ring.want(2, 'dashJump').until(() => labelOf(ring.two) === '起身');
    expect(ring.two.actionState).toBe(State.HURT_DOWN_TAN);
    expect([ring.two.energy, ring.two.isAllowBeHit, ring.told]).toEqual([70, false, ['HURT_RESUME']]);
  });

  it('cannot be left early when it has cost too much', () => {
    ring.blow({ hurtType: 1, hitx: 6, hity: -6, power: 400 });
    ring.want(2, 'dashJump').until(isUp);
    expect(ring.two.energy).toBe(100);
  });

  test.each([
    ['for half a bar of energy and one of qi', {}, 50, 100, true],
    ['not after a guard breaker', { isBreakDef: true }, 100, 300, false],
    ['not out of a super move', { id: 'bs' }, 100, 300, false],
    ['not without qi', {}, 100, 99, false],
    ['not when it has cost too much', { power: 211 }, 100, 300, false],
  ])('can be burst out of: %s', (_, definition, energy, qi, escapes) => {
    ring.blow({ hurtTime: 3000, ...definition }, 'id' in definition ? definition.id : 'k1');
    Object.assign(ring.two, { energy, qi });
    ring.tap(2, 'specailSkill').step(6);
    expect(ring.two.actionState === State.NORMAL).toBe(escapes);
  });

  test.each<[string, HitDefinition, (frame: number) => void, least: number, most: number]>([
    ['ends a second after its dealer has stopped', {}, () => {}, 30, 30],
    ['goes on while he strikes', {}, (frame) => void (frame < 40 && ring.want(1, 'zhao1')), 70, 80],
    ['ends when he is struck', {}, (frame) => void (frame === 10 && strikeBack()), 11, 11],
    ['counts to its end where it says so, fifteen seconds at most', { holds: true }, () => {}, 453, 453],
    ['of the dead is short', { holds: true, power: 5000 }, () => {}, 30, 33],
  ])('a long stun %s', (_, definition, meanwhile, least, most) => {
    ring.blow({ hurtTime: 1_000_000, ...definition });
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
  ['with his back to the side of the stage throws its owner back instead', true, -1],
  ['in the open leaves its owner where he is', false, 0],
])('a blow that meets somebody %s', (_, isCornered, way) => {
  const { x } = ring.one;
  ring.two.setIsTouchSide(isCornered);
  ring.two.x = x + 60;
  ring.blow({ hitx: 8 });
  ring.step(5);
  expect(Math.sign(ring.one.x - x)).toBe(way);
});

describe('a guard', () => {
  const guard = (frames = 2) => ring.want(2, 'defense').step(frames);

  test.each([
    ['holds', {}, 2.5, State.DEFENCE_ING],
    ['holds against a guard breaker, once', { isBreakDef: true }, 2.5, State.DEFENCE_ING],
    ['does not stop a throw', { isBreakDef: true, hitType: 11 }, 50, State.HURT_ING],
  ])('%s', (_, definition, cost, state) => {
    guard();
    ring.blow(definition);
    expect([lost(), ring.two.actionState]).toEqual([cost, state]);
  });

  it('breaks when the breath is gone, and leaves its fighter open for long', () => {
    guard();
    ring.two.energy = 15;
    ring.blow({ power: 100, hurtTime: 100 });
    expect([lost(), ring.two.energyOverLoad]).toEqual([15, false]);
    expect(ring.until(isUp)).toBe(42);
  });

  it('breaks for as long after a stun that lasted until its dealer was struck', () => {
    ring.blow({ hurtTime: 5000 });
    strikeBack();
    ring.until(isUp);
    guard();
    ring.two.energy = 0;
    ring.blow({});
    strikeBack();
    expect(ring.until(isUp)).toBe(42);
  });

  it('must face the blow', () => {
    guard();
    ring.two.direct = 1;
    ring.one.x = ring.two.x - 100;
    ring.blow({});
    expect(lost()).toBe(50);
  });

  it('struck while it is let down goes up again, turns, and comes down', () => {
    ring.tap(2, 'defense');
    ring.until(() => labelOf(ring.two) === '防御恢复');
    ring.blow({});
    ring.want(2, 'moveRIGHT').step(3).want(2);
    expect([labelOf(ring.two), lost()]).toEqual(['防御', 2.5]);
    ring.until(isUp);
  });

  it('lasts six frames at least, and stays up until it is down', () => {
    ring.tap(2, 'defense').step(4);
    ring.blow({});
    expect(lost()).toBe(2.5);
    ring.until(isUp);
    ring.blow({});
    expect(lost()).toBe(52.5);
  });
});

describe('armour', () => {
  const strike = () => {
    ring.tap(2, 'zhao1');
    movesOf(ring.two).setSteelBody(true);
  };

  it('takes a third off a blow and goes on, but can be struck again', () => {
    strike();
    ring.blow({});
    expect([lost(), labelOf(ring.two), ring.two.isAllowBeHit]).toEqual([32.5, '招1', false]);
    ring.step(3);
    expect(ring.two.isAllowBeHit).toBe(true);
  });

  it.each([
    ['a blow', false, {}, 1],
    ['a guard breaker', false, { isBreakDef: true }, 2],
    ['nothing, when it is super', true, {}, 0],
  ])('is pushed by %s', (_, isSuper, definition, force) => {
    strike();
    movesOf(ring.two).setSteelBody(true, isSuper);
    const { x } = ring.two;
    ring.blow({ hitx: 6, ...definition });
    ring.step();
    expect(ring.two.x - x).toBe(6 * force);
  });

  it('laid down in the middle of a move leaves nobody untouchable', () => {
    strike();
    ring.blow({});
    movesOf(ring.two).setSteelBody(false);
    ring.step(3);
    expect([labelOf(ring.two), ring.two.isAllowBeHit]).toEqual(['招1', true]);
  });

  test.each([
    ['a super move', 'bs', {}],
    ['a throw', 'k1', { hitType: 11, isBreakDef: true }],
  ])('yields to %s, and is gone', (_, id, definition) => {
    strike();
    ring.blow(definition, id);
    expect([lost(), ring.two.isSteelBody]).toEqual([50, false]);
  });

  it('ends with its move', () => {
    strike();
    ring.until(isUp);
    expect(ring.two.isSteelBody).toBe(false);
  });

  it('ends with a jump out of its move, which can be hit again', () => {
    strike();
    ring.blow({});
    movesOf(ring.two).setJump();
    ring.tap(2, 'jump');
    expect([ring.two.isSteelBody, ring.two.isAllowBeHit]).toEqual([false, true]);
  });
});

describe('a move that ends in the air', () => {
  /** He strikes from 200 above the ground, and has landed when he stands there again. */
  const rise = (frames: FighterWish['frames']) => {
    ring = new Ring({ ...FIGHTER, frames: { ...FIGHTER.frames, ...frames } }).step(5);
    ring.tap(1, 'attack');
  };
  const hasLanded = () => labelOf(ring.one) === '站立' && ring.one.y === GROUND && !ring.one.isInAir;
  const at = frameOf('砍1') + 1;
  const leap: Command[] = [['fc.moveOnce', 0, -200], ['idle'], ['gotoAndPlay', '招1']];
  const hover = { 招1: { [frameOf('招1')]: [['isApplyG', false]] } } satisfies FighterWish['frames'];

  it('what a row plays after "idle" plays on, open to blows, and comes down', () => {
    rise({ 砍1: { [at]: leap }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(7);
    expect([labelOf(ring.one), ring.one.isAllowBeHit]).toEqual(['招1', true]);
    ring.until(hasLanded);
  });

  it('a button cuts it short, and nobody hangs there', () => {
    rise({ 砍1: { [at]: leap }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).tap(1, 'jump').step(3);
    expect(labelOf(ring.one)).toBe('跳');
    ring.until(hasLanded);
  });

  it('nor does who walks out of it on the ground, and jumps later', () => {
    rise({ 砍1: { [at]: [['idle'], ['gotoAndPlay', '招1']] }, ...hover });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).want(1, 'moveLEFT').step(3).tap(1, 'jump').step(10);
    expect(ring.one.isInAir).toBe(true);
    ring.until(hasLanded);
  });

  it('nor is a guard that cuts it short closed to blows for good', () => {
    rise({ 砍1: { [at]: [['idle'], ['gotoAndPlay', '招1']] } });
    ring.until(() => labelOf(ring.one) === '招1');
    ring.step(2).want(1, 'defense').step();
    strikeBack();
    const { hp } = ring.one;
    ring.step(6);
    strikeBack();
    expect(ring.one.hp).toBeLessThan(hp);
  });

  it('who walks out of one over an edge falls', () => {
    rise({ 砍1: { [at]: [['setMove']] } });
    ring.step(2).want(1, 'moveRIGHT').step(2);
    expect(labelOf(ring.one)).toBe('走');
    ring.one.y -= 100;
    ring.step(2);
    expect(labelOf(ring.one)).toBe('落');
  });

  it('a dive whose landing was forgotten ends on the ground', () => {
    rise({ 砍1: { [at]: [['fc.moveOnce', 0, -200], ['setTouchFloor'], ['endAct'], ['stop']] } });
    ring.step(3);
    expect(labelOf(ring.one)).toBe('砍1');
    ring.until(hasLanded);
  });
});

describe('a counter', () => {
  beforeEach(() => {
    ring.one.stroke = { isSuper: false, move: '砍1' };
    movesOf(ring.two).setHurtAction('招1');
    ring.blow({});
    ring.step(6).blow({});
  });

  it('takes nothing from what it answers, however often that strikes', () => {
    expect([lost(), labelOf(ring.two)]).toEqual([0, '招1']);
    ring.until(isUp);
    ring.blow({});
    expect(lost()).toBe(50);
  });

  it('takes nothing from a shot that it has answered, however late that comes', () => {
    ring.until(isUp);
    const shot = new Bullet(clipOf(symbol(1)));
    ring.blow({}, 'zh1', Object.assign(shot, { owner: ring.one, stroke: ring.one.stroke }));
    expect(lost()).toBe(0);
  });

  it('takes nothing from a burst out of a combo', () => {
    movesOf(ring.two).setHurtAction('招1');
    const burst = new HitVO({ power: 50 });
    ring.two.beHit(burst);
    expect(ring.two.passesBy(burst)).toBe(true);
  });

  it('is broken off by anything else', () => {
    ring.one.stroke = { isSuper: false, move: '砍1' };
    ring.blow({});
    expect([lost(), labelOf(ring.two)]).toEqual([50, '被打']);
  });
});

describe('a combo that has cost enough', () => {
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
    ['ends with the next new blow', 1, () => [goOn(), press()], true],
    ['and not sooner', 0, () => [goOn(), press()], false],
    ['is not cut off in the middle of a move', 1, goOn, false],
    ['is open to super moves', 1, () => [goOn(), press(true)], false],
    ['goes on when a single frame parts two blows', 1, () => [isFree(1)(), press()], true],
    ['is over when its victim has stood free', 1, () => [isFree(COMBO_GAP_FRAME)(), press()], false],
  ])('%s', (_, more, meanwhile, ends) => {
    press();
    ring.blow({ power: COMBO_DAMAGE_MAX + more });
    meanwhile();
    ring.blow({});
    expect(ring.two.actionState).toBe(ends ? State.HURT_FLYING : State.HURT_ING);
  });

  it('is open to throws', () => {
    press();
    ring.blow({ power: COMBO_DAMAGE_MAX + 1 });
    goOn();
    press();
    ring.blow({ hitType: HitType.CATCH, isBreakDef: true });
    expect(ring.two.actionState).toBe(State.HURT_ING);
  });

  it.each([false, true])('ends with the third time that the same move strikes, super: %s', (isSuper) => {
    const states = ['砍1', '砍1', '砍2', '砍1'].map((move) => {
      press(isSuper, move);
      ring.blow({ power: 1 });
      // The rest of it counts as one.
      ring.step(6).blow({ power: 1 });
      ring.step(6);
      return ring.two.actionState;
    });
    expect(states).toEqual([State.HURT_ING, State.HURT_ING, State.HURT_ING, State.HURT_FLYING]);
  });
});

describe('a ghost step', () => {
  it('cannot be hit, and is paid with qi and breath', () => {
    ring.two.qi = 60;
    ring.tap(2, 'ghostStep');
    expect([ring.two.qi, ring.two.energy]).toEqual([0, 20]);
    ring.step(10);
    ring.blow({});
    expect(lost()).toBe(0);
    ring.step(2);
    ring.blow({});
    expect(lost()).toBe(50);
  });

  it('out of a combo cannot be hit from its first frame on', () => {
    ring.two.qi = 100;
    ring.blow({ hurtTime: 100 });
    ring.want(2, 'ghostJump').until(() => ring.world.of('ghostStep').length > 0);
    expect(ring.two.isAllowBeHit).toBe(false);
  });

  it.each([
    ['on the way up', 4],
    ['out of a fall', 18],
  ])('upwards, %s, leaves him free to strike', (_, frames) => {
    ring.one.qi = 60;
    ring.tap(1, 'jump').step(frames).tap(1, 'ghostJump');
    ring.until(() => ring.world.of('endGhostStep').length > 0);
    expect(labelOf(ring.one)).toBe('落');
    ring.tap(1, 'attackAIR');
    expect(labelOf(ring.one)).toBe('跳砍');
  });

  it('needs its qi', () => {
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
  ['by and by', { speed: 10 }, 5],
])('whom a fighter carries follows his hand %s', (_, how, within) => {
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

describe('a move that a blow breaks off', () => {
  it('shows whom it has hidden', () => {
    ring.tap(1, 'zhao1');
    movesOf(ring.one).showTarget(false);
    ring.step(2);
    expect(ring.two.mc?.visible).toBe(false);
    ring.one.beHit(ring.blow({ power: 2000 }));
    ring.step();
    expect(ring.two.mc?.visible).toBe(true);
  });

  it('takes its checks along', () => {
    let runs = 0;
    ring.tap(1, 'zhao1');
    movesOf(ring.one).onEachFrame(() => void runs++);
    ring.step(3);
    ring.one.beHit(ring.blow({}));
    ring.step(3);
    expect(runs).toBe(3);
  });
});

describe('a death', () => {
  const deaths = () => ring.told.filter((type) => type === 'DIE').length;

  it('is told once, however often the dead are struck', () => {
    ring.blow({ power: 1000 });
    expect([ring.two.isAlive, deaths()]).toEqual([false, 1]);
    ring.step(4);
    ring.blow({ power: 10 });
    expect(deaths()).toBe(1);
    ring.until(() => ring.two.actionState === State.DEAD);
  });

  it('by chip damage throws the guard down', () => {
    ring.want(2, 'defense').step(2);
    ring.two.hp = 2;
    ring.blow({});
    expect([deaths(), ring.two.actionState]).toEqual([1, State.HURT_ING]);
  });

  it('by his own move is told when the move is over', () => {
    ring.tap(2, 'zhao1');
    ring.two.die();
    ring.step(2);
    expect(deaths()).toBe(0);
    ring.until(() => ring.two.actionState === State.DEAD);
    expect(deaths()).toBe(1);
  });

  it('comes to whoever pays for a move with exactly what he has left', () => {
    ring.tap(2, 'zhao1');
    ring.two.getCtrler().loseHpPercent(1);
    ring.until(() => ring.two.actionState === State.DEAD);
    expect(deaths()).toBe(1);
  });

  it('by his own move leaves him nothing more to do', () => {
    ring.two.qi = 300;
    ring.tap(2, 'zhao1');
    ring.two.loseHp(5000);
    ring.want(2, 'ghostJump', 'jump', 'attack').until(() => ring.two.actionState === State.DEAD);
    expect([deaths(), ring.two.qi]).toEqual([1, 300]);
  });

  it('by the move that has won the round does not happen', () => {
    ring.tap(2, 'zhao1');
    ring.two.loseHp(5000);
    ring.world.isRoundEnding = true;
    ring.until(isUp);
    ring.step();
    expect([deaths(), ring.two.isAlive]).toEqual([0, true]);
  });

  it('is over with a new life, even in the middle of his fall', () => {
    ring.blow({ power: 1000, hurtType: 1, hitx: 6, hity: -6 });
    ring.until(() => ring.two.actionState === State.HURT_DOWN_TAN);
    ring.two.relive();
    ring.two.addHp(500);
    const seen = new Set<number>();
    for (let frame = 0; frame < 60; frame++) seen.add(ring.step().two.actionState);
    expect([...seen]).toEqual([State.NORMAL]);
  });

  it('can be told again after a new life', () => {
    ring.blow({ power: 1000 });
    Object.assign(ring.two, { isAlive: true, hp: 500 });
    ring.two.idle();
    ring.step();
    ring.blow({ power: 1000 });
    expect(deaths()).toBe(2);
  });
});
