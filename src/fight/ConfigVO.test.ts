import { expect, test } from 'vitest';
import { readPeerConfig, readPeerMode } from './ConfigVO';

/** What a phone sends of the side that chooses the stage. */
const RECORD = {
  hero: 'folem',
  teamHero: ['folem', 'garis', 'siran'],
  assist: 'siran',
  map_id: 3,
  time: 90,
  life: 2,
};

test.each([
  ['as they are sent', {}, { fighterHP: 2, fightTime: 90 }],
  ['as text, without a limit', { life: '0.5', time: '-1' }, { fighterHP: 0.5, fightTime: -1 }],
  ['without health', { life: 0 }, null],
  ['with health without end', { life: 'Infinity' }, null],
  ['with no time at all', { time: 0 }, null],
  ['with half a second', { time: 0.5 }, null],
  ['with a value missing', { time: undefined }, null],
])('a peer’s settings %s', (_how, values, config) => {
  expect(readPeerConfig({ ...RECORD, ...values })).toEqual(config);
});

test('a peer names only modes that a line carries', () => {
  expect([50, '51', 22, null, 'x'].map(readPeerMode)).toEqual([50, 51, null, null, null]);
});
