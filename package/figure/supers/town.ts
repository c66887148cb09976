import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { dyesOf } from './dyes';
import { type Field, type Form, isComing, on, type Places, sway, swellOf, thickOn } from './Field';
import { letter } from './letter';
import { coil, type Limb } from './limbs';
import { paint } from './matter';
import { put, thingOf } from './thing';
import { WOOD } from './woods';

const STONE = '#b0a498';
const PLASTER = '#f2e6cc';

/** The steps of the town. The element leaps down from each and breaks over the target. */
export const steps: Form = (field) => {
  const at = on(field);
  const { step, grown, peak } = field;
  const thick = thickOn(field);
  const [run, fall, count] = [0.135, 0.15, 5];
  const treads = Array.from({ length: count }, (_, i): Pt => [-0.5 + i * run, (0.74 - i * fall) * grown]);
  const swell = (i: number) => sway(step, i * 1.7) * 0.02;
  const leaps = treads.map(([x, y], i): Limb => {
    const fat = 0.085 + i * 0.012;
    return {
      spine: [
        at(x - 0.01, y + 0.05),
        at(x + run * 0.5, y + 0.13 + swell(i)),
        at(x + run * 1.05, y + 0.06 + swell(i + 1)),
        at(x + run * 1.35, Math.max(0.05, y - fall * 0.7)),
      ],
      widths: thick(fat * 0.5, fat, fat * 0.95, fat * 0.4),
    };
  });
  // The last leap is as high as a house.
  const breaker = (reach: number, high: number, fat: number): Limb => ({
    spine: [
      at(0.02, 0.06),
      at(0.1 + reach * 0.3, high * 0.55),
      at(0.12 + reach * 0.72, high + swell(2)),
      at(0.13 + reach, high * 0.72),
    ],
    widths: thick(fat * 0.9, fat, fat * 0.7, 0.008),
  });
  return {
    under: (ink) => {
      for (const [i, [x, y]] of treads.entries()) {
        const stone = tone(mix(STONE, '#6a6078', 0.3 + (i % 2) * 0.14), 0.8);
        // Every stone is cut a little differently.
        const worn = (k: number) => (((i * 5 + k * 3) % 4) - 1.5) * 0.006;
        const slab = [
          at(x + worn(0), y - 0.01),
          at(x + run * 0.5, y + worn(1) * 2),
          at(x + run * 1.08, y - 0.015),
          at(x + run * 1.06 + worn(2), 0),
          at(x, 0),
        ];
        ink.shape(Path.polygon(slab), stone, { line: 1.6, lit: [2, 5] });
        for (let row = 0, high = y - 0.15; high > 0.04; row++, high -= 0.14) {
          const joint = x + run * ((i + row) % 2 ? 0.35 : 0.7);
          ink.stroke(
            [at(x + 0.01, high), at(x + run * 0.5, high + worn(row)), at(x + run, high)],
            stone.line,
            2.2,
            0.6,
          );
          ink.stroke(
            [at(joint, high), at(joint + worn(row), high - 0.07), at(joint, Math.max(0, high - 0.13))],
            stone.line,
            2,
            0.6,
          );
        }
      }
    },
    limbs: isComing(field)
      ? leaps.slice(0, 3)
      : [
          { ...breaker(0.3, peak ? 0.95 : 0.74, 0.12), far: true },
          ...leaps,
          breaker(0.35, peak ? 0.78 : 0.55, 0.15),
          {
            crest: true,
            spine: [at(-0.02, 0.05), at(0.26, 0.1 + swell(1)), at(0.5, 0.03)],
            widths: thick(0.07, 0.1, 0.02),
          },
        ],
  };
};

/** The height of one storey. */
const STOREY = 0.225;
/** Greatest width compared to the height: however wide its field is, it stays a tower. */
const MAX_TOWER_RATIO = 1.15;

const onTower = (field: Field): Places => {
  const at = on(field);
  const share = Math.min(1, (field.height * MAX_TOWER_RATIO) / field.width);
  return (x, y) => at(x * share, y);
};

