import type { Texture as PixiTexture } from './pixi';
import type { Sound } from './Sounds';

/** Where resources come from: the network on the page, the disk in Node. */
export interface ResourceFiles {
  json(url: string): Promise<unknown>;
  /** Nothing where no pictures are drawn. One that can wait takes no room in the graphics memory until it is drawn. */
  picture(url: string, density: number, canWait?: boolean): Promise<PixiTexture | null>;
  sound(url: string, seconds?: number): Promise<Sound>;
  /** Texts may use the family from then on. */
  font(url: string, family: string): Promise<void>;
}
