import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';

/** A fighter who only stands there, out of any fight; nobody as long as his movie is not loaded. */
export function standingHero(id: string): MivraClip | null {
  const movie = Ress.getRes(`hero_${id}_json`) as MovieData | null;
  if (!movie) return null;
  const hero = new MivraClip(UI.getHeroMovieJson(`hero_${id}`), movie, 'root');
  hero.gotoAndStop(2);
  const body = hero.getChildMovie('mc') ?? hero.getChildMovie('mc4');
  if (body instanceof MivraClip) body.gotoAndPlay('站立');
  return hero;
}
