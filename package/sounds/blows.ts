import {
  after,
  air,
  crackle,
  drum,
  GLASS,
  GONG,
  type Layer,
  metal,
  mixed,
  pressed,
  STEEL,
  tone,
  zap,
} from './synth/parts';

/* A blow has three parts: a crack that says when, a body that says how hard, and a tail that says on what. */

const crack = (gain: number, seed: number, bright = 3200): Layer =>
  mixed(
    air({ from: bright, q: 0.6, decay: 0.009, gain, seed }),
    air({ from: 900, q: 0.8, decay: 0.022, gain: gain * 0.8, seed: seed + 1 }),
  );

/** Sole on stone, wood on bone: of a dull sound a phone's speaker gives this alone. */
const tick = (gain: number, seed: number): Layer =>
  mixed(
    air({ from: 2400, q: 0.8, decay: 0.007, gain, seed }),
    air({ from: 1400, q: 1, decay: 0.016, gain: gain * 0.8, seed: seed + 1 }),
  );

/** The knock in the middle is what a phone's small speaker can still give. */
const punch = (weight: number, seed: number): Layer =>
  mixed(
    crack(1.9, seed),
    drum({
      from: 620 - weight * 90,
      to: 190 - weight * 20,
      fall: 0.012,
      decay: 0.034 + weight * 0.022,
      gain: 1.1,
    }),
    drum({
      from: 230 - weight * 40,
      to: 74 - weight * 12,
      fall: 0.022,
      decay: 0.06 + weight * 0.06,
      gain: 0.8,
    }),
    air({ from: 620, to: 240, q: 0.6, decay: 0.045 + weight * 0.045, gain: 1.5, seed: seed + 3 }),
  );

const slice = (length: number, seed: number): Layer =>
  mixed(
    air({ from: 7800, to: 2600, glide: length, q: 1.1, attack: 0.006, decay: length, gain: 1.2, seed }),
    metal(2300, STEEL, length * 1.3, 0.4, -0.3),
    air({ from: 1500, q: 0.8, decay: 0.02, gain: 1, seed: seed + 2 }),
  );

const dust = (length: number, seed: number): Layer =>
  air({ from: 900, to: 260, q: 0.5, attack: 0.012, decay: length, gain: 0.8, seed });

const whoosh = (low: number, high: number, length: number, seed: number): Layer =>
  mixed(
    air({
      from: low,
      to: high,
      glide: length * 0.6,
      q: 1.6,
      attack: length * 0.4,
      decay: length * 0.35,
      gain: 1,
      seed,
    }),
    air({ from: low * 0.5, q: 0.7, attack: length * 0.3, decay: length * 0.3, gain: 0.4, seed: seed + 1 }),
  );

const clang = (pitch: number, length: number, gain = 1): Layer =>
  mixed(metal(pitch, STEEL, length, gain), crack(0.9, Math.round(pitch), 4800));

const boom = (length: number, seed: number): Layer =>
  mixed(
    crack(1, seed, 2400),
    drum({ from: 160, to: 42, fall: 0.05, decay: length, gain: 1 }),
    drum({ from: 420, to: 120, fall: 0.04, decay: length * 0.4, gain: 0.7 }),
    air({ from: 1900, to: 220, glide: length * 0.5, q: 0.5, decay: length, gain: 1.7, seed: seed + 5 }),
  );

/** Something as large as a house sets down: felt first, and a phone's speaker still gives the stone that breaks under it. */
const landing = (length: number, seed: number): Layer =>
  mixed(
    tick(4, seed),
    boom(length * 0.5, seed + 2),
    drum({ from: 92, to: 34, fall: 0.09, decay: length, gain: 1.5 }),
    after(0.05, dust(length * 0.8, seed + 8)),
    after(0.07, crackle(110, length * 0.7, 0.9, seed + 9)),
  );

type Recipe = readonly [seconds: number, layer: () => Layer, options?: Parameters<typeof pressed>[2]];

