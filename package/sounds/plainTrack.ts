import type { Track } from './contract';

const RATE = 44100;

/** Eight bars of broken chords over a bass, for a theme that is still to be written. */
export function plainTrack(root: number, beat: number, steps: readonly number[]): Track {
  const render = () => {
    const length = Math.round(beat * RATE);
    const samples = new Float32Array(length * 64);
    const note = (at: number, pitch: number, volume: number, hold: number) => {
      const step = (2 * Math.PI * root * 2 ** (pitch / 12)) / RATE;
      for (let i = 0; i < length * hold; i++) {
        const fade = volume * Math.exp((-3 * i) / (length * hold));
        samples[(at * length + i) % samples.length] +=
          fade * (Math.sin(step * i) + 0.3 * Math.sin(step * 2 * i));
      }
    };
    for (let at = 0; at < 64; at++) {
      const chord = steps[Math.floor(at / 8) % steps.length];
      note(at, chord + [0, 7, 12, 15][at % 4], 0.16, 2);
      if (at % 8 === 0) note(at, chord - 12, 0.3, 8);
    }
    return [samples];
  };
  return { rate: RATE, loops: true, render };
}
