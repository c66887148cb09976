import { Dice } from '../../art/Dice';
import { type Drawing, shrunk } from '../../art/Drawing';
import { polar, TURN } from '../../art/forms';
import { Ink } from '../../art/Ink';
import type { Look } from '../Look';
import { fallApart } from './decay';
import type { Field } from './Field';
import { FORMS, type FormName } from './forms';
import { coil } from './limbs';
import { paint, pieceOf } from './matter';
import { sky } from './sky';

/** Scale at which forms are drawn: what is huge and moves fast needs few pixels. */
export const SHARE = 0.6;
/** A form that is stretched farther than `COARSE` would show its pixels: it is drawn at `FINE_SHARE`. */
export const [COARSE, FINE_SHARE] = [2.3, 0.8];
export const SKY_SHARE = 0.6;

/** Forms are drawn in two sizes and stretched over their hit boxes. */
export const USUAL = { width: 200, height: 140 };
/** The size for a 超必杀: its head must not be hidden by the health bars. */
export const LARGEST = { width: 310, height: 142 };

const known = new WeakMap<Look, Map<string, Drawing>>();

function once(look: Look, name: string, share: number, draw: (ink: Ink) => void): Drawing {
  const drawings = known.get(look) ?? new Map<string, Drawing>();
  known.set(look, drawings);
  let drawing = drawings.get(name);
  if (!drawing) {
    const ink = new Ink(1.6, [3, -2.6]);
    draw(ink);
    drawing = shrunk(ink.drawing(), share);
    drawings.set(name, drawing);
  }
  return drawing;
}

export interface Moment extends Pick<Field, 'step' | 'grown' | 'peak' | 'fade'> {
  readonly form: FormName;
  readonly isLarge: boolean;
}

export function moment(
  { form, isLarge, step, grown, peak, fade }: Moment,
  look: Look,
  share = SHARE,
): Drawing {
  return once(look, [form, isLarge, step, grown, peak, fade, share].join(), share, (ink) => {
    const scene = FORMS[form]({ ...(isLarge ? LARGEST : USUAL), step, grown, peak, fade, look });
    if (fade > 0) {
      fallApart(ink, look, scene, fade);
      return;
    }
    scene.under?.(ink);
    paint(ink, look, scene.limbs, step);
    scene.face?.(ink);
    scene.over?.(ink);
  });
}

/** Pieces that fly past in front of the fighters, so that these stand in the middle of them. */
export const flying = (look: Look, step: number, share = SHARE): Drawing =>
  once(look, `flying${step} ${share}`, share, (ink) => {
    const dice = new Dice(77);
    const piece = pieceOf(look);
    for (let i = 0; i < 10; i++) {
      const far = (dice.between(0, 1) + step / 3) % 1;
      const x = (far - 0.5) * USUAL.width;
      const y = -8 - dice.between(0, 0.8) * USUAL.height + Math.sin(far * 6 + i) * 8;
      piece(ink, x, y, dice.between(7, 13), Math.sin(far * 6 + i) * 0.8, i);
    }
  });

/** Rings of the element round the fighter, with loose pieces, while power gathers. */
export const gathering = (look: Look, step: number): Drawing =>
  once(look, `gather${step}`, SHARE, (ink) => gather(ink, look, step));

export const skyOf = (look: Look, isOpen: boolean): Drawing =>
  once(look, `sky${isOpen}`, SKY_SHARE, (ink) => sky(ink, look, isOpen));

function gather(ink: Ink, look: Look, step: number): void {
  const piece = pieceOf(look);
  const dice = new Dice(41);
  const streams = [0, 1, 2].flatMap((i) => {
    const start = i * 2.2 + step * 0.7;
    const ring = { y: -8 - i * 26, r: 46 - i * 9, fat: 6.4 - i, tilt: i % 2 ? 0.22 : -0.18 };
    return [
      coil({ ...ring, start: Math.PI + (start % 1.4), end: Math.PI * 1.9, far: true }),
      coil({ ...ring, start: start % 1.2, end: (start % 1.2) + 2.1 }),
    ];
  });
  paint(ink, look, streams, step);
  for (let i = 0; i < 9; i++) {
    const turn = (i / 9) * TURN + step * 0.42;
    const [x, y] = polar(dice.between(34, 64), turn, 0, -42);
    piece(ink, x, Math.min(-3, y), dice.between(9, 15), turn + 2, i);
  }
}
