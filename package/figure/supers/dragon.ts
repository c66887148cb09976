import { type Ink, mix, Path, type Pt, tone } from '../../art/Ink';
import { dyesOf } from './dyes';
import { BEAT, type Field, type Form, on, type Places, sway, thickOn } from './Field';
import type { Limb } from './limbs';

/** Where along the dragon its hoops are. They hold the silk, and each has a carrier. */
const HOOPS = Array.from({ length: 10 }, (_, i) => -0.46 + i * 0.065);

/** The dragon of the festival: silk over hoops, a paper head, and the feet of its carriers below. */
export const dragon: Form = (field) => {
  const [at, head, thick] = [on(field), headOn(field), thickOn(field)];
  const lock = (x: number, y: number, tx: number, ty: number): Limb => ({
    spine: [head(x, y), head((x + tx) / 2, (y + ty) / 2 + 0.04), head(tx, ty)],
    widths: thick(0.05, 0.05, 0.005),
  });
  const breath: Limb = {
    spine: [head(0.38, 0.56), at(0.44, 0.36), at(0.45, 0.18), at(0.49, 0.04)],
    widths: thick(0.03, 0.07, 0.1, 0.03),
  };
  return {
    limbs: [
      lock(0.2, 0.86, 0, 0.97),
      lock(0.18, 0.76, -0.06, 0.82),
      lock(0.18, 0.66, -0.02, 0.64),
      lock(0.2, 0.54, 0.08, 0.38),
      { spine: [at(-0.44, 0.46), at(-0.48, 0.62), at(-0.44, 0.8)], widths: thick(0.05, 0.05, 0.005) },
      ...(field.peak ? [breath] : []),
    ],
    under: (ink) => {
      const wave = 0.4 + 0.6 * field.grown;
      const spine = HOOPS.map((x) => at(x, 0.5 + 0.15 * sway(-field.step, x * 17) * wave + x * 0.12));
      drawFeet(ink, field);
      drawCloth(ink, field, spine);
      drawBack(ink, field, spine);
    },
    over: (ink) => {
      drawAntler(ink, field, 0.29, '#d8c08a');
      drawJaws(ink, field);
      drawSkull(ink, field);
      drawAntler(ink, field, 0.23, '#fff0c8');
      drawFace(ink, field);
    },
  };
};

/** Places on the head, which its carrier tosses. */
function headOn(field: Field): Places {
  const at = on(field);
  const toss = [0, 0.025, 0.01][field.step % 3];
  return (x, y) => at(x, y + toss);
}

function drawFeet(ink: Ink, field: Field): void {
  const { height, step, look } = field;
  const [at, thick] = [on(field), thickOn(field)];
  const { core, deep } = dyesOf(look);
  for (const [i, x] of HOOPS.entries()) {
    const beat = step * BEAT + i * 2.4;
    const [fx, fy] = at(x + Math.sin(beat) * 0.02, 0.05 + Math.max(0, Math.cos(beat)) * 0.07);
    const leg: Pt[] = [
      [fx, fy - height * 0.16],
      [fx, fy],
    ];
    ink.shape(Path.band(leg, thick(0.026, 0.022)), tone(deep), { line: 1.3 });
    ink.shape(Path.circle(fx + 3, fy, height * 0.038, height * 0.026), tone(core, 0.7), { line: 1.3 });
  }
}

/** Draws the cloth, which hangs down to the carriers' ankles. */
function drawCloth(ink: Ink, field: Field, spine: readonly Pt[]): void {
  const at = on(field);
  const { accent, core, edge, deep } = dyesOf(field.look);
  const hem = HOOPS.map((x, i) => at(x - 0.01, 0.17 + (i % 2) * 0.035 + sway(field.step, i) * 0.012));
  ink.shape(Path.blob([...spine, ...[...hem].reverse()], 0.05), tone(mix(accent, deep, 0.3)), { line: 1.9 });
  for (const [i, [x, y]] of spine.entries())
    if (i > 0)
      ink.line(Path.stroke([[x, y], [x - 3, (y + hem[i][1]) / 2], hem[i]]), mix(accent, deep, 0.6), 1.8);
  ink.line(Path.stroke(hem), edge, 5).line(Path.stroke(hem), core, 1.8);
}

