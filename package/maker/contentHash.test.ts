import { expect, test } from 'vitest';
import { contentHash } from './contentHash';
import type { PackageSource } from './sources';

const source = (radius: number, loud: number, word = ''): PackageSource => ({
  sheets: [
    {
      name: 'sheet',
      density: 2,
      pictures: new Map([['dot', { svg: `<circle r="${radius}"/>`, x: 0, y: 0, width: 9, height: 9 }]]),
    },
  ],
  sounds: [{ name: 'knock', rate: 22050, render: () => [Float32Array.of(0, loud)] }],
  faults: [word],
});

test('the hash changes only when a picture or a sound changes', () => {
  const first = contentHash(source(4, 0.5));
  expect(contentHash(source(4, 0.5, 'another word'))).toBe(first);
  expect(contentHash(source(5, 0.5))).not.toBe(first);
  expect(contentHash(source(4, 0.6))).not.toBe(first);
});
