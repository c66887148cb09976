import type { Drawing } from '../art/Drawing';
import { Ink } from '../art/Ink';
import type { Cel } from '../figure/contract';

/** Paints one frame of an effect. `t` runs from 0 to 1 over the whole effect. */
export type Paint = (ink: Ink, frame: number, t: number) => void;

/** Draws an effect: a new picture on each of the first `fast` frames, then on every second one. */
export function flipbook(frames: number, paint: Paint, fast = 5): Cel[] {
  const cels: Cel[] = [];
  for (let from = 0; from < frames; ) {
    const hold = Math.min(from < fast ? 1 : 2, frames - from);
    const ink = new Ink();
    paint(ink, from, from / frames);
    const drawing = ink.drawing();
    if (drawing.svg) cels.push({ from, hold, ...enlarged(drawing) });
    from += hold;
  }
  return cels;
}

/** Longest side of a stored drawing, in pixels. */
const MAX_SIDE = 170;

/** Draws a large picture smaller and stretches it again, since all effects share a few sheets. */
function enlarged(drawing: Drawing): Pick<Cel, 'drawing' | 'stretchX' | 'stretchY'> {
  const scale = Math.min(1, MAX_SIDE / Math.max(drawing.width, drawing.height));
  if (scale === 1) return { drawing };
  const x = Math.floor(drawing.x * scale);
  const y = Math.floor(drawing.y * scale);
  const small = {
    svg: `<g transform="scale(${scale})">${drawing.svg}</g>`,
    x,
    y,
    width: Math.ceil((drawing.x + drawing.width) * scale) - x,
    height: Math.ceil((drawing.y + drawing.height) * scale) - y,
  };
  return { drawing: small, stretchX: 1 / scale, stretchY: 1 / scale };
}

export const together =
  (...paints: readonly Paint[]): Paint =>
  (ink, frame, t) => {
    for (const paint of paints) paint(ink, frame, t);
  };

/** Starts an effect later: its frame 0 comes on frame `by`. */
export const later =
  (by: number, paint: Paint): Paint =>
  (ink, frame, t) => {
    if (frame >= by) paint(ink, frame - by, t);
  };

/** Enlarges an effect. One that is as large as the body then stays visible around it. */
export const larger =
  (by: number, paint: Paint): Paint =>
  (ink, frame, t) => {
    const whole = new Ink();
    paint(whole, frame, t);
    const { svg, x, y, width, height } = whole.drawing();
    if (!svg) return;
    ink.raw(`<g transform="scale(${by})">${svg}</g>`, [
      [x * by, y * by],
      [(x + width) * by, (y + height) * by],
    ]);
  };
