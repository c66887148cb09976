import type { Texture as PixiTexture } from './pixi';
import type { Sound } from './Sounds';

/** Loads resource files: from the network in the browser, from the disk in Node. */
export interface ResourceFiles {
  json(url: string): Promise<unknown>;
  /** Returns null where nothing is drawn. An image that `canWait` is uploaded only when it is first drawn. */
  picture(url: string, density: number, canWait?: boolean): Promise<PixiTexture | null>;
  sound(url: string, seconds?: number): Promise<Sound>;
  /** Makes the font available to texts as `family`. */
  font(url: string, family: string): Promise<void>;
}
