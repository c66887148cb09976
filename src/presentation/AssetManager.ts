import type { FighterVO } from '../content/FighterVO';
import { Bitmap } from '../engine/Bitmap';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { PictureSet } from '../foundation/PictureSet';
import { Ress } from '../foundation/Ress';

const EFFECT_SHEETS = [0, 1, 2, 3, 4, 5, 6].map((i) => `effect${i}_json`);

/** Creates the effect clips and face bitmaps of a fight. */
export class AssetManager {
  protected static instance: AssetManager | null = null;
  private readonly effectPictures = new PictureSet(EFFECT_SHEETS);

  static get I(): AssetManager {
    AssetManager.instance ??= new AssetManager();
    return AssetManager.instance;
  }

  /** Returns a new clip of the effect movie. The caller owns it. */
  getEffect(symbol: string): MivraClip {
    return new MivraClip(this.effectPictures, this.effects, symbol);
  }

  /** Returns the part of an effect that is drawn behind the fighters, or null if it has none. */
  getEffectBehind(symbol: string): MivraClip | null {
    const behind = `${symbol}_behind`;
    return behind in this.effects.mcObjs ? this.getEffect(behind) : null;
  }

  private get effects(): MovieData {
    return Ress.getRes('effect_json') as MovieData;
  }

  /** Returns the wide portrait beside a health bar. Its texture already has the shape of the frame. */
  getFighterFaceBar(fighter: FighterVO, height = 64, _isSide2 = false): Bitmap {
    const face = new Bitmap(Ress.getTexture(`${fighter.id}_m_png`));
    if (face.height > 0) face.scaleY = height / face.height;
    return face;
  }

  getFighterFace(fighter: FighterVO, width = 50, height = 50): Bitmap {
    const path = fighter.faceUrl ?? '';
    const file = path.slice(path.lastIndexOf('/') + 1);
    const face = new Bitmap(Ress.getTexture(file.replace('.', '_')));
    if (face.width > 0) face.scale.set(width / face.width, height / face.height);
    return face;
  }
}
