import { clamp } from '../../../src/engine/clamp';
import { Dice } from '../../art/Dice';
import { polar } from '../../art/forms';
import { Ink, type Pt } from '../../art/Ink';
import type { Look } from '../Look';
import type { Scene } from './Field';
import { alongSpine, girth, type Limb, lengthOf } from './limbs';
import { paint, pieceOf } from './matter';

/** Maximum number of loose bits. More would not be noticed. */
const MAX_BITS = 30;
/** From this `fade` on only loose bits are left. */
const GONE = 0.8;

/** Draws a form that falls apart: it thins, sinks and drifts off in pieces. */
export function fallApart(ink: Ink, look: Look, { limbs, under, over, shuts }: Scene, fade: number): void {
  const solid = (draw?: (ink: Ink) => void) => {
    if (!draw) return;
    if (shuts) draw(ink);
    else breakUp(ink, draw, fade);
  };
  solid(under);
  const dice = new Dice(23);
  const piece = pieceOf(look);
  const rest: Limb[] = [];
  const bits: [x: number, y: number, size: number, turn: number][] = [];
  for (const limb of limbs) {
    const count = limb.single ? 1 : Math.max(2, Math.round(lengthOf(limb) / (girth(limb) * 2 + 6)));
    for (let i = 0; i < count; i++) {
      const luck = dice.between(0, 1);
      const shares = [i, i + 0.5, i + 1].map((part) => part / count);
      const { at, turn } = alongSpine(limb, shares[1]);
      const side = Math.sign(at[0] || 1);
      const drift: Pt = [fade * (16 + luck * 24) * side, fade * fade * (30 + luck * 70)];
      const size = dice.between(9, 16) * (1.15 - fade * 0.5);
      if (bits.length < MAX_BITS)
        bits.push([at[0] + drift[0] * 1.3, above(at[1] + drift[1]), size, turn + fade * 3 * (luck - 0.5)]);
      if (luck < fade * 1.1) continue;
      rest.push(
        limb.single
          ? leaning(limb, fade, fade * (0.5 + luck * 0.5) * side, drift[1])
          : crumb(limb, fade, shares, drift),
      );
    }
  }
  if (fade < GONE) paint(ink, look, rest, Math.round(fade * 10));
  for (const [i, [x, y, size, turn]] of bits.entries()) piece(ink, x, y, size, turn, i);
  solid(over);
}

/** Keeps a height above the ground. */
const above = (y: number): number => Math.min(-3, y);

/** A single blade leans over and sinks. */
function leaning(limb: Limb, fade: number, lean: number, sunk: number): Limb {
  const thin = 1 - fade * 0.55;
  const [[fx, fy]] = limb.spine;
  const spine = limb.spine.map(([px, py]): Pt => {
    const [far, turn] = [Math.hypot(px - fx, py - fy) * thin, Math.atan2(py - fy, px - fx) + lean];
    const [x, y] = polar(far, turn, fx, fy + sunk * 0.3);
    return [x, above(y)];
  });
  return { ...limb, spine, widths: limb.widths.map((width) => width * thin) };
}

/** What is left of a part of a limb. `shares` are its start, middle and end. */
function crumb(limb: Limb, fade: number, shares: readonly number[], [dx, dy]: Pt): Limb {
  const places = shares.map((share) => alongSpine(limb, share));
  const fat = places[1].wide * (1 - fade) ** 0.8;
  return {
    far: limb.far,
    spine: places.map(({ at: [x, y] }): Pt => [x + dx * 0.5, above(y + dy * 0.4)]),
    widths: [fat * 0.5, fat, fat * 0.4],
  };
}

/** Cuts a solid thing into slices, each of which tumbles to its side. */
function breakUp(ink: Ink, draw: (ink: Ink) => void, fade: number): void {
  const whole = new Ink(ink.lineWidth, ink.light);
  draw(whole);
  const { svg, x, y, width, height } = whole.drawing();
  if (!svg || fade > GONE) return;
  const slices = clamp(Math.round((height / width) * 3), 2, 5);
  const tall = height / slices;
  // The slices are put into another drawing, so their ids must differ from its ids.
  const own = svg.replace(/(id="|url\(#)c/g, '$1w');
  for (let i = slices - 1; i >= 0; i--) {
    const side = i % 2 ? 1 : -1;
    const [mx, my] = [x + width / 2, y + (i + 0.5) * tall];
    const [dx, dy] = [side * fade * (26 + (slices - i) * 20), fade * fade * Math.max(0, -my - tall / 2)];
    const turn = side * fade * (18 + (slices - i) * 12);
    ink.raw(
      `<clipPath id="slice${i}"><path d="M${x} ${y + i * tall}h${width}v${tall}h${-width}Z"/></clipPath>` +
        `<g transform="translate(${dx.toFixed(1)} ${dy.toFixed(1)}) rotate(${turn.toFixed(1)} ${mx} ${my})"><g clip-path="url(#slice${i})">${own}</g></g>`,
      [-1, 1].map(
        (end): Pt => [
          mx + dx + (end * (width + tall)) / 2,
          my + dy + (end * (tall + width * Math.abs(fade))) / 2,
        ],
      ),
    );
  }
}
