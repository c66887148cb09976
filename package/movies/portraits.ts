import type { Drawing } from '../art/Drawing';
import { type Figure, PORTRAITS, type Portrait } from '../figure/contract';

/** A portrait has exactly the size for which it is made, however far its drawing goes. */
export function portraitOf(figure: Figure, kind: Portrait, face?: number): Drawing {
  return { svg: figure.portrait(kind, face).svg, x: 0, y: 0, ...PORTRAITS[kind] };
}