/** Draws fins along the ridge, and a row of scales. */
function drawBack(ink: Ink, { height, look }: Field, spine: readonly Pt[]): void {
  const { accent, core, edge } = dyesOf(look);
  const girth = spine.map((_, i) => height * (0.05 + 0.06 * Math.min(1, i / 3)));
  for (const [i, [x, y]] of spine.entries()) {
    const r = girth[i];
    const fin: Pt[] = [
      [x - 8, y - r * 0.7],
      [x - 7, y - r * 1.9],
      [x + 7, y - r * 0.7],
    ];
    ink.shape(Path.polygon(fin), tone(edge), { line: 1.3 });
  }
  ink.shape(Path.band(spine, girth), tone(accent), { line: 2, lit: [2, -5] });
  for (const [i, [x, y]] of spine.entries()) {
    const r = girth[i] * 0.82;
    const scale: Pt[] = [
      [x - 3, y - r],
      [x + 4, y],
      [x - 3, y + r],
    ];
    ink.line(Path.stroke(scale), core, 2.2, 0.9);
  }
}

function drawAntler(ink: Ink, field: Field, x: number, color: string): void {
  const [head, thick] = [headOn(field), thickOn(field)];
  for (const [points, fat] of [
    [[head(x, 0.84), head(x - 0.03, 0.93), head(x - 0.07, 0.99)], 0.02],
    [[head(x - 0.025, 0.91), head(x + 0.02, 0.96), head(x + 0.035, 0.995)], 0.016],
  ] as const)
    ink.shape(Path.band(points, thick(fat, fat, 0.006)), tone(color), { line: 1.4 });
}

function drawJaws(ink: Ink, field: Field): void {
  const head = headOn(field);
  const { accent, deep } = dyesOf(field.look);
  const gape = field.peak ? 0.07 : 0.02;
  const jaw = [
    head(0.19, 0.6),
    head(0.3, 0.53 - gape),
    head(0.42, 0.53 - gape),
    head(0.455, 0.5 - gape),
    head(0.4, 0.445 - gape),
    head(0.27, 0.44 - gape),
    head(0.17, 0.52),
  ];
  ink.shape(Path.blob(jaw, 0.12), tone(mix(accent, deep, 0.2)), { line: 1.9 });
  const throat = [head(0.22, 0.63), head(0.43, 0.62), head(0.42, 0.52 - gape), head(0.25, 0.52 - gape)];
  ink.flat(Path.polygon(throat), deep);
  for (const [x, y, long] of [
    [0.31, 0.62, 0.06],
    [0.37, 0.62, 0.06],
    [0.43, 0.61, 0.08],
    [0.34, 0.53 - gape, -0.05],
    [0.41, 0.53 - gape, -0.06],
  ]) {
    const [tx, ty] = head(x, y);
    const fang: Pt[] = [
      [tx - 4, ty],
      [tx + 3, ty],
      [tx, ty + field.height * long],
    ];
    ink.shape(Path.polygon(fang), tone('#fff6e0'), { line: 1 });
  }
}

function drawSkull(ink: Ink, field: Field): void {
  const head = headOn(field);
  const skull = [
    head(0.15, 0.6),
    head(0.14, 0.76),
    head(0.21, 0.87),
    head(0.29, 0.84),
    head(0.34, 0.73),
    head(0.42, 0.71),
    head(0.455, 0.78),
    head(0.49, 0.72),
    head(0.48, 0.63),
    head(0.4, 0.6),
    head(0.25, 0.62),
  ];
  ink.shape(Path.blob(skull, 0.13), tone(dyesOf(field.look).accent), { line: 2.2, lit: [4, -5] });
}

function drawFace(ink: Ink, field: Field): void {
  const { height, look } = field;
  const head = headOn(field);
  const { core, edge, deep } = dyesOf(look);
  const [ex, ey] = head(0.28, 0.755);
  ink.shape(Path.circle(ex, ey, height * 0.058), tone('#fffaf0', 0.4), { line: 1.9 });
  ink.flat(Path.circle(ex + height * 0.02, ey + 1, height * 0.028), deep);
  const brow = [head(0.2, 0.8), head(0.27, 0.835), head(0.35, 0.79), head(0.3, 0.8), head(0.24, 0.79)];
  ink.shape(Path.blob(brow, 0.1), tone(edge), { line: 1.3 });
  ink.flat(Path.circle(...head(0.455, 0.72), height * 0.016), deep);
  ink.line(Path.stroke([head(0.19, 0.645), head(0.32, 0.65), head(0.47, 0.655)]), core, 2.6);
  const whisker = [head(0.46, 0.67), head(0.5, 0.76), head(0.45, 0.88), head(0.49, 0.96)];
  ink.line(Path.stroke(whisker), deep, 4).line(Path.stroke(whisker), core, 2.2);
}
