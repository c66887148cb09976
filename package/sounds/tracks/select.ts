import { bass, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* The trades line up and show off: each bar somebody else steps forward. */

const TUNE = `
  g4:2 a4:2 c5:2 d5:2 e5:4 c5:4 | d5:2 e5:2 d5:2 c5:2 a4:6 .:2 | c5:2 d5:2 e5:2 g5:2 a5:4 g5:4 | e5:2 d5:2 e5:2 g5:2 d5:6 .:2 |
  g5:3 e5 g5:2 a5:2 g5:4 e5:4 | d5:3 c5 d5:2 e5:2 c5:4 a4:4 | g4:2 a4:2 c5:2 d5:2 e5:2 d5:2 c5:2 d5:2 | c5:10 .:6`;
const NAMES = 'C Am F G C Am F C';
const TURN = 'F G Em Am F G C C';
const SONG = `a5:4 g5:2 e5:2 g5:8 | d5:4 e5:2 g5:2 d5:8 | e5:4 d5:2 b4:2 d5:4 e5:4 | c5:12 .:4 |
  a4:2 c5:2 d5:2 e5:2 g5:4 a5:4 | g5:2 e5:2 d5:2 c5:2 d5:8 | e5:2 g5:2 a5:2 g5:2 e5:2 d5:2 c5:2 d5:2 | c5:10 .:6`;

export const track = composed(116, 24, (song) => {
  for (const [bar, names] of [
    [0, NAMES],
    [8, TURN],
    [16, NAMES],
  ] as const) {
    song.chords(lute, bar, names, '.-2- 3-2- .-2- 4-3-', { octave: 1, gain: 0.5, pan: -0.3 });
    song.chords(bass, bar, names, '0--- --0- 0--- 1---', { gain: 1 });
    song.pad(strings, bar, names, { gain: 0.1 });
  }
  song.melody(zither, 0, TUNE, { gain: 0.8, pan: 0.15 });
  song.melody(flute, 8, SONG, { gain: 0.45, pan: 0.15, room: 0.4 });
  song
    .melody(lute, 16, TUNE, { gain: 0.8, pan: 0.2 })
    .melody(flute, 16, TUNE, { gain: 0.36, octave: 1, room: 0.4 });
  song.drums(0, 24, ['O.....o.O.......', '....k..k....k...', 's.s.s.s.s.s.s.ss'], { gain: 0.5, room: 0.15 });
  song.drums(7, 8, ['....t.t.t.ttt.tt'], { gain: 0.5 }).drums(15, 16, ['t.t.t.t.tttttttt'], { gain: 0.45 });
});
