import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Resources } from '../engine/Resources';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { Subcontractor } from './Subcontractor';

const AGAIN = '素材加载失败，正在重试...';
let missing: Set<string>;

beforeEach(() => {
  Resources.clear();
  missing = new Set();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(Resources.files, 'json').mockImplementation(async (url) => {
    const [, id] = /(\w+?)(\.res)?\.json$/.exec(url) ?? [];
    if (!url.endsWith('.res.json')) return id;
    if (missing.has(id)) throw new Error('no line');
    return {
      resources: [{ name: `${id}_json`, type: 'json', url: `${id}.json` }],
      groups: [{ name: 'preload', keys: [`${id}_json`] }],
    };
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  Subcontractor.retryDelay = 0;
});

test('a player whose line breaks while a fight is loaded is told, and it goes on by itself', async () => {
  Subcontractor.retryDelay = 1000;
  missing.add('hero_folem');
  const said: string[] = [];
  const loaded = new Subcontractor((text) => said.push(text)).load(['hero_folem', 'hero_pimux']);
  await vi.waitFor(() => expect(said.at(-1)).toBe(AGAIN));
  expect(Resources.has('hero_pimux_json')).toBe(true);
  missing.clear();
  Clock.step(29);
  expect(said.at(-1)).toBe(AGAIN);
  Clock.step(1);
  await loaded;
  expect([said.at(-1), Resources.has('hero_folem_json')]).toEqual(['预加载中... 2/2', true]);
});

test('what never comes is given up after five tries, each later than the one before', async () => {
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

test('a run without a page gives up at once; nothing to load is loaded at once', async () => {
  missing.add('hero_folem');
  await expect(new Subcontractor().load(['hero_folem'])).rejects.toThrow('no line');
  await new Subcontractor().load([]);
});

test('the loading screen keeps its pictures until it is gone', async () => {
  const emptied = vi.spyOn(Resources, 'showOnly');
  SceneManager.Instance.currentScene = null;
  await new Subcontractor().load(['hero_folem']);
  Clock.step();
  expect(emptied).not.toHaveBeenCalled();
  SceneManager.Instance.currentScene = {} as Scene;
  Clock.step(2);
  expect(emptied.mock.calls).toEqual([[['resource/assets/subPackage/main/heros/hero_folem/']]]);
  SceneManager.Instance.currentScene = null;
});
