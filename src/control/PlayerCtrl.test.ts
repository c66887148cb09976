import { expect, test, vi } from 'vitest';
import { type InputPack, packOf } from '../fighter/InputPack';
import { PlayerCtrl, type Seat } from './PlayerCtrl';

/** A player whose held buttons are set by the test. */
class Thumbs extends PlayerCtrl {
  protected listen(): void {}
  protected unlisten(): void {}
  holdOnly(...keys: (keyof InputPack)[]): void {
    this.hold(packOf((key) => keys.includes(key)));
  }
}

const player = (send: Seat['send'] = null) => new Thumbs({ id: '', isLocal: true, send });

const QUERIES = ['skill1', 'skill2', 'attack', 'jump', 'zhao1', 'bisha', 'defense', 'moveRIGHT'] as const;
const asked = (thumbs: Thumbs) => QUERIES.filter((query) => thumbs[query]());

test.each<[string, (keyof InputPack)[][], string[]]>([
  ['slides to another direction', [['_up'], ['_right'], ['_right', '_attack']], ['attack', 'moveRIGHT']],
  ['taps one direction, then another', [['_down'], [], ['_right']], ['moveRIGHT']],
  ['taps a direction and a button', [['_down'], ['_down', '_attack'], ['_down'], []], ['skill1', 'defense']],
  ['taps one button, then another', [['_attack'], [], ['_jump'], []], ['jump']],
  ['taps a direction and a button, then another', [['_down', '_attack'], [], ['_jump'], []], ['jump']],
  [
    'taps the super move, which is never replaced, then other buttons',
    [['_superSkill'], [], ['_attack'], [], ['_skill']],
    ['zhao1', 'bisha'],
  ],
])('reads the inputs that still count when the player %s between two frames', (_what, presses, expected) => {
  const thumbs = player();
  for (const keys of presses) thumbs.holdOnly(...keys);
  thumbs.render();
  expect(asked(thumbs)).toEqual(expected);
});

test('online, sends each change once, and all held buttons again on request', () => {
  const send = vi.fn((pack: Readonly<InputPack>) => pack._left);
  const thumbs = player(send);
  for (let i = 0; i < 5; i++) thumbs.holdOnly('_left');
  expect(send).toHaveReturnedTimes(1);
  thumbs.sendHeld();
  thumbs.holdOnly();
  expect(send.mock.results.map(({ value }) => value)).toEqual([true, true, false]);
});
