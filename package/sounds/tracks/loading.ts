import { bass, fiddle, flute, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* Preparations for a fight: every eight bars more instruments join. */

const FIGURE = `a4:2 a4 c5 a4:2 g4:2 a4:2 c5 d5 c5:2 a4:2 | a4:2 a4 c5 d5:2 e5:2 d5:2 c5 a4 g4:2 a4:2 |
  b4:2 b4 d5 b4:2 a4:2 g4:2 b4 d5 b4:2 g4:2 | g4:2 b4 d5 e5:2 d5:2 b4:2 a4 g4 a4:2 g4:2`;
const TURNED = `a4:2 a4 c5 f5:2 c5:2 a4:2 c5 d5 c5:2 a4:2 | g4:2 b4 d5 g5:2 d5:2 b4:2 d5 e5 d5:2 b4:2 |
  a4:2 c5 e5 a5:2 e5:2 g5:2 e5 d5 c5:2 a4:2 | a4 c5 d5 e5 g5:2 e5:2 a4~:8`;
const CALL = `d5/e5:6 d5:2 c5:4 d5:4 | g4/a4:12 .:4 | a4/b4:6 d5:2 e5:4 d5:4 | d5/g5:12 .:4 |
  g5/a5:6 g5:2 f5:4 c5:4 | a5/g5:8 d5:4 g5:4 | e5:4 g5:4 g5/a5:8 | a5:10 .:6`;
/** The chords, one for each bar. */
const CHORDS = 'Am Am Em G F G Am Am';

export const track = composed(124, 24, (song) => {
  for (const [bar, line] of [
    [0, '0--0 --0- 0--- 0-1-'],
    [8, '0--0 --0- 0--0 --1-'],
    [16, '0-00 -00- 0-00 -010'],
  ] as const) {
    song.chords(bass, bar, CHORDS, line, { gain: 1.1, room: 0.05 });
    song.melody(lute, bar, `${FIGURE} | ${TURNED}`, { gain: 0.5, pan: -0.25 });
  }
  song.pad(strings, 8, `${CHORDS} ${CHORDS}`, { gain: 0.26, room: 0.5 });
  song.melody(zither, 8, CALL, { gain: 0.5, pan: 0.3, room: 0.45, hold: 1.6 });
  song.melody(fiddle, 16, CALL, { gain: 0.46, pan: 0.2, room: 0.45 });
  song.melody(flute, 20, CALL.split('|').slice(4).join('|'), { gain: 0.3, pan: 0.4, octave: 1, room: 0.5 });

  song.drums(0, 1, ['x...............', 'c...............'], { gain: 0.5, room: 0.3 });
  song.drums(0, 7, ['O..o..o.O...o...', '............t.tt'], { gain: 0.85, room: 0.2 });
  song.drums(7, 8, ['O..O..o.O.O.O.oo', '....t.t.t.t.tttt'], { gain: 0.85, room: 0.2 });
  song.drums(8, 15, ['O..o..o.O..oo...', '....t.......t.tt', 's.s.S.s.s.s.S.s.'], { gain: 0.88, room: 0.15 });
  song.drums(15, 16, ['O.O.o.o.O.o.OOOO', 't.t.tttt....tttt', 'x.......x.......'], { gain: 0.85, room: 0.2 });
  song.drums(16, 23, ['O..O..o.O.oO..o.', '....t..t....t.tt', 'sSs.SsssSss.Ssss', 'k.....k.k.....k.'], {
    gain: 0.9,
    room: 0.15,
  });
  song.drums(23, 24, ['O.O.O.O.OOOOoooo', 'tt..tt..tttttttt', 'x...x...x.x.x.x.'], { gain: 0.8, room: 0.2 });
});
