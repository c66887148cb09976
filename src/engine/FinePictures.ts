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
const MOST = 2;

/**
 * On a large screen fighters, friends and sparks are drawn again, from their own drawing code and in as many pixels as it
 * can show. A worker does it beside the fight, picture by picture: nobody waits for one, and where anything is amiss the
 * sheets go on serving.
 */
export class FinePictures {
  /** Who draws; the page says so. */
  static painter: (() => Worker) | null = null;

  private static worker: Worker | null = null;
  private static readonly drawn = new Map<TextureSource, () => void>();

  /** Of these movies, one after the other. */
  static async draw(movies: readonly string[]): Promise<void> {
    FinePictures.drop();
    if (!FinePictures.painter || !FinePictures.isWorthIt()) return;
    const worker = FinePictures.painter();
    FinePictures.worker = worker;
    try {
      for (const movie of new Set(movies)) await FinePictures.drawOne(worker, movie);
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

  /** Phones and small machines keep their sheets: finer pictures take 300 MB, and a core for seconds. */
  private static isWorthIt(): boolean {
    const { hardwareConcurrency, deviceMemory = 8 } = navigator as Navigator & { deviceMemory?: number };
    const isPhone = window.matchMedia('(pointer: coarse)').matches;
    return !isPhone && stage.scaleX > ENOUGH && hardwareConcurrency >= 4 && deviceMemory >= 8;
  }

  private static drawOne(worker: Worker, movie: string): Promise<void> {
    const sheets: SpriteSheet[] = [];
    for (let sheet = Resources.getSheet(`${movie}0_json`); sheet; ) {
      sheets.push(sheet);
      sheet = Resources.getSheet(`${movie}${sheets.length}_json`);
    }
    if (sheets.length === 0) return Promise.resolve();
    const density = Number(sheets[0].data.meta.scale);
    const factor = Math.min(MOST, (stage.scaleX * CLOSEST) / density);
    const frames = Object.assign({}, ...sheets.map(({ data }) => data.frames));
    return new Promise((resolve, reject) => {
      worker.onerror = reject;
      worker.onmessage = ({ data }: MessageEvent<Painted | null>) => {
        // What was on its way when the fight ended comes too late.
        if (!data || worker !== FinePictures.worker) return resolve();
        const sheet = sheets.find((each) => each.getTexture(data.name));
        if (sheet) FinePictures.show(sheet, data, density * factor);
      };
      worker.postMessage({ movie, frames, density, factor, edge: EDGE } satisfies PaintOrder);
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
