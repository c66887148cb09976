import { expect, test } from 'vitest';
import { btn_actionCtrl } from '../../control/btn_actionCtrl';
import type { Bitmap } from '../../engine/Bitmap';
import { Display } from '../../engine/Display';
import { Resources } from '../../engine/Resources';
import { Shape } from '../../engine/Shape';
import { SpriteSheet } from '../../engine/SpriteSheet';
import { Stage } from '../../engine/Stage';
import { movie, symbol, type Thing } from '../../fighter/testing/fixture';
import { MivraClip } from '../../foundation/MivraClip';
import { UI } from '../../foundation/UI';
import { TwoDigits } from './Digits';
import { EnergyBar } from './EnergyBar';
import { FighterHpBar } from './FighterHpBar';
import { HitsUI } from './HitsUI';
import { QiBar } from './QiBar';

const shows = (...names: string[]): Thing[] =>
  names.map((name) => ({ at: [0, 0], libName: name, mcName: name }));

/** Creates a clip from the names of its symbols, each with the names of its children. */
function clipOf(parts: Record<string, readonly string[]>): MivraClip {
  const symbols = Object.entries(parts).map(([name, children]) => [name, symbol(1, shows(...children))]);
  const leaves = Object.values(parts)
    .flat()
    .map((name) => [name, symbol(4)]);
  return new MivraClip([], movie(Object.fromEntries([...leaves, ...symbols])), 'root');
}

const within = (clip: MivraClip, ...path: string[]): MivraClip =>
  path.reduce((inner, name) => inner.getChildMovie(name) as MivraClip, clip);

test('the red bar behind the health shows only what the last hit took', () => {
  const clip = clipOf({ root: ['bar', 'redbar'] });
  const [bar, lost] = [within(clip, 'bar'), within(clip, 'redbar')];
  const fighter = { hp: 1000, hpMax: 1000 };
  const gauge = new FighterHpBar(clip);
  gauge.setFighter(fighter as never);
  gauge.render();
  fighter.hp = 800;
  gauge.render();
  expect([bar.scaleX, lost.scaleX]).toEqual([expect.closeTo(0.92), expect.closeTo(0.98)]);
  fighter.hp = 600;
  gauge.render();
  expect(lost.scaleX).toBeCloseTo(0.78);
  for (let i = 0; i < 60; i++) gauge.render();
  expect([bar.scaleX, lost.scaleX]).toEqual([0.6, 0.6]);
});

test.each([
  [250, [0xffffff]],
  [249, [0xffffff, 0xff5038]],
])('a health bar pulses red only below a quarter: %i of 1000', (hp, colors) => {
  const clip = clipOf({ root: ['bar', 'redbar'] });
  const gauge = new FighterHpBar(clip);
  gauge.setFighter({ hp, hpMax: 1000 } as never);
  const seen = new Set<unknown>();
  for (let i = 0; i < 16; i++) {
    gauge.render();
    seen.add(within(clip, 'bar').tint);
  }
  expect([...seen]).toEqual(colors);
});

test.each([
  [0, [false, false, false, false], 0, 1],
  [100, [true, false, false, false], 1, 2],
  [250, [true, true, true, false], 0.5, 3],
  [300, [true, true, true, true], 1, 4],
  [900, [true, true, true, true], 1, 4],
])('the gauge shows %i qi in three levels', (qi, segments, lastScale, digitFrame) => {
  const clip = clipOf({
    root: ['barmc', 'readymc', 'fzqibar'],
    ...{ barmc: ['bar', 'txtmc'], bar: ['bar1', 'bar2', 'bar3', 'bar4'] },
    ...{ readymc: ['mc'], fzqibar: ['barmc'] },
  });
  const gauge = new QiBar(clip, 1);
  gauge.setFighter({ qi, fzqi: 99, fzqiMax: 100 } as never);
  for (let i = 0; i < 40; i++) gauge.render();
  const bars = ['bar1', 'bar2', 'bar3', 'bar4'].map((name) => within(clip, 'barmc', 'bar', name));
  expect(bars.map(({ visible }) => visible)).toEqual(segments);
  if (qi > 0) expect(bars.slice(0, 3).findLast(({ visible }) => visible)?.scaleX).toBeCloseTo(lastScale);
  expect(within(clip, 'barmc', 'txtmc').currentFrame).toBe(digitFrame);
  expect(within(clip, 'readymc', 'mc').visible).toBe(false);
});

test.each([
  ['stays normal with enough energy', 30, false, [1, 1, 1, 1, 1, 1]],
  ['flashes with little energy', 29, false, [1, 2, 2, 1, 1, 2]],
  ['stays lit until overdrawn energy is back', 80, true, [2, 2, 2, 2, 2, 2]],
])('the energy bar %s', (_, energy, energyOverLoad, frames) => {
  const clip = clipOf({ root: ['barmc', 'txtmc'], barmc: ['bar'], txtmc: ['mc'] });
  const gauge = new EnergyBar(clip, 1);
  gauge.setFighter({ energy, energyMax: 100, energyOverLoad } as never);
  const shown = frames.map(() => {
    gauge.render();
    return within(clip, 'barmc', 'bar').currentFrame;
  });
  expect(shown).toEqual(frames);
});

test.each([
  [9, '9'],
  [10, '10'],
  [99, '99'],
  [100, '99'],
])('a combo of %i hits is shown as %s, with two digits at most', (hits, shown) => {
  const [frame, sourceSize] = [
    { x: 0, y: 0, w: 9, h: 9 },
    { w: 9, h: 9 },
  ];
  const names = Array.from({ length: 10 }, (_, i) => `hits_num_mc_${i + 1}`);
  const frames = Object.fromEntries(names.map((name) => [name, { frame, sourceSize }]));
  const sheet = new SpriteSheet({ frames, meta: { image: '', scale: 1 } }, null);
  Resources.put('score_num_json', sheet);
  const counter = new Display();
  new TwoDigits(counter, 'hits_num_mc', 0, 9, true).number = hits;
  const seen = (counter.children as Bitmap[]).filter(({ visible }) => visible);
  expect(
    seen.map(({ texture }) => names.findIndex((name) => sheet.getTexture(name) === texture)).join(''),
  ).toBe(shown);
  Resources.clear();
});

test('the combo counter keeps clear of the touch buttons', () => {
  UI.WINSIZE_W = 1040;
  const screen = new Stage();
  const button = new Shape().fillRect(0, 1, 0, 0, 64, 64);
  btn_actionCtrl.instance = { control_btn: new Map([['Assist', button]]) } as unknown as btn_actionCtrl;
  const clip = Object.assign(clipOf({ root: ['word'] }), { gotoAndPlay() {} });
  const counter = new HitsUI(clip, 2);
  const places = [
    [806, 96],
    [806, 300],
    [880, 96],
  ].map(([x, y]) => {
    button.position.set(x, y);
    screen.addChild(button);
    counter.show(7, screen);
    return clip.x;
  });
  expect(places).toEqual([806, 870, 870]);
  btn_actionCtrl.instance = null;
});
