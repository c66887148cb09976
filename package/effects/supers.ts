import { Dice } from '../art/Dice';
import { needle, polar } from '../art/forms';
import { tone } from '../art/Ink';
import { basket } from './basket';
import { airRing, EARTH, pebbles, puffs, ringOfDust, STEAM } from './dust';
import { later, type Paint, together } from './flipbook';
import { core, embers, flash, sparks, speedLines } from './hitShapes';
import { GOLD, HEAT, type Hue, OWN } from './hues';
import { ease, flame, glow, star } from './shapes';

/** Light that runs in from all sides until only a point is left. */
const gather =
  (hue: Hue, reach: number, lasts: number): Paint =>
  (ink, frame, t) => {
    if (frame >= lasts) return;
    const left = 1 - frame / lasts;
    speedLines(hue, reach * 0.3 * left + 8, reach * (0.35 + 0.65 * left), 20, 5, 2.6)(ink, frame, t);
    glow(ink, 0, 0, reach * (0.3 + 0.3 * left), hue.rim, 0.8);
    ink.flat(star({ count: 8, length: 12 + 16 * (1 - left), heart: 0.35, seed: frame }), hue.heart);
  };

/** A long glint across the picture, as on a drawn blade. */
const glint =
  (hue: Hue, length: number, at: number, lasts: number): Paint =>
  (ink, frame) => {
    const t = (frame - at) / lasts;
    if (t < 0 || t >= 1) return;
    const long = length * (0.6 + 0.4 * ease(t, 0, 0.4)) * (1 - Math.max(0, t - 0.5));
    const thick = 9 * (1 - t) ** 1.4 + 0.6;
    for (const [share, color] of [
      [1, hue.rim],
      [0.6, hue.body],
      [0.3, hue.heart],
    ] as const) {
      ink
        .flat(needle([0, 0], [long, 0], thick * share), color)
        .flat(needle([0, 0], [-long, 0], thick * share), color);
      ink.flat(needle([0, 0], [0, long * 0.42], thick * share), color);
      ink.flat(needle([0, 0], [0, -long * 0.42], thick * share), color);
    }
  };

/** Flames of energy that break out of the body and stay around it. */
const aura: Paint = (ink, frame, t) => {
  const dice = new Dice(19);
  const force = Math.min(1, 0.5 + frame / 5) * (1 - ease(t, 0.75, 1.1));
  for (const [share, color] of [
    [1, '#c8280c'],
    [0.72, '#ff8a1c'],
    [0.42, '#fff2b0'],
  ] as const) {
    for (let i = 0; i < 13; i++) {
      const x = (i - 6) * 6.2;
      const tall = (110 - Math.abs(x) * 1.5) * dice.between(0.75, 1.1) * force;
      const lean = Math.sin(frame * 1.3 + i * 2) * 9 + x * 0.5;
      ink.flat(flame(x, -2, 9 * share, tall * (0.35 + share * 0.65), lean), color, 0.92);
    }
  }
};

const lifted = (paint: Paint): Paint => {
  return (ink, frame, t) => {
    ink.raw('<g transform="translate(0 -36)">');
    paint(ink, frame, t);
    ink.raw('</g>', [
      [-190, -200],
      [190, 120],
    ]);
  };
};

const smokeScreen = [
  { x: 0, y: -26, size: 32, dy: -14, lasts: 20 },
  { x: -22, y: -4, size: 22, dx: -20, dy: -6, lasts: 18 },
  { x: 22, y: -4, size: 22, dx: 20, dy: -6, lasts: 18 },
  { x: -12, y: -48, size: 17, dx: -12, dy: -16, at: 1, lasts: 17 },
  { x: 14, y: -44, size: 19, dx: 14, dy: -18, at: 1, lasts: 18 },
];

/** Thin lines that fly out on all sides and leave room for a body in the middle. */
const flying =
  (hue: Hue, reach: number, from: number, lasts: number): Paint =>
  (ink, frame, t) => {
    const own = (frame - from) / lasts;
    if (own < 0 || own >= 1) return;
    const far = reach * (0.75 + 0.5 * ease(own));
    speedLines(
      hue,
      far * 0.6,
      far,
      Math.round(16 * (1 - own * 0.6)),
      5,
      1.7 * (1 - own * 0.7),
    )(ink, frame, t);
  };

/** The parts in front of the fighters. Super moves have only thin lines here: the attacker must stay visible. */
export const supers: Readonly<Record<string, Paint>> = {
  XG_bs: flying(OWN, 96, 4, 7),
  XG_cbs: flying(OWN, 136, 5, 8),
  XG_tishen: together(basket(4, 35), puffs(smokeScreen, STEAM, 1.3)),
  XG_tishen2: puffs(
    smokeScreen.map((puff) => ({ ...puff, size: puff.size * 0.7, lasts: 17 })),
    STEAM,
    1.2,
  ),
  XG_bsq: lifted(embers({ hue: HEAT, size: 62, seed: 19 }, 14, 16, 1.4)),
  XG_baoqi: lifted(flying(GOLD, 110, 0, 8)),
};

/** The parts of the same effects behind the fighters. */
export const supersBehind: Readonly<Record<string, Paint>> = {
  XG_bs: together(
    gather(OWN, 120, 4),
    later(4, sparks({ hue: OWN, size: 84, seed: 52 }, 16, 12)),
    later(4, flash({ hue: OWN, size: 76, seed: 53, flash: 5, rays: 13 })),
    glint(OWN, 150, 4, 10),
  ),
  XG_cbs: together(
    gather(OWN, 160, 5),
    (ink, frame, t) => frame >= 5 && frame < 12 && speedLines(OWN, 84, 190, 30, 9, 3.4)(ink, frame, t),
    later(5, sparks({ hue: OWN, size: 120, seed: 57 }, 22, 11)),
    later(5, flash({ hue: OWN, size: 104, seed: 58, flash: 6, rays: 17 })),
    glint(OWN, 185, 5, 11),
  ),
  XG_bsq: together(aura, puffs(ringOfDust(13, 15, 60), EARTH), pebbles(9, 4.5, 60, 15, tone('#a08c80'))),
  XG_baoqi: together(
    lifted((ink, frame, t) => frame < 4 && speedLines(GOLD, 60, 150, 26, 12, 3, 0.8)(ink, frame, t)),
    puffs(
      [0.5, 1.2, 1.9, 2.6].map((turn, i) => {
        const [x, y] = polar(1, -turn);
        return { x: x * 46, y: y * 40 - 20, size: 15 + (i % 2) * 5, dx: x * 74, dy: y * 56, lasts: 14 };
      }),
      STEAM,
    ),
    airRing(0, -3, 130, 0.16, 12, '#ffffff', 9),
    puffs(ringOfDust(20, 15, 95)),
    lifted(flash({ hue: GOLD, size: 86, seed: 62, flash: 4, rays: 15 })),
  ),
};

/** The white cores of super moves, behind the attacker. */
export const superHearts: Readonly<Record<string, Paint>> = {
  XG_bs: later(4, core(58, 53, 7, 13)),
  XG_cbs: later(5, core(84, 58, 8, 17)),
};
