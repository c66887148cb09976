import { BrowserFiles } from './BrowserFiles';
import { Log } from './Log';
import type { TextureSource } from './pixi';
import { Resources } from './Resources';
import { EDGE, type SheetData, type SpriteSheet } from './SpriteSheet';
import { stage } from './Stage';

/** Tells the worker to draw a movie's textures again, at `factor` times the resolution. */
export interface PaintOrder {
  readonly movie: string;
  readonly frames: SheetData['frames'];
  readonly density: number;
  readonly factor: number;
  /** Width of the border drawn around each texture, in pixels of the sheet. */
  readonly edge: number;
  /** Limit in bytes for all textures of the movie. Those beyond it are not drawn again. */
  readonly room: number;
}

/** One finished texture. After the last one the worker sends null. */
export interface Painted {
  readonly name: string;
  readonly pixels: ImageBitmap;
}

/** Up to this many screen pixels per stage pixel, the sheets are sharp enough. */
const MAX_SHEET_SCALE = 1.4;
/** The largest zoom of the camera. */
const MAX_ZOOM = 2.5;

/** The highest `factor`, and the limit in bytes for each movie. */
interface TextureLimits {
  readonly most: number;
  readonly room: number;
}
const LARGE_SCREEN: TextureLimits = { most: 2, room: Number.POSITIVE_INFINITY };
const PHONE: TextureLimits = { most: 1.5, room: 48 * 2 ** 20 };

/**
 * Replaces textures of the current fight by sharper ones, drawn with the code that made the sheets. Large screens get
 * the fighters, assists and effects at the screen's resolution, good phones only the two fighters at a lower one. A
 * worker draws them one by one during the fight. The sheets are shown until then, and also if it fails.
 */
export class SharpTextures {
  /** Creates the worker; set by the page. Without it the sheets are kept. */
  static painter: (() => Worker) | null = null;

  private static worker: Worker | null = null;
  private static readonly drawn = new Map<TextureSource, () => void>();

  /**
   * Draws the textures of these movies again, one movie after the other. Phones leave out `others`, which need too much
   * memory.
   */
  static async draw(fighters: readonly string[], others: readonly string[] = []): Promise<void> {
    SharpTextures.drop();
    const { painter } = SharpTextures;
    const means = painter && SharpTextures.means();
    if (!painter || !means) return;
    const worker = painter();
    SharpTextures.worker = worker;
    try {
      const movies = new Set(means === PHONE ? fighters : [...fighters, ...others]);
      for (const movie of movies) await SharpTextures.drawOne(worker, movie, means);
    } catch (error) {
      Log.warn('The textures were not sharpened:', error);
    }
    worker.terminate();
  }

  /** Frees the sharper textures and shows the sheets again. */
  static drop(): void {
    SharpTextures.worker?.terminate();
    SharpTextures.worker = null;
    for (const [source, forget] of SharpTextures.drawn) {
      forget();
      source.unload();
    }
    SharpTextures.drawn.clear();
  }

  /**
   * Returns the limits for this device, or null if it keeps the sheets. Sharper textures take 300 MB on a large screen,
   * and one processor core for seconds.
   */
  private static means(): TextureLimits | null {
    const isPhone = window.matchMedia('(pointer: coarse)').matches;
    // A phone that doesn't report its memory may have little.
    const told = navigator as Navigator & { deviceMemory?: number };
    const { hardwareConcurrency, deviceMemory = isPhone ? 0 : 8 } = told;
    if (stage.scaleX <= MAX_SHEET_SCALE || hardwareConcurrency < 4 || deviceMemory < 8) return null;
    return isPhone ? PHONE : LARGE_SCREEN;
  }

  private static drawOne(worker: Worker, movie: string, { most, room }: TextureLimits): Promise<void> {
    const sheets: SpriteSheet[] = [];
    for (let sheet = Resources.getSheet(`${movie}0_json`); sheet; ) {
      sheets.push(sheet);
      sheet = Resources.getSheet(`${movie}${sheets.length}_json`);
    }
    if (sheets.length === 0) return Promise.resolve();
    const density = Number(sheets[0].data.meta.scale);
    const factor = Math.min(most, (stage.scaleX * MAX_ZOOM) / density);
    const frames = Object.assign({}, ...sheets.map(({ data }) => data.frames));
    return new Promise((resolve, reject) => {
      worker.onerror = reject;
      worker.onmessage = ({ data }: MessageEvent<Painted | null>) => {
        // Textures that arrive after the fight has ended are ignored.
        if (!data || worker !== SharpTextures.worker) return resolve();
        const sheet = sheets.find((each) => each.getTexture(data.name));
        if (sheet) SharpTextures.show(sheet, data, density * factor);
      };
      worker.postMessage({ movie, frames, density, factor, edge: EDGE, room } satisfies PaintOrder);
    });
  }

  private static show(sheet: SpriteSheet, { name, pixels }: Painted, density: number): void {
    // The pixels are kept only in the graphics memory: the canvas is a placeholder.
    const { source } = BrowserFiles.upload(pixels, density, new OffscreenCanvas(1, 1));
    source.autoGarbageCollect = false;
    sheet.refine(name, source);
    SharpTextures.drawn.set(source, () => sheet.refine(name, null));
  }
}
