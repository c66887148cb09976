import { beforeEach, describe, expect, it } from 'vitest';
import { Resources } from '../../src/engine/Resources';
import { boxOf } from '../../src/fighter/boxes';
import { attack, box, check, type FighterTable, hit, shot } from '../../src/fighter/script/FighterTable';
import { MivraClip } from '../../src/foundation/MivraClip';
import type { Figure } from '../figure/contract';
import type { Voice } from '../sounds/contract';
import { faultsOf, unusedStrikes } from './faults';
import { fighterMovie } from './fighterMovie';
import { movieData } from './movieData';

const drawing = (width: number) => ({ svg: '<path/>', x: -5, y: -60, width, height: 60 });

const figure: Figure = {
  move: ({ length, hits }) => [
    { from: 0, hold: 1, drawing: drawing(10) },
    { from: 1, hold: length - 1, drawing: drawing(hits.length > 0 ? 40 : 10) },
  ],
  clip: ({ length }) => [{ from: 0, hold: length, drawing: drawing(10) }],
  portrait: () => drawing(10),
  wallpaper: () => drawing(10),
  ownMoves: [],
  spark: '#ffffff',
};

const voice: Voice = {
  move: ({ hits }) => hits.map(({ from }) => ({ at: from, sound: 'swing' })),
  sound: () => null,
};

const fighter: FighterTable = {
  id: 'test',
  faces: {},
  forms: [
    {
      tuning: { speed: 10, jumpPower: 15, heavy: 3 },
      hits: [hit('k1', 30, 1, 0, 0, 300), hit('zh1', 30, 4, 0, 0, 300), hit('bs', 30, 4, 0, 0, 300)],
      length: 70,
      moves: [
        { label: '站立', from: 0, repeat: true },
        {
          label: '砍1',
          from: 10,
          parts: [box('k1atm', 14, 15, [8, -50, 60, 30])],
          frames: { 18: [['idle']] },
        },
        {
          label: '招1',
          from: 30,
          noBody: [[32, 34]],
          parts: [shot('zh1atm', 33, 'spark', 20, -40)],
          frames: { 33: [['fire', 'zh1atm', { x: 12 }]], 40: [['idle']] },
        },
        {
          label: '必杀',
          from: 45,
          parts: [attack('bsmc', 48, 'storm', 50)],
          frames: { 48: [['addAttacker', 'bsmc', { x: { followTarget: true } }]], 52: [['idle']] },
        },
        { label: '击飞', from: 60 },
      ],
      clips: {
        spark: { length: 8 },
        storm: { length: 12, parts: [box('bsatm', 3, 6, [-20, -90, 40, 90]), check('main', 3, 6)] },
      },
    },
  ],
};

function timeline(): MivraClip {
  const { name, symbols } = fighterMovie(fighter, figure, voice);
  const clip = new MivraClip([], movieData(name, symbols, 1), 'root');
  clip.gotoAndStop(2);
  return clip.getChildMovie('mc') as MivraClip;
}

const at = (clip: MivraClip, frame: number) => {
  clip.gotoAndStop(frame + 1);
  return (name: string) => clip.getChildMovie(name);
};

