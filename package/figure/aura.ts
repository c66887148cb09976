import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';

const MOMENTS = 3;
const HOLD = 3;
/** Light is soft: half its size in pixels is enough. */
const SHARE = 0.5;

/** Power that gathers: streaks of light rise round the body for as long as the world holds its breath. */
export function auraCels(spans: readonly (readonly [from: number, to: number])[], look: Look): Cel[] {
  const cels: Cel[] = [];
  if (spans.length === 0) return cels;
  const drawings = Array.from({ length: MOMENTS }, (_, i) => rising(look, i));
  for (const [from, to] of spans) {
    for (let at = from; at < to; at += HOLD) {
      const drawing = drawings[((at - from) / HOLD) % MOMENTS];
      const hold = Math.min(HOLD, to - at);
      cels.push({ from: at, hold, drawing, layer: 'light', stretchX: 1 / SHARE, stretchY: 1 / SHARE });
    }
  }
  return cels;
}

function rising(look: Look, moment: number): Drawing {
  const ink = new Ink(0);
  const [core, edge] = look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent];
  ink.flat(Path.circle(0, 0, 30, 6), edge, 0.22);
  for (let i = 0; i < 9; i++) {
    const x = -28 + i * 7;
    const up = (((i * 5) % 9) / 9 + moment / MOMENTS) % 1;
    const [low, high] = [-8 - up * 44, -26 - up * 66];
    const streak = (wide: number): Path =>
      Path.blob(
        [
          [x, low],
          [x * 0.94 - wide, low - 9],
          [x * 0.8, high],
          [x * 0.94 + wide, low - 9],
        ],
        0.1,
      );
    ink.flat(streak(2.6), edge, 0.75 * (1 - up * 0.6));
    ink.flat(streak(1.1), core, 0.85 * (1 - up * 0.6));
  }
  return shrunk(ink.drawing(), SHARE);
}
