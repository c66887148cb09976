import { after, air, crackle, drum, type Layer, mixed, ring, STEEL, softer, WOOD } from './parts';

/*
 * Strokes are the sounds of things that strike, cut or land; the sounds of a fight are mixed from them.
 *
 * A hit has four parts: a snap marks the moment, a smack tells what has hit, a body tells how hard, and a tail tells
 * what was hit. Only heavy hits have much of the last two.
 */

export const snap = (gain: number, seed: number): Layer =>
  air({ from: 3400, q: 0.5, pass: 'high', attack: 0.0002, decay: 0.0022, gain, seed, grit: 0 });

/** Three short bursts that are heard as one, since knuckles, cloth and bone don't arrive together. */
export const smack = (pitch: number, gain: number, seed: number, spread = 0.005): Layer =>
  mixed(
    ...[1, 0.75, 0.55].map((share, i) =>
      after(
        i * spread * (1 + 0.3 * i),
        air({
          from: pitch * [1, 0.72, 1.3][i],
          q: 0.9,
          attack: 0.0004,
          decay: 0.006 + i * 0.003,
          gain: gain * share,
          seed: seed + i,
          grit: 0.2,
        }),
      ),
    ),
  );

/** A sole on stone, or wood on bone. This is the only part of a dull sound that a phone's speaker can play. */
export const tick = (gain: number, seed: number): Layer =>
  mixed(
    snap(gain * 0.3, seed),
    smack(1700, gain * 0.5, seed + 1, 0.003),
    ring(310, WOOD, 0.018, gain * 0.25),
  );

/** A punch. The first of its two drums is the part that a phone's small speaker can still play. */
export const punch = (weight: number, seed: number): Layer =>
  mixed(
    snap(1.5, seed),
    smack(2300 - weight * 420, 2 + weight * 0.3, seed + 1, 0.004 + weight * 0.002),
    drum({
      from: 540 - weight * 90,
      to: 205 - weight * 32,
      fall: 0.01,
      decay: 0.024 + weight * 0.014,
      gain: 1.1,
    }),
    drum({
      from: 260 - weight * 30,
      to: 92 - weight * 14,
      fall: 0.02,
      decay: 0.04 + weight * 0.034,
      gain: 0.9,
    }),
    air({ from: 760, to: 330, q: 0.7, decay: 0.02 + weight * 0.026, gain: 1.5, seed: seed + 4, grit: 0.9 }),
  );

/** Loose things that fall after a great hit. */
export const rubble = (length: number, seed: number, gain = 1): Layer =>
  mixed(
    crackle(130, length, gain * 0.8, seed),
    air({
      from: 620,
      to: 240,
      q: 0.6,
      attack: 0.02,
      decay: length * 0.6,
      gain: gain * 0.4,
      seed: seed + 1,
      grit: 1,
    }),
  );

/** A blade that cuts: it hisses, bites, and rings on a little. */
export const slice = (length: number, seed: number): Layer =>
  mixed(
    air({
      from: 8200,
      to: 2900,
      glide: length * 0.7,
      q: 1.3,
      attack: 0.004,
      decay: length * 0.6,
      gain: 1.5,
      seed,
    }),
    ring(2350, STEEL, length * 1.1, 0.5, -0.25),
    after(0.009, air({ from: 1250, to: 700, q: 1, decay: 0.026, gain: 1.6, seed: seed + 2, grit: 1 })),
  );

export const dust = (length: number, seed: number): Layer =>
  air({ from: 900, to: 260, q: 0.5, attack: 0.012, decay: length, gain: 0.6, seed, grit: 1 });

/** Steel on steel: two blades that are out of tune, and the scrape between them. */
export const clang = (pitch: number, length: number, gain = 1): Layer =>
  mixed(
    snap(1.4 * gain, Math.round(pitch)),
    ring(pitch, STEEL, length, gain),
    ring(pitch * 1.37, STEEL, length * 0.6, gain * 0.7, -0.06),
    air({
      from: 5200,
      to: 3100,
      q: 1.4,
      decay: 0.03,
      gain: gain * 0.8,
      seed: Math.round(pitch) + 1,
      grit: 1,
    }),
  );

export const boom = (length: number, seed: number): Layer =>
  mixed(
    snap(1.2, seed),
    drum({ from: 170, to: 50, fall: 0.045, decay: length * 0.7, gain: 1 }),
    drum({ from: 420, to: 130, fall: 0.03, decay: length * 0.35, gain: 0.8 }),
    air({
      from: 2600,
      to: 240,
      glide: length * 0.3,
      q: 0.5,
      decay: length * 0.6,
      gain: 2,
      seed: seed + 5,
      grit: 0.8,
    }),
  );

/** Something as large as a house lands. A phone's speaker still plays the stone that breaks under it. */
export const landing = (length: number, seed: number): Layer =>
  mixed(
    tick(4, seed),
    boom(length * 0.7, seed + 2),
    drum({ from: 110, to: 41, fall: 0.08, decay: length * 0.7, gain: 0.9 }),
    after(0.035, softer(0.7, punch(1.4, seed + 7))),
    after(0.07, rubble(length, seed + 9, 1.6)),
  );
