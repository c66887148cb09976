import type { Drawing } from '../art/Drawing';
import { type Figure, PORTRAITS, type Portrait } from '../figure/contract';
import { faceShape } from '../pictures/frames';

/** A portrait has exactly the size for which it is made, however far its drawing goes. */
export function portraitOf(figure: Figure, kind: Portrait, face?: number): Drawing {
  const { svg } = figure.portrait(kind, face);
  return { svg: kind === 'hud' ? framed(svg) : svg, x: 0, y: 0, ...PORTRAITS[kind] };
}

/** Nothing of a face may look out beside its frame. */
const framed = (svg: string): string =>
  `<clipPath id="frame"><path d="${faceShape}"/></clipPath><g clip-path="url(#frame)">${svg}</g>`;
