import { Resources } from '../engine/Resources';
import type { Texture } from '../engine/Texture';
import { MAX_SHEETS } from './MovieData';

/** The textures of one movie. Their names, such as "i_1", are unique only within the movie. */
export class PictureSet {
  private readonly found = new Map<string, Texture | null>();

  constructor(readonly sheetKeys: readonly string[]) {}

  get(name: string): Texture | null {
    let texture = this.found.get(name);
    if (texture === undefined) {
      texture = null;
      for (const key of this.sheetKeys) {
        texture = Resources.getSheet(key)?.getTexture(name) ?? null;
        if (texture) break;
      }
      this.found.set(name, texture);
    }
    return texture;
  }
}

/** Returns the keys of a movie's sheets, which are numbered from 0 without a gap. */
export function sheetsOf(movie: string): string[] {
  const keys = Array.from({ length: MAX_SHEETS }, (_, i) => `${movie}${i}_json`);
  // "hero_zivex1_json" may be the description of another movie instead of a sheet.
  const end = keys.findIndex((key) => !Resources.getSheet(key));
  return end < 0 ? keys : keys.slice(0, end);
}
