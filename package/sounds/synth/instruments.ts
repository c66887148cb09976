import { Dice } from '../../art/Dice';
import { air, drum, filter, GONG, metal, mixed, RATE, STEEL } from './parts';

/** Plays one note: its pitch in hertz and how long it is held, in seconds. What it gives may ring on after that. */
export type Instrument = (pitch: number, held: number, seed: number) => Float32Array;

const buffer = (seconds: number): Float32Array => new Float32Array(Math.round(seconds * RATE));

/** A plucked string: noise that runs round in a loop and softens with every turn. */
const plucked =
  (bright: number, ring: number, bend: number, body: number): Instrument =>
  (pitch, held, seed) => {
    const out = buffer(Math.min(ring, held + ring * 0.6));
    const dice = new Dice(seed * 31 + Math.round(pitch));
    // The softening itself takes half a sample for every turn.
    const length = RATE / pitch - 0.48;
    const size = Math.ceil(length) + 2;
    const string = new Float32Array(size);
    let soft = 0;
    for (let i = 0; i < size; i++) {
      soft += (dice.between(-1, 1) - soft) * bright;
      string[i] = soft;
    }
    const decay = 0.001 ** (1 / (ring * pitch));
    const wood = filter('band', 1.1);
    let [at, last] = [0, 0];
    for (let i = 0; i < out.length; i++) {
      // The finger lets the pitch slide up into place.
      const now = length * (1 + bend * Math.exp(-i / (RATE * 0.03)));
      const from = (at - now + size * 4) % size;
      const [k, share] = [Math.floor(from), from % 1];
      const value = string[k] * (1 - share) + string[(k + 1) % size] * share;
      const next = (value * 0.52 + last * 0.48) * decay;
      last = value;
      string[at] = next;
      at = (at + 1) % size;
      const mute = i > held * RATE ? Math.exp(-(i - held * RATE) / (RATE * ring * 0.16)) : 1;
      out[i] = (value + wood(value, 380) * body) * mute * 1.5;
    }
    return out;
  };

/** The long zither: silvery, and it rings. */
export const zither = plucked(0.75, 2.4, 0.004, 0.5);
/** The short lute: dry, quick, with a knock in it. */
export const lute = plucked(0.95, 0.75, 0.008, 1);
export const bass = plucked(0.3, 1.1, 0.002, 1.4);

/** The bamboo flute: it leans into a note from below, and trembles only when held. */
export const flute: Instrument = (pitch, held, seed) => {
  const out = buffer(held + 0.12);
  const dice = new Dice(seed + 3);
  const breath = filter('band', 2);
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    const lean = 1 - 0.035 * Math.exp(-t / 0.028);
    const tremble = 1 + 0.007 * Math.sin(t * 34) * Math.min(1, Math.max(0, (t - 0.22) * 4));
    phase += (Math.PI * 2 * pitch * lean * tremble) / RATE;
    const swell = Math.min(1, t / 0.035) * (t > held ? Math.max(0, 1 - (t - held) / 0.12) : 1);
    const reed =
      Math.sin(phase) +
      0.34 * Math.sin(phase * 2) +
      0.16 * Math.sin(phase * 3 + 0.4) +
      0.05 * Math.sin(phase * 5);
    const chiff = 0.1 + 0.5 * Math.exp(-t / 0.03);
    out[i] =
      (reed * 0.5 + breath(dice.between(-1, 1), pitch * 2) * chiff) *
      swell *
      (0.86 + 0.14 * Math.sin(t * 34));
  }
  return out;
};

