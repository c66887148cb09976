import { BrowserFiles } from './BrowserFiles';
import { Log } from './Log';
import type { TextureSource } from './pixi';
import { Resources } from './Resources';
import { EDGE, type SheetData, type SpriteSheet } from './SpriteSheet';
import { stage } from './Stage';

/** Pictures of a movie to be drawn again, `factor` times as fine each way. */
export interface PaintOrder {
  readonly movie: string;
  readonly frames: SheetData['frames'];
  readonly density: number;
  readonly factor: number;
  /** How much more than the sheet holds is drawn round each, in its pixels. */
  readonly edge: number;
  /** So many bytes may they take together; what comes later keeps its sheet. */
  readonly room: number;
}

/** One of them, as soon as it is ready; after the last comes nothing. */
export interface Painted {
  readonly name: string;
  readonly pixels: ImageBitmap;
}

/** Up to this many pixels of the screen to each one of the stage, sheets hold enough. */
const ENOUGH = 1.4;
/** How much closer than that the camera comes. */
const CLOSEST = 2.5;

/** So many times as fine at most, and so many bytes for each movie. */
interface Means {
  readonly most: number;
  readonly room: number;
}
const LARGE_SCREEN: Means = { most: 2, room: Number.POSITIVE_INFINITY };
const PHONE: Means = { most: 1.5, room: 48 * 2 ** 20 };

/**
 * On a large screen fighters, friends and sparks are drawn again, from their own drawing code and in as many pixels as it
 * can show; on a good phone the two fighters are, not quite as fine. A worker does it beside the fight, picture by picture:
 * nobody waits for one, and where anything is amiss the sheets go on serving.
 */
export class FinePictures {
  /** Who draws; the page says so. */
  static painter: (() => Worker) | null = null;

  private static worker: Worker | null = null;
  private static readonly drawn = new Map<TextureSource, () => void>();

  /** Of these movies, one after the other. A phone has no room for more than the fighters. */
  static async draw(fighters: readonly string[], others: readonly string[] = []): Promise<void> {
    FinePictures.drop();
    const { painter } = FinePictures;
    const means = painter && FinePictures.means();
    if (!painter || !means) return;
    const worker = painter();
    FinePictures.worker = worker;
    try {
      const movies = new Set(means === PHONE ? fighters : [...fighters, ...others]);
      for (const movie of movies) await FinePictures.drawOne(worker, movie, means);
    } catch (error) {
      Log.warn('pictures stay as they are', error);
    }
    worker.terminate();
  }

  /** Leaves the graphics memory to others. */
  static drop(): void {
    FinePictures.worker?.terminate();
    FinePictures.worker = null;
    for (const [source, forget] of FinePictures.drawn) {
      forget();
      source.unload();
    }
    FinePictures.drawn.clear();
  }

  /** Small machines keep their sheets: finer pictures take 300 MB on a large screen, and a core for seconds. */
  private static means(): Means | null {
    const isPhone = window.matchMedia('(pointer: coarse)').matches;
    // A phone that doesn't tell how much memory it has may have little.
    const told = navigator as Navigator & { deviceMemory?: number };
    const { hardwareConcurrency, deviceMemory = isPhone ? 0 : 8 } = told;
    if (stage.scaleX <= ENOUGH || hardwareConcurrency < 4 || deviceMemory < 8) return null;
    return isPhone ? PHONE : LARGE_SCREEN;
  }

  private static drawOne(worker: Worker, movie: string, { most, room }: Means): Promise<void> {
    const sheets: SpriteSheet[] = [];
    for (let sheet = Resources.getSheet(`${movie}0_json`); sheet; ) {
      sheets.push(sheet);
      sheet = Resources.getSheet(`${movie}${sheets.length}_json`);
    }
    if (sheets.length === 0) return Promise.resolve();
    const density = Number(sheets[0].data.meta.scale);
    const factor = Math.min(most, (stage.scaleX * CLOSEST) / density);
    const frames = Object.assign({}, ...sheets.map(({ data }) => data.frames));
    return new Promise((resolve, reject) => {
      worker.onerror = reject;
      worker.onmessage = ({ data }: MessageEvent<Painted | null>) => {
        // What was on its way when the fight ended comes too late.
        if (!data || worker !== FinePictures.worker) return resolve();
        const sheet = sheets.find((each) => each.getTexture(data.name));
        if (sheet) FinePictures.show(sheet, data, density * factor);
      };
      worker.postMessage({ movie, frames, density, factor, edge: EDGE, room } satisfies PaintOrder);
    });
  }

  private static show(sheet: SpriteSheet, { name, pixels }: Painted, density: number): void {
    // It is kept nowhere but in the graphics memory.
    const { source } = BrowserFiles.upload(pixels, density, new OffscreenCanvas(1, 1));
    source.autoGarbageCollect = false;
    sheet.refine(name, source);
    FinePictures.drawn.set(source, () => sheet.refine(name, null));
  }
}
