import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Resources } from '../engine/Resources';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { sdk } from '../platform/sdk';
import { sdkConfig } from '../platform/sdkConfig';
import { Subcontractor } from './Subcontractor';

const RETRYING = '素材加载失败，正在重试...';
let missing: Set<string>;

beforeEach(() => {
  Resources.clear();
  missing = new Set();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(Resources.files, 'json').mockImplementation(async (url) => {
    const [, id] = /(\w+?)(\.res)?\.json$/.exec(url) ?? [];
    if (!url.endsWith('.res.json')) return id;
    if (missing.has(id)) throw new Error('no connection');
    return {
      resources: [{ name: `${id}_json`, type: 'json', url: `${id}.json` }],
      groups: [{ name: 'preload', keys: [`${id}_json`] }],
    };
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  Subcontractor.retryDelay = 0;
  sdkConfig.channel = 'android';
  vi.unstubAllGlobals();
});

test('tells the player when loading fails, and tries again by itself', async () => {
  Subcontractor.retryDelay = 1000;
  missing.add('hero_folem');
  const said: string[] = [];
  const loaded = new Subcontractor((text) => said.push(text)).load(['hero_folem', 'hero_pimux']);
  await vi.waitFor(() => expect(said.at(-1)).toBe(RETRYING));
  expect(Resources.has('hero_pimux_json')).toBe(true);
  missing.clear();
  Clock.step(29);
  expect(said.at(-1)).toBe(RETRYING);
  Clock.step(1);
  await loaded;
  expect([said.at(-1), Resources.has('hero_folem_json')]).toEqual(['预加载中... 2/2', true]);
});

test('gives up after five attempts, with a longer wait before each', async () => {
  Subcontractor.retryDelay = 1000;
  missing.add('hero_folem');
  const loading = new Subcontractor().load(['hero_folem']);
  const end = vi.fn();
  loading.catch(end);
  const waits: number[] = [];
  for (let frames = 0; waits.length < 4; frames++) {
    const tries = vi.mocked(Resources.files.json).mock.calls.length;
    Clock.step();
    await new Promise(setImmediate);
    if (vi.mocked(Resources.files.json).mock.calls.length > tries) {
      waits.push(Math.round(frames / 30));
      frames = 0;
    }
  }
  expect(waits).toEqual([1, 2, 4, 8]);
  expect(end).toHaveBeenCalled();
});

test('gives up at once without a retry delay, and loads an empty list', async () => {
  missing.add('hero_folem');
  await expect(new Subcontractor().load(['hero_folem'])).rejects.toThrow('no connection');
  await new Subcontractor().load([]);
});

test('keeps the textures of the loading screen until it has closed', async () => {
  const freed = vi.spyOn(Resources, 'showOnly');
  SceneManager.Instance.currentScene = null;
  await new Subcontractor().load(['hero_folem']);
  Clock.step();
  expect(freed).not.toHaveBeenCalled();
  SceneManager.Instance.currentScene = {} as Scene;
  Clock.step(2);
  expect(freed.mock.calls).toEqual([[['resource/assets/subPackage/main/heros/hero_folem/']]]);
  SceneManager.Instance.currentScene = null;
});

const MAIN = 'resource/assets/subPackage/main/';

test.each([
  ['android', 'RES', 'resource/assets/'],
  ['android', 'hero_seles', `${MAIN}hero_seles/`],
  ['android', 'hero_vilax', `${MAIN}heros/hero_vilax/`],
  ['windows', 'assist_fitu', `${MAIN}assists/assist_fitu/`],
  ['wx', 'effect', 'resource/assets/'],
  ['wx', 'ui', 'subpackages/ui/', 'ui'],
  ['wx', 'assist_lurur', 'subpackages/assists/assist_lurur/', 'assist_lurur'],
  ['43', 'map_guide', 'subpackages/maps/map_guide/', 'map_guide'],
  ['qq', 'map_guide', '/fighter/maps/map_guide/'],
  ['vm', 'ui', `${MAIN}ui/`],
  ['vm', 'hero_poban', 'subpackages/heros/hero_poban/', 'hero_poban'],
  ['vm', 'hero_vilax', '/fighter/heros/hero_vilax/'],
  ['om', 'map_loti', './map_loti/', 'map_loti'],
  ['hw', 'hero_dagor', 'subpackages/hero_dagor/', 'hero_dagor'],
  ['tt', 'hero_dagor', '/fighter/heros/hero_dagor/'],
  ['tt', 'assist_siran', '/fighter/assists/assist_siran/'],
  ['tt', 'hero_zemux_sele', '/fighter/hero_zemux_sele/'],
])('in edition "%s", loads "%s" from %s', async (channel, group, folder, ...packages) => {
  sdkConfig.channel = channel;
  const fetched = vi.spyOn(sdk, 'loadPackage');
  await new Subcontractor().load([group]);
  expect(vi.mocked(Resources.files.json).mock.calls[0][0].replace(/[^/]+$/, '')).toBe(folder);
  expect(fetched.mock.calls.flat()).toEqual(packages);
});

test('fetches a sub-package again after a failure, and never again after a success', async () => {
  sdkConfig.channel = 'wx';
  const loadPackage = vi.fn().mockRejectedValue(new Error('no connection'));
  vi.stubGlobal('nativeShell', { loadPackage });
  await expect(new Subcontractor().load(['hero_zaro'])).rejects.toThrow('no connection');
  Subcontractor.retryDelay = 1000;
  const said: string[] = [];
  const loads = [1, 2].map(() => new Subcontractor((text) => said.push(text)).load(['hero_zaro']));
  await vi.waitFor(() => expect(said.at(-1)).toBe('分包加载重置中...'));
  expect(Resources.files.json).not.toHaveBeenCalled();
  loadPackage.mockResolvedValue(undefined);
  Clock.step(30);
  await Promise.all(loads);
  Resources.clear();
  await new Subcontractor().load(['hero_zaro']);
  expect(loadPackage.mock.calls).toEqual([['hero_zaro'], ['hero_zaro'], ['hero_zaro']]);
  expect(said.filter((text) => text === '分包加载中......')).toHaveLength(2);
});
