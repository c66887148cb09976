import { afterEach, expect, test, vi } from 'vitest';
import { Store } from './Store';

afterEach(() => vi.unstubAllGlobals());

test('values are kept in memory when localStorage is full', () => {
  const kept = new Map([['level', '1']]);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: () => {
      throw new Error('full');
    },
    removeItem: (key: string) => kept.delete(key),
  });
  expect(Store.get('level')).toBe('1');
  Store.set('level', '2');
  expect(Store.get('level')).toBe('2');
  Store.remove('level');
  expect(Store.get('level')).toBeNull();
});
