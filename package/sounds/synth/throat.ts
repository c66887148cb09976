import { Dice } from '../../art/Dice';
import { Cords } from './Cords';
import { between, Mouth, softly } from './Mouth';
import { filter, RATE, renderSound } from './parts';

interface Onset {
  /** Frequency of the hiss at the teeth. The next fields are its sharpness, its length in seconds and its loudness. */
  readonly noise: number;
  readonly q: number;
  readonly length: number;
  readonly gain: number;
  /** The second resonance at the start, from which the tongue slides into the vowel. */
  readonly from: number;
  /** Set if the tongue closes first: silence, then a burst. */
  readonly stop?: true;
  /** Seconds for which only breath passes through the open mouth. */
  readonly breathed?: number;
}

const ONSETS: Readonly<Record<string, Onset>> = {
  h: { noise: 1300, q: 0.5, length: 0.03, gain: 0.04, from: 1300, breathed: 0.045 },
  k: { noise: 1900, q: 2, length: 0.035, gain: 0.6, from: 1900, stop: true, breathed: 0.045 },
  d: { noise: 3600, q: 0.9, length: 0.014, gain: 0.6, from: 1750, stop: true },
  j: { noise: 4300, q: 1.5, length: 0.06, gain: 0.4, from: 2250, stop: true },
  zh: { noise: 2900, q: 1.8, length: 0.055, gain: 0.45, from: 1650, stop: true },
  s: { noise: 6900, q: 1.6, length: 0.1, gain: 0.4, from: 1600 },
  sh: { noise: 3100, q: 1.7, length: 0.11, gain: 0.34, from: 1650 },
  x: { noise: 5000, q: 1.5, length: 0.09, gain: 0.3, from: 2250 },
};

/** Seconds of silence before a consonant that closes the mouth, such as d or k. A word's first syllable has none. */
const CLOSED_MOUTH_SECONDS = 0.035;

export interface Syllable {
  readonly onset?: keyof typeof ONSETS & string;
  /** Vowels that run into each other: "ai", "ian". */
  readonly vowels: string;
  /** Pitch at the beginning, middle and end, in relation to the speaker's. */
  readonly pitch: readonly [number, number, number];
  readonly length: number;
}

export interface Speaker {
  /** Pitch of the relaxed voice, in hertz. */
  readonly pitch: number;
  /** Factor for the resonances. Short throats have high ones: children 1.3, big men 0.9. */
  readonly throat: number;
  readonly breath: number;
  /** Roughness of the vocal cords, from 0 to 1. */
  readonly rough: number;
  /** How far the voice carries: 4 across a room, 16 across a valley. */
  readonly force: number;
  /** How much an old voice trembles, as a share of its pitch. */
  readonly shake: number;
}

/** Seconds between two syllables. */
const SYLLABLE_GAP_SECONDS = 0.02;
/** Loudness to which all syllables are brought. */
const TARGET_LOUDNESS = 0.16;
/** How far they are brought to it: 0 changes nothing, and 1 makes all syllables equally loud. */
const LEVELLING = 0.75;

/** Says syllables: the vocal cords give the tone, and five moving resonances turn it into words. */
export function say(speaker: Speaker, words: readonly Syllable[], options = {}): Float32Array {
  const syllables = words.map((word, i) => syllable(speaker, word, i));
  const seconds = syllables.reduce((sum, { length }) => sum + length / RATE + SYLLABLE_GAP_SECONDS, 0.1);
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  let at = 0;
  for (const sound of syllables) {
    const power = sound.reduce((sum, value) => sum + value ** 2, 0) / sound.length;
    const gain = (TARGET_LOUDNESS / Math.sqrt(power)) ** LEVELLING;
    sound.forEach((value, i) => {
      samples[at + i] += value * gain;
    });
    at += sound.length + Math.round(SYLLABLE_GAP_SECONDS * RATE);
  }
  return renderSound(seconds, (t) => samples[Math.min(samples.length - 1, Math.round(t * RATE))], options);
}

/** Seconds that the tongue needs from its consonant into the vowel. */
const TONGUE_SECONDS = 0.045;
/** Samples between two changes of the mouth's shape. */
const SAMPLES_PER_SHAPE = 32;

function syllable(speaker: Speaker, word: Syllable, place: number): Float32Array {
  const { throat, breath } = speaker;
  const dice = new Dice((place + 1) * 77 + Math.round(speaker.pitch));
  const onset = word.onset ? ONSETS[word.onset] : null;
  const closed = onset?.stop && place > 0 ? CLOSED_MOUTH_SECONDS : 0;
  const opened = closed + (onset ? onset.length * (onset.stop ? 0.7 : 0.85) : 0);
  const lead = opened + (onset?.breathed ?? 0);
  const samples = new Float32Array(Math.round((lead + word.length) * RATE));
  if (onset) hiss(samples.subarray(Math.round(closed * RATE)), onset, throat, dice);

  const cords = new Cords(speaker.rough, speaker.force, dice);
  const mouth = new Mouth(word.vowels, throat, breath, onset?.from);
  const [lips, teeth] = [filter('high'), filter('high')];
  const highest = Math.max(...word.pitch);
  const first = Math.round(opened * RATE);
  for (let i = first; i < samples.length; i++) {
    const t = Math.max(0, i / RATE - lead);
    const way = Math.min(1, t / word.length);
    const bent = 1 - 0.1 * Math.exp(-t / 0.025) + speaker.shake * Math.sin(t * 41);
    const height = heightAt(word.pitch, way);
    const pitch = speaker.pitch * height * bent;
    if ((i - first) % SAMPLES_PER_SHAPE === 0) mouth.shape(way, Math.min(1, t / TONGUE_SECONDS), pitch);
    const { flow, open } = cords.beat(pitch);
    const end = Math.max(0, (way - 0.65) / 0.35);
    // High parts of a syllable are louder than low ones.
    const force = Math.min(1, t / 0.014) * (1 - softly(end)) * (height / highest) ** 1.5;
    // The breath begins before the tone and ends after it.
    const rush = t === 0 ? 1.6 : breath * (0.25 + open) * (1 - end ** 3) * (1 + end);
    const air = dice.between(-1, 1) * rush * Math.min(1, (i - first) / RATE / 0.01);
    samples[i] += mouth.pass(flow * force + lips(air, 500)) * 0.2 + teeth(air, 5200) * 0.05;
  }
  return samples;
}

/** Adds the noise of tongue and teeth before the mouth opens. */
function hiss(into: Float32Array, { noise, q, length, gain, stop }: Onset, throat: number, dice: Dice): void {
  const shape = filter('band', q);
  const end = Math.min(into.length, Math.round(length * RATE));
  for (let i = 0; i < end; i++) {
    const way = i / end;
    const loud = stop ? Math.exp(-way * 3) * Math.min(1, (1 - way) * 4) : Math.sin(Math.PI * way);
    into[i] += shape(dice.between(-1, 1), noise * throat ** 0.5) * loud * gain;
  }
}

/** Returns the pitch at a share of the syllable, on a smooth curve through its three pitches. */
const heightAt = ([from, middle, to]: Syllable['pitch'], u: number): number =>
  u < 0.5 ? between(from, middle, Math.sin(Math.PI * u)) : between(middle, to, 1 - Math.sin(Math.PI * u));
