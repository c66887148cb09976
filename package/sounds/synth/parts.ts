import { Dice } from '../../art/Dice';

export const RATE = 44100;
const TURN = Math.PI * 2;

/** A part of a sound: what it adds at a moment, in seconds from its beginning. It is asked once for each sample. */
export type Layer = (t: number) => number;

function whiteNoise(seed: number): () => number {
  const dice = new Dice(seed);
  return () => dice.between(-1, 1);
}

type Pass = 'low' | 'band' | 'high';

/** Lets a part of the spectrum through; its frequency may move while it sounds. */
export function filter(pass: Pass, q = 0.7): (x: number, frequency: number) => number {
  let [a, b] = [0, 0];
  return (x, frequency) => {
    const g = Math.tan((Math.PI * Math.min(frequency, RATE * 0.45)) / RATE);
    const k = 1 / q;
    const band = (a + g * (x - b)) / (1 + g * (g + k));
    const low = b + g * band;
    a = 2 * band - a;
    b = 2 * low - b;
    if (pass === 'low') return low;
    return pass === 'band' ? band * k : x - k * band - low;
  };
}

const glide = (from: number, to: number, time: number, t: number): number =>
  to + (from - to) * Math.exp(-t / time);

export interface Drum {
  readonly from: number;
  readonly to: number;
  /** How fast the tone drops. */
  readonly fall?: number;
  readonly decay: number;
  readonly gain?: number;
}

/** A tone that drops as a drum's does: the body of every blow. */
export function drum({ from, to, fall = 0.03, decay, gain = 1 }: Drum): Layer {
  let phase = 0;
  return (t) => {
    phase += (TURN * glide(from, to, fall, t)) / RATE;
    return Math.sin(phase) * Math.exp(-t / decay) * gain;
  };
}

export interface Air {
  readonly from: number;
  readonly to?: number;
  readonly glide?: number;
  readonly q?: number;
  readonly attack?: number;
  readonly decay: number;
  readonly gain?: number;
  readonly seed?: number;
  readonly pass?: Pass;
}

/** Noise of one colour: cloth, breath, dust, the crack of a hit. */
export function air(options: Air): Layer {
  const { from, to = from, q = 1, attack = 0.001, decay, gain = 1, seed = 1, pass = 'band' } = options;
  const noise = whiteNoise(seed);
  const shape = filter(pass, q);
  return (t) => {
    const swell = t < attack ? t / attack : Math.exp(-(t - attack) / decay);
    return shape(noise(), glide(from, to, options.glide ?? decay, t)) * swell * gain * 1.6;
  };
}

/** Partials that do not fit together: metal, glass, ice. High ones die first. */
export function metal(base: number, ratios: readonly number[], decay: number, gain = 1, bend = 0): Layer {
  const phases = ratios.map((_, i) => i * 1.7);
  return (t) => {
    let sum = 0;
    ratios.forEach((ratio, i) => {
      phases[i] += (TURN * base * ratio * (1 + bend * t)) / RATE;
      sum += (Math.sin(phases[i]) * Math.exp((-t / decay) * (1 + i * 0.55))) / (1 + i * 0.35);
    });
    return (sum * gain) / ratios.length ** 0.7;
  };
}

export const STEEL = [1, 1.52, 2.37, 3.12, 4.46, 5.83] as const;
export const GONG = [1, 1.19, 1.58, 2.05, 2.61, 3.2, 4.1] as const;
export const GLASS = [1, 1.83, 2.71, 3.94, 5.2] as const;

/** Fire eats wood: many small cracks, none like the other. */
export function crackle(perSecond: number, decay: number, gain = 1, seed = 3): Layer {
  const dice = new Dice(seed);
  const shape = filter('band', 2.5);
  let [force, tone] = [0, 2000];
  return (t) => {
    if (dice.between(0, 1) < perSecond / RATE)
      [force, tone] = [dice.between(0.3, 1), dice.between(900, 5200)];
    force *= 0.995;
    return shape(dice.between(-1, 1) * force, tone) * Math.exp(-t / decay) * gain * 3;
  };
}

/** Current that jumps: a rough tone, torn at random. */
export function zap(from: number, to: number, decay: number, gain = 1, seed = 5): Layer {
  const dice = new Dice(seed);
  let [phase, gate, left] = [0, 1, 0];
  return (t) => {
    if (left-- <= 0) [gate, left] = [dice.between(0, 1) < 0.6 ? 1 : 0.12, dice.between(60, 420)];
    phase += glide(from, to, decay * 0.5, t) / RATE;
    const saw = (phase % 1) * 2 - 1;
    return (saw * 0.6 + dice.between(-0.5, 0.5)) * gate * Math.exp(-t / decay) * gain;
  };
}

/** A tone between two pitches, soft at both ends. */
export function tone(from: number, to: number, length: number, gain = 1, overtone = 0.25): Layer {
  let phase = 0;
  return (t) => {
    if (t > length) return 0;
    const share = t / length;
    phase += (TURN * from * (to / from) ** share) / RATE;
    return (Math.sin(phase) + overtone * Math.sin(phase * 2)) * Math.sin(Math.PI * share) ** 0.7 * gain;
  };
}

export const after =
  (start: number, layer: Layer): Layer =>
  (t) =>
    t < start ? 0 : layer(t - start);

export const mixed =
  (...layers: readonly Layer[]): Layer =>
  (t) => {
    let sum = 0;
    for (const layer of layers) sum += layer(t);
    return sum;
  };

/** Renders a sound, presses it as tape would, and brings it to the loudness that all sounds share. */
export function pressed(
  seconds: number,
  layer: Layer,
  { drive = 1.4, room = 0.12, level = 1 } = {},
): Float32Array {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (let i = 0; i < samples.length; i++) samples[i] = Math.tanh(layer(i / RATE) * drive);
  if (room > 0) reflect(samples, room);
  const fade = Math.min(samples.length / 3, RATE * 0.02);
  for (let i = 0; i < fade; i++) samples[samples.length - 1 - i] *= i / fade;
  return levelled(samples, level);
}

/** A few early reflections: the gorge answers every noise. */
function reflect(samples: Float32Array, amount: number): void {
  for (const [ms, share] of [
    [29.7, 0.8],
    [41.1, 0.62],
    [63.3, 0.5],
  ]) {
    const delay = Math.round((ms / 1000) * RATE);
    for (let i = delay; i < samples.length; i++) samples[i] += samples[i - delay] * amount * share;
  }
}

/** The loudest twentieth of a second counts, as it does to the ear, which hardly hears the lowest tones. */
function levelled(samples: Float32Array, level: number): Float32Array {
  const span = Math.round(RATE * 0.05);
  const heard = filter('high', 0.7);
  let loudest = 1e-6;
  for (let from = 0; from < samples.length; from += span) {
    let sum = 0;
    for (let i = from; i < Math.min(samples.length, from + span); i++) sum += heard(samples[i], 260) ** 2;
    loudest = Math.max(loudest, Math.sqrt(sum / span));
  }
  const gain = (0.27 * level) / loudest;
  return samples.map((value) => Math.tanh(value * gain) * 0.94);
}
