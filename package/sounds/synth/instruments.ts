import { clamp } from '../../../src/engine/clamp';
import { Dice } from '../../art/Dice';
import { air, drum, filter, GONG, type Layer, mixed, RATE, ring, STEEL, softer, WOOD } from './parts';

export interface Note {
  /** In hertz. */
  readonly pitch: number;
  /** Seconds for which the note is held. It may ring on after that. */
  readonly held: number;
  /** From 0 to 1. The harder a note is played, the brighter it sounds. */
  readonly force: number;
  /** Varies the sound, so that no two strokes are alike. */
  readonly seed: number;
  /** The pitch from which the note slides, and the seconds that this takes. */
  readonly from: number;
  readonly slide: number;
}

export type Instrument = (note: Note) => Float32Array;

const buffer = (seconds: number): Float32Array => new Float32Array(Math.round(seconds * RATE));

const pitchAt = ({ pitch, from, slide }: Note, t: number): number =>
  slide > 0 && from !== pitch ? pitch * (from / pitch) ** Math.exp(-t / (slide * 0.4)) : pitch;

interface Strings {
  /** Hardness of the plectrum, from 0 to 1. */
  readonly bright: number;
  /** Seconds until the string is silent, and how much sooner its high tones fade: silk 0.4, steel 0.1. */
  readonly ring: number;
  readonly silk: number;
  /** Where the string is plucked, as a share of its length. Near the bridge it twangs. */
  readonly at: number;
  /** How much the wooden body adds, and at which two frequencies. */
  readonly body: number;
  readonly wood: readonly [number, number];
}

/** Returns a value between the samples, on a curve through four of them. A straight line would lose the high tones. */
function valueAt(line: Float32Array, place: number): number {
  const { length } = line;
  const k = Math.floor(place);
  const x = place - k;
  const a = line[(k - 1) % length];
  const b = line[k % length];
  const c = line[(k + 1) % length];
  const d = line[(k + 2) % length];
  return b + 0.5 * x * (c - a + x * (2 * a - 5 * b + 4 * c - d + x * (3 * (b - c) + d - a)));
}

/** A plucked string: noise that runs round in a loop and softens with every turn. */
const plucked =
  ({ bright, ring, silk, at, body, wood }: Strings): Instrument =>
  (note) => {
    const { pitch, held, force, seed } = note;
    const out = buffer(Math.min(ring, held + ring * 0.5));
    const dice = new Dice(seed * 31 + Math.round(pitch));
    const longest = RATE / Math.min(pitch, note.from);
    const size = Math.ceil(longest * 1.02) + 3;
    const pick = new Float32Array(size);
    let soft = 0;
    for (let i = 0; i < size; i++) {
      soft += (dice.between(-1, 1) - soft) * bright * (0.45 + 0.55 * force);
      pick[i] = soft;
    }
    const turn = RATE / pitch;
    const place = Math.max(1, Math.round(turn * at));
    const string = pick.map((value, i) => value - 0.85 * pick[(i - place + size) % size]);
    const decay = 0.001 ** (1 / (ring * pitch));
    const [belly, lid] = [filter('band', 1.6), filter('band', 2.4)];
    let [write, last] = [0, 0];
    for (let i = 0; i < out.length; i++) {
      const t = i / RATE;
      // A string struck hard is tighter at first. `silk` is subtracted, since the softening delays every turn.
      const now = RATE / (pitchAt(note, t) * (1 + 0.006 * force * Math.exp(-t / 0.03))) - silk;
      const value = valueAt(string, write - now + size * 4);
      string[write] = (value * (1 - silk) + last * silk) * decay;
      last = value;
      write = (write + 1) % size;
      const mute = t > held ? Math.exp(-(t - held) / (ring * 0.12)) : 1;
      const end = Math.min(1, (out.length - i) / 600);
      out[i] =
        (value + (belly(value, wood[0]) + lid(value, wood[1]) * 0.6) * body) * mute * end * (0.5 + force);
    }
    return out;
  };

/** The long zither, silvery and ringing. */
export const zither = plucked({ bright: 0.8, ring: 2.6, silk: 0.1, at: 0.13, body: 0.6, wood: [330, 880] });
/** The short lute, dry and quick, with a knock. */
export const lute = plucked({ bright: 0.9, ring: 0.85, silk: 0.2, at: 0.09, body: 1.1, wood: [460, 1150] });
export const bass = plucked({ bright: 0.2, ring: 1.1, silk: 0.45, at: 0.2, body: 1.3, wood: [120, 260] });

