import { expect, test } from 'vitest';
import { FramePacer } from './FramePacer';

/** The times at which frames run in ten seconds, on a screen with `rate` refreshes a second. */
function frames(rate: number, jitter = 0): number[] {
  const pacer = new FramePacer();
  const refreshes = Array.from({ length: rate * 10 }, (_, i) => (i * 1000) / rate + (i % 3) * jitter);
  return refreshes.filter((now) => pacer.isDue(now));
}

test.each([30, 48, 50, 59.94, 60, 72, 75, 90, 120, 144, 165, 240])(
  '30 frames a second run on a screen of %d Hz',
  (rate) => {
    for (const jitter of [0, 1]) expect(Math.abs(frames(rate, jitter).length - 300)).toBeLessThanOrEqual(2);
  },
);

test.each([30, 59.94, 60, 60.05, 90, 120])('frames run at even intervals on a screen of %d Hz', (rate) => {
  const due = frames(rate, 0.5).slice(10);
  const gaps = due.slice(1).map((now, i) => Math.round(((now - due[i]) * rate) / 1000));
  expect(new Set(gaps)).toEqual(new Set([Math.round(rate / 30)]));
});

test('frames missed while the phone slept are not made up for', () => {
  const pacer = new FramePacer();
  pacer.isDue(0);
  const after = Array.from({ length: 60 }, (_, i) => 5000 + (i * 1000) / 60);
  expect(after.filter((now) => pacer.isDue(now)).length).toBeLessThanOrEqual(31);
});

test.each([
  ['a fast device', 60, 1000 / 60, 0, false],
  ['a screen of 50 Hz', 50, 20, 0, false],
  ['a fast device that loads a file every second', 60, 1000 / 60, 400, false],
  ['a device that draws 25 frames a second', 25, 40, 0, true],
])('tells whether a device is slow: %s', (_name, refreshes, interval, stall, slow) => {
  const pacer = new FramePacer();
  let now = 1000;
  for (let i = 0; i < refreshes * 12; i++) {
    now += interval + (i % refreshes === 0 ? stall : 0);
    pacer.isDue(now);
  }
  expect(pacer.isSlow).toBe(slow);
});
