import { Dice } from '../art/Dice';
import type { Drawing } from '../art/Drawing';
import { needle } from '../art/forms';
import { Ink, Path, type Pt } from '../art/Ink';
import type { Cel } from '../figure/contract';

/** Size of the drawing with the speed lines, in pixels. The game shows it at twice this size. */
const [WIDE, HIGH] = [534, 240];

/** Black and red strokes from the edges towards the middle, where the last hit is shown. */
function focus(seed: number): Drawing {
  const dice = new Dice(seed);
  const ink = new Ink();
  const [x, y] = [WIDE / 2, HIGH / 2];
  const edge = (angle: number, share: number): Pt => {
    const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
    const far = Math.min(x / Math.abs(dx || 1e-6), y / Math.abs(dy || 1e-6));
    return [x + dx * far * share, y + dy * far * share];
  };
  for (let i = 0; i < 74; i++) {
    const angle = ((i + dice.between(-0.45, 0.45)) / 74) * Math.PI * 2;
    const half = dice.between(0.006, 0.024);
    const path = Path.polygon([
      edge(angle - half, 1),
      edge(angle, dice.between(0.5, 0.82)),
      edge(angle + half, 1),
    ]);
    ink.flat(path, i % 5 === 0 ? '#e0301c' : '#140c18', i % 5 === 0 ? 0.85 : 0.8);
  }
  return { ...ink.drawing(), x: 0, y: 0, width: WIDE, height: HIGH };
}

/** The strip behind the portrait of a super move, in pixels. `edge` is added above and below for the torn edges. */
const BAND = { width: 534, height: 180, edge: 8 };

/** A torn dark strip with streaks of light, `open` from 0 to 1. The picture behind it gives it a colour. */
function band(open: number, seed: number): Drawing {
  const dice = new Dice(7);
  const { width, height, edge: rim } = BAND;
  const half = (height / 2 + rim - 3) * open;
  const [top, bottom] = [height / 2 - half, height / 2 + half];
  const torn = (y: number, side: number): Pt[] =>
    Array.from({ length: 20 }, (_, i) => [(i / 19) * width, y + side * dice.between(0, 5) * open]);
  const ink = new Ink();
  const [upper, lower] = [torn(top, 1), torn(bottom, -1)];
  ink.flat(Path.polygon([...upper, ...[...lower].reverse()]), '#0a0616', 0.5);
  const streaks = new Dice(seed);
  for (let i = 0; i < 34 && open > 0.5; i++) {
    const y = streaks.between(top + 9, bottom - 9);
    const x = streaks.between(-60, width - 40);
    const long = streaks.between(70, 240);
    ink.flat(
      needle([Math.max(0, x), y], [Math.min(width, x + long), y], streaks.between(0.8, 3.2)),
      '#fff6e0',
      [0.14, 0.24, 0.4, 0.8][i % 9 === 0 ? 3 : i % 4 === 0 ? 2 : i % 2],
    );
  }
  for (const line of [upper, lower]) ink.line(Path.open(line), '#fff0c8', 2.6);
  return { ...ink.drawing(), x: 0, y: -rim, width, height: height + rim * 2 };
}

/** The shadow of a fighter on the ground, level with the feet. The fight sets its strength. */
const shadow = (): Drawing => new Ink().flat(Path.circle(0, 0.5, 25, 4.8), '#1c1430').drawing();

/** Effects that cover the screen or the ground. */
export const screen: Readonly<Record<string, (frames: number) => Cel[]>> = {
  kobg_effect_mc: (frames) =>
    Array.from({ length: frames }, (_, from) => ({ from, hold: 1, drawing: focus(3 + (from % 3)) })),
  shadow_mc: (frames) => [{ from: 0, hold: frames, drawing: shadow() }],
  bisha_face_mc: (frames) => {
    const opening = [0.06, 0.5, 0.9];
    const streams = [11, 23, 37, 51].map((seed) => band(1, seed));
    return Array.from({ length: Math.ceil(frames / 2) }, (_, i): Cel => {
      const from = i * 2;
      const closing = frames - 1 - from;
      const open = i < 3 ? opening[i] : closing < 4 ? opening[Math.floor(closing / 2)] : 1;
      const drawing = open < 1 ? band(open, 11) : streams[i % 4];
      return { from, hold: Math.min(2, frames - from), drawing, stretchX: 2 };
    });
  },
};
