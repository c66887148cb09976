import { DEFAULT_LABELS, FighterLabel } from '../fighter/FighterLabel';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { Ress } from '../foundation/Ress';
import { UI } from '../foundation/UI';

/** The clip of a standing fighter, for screens outside a fight; null if its movie isn't loaded. */
export function standingHero(id: string): MivraClip | null {
  const movie = Ress.getRes(`hero_${id}_json`) as MovieData | null;
  if (!movie) return null;
  const hero = new MivraClip(UI.getHeroMovieJson(`hero_${id}`), movie, 'root');
  hero.gotoAndStop(2);
  bodyOf(hero)?.gotoAndPlay(FighterLabel.STAND);
  return hero;
}

/** Plays one attack, then lets the fighter stand again. */
export function showOff(hero: MivraClip): void {
  const body = bodyOf(hero);
  const attack = body?.getLabels()?.[DEFAULT_LABELS.attack];
  if (!body || !attack?.end) return;
  body.addFrameScript(null, [attack.end - 1, () => body.gotoAndPlay(FighterLabel.STAND)]);
  body.gotoAndPlay(DEFAULT_LABELS.attack);
}

/** The child clip with the fighter's moves. */
export function bodyOf(hero: MivraClip): MivraClip | null {
  const body = hero.getChildMovie('mc') ?? hero.getChildMovie('mc4');
  return body instanceof MivraClip ? body : null;
}
