import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it, vi } from 'vitest';
import type { ResourceDescription } from '../../src/engine/ResourceDescription';
import { symbol } from '../movies/layers';
import { makeResources } from './make';

const place = vi.hoisted(() => ({ ROOT: '', CACHE: '', RESOURCES: '' }));
vi.mock('./paths', () => place);
vi.mock('./units', () => ({
  findUnits: () =>
    ['sparks', 'bars'].map((name) => ({
      name,
      group: 'RES',
      modules: [],
      load: async () => ({
        movies: [{ name, symbols: { root: symbol(1, []) }, pictures: new Map(), density: 1 }],
      }),
    })),
}));

place.ROOT = mkdtempSync(join(tmpdir(), 'make-'));
place.CACHE = join(place.ROOT, 'cache');
place.RESOURCES = join(place.ROOT, 'resource');
afterAll(() => rmSync(place.ROOT, { recursive: true }));

const described = () => {
  const file = join(place.RESOURCES, 'assets/RES.res.json');
  const { resources } = JSON.parse(readFileSync(file, 'utf8')) as ResourceDescription;
  return resources.map(({ name }) => name);
};

it('lists only resources whose files exist, after all files were deleted', async () => {
  expect(await makeResources({ only: ['sparks', 'bars'], complete: false })).toEqual([]);
  expect(described()).toEqual(['sparks_json', 'sparks0_json', 'bars_json', 'bars0_json']);
  rmSync(place.RESOURCES, { recursive: true });

  await makeResources({ only: ['sparks'], complete: false });
  expect(described()).toEqual(['sparks_json', 'sparks0_json']);

  await makeResources({ only: ['bars'], complete: false });
  expect(described()).toEqual(['sparks_json', 'sparks0_json', 'bars_json', 'bars0_json']);
});
