import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* For the selection of fighters: every two bars another instrument steps forward, and in the end all play together. */

/** The chords, one for each bar. */
const CHORDS = 'C Am F G C Am F C';
/** The chords of the middle part. */
const TURN = 'F G Em Am F G C C';

const TUNE = `
  g4:2 a4:2 c5:2 d5:2 d5/e5:4 c5:4 | d5:2 e5:2 d5:2 c5:2 g4/a4:6 .:2 | c5:2 d5:2 e5:2 g5:2 g5/a5:4 g5:4 | e5:2 d5:2 e5:2 g5:2 e5/d5:6 .:2 |
  g5:3 e5 g5:2 a5:2 a5/g5:4 e5:4 | d5:3 c5 d5:2 e5:2 d5/c5:4 a4:4 | g4:2 a4:2 c5:2 d5:2 e5:2 d5:2 c5:2 d5:2 | d5/c5:10 .:6`;
/** The tune of the middle part. */
const SONG = `
  g5/a5:4 g5:2 e5:2 f5:6 .:2 | d5:4 e5:2 g5:2 e5/d5:6 .:2 | e5:4 d5:2 b4:2 d5:4 e5:4 | d5/c5:10 .:6 |
  a4:2 c5:2 d5:2 e5:2 g5:4 a5:4 | g5:2 e5:2 d5:2 c5:2 e5/d5:6 .:2 | e5:2 g5:2 a5:2 g5:2 e5:2 d5:2 c5:2 d5:2 | d5/c5:10 .:6`;
/** Short answers of the fiddle to that tune. */
const NODS =
  '.:8 c5:8 | .:8 b4:8 | .:8 g4:8 | .:8 a4:4 e5:4 | .:8 c5:8 | .:8 b4:8 | .:8 g4:8 | .:8 g4:4 e5:4';

/** Keeps one pair of bars, counted from 0, and silences the others: the instruments play the tune in turns. */
const turnOf = (score: string, pair: number): string =>
  score
    .split('|')
    .map((bar, i) => (Math.floor(i / 2) === pair ? bar : '.:16'))
    .join('|');

export const track = composed(116, 24, (song) => {
  for (const [bar, names, chops, line] of [
    [0, CHORDS, '..2- ..3- ..2- ..4-', '0--- --0- 0--- 1---'],
    [8, TURN, '0-2- 3-2- 1-2- 4-3-', '0--- 0--- 1--- 0---'],
    [16, CHORDS, '.-2- 3-23 .-2- 4-32', '0--0 --0- 0-0- 1-0-'],
  ] as const) {
    song.chords(lute, bar, names, chops, { octave: 1, gain: 0.36, pan: -0.4, hold: 0.8 });
    song.chords(bass, bar, names, line, { gain: 1, room: 0.05 });
    song.pad(strings, bar, names, { gain: 0.2, room: 0.5 });
  }

  const show = { gain: 0.48, pan: 0.15, room: 0.35 };
  [zither, flute, fiddle, lute].forEach((instrument, i) => {
    song.melody(instrument, 0, turnOf(TUNE, i), { ...show, gain: instrument === lute ? 0.7 : 0.48 });
  });

  song.melody(flute, 8, SONG, { gain: 0.42, pan: 0.2, room: 0.45 });
  song.melody(fiddle, 8, NODS, { gain: 0.28, pan: -0.25, octave: 0, room: 0.45 });

  song.melody(zither, 16, TUNE, { gain: 0.5, pan: 0.2, room: 0.35 });
  song.melody(fiddle, 16, TUNE, { gain: 0.36, pan: -0.15, octave: -1, room: 0.35 });
  song.melody(flute, 20, TUNE.split('|').slice(4).join('|'), { gain: 0.3, pan: 0.4, octave: 1, room: 0.45 });

  const beat = (from: number, to: number, rhythms: readonly string[]) =>
    song.drums(from, to, rhythms, { gain: 0.88, room: 0.18 });
  beat(0, 7, ['O.....o.O.......', '....k..k....k...', 's.s.s.s.s.s.s.ss']);
  beat(7, 8, ['O.....o.o...o.o.', '....t.t.t.ttt.tt', 'x...............']);
  beat(8, 15, ['O.......o...o...', '....w.......w.w.', 's...s...s...s.s.']);
  beat(15, 16, ['O...o...o.o.oooo', 't.t.t.t.tttttttt', 'x.......x.......']);
  beat(16, 23, ['O..o..o.O...o...', '....k..k....k.kk', 's.s.S.s.s.s.S.ss', 't.........t.....']);
  beat(23, 24, ['O...o...O...x...', '....t.tt....t...']);
});
