import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* The first lantern is lit, and the whole lane wants to have known it all along. */

const TUNE = `
  c5:3 d5 e5:2 g5:2 a5:4 g5:4 | e5:3 g5 e5:2 d5:2 c5:6 .:2 | d5:3 e5 g5:2 a5:2 g5:4 e5:4 | d5:4 e5:2 d5:2 g4:6 .:2 |
  c5:3 d5 e5:2 g5:2 a5:4 c6:4 | a5:3 g5 e5:2 g5:2 a5:6 .:2 | g5:2 e5:2 d5:2 e5:2 c5:2 d5:2 a4:2 g4:2 | c5:10 .:6`;
const NAMES = 'C Am G G C F G C';

export const track = composed(112, 24, (song) => {
  for (const bar of [0, 8, 16]) {
    song.chords(lute, bar, NAMES, '0-2- 3-2- 1-2- 4-3-', { octave: 1, gain: 0.5, pan: -0.3 });
    song.chords(bass, bar, NAMES, '0--- 1--- 0--- 1-0-', { gain: 1 });
    song.pad(strings, bar, NAMES, { gain: 0.16 });
  }
  song.melody(flute, 0, TUNE, { gain: 0.5, pan: 0.15, room: 0.4 });
  song.melody(zither, 8, TUNE, { gain: 0.8, pan: 0.1, octave: 0 });
  song
    .melody(fiddle, 16, TUNE, { gain: 0.5, pan: 0.2, room: 0.4 })
    .melody(flute, 16, TUNE, { gain: 0.4, octave: 0, room: 0.4 });
  song.drums(0, 24, ['O...o...O..oo...', '....t..t....t...', 's.s.s.s.s.s.s.s.', 'k...............'], {
    gain: 0.5,
    room: 0.18,
  });
  song.drums(0, 1, ['c...............'], { gain: 0.4 }).drums(16, 17, ['c...............'], { gain: 0.4 });
});
