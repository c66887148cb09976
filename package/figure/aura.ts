import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';
import { type Span, swellAt } from './supers/swell';

const DRAWINGS = 3;
/** Frames for which each drawing is shown. */
const HOLD_FRAMES = 3;
/** Scale of the drawings, which are enlarged afterwards. Soft light needs few pixels. */
const DRAWING_SCALE = 0.5;

/**
 * Light that rises around the body while a super move pauses the fight. Its streaks leap with every wave and end as one
 * beam that goes into the fighter.
 */
export function auraCels(spans: readonly Span[], look: Look): Cel[] {
  if (spans.length === 0) return [];
  const drawings = Array.from({ length: DRAWINGS }, (_, i) => rising(look, i));
  return spans.flatMap(([from, to]) =>
    Array.from({ length: Math.ceil((to - from) / HOLD_FRAMES) }, (_, i): Cel => {
      const at = from + i * HOLD_FRAMES;
      const { wave, share, drawnIn } = swellAt(at, from, to);
      const leap = wave > 0 ? Math.max(0, 1 - share * 4) : 0;
      return {
        from: at,
        hold: Math.min(HOLD_FRAMES, to - at),
        drawing: drawings[i % DRAWINGS],
        layer: 'light',
        stretchX: ((1 + leap * 0.5) * (1 - drawnIn * 0.7)) / DRAWING_SCALE,
        stretchY: (1 + leap * 0.35 + drawnIn * 0.5) / DRAWING_SCALE,
      };
    }),
  );
}

function rising(look: Look, moment: number): Drawing {
  const ink = new Ink(0);
  const [core, edge] = look.glow ?? [mix(look.accent, '#ffffff', 0.86), look.accent];
  ink.flat(Path.circle(0, 0, 30, 6), edge, 0.22);
  for (let i = 0; i < 9; i++) {
    const x = -28 + i * 7;
    const up = (((i * 5) % 9) / 9 + moment / DRAWINGS) % 1;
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
  return shrunk(ink.drawing(), DRAWING_SCALE);
}
