import type { Display } from '../engine/Display';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';

/** The colours that a movie brings for the fight: those of whoever plays in it, or has let the clip go. */
export function ownColors(display: Display | null): readonly string[] {
  if (!(display instanceof MivraClip)) return [];
  const movie = Ress.getRes(`${display._name}_json`) as MovieData | null;
  return movie?.mcObjs.root?.colors ?? [];
}
