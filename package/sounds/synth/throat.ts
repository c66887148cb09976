import { Dice } from '../../art/Dice';
import { filter, pressed, RATE } from './parts';

/** The three resonances by which the ear tells vowels apart, for a grown man. */
const VOWELS: Readonly<Record<string, readonly [number, number, number]>> = {
  a: [800, 1250, 2600],
  e: [520, 1500, 2500],
  i: [290, 2250, 3000],
  o: [480, 860, 2450],
  u: [320, 700, 2300],
  v: [280, 1850, 2250],
  n: [260, 1350, 2300],
  r: [470, 1320, 1700],
};

interface Onset {
  readonly noise: number;
  readonly q: number;
  readonly length: number;
  readonly gain: number;
  /** The tongue closes first: silence, then the burst. */
  readonly stop?: true;
}

const ONSETS: Readonly<Record<string, Onset>> = {
  h: { noise: 1200, q: 0.6, length: 0.07, gain: 0.5 },
  k: { noise: 1900, q: 1.5, length: 0.06, gain: 1, stop: true },
  d: { noise: 2800, q: 1, length: 0.016, gain: 0.9, stop: true },
  j: { noise: 4200, q: 1.4, length: 0.045, gain: 0.9, stop: true },
  zh: { noise: 3000, q: 1.6, length: 0.05, gain: 0.9, stop: true },
  s: { noise: 6600, q: 1.5, length: 0.11, gain: 0.8 },
  sh: { noise: 3100, q: 1.5, length: 0.11, gain: 0.8 },
  x: { noise: 5000, q: 1.4, length: 0.1, gain: 0.6 },
};

export interface Syllable {
  readonly onset?: keyof typeof ONSETS & string;
  /** One vowel runs into the next: "ai", "ian". */
  readonly vowels: string;
  /** Pitch at the beginning, middle and end, against the speaker's own. */
  readonly pitch: readonly [number, number, number];
  readonly length: number;
}

export interface Speaker {
  /** Of the relaxed voice, in hertz. */
  readonly pitch: number;
  /** Short throats have high resonances: children 1.3, big men 0.9. */
  readonly throat: number;
  readonly breath: number;
  /** How rough the cords beat, from 0 to 1. */
  readonly rough: number;
}

/** A shout is heard by its tone, not by its air. */
const CORDS = 2.6;

/** Says syllables: a pulse of the vocal cords through three moving resonances. */
export function say(speaker: Speaker, words: readonly Syllable[], options = {}): Float32Array {
  const gap = 0.02;
  const seconds = words.reduce(
    (sum, { length, onset }) => sum + length + gap + (onset ? ONSETS[onset].length : 0),
    0.16,
  );
  const samples = new Float32Array(Math.round(seconds * RATE));
  let at = 0;
  words.forEach((word, i) => {
    at += syllable(samples, at, speaker, word, i + 1) + gap;
  });
  return pressed(seconds, (t) => samples[Math.min(samples.length - 1, Math.round(t * RATE))], options);
}

function syllable(into: Float32Array, start: number, speaker: Speaker, word: Syllable, seed: number): number {
  const { pitch, throat, breath, rough } = speaker;
  const dice = new Dice(seed * 77 + Math.round(pitch));
  const onset = word.onset ? ONSETS[word.onset] : null;
  const lead = onset ? onset.length * (onset.stop ? 0.7 : 0.85) : 0;
  const shape = filter('band', onset?.q ?? 1);
  const resonances = [8, 10, 11].map((q) => filter('band', q));
  const warmth = filter('low', 0.7);
  const vowels = [...word.vowels].map((vowel) => VOWELS[vowel]);
  const total = lead + word.length;
  let [phase, jitter, flow, last] = [0, 1, 0, 0];
  for (let i = 0; i < (total + 0.05) * RATE; i++) {
    const t = i / RATE;
    const index = Math.round(start * RATE) + i;
    if (index >= into.length) break;
    let value = 0;
    if (onset && t < onset.length) {
      const burst = onset.stop ? Math.exp((-t / onset.length) * 3) : Math.sin((Math.PI * t) / onset.length);
      value += shape(dice.between(-1, 1), onset.noise * throat ** 0.5) * burst * onset.gain;
    }
    const u = Math.min(1, Math.max(0, (t - lead) / word.length));
    if (t >= lead) {
      const [from, middle, to] = word.pitch;
      const height = u < 0.5 ? from + (middle - from) * u * 2 : middle + (to - middle) * (u * 2 - 1);
      phase += (pitch * height * jitter) / RATE;
      if (phase >= 1) {
        phase -= 1;
        jitter = 1 + dice.between(-1, 1) * (0.012 + rough * 0.1);
      }
      // The cords open slowly and snap shut; the ear hears the snap.
      const open = phase < 0.62 ? Math.sin((Math.PI * phase) / 0.62) ** 2 : 0;
      flow = open - last;
      last = open;
      const attack = Math.min(1, (t - lead) / 0.012);
      const swell = attack * (u < 0.72 ? 1 : Math.max(0, 1 - (u - 0.72) / 0.28) ** 1.2);
      const source = flow * 9 + dice.between(-1, 1) * (breath * 0.35 + open * breath * 0.4);
      const place = u * (vowels.length - 1);
      const [a, b] = [vowels[Math.floor(place)], vowels[Math.min(vowels.length - 1, Math.floor(place) + 1)]];
      const share = Math.min(1, (place % 1) * 1.6);
      let sum = warmth(source, 300 * throat) * 0.5;
      resonances.forEach((resonance, k) => {
        sum += resonance(source, (a[k] + (b[k] - a[k]) * share) * throat) * [1, 0.95, 0.7][k];
      });
      value += sum * swell * CORDS;
    }
    into[index] += value;
  }
  return total;
}