/** Vibrato, which begins only `after` seconds into a note. */
const tremble = (t: number, speed: number, depth: number, after: number): number =>
  depth * Math.sin(t * speed * Math.PI * 2) * clamp((t - after) * 3.5, 0, 1);

/** Loudness over a note. Short notes end quickly, so that they don't run into each other. */
const breathOf = (t: number, held: number, into: number, out: number): number => {
  const middle = 0.86 + 0.14 * Math.sin(Math.PI * Math.min(1, t / Math.max(0.3, held)));
  const left = t > held ? Math.max(0, 1 - (t - held) / Math.min(out, held * 0.45)) : 1;
  return Math.min(1, t / into) * middle * left ** 1.5;
};

/** The bamboo flute. A skin over one of its holes buzzes on loud notes. */
export const flute: Instrument = (note) => {
  const { held, force, seed, slide } = note;
  const out = buffer(held + 0.12);
  const dice = new Dice(seed + 3);
  const [rush, skin] = [filter('band', 1.6), filter('band', 1.2)];
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    const wave = tremble(t, 5.3, 1, 0.22);
    const lean = slide > 0 ? 1 : 1 - 0.03 * Math.exp(-t / 0.02);
    const pitch = pitchAt(note, t) * lean * (1 + 0.006 * wave);
    phase += (Math.PI * 2 * pitch) / RATE;
    const swell = breathOf(t, held, slide > 0 ? 0.018 : 0.03, 0.1) * (1 + 0.1 * wave);
    const blown = swell * (0.6 + 0.5 * force);
    const tone =
      Math.sin(phase) +
      0.42 * blown * Math.sin(phase * 2 + 0.5) +
      0.26 * blown ** 2 * Math.sin(phase * 3 + 1.1);
    // The skin rattles at the top of each wave.
    const buzz = skin(Math.max(0, Math.sin(phase + 0.4) - 0.55) * blown, 3600);
    const chiff = 0.07 + (slide > 0 ? 0.1 : 0.45) * Math.exp(-t / 0.022);
    out[i] =
      (tone * 0.5 + buzz * 0.9 + rush(dice.between(-1, 1), pitch * 1.9) * chiff) *
      swell *
      (0.5 + 0.5 * force);
  }
  return out;
};

/** A saw wave with smoothed jumps, which would otherwise add false tones. */
function bowed(phase: number, step: number): number {
  const saw = phase * 2 - 1;
  if (phase < step) return saw - (2 * (phase / step) - (phase / step) ** 2 - 1);
  if (phase > 1 - step) return saw - (((phase - 1) / step) ** 2 + 2 * ((phase - 1) / step) + 1);
  return saw;
}

/** A fiddle with two strings and a drum of snakeskin as its body. */
export const fiddle: Instrument = (note) => {
  const { held, force, seed, slide } = note;
  const out = buffer(held + 0.14);
  const dice = new Dice(seed + 11);
  const hollows = [filter('band', 2.2), filter('band', 3), filter('band', 3.5), filter('low')];
  const hair = filter('band', 1);
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    const wave = tremble(t, 5.9, 1, 0.13);
    const pitch = pitchAt(note, t) * (1 + 0.011 * wave) * (slide > 0 ? 1 : 1 - 0.03 * Math.exp(-t / 0.035));
    const step = pitch / RATE;
    phase = (phase + step) % 1;
    const rosin = hair(dice.between(-1, 1), 2600) * (0.05 + 0.22 * Math.exp(-t / 0.03));
    const string = bowed(phase, step) + rosin;
    const sound =
      hollows[0](string, 540) +
      hollows[1](string, 1150) * 0.75 +
      hollows[2](string, 2700) * 0.5 * force +
      hollows[3](string, pitch * 2.2) * 0.7;
    out[i] =
      sound * breathOf(t, held, slide > 0 ? 0.03 : 0.06, 0.13) * (1 + 0.12 * wave) * (0.35 + 0.3 * force);
  }
  return out;
};