describe('fighterMovie', () => {
  beforeEach(() => Resources.clear());

  it('shows hit boxes with the size and on the frames given in the table', () => {
    const clip = timeline();
    expect([13, 14, 15, 16].map((frame) => at(clip, frame)('k1atm') !== null)).toEqual([
      false,
      true,
      true,
      false,
    ]);
    const { x, y, width, height } = boxOf(at(clip, 14)('k1atm') as MivraClip);
    expect([x, y]).toEqual([8, -50]);
    expect(width).toBeCloseTo(60, 2);
    expect(height).toBeCloseTo(30, 2);
  });

  it('has a body box, except where a move or a fall excludes it', () => {
    const clip = timeline();
    expect([31, 32, 34, 35, 60].map((frame) => at(clip, frame)('bdmn') !== null)).toEqual([
      true,
      false,
      false,
      true,
      false,
    ]);
  });

  it('places shots and attacks on the frame that launches them, with the labels and boxes they need', () => {
    const clip = timeline();
    const spark = at(clip, 33)('zh1atm') as MivraClip;
    expect([spark.x, spark.y]).toEqual([20, -40]);
    expect(spark.hasLabel('loop') && spark.hasLabel('hit')).toBe(true);
    expect(spark.getChildMovie('main')).not.toBeNull();
    const storm = at(clip, 48)('bsmc') as MivraClip;
    storm.gotoAndStop(4);
    for (const name of ['bsatm', 'main']) expect(storm.getChildMovie(name), name).not.toBeNull();
  });

  it('gives shots and launched attacks a longer range than a blade', () => {
    const ranges = at(timeline(), 0)('AImain') as MivraClip;
    ranges.gotoAndStop(2);
    const right = (name: string) => {
      const { x, width } = boxOf(ranges.getChildMovie(name) as MivraClip);
      return Math.round(x + width);
    };
    expect(right('kanmian')).toBe(68);
    expect(right('zh1mian')).toBeGreaterThan(300);
    expect(right('bsmian')).toBeGreaterThan(300);
    expect(ranges.getChildMovie('zh2mian')).toBeNull();
  });

  it('stores equal drawings once and plays sounds on the frames of the timeline', () => {
    const { pictures, symbols } = fighterMovie(fighter, figure, voice);
    expect(pictures.size).toBe(2);
    expect(symbols.mc.soundObj).toEqual({ 14: [{ libName: 'swing' }] });
  });
});

describe('faultsOf', () => {
  const [form] = fighter.forms;
  const complain = (change: object, gaps?: string[]) =>
    faultsOf({ ...fighter, gaps, forms: [{ ...form, ...change }] }).filter(
      (fault) => !fault.includes('the game plays'),
    );
  const withRow = (row: unknown) => ({
    moves: form.moves.map((move) => (move.label === '砍1' ? { ...move, frames: { 12: [row] } } : move)),
  });

  it('finds nothing in a correct table', () => expect(complain({})).toEqual([]));

  it.each([
    ['a missing follow-up', withRow(['setAttack', '砍9']), /frame 12 calls for "砍9"/],
    [
      'a missing label behind a condition',
      withRow(['if', ['justHit', 'k1'], [['gotoAndPlay', '没有']]]),
      /"没有"/,
    ],
    ['a missing label that a function plays', withRow(['run', () => {}, '砍8']), /"砍8"/],
    ['a missing hit in a condition', withRow(['if', ['justHit', 'k7'], []]), /the hit "k7"/],
    ['a memory that no row stores', withRow(['if', ['recall', 'charge', 1], []]), /the memory "charge"/],
    ['a missing portrait', withRow(['fx.bisha', false, 'face9']), /the portrait "face9"/],
    ['a missing label of a launched attack', withRow(['steer', 'bsmc', 'burst']), /the label "burst"/],
    [
      'a missing label that a clip plays on its owner',
      { clips: { ...form.clips, storm: { length: 12, frames: { 3: [['owner.gotoAndPlay', '招9']] } } } },
      /"招9"/,
    ],
    ['a shot that is placed on no frame', withRow(['fire', 'zh2atm']), /launches "zh2atm"/],
    ['a shot that is launched on the wrong frame', withRow(['fire', 'zh1atm']), /launches "zh1atm"/],
    ['a shot without a hit', { hits: [hit('k1', 1, 1, 0, 0, 1)] }, /fires "zh1atm"/],
    ['a box without a hit', { hits: form.hits.filter(({ id }) => id !== 'k1') }, /box "k1atm" hits nobody/],
    ['a missing clip', { clips: {} }, /clip "spark", which is missing/],
    [
      'a shot that never ends',
      { clips: { ...form.clips, spark: { length: 8, moves: [{ label: 'loop', from: 3 }] } } },
      /never end/,
    ],
    [
      'a row outside its move',
      { moves: [{ label: '站立', from: 0, frames: { 80: [] } }] },
      /frame 80 lies outside/,
    ],
  ])('finds %s', (_, change, message) => {
    expect(complain(change).join('\n')).toMatch(message);
  });

  it('finds a move that a look draws but the table lacks', () => {
    expect(unusedStrikes(fighter, ['砍1', '援护', '砍7']).join('\n')).toMatch(/^[^\n]*"砍7"[^\n]*$/);
  });

  it('ignores gaps that the table declares', () => {
    expect(complain(withRow(['fire', 'tzatm']), ['tzatm'])).toEqual([]);
  });
});
