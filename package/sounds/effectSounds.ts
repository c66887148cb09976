import {
  after,
  air,
  CHIME,
  crackle,
  drum,
  GLASS,
  GONG,
  gust,
  type Layer,
  mixed,
  renderSound,
  ring,
  STEEL,
  softer,
  tone,
  WOOD,
  zap,
} from './synth/parts';
import { boom, clang, dust, landing, punch, rubble, slice, smack, snap, tick } from './synth/strokes';

type Recipe = readonly [seconds: number, layer: () => Layer, options?: Parameters<typeof renderSound>[2]];

const RECIPES: Readonly<Record<string, Recipe>> = {
  snd_hit1: [0.28, () => punch(0, 11), { level: 1.1 }],
  snd_hit2: [0.36, () => punch(0.7, 12), { drive: 1.7, level: 1.15 }],
  snd_hit_heavy: [
    0.75,
    () =>
      mixed(
        punch(1.6, 13),
        after(0.026, softer(0.55, punch(1.9, 113))),
        after(0.03, softer(0.8, boom(0.16, 14))),
        after(0.06, rubble(0.14, 15)),
      ),
    { drive: 2.4, room: 0.2, level: 1.15 },
  ],
  snd_kan1: [0.36, () => mixed(slice(0.06, 21), after(0.004, punch(0.1, 22))), { level: 1.15 }],
  snd_kan2: [
    0.8,
    () =>
      mixed(
        slice(0.12, 23),
        punch(1.3, 24),
        after(0.05, softer(0.6, slice(0.09, 25))),
        after(0.03, softer(0.6, boom(0.1, 26))),
      ),
    { drive: 2.2, room: 0.2, level: 1.15 },
  ],
  snd_mfdjx: [
    0.9,
    () =>
      mixed(
        punch(1.2, 15),
        ring(640, GLASS, 0.2, 0.9, -0.4),
        after(0.024, softer(0.7, boom(0.2, 16))),
        after(0.08, rubble(0.2, 17)),
      ),
    { drive: 2.2, room: 0.22, level: 1.15 },
  ],
  snd_hit11: [0.5, () => mixed(clang(1130, 0.13), punch(0.3, 18)), { room: 0.16 }],
  snd_hit_cache: [
    0.42,
    () =>
      mixed(
        air({ from: 900, to: 1500, q: 0.8, attack: 0.012, decay: 0.022, gain: 1, seed: 31, grit: 1 }),
        after(0.065, punch(0.5, 32)),
        after(0.07, dust(0.06, 33)),
      ),
  ],
  snd_hit_fire: [
    1,
    () =>
      mixed(
        punch(1, 41),
        after(0.01, boom(0.18, 45)),
        air({ from: 260, to: 1100, q: 0.5, attack: 0.05, decay: 0.2, gain: 1.6, seed: 42, grit: 0.9 }),
        crackle(110, 0.4, 1.2),
      ),
    { drive: 1.9 },
  ],
  snd_hit_ice: [
    0.9,
    () =>
      mixed(
        punch(0.6, 43),
        ...[0, 0.021, 0.055, 0.09, 0.15].map((at, i) =>
          after(at, ring([2650, 3900, 3200, 5100, 4300][i], GLASS, 0.1 - i * 0.01, 0.9 - i * 0.12)),
        ),
        crackle(240, 0.16, 1.4, 9),
      ),
  ],
  snd_hit_dian: [
    0.85,
    () =>
      mixed(
        snap(2, 44),
        punch(0.7, 46),
        zap(240, 62, 0.16, 1),
        crackle(420, 0.2, 1.6, 47),
        after(0.17, zap(430, 90, 0.07, 0.6, 8)),
        after(0.31, zap(510, 120, 0.04, 0.35, 10)),
      ),
    { drive: 1.8 },
  ],

  snd_def: [
    0.26,
    () =>
      mixed(
        tick(1.8, 54),
        ring(235, WOOD, 0.035, 1.3),
        air({ from: 620, q: 1, decay: 0.022, gain: 1.3, seed: 51, grit: 1 }),
        drum({ from: 190, to: 112, decay: 0.032, gain: 0.7 }),
      ),
    { level: 1 },
  ],
  snd_defx: [
    0.65,
    () =>
      mixed(
        punch(1, 52),
        ring(196, WOOD, 0.07, 1.6),
        after(0.02, ring(520, STEEL, 0.12, 0.6)),
        dust(0.1, 55),
      ),
    { room: 0.2, drive: 1.9 },
  ],
  snd_fykan: [0.5, () => clang(1580, 0.12), { level: 0.85 }],
  snd_fykanx: [
    0.95,
    () => mixed(clang(1120, 0.24), after(0.03, clang(1690, 0.15, 0.7)), punch(0.9, 53)),
    { room: 0.2, drive: 1.8 },
  ],

  snd_dash: [0.3, () => mixed(gust(420, 1900, 0.27, 1, 61), smack(900, 0.3, 161)), { level: 0.6 }],
  snd_xdash: [0.34, () => mixed(gust(520, 2700, 0.31, 1, 62), smack(1100, 0.3, 162)), { level: 0.6 }],
  snd_dash_air: [0.34, () => gust(700, 3100, 0.32, 1, 63), { level: 0.6 }],
  snd_jump: [
    0.26,
    () =>
      mixed(
        smack(820, 0.8, 164),
        gust(380, 1500, 0.22, 0.9, 64),
        drum({ from: 120, to: 170, decay: 0.03, gain: 0.3 }),
      ),
    { level: 0.5 },
  ],
  snd_luodi: [
    0.26,
    () =>
      mixed(
        tick(1.6, 71),
        after(0.022, tick(0.9, 72)),
        drum({ from: 140, to: 74, decay: 0.035, gain: 0.8 }),
        dust(0.04, 65),
      ),
    { level: 0.6 },
  ],
  snd_hitfloor: [
    0.45,
    () =>
      mixed(
        tick(2.2, 81),
        drum({ from: 170, to: 62, decay: 0.07, gain: 1.1 }),
        after(0.045, softer(0.5, punch(0.4, 83))),
        after(0.05, dust(0.09, 66)),
      ),
    { level: 0.8, drive: 1.8 },
  ],
  snd_hitfloor_low: [
    0.34,
    () => mixed(tick(1.8, 82), drum({ from: 130, to: 66, decay: 0.05 }), after(0.03, dust(0.07, 68))),
    { level: 0.65 },
  ],
  snd_hitfloor_heavy: [
    1,
    () =>
      mixed(punch(1.8, 84), boom(0.22, 69), after(0.05, dust(0.2, 70)), after(0.07, rubble(0.24, 12, 1.3))),
    { drive: 2.3, room: 0.2, level: 1.1 },
  ],

  snd_bs: [
    1.1,
    () =>
      mixed(
        gust(260, 4400, 0.22, 1.2, 72),
        after(0.15, ring(660, STEEL, 0.3, 0.8, 0.03)),
        after(0.15, landing(0.3, 73)),
      ),
    { room: 0.25, drive: 2.2, level: 1.5 },
  ],
  snd_cbs: [
    1.7,
    () =>
      mixed(
        gust(180, 5200, 0.3, 1.6, 74),
        after(0.2, ring(196, GONG, 0.7, 1.5)),
        after(0.2, landing(0.45, 75)),
        after(0.26, softer(0.6, landing(0.3, 175))),
      ),
    { room: 0.28, drive: 2.4, level: 1.8 },
  ],
  snd_super: [0.8, () => landing(0.3, 111), { room: 0.25, drive: 2.6, level: 1.9 }],
  snd_fz: [
    0.5,
    () => mixed(smack(1400, 1, 75), gust(500, 2200, 0.34, 1, 76), after(0.06, ring(880, CHIME, 0.08, 0.35))),
    { level: 0.75 },
  ],
  snd_fzbs: [
    0.9,
    () => mixed(gust(300, 3400, 0.28, 1, 76), after(0.17, clang(940, 0.24)), after(0.17, punch(1, 78))),
  ],
  snd_baoqi1: [
    0.8,
    () =>
      mixed(
        tone(58, 170, 0.66, 0.6),
        air({
          from: 160,
          to: 2400,
          glide: 0.36,
          q: 0.7,
          attack: 0.5,
          decay: 0.08,
          gain: 1.3,
          seed: 77,
          grit: 0.8,
        }),
        after(0.2, crackle(90, 0.4, 0.7, 79)),
      ),
    { drive: 1.7, level: 1.3 },
  ],
  snd_baoqi: [1.2, () => landing(0.42, 78), { drive: 2.5, room: 0.28, level: 1.6 }],
  snd_ghost_step: [
    0.5,
    () =>
      mixed(
        gust(700, 3900, 0.3, 1, 79),
        air({
          from: 2300,
          to: 640,
          glide: 0.1,
          q: 7,
          attack: 0.03,
          decay: 0.12,
          gain: 0.8,
          seed: 179,
          grit: 0.2,
        }),
      ),
    { room: 0.4, level: 0.7 },
  ],
  snd_ghost_jump: [
    0.5,
    () =>
      mixed(
        gust(500, 4600, 0.38, 1, 80),
        air({
          from: 420,
          to: 1900,
          glide: 0.12,
          q: 7,
          attack: 0.12,
          decay: 0.08,
          gain: 0.8,
          seed: 180,
          grit: 0.2,
        }),
      ),
    { room: 0.4, level: 0.7 },
  ],

  snd_ko: [
    2.2,
    () =>
      mixed(
        punch(1.8, 91),
        after(0.03, boom(0.4, 92)),
        after(0.03, ring(131, GONG, 0.9, 1.6)),
        after(0.1, rubble(0.4, 95)),
      ),
    { drive: 2.6, room: 0.3, level: 1.5 },
  ],
  snd_ko_bs: [
    2.6,
    () =>
      mixed(
        landing(0.5, 93),
        after(0.03, ring(98, GONG, 1.2, 2)),
        after(0.09, ring(740, STEEL, 0.4, 0.6)),
        after(0.12, rubble(0.6, 96, 1.3)),
      ),
    { drive: 2.8, room: 0.34, level: 1.9 },
  ],
  step1: [
    0.14,
    () => mixed(tick(0.8, 95), drum({ from: 150, to: 96, decay: 0.018, gain: 0.5 }), dust(0.02, 98)),
    { level: 0.22 },
  ],
  step2: [
    0.14,
    () => mixed(tick(0.7, 96), drum({ from: 132, to: 88, decay: 0.018, gain: 0.5 }), dust(0.026, 99)),
    { level: 0.22 },
  ],
  step3: [
    0.14,
    () => mixed(tick(0.8, 97), drum({ from: 162, to: 102, decay: 0.016, gain: 0.5 }), dust(0.02, 100)),
    { level: 0.22 },
  ],
  click: [
    0.16,
    () => mixed(ring(880, WOOD, 0.022, 1.2), after(0.011, ring(1320, WOOD, 0.026, 0.8)), snap(0.5, 101)),
    { level: 0.5, room: 0.05 },
  ],
  toast: [
    0.6,
    () => mixed(ring(880, CHIME, 0.14, 0.8), after(0.09, ring(1320, CHIME, 0.17, 0.8)), snap(0.3, 102)),
    { level: 0.5 },
  ],

  capsule_item: [
    0.8,
    () => mixed(...[784, 880, 1175, 1568].map((pitch, i) => after(i * 0.07, ring(pitch, CHIME, 0.17, 0.7)))),
    { level: 0.6 },
  ],
  continue0: [
    1.2,
    () => mixed(drum({ from: 130, to: 66, decay: 0.16 }), tick(1, 103), ring(262, GONG, 0.42, 1)),
    { level: 0.8 },
  ],
  gameover0: [
    2.4,
    () =>
      mixed(
        ring(110, GONG, 1, 1.6),
        after(0.3, drum({ from: 110, to: 52, decay: 0.32 })),
        after(0.3, tick(0.8, 104)),
      ),
    { room: 0.3 },
  ],
  acradeEnd: [
    2.4,
    () =>
      mixed(
        ...[523, 587, 784, 880, 1047].map((pitch, i) => after(i * 0.14, ring(pitch, CHIME, 0.45, 0.7))),
        after(0.7, ring(196, GONG, 0.8, 1.1)),
      ),
    { room: 0.25 },
  ],

  snd_swing: [0.2, () => gust(700, 2900, 0.17, 1, 101), { level: 0.42 }],
  snd_swing_blade: [
    0.24,
    () => mixed(gust(1500, 6200, 0.18, 1, 102), after(0.05, ring(3100, STEEL, 0.05, 0.16))),
    { level: 0.45 },
  ],
  snd_swing_heavy: [0.34, () => gust(230, 1500, 0.32, 1, 103), { level: 0.62 }],
  snd_cast: [
    0.5,
    () =>
      mixed(
        gust(420, 3600, 0.36, 1, 104),
        air({
          from: 480,
          to: 1500,
          glide: 0.12,
          q: 6,
          attack: 0.09,
          decay: 0.08,
          gain: 0.8,
          seed: 108,
          grit: 0.3,
        }),
      ),
    { level: 0.6 },
  ],
  snd_cast_fire: [
    0.7,
    () =>
      mixed(
        air({ from: 240, to: 1300, q: 0.5, attack: 0.08, decay: 0.16, gain: 1.4, seed: 105, grit: 1 }),
        crackle(110, 0.3, 1, 6),
      ),
    { level: 0.65 },
  ],
  snd_cast_ice: [
    0.7,
    () =>
      mixed(
        gust(2000, 6400, 0.26, 0.8, 106),
        ...[0, 0.05, 0.09].map((at, i) => after(at, ring([2300, 3150, 4200][i], GLASS, 0.13, 0.6, 0.3))),
      ),
    { level: 0.6 },
  ],
  snd_cast_dian: [
    0.5,
    () => mixed(snap(0.8, 107), zap(90, 420, 0.13, 0.8, 11), crackle(380, 0.16, 1.4, 109)),
    { level: 0.62 },
  ],
};

/** Returns a function that renders a sound other than a voice, or null for an unknown name. */
export function noiseOf(name: string): (() => Float32Array) | null {
  const recipe = RECIPES[name];
  if (!recipe) return null;
  const [seconds, layer, options] = recipe;
  return () => renderSound(seconds, layer(), options);
}
