import type { SheetData } from '../../src/engine/SpriteSheet';
import type { Drawing } from '../art/Drawing';
import { hashOf } from './fingerprint';
import type { Softness } from './sources';

export type Frame = SheetData['frames'][string];

/** Where each drawing was placed the last time, by content hash. `sheet` counts from 0. */
export type Places = Readonly<Record<string, { readonly sheet: number; readonly frame: Frame }>>;

export interface Sheets {
  /** Frames of each sheet, by picture name. */
  readonly frames: readonly Record<string, Frame>[];
  readonly files: readonly Buffer[];
  readonly places: Places;
}

export interface SheetJob {
  readonly pictures: ReadonlyMap<string, Drawing>;
  readonly density: number;
  readonly mostSheets: number;
  readonly soft?: Softness;
}

export const contentOf = ({ svg, x, y, width, height }: Drawing, density: number): string =>
  hashOf(`${x} ${y} ${width} ${height} ${density} ${svg}`);

/** Returns a frame without pixels. Its size is that of the drawing's box: a fight must not depend on pixels. */
export const sized = ({ width, height }: Drawing, density: number): Frame => ({
  frame: { x: 0, y: 0, w: 0, h: 0 },
  trimmed: true,
  spriteSourceSize: { x: 0, y: 0, w: 0, h: 0 },
  sourceSize: { w: width * density, h: height * density },
});

/** Returns sheets without drawing. Drawings from an earlier run keep their pixels, new ones only have a size. */
export function listSheets({ pictures, density }: SheetJob, places: Places): Sheets {
  const count = Math.max(1, ...Object.values(places).map(({ sheet }) => sheet + 1));
  const frames = Array.from({ length: count }, (): Record<string, Frame> => ({}));
  for (const [key, drawing] of pictures) {
    const place = places[contentOf(drawing, density)];
    frames[place?.sheet ?? 0][key] = place?.frame ?? sized(drawing, density);
  }
  return { frames, files: [], places };
}