/** Many distant strings, the background of a piece. */
export const strings: Instrument = ({ pitch, held, seed }) => {
  const out = buffer(held + 0.6);
  const soft = filter('low', 0.6);
  const phases = [0, 0.37, 0.71, 0.13].map((phase) => (phase + seed * 0.219) % 1);
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    let sum = 0;
    phases.forEach((phase, k) => {
      const step = (pitch * (1 + (k - 1.5) * 0.0036 + 0.0012 * Math.sin(t * (4 + k) + k * 2))) / RATE;
      phases[k] = (phase + step) % 1;
      sum += bowed(phases[k], step);
    });
    const swell = Math.min(1, t / 0.32) * (t > held ? Math.max(0, 1 - (t - held) / 0.6) : 1);
    out[i] = soft(sum, 700 + pitch * (1 + 0.6 * swell)) * swell * 0.2;
  }
  return out;
};

/** Makes a drum that sounds a little different with each stroke. */
const struck =
  (seconds: number, layer: (seed: number, bend: number) => Layer): Instrument =>
  ({ seed, force }) => {
    const [out, sound] = [buffer(seconds), layer(seed * 10 + 1, 1 + (seed - 1) * 0.012)];
    for (let i = 0; i < out.length; i++)
      out[i] = Math.tanh(sound(i / RATE) * (0.2 + 0.55 * force)) * Math.min(1, (out.length - i) / 800);
    return out;
  };

/** The drums, by their letter in a rhythm. */
export const DRUMS: Readonly<Record<string, Instrument>> = {
  /** The great drum, struck in the middle and near its rim. */
  O: struck(0.8, (seed, bend) =>
    mixed(
      drum({ from: 165 * bend, to: 58, fall: 0.028, decay: 0.16, gain: 1.2 }),
      drum({ from: 240 * bend, to: 139, fall: 0.02, decay: 0.1, gain: 0.6 }),
      air({ from: 1500, to: 500, q: 0.6, decay: 0.012, gain: 1.1, seed }),
    ),
  ),
  o: struck(0.5, (seed, bend) =>
    mixed(
      drum({ from: 210 * bend, to: 94, fall: 0.022, decay: 0.1 }),
      ring(262 * bend, WOOD, 0.03, 0.35),
      air({ from: 1700, to: 800, q: 0.7, decay: 0.009, gain: 0.9, seed }),
    ),
  ),
  /** Sticks on the rim. */
  r: struck(0.12, (seed, bend) =>
    mixed(ring(760 * bend, WOOD, 0.014, 0.9), air({ from: 2600, decay: 0.006, seed })),
  ),
  /** The small drum. */
  t: struck(0.3, (seed, bend) =>
    mixed(
      drum({ from: 390 * bend, to: 232, fall: 0.012, decay: 0.055 }),
      air({ from: 2300, to: 1300, q: 0.7, decay: 0.013, gain: 1, seed }),
    ),
  ),
  /** Clapper, wood, shells, cymbals. */
  k: struck(0.16, (seed, bend) =>
    mixed(ring(1180 * bend, WOOD, 0.02, 1.2), air({ from: 2800, decay: 0.004, seed })),
  ),
  w: struck(0.14, (_, bend) => ring(690 * bend, WOOD, 0.026, 1.1)),
  s: struck(0.08, (seed) =>
    air({ from: 8400, q: 0.9, attack: 0.004, decay: 0.014, gain: 0.8, seed, grit: 1 }),
  ),
  S: struck(0.16, (seed) =>
    air({ from: 7400, q: 0.8, attack: 0.003, decay: 0.036, gain: 1, seed, grit: 0.8 }),
  ),
  c: struck(1.3, (seed) =>
    mixed(
      ring(1130, STEEL, 0.3, 0.5),
      ring(1490, STEEL, 0.24, 0.4),
      air({ from: 7000, to: 5200, q: 0.4, decay: 0.26, gain: 0.8, seed, grit: 0.2 }),
    ),
  ),
  /** The small gong, whose tone rises, and the great gong, whose tone falls. */
  x: struck(0.7, (seed) =>
    mixed(
      ring(620, [1, 1.51, 2.02, 2.74], 0.16, 1, 0.5),
      softer(0.4, air({ from: 3000, decay: 0.008, seed })),
    ),
  ),
  g: struck(3, (seed) =>
    mixed(
      ring(138, GONG, 0.95, 1.5, -0.02),
      air({ from: 420, to: 1400, glide: 0.3, attack: 0.09, decay: 0.4, gain: 0.3, seed }),
    ),
  ),
};
