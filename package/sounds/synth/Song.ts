import type { Track } from '../contract';
import { DRUMS, type Instrument } from './instruments';
import { RATE } from './parts';

export interface Voicing {
  readonly gain?: number;
  /** From -1, left, to 1. */
  readonly pan?: number;
  readonly octave?: number;
  /** Share of a note's length for which it is held. */
  readonly hold?: number;
  /** How much of it goes out into the gorge and comes back. */
  readonly room?: number;
}

const STEPS = 16;
const SCALE = ['c', 'c+', 'd', 'd+', 'e', 'f', 'f+', 'g', 'g+', 'a', 'a+', 'b'];

const hertz = (note: string, octave = 0): number => {
  const [, name, high] = /^([a-g]\+?)(\d)$/.exec(note) ?? [];
  const key = SCALE.indexOf(name);
  if (key < 0) throw new Error(`"${note}" is no note`);
  return 440 * 2 ** ((key - 9) / 12 + Number(high) - 4 + octave);
};

/** Roots and colours of the chords that the songs use; no thirds where the melody wants to decide. */
const CHORDS: Readonly<Record<string, readonly string[]>> = {
  Am: ['a2', 'e3', 'a3', 'c4', 'e4'],
  C: ['c3', 'g3', 'c4', 'e4', 'g4'],
  Dm: ['d3', 'a3', 'd4', 'f4', 'a4'],
  D: ['d3', 'a3', 'd4', 'e4', 'a4'],
  Em: ['e2', 'b2', 'e3', 'g3', 'b3'],
  F: ['f2', 'c3', 'f3', 'a3', 'c4'],
  G: ['g2', 'd3', 'g3', 'a3', 'd4'],
};

/** A piece that ends where it begins: whatever rings over its end is heard at its start. */
export class Song {
  private readonly dry: readonly [Float32Array, Float32Array];
  private readonly wet: readonly [Float32Array, Float32Array];
  private readonly step: number;
  private readonly played = new Map<string, Float32Array>();

  constructor(
    tempo: number,
    readonly bars: number,
  ) {
    this.step = (60 / tempo / 4) * RATE;
    const length = Math.round(this.step * STEPS * bars);
    this.dry = [new Float32Array(length), new Float32Array(length)];
    this.wet = [new Float32Array(length), new Float32Array(length)];
  }

  /**
   * Notes one after the other, with their length in sixteenths: "a4:3 c5 .:4", a point being silence. "a4~" is struck
   * again and again while it lasts.
   */
  melody(instrument: Instrument, bar: number, score: string, voicing: Voicing = {}): this {
    const bars = score.split('|').map((words) => words.trim().split(/\s+/));
    bars.forEach((words, i) => {
      let at = (bar + i) * STEPS;
      for (const word of words) {
        const [name, length = '1'] = word.split(':');
        const steps = Number(length);
        const note = name.replace('~', '');
        const strokes = name.endsWith('~') ? steps : 1;
        for (let k = 0; k < strokes && note !== '.'; k++) {
          const place = at + (k * steps) / strokes;
          this.note(
            instrument,
            place,
            steps / strokes,
            hertz(note, voicing.octave),
            voicing,
            k % 2 ? 0.6 : 1,
          );
        }
        at += steps;
      }
      // A bar that is too long shifts nothing else, but is heard as a stumble.
      if (at !== (bar + i + 1) * STEPS)
        throw new Error(`bar "${words.join(' ')}" is not ${STEPS} steps long`);
    });
    return this;
  }

  /** A pattern over chords, one for each bar: digits name the chord's notes from below, a line holds the last one. */
  chords(instrument: Instrument, bar: number, names: string, pattern: string, voicing: Voicing = {}): this {
    names.split(' ').forEach((name, i) => {
      const notes = CHORDS[name];
      const steps = pattern.replaceAll(' ', '');
      [...steps].forEach((digit, at) => {
        if (!/\d/.test(digit)) return;
        const held = /^-*/.exec(steps.slice(at + 1))?.[0].length ?? 0;
        const accent = at % 4 === 0 ? 1 : 0.74;
        this.note(
          instrument,
          (bar + i) * STEPS + at,
          held + 1,
          hertz(notes[Number(digit)], voicing.octave),
          voicing,
          accent,
        );
      });
    });
    return this;
  }

