import type { FighterVO } from '../content/FighterVO';
import { Bitmap } from '../engine/Bitmap';
import { MivraClip } from '../foundation/MivraClip';
import type { MovieData } from '../foundation/MovieData';
import { PictureSet } from '../foundation/PictureSet';
import { Ress } from '../foundation/Ress';

const EFFECT_SHEETS = [0, 1, 2, 3, 4, 5, 6].map((i) => `effect${i}_json`);

/** Pictures and clips that fights ask for by name. */
export class AssetManager {
  protected static instance: AssetManager | null = null;
  private readonly effectPictures = new PictureSet(EFFECT_SHEETS);

  static get I(): AssetManager {
    AssetManager.instance ??= new AssetManager();
    return AssetManager.instance;
  }

  /** A new clip of the effect movie; it belongs to who asks. */
  getEffect(symbol: string): MivraClip {
    return new MivraClip(this.effectPictures, this.effects, symbol);
  }

  /** The part of an effect that lies behind the fighters, if it has one. */
  getEffectBehind(symbol: string): MivraClip | null {
    const behind = `${symbol}_behind`;
    return behind in this.effects.mcObjs ? this.getEffect(behind) : null;
  }

  private get effects(): MovieData {
    return Ress.getRes('effect_json') as MovieData;
  }

  /** The wide face beside a side's health bar, cut to the shape of its frame. */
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
