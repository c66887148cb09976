import { bass, fiddle, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* One sits on the steps, counts one's bruises, and begins to think of the next round. */

const TUNE = `
  a4:8 c5:4 d5:4 | e5:10 d5:2 c5:4 | d5:6 c5:2 a4:8 | g4:12 .:4 |
  a4:6 g4:2 e4:4 g4:4 | a4:8 c5:8 | d5:4 c5:4 a4:4 g4:4 | a4:12 .:4`;

export const track = composed(80, 16, (song) => {
  for (const [bar, names] of [
    [0, 'Am F Dm G'],
    [4, 'F C G Am'],
    [8, 'Am F Dm G'],
    [12, 'F C G Am'],
  ] as const) {
    song.chords(zither, bar, names, '0--- 2-3- 4--- 3-2-', {
      octave: 1,
      gain: 0.6,
      pan: -0.2,
      room: 0.5,
      hold: 2,
    });
    song.pad(strings, bar, names, { gain: 0.24, room: 0.4 });
    song.chords(bass, bar, names, '0--- ---- ---- ----', { gain: 0.8 });
  }
  song.melody(fiddle, 0, TUNE, { gain: 0.55, pan: 0.1, room: 0.55 });
  song.melody(zither, 8, TUNE, { gain: 0.8, pan: 0.2, octave: 1, room: 0.5, hold: 2 });
  song.drums(8, 16, ['O...............', '..........o.....'], { gain: 0.35, room: 0.4 });
});
