import { bass, lute, strings, zither } from '../synth/instruments';
import { composed } from '../synth/Song';

/* Sleeves are rolled up. */

const FIGURE = `a4:2 a4 c5 a4:2 g4:2 a4:2 c5 d5 c5:2 a4:2 | a4:2 a4 c5 d5:2 e5:2 d5:2 c5 a4 g4:2 a4:2 |
  a4:2 a4 c5 a4:2 g4:2 e4:2 g4 a4 g4:2 e4:2 | g4:2 a4 c5 d5:2 c5:2 a4:6 .:2`;
const HIGH = 'e5:8 d5:8 | c5:8 a4:8 | c5:8 d5:8 | e5:12 .:4';

export const track = composed(124, 24, (song) => {
  for (const bar of [0, 4, 8, 12, 16, 20]) {
    const names = bar % 8 === 0 ? 'Am Am Em G' : 'F G Am Am';
    song.chords(bass, bar, names, '0--0 --0- 0--- 0-1-', { gain: 1.1 });
    song.melody(lute, bar, FIGURE, { gain: 0.75, pan: -0.15 });
    if (bar >= 8) song.pad(strings, bar, names, { gain: 0.18 });
    if (bar >= 12) song.melody(zither, bar, HIGH, { gain: 0.7, pan: 0.25, octave: 1, room: 0.45, hold: 2 });
  }
  song.drums(0, 8, ['O..o..o.O...o...', '............t.tt'], { gain: 0.7, room: 0.2 });
  song.drums(8, 23, ['O..o..o.O..oo...', '....t.......t.tt', 's.s.S.s.s.s.S.s.'], { gain: 0.7, room: 0.15 });
  song.drums(23, 24, ['O.O.O.O.OOOOoooo', 'tttttttttttttttt'], { gain: 0.55 });
});