/** Two strings and a bow: a voice that almost speaks. */
export const fiddle: Instrument = (pitch, held) => {
  const out = buffer(held + 0.14);
  const resonances = [filter('band', 3), filter('band', 4), filter('low', 0.7)];
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    const slide = 1 - 0.05 * Math.exp(-t / 0.05);
    const tremble = 1 + 0.012 * Math.sin(t * 37) * Math.min(1, t * 4);
    phase = (phase + (pitch * slide * tremble) / RATE) % 1;
    const step = pitch / RATE;
    const edge = phase < step ? phase / step - 1 : phase > 1 - step ? (phase - 1) / step + 1 : 0;
    const saw = phase * 2 - 1 - (edge === 0 ? 0 : Math.sign(edge) * edge ** 2 * -1);
    const swell = Math.min(1, t / 0.07) * (t > held ? Math.max(0, 1 - (t - held) / 0.14) : 1);
    const value =
      resonances[0](saw, 620) + resonances[1](saw, 1450) * 0.7 + resonances[2](saw, pitch * 2.4) * 0.6;
    out[i] = value * swell * 0.6;
  }
  return out;
};

/** Many bows far away: what lies under everything. */
export const strings: Instrument = (pitch, held) => {
  const out = buffer(held + 0.5);
  const soft = filter('low', 0.6);
  const phases = [0, 0.37, 0.71];
  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    let sum = 0;
    phases.forEach((phase, k) => {
      phases[k] = (phase + (pitch * (1 + (k - 1) * 0.0045)) / RATE) % 1;
      sum += phases[k] * 2 - 1;
    });
    const swell = Math.min(1, t / 0.28) * (t > held ? Math.max(0, 1 - (t - held) / 0.5) : 1);
    out[i] = soft(sum, 900 + pitch) * swell * 0.25;
  }
  return out;
};

const struck =
  (seconds: number, layer: () => (t: number) => number): Instrument =>
  () => {
    const [out, sound] = [buffer(seconds), layer()];
    for (let i = 0; i < out.length; i++)
      out[i] = Math.tanh(sound(i / RATE) * 1.2) * Math.min(1, (out.length - i) / 400);
    return out;
  };

/** By the letter that a rhythm is written with. */
export const DRUMS: Readonly<Record<string, Instrument>> = {
  /** The great drum, and its rim. */
  O: struck(0.6, () =>
    mixed(
      drum({ from: 150, to: 52, fall: 0.03, decay: 0.2, gain: 1.3 }),
      air({ from: 700, q: 0.6, decay: 0.02, gain: 0.7 }),
    ),
  ),
  o: struck(0.4, () =>
    mixed(
      drum({ from: 190, to: 82, fall: 0.025, decay: 0.11 }),
      air({ from: 900, q: 0.6, decay: 0.014, gain: 0.5, seed: 4 }),
    ),
  ),
  r: struck(0.1, () => air({ from: 1900, q: 1.6, decay: 0.014, gain: 1.1, seed: 6 })),
  /** The small drum that answers. */
  t: struck(0.25, () =>
    mixed(
      drum({ from: 340, to: 205, fall: 0.016, decay: 0.07 }),
      air({ from: 1600, q: 0.7, decay: 0.012, gain: 0.5, seed: 5 }),
    ),
  ),
  /** Clapper, wood, shells, cymbals, gong. */
  k: struck(0.14, () =>
    mixed(metal(1050, [1, 1.48, 2.6], 0.022, 1.2), air({ from: 2400, q: 1, decay: 0.006, gain: 0.7 })),
  ),
  w: struck(0.12, () => metal(720, [1, 2.4], 0.025, 1)),
  s: struck(0.08, () => air({ from: 8200, q: 0.9, attack: 0.004, decay: 0.016, gain: 0.8, seed: 7 })),
  S: struck(0.14, () => air({ from: 7200, q: 0.8, attack: 0.003, decay: 0.036, gain: 1, seed: 8 })),
  c: struck(0.9, () =>
    mixed(metal(2100, STEEL, 0.26, 0.5), air({ from: 7400, q: 0.5, decay: 0.2, gain: 0.5, seed: 9 })),
  ),
  g: struck(2.6, () => metal(146, GONG, 1.2, 1.1, 0.02)),
};
