import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { BrowserFiles } from './BrowserFiles';
import { DiskFiles } from './DiskFiles';
import type { Texture as PixiTexture } from './pixi';
import { Resources } from './Resources';

let folder: string;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'resources-'));
  const write = (name: string, content: unknown) => writeFile(join(folder, name), JSON.stringify(content));
  await write('sheet.json', {
    frames: { i_1: { frame: { x: 0, y: 0, w: 20, h: 10 }, sourceSize: { w: 40, h: 20 } } },
    meta: { image: 'sheet.png', scale: 2 },
  });
  await write('moves.json', [1, 2]);
  await write('hero.res.json', {
    resources: [
      { name: 'sheet_json', type: 'sheet', url: 'sheet.json' },
      { name: 'moves_json', type: 'json', url: 'moves.json' },
      { name: 'face_png', type: 'image', url: 'face.png', width: 30, height: 40, density: 2 },
      { name: 'cry_mp3', type: 'sound', url: 'cry.mp3' },
      { name: 'sigh_mp3', type: 'sound', url: 'sigh.mp3' },
      { name: 'lost_json', type: 'json', url: 'lost.json' },
    ],
    groups: [
      { name: 'hero', keys: ['sheet_json', 'moves_json', 'face_png', 'cry_mp3'] },
      { name: 'mute', keys: ['sigh_mp3', 'moves_json'] },
      { name: 'broken', keys: ['lost_json'] },
    ],
  });
  Resources.files = new DiskFiles(folder);
  await Resources.loadDescription('hero.res.json');
});
afterAll(() => rm(folder, { recursive: true }));

test('a group from the disk: data as it is, pictures by their size, sounds silent', async () => {
  const progress: string[] = [];
  await Resources.loadGroup('hero', (done, total) => progress.push(`${done}/${total}`));
  expect(progress).toEqual(['1/4', '2/4', '3/4', '4/4']);
  expect(Resources.get('moves_json')).toEqual([1, 2]);
  expect(Resources.getTexture('face_png')).toMatchObject({ width: 30, height: 40 });
  expect(Resources.getSheet('sheet_json')?.getTexture('i_1')).toMatchObject({ width: 20, height: 10 });
  expect(Resources.getSheet('sheet_json')?.getTexture('toString')).toBeNull();
  Resources.getSound('cry_mp3')?.play().stop();
});

test('a sound that does not come is silence, and holds up nothing', async () => {
  vi.spyOn(Resources.files, 'sound').mockRejectedValueOnce(new Error('no such format'));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Resources.put('moves_json', null);
  await Resources.loadGroup('mute');
  Resources.getSound('sigh_mp3')?.play().stop();
  expect([Resources.has('sigh_mp3'), Resources.get('moves_json')]).toEqual([true, [1, 2]]);
});

test('what is missing gives nothing; a group that cannot be had says so', async () => {
  expect([Resources.get('nobody'), Resources.getTexture('moves_json'), Resources.has('i_1')]).toEqual([
    null,
    null,
    false,
  ]);
  await expect(Resources.loadGroup('broken')).rejects.toThrow('lost.json');
  expect(Resources.has('lost_json')).toBe(false);
});

test('the graphics memory is left to the pictures of the fight at hand', async () => {
  const shown = new Set<string>();
  vi.spyOn(BrowserFiles, 'onPicture').mockImplementation(({ label }) => shown.add(label as string));
  vi.spyOn(Resources.files, 'picture').mockImplementation(async (url) => {
    const picture = { label: url, source: { unload: () => shown.delete(url) } } as unknown as PixiTexture;
    BrowserFiles.onPicture(picture);
    return picture;
  });
  Resources.clear();
  for (const id of ['one', 'two']) {
    const resources = [{ name: `${id}_png`, type: 'image', url: `${id}.png` }];
    const groups = [{ name: 'preload', keys: [`${id}_png`] }];
    vi.spyOn(Resources.files, 'json').mockResolvedValueOnce({ resources, groups });
    await Resources.loadDescription(`${id}/${id}.res.json`);
    await Resources.loadGroup('preload');
  }
  expect([...shown]).toEqual(['one/one.png', 'two/two.png']);
  Resources.showOnly(['two/', 'three/']);
  await null;
  expect([...shown]).toEqual(['two/two.png']);
  Resources.showOnly(['one/']);
  await null;
  expect([...shown]).toEqual(['one/one.png']);
});
