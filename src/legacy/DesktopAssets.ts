import type { FighterVO } from '../content/FighterVO';
import type { Bitmap } from '../engine/Bitmap';
import type { Sound } from '../engine/Sounds';
import type { SpriteSheet } from '../engine/SpriteSheet';
import type { MapVO } from '../fight/MapVO';
import { AssetManager } from '../presentation/AssetManager';
import { BitmapAssetLoader } from './BitmapAssetLoader';
import { BitmapFontLoader } from './BitmapFontLoader';
import { VondClassLoader } from './VondClassLoader';
import { VondSoundLoader } from './VondSoundLoader';

/** The pictures of a fight, and what only the keyboard game asks for: letters, large faces, views of the stages. */
export class DesktopAssets extends AssetManager {
  private static desktop: DesktopAssets | null = null;
  readonly _swfLoader = new VondClassLoader();
  readonly _soundLoader = new VondSoundLoader();
  readonly _bitmapLoader = new BitmapAssetLoader();
  private readonly _bitmapFontLoader = new BitmapFontLoader();

  static override get I(): DesktopAssets {
    DesktopAssets.desktop ??= new DesktopAssets();
    return DesktopAssets.desktop;
  }

  getFont(name: string): SpriteSheet | null {
    return this._bitmapFontLoader.getFont(name);
  }
  loadFonts(back: (() => void) | null = null, process: ((share: number) => void) | null = null): void {
    this._bitmapFontLoader.loadFonts(['assets/font/font1.xml'], back, process);
  }

  getSound(name: string): Sound | null {
    return this._soundLoader.getSound(name);
  }

  getFighterFaceBig(fighter: FighterVO, size = { x: 245, y: 62 }): Bitmap | null {
    return sized(this._bitmapLoader.getBitmap(fighter.faceBigUrl ?? ''), size);
  }
  getMapPic(map: MapVO, size = { x: 450, y: 240 }): Bitmap | null {
    return sized(this._bitmapLoader.getBitmap(map.picUrl), size);
  }

  // All this is there before the first fight.

  initAssets(): void {}
  loadBasic(): void {}
  loadGraphics(): void {}
  loadBitmaps(): void {}
  getFighterFaceUrls(): void {}
  getMapPicUrls(): void {}
}

function sized(picture: Bitmap | null, { x, y }: { x: number; y: number }): Bitmap | null {
  if (picture && picture.width > 0) picture.scale.set(x / picture.width, y / picture.height);
  return picture;
}
