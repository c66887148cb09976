import { expect, test } from 'vitest';
import { readPeerConfig } from './ConfigVO';

test.each([
  ['as it is sent', { mode: 50, life: 2, time: 90 }, { mode: 50, fighterHP: 2, fightTime: 90 }],
  [
    'as text, without a limit',
    { mode: '51', life: '0.5', time: '-1' },
    { mode: 51, fighterHP: 0.5, fightTime: -1 },
  ],
  ['of a mode that no line carries', { mode: 22, life: 1, time: 60 }, null],
  ['without health', { mode: 50, life: 0, time: 60 }, null],
  ['with health without end', { mode: 50, life: 'Infinity', time: 60 }, null],
  ['with no time at all', { mode: 50, life: 1, time: 0 }, null],
  ['with half a second', { mode: 50, life: 1, time: 0.5 }, null],
  ['with a value missing', { mode: 50, life: 1 }, null],
])('a peer’s settings %s', (_how, record, config) => {
  expect(readPeerConfig(record)).toEqual(config);
});