const RECIPES: Readonly<Record<string, Recipe>> = {
  snd_hit1: [0.28, () => punch(0, 11)],
  snd_hit2: [0.34, () => punch(0.5, 12)],
  snd_hit_heavy: [0.75, () => mixed(punch(1.6, 13), after(0.012, boom(0.2, 14))), { drive: 2.2, room: 0.2 }],
  snd_kan1: [0.34, () => mixed(slice(0.07, 21), after(0.004, punch(0.1, 22)))],
  snd_kan2: [
    0.8,
    () => mixed(slice(0.16, 23), after(0.006, punch(1.3, 24)), after(0.05, slice(0.12, 25))),
    { drive: 1.9, room: 0.2 },
  ],
  snd_mfdjx: [
    0.9,
    () => mixed(punch(1.2, 15), metal(620, GLASS, 0.3, 0.7, -0.4), after(0.02, boom(0.24, 16))),
    { drive: 2, room: 0.22 },
  ],
  snd_hit11: [0.5, () => clang(1240, 0.22), { room: 0.16 }],
  snd_hit_cache: [
    0.42,
    () =>
      mixed(
        air({ from: 700, q: 0.7, decay: 0.035, gain: 1.2, seed: 31 }),
        after(0.07, punch(0.4, 32)),
        dust(0.06, 33),
      ),
  ],
  snd_hit_fire: [
    1,
    () =>
      mixed(
        boom(0.2, 41),
        air({ from: 300, to: 1300, q: 0.5, attack: 0.05, decay: 0.26, gain: 1, seed: 42 }),
        crackle(90, 0.5, 0.7),
      ),
    { drive: 1.8 },
  ],
  snd_hit_ice: [
    0.9,
    () =>
      mixed(
        punch(0.5, 43),
        metal(2900, GLASS, 0.2, 0.9),
        after(0.05, metal(3700, GLASS, 0.16, 0.6)),
        after(0.12, metal(4600, GLASS, 0.14, 0.45)),
        crackle(160, 0.22, 0.6, 9),
      ),
  ],
  snd_hit_dian: [
    0.85,
    () =>
      mixed(
        crack(1.2, 44, 5200),
        zap(320, 70, 0.24, 1),
        drum({ from: 190, to: 50, decay: 0.14 }),
        after(0.16, zap(520, 90, 0.12, 0.6, 8)),
      ),
    { drive: 1.8 },
  ],

  snd_def: [
    0.26,
    () =>
      mixed(
        tick(2, 54),
        air({ from: 620, q: 1.2, decay: 0.028, gain: 1.2, seed: 51 }),
        drum({ from: 170, to: 105, decay: 0.05, gain: 1 }),
        metal(1320, STEEL, 0.04, 0.5),
      ),
  ],
  snd_defx: [0.65, () => mixed(punch(0.9, 52), metal(540, STEEL, 0.2, 0.6)), { room: 0.2 }],
  snd_fykan: [0.5, () => clang(1720, 0.17)],
  snd_fykanx: [
    0.95,
    () => mixed(clang(1180, 0.36), after(0.03, clang(1760, 0.22, 0.7)), punch(0.8, 53)),
    { room: 0.2 },
  ],

  snd_dash: [0.3, () => whoosh(500, 1900, 0.22, 61), { level: 0.6 }],
  snd_xdash: [0.34, () => whoosh(600, 2600, 0.26, 62), { level: 0.6 }],
  snd_dash_air: [0.34, () => whoosh(800, 2900, 0.24, 63), { level: 0.6 }],
  snd_jump: [
    0.26,
    () =>
      mixed(whoosh(420, 1300, 0.16, 64), drum({ from: 130, to: 190, fall: 0.06, decay: 0.05, gain: 0.4 })),
    { level: 0.55 },
  ],
  snd_luodi: [
    0.26,
    () => mixed(tick(3, 71), drum({ from: 130, to: 62, decay: 0.05 }), dust(0.05, 65)),
    { level: 0.6 },
  ],
  snd_hitfloor: [
    0.45,
    () => mixed(tick(3.2, 81), drum({ from: 150, to: 48, decay: 0.1, gain: 1.3 }), dust(0.11, 66)),
    { level: 0.8 },
  ],
  snd_hitfloor_low: [
    0.34,
    () => mixed(tick(2.4, 82), drum({ from: 120, to: 52, decay: 0.07 }), dust(0.09, 68)),
    { level: 0.65 },
  ],
  snd_hitfloor_heavy: [
    1,
    () => mixed(boom(0.26, 69), after(0.06, dust(0.28, 70)), after(0.1, crackle(60, 0.25, 0.5, 12))),
    { drive: 2, room: 0.2 },
  ],

  snd_bs: [
    1.1,
    () =>
      mixed(
        whoosh(300, 4200, 0.16, 71),
        after(0.13, metal(1320, STEEL, 0.5, 0.7, 0.05)),
        after(0.13, landing(0.3, 72)),
      ),
    { room: 0.25, drive: 1.8, level: 1.5 },
  ],
  snd_cbs: [
    1.7,
    () =>
      mixed(
        tone(90, 420, 0.2, 0.6),
        whoosh(240, 5200, 0.2, 73),
        after(0.17, metal(196, GONG, 1, 1)),
        after(0.17, landing(0.5, 74)),
      ),
    { room: 0.28, drive: 2, level: 1.8 },
  ],
  snd_super: [0.7, () => landing(0.28, 111), { room: 0.25, drive: 2.2, level: 1.9 }],
  snd_fz: [
    0.5,
    () =>
      mixed(
        air({ from: 1300, to: 380, q: 0.5, attack: 0.008, decay: 0.12, gain: 1.1, seed: 75 }),
        tone(420, 880, 0.12, 0.35),
      ),
    { level: 0.75 },
  ],
  snd_fzbs: [0.9, () => mixed(whoosh(300, 3000, 0.2, 76), after(0.15, metal(980, STEEL, 0.35, 0.7)))],
  snd_baoqi1: [
    0.8,
    () =>
      mixed(
        tone(60, 190, 0.6, 0.8),
        air({ from: 180, to: 2200, glide: 0.4, q: 0.6, attack: 0.4, decay: 0.14, gain: 1, seed: 77 }),
      ),
    { drive: 1.9 },
  ],
  snd_baoqi: [1.2, () => landing(0.4, 78), { drive: 2.3, room: 0.28, level: 1.6 }],
  snd_ghost_step: [
    0.5,
    () =>
      mixed(
        air({ from: 3800, to: 700, q: 2.2, attack: 0.03, decay: 0.13, gain: 1, seed: 79 }),
        tone(980, 330, 0.3, 0.3),
      ),
    { room: 0.3, level: 0.7 },
  ],
  snd_ghost_jump: [
    0.5,
    () =>
      mixed(
        air({ from: 700, to: 4200, q: 2.2, attack: 0.1, decay: 0.1, gain: 1, seed: 80 }),
        tone(330, 1180, 0.3, 0.3),
      ),
    { room: 0.3, level: 0.7 },
  ],

  snd_ko: [
    2.2,
    () => mixed(punch(1.8, 91), boom(0.5, 92), after(0.03, metal(131, GONG, 1.5, 1.1))),
    { drive: 2.3, room: 0.3, level: 1.5 },
  ],
  snd_ko_bs: [
    2.6,
    () =>
      mixed(
        punch(2, 93),
        boom(0.7, 94),
        after(0.02, metal(98, GONG, 1.9, 1.2)),
        after(0.09, metal(1480, STEEL, 0.5, 0.5)),
      ),
    { drive: 2.5, room: 0.34, level: 1.9 },
  ],
  step1: [0.14, () => mixed(drum({ from: 140, to: 84, decay: 0.022 }), dust(0.022, 95)), { level: 0.28 }],
  step2: [0.14, () => mixed(drum({ from: 122, to: 76, decay: 0.022 }), dust(0.026, 96)), { level: 0.28 }],
  step3: [0.14, () => mixed(drum({ from: 152, to: 90, decay: 0.02 }), dust(0.02, 97)), { level: 0.28 }],
  click: [
    0.16,
    () => mixed(metal(1180, [1, 2.76, 5.4], 0.03, 1), air({ from: 2200, q: 1.5, decay: 0.005, gain: 0.8 })),
    { level: 0.5, room: 0 },
  ],
  toast: [
    0.6,
    () => mixed(metal(880, [1, 2, 3.01], 0.16, 0.8), after(0.09, metal(1320, [1, 2, 3.01], 0.2, 0.8))),
    { level: 0.5 },
  ],

  capsule_item: [
    0.8,
    () =>
      mixed(
        ...[0, 1, 2, 3].map((i) => after(i * 0.07, metal([784, 880, 1175, 1568][i], [1, 2, 3.01], 0.2, 0.7))),
      ),
    { level: 0.6 },
  ],
  continue0: [
    1.2,
    () => mixed(drum({ from: 120, to: 60, decay: 0.2 }), metal(262, GONG, 0.6, 0.6)),
    { level: 0.8 },
  ],
  gameover0: [
    2.4,
    () => mixed(metal(110, GONG, 1.5, 1), after(0.3, drum({ from: 90, to: 42, decay: 0.5 }))),
    { room: 0.3 },
  ],
  acradeEnd: [
    2.4,
    () =>
      mixed(
        ...[0, 1, 2, 3, 4].map((i) =>
          after(i * 0.14, metal([523, 587, 784, 880, 1047][i], [1, 2, 3.01], 0.6, 0.7)),
        ),
        after(0.7, metal(196, GONG, 1.1, 0.7)),
      ),
    { room: 0.25 },
  ],

  snd_swing: [0.2, () => whoosh(900, 2500, 0.13, 101), { level: 0.42 }],
  snd_swing_blade: [
    0.24,
    () => mixed(whoosh(1900, 5200, 0.14, 102), after(0.05, metal(3100, STEEL, 0.05, 0.14))),
    { level: 0.45 },
  ],
  snd_swing_heavy: [0.34, () => whoosh(320, 1500, 0.24, 103), { level: 0.62 }],
  snd_cast: [0.5, () => mixed(tone(300, 940, 0.22, 0.5), whoosh(700, 3600, 0.3, 104)), { level: 0.6 }],
  snd_cast_fire: [
    0.7,
    () =>
      mixed(
        air({ from: 260, to: 1500, q: 0.5, attack: 0.08, decay: 0.2, gain: 1.2, seed: 105 }),
        crackle(80, 0.3, 0.6, 6),
      ),
    { level: 0.65 },
  ],
  snd_cast_ice: [
    0.7,
    () =>
      mixed(
        metal(2400, GLASS, 0.2, 0.6, 0.4),
        after(0.06, metal(3300, GLASS, 0.2, 0.6)),
        whoosh(2400, 6200, 0.22, 106),
      ),
    { level: 0.6 },
  ],
  snd_cast_dian: [0.5, () => mixed(zap(90, 480, 0.2, 0.9, 11), crack(0.6, 107, 5200)), { level: 0.62 }],
};

/** Everything that is no voice, ready to be rendered: null for a name that nobody has described. */
export function noiseOf(name: string): (() => Float32Array) | null {
  const recipe = RECIPES[name];
  if (!recipe) return null;
  const [seconds, layer, options] = recipe;
  return () => pressed(seconds, layer(), options);
}
