import type { FrameLabel } from '../../../src/foundation/MovieData';
import type { Cel } from '../../figure/contract';
import type { MovieSource } from '../../maker/sources';
import { type Placed, stack, symbol } from '../layers';
import { PictureBook } from '../pictures';

/** What a module of this folder exports as `movie`. The game loads it, and its only symbol, by module name. */
export interface ScreenMovie {
  readonly frames: number;
  readonly labels: Readonly<Record<string, FrameLabel>>;
  readonly cels: readonly Cel[];
  readonly density: number;
}

/** Returns the place, size and strength of a drawing at a share of its movement. */
type Motion = (share: number) => Partial<Omit<Cel, 'from' | 'hold' | 'drawing'>>;

/** Returns one cel for each frame of a movement. `to` is the first frame without the drawing. */
export function moving(drawing: Cel['drawing'], from: number, to: number, motion: Motion): Cel[] {
  const last = Math.max(1, to - from - 1);
  return Array.from({ length: to - from }, (_, i) => ({
    from: from + i,
    hold: 1,
    drawing,
    ...motion(i / last),
  }));
}

/** Cels that come later in the list lie above earlier ones. */
export function screenMovie(name: string, { frames, labels, cels, density }: ScreenMovie): MovieSource {
  const book = new PictureBook();
  const placed = cels.map((cel): Placed => {
    return { from: cel.from, to: cel.from + cel.hold, key: book.keyframe(cel) };
  });
  const symbols = { [name]: symbol(frames, stack(placed), { frameLabels: { ...labels } }) };
  return { name, symbols, pictures: book.pictures, density, sheets: 1, soft: true };
}
