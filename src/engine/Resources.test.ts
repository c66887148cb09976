import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { BrowserFiles } from './BrowserFiles';
import { Clock } from './Clock';
import { DiskFiles } from './DiskFiles';
import { Texture as PixiTexture } from './pixi';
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
      { name: 'lost_json', type: 'json', url: 'lost.json' },
    ],
    groups: [
      { name: 'other', keys: ['lost_json'] },
      { name: 'preload', keys: ['sheet_json', 'moves_json', 'face_png', 'cry_mp3'] },
    ],
  });
  Resources.files = new DiskFiles(folder);
});
afterEach(() => vi.restoreAllMocks());
afterAll(() => rm(folder, { recursive: true }));

test('a group from the disk has its data, textures with a size but no pixels, and silent sounds', async () => {
  const progress: string[] = [];
  await Resources.loadGroup('hero.res.json', (done, total) => progress.push(`${done}/${total}`));
  expect(progress).toEqual(['1/4', '2/4', '3/4', '4/4']);
  expect(Resources.get('moves_json')).toEqual([1, 2]);
  expect(Resources.getTexture('face_png')).toMatchObject({ width: 30, height: 40 });
  expect(Resources.getSheet('sheet_json')?.getTexture('i_1')).toMatchObject({ width: 20, height: 10 });
  expect(Resources.getSheet('sheet_json')?.getTexture('toString')).toBeNull();
  Resources.getSound('cry_mp3')?.play().stop();
});

/** Replaces the network: every description lists one file for each name. */
function describe(files: Readonly<Record<string, () => Promise<unknown>>>, type = 'json') {
  const names = Object.keys(files);
  const description = {
    resources: names.map((name) => ({ name, type, url: name })),
    groups: [{ name: 'preload', keys: names }],
  };
  return vi.spyOn(Resources.files, 'json').mockImplementation(async (url) => {
    const name = url.slice(url.lastIndexOf('/') + 1);
    return name.endsWith('.res.json') ? description : files[name]();
  });
}

test('a sound that fails to load is silent, does not reject its group, and is requested again when it is played', async () => {
  describe({ sigh: async () => {} }, 'sound');
  const play = vi.fn();
  const files = vi.spyOn(Resources.files, 'sound').mockResolvedValue({ play });
  for (let i = 0; i < 2; i++) files.mockRejectedValueOnce(new Error('no connection'));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await Resources.loadGroup('mute.res.json');
  const sigh = Resources.getSound('sigh');
  for (const heard of [0, 0, 1]) {
    sigh?.play(0, 1);
    expect(play).toHaveBeenCalledTimes(heard);
    await new Promise(setImmediate);
  }
  expect(files).toHaveBeenCalledTimes(3);
});

test('a missing key gives null', () => {
  expect([Resources.get('nobody'), Resources.getTexture('moves_json'), Resources.has('i_1')]).toEqual([
    null,
    null,
    false,
  ]);
});

test('a group with a missing file names it and adds nothing, and the next attempt fetches only that file', async () => {
  const broken = vi.fn(async () => 'mended').mockRejectedValueOnce(new Error('404'));
  const fetched = describe({ whole: async () => 'whole', broken });
  await expect(Resources.loadGroup('a/hurt.res.json')).rejects.toThrow('missing: broken (404)');
  expect([Resources.has('whole'), Resources.has('broken')]).toEqual([false, false]);
  fetched.mockClear();
  await Resources.loadGroup('a/hurt.res.json');
  expect(fetched.mock.calls).toEqual([['a/broken']]);
  expect([Resources.get('whole'), Resources.get('broken')]).toEqual(['whole', 'mended']);
});

test('files are fetched once if a group is loaded twice at the same time', async () => {
  const gates: (() => void)[] = [];
  const fetched = describe({ slow: () => new Promise((resolve) => gates.push(() => resolve('here'))) });
  const done: string[] = [];
  const load = (name: string) => Resources.loadGroup(`${name}/${name}.res.json`).then(() => done.push(name));
  const all = [load('one'), load('two'), load('one')];
  await vi.waitFor(() => expect(gates).toHaveLength(2));
  expect(done).toEqual([]);
  for (const open of gates) open();
  await Promise.all(all);
  expect(done.toSorted()).toEqual(['one', 'one', 'two']);
  expect(fetched).toHaveBeenCalledTimes(4);
});

test('showOnly unloads the textures of all other folders, and bringBack uploads them frame by frame', async () => {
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
    await Resources.loadGroup(`${id}/${id}.res.json`);
  }
  expect([...shown]).toEqual(['one/one.png', 'two/two.png']);
  Resources.showOnly(['two/', 'three/']);
  await null;
  expect([...shown]).toEqual(['two/two.png']);
  Resources.showOnly([]);
  await null;
  // Each upload takes all the time that a frame has for it.
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => (now += 4));
  Resources.bringBack(['one/', 'two/']);
  await null;
  const counts = [1, 2].map(() => {
    Clock.step();
    return shown.size;
  });
  expect(counts).toEqual([1, 2]);
});

test('forget destroys the textures of a folder, and the next load fetches them again', async () => {
  const destroy = vi.fn();
  const picture = vi
    .spyOn(Resources.files, 'picture')
    .mockResolvedValue({ source: {}, destroy } as unknown as PixiTexture);
  for (const id of ['old', 'new', 'old']) {
    const resources = [{ name: `${id}_png`, type: 'image', url: `${id}.png` }];
    const groups = [{ name: 'preload', keys: [`${id}_png`] }];
    vi.spyOn(Resources.files, 'json').mockResolvedValueOnce({ resources, groups });
    await Resources.loadGroup(`${id}/${id}.res.json`);
    if (id !== 'new') continue;
    expect(Resources.forget('old/')).toEqual(['old_png']);
    await null;
    expect(destroy).toHaveBeenCalledTimes(1);
    expect([Resources.has('old_png'), Resources.has('new_png')]).toEqual([false, true]);
  }
  expect(picture.mock.calls.map(([url]) => url)).toEqual(['old/old.png', 'new/new.png', 'old/old.png']);
  expect(Resources.has('old_png')).toBe(true);
});

test('a group does not wait for the pixels of late images, and fetchLate requests them again after a failure', async () => {
  const resources = ['face', 'cutIn'].map((name) => ({
    ...{ name, type: 'image', url: name, width: 30, height: 40 },
    ...(name === 'cutIn' && { late: true }),
  }));
  vi.spyOn(Resources.files, 'json').mockResolvedValue({
    resources,
    groups: [{ name: 'preload', keys: ['face', 'cutIn'] }],
  });
  const pixels = { source: {} } as PixiTexture;
  const picture = vi.spyOn(Resources.files, 'picture').mockResolvedValue(pixels);
  await Resources.loadGroup('bold.res.json');
  expect(picture.mock.calls.map(([url]) => url)).toEqual(['face']);
  const cutIn = Resources.getTexture('cutIn');
  expect(cutIn).toMatchObject({ width: 30, height: 40 });
  expect(cutIn?.native).toBe(PixiTexture.EMPTY);
  picture.mockRejectedValueOnce(new Error('no connection'));
  await expect(Resources.fetchLate()).rejects.toThrow('no connection');
  expect(cutIn?.native).toBe(PixiTexture.EMPTY);
  await Resources.fetchLate();
  expect(cutIn?.native).toBe(pixels);
});
