import { DefHero } from '../content/DefHero';
import { Log } from '../engine/Log';
import { Resources } from '../engine/Resources';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { RecentAssets } from '../foundation/RecentAssets';
import { Ress } from '../foundation/Ress';
import { SubConfig } from '../platform/SubConfig';

/** A fighter that stands and plays its entrance, in a loop. Loads the clip first; returns null if that fails. */
export async function posingHero(id: string): Promise<MivraClip | null> {
  const name = `hero_${id}_sele`;
  try {
    await Resources.loadGroup(`${SubConfig.getFileUrl(name)}${name}.res.json`);
  } catch (error) {
    Log.warn(`The clip "${name}" could not be loaded:`, error);
    return null;
  }
  RecentAssets.addViewed(name);
  const hero = new MivraClip([`${name}0_json`], Ress.getRes(`${name}_json`) as MovieData, 'root', 1, name);
  hero.gotoAndStop(2);
  const body = hero.getChildMovie('mc');
  if (!(body instanceof MivraClip)) return null;
  const [stood, shown] = DefHero.getHeroFrame(`hero_${id}`);
  const play = (label: string) => () => body.gotoAndPlay(label);
  body.addFrameScript(null, [stood, play('开场'), shown, play('站立')]);
  body.gotoAndPlay('站立');
  return hero;
}
