import { expect, test } from 'vitest';
import { Dispatcher } from './Dispatcher';

test('listeners can be added and removed during a dispatch', () => {
  const events = new Dispatcher();
  const seen: string[] = [];
  const second = () => seen.push('second');
  const first = ({ type }: { type: string }) => {
    seen.push(`first ${type}`);
    events.removeEventListener('hit', second);
    events.addEventListener('hit', () => seen.push('late'));
    if (seen.length === 1) events.dispatchEvent({ type: 'hit' });
  };
  events.addEventListener('hit', first);
  events.addEventListener('hit', first);
  events.addEventListener('hit', second);
  events.dispatchEvent({ type: 'hit' });
  expect(seen).toEqual(['first hit', 'first hit', 'late']);
  expect([events.hasEventListener('hit'), events.hasEventListener('miss')]).toEqual([true, false]);
});
