import type { FighterVO } from '../content/FighterVO';
import type { Bitmap } from '../engine/Bitmap';
import { Clock } from '../engine/Clock';
import type { Sound } from '../engine/Sounds';
import type { SpriteSheet } from '../engine/SpriteSheet';
import { UI } from '../foundation/UI';
import { AssetManager } from '../presentation/AssetManager';
import { GameScene } from '../screens/GameScene';
import { BitmapAssetLoader } from './BitmapAssetLoader';
import { BitmapFontLoader } from './BitmapFontLoader';
import type { MapVO } from './MapVO';
import { VondClassLoader } from './VondClassLoader';
import { VondSoundLoader } from './VondSoundLoader';

/**
 * Place of the first face's mask: x from the middle of the screen, y from its top. Further faces lie further out and
 * lower.
 */
const FACE = { x: 318, y: 4 };
/** Milliseconds after which all faces of a round are placed, and the count starts again. */
const PLACING_MS = 1000;

/**
 * The pictures of a fight, and what only the keyboard game needs: bitmap fonts, large faces, previews of the stages.
 */
export class DesktopAssets extends AssetManager {
  /** Number of faces that each side's health bar has been given in this round. */
  static countXPlay1Face = 0;
  static countXPlay2Face = 0;

  readonly _swfLoader = new VondClassLoader();
  readonly _soundLoader = new VondSoundLoader();
  readonly _bitmapLoader = new BitmapAssetLoader();
  private readonly _bitmapFontLoader = new BitmapFontLoader();

  /** The first call makes these the assets of the fights, too. */
  static override get I(): DesktopAssets {
    if (AssetManager.instance instanceof DesktopAssets) return AssetManager.instance;
    const own = new DesktopAssets();
    AssetManager.instance = own;
    return own;
  }

  /**
   * Masks the face, so that any picture fits into its frame. The game for phones doesn't: masks cost too much time
   * there.
   */
  override getFighterFaceBar(fighter: FighterVO, height = 64, isSide2 = false): Bitmap {
    const face = super.getFighterFaceBar(fighter, height);
    const host = GameScene.instance;
    if (!host) return face;
    const earlier = isSide2 ? DesktopAssets.countXPlay2Face++ : DesktopAssets.countXPlay1Face++;
    const way = isSide2 ? 1 : -1;
    const x = UI.WINSIZE_W / 2 + way * (FACE.x + earlier * 13);
    face.mask = UI.addPic(host, 'facebg_png', x, FACE.y + earlier * 15);
    face.mask.scale.set(-way * 0.39, 0.42);
    Clock.setTimeout(DesktopAssets.beginRound, null, PLACING_MS);
    return face;
  }

  private static beginRound(): void {
    DesktopAssets.countXPlay1Face = DesktopAssets.countXPlay2Face = 0;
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

  // These do nothing: everything is loaded before the first fight.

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
