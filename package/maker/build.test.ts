import { describe, expect, it } from 'vitest';
import type { SheetData } from '../../src/engine/SpriteSheet';
import { SpriteSheet } from '../../src/engine/SpriteSheet';
import { symbol } from '../movies/layers';
import { build } from './build';
import type { PackageSource } from './sources';

const dot = (radius: number, color: string) => ({
  svg: `<circle r="${radius}" fill="${color}"/>`,
  x: -15,
  y: -10.5,
  width: 30,
  height: 21,
});

const source = (color: string): PackageSource => ({
  movies: [
    {
      name: 'm',
      symbols: { root: symbol(1, []) },
      pictures: new Map([
        ['i_1', dot(4, '#ff0000')],
        ['i_2', dot(6, color)],
      ]),
      density: 3,
    },
  ],
});

const sheetOf = ({ files }: Awaited<ReturnType<typeof build>>) =>
  JSON.parse(String(files['m0.json'])) as SheetData;

describe('build', () => {
  it('gives pictures the same size with and without pixels, though empty borders are cut off', async () => {
    for (const complete of [false, true]) {
      const texture = new SpriteSheet(sheetOf(await build(source('#00ff00'), complete)), null).getTexture(
        'i_1',
      );
      expect([texture?.width, texture?.height]).toEqual([30, 21]);
    }
  });

  it('gives the same bytes for the same source', async () => {
    const [one, two] = await Promise.all([build(source('#00ff00'), true), build(source('#00ff00'), true)]);
    expect(one.files).toEqual(two.files);
  });

  it('keeps the pictures of an earlier run when it only writes data', async () => {
    const drawn = await build(source('#00ff00'), true);
    const listed = await build(source('#0000ff'), false, drawn.places);
    expect(Object.keys(listed.files)).not.toContain('m00.webp');
    expect(sheetOf(listed).frames.i_1).toEqual(sheetOf(drawn).frames.i_1);
    expect(sheetOf(listed).frames.i_2.frame.w).toBe(0);
  });
});
