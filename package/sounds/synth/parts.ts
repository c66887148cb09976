import { Dice } from '../../art/Dice';

export const RATE = 44100;
const TURN = Math.PI * 2;

/** A part of a sound: returns its value at a time, in seconds from the start. It is called once for each sample. */
export type Layer = (t: number) => number;

function whiteNoise(seed: number): () => number {
  const dice = new Dice(seed);
  return () => dice.between(-1, 1);
}

type Pass = 'low' | 'band' | 'high';

/** Lets a part of the spectrum through. The frequency may change while it sounds. */
export function filter(pass: Pass, q = 0.7): (x: number, frequency: number) => number {
  const k = 1 / q;
  let [a, b, g, tuned] = [0, 0, 0, 0];
  return (x, frequency) => {
    if (frequency !== tuned) {
      g = Math.tan((Math.PI * Math.min(frequency, RATE * 0.45)) / RATE);
      tuned = frequency;
    }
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
  /** Seconds in which the tone drops. */
  readonly fall?: number;
  readonly decay: number;
  readonly gain?: number;
}

/** A tone that drops like that of a drum, the body of every hit. The skin rattles at first, and then only hums. */
export function drum({ from, to, fall = 0.03, decay, gain = 1 }: Drum): Layer {
  let phase = 0;
  return (t) => {
    phase += (TURN * glide(from, to, fall, t)) / RATE;
    const rattle = 0.5 * Math.exp((-t / decay) * 2.5);
    return (Math.sin(phase) + rattle * Math.sin(phase * 2.13)) * Math.exp(-t / decay) * gain;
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
  /** From 0, a smooth hiss, to 1, single grains. */
  readonly grit?: number;
}

/** A loudness that changes all the time, as that of cloth and gravel. */
function rub(seed: number): () => number {
  const dice = new Dice(seed * 13 + 5);
  let [left, wanted, now] = [0, 1, 1];
  return () => {
    if (left-- <= 0) [left, wanted] = [dice.between(40, 260), dice.between(0, 1) ** 2 * 3];
    now += (wanted - now) * 0.02;
    return now;
  };
}

/** Noise of one colour: cloth, breath, dust, the crack of a hit. */
export function air(options: Air): Layer {
  const { from, to = from, q = 1, attack = 0.001, decay, gain = 1, seed = 1, pass = 'band' } = options;
  const { grit = 0.5 } = options;
  const [noise, grain] = [whiteNoise(seed), rub(seed)];
  const shape = filter(pass, q);
  return (t) => {
    const swell = t < attack ? t / attack : Math.exp(-(t - attack) / decay);
    const loud = swell * (1 - grit + grit * grain());
    return shape(noise(), glide(from, to, options.glide ?? decay, t)) * loud * gain * 1.6;
  };
}

/** Air that is pushed aside: brighter and louder as something comes near, darker as it goes. */
export function gust(low: number, high: number, length: number, gain = 1, seed = 1): Layer {
  const [noise, grain] = [whiteNoise(seed), rub(seed)];
  const [edge, mass] = [filter('band', 2.2), filter('band', 0.8)];
  return (t) => {
    if (t >= length) return 0;
    const near = Math.sin(Math.PI * (t / length) ** 0.75);
    const hiss = noise() * (0.6 + 0.4 * grain());
    const pitch = low * (high / low) ** near;
    return (edge(hiss, pitch) + 0.7 * mass(hiss, pitch * 0.45)) * near ** 2.4 * gain * 2.2;
  };
}

/**
 * Something that is struck and rings in many tones. Each tone is a pair of close frequencies that beat. High tones fade
 * first.
 */
export function ring(base: number, ratios: readonly number[], decay: number, gain = 1, bend = 0): Layer {
  const modes = ratios.flatMap((ratio, i) => {
    const loud = 1 / (1 + i * 0.3);
    const life = decay / (1 + i * 0.45);
    return [
      { pitch: base * ratio, loud, life, phase: 0 },
      { pitch: base * ratio * (1.0022 + (i % 3) * 0.0014), loud: loud * 0.6, life: life * 0.8, phase: 0 },
    ];
  });
  const share = (gain * 0.7) / ratios.length ** 0.6;
  return (t) => {
    let sum = 0;
    for (const mode of modes) {
      mode.phase += (TURN * mode.pitch * (1 + bend * t)) / RATE;
      sum += Math.sin(mode.phase) * Math.exp(-t / mode.life) * mode.loud;
    }
    return sum * share;
  };
}

export const STEEL = [1, 1.52, 2.08, 2.37, 2.93, 3.12, 3.77, 4.46, 5.09, 5.83, 6.94, 8.1] as const;
export const GONG = [1, 1.19, 1.58, 2.05, 2.31, 2.61, 3.2, 3.63, 4.1, 4.87, 5.9] as const;
export const GLASS = [1, 1.83, 2.32, 2.71, 3.94, 4.6, 5.2] as const;
export const WOOD = [1, 1.72, 2.57, 3.9, 5.3] as const;
export const CHIME = [1, 2, 3.01, 4.17] as const;

/** Crackling fire: many small cracks, each different. */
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

/** Electric current: a rough tone with random gaps. */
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

/** A tone that glides between two pitches, soft at both ends. */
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

export const softer =
  (gain: number, layer: Layer): Layer =>
  (t) =>
    layer(t) * gain;

export const mixed =
  (...layers: readonly Layer[]): Layer =>
  (t) => {
    let sum = 0;
    for (const layer of layers) sum += layer(t);
    return sum;
  };

/**
 * Renders a sound, saturates it like tape, and brings it to the loudness that all sounds share. `drive` tells how
 * strongly the loudest parts are saturated, `room` how much of the sound echoes, and `level` changes the loudness.
 */
export function renderSound(
  seconds: number,
  layer: Layer,
  { drive = 1.4, room = 0.12, level = 1 } = {},
): Float32Array {
  const samples = new Float32Array(Math.round(seconds * RATE));
  const withoutRumble = filter('high');
  let peak = 1e-6;
  for (let i = 0; i < samples.length; i++) {
    samples[i] = withoutRumble(layer(i / RATE), 32);
    peak = Math.max(peak, Math.abs(samples[i]));
  }
  for (let i = 0; i < samples.length; i++) samples[i] = Math.tanh((samples[i] / peak) * drive);
  if (room > 0) addEcho(samples, room);
  const fade = Math.round(samples.length * 0.25);
  for (let i = 0; i < fade; i++) samples[samples.length - 1 - i] *= Math.sin((Math.PI / 2) * (i / fade)) ** 2;
  return levelled(samples, level);
}

/** Adds a short echo, as between rocks: four walls return the sound, and two rocks scatter it. */
function addEcho(samples: Float32Array, amount: number): void {
  const walls = [23.3, 28.1, 33.7, 39.9].map((ms) => ({
    line: new Float32Array((ms / 1000) * RATE),
    soft: 0,
  }));
  const rocks = [5.3, 1.9].map((ms) => new Float32Array((ms / 1000) * RATE));
  // Low tones don't echo.
  const bright = filter('high');
  for (let i = 0; i < samples.length; i++) {
    const sent = bright(samples[i], 320);
    let echo = 0;
    for (const wall of walls) {
      const at = i % wall.line.length;
      wall.soft += (wall.line[at] - wall.soft) * 0.5;
      echo += wall.line[at];
      wall.line[at] = sent + wall.soft * 0.66;
    }
    for (const line of rocks) {
      const at = i % line.length;
      const late = line[at] - echo * 0.6;
      line[at] = echo + late * 0.6;
      echo = late;
    }
    samples[i] += echo * amount;
  }
}

/** Sets the loudness by the loudest twentieth of a second. Low tones count little, as they do to the ear. */
function levelled(samples: Float32Array, level: number): Float32Array {
  const span = Math.round(RATE * 0.05);
  const heard = filter('high', 0.7);
  let loudest = 1e-6;
  for (let from = 0; from < samples.length; from += span) {
    let sum = 0;
    for (let i = from; i < Math.min(samples.length, from + span); i++)
      sum += heard(samples[i], 260) ** 2 + 0.12 * samples[i] ** 2;
    loudest = Math.max(loudest, Math.sqrt(sum / span));
  }
  const gain = (0.27 * level) / loudest;
  return samples.map((value) => Math.tanh(value * gain) * 0.94);
}
