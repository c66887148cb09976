import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/*
 * The night on which the river runs uphill. Drums and lute run; the flute tells the tune, the fiddle answers, then all
 * breathe out over the great drum before they come back together, an octave higher.
 */

const HOME = 'Am Am F G Am C Em Am';
const LIFT = 'F G Am Am F G C Em';

const TUNE = `
  a4:3 a4 c5:2 d5:2 e5:4 d5:2 c5:2 | d5:2 e5:2 g5:2 e5:2 d5:2 c5:2 a4:4 |
  c5:3 c5 d5:2 c5:2 a4:2 g4:2 a4:4 | g4:2 a4:2 c5:2 d5:2 e5:6 .:2 |
  a5:3 g5 e5:2 g5:2 a5:4 g5:2 e5:2 | g5:2 e5:2 d5:2 c5:2 d5:2 e5:2 g5:4 |
  e5:3 d5 c5:2 d5:2 e5:2 d5:2 c5:2 a4:2 | g4:2 a4:2 c5:2 g4:2 a4:6 .:2`;

const ANSWER = `
  c5:6 d5:2 c5:4 a4:4 | d5:6 e5:2 d5:4 g4:4 | e5:6 g5:2 a5:4 g5:2 e5:2 | e5:10 .:2 d5:2 e5:2 |
  c5:4 d5:2 e5:2 g5:4 e5:4 | d5:4 e5:2 g5:2 a5:4 g5:4 | e5:3 d5 c5:4 d5:2 e5:2 g5:4 | e5:4 d5:4 b4:4 .:4`;

const RUN = `
  a4 c5 d5 e5 d5 c5 a4 g4 a4:2 e4:2 g4:2 a4:2 | c5 d5 e5 g5 e5 d5 c5 a4 c5:2 a4:2 g4:2 e4:2 |
  a4 c5 d5 e5 d5 c5 a4 g4 a4:2 c5:2 d5:2 e5:2 | g5:2 e5:2 d5:2 c5:2 a4~:8`;

const DRIVE = ['O..o..O. ..o.O...', '....t.......t..t', 's.S.s.S.s.S.s.S.'];
const STORM = ['O..oO.o. O.o.O.oo', '....t..t....t.tt', 'sSssSsssSsssSsss', 'k.......k...k...'];
const FILL = ['O.O.oooo O.O.OOOO', 'tttt....tttt.ttt', 'c...............'];

export const track = composed(136, 48, (song) => {
  const motor = '0121 3121 0121 4131';
  const low = '0--0 --0- --0- 0-1-';

  song.drums(0, 1, ['g...............', 'c...............'], { gain: 0.5 });
  for (const [bar, names] of [
    [0, HOME],
    [8, HOME],
    [16, LIFT],
    [24, HOME],
    [40, HOME],
  ] as const) {
    song.chords(lute, bar, names, motor, { octave: 1, gain: 0.5, pan: -0.35, hold: 0.8 });
    song.chords(bass, bar, names, low, { gain: 1.15, room: 0.05 });
    song.pad(strings, bar, names, { gain: 0.16 });
  }

  song.melody(flute, 0, TUNE, { gain: 0.5, pan: 0.15, room: 0.4 });
  song.drums(0, 7, DRIVE, { gain: 0.72, room: 0.12 }).drums(7, 8, FILL, { gain: 0.62 });

  song.melody(fiddle, 8, TUNE, { gain: 0.62, pan: 0.2, room: 0.4 });
  song.melody(zither, 8, TUNE, { gain: 0.5, pan: -0.2, octave: 1 });
  song.drums(8, 15, DRIVE, { gain: 0.76, room: 0.12 }).drums(15, 16, FILL, { gain: 0.64 });

  song.melody(flute, 16, ANSWER, { gain: 0.52, octave: 1, room: 0.45 });
  song.melody(fiddle, 16, ANSWER, { gain: 0.4, pan: 0.3, room: 0.4 });
  song
    .drums(16, 23, ['O.....o.O..o....', '....r.......r...', 's...s...s...s.s.'], { gain: 0.7 })
    .drums(23, 24, FILL, { gain: 0.66 });

  song.melody(lute, 24, TUNE, { gain: 0.85, pan: 0.1 });
  song.melody(flute, 28, 'e5:16 | g5:12 .:4 | e5:16 | a5:12 .:4', { gain: 0.36, octave: 0, room: 0.5 });
  song
    .drums(24, 31, STORM, { gain: 0.66, room: 0.12 })
    .drums(31, 32, ['O...............', 'c...............'], { gain: 0.7 });

  // Everybody steps back: the great drum and the lute talk to each other.
  song.chords(bass, 32, 'Am Am Am Am Am Am F G', '0--- ---- 0--- --1-', { gain: 1.1, room: 0.1 });
  song.drums(32, 36, ['O..O..o.O.......', '..........t.t.tt', 'w...w...w...w...'], {
    gain: 0.78,
    room: 0.25,
  });
  song.melody(lute, 32, RUN, { gain: 0.8, pan: -0.1 });
  song.melody(zither, 36, RUN, { gain: 0.75, pan: 0.2, octave: 1 });
  song.melody(lute, 36, RUN, { gain: 0.6, pan: -0.2 });
  song.drums(36, 39, ['O..O..o.O..oo.o.', '....t...t.t.t.tt', 's.s.s.s.s.s.s.s.', 'w...w...w...w...'], {
    gain: 0.76,
    room: 0.2,
  });
  song.drums(39, 40, ['OoOoOoOoOOOOOOOO', 'tttttttttttttttt'], { gain: 0.6 });

  song.melody(flute, 40, TUNE, { gain: 0.5, pan: 0.1, octave: 1, room: 0.45 });
  song.melody(fiddle, 40, TUNE, { gain: 0.58, pan: 0.25, room: 0.4 });
  song.melody(zither, 40, TUNE, { gain: 0.5, pan: -0.25, octave: 1 });
  song.drums(40, 41, ['g...............', 'c...............'], { gain: 0.5 });
  song.drums(40, 47, STORM, { gain: 0.72, room: 0.12 }).drums(47, 48, FILL, { gain: 0.68 });
});
