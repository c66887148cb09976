import { beforeEach, expect, test, vi } from 'vitest';
import { FighterVO } from '../content/FighterVO';
import { Clock } from '../engine/Clock';
import { Display } from '../engine/Display';
import { Resources } from '../engine/Resources';
import type { Sound } from '../engine/Sounds';
import { stage } from '../engine/Stage';
import { UI } from '../foundation/UI';
import { AssetManager } from '../presentation/AssetManager';
import { GameScene } from '../screens/GameScene';
import { BitmapFontText } from './BitmapFontText';
import { DesktopAssets } from './DesktopAssets';
import type { Istage } from './Istage';
import { VondBGSounder } from './VondBGSounder';
import { VondClassLoader } from './VondClassLoader';
import { VondStageCtrl } from './VondStageCtrl';
import { WebUtils } from './WebUtils';

const log: string[] = [];
beforeEach(() => {
  log.length = 0;
});

class View implements Istage {
  readonly view = new Display();
  constructor(readonly name: string) {}
  display = () => this.view;
  build = () => void log.push(`${this.name} built`);
  afterBuild = () => void log.push(`${this.name} shown ${this.view.isOnStage}`);
  destory = (back?: (() => void) | null) => {
    log.push(`${this.name} ends`);
    back?.();
  };
}
class Other extends View {}

test('replaces a stage only with one of another class, and puts layers over it', () => {
  const root = stage.addChild(new Display());
  const ctrl = new VondStageCtrl(root);
  ctrl.goStage(new View('a'));
  expect(ctrl.goStage(new View('b'))).toBe(false);
  expect(ctrl.goStage(new Other('c'), false, true)).toBe(true);
  expect(log).toEqual(['a built', 'a shown true', 'a ends', 'c built', 'c shown true']);
  const layer = new View('d');
  ctrl.addLayer(layer, Number.NaN, 7);
  expect([layer.view.x, layer.view.y, ctrl.hasLayer(layer)]).toEqual([stage.stageWidth / 2, 7, true]);
  ctrl.clean();
  expect([root.numChildren, ctrl.noneLayer, ctrl.currentStage]).toEqual([0, true, null]);
  root.detach();
});

test('music resumes where it was paused, and cannot be started twice', () => {
  const stop = vi.fn();
  const play = vi.fn((from = 0) => ({ stop, position: from + 5 }));
  const music = VondBGSounder.I;
  music.resume();
  music.play({ play } as unknown as Sound);
  music.play();
  music.resume();
  music.pause();
  music.resume();
  expect(play.mock.calls).toEqual([
    [0, 0],
    [5, 0],
  ]);
  music.toogle();
  expect([music.playing, stop.mock.calls.length]).toEqual([false, 2]);
});

test('errors name the missing library or symbol, and a second load at the same time throws', async () => {
  Resources.files = { json: async () => ({ mcObjs: { root: {} } }) } as never;
  const loader = new VondClassLoader();
  expect(() => loader.getClass('root', 'a')).toThrow('a未加载!');
  const coming = loader.load('a');
  expect(() => loader.load('b')).toThrow('不可以');
  await coming;
  await loader.load([]);
  expect([loader.getClass('root', 'a'), loader.loadedAmount]).toEqual([{}, 0]);
  expect(() => loader.getClass('other', 'a')).toThrow('在 a 中找不到 other 的定义!');
});

test('places letters side by side; without a font it keeps the text and shows nothing', () => {
  const text = new BitmapFontText(DesktopAssets.I.getFont('font1'));
  text.settext('AB');
  expect([text.gettext(), text.width]).toEqual(['AB', 0]);
  const sheet = {
    getTexture: (code: string) => (code === '65' ? { width: 9, height: 20 } : { width: 12, height: 20 }),
  };
  const written = new BitmapFontText(sheet as never);
  written.settext('ABA');
  expect([written.width, written.height]).toEqual([30, 20]);
});

test('masks each face beside the health bars, in the same places in every round', () => {
  GameScene.instance = new Display() as GameScene;
  const { I: assets } = DesktopAssets;
  expect(AssetManager.I).toBe(assets);
  const place = (isSide2: boolean) => {
    const mask = assets.getFighterFaceBar(new FighterVO(), 64, isSide2).mask;
    return [mask?.x, mask?.y, mask?.scale.x];
  };
  const team = () => [false, false, false, true, true, true].map(place);
  const middle = UI.WINSIZE_W / 2;
  const placed = [
    ...[0, 1, 2].map((i) => [middle - 318 - 13 * i, 4 + 15 * i, 0.39]),
    ...[0, 1, 2].map((i) => [middle + 318 + 13 * i, 4 + 15 * i, -0.39]),
  ];
  expect(team()).toEqual(placed);
  Clock.step(35);
  expect(team()).toEqual(placed);
  GameScene.instance = null;
});

test('splits addresses into folder and file, and adds folders to relative ones', () => {
  expect(WebUtils.getUrlFloder('a/b/c.png')).toBe('a/b/');
  expect(WebUtils.getUrlFloder('c.png')).toBe('');
  expect(WebUtils.getLocalFloder('C:\\games\\a.exe')).toBe('C:\\games\\');
  expect(WebUtils.replaceUrl('img/a.png', '', 'res/')).toBe('res/img/a.png');
  expect(WebUtils.replaceUrl('http://a/b.png', '', 'res/')).toBe('http://a/b.png');
});

test('waits for a start parameter until the timeout, but not without any parameters', () => {
  const back = vi.fn();
  WebUtils.getParameters({}, 'id', back);
  expect(back).toHaveBeenCalledTimes(1);
  WebUtils.getParameters({ parameters: {} }, 'id', back, 1000);
  Clock.step(35);
  expect(back).toHaveBeenCalledTimes(1);
  Clock.step(5);
  expect(back).toHaveBeenCalledTimes(2);
});
