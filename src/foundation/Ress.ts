import { Resources } from '../engine/Resources';
import { Texture } from '../engine/Texture';
import { sheetsOf } from './PictureSet';

/** Finds a resource by its key, first among the single files, then on the shared sheets. */
export class Ress {
  static readonly jsons = [
    ...['RES', 'effect_body', 'ui', 'pve', 'hero_icons1', 'hero_icons2', 'assist_icons'],
    // Sheets of single screens.
    ...['menu', 'settings', 'dialogs', 'guide', 'stall', 'places', 'versus', 'result', 'meeting'],
  ];

  private static readonly sheetKeys = Ress.jsons.map((name) => `${name}_json`);

  static getRes(path: string): unknown {
    const loose = Resources.get(path);
    if (loose) return loose;
    const name = path.slice(0, -4);
    for (const key of Ress.sheetKeys) {
      const texture = Resources.getSheet(key)?.getTexture(name);
      if (texture) return texture;
    }
    return null;
  }

  static getTexture(path: string): Texture | null {
    const found = Ress.getRes(path);
    return found instanceof Texture ? found : null;
  }

  /** Returns the portrait for a super move, which is a single file or on the fighter's own sheets. */
  static getBishaFace(name: string, path: string): Texture | null {
    const loose = Resources.getTexture(`${name}_${path}_png`);
    if (loose) return loose;
    for (const key of sheetsOf(`hero_${name}`)) {
      const texture = Resources.getSheet(key)?.getTexture(path);
      if (texture) return texture;
    }
    return null;
  }
}