  /** All notes of each chord at once, held for a bar. */
  pad(instrument: Instrument, bar: number, names: string, voicing: Voicing = {}): this {
    names.split(' ').forEach((name, i) => {
      CHORDS[name].slice(1).forEach((note, k) => {
        const place = { ...voicing, pan: (k - 1.5) * 0.4 };
        this.note(instrument, (bar + i) * STEPS, STEPS, hertz(note, voicing.octave), place, 1);
      });
    });
    return this;
  }

  /** Rhythms of sixteen steps, repeated up to another bar; each letter is a drum. */
  drums(from: number, to: number, rhythms: readonly string[], voicing: Voicing = {}): this {
    rhythms.forEach((rhythm, line) => {
      const steps = rhythm.replaceAll(' ', '');
      for (let at = 0; at < (to - from) * STEPS; at++) {
        const drum = steps[at % steps.length];
        if (!DRUMS[drum]) continue;
        const accent = at % 8 === 0 ? 1 : at % 4 === 0 ? 0.88 : 0.7;
        this.note(
          DRUMS[drum],
          from * STEPS + at,
          1,
          0,
          { pan: [0, 0.25, -0.3, 0.4][line % 4], ...voicing },
          accent,
          drum,
        );
      }
    });
    return this;
  }

  private note(
    instrument: Instrument,
    at: number,
    steps: number,
    pitch: number,
    { gain = 1, pan = 0, hold = 0.92, room = 0.25 }: Voicing,
    accent: number,
    drum = '',
  ): void {
    const held = (steps * this.step * hold) / RATE;
    const key = drum || `${instrument.name}${pitch} ${held} ${Math.round(at) % 3}`;
    let sound = drum ? this.played.get(key) : undefined;
    if (!sound) {
      sound = instrument(pitch, held, Math.round(at) % 7);
      if (drum) this.played.set(key, sound);
    }
    const [left, right] = [Math.cos(((pan + 1) * Math.PI) / 4), Math.sin(((pan + 1) * Math.PI) / 4)];
    const { length } = this.dry[0];
    // No hand is a machine.
    const late = drum ? 0 : ((Math.round(at) * 7919) % 5) * 0.0012 * RATE;
    let place = Math.round(at * this.step + late) % length;
    for (const value of sound) {
      const loud = value * gain * accent;
      this.dry[0][place] += loud * left;
      this.dry[1][place] += loud * right;
      this.wet[0][place] += loud * right * room;
      this.wet[1][place] += loud * left * room;
      place = place + 1 === length ? 0 : place + 1;
    }
  }

  mixed(): Float32Array[] {
    const sides = this.dry.map((dry, side) => {
      const echo = gorge(this.wet[side], side);
      return dry.map((value, i) => value + echo[i]);
    });
    let sum = 0;
    for (const side of sides) for (const value of side) sum += value * value;
    // Quieter than blows and voices, which must be heard over it.
    const gain = 0.12 / Math.sqrt(sum / (sides[0].length * 2));
    return sides.map((side) => side.map((value) => Math.tanh(value * gain * 1.15) * 0.87));
  }
}

/** The walls of the gorge: combs of different lengths, run through twice, so that the end sounds into the beginning. */
function gorge(send: Float32Array, side: number): Float32Array {
  const out = new Float32Array(send.length);
  const delays = [43.1, 53.3, 61.7, 71.9, 88.7].map((ms) => Math.round((ms / 1000 + side * 0.0013) * RATE));
  for (const delay of delays) {
    const line = new Float32Array(delay);
    let [at, soft] = [0, 0];
    for (let i = 0; i < send.length * 2; i++) {
      const k = i % send.length;
      soft += (line[at] - soft) * 0.45;
      const value = line[at];
      line[at] = send[k] + soft * 0.8;
      at = at + 1 === delay ? 0 : at + 1;
      if (i >= send.length) out[k] += value * 0.3;
    }
  }
  return out;
}

export function composed(tempo: number, bars: number, write: (song: Song) => void): Track {
  const render = () => {
    const song = new Song(tempo, bars);
    write(song);
    return song.mixed();
  };
  return { rate: RATE, loops: true, render };
}
