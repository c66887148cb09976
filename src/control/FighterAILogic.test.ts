import { beforeEach, describe, expect, it } from 'vitest';
import { Rectangle } from '../engine/Rectangle';
import { Bullet } from '../fighter/Bullet';
import { FighterAction } from '../fighter/FighterAction';
import { FighterActionState } from '../fighter/FighterActionState';
import type { FighterCtrler } from '../fighter/FighterCtrler';
import { FighterHitModel } from '../fighter/FighterHitModel';
import { FighterMain } from '../fighter/FighterMain';
import type { FighterMC } from '../fighter/FighterMC';
import { enterFightWorld, type FightWorld } from '../fighter/FightWorld';
import type { IGameSprite } from '../fighter/IGameSprite';
import type { MivraClip } from '../foundation/MivraClip';
import { FighterAICtrl } from './FighterAICtrl';

const { NORMAL, ATTACK_ING, SKILL_ING, DEFENCE_ING, HURT_ING } = FighterActionState;
const CLIP = {
  _name: 'hero_nobody',
  x: 0,
  y: 0,
  getContentBounds: () => new Rectangle(),
} as unknown as MivraClip;

/** A fighter that stays where the test puts it. All its moves reach `reach` pixels. */
class Puppet extends FighterMain {
  readonly action = new FighterAction();
  readonly hits = new FighterHitModel(this);
  opponents: IGameSprite[] = [];
  reach = 60;
  running = '';

  constructor(x: number, direct: number) {
    super(CLIP);
    this.x = x;
    this.direct = direct;
  }
  override getTargets = () => this.opponents;
  override getCurrentTarget = () => this.opponents[0] ?? null;
  override getBodyArea = () => new Rectangle(this.x - 20, this.y - 80, 40, 80);
  override getHitRange = () => new Rectangle(this.x - this.reach, this.y - 100, 2 * this.reach, 120);
  override getCtrler = () =>
    ({
      hitModel: this.hits,
      getMcCtrl: () => ({ getAction: () => this.action, getCurAction: () => this.running }),
    }) as unknown as FighterCtrler;
}

let dice = 0;
let me: Puppet;
let other: Puppet;

beforeEach(() => {
  dice = 0;
  enterFightWorld({ random: () => dice } as FightWorld);
  me = new Puppet(0, 1);
  other = new Puppet(50, -1);
  me.opponents = [other];
});

function brain(level: number, ticks = 100): FighterAICtrl {
  const ctrl = new FighterAICtrl(level, me);
  ctrl.initlize();
  tick(ctrl, ticks);
  return ctrl;
}

function tick(ctrl: FighterAICtrl, ticks = 1): void {
  for (let i = 0; i < ticks; i++) ctrl.renderAnimate();
}

describe('the computer opponent', () => {
  it('waits before it starts to walk, and a little longer before it attacks', () => {
    other.x = 400;
    me.reach = 500;
    me.action.attack = '砍1';
    const ctrl = brain(5, 33);
    expect(ctrl.moveRIGHT()).toBe(false);
    tick(ctrl);
    expect([ctrl.moveRIGHT(), ctrl.attack()]).toEqual([true, false]);
    tick(ctrl, 10);
    expect(ctrl.attack()).toBe(false);
    tick(ctrl);
    expect(ctrl.attack()).toBe(true);
  });

  it('attacks more often at higher levels', () => {
    me.action.attack = '砍1';
    dice = 0.5;
    const attacks = [0, 1, 2, 3, 4, 5, 6, 10].map((level) => brain(level).attack());
    expect(attacks).toEqual([false, false, false, false, true, true, true, true]);
  });

  it('guards until the attack of the target is over', () => {
    const ctrl = brain(3);
    other.actionState = SKILL_ING;
    tick(ctrl);
    expect(ctrl.defense()).toBe(true);
    me.actionState = DEFENCE_ING;
    dice = 0.999;
    tick(ctrl, 50);
    expect(ctrl.defense()).toBe(true);
    other.actionState = HURT_ING;
    tick(ctrl);
    expect(ctrl.defense()).toBe(false);
  });

  it('guards against a shot while the target itself is idle', () => {
    const shot = Object.create(Bullet.prototype, {
      isAttacking: { value: () => true },
      getx: { value: () => 150 },
      gety: { value: () => 0 },
    }) as Bullet;
    dice = 0.65;
    const ctrl = brain(4);
    expect(ctrl.defense()).toBe(false);
    me.opponents = [other, shot];
    tick(ctrl);
    expect(ctrl.defense()).toBe(true);
  });

  it('prefers an attack that reaches the target to a throw', () => {
    other.x = 40;
    const far = brain(4);
    expect([far.attack(), far.catch1()]).toEqual([false, true]);
    me.action.attack = '砍1';
    const near = brain(4);
    expect([near.attack(), near.catch1(), near.catch2()]).toEqual([true, false, false]);
  });

  it('chooses the follow-up that can start now when two have the same priority', () => {
    me.actionState = ATTACK_ING;
    me.y = -120;
    other.actionState = HURT_ING;
    me.action.attackAIR = '跳砍';
    const ctrl = brain(5);
    expect([ctrl.attackAIR(), ctrl.attack()]).toEqual([true, false]);
  });

  it('prefers follow-ups that do not knock the target away', () => {
    me.hits.addHitVO('zh1', { hurtType: 1 });
    me.hits.addHitVO('zh2', { hurtType: 0 });
    me.action.zhao1 = '招1';
    me.action.zhao2 = '招2';
    me.actionState = ATTACK_ING;
    other.actionState = HURT_ING;
    const ctrl = brain(5);
    expect([ctrl.zhao1(), ctrl.zhao2()]).toEqual([false, true]);
  });

  it('uses a super move only with enough qi for it', () => {
    me.action.bisha = '必杀';
    me.action.bishaSUPER = '超必杀';
    other.actionState = NORMAL;
    const wishes = [99, 100, 299, 300].map((qi) => {
      me.qi = qi;
      const ctrl = brain(4);
      return [ctrl.bisha(), ctrl.bishaSUPER()];
    });
    expect(wishes).toEqual([
      [false, false],
      [true, false],
      [true, false],
      [true, true],
    ]);
  });

  it('attacks during a known move that has missed, from level 6 on', () => {
    me.action.attack = '砍1';
    other.actionState = SKILL_ING;
    // With this roll level 6 does not pay full attention, but level 10 does.
    dice = 0.5;
    const movie = { currentFrameName: '招1', currentFrameCount: 5, getCurrentHitArea: () => [] as unknown };
    other.getMC = () => movie as unknown as FighterMC;
    const brains = [5, 6, 10].map((level) => brain(level));
    movie.getCurrentHitArea = () => null;
    movie.currentFrameCount = 6;
    const attacks = (ticks: number) =>
      brains.map((ctrl) => {
        tick(ctrl, ticks);
        return ctrl.attack();
      });
    expect(attacks(1)).toEqual([false, false, false]);
    expect(attacks(3)).toEqual([false, false, true]);
    dice = 0.3;
    expect(attacks(40)).toEqual([false, true, true]);
  });
});
