import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../engine/Clock';
import { Resources } from '../engine/Resources';
import { Subcontractor } from './Subcontractor';

beforeEach(() => {
  Resources.clear();
  const description = {
    resources: [{ name: 'hero_folem_json', type: 'json', url: 'moves.json' }],
    groups: [{ name: 'preload', keys: ['hero_folem_json'] }],
  };
  vi.spyOn(Resources.files, 'json')
    .mockImplementation(async (url) => (url.endsWith('.res.json') ? description : {}))
    .mockRejectedValueOnce(new Error('no line'));
});
afterEach(() => {
  vi.restoreAllMocks();
  Subcontractor.retryDelay = 0;
});

test('a player whose line breaks while a fight is loaded is told, and it goes on by itself', async () => {
  Subcontractor.retryDelay = 1000;
  const said: string[] = [];
  const loaded = new Subcontractor((text) => said.push(text)).load(['hero_folem']);
  await vi.waitFor(() => expect(said.at(-1)).toBe('素材加载失败，正在重试...'));
  Clock.step(29);
  expect(said.at(-1)).toBe('素材加载失败，正在重试...');
  Clock.step(1);
  await loaded;
  expect([said.at(-1), Resources.has('hero_folem_json')]).toEqual(['预加载中... 1/1', true]);
});

test('a run without a page gives up at once', async () => {
  await expect(new Subcontractor().load(['hero_folem'])).rejects.toThrow('no line');
});
