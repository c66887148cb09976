import { bass, fiddle, flute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* Evening in the gorge: lamps are lit lane by lane, somebody practises the flute on a roof. */

const TUNE = `
  e5:6 d5:2 c5:4 a4:4 | c5:6 d5:2 g4:8 | a4:4 c5:4 d5:6 e5:2 | d5:12 .:4 |
  e5:6 g5:2 a5:4 g5:4 | e5:4 d5:4 c5:8 | d5:4 c5:2 a4:2 g4:4 a4:4 | a4:12 .:4`;
const ANSWER = `
  a5:8 g5:4 e5:4 | g5:6 e5:2 d5:8 | c5:4 d5:4 e5:4 g5:4 | e5:12 .:4 |
  a5:6 g5:2 e5:4 d5:4 | c5:4 d5:2 e5:2 d5:8 | c5:4 a4:4 g4:4 c5:4 | a4:12 .:4`;
const FIRST = 'Am F C G Am C G Am';
const SECOND = 'F C Am Em F C G Am';

export const track = composed(92, 24, (song) => {
  const ripple = '0-1- 2-3- 4-3- 2-1-';
  for (const [bar, names] of [
    [0, FIRST],
    [8, SECOND],
    [16, FIRST],
  ] as const) {
    song.chords(zither, bar, names, ripple, { octave: 1, gain: 0.6, pan: -0.25, room: 0.4, hold: 2 });
    song.pad(strings, bar, names, { gain: 0.2, room: 0.4 });
    song.chords(bass, bar, names, '0--- ---- 0--- 1---', { gain: 0.9 });
  }
  song.melody(flute, 0, TUNE, { gain: 0.5, pan: 0.2, room: 0.55 });
  song.melody(fiddle, 8, ANSWER, { gain: 0.5, pan: -0.1, octave: -1, room: 0.5 });
  song.melody(zither, 16, TUNE, { gain: 0.7, pan: 0.2, octave: 1, room: 0.5 });
  song.melody(flute, 16, TUNE, { gain: 0.42, pan: 0.1, room: 0.6 });
  song.drums(8, 24, ['O.........o.....', '....w.......w...', 's...s...s...s...'], { gain: 0.36, room: 0.35 });
  song.drums(0, 1, ['g...............'], { gain: 0.3, room: 0.5 });
});
