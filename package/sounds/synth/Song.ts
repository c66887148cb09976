import type { Track } from '../contract';
import { gorgeEcho } from './gorgeEcho';
import { DRUMS, type Instrument, type Note } from './instruments';
import { filter, RATE } from './parts';

export interface Voicing {
  readonly gain?: number;
  /** From -1, left, to 1, right. */
  readonly pan?: number;
  readonly octave?: number;
  /** Share of a note's length for which it is held. */
  readonly hold?: number;
  /** How much of the sound echoes in the gorge. */
  readonly room?: number;
}

/** Steps in a bar. A step is a sixteenth note. */
const STEPS = 16;
const SCALE = ['c', 'c+', 'd', 'd+', 'e', 'f', 'f+', 'g', 'g+', 'a', 'a+', 'b'];

const hertz = (note: string, octave = 0): number => {
  const [, name, high] = /^([a-g]\+?)(\d)$/.exec(note) ?? [];
  const key = SCALE.indexOf(name);
  if (key < 0) throw new Error(`"${note}" is no note`);
  return 440 * 2 ** ((key - 9) / 12 + Number(high) - 4 + octave);
};

/** Notes of the chords. Some have no third, so that the melody decides between major and minor. */
const CHORDS: Readonly<Record<string, readonly string[]>> = {
  Am: ['a2', 'e3', 'a3', 'c4', 'e4'],
  C: ['c3', 'g3', 'c4', 'e4', 'g4'],
  Dm: ['d3', 'a3', 'd4', 'f4', 'a4'],
  D: ['d3', 'a3', 'd4', 'e4', 'a4'],
  Em: ['e2', 'b2', 'e3', 'g3', 'b3'],
  E: ['e2', 'b2', 'e3', 'a3', 'b3'],
  F: ['f2', 'c3', 'f3', 'a3', 'c4'],
  G: ['g2', 'd3', 'g3', 'a3', 'd4'],
};

/** Delay of the second and fourth sixteenth of each beat, as a share of a step. */
const SWING = 0.09;
/** Seconds from a grace note to the main note, and from one bound note to the next. */
const [GRACE_NOTE_SECONDS, BOUND_NOTE_SECONDS] = [0.11, 0.03];
/** Number of variants in which a repeated note is played in turn. */
const NOTE_VARIANTS = 3;
/** The greatest random delay of a note and of a drum, in seconds. */
const [MAX_NOTE_DELAY_SECONDS, MAX_DRUM_DELAY_SECONDS] = [0.009, 0.003];

/** A piece that repeats without a gap: notes that ring past its end are heard at its start. */
export class Song {
  private readonly dry: readonly [Float32Array, Float32Array];
  private readonly wet: readonly [Float32Array, Float32Array];
  private readonly step: number;
  private readonly sounds = new Map<Instrument, Map<string, Float32Array>>();
  private played = 0;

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
   * Adds notes one after the other, with their length in sixteenths: "a4:3 c5 .:4", where "." is silence. "a4~" is
   * struck repeatedly while it lasts; "g4/a4" begins with a grace note. Notes without silence between them are bound.
   */
  melody(instrument: Instrument, bar: number, score: string, voicing: Voicing = {}): this {
    const bars = score.split('|').map((words) => words.trim().split(/\s+/));
    let before = 0;
    bars.forEach((words, i) => {
      let at = (bar + i) * STEPS;
      for (const word of words) {
        const [name, length = '1'] = word.split(':');
        const steps = Number(length);
        if (name === '.') before = 0;
        else {
          const [last, lean = ''] = name.replace('~', '').split('/').reverse();
          const pitch = hertz(last, voicing.octave);
          const from = lean ? hertz(lean, voicing.octave) : before || pitch;
          const slide = lean ? GRACE_NOTE_SECONDS : before ? BOUND_NOTE_SECONDS : 0;
          const strokes = name.endsWith('~') ? steps : 1;
          for (let k = 0; k < strokes; k++) {
            const place = at + (k * steps) / strokes;
            const force =
              strokes > 1 ? 0.5 + (0.35 * k) / strokes + (k % 2 ? 0 : 0.15) : stress(place, steps);
            const note = { pitch, from: k ? pitch : from, slide: k ? 0 : slide, force };
            this.play(instrument, place, steps / strokes, note, voicing);
          }
          before = pitch;
        }
        at += steps;
      }
      // A bar of the wrong length wouldn't shift the next one, but would be heard as a stumble.
      if (at !== (bar + i + 1) * STEPS)
        throw new Error(`bar "${words.join(' ')}" is not ${STEPS} steps long`);
    });
    return this;
  }

