import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/*
 * The fight music, for the night on which the river runs uphill. The great drum beats three, three and two, and the
 * lute follows it. The flute plays the tune, and the fiddle repeats it with ornaments. Then the drums take over, the
 * bass descends, and all come back together.
 */

/** The chords under the tune, one for each bar. */
const HOME = 'Am Am F G Am C G Am';
/** The chords of the middle part. */
const LIFT = 'F G Am Am F G C E';
/** Chords that descend step by step. */
const STEPS = 'Am G F E Am G F E';

/** The rhythm of the whole piece: three, three and two sixteenths. */
const CALL = 'a3:3 c4:3 a3:2 d4:3 c4:3 a3:2 | a3:3 c4:3 a3:2 g3:3 a3:3 e3:2';

const TUNE = `
  a4:3 c5:3 d5:2 d5/e5:6 d5:2 | e5:3 g5:3 e5:2 d5:2 c5:2 a4:4 | c5:3 a4:3 c5:2 d5:4 c5:2 a4:2 | d5:3 e5:3 d5:2 a4/g4:6 .:2 |
  a4:3 c5:3 d5:2 d5/e5:6 g5:2 | a5:3 g5:3 e5:2 e5/g5:4 e5:4 | g5:3 e5:3 d5:2 e5:2 d5:2 c5:2 g4:2 | g4/a4:12 .:4`;

/** The same tune with ornaments. */
const RETOLD = `
  a4:3 c5:3 d5:2 d5/e5:4 g5 e5 d5:2 | e5:3 g5:3 a5:2 g5 e5 d5:2 c5:2 a4:2 | c5:3 a4:3 c5:2 d5/e5:4 c5:2 a4:2 | d5:3 e5:3 g5:2 a4/g4:4 a4:2 c5:2 |
  d5:3 c5:3 d5:2 d5/e5:4 g5:2 e5:2 | a5:3 g5:3 a5:2 a5/c6:4 a5:2 g5:2 | g5:3 e5:3 d5:2 e5 d5 c5 a4 g4:4 | g4/a4:10 .:6`;

/** The tune of the middle part. */
const ANSWER = `
  c5:4 a4:4 a4/c5:6 d5:2 | d5:4 g4:4 g4/d5:6 e5:2 | e5:4 c5:4 c5/e5:6 g5:2 | g5/a5:10 g5:2 e5:2 .:2 |
  a5:6 g5:2 a5:4 c6:4 | d5:4 e5:2 g5:2 g5/a5:4 g5:4 | e5:6 g5:2 e5:4 d5:2 c5:2 | d5/e5:6 d5:2 b4:6 .:2`;
/** The second voice of the middle part. */
const UNDER = 'a4:16 | b4:16 | c5:16 | c5:8 e5:8 | f4:8 a4:8 | b4:8 d5:8 | c5:8 g4:8 | b4:12 .:4';

/** The slow tune over the descending chords. */
const FAR =
  'c5/e5:14 .:2 | c5/d5:14 .:2 | a4/c5:14 .:2 | b4:8 d5:4 e5:4 | g5/a5:14 .:2 | a5/g5:10 d5:4 .:2 | e5:4 c5:4 a4/c5:6 d5:2 | a4/b4:12 .:4';
/** Fast notes of the lute under that tune. */
const RUN = `
  a4 c5 e5 a5 g5 e5 c5 e5 a4 c5 e5 a5 g5 e5 d5 c5 | g4 b4 d5 g5 e5 d5 b4 d5 g4 b4 d5 g5 a5 g5 d5 b4 |
  a4 c5 f5 a5 g5 f5 c5 f5 a4 c5 f5 a5 c6 a5 f5 c5 | b4 e5 a5 e5 b4 e5 a5 e5 b4 e5 b5 a5 e5 d5 b4:2`;

const DRIVE = ['O..O..O. ..o.O.o.', '....t... ....t..t', 's.s.S.s. s.s.S.ss'];
const WALK = ['O.....o. O..o....', '....r... r...r.r.', 's...s... s...s.s.'];
const STORM = ['O..O..O. O.o.O.oo', '....t..t ....t.tt', 'sSssSsss sSssSsSs', 'k..k..k. ..k.k...'];
const FILLS = [
  ['O..O..O. O.O.oooo', '....t... t.t.tttt', '........ ......x.'],
  ['O..O..o. o.o.O.O.', 't.tt..tt t.tt..tt', 'c....... ........'],
  ['O.O.O.O. OoOoOOOO', 'tttt.... tttttttt', 'x...x... x.x.x.x.'],
];

