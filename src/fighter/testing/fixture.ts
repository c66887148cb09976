import { Log } from '../../engine/Log';
import { MivraClip } from '../../foundation/MivraClip';
import type { Keyframe, MovieData, SymbolData } from '../../foundation/MovieData';
import type { BaseGameSprite } from '../BaseGameSprite';
import { FighterMain } from '../FighterMain';
import { enterFightWorld, type FightEffects, type FightWorld } from '../FightWorld';
import type { IGameSprite } from '../IGameSprite';
import { FighterClip } from '../script/FighterClip';
import type { FighterTable, Form, HitRow, Move } from '../script/FighterTable';

/** A small fight for the tests of this folder: a made-up movie, a flat stage, and a list of the effects. */

/** A child of a made-up timeline, shown from its first to its last frame. */
export interface Thing extends Keyframe {
  readonly at: readonly [first: number, last: number];
}

type Labels = readonly (readonly [name: string, begin: number, repeat?: true])[];

export function symbol(totalFrame: number, things: readonly Thing[] = [], labels: Labels = []): SymbolData {
  const layers = things.map(({ at: [first, last], ...key }): Keyframe[] => [
    ...(first > 0 ? [{ frameNum: first }] : []),
    { frameNum: last - first + 1, x: 0, y: 0, libName: 'box', ...key },
  ]);
  const frameLabels = Object.fromEntries(
    labels.map(([name, begin, repeat], i) => [name, { begin, end: labels[i + 1]?.[1], repeat }]),
  );
  return { totalFrame, frameTime: 33, layers, frameLabels, direction: 1, screenH: 640, stageHeight: 1 };
}

export function movie(mcObjs: Record<string, SymbolData>): MovieData {
  return {
    fileName: 'made-up',
    version: 0,
    imgArr: [],
    mcObjs,
    scale: 1,
    inputScale: 1,
    imgScale: {},
    clipping: { clippingPadding: 0 },
  };
}

export const clipOf = (root: SymbolData, others: Record<string, SymbolData> = {}): MivraClip =>
  new MivraClip([], movie({ root, ...others }), 'root');

/** The moves of the made-up movie in their order, ten frames each. */
const LABELS = [
  '站立',
  '走',
  '防御',
  '被打',
  '击飞',
  '击飞_落',
  '击飞_弹',
  '击飞_倒',
  '击飞_起',
  '落',
  '落地',
  '砍1',
  '招1',
  '万解',
  '开场',
  '起跳',
  '跳',
  '跳中',
  '防御恢复',
  '瞬步',
  '砍2',
  '摔1',
  '跳砍',
  '起身',
] as const;
export type Label = (typeof LABELS)[number];

export const frameOf = (label: Label): number => LABELS.indexOf(label) * 10;

export interface FighterWish {
  readonly hits?: readonly HitRow[];
  readonly things?: readonly Thing[];
  readonly frames?: Partial<Record<Label, Move['frames']>>;
  readonly symbols?: Record<string, SymbolData>;
  readonly without?: readonly Label[];
  readonly forms?: 1 | 2;
}

/** Makes a fighter whose body box is one marker. Every move calls `idle` on its last frame. */
export function makeFighter(wish: FighterWish = {}): FighterMain {
  const labels = LABELS.filter((label) => !wish.without?.includes(label));
  const form: Form = {
    tuning: { speed: 10, jumpPower: 15, heavy: 2 },
    hits: wish.hits ?? [],
    length: LABELS.length * 10,
    moves: labels.map((label) => ({
      label,
      from: frameOf(label),
      frames: {
        ...(label === '站立' ? {} : { [frameOf(label) + 9]: [['idle']] }),
        ...wish.frames?.[label],
      },
    })),
  };
  const mc = symbol(
    form.length,
    [{ at: [0, form.length - 1], mcName: 'bdmn', x: 10, y: -50 }, ...(wish.things ?? [])],
    labels.map((label) => [label, frameOf(label), true]),
  );
  const forms = wish.forms ?? 1;
  const root = symbol(1 + forms, [
    { at: [1, 1], mcName: 'mc', libName: 'one', x: 5, y: 2 },
    { at: [2, 2], mcName: 'mc', libName: 'two', x: 5, y: 2 },
  ]);
  const table: FighterTable = {
    id: 'test',
    faces: { face: 'face' },
    forms: forms === 1 ? [form] : [form, form],
    waiKai: true,
  };
  const data = movie({ root, one: mc, two: mc, ...wish.symbols });
  const fighter = new FighterMain(new FighterClip([], data, table));
  fighter.initlize();
  fighter.x = 400;
  fighter.y = GROUND;
  fighter.updatePosition();
  return fighter;
}

export const GROUND = 500;

export class TestWorld implements FightWorld {
  readonly stage = { left: 0, right: 1000, bottom: GROUND + 20, playerBottom: GROUND };
  isRoundEnding = false;
  /** Every effect that was asked for, with its arguments. */
  readonly shown: (readonly [effect: string, ...args: unknown[]])[] = [];
  readonly hurting: unknown[] = [];
  readonly effects = new Proxy({} as FightEffects, {
    get:
      (_, effect: string) =>
      (...args: unknown[]) =>
        void this.shown.push([effect, ...args]),
  });

  static open(): TestWorld {
    Log.quiet = true;
    const world = new TestWorld();
    enterFightWorld(world);
    return world;
  }

  readonly faults: Error[] = [];
  tellFault = (fault: Error) => void this.faults.push(fault);
  random = () => 0;
  checkFighterDie = (fighter: FighterMain) => fighter.hp <= 0;
  hitTarget = (...hit: unknown[]) => void this.hurting.push(hit);
  isTouchBottomFloor = (sprite: IGameSprite) => sprite.gety() > GROUND;
  isOutRange = (sprite: IGameSprite) => sprite.getx() < -20 || sprite.getx() > this.stage.right + 20;
  getAttacker = () => null;
  removeSpawnsOf = () => {};
  hasAttackersOf = () => false;

  /** The arguments of all calls of one effect. */
  of(effect: string): unknown[][] {
    return this.shown.filter(([name]) => name === effect).map(([, ...args]) => args);
  }
}

/** Steps a sprite as the fight does: ground, gravity, `render` and `renderAnimate`. */
export function step(sprite: BaseGameSprite, frames = 1): void {
  for (let i = 0; i < frames; i++) {
    const airborne = sprite.getVecY() < 0 || sprite.y < GROUND - 12;
    if (airborne) sprite.applayG(32);
    else sprite.y = GROUND;
    sprite.setInAir(airborne);
    sprite.render();
    if (!sprite.isDestoryed()) sprite.renderAnimate();
  }
}

/** Puts two fighters on opposing sides. */
export function oppose(one: FighterMain, two: FighterMain): void {
  const team = (id: number, sprite: FighterMain) => {
    const children: IGameSprite[] = [sprite];
    return { id, name: null, children, getAliveChildren: () => children };
  };
  one.team = team(1, one);
  two.team = team(2, two);
  one.targetTeams = [two.team];
  two.targetTeams = [one.team];
}