/** A tower that rises storey by storey, each with a roof of its own. */
export const pagoda: Form = (field) => {
  const at = onTower(field);
  const { width, height, step, peak, look } = field;
  const { edge } = dyesOf(look);
  const storeys = isComing(field) ? 2 : 4;
  const winding = Array.from({ length: isComing(field) ? 1 : 2 }, (_, i) => {
    const ring = {
      y: -height * (0.16 + i * 0.46),
      // The lower ring sweeps the whole street, the upper one just clears the roofs.
      r: i === 0 ? width * 0.46 : height * MAX_TOWER_RATIO * 0.4,
      tilt: i % 2 ? 0.09 : -0.08,
    };
    const fat = height * ((peak ? 0.075 : 0.055) - i * 0.008);
    const from = ((step % 3) - 1) * 0.22;
    return [
      coil({ ...ring, fat: fat * 0.8, start: Math.PI * 1.02 + from, end: Math.PI * 1.98 + from, far: true }),
      coil({ ...ring, fat, start: 0.05 + from, end: Math.PI * 0.96 + from }),
    ];
  });
  const [behind, before] = [0, 1].map((side) => winding.map((pair) => pair[side]));
  return {
    limbs: before,
    under: (ink) => {
      paint(ink, look, behind, step);
      for (let i = 0; i < storeys; i++) drawStorey(ink, field, i);
      const top = storeys * STOREY;
      ink.shape(Path.band([at(0, top), at(0, top + 0.1)], [4, 0.8]), tone(edge), { line: 1.4 });
    },
  };
};

