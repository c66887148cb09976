import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* After a victory: the first lantern is lit, and the whole lane celebrates. */

/** The chords, one for each bar. */
const CHORDS = 'C Am G G C F G C';
/** The chords of the middle part. */
const MIDDLE_CHORDS = 'F C G Am F C G G';

const TUNE = `
  c5:3 d5 e5:2 g5:2 g5/a5:4 g5:4 | e5:3 g5 e5:2 d5:2 d5/c5:6 .:2 | d5:3 e5 g5:2 a5:2 a5/g5:4 d5:4 | d5:4 e5:2 d5:2 a4/g4:6 .:2 |
  c5:3 d5 e5:2 g5:2 g5/a5:4 c6:4 | a5:3 g5 f5:2 g5:2 g5/a5:6 .:2 | g5:2 e5:2 d5:2 e5:2 d5:2 c5:2 a4:2 g4:2 | a4/c5:10 .:6`;
/** The tune of the middle part, like a speech from a table. */
const MIDDLE_TUNE = `
  a5:6 g5:2 a5:4 c6:4 | a5/g5:8 e5:4 g5:4 | d5:6 e5:2 g5:4 a5:4 | g5/e5:12 .:4 |
  a5:3 a5 g5:2 a5:2 c6:4 a5:4 | g5:3 g5 e5:2 g5:2 e5/g5:6 .:2 | d5:2 e5:2 g5:2 a5:2 b5:4 a5:4 | a5/g5:8 .:4 g4:2 b4:2`;
/** The second voice of the middle part. */
const MIDDLE_SECOND_VOICE =
  'f4:8 a4:8 | g4:8 c5:8 | b4:8 g4:8 | a4:12 .:4 | a4:8 c5:8 | c5:8 g4:8 | b4:8 d5:8 | d5:8 b4:4 .:4';

export const track = composed(112, 24, (song) => {
  for (const [bar, names, strum, line] of [
    [0, CHORDS, '0-2- 3-2- 1-2- 4-3-', '0--- 1--- 0--- 1-0-'],
    [8, MIDDLE_CHORDS, '..23 ..24 ..23 ..42', '0--- --0- 1--- 0-0-'],
    [16, CHORDS, '0123 2123 0124 3212', '0--0 1--- 0--0 1-0-'],
  ] as const) {
    song.chords(lute, bar, names, strum, { octave: 1, gain: 0.36, pan: -0.4 });
    song.chords(bass, bar, names, line, { gain: 1, room: 0.05 });
    song.pad(strings, bar, names, { gain: 0.24, room: 0.5 });
  }
  song.melody(flute, 0, TUNE, { gain: 0.44, pan: 0.2, room: 0.4 });
  song.melody(zither, 4, TUNE.split('|').slice(4).join('|'), { gain: 0.34, pan: -0.2, room: 0.4 });

  song.melody(fiddle, 8, MIDDLE_TUNE, { gain: 0.48, pan: 0.15, octave: -1, room: 0.4 });
  song.melody(zither, 8, MIDDLE_SECOND_VOICE, { gain: 0.46, pan: 0.4, octave: 1, hold: 1.6, room: 0.45 });

  song.melody(fiddle, 16, TUNE, { gain: 0.44, pan: 0.25, room: 0.4 });
  song.melody(flute, 16, TUNE, { gain: 0.3, pan: 0.1, octave: 1, room: 0.45 });
  song.melody(zither, 16, TUNE, { gain: 0.36, pan: -0.25, room: 0.4 });

  const beat = (from: number, to: number, rhythms: readonly string[]) =>
    song.drums(from, to, rhythms, { gain: 0.75, room: 0.2 });
  beat(0, 1, ['c...............', 'x...............']);
  beat(0, 7, ['O...o...O..oo...', '....t..t....t...', 's.s.s.s.s.s.s.s.']);
  beat(7, 8, ['O...o...O.o.oooo', '....t..t..t.tttt', 'x.......x.......']);
  beat(8, 15, ['O.....o...o.....', 'k...k..kk...k...', 's...s...s...s.s.']);
  beat(15, 16, ['O.o.o.o.O.O.OOOO', 't.t.t.t.tttttttt', 'x...x...x.x.x.x.']);
  beat(16, 17, ['c...............', 'x...............']);
  beat(16, 23, ['O...o...O..oo.o.', '....t..t....t.tt', 'sSs.sSs.sSs.sSss', 'k......k....k...']);
  beat(23, 24, ['O..O..o.O...O...', '....t.......t...', 'x.......x.......']);
});
