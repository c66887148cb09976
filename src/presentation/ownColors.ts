import type { Display } from '../engine/Display';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';

/** Returns the effect colours of the fighter in this clip or, for a projectile, of the fighter who created it. */
export function ownColors(display: Display | null): readonly string[] {
  if (!(display instanceof MivraClip)) return [];
  const movie = Ress.getRes(`${display._name}_json`) as MovieData | null;
  return movie?.mcObjs.root?.colors ?? [];
}
