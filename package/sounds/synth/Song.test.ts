import { expect, test } from 'vitest';
import { flute, lute } from './instruments';
import { composed } from './Song';

test('repeats without a gap: a piece that begins a bar later sounds the same', () => {
  const [bars, tempo] = [2, 240];
  const from = (bar: number) =>
    composed(tempo, bars, (song) => {
      song.melody(lute, bar, 'a3:8 c4:8').melody(flute, (bar + 1) % bars, 'e5:8 g5/a5:8');
      song.drums(bar, bar + 1, ['O.......o.....O.'], { room: 0.6 });
    }).render();
  const [early, late] = [from(0), from(1)];
  const bar = early[0].length / bars;
  early.forEach((side, k) => {
    const off = side.reduce(
      (most, value, i) => Math.max(most, Math.abs(value - late[k][(i + bar) % side.length])),
      0,
    );
    expect(off).toBeLessThan(0.002);
  });
});
