import type { FrameLabel } from '../../../src/foundation/MovieData';
import type { Cel } from '../../figure/contract';
import type { MovieSource } from '../../maker/sources';
import { type Placed, stack, symbol } from '../layers';
import { PictureBook } from '../pictures';

/** What a module beside this one exports as `movie`: the game asks for it, and for its one symbol, by the module's name. */
export interface ScreenMovie {
  readonly frames: number;
  readonly labels: Readonly<Record<string, FrameLabel>>;
  readonly cels: readonly Cel[];
  readonly density: number;
}

/** Where and how a drawing is, at a share of the time for which it moves. */
type Motion = (share: number) => Partial<Omit<Cel, 'from' | 'hold' | 'drawing'>>;

/** A drawing that changes its place, size or strength with every frame from one up to, not including, another. */
export function moving(drawing: Cel['drawing'], from: number, to: number, motion: Motion): Cel[] {
  const last = Math.max(1, to - from - 1);
  return Array.from({ length: to - from }, (_, i) => ({
    from: from + i,
    hold: 1,
    drawing,
    ...motion(i / last),
  }));
}

/** What is told later lies above what is told before. */
export function screenMovie(name: string, { frames, labels, cels, density }: ScreenMovie): MovieSource {
  const book = new PictureBook();
  const placed = cels.map((cel): Placed => {
    return { from: cel.from, to: cel.from + cel.hold, key: book.keyframe(cel) };
  });
  const symbols = { [name]: symbol(frames, stack(placed), { frameLabels: { ...labels } }) };
  return { name, symbols, pictures: book.pictures, density, sheets: 1, soft: true };
}
