import { bass, fiddle, flute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* Evening in the gorge: lamps are lit lane by lane, a flute practises on a roof, and a neighbour answers. */

/** The chords of the first and the last part, one for each bar. */
const FIRST = 'Am F C G Am C G Am';
/** The chords of the middle part. */
const SECOND = 'F C Am Em F C G Am';

const TUNE = `
  d5/e5:6 d5:2 c5:4 a4:4 | a4/c5:6 d5:2 g4:6 .:2 | a4:4 c5:4 d5:6 e5:2 | e5/d5:12 .:4 |
  d5/e5:6 g5:2 a5:4 g5:4 | e5:4 d5:4 d5/c5:6 .:2 | d5:4 c5:2 a4:2 g4:4 c5:4 | g4/a4:12 .:4`;
/** The tune of the middle part. */
const ANSWER = `
  g5/a5:8 g5:4 c5:4 | g5:6 e5:2 e5/d5:8 | c5:4 d5:4 e5:4 g5:4 | d5/e5:12 .:4 |
  a5:6 c6:2 a5:4 g5:4 | e5:4 g5:2 e5:2 e5/d5:8 | b4:4 d5:4 e5:4 d5:2 b4:2 | g4/a4:12 .:4`;
/** The second voice of the flute, while the zither plays the tune. */
const ABOVE = `
  .:4 a5:8 g5:4 | a5:12 .:4 | .:4 g5:8 e5:4 | d5/g5:12 .:4 |
  .:4 e5:4 c6:8 | b5/g5:12 .:4 | .:4 d5:4 g5:4 e5:4 | e5:10 .:6`;
/** The flute at the end of the second part. */
const LAST = 'd5:2 e5:2 g5:2 a5:2 g5:8 | .:16';

export const track = composed(92, 24, (song) => {
  const ground = (bar: number, names: string, line: string) =>
    song
      .pad(strings, bar, names, { gain: 0.3, room: 0.5 })
      .chords(bass, bar, names, line, { gain: 0.85, room: 0.1 });
  const ripple = (bar: number, names: string, pattern: string) =>
    song.chords(zither, bar, names, pattern, { octave: 1, gain: 0.36, pan: -0.4, room: 0.5, hold: 2.4 });

  song.drums(0, 1, ['g...............'], { gain: 0.3, room: 0.6 });
  ground(0, FIRST, '0--- ---- 0--- 1---');
  ripple(0, FIRST, '0-1- 2-3- 4-3- 2-1-');
  song.melody(flute, 0, TUNE, { gain: 0.42, pan: 0.25, room: 0.6 });

  ground(8, SECOND, '0--- --0- 1--- 0---');
  ripple(8, SECOND, '0--1 --2- 3--2 --4-');
  song.melody(fiddle, 8, ANSWER, { gain: 0.46, pan: 0.15, octave: -1, room: 0.55 });
  song.melody(flute, 14, LAST, { gain: 0.24, pan: 0.5, room: 0.7 });
  song.drums(8, 15, ['O.........o.....', '....w.......w.w.', '..s...s...s...s.'], { gain: 0.45, room: 0.35 });
  song.drums(15, 16, ['O.......o..o.o..', '....w...w.......'], { gain: 0.45, room: 0.35 });

  ground(16, FIRST, '0--- --0- 0--- 1-0-');
  ripple(16, FIRST, '0-2- 1-2- 3-2- 1-2-');
  song.melody(zither, 16, TUNE, { gain: 0.62, pan: 0.1, room: 0.5, hold: 1.6 });
  song.melody(flute, 16, ABOVE, { gain: 0.3, pan: 0.45, room: 0.65 });
  song.melody(fiddle, 20, TUNE.split('|').slice(4).join('|'), {
    gain: 0.3,
    pan: -0.2,
    octave: -1,
    room: 0.5,
  });
  song.drums(16, 23, ['O.....o...o.....', '....w.......w.w.', '..s.s.s...s.s.s.'], { gain: 0.5, room: 0.3 });
  song.drums(23, 24, ['O...............', '....w...........'], { gain: 0.45, room: 0.4 });
});
