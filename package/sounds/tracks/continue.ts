import { bass, fiddle, flute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* After a defeat: the loser rests on the steps and begins to think of the next round. */

const TUNE = `
  g4/a4:8 c5:4 d5:4 | d5/e5:10 d5:2 c5:4 | e5/d5:6 c5:2 c5/a4:8 | a4/g4:12 .:4 |
  a4:6 g4:2 e4:4 g4:4 | g4/a4:8 a4/c5:8 | d5:4 c5:4 a4:4 g4:4 | g4/a4:12 .:4`;
/** The tune once more, with more hope. */
const RISING = `
  a4:6 c5:2 d5:4 e5:4 | d5/e5:8 g5:4 e5:4 | d5:6 e5:2 c5:4 a4:4 | c5/d5:12 .:4 |
  a4:4 c5:4 e5:4 g5:4 | g5/a5:8 g5:4 e5:4 | d5:4 e5:4 d5:4 b4:4 | g4/a4:12 .:4`;
/** Long notes of the flute between the phrases of the tune. */
const BREATH =
  '.:8 e5:4 g5:4 | e5/a5:12 .:4 | .:8 f5:4 d5:4 | b4/d5:12 .:4 | .:8 a5:4 c6:4 | b5/g5:12 .:4 | g5:8 d5:8 | e5:12 .:4';
/** The chords, one for each bar. */
const CHORDS = 'Am F Dm G F C G Am';

export const track = composed(80, 16, (song) => {
  for (const [bar, pattern, line] of [
    [0, '0--- 2-3- 4--- 3-2-', '0--- ---- ---- ----'],
    [8, '0-1- 2-3- 4-3- 2-3-', '0--- --0- 1--- 0---'],
  ] as const) {
    song.chords(zither, bar, CHORDS, pattern, { octave: 1, gain: 0.4, pan: -0.35, room: 0.55, hold: 2.2 });
    song.pad(strings, bar, CHORDS, { gain: 0.32, room: 0.5 });
    song.chords(bass, bar, CHORDS, line, { gain: 0.8, room: 0.1 });
  }
  song.melody(fiddle, 0, TUNE, { gain: 0.48, pan: 0.15, room: 0.6 });
  song.melody(zither, 8, RISING, { gain: 0.66, pan: 0.15, room: 0.55, hold: 1.8 });
  song.melody(flute, 8, BREATH, { gain: 0.24, pan: 0.4, room: 0.7 });
  song.melody(fiddle, 12, RISING.split('|').slice(4).join('|'), {
    gain: 0.34,
    pan: -0.1,
    octave: -1,
    room: 0.5,
  });
  song.drums(4, 8, ['O...............'], { gain: 0.4, room: 0.5 });
  song.drums(8, 15, ['O.........o.....', '....w.......w...'], { gain: 0.45, room: 0.4 });
  song.drums(15, 16, ['O.......o...o.o.'], { gain: 0.45, room: 0.4 });
});