function drawStorey(ink: Ink, field: Field, i: number): void {
  const at = onTower(field);
  const { step, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  const [foot, half] = [i * STOREY, 0.27 - i * 0.045];
  const eaves = half + 0.075;
  const room = [at(-half, foot), at(-half, foot + 0.15), at(half, foot + 0.15), at(half, foot)];
  ink.shape(Path.polygon(room), tone(PLASTER), { line: 1.6, lit: [4, -2] });
  const doors = 4 - (i >> 1);
  for (let k = 0; k < doors; k++) {
    const x = half * ((2 * (k + 0.5)) / doors - 1);
    const lit = (k + i + step) % 3 === 0;
    const door = [
      at(x - 0.02, foot + 0.01),
      at(x - 0.02, foot + 0.1),
      at(x + 0.02, foot + 0.1),
      at(x + 0.02, foot + 0.01),
    ];
    ink.flat(Path.polygon(door), peak ? edge : lit ? core : deep);
  }
  for (const x of [-half, half])
    ink.line(Path.open([at(x, foot), at(x, foot + 0.14)]), mix(accent, '#5a1a1a', 0.5), 3);
  const roof = [
    at(-eaves - 0.02, foot + 0.16),
    at(-eaves * 0.72, foot + 0.155),
    at(0, foot + 0.135),
    at(eaves * 0.72, foot + 0.155),
    at(eaves + 0.02, foot + 0.16),
    at(half * 0.82, foot + STOREY + 0.02),
    at(-half * 0.82, foot + STOREY + 0.02),
  ];
  ink.shape(Path.blob(roof, 0.07), tone(accent), { line: 1.8, lit: [3, -4] });
  for (const x of [-0.6, -0.2, 0.2, 0.6])
    ink.line(
      Path.open([at(x * half * 0.9, foot + STOREY), at(x * eaves, foot + 0.16)]),
      mix(accent, deep, 0.4),
      1.4,
    );
}

/** A kiln whose open door blasts the target. */
export const kiln: Form = (field) => {
  const at = on(field);
  const { height, step, peak, look } = field;
  const { accent, core, edge, deep } = dyesOf(look);
  const thick = thickOn(field);
  const roar = [0, 0.03, -0.02][step % 3];
  const clay = tone(mix('#b0583a', accent, 0.22));
  const puff: Limb = {
    spine: [at(-0.24, 0.84), at(-0.2, 0.95 + roar * 0.4), at(-0.36, 0.97), at(-0.49, 0.92)],
    widths: thick(0.05, 0.07, 0.08, 0.03),
  };
  const jet = (high: number, fat: number, reach: number): Limb => ({
    spine: [
      at(0, 0.22),
      at(0.16, 0.24 + high * 0.4),
      at(0.32, 0.2 + high + roar),
      at(reach, 0.16 + high * 1.5),
    ],
    widths: thick(fat * 0.5, fat, fat * 1.1, 0.01),
  });
  const jets = [jet(0.1, 0.13, 0.5), jet(-0.08, 0.1, 0.49), jet(0.3, 0.08, 0.46)];
  return {
    limbs: isComing(field)
      ? [puff]
      : [puff, ...jets, ...(peak ? [jet(0.46, 0.09, 0.4), jet(0.2, 0.16, 0.5)] : [])],
    under: (ink) => {
      const stack = [at(-0.28, 0.5), at(-0.27, 0.86), at(-0.2, 0.86), at(-0.18, 0.5)];
      ink.shape(Path.polygon(stack), clay, { line: 1.8 });
      const dome = [
        at(-0.48, 0),
        at(-0.49, 0.26),
        at(-0.4, 0.54),
        at(-0.22, 0.7),
        at(-0.04, 0.6),
        at(0.08, 0.36),
        at(0.1, 0),
      ];
      ink.shape(Path.blob(dome, 0.12), clay, { line: 2, lit: [height * 0.09, -height * 0.07] });
      for (let row = 1; row < 6; row++) {
        const y = row * 0.11;
        const half = 0.28 * Math.sqrt(1 - (y / 0.74) ** 2);
        ink.line(Path.open([at(-0.2 - half, y), at(-0.19 + half * 0.9, y)]), clay.shade, 1.3);
        for (let k = 0; k < 4; k++) {
          const x = -0.2 + half * ((k + (row % 2) * 0.5) / 2 - 0.9);
          ink.line(Path.open([at(x, y), at(x, y - 0.1)]), clay.shade, 1.1);
        }
      }
      const mouth = (size: number) =>
        Path.blob([
          at(-0.06 - size, 0.02),
          at(-0.06 - size, 0.2 + size),
          at(-0.01, 0.32 + size * 1.6),
          at(0.04 + size, 0.2 + size),
          at(0.04 + size, 0.02),
        ]);
      ink.shape(mouth(0.035), tone(STONE), { line: 1.6 });
      ink.flat(mouth(0.01), deep).flat(mouth(-0.005), edge).flat(mouth(-0.025), core);
    },
  };
};

/** A market stall that unfolds: awning, counter and wares. */
export const stall: Form = (field) => {
  const at = on(field);
  const { width, height, step, peak, look } = field;
  const { accent, core, edge } = dyesOf(look);
  const thing = thingOf(look);
  const thick = thickOn(field);
  const swell = swellOf(field);
  const heap = (x: number, high: number): Limb => ({
    spine: [at(x - 0.08, 0.34), at(x, 0.36 + high + swell), at(x + 0.08, 0.34)],
    widths: thick(0.07, 0.09, 0.06),
  });
  const burst = (side: number, high: number): Limb => ({
    spine: [at(side * 0.2, 0.36), at(side * 0.36, high + swell), at(side * 0.49, high * 0.7)],
    widths: thick(0.07, 0.08, 0.01),
  });
  return {
    limbs: isComing(field)
      ? []
      : [
          heap(-0.3, 0.02),
          heap(0, 0.05),
          heap(0.3, 0.02),
          ...(peak ? [burst(-1, 0.62), burst(1, 0.66)] : []),
        ],
    under: (ink) => {
      const back = [at(-0.42, 0.3), at(-0.42, 0.84), at(0.42, 0.84), at(0.42, 0.3)];
      ink.shape(Path.polygon(back), tone(mix(PLASTER, accent, 0.16), 0.7), { line: 1.6 });
      for (const x of [-0.42, 0.42])
        ink.shape(Path.band([at(x, 0), at(x, 0.86)], [3.4, 3]), tone(WOOD), { line: 1.5 });
      if (thing)
        for (const [i, x] of [-0.28, -0.09, 0.1, 0.29].entries()) {
          const long = Math.min(height * 0.42, (width * 0.2 * thing.width) / thing.height);
          put(ink, thing, at(x, 0.76), long, 90 + sway(step, i) * 9);
        }
    },
    over: (ink) => {
      const front = [at(-0.46, 0.02), at(-0.48, 0.33), at(0.48, 0.33), at(0.46, 0.02)];
      ink.shape(Path.polygon(front), tone(WOOD), { line: 1.8, lit: [2, -5] });
      for (const y of [0.12, 0.22])
        ink.line(Path.open([at(-0.46, y), at(0.46, y)]), mix(WOOD, '#2a1c2a', 0.5), 1.4);
      const cloth = [at(-0.17, 0.33), at(0.17, 0.33), at(0.16, 0.08), at(0, 0.04), at(-0.16, 0.08)];
      ink.shape(Path.polygon(cloth), tone(accent), { line: 1.6 });
      letter(ink, '吉', at(0, 0.205), height * 0.2, core);
      const stripes = 10;
      for (let i = 0; i < stripes; i++) {
        const [a, b] = [i / stripes - 0.5, (i + 1) / stripes - 0.5];
        const hem = 0.7 + sway(step, i) * 0.008;
        const strip = [
          at(a * 0.86, 0.97),
          at(b * 0.86, 0.97),
          at(b, hem + 0.05),
          at((a + b) / 2, hem - 0.02),
          at(a, hem + 0.05),
        ];
        ink.shape(Path.blob(strip, 0.06), tone(i % 2 ? mix(core, edge, 0.1) : accent), {
          line: 1.5,
          lit: [1, -4],
        });
      }
    },
  };
};
