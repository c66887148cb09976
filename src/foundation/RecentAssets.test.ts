import { expect, test, vi } from 'vitest';
import { Resources } from '../engine/Resources';
import { RecentAssets } from './RecentAssets';
import { UtilSound } from './UtilSound';

test('fighters that the last four fights did not use are freed, with their sounds', () => {
  const forget = vi.spyOn(Resources, 'forget').mockReturnValue(['hero_folem_snd_call_mp3']);
  UtilSound.dealMoreSameConfigSound.set('hero_folem_snd_call_mp3', { play: vi.fn() });
  RecentAssets.addViewed('hero_dagor_sele');
  RecentAssets.startFight(['RES', 'hero_folem', 'hero_pimux']);
  for (const id of ['garis', 'pimux', 'vidax']) RecentAssets.startFight(['RES', `hero_${id}`]);
  expect(forget).not.toHaveBeenCalled();
  RecentAssets.startFight(['RES', 'hero_zepes']);
  expect(forget.mock.calls.map(([folder]) => folder.split('/').at(-2))).toEqual([
    'hero_folem',
    'hero_dagor_sele',
  ]);
  expect(UtilSound.dealMoreSameConfigSound.size).toBe(0);
});
