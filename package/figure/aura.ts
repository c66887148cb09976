import { type Drawing, shrunk } from '../art/Drawing';
import { Ink, mix, Path } from '../art/Ink';
import type { Cel } from './contract';
import type { Look } from './Look';
import { type Span, swellAt } from './supers/swell';

const MOMENTS = 3;
const HOLD = 3;
/** Drawn at this scale and stretched afterwards: light is soft enough for that. */
const SHARE = 0.5;

/**
 * Light that rises around the body while a super move pauses the fight. Its streaks leap with every wave and end as one
 * beam that goes into the fighter.
 */
export function auraCels(spans: readonly Span[], look: Look): Cel[] {
  if (spans.length === 0) return [];
  const drawings = Array.from({ length: MOMENTS }, (_, i) => rising(look, i));
  return spans.flatMap(([from, to]) =>
    Array.from({ length: Math.ceil((to - from) / HOLD) }, (_, i): Cel => {
      const at = from + i * HOLD;
      const { wave, share, drawnIn } = swellAt(at, from, to);
      const leap = wave > 0 ? Math.max(0, 1 - share * 4) : 0;
      return {
        from: at,
        hold: Math.min(HOLD, to - at),
        drawing: drawings[i % MOMENTS],
        layer: 'light',
        stretchX: ((1 + leap * 0.5) * (1 - drawnIn * 0.7)) / SHARE,
        stretchY: (1 + leap * 0.35 + drawnIn * 0.5) / SHARE,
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