  /** Adds a pattern, one chord for each bar. Digits are the notes from the lowest, "-" holds the last one. */
  chords(instrument: Instrument, bar: number, names: string, pattern: string, voicing: Voicing = {}): this {
    const steps = pattern.replaceAll(' ', '');
    names.split(' ').forEach((name, i) => {
      [...steps].forEach((digit, at) => {
        if (!/\d/.test(digit)) return;
        const held = /^-*/.exec(steps.slice(at + 1))?.[0].length ?? 0;
        const pitch = hertz(CHORDS[name][Number(digit)], voicing.octave);
        const place = (bar + i) * STEPS + at;
        this.play(instrument, place, held + 1, { pitch, force: stress(place, 1) }, voicing);
      });
    });
    return this;
  }

  /** Adds the notes of each chord, except the lowest, held together for a bar. */
  pad(instrument: Instrument, bar: number, names: string, voicing: Voicing = {}): this {
    names.split(' ').forEach((name, i) => {
      CHORDS[name].slice(1).forEach((tone, k) => {
        const place = { ...voicing, pan: (k - 1.5) * 0.5 };
        const pitch = hertz(tone, voicing.octave);
        this.play(instrument, (bar + i) * STEPS, STEPS, { pitch, force: 0.7 }, place);
      });
    });
    return this;
  }

  /** Adds rhythms of sixteen steps, repeated up to the bar `to`. Each letter is one of `DRUMS`. */
  drums(from: number, to: number, rhythms: readonly string[], voicing: Voicing = {}): this {
    rhythms.forEach((rhythm, line) => {
      const steps = rhythm.replaceAll(' ', '');
      for (let at = 0; at < (to - from) * STEPS; at++) {
        const drum = steps[at % steps.length];
        if (!DRUMS[drum]) continue;
        const place = from * STEPS + at;
        const where = { pan: [0, 0.3, -0.35, 0.5][line % 4], ...voicing };
        this.play(DRUMS[drum], place, 1, { pitch: 0, force: stress(place, 1) }, where);
      }
    });
    return this;
  }

  private play(
    instrument: Instrument,
    at: number,
    steps: number,
    note: Pick<Note, 'pitch' | 'force'> & Partial<Note>,
    { gain = 1, pan = 0, hold = 0.94, room = 0.25 }: Voicing,
  ): void {
    const held = (steps * this.step * hold) / RATE;
    const samples = this.sound(instrument, {
      from: note.pitch,
      slide: 0,
      ...note,
      held,
      seed: this.played++ % NOTE_VARIANTS,
    });

    const [left, right] = [
      Math.cos(((pan + 1) * Math.PI) / 4) * gain,
      Math.sin(((pan + 1) * Math.PI) / 4) * gain,
    ];
    const { length } = this.dry[0];
    const swing = Math.floor(at) % 2 ? SWING * this.step : 0;
    const late =
      (((this.played * 7919) % 11) / 10) *
      (note.pitch ? MAX_NOTE_DELAY_SECONDS : MAX_DRUM_DELAY_SECONDS) *
      RATE;
    let place = Math.round(at * this.step + swing + late) % length;
    for (const value of samples) {
      this.dry[0][place] += value * left;
      this.dry[1][place] += value * right;
      this.wet[0][place] += value * right * room;
      this.wet[1][place] += value * left * room;
      place = place + 1 === length ? 0 : place + 1;
    }
  }

  private sound(instrument: Instrument, note: Note): Float32Array {
    const known = this.sounds.get(instrument) ?? new Map<string, Float32Array>();
    this.sounds.set(instrument, known);
    const key = Object.values(note).join(' ');
    const samples = known.get(key) ?? instrument(note);
    known.set(key, samples);
    return samples;
  }

  mixed(): Float32Array[] {
    const sides = this.dry.map((dry, side) => {
      const echo = gorgeEcho(this.wet[side], side);
      const hitBand = filter('band', 0.6);
      const all = dry.map((value, i) => value + echo[i]);
      // Fills the filter with the end of the piece, which leads into its start.
      for (const value of all.subarray(-4096)) hitBand(value, 2200);
      return all.map((value) => value - HIT_BAND_CUT * hitBand(value, 2200));
    });
    let sum = 0;
    for (const side of sides) for (const value of side) sum += value * value;
    // Quieter than hits and voices, which must be heard over the music.
    const gain = 0.12 / Math.sqrt(sum / (sides[0].length * 2));
    return sides.map((side) => side.map((value) => Math.tanh(value * gain * 1.15) * 0.87));
  }
}

/** How much the music is lowered at the frequencies of hits and words. */
const HIT_BAND_CUT = 0.3;

/** Returns the force of a note. Notes on a beat and long notes are louder. */
const stress = (at: number, steps: number): number => {
  const beat = at % 16 === 0 ? 0.95 : at % 8 === 0 ? 0.86 : at % 4 === 0 ? 0.78 : at % 2 === 0 ? 0.64 : 0.54;
  return Math.min(1, beat + Math.min(0.16, steps * 0.02));
};

export function composed(tempo: number, bars: number, write: (song: Song) => void): Track {
  const render = () => {
    const song = new Song(tempo, bars);
    write(song);
    return song.mixed();
  };
  return { rate: RATE, loops: true, render };
}
