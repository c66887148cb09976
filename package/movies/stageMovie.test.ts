import { expect, test } from 'vitest';
import type { Drawing } from '../art/Drawing';
import { stageSource } from './stageMovie';

const lamp: Drawing = { svg: '<path/>', x: -7, y: -1, width: 14, height: 30 };
const shining: Drawing = { svg: '<circle/>', x: -23, y: -8, width: 46, height: 46 };

test('puts a piece in the same place on every ground, though lit lamps cover more', () => {
  const { movies = [], pictures = [] } = stageSource('test', {
    density: 1,
    light: { tint: '#ffffff', edge: '#ffffff' },
    skies: {},
    scenery: [{ drawing: lamp, x: 100, sway: 5, variants: { 2: shining } }],
  });
  const [{ libName, cx, cy }] = movies[0].symbols.map_1.layers[0];
  const onGrounds = pictures.filter(({ name }) => name.startsWith(`map_test_${libName}_`));
  expect(onGrounds).toHaveLength(2);
  // Variants are drawn at twice their size.
  for (const { drawing } of onGrounds)
    expect(drawing).toMatchObject({ x: (cx ?? 0) * 2, y: (cy ?? 0) * 2, width: 92, height: 92 });
});