export const track = composed(136, 48, (song) => {
  const fill = (bar: number, kind: number) => song.drums(bar, bar + 1, FILLS[kind], { gain: 0.9, room: 0.2 });
  const beat = (from: number, to: number, rhythm: readonly string[], gain = 0.95) =>
    song.drums(from, to, rhythm, { gain, room: 0.12 });
  const ground = (bar: number, names: string, line = '0--0--0- 0--1--0-') =>
    song
      .chords(bass, bar, names, line, { gain: 1.15, room: 0.05 })
      .pad(strings, bar, names, { gain: 0.24, room: 0.5 });

  // The drum begins.
  song.drums(0, 1, ['g...............', 'c...............'], { gain: 0.55, room: 0.4 });
  song.melody(lute, 0, `${CALL} | ${CALL}`, { gain: 0.75, pan: -0.2 });
  song.melody(bass, 0, `${CALL} | ${CALL}`, { gain: 1, octave: -1, room: 0.05 });
  beat(0, 2, ['O..O..O. O..O..o.', '........ ......x.']).drums(2, 3, DRIVE, { gain: 0.95 });
  fill(3, 0);

  // The flute plays the tune, the lute between the beats.
  ground(4, HOME);
  song.chords(lute, 4, HOME, '..3. .4.3 ..3. .4.2', { octave: 1, gain: 0.42, pan: -0.4, hold: 0.7 });
  song.melody(flute, 4, TUNE, { gain: 0.5, pan: 0.15, room: 0.4 });
  beat(4, 11, DRIVE);
  fill(11, 0);

  // The fiddle repeats it with ornaments.
  ground(12, HOME);
  song.chords(lute, 12, HOME, '0121 3121 0121 4131', { octave: 1, gain: 0.34, pan: -0.4, hold: 0.8 });
  song.melody(fiddle, 12, RETOLD, { gain: 0.56, pan: 0.2, room: 0.4 });
  song.melody(zither, 12, TUNE, { gain: 0.3, pan: -0.15, octave: 1, room: 0.4 });
  beat(12, 19, DRIVE);
  fill(19, 1);

  // The flute leads through the middle part.
  ground(20, LIFT, '0--- --0- 0--- 1-0-');
  song.chords(zither, 20, LIFT, '0-1-2-3- 4-3-2-3-', {
    octave: 1,
    gain: 0.42,
    pan: -0.35,
    hold: 2,
    room: 0.4,
  });
  song.melody(flute, 20, ANSWER, { gain: 0.46, pan: 0.1, octave: 0, room: 0.45 });
  song.melody(fiddle, 20, UNDER, { gain: 0.34, pan: 0.35, octave: -1, room: 0.4 });
  beat(20, 24, WALK).drums(24, 27, DRIVE, { gain: 0.9 });
  fill(27, 2);

  // The drums take over.
  beat(28, 31, ['O..O..o. o.O..oo.', '..t..t.t ..t.t.tt', 'x....... x.......', 'w...w... w...w.w.'], 1);
  song.melody(lute, 28, `${CALL} | a3~:16 | c4~:8 e4~:8`, { gain: 0.7, pan: -0.1, octave: 0 });
  song.melody(bass, 28, `${CALL} | a3:16 | a3:8 e3:8`, { gain: 1, octave: -1, room: 0.05 });
  fill(31, 2);

  // The chords descend step by step.
  ground(32, STEPS, '0-00-00- 0-00-0-0');
  song.melody(lute, 32, `${RUN} | ${RUN}`, { gain: 0.42, pan: -0.3 });
  song.melody(fiddle, 32, FAR, { gain: 0.56, pan: 0.2, room: 0.5 });
  song.melody(flute, 36, FAR.split('|').slice(0, 4).join('|'), {
    gain: 0.26,
    pan: 0.4,
    octave: 1,
    room: 0.5,
  });
  beat(32, 35, STORM, 0.88);
  fill(35, 1);
  beat(36, 39, STORM, 0.88);
  fill(39, 2);

  // All instruments together.
  ground(40, HOME);
  song.drums(40, 41, ['g...............', 'c...............'], { gain: 0.5, room: 0.4 });
  song.chords(lute, 40, HOME, '0121 3121 0121 4131', { octave: 1, gain: 0.34, pan: -0.4, hold: 0.8 });
  song.melody(flute, 40, TUNE, { gain: 0.4, pan: 0.1, octave: 1, room: 0.45 });
  song.melody(fiddle, 40, TUNE, { gain: 0.52, pan: 0.25, room: 0.4 });
  song.melody(zither, 40, TUNE, { gain: 0.4, pan: -0.25, room: 0.4 });
  beat(40, 47, STORM);
  fill(47, 1);
});
