import type { SheetData } from '../../src/engine/SpriteSheet';
import type { Drawing } from '../art/Drawing';
import { hashOf } from './fingerprint';
import type { Softness } from './sources';

export type Frame = SheetData['frames'][string];

/** Where each drawing was put the last time, by its content: `sheet` counts from 0. */
export type Places = Readonly<Record<string, { readonly sheet: number; readonly frame: Frame }>>;

export interface Sheets {
  /** Frames of each sheet by the name of their picture. */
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

/** The drawing's own box gives the size, whatever its pixels leave free: a fight must not depend on them. */
export const sized = ({ width, height }: Drawing, density: number): Frame => ({
  frame: { x: 0, y: 0, w: 0, h: 0 },
  trimmed: true,
  spriteSourceSize: { x: 0, y: 0, w: 0, h: 0 },
  sourceSize: { w: width * density, h: height * density },
});

/** Sheets without new pixels: what an earlier run has drawn is still seen, the rest has its size. */
export function listSheets({ pictures, density }: SheetJob, places: Places): Sheets {
  const count = Math.max(1, ...Object.values(places).map(({ sheet }) => sheet + 1));
  const frames = Array.from({ length: count }, (): Record<string, Frame> => ({}));
  for (const [key, drawing] of pictures) {
    const place = places[contentOf(drawing, density)];
    frames[place?.sheet ?? 0][key] = place?.frame ?? sized(drawing, density);
  }
  return { frames, files: [], places };
}
