import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type Sharp } from 'sharp';
import { fewTones } from './fewTones';
import type { Pixels } from './render';
import type { Softness } from './sources';

/** Pictures placed side by side on one sheet. */
export interface PackedSheet {
  readonly width: number;
  readonly height: number;
  readonly places: readonly {
    readonly key: string;
    readonly x: number;
    readonly y: number;
    readonly pixels: Pixels;
  }[];
}

/** Largest width and height of a sheet in pixels, if there may be several sheets, and if there may be only one. */
const MAX_SIDE = 2048;
const MAX_SINGLE_SHEET_SIDE = 4096;
/** Pixels between two pictures. */
const GAP = 2;

// Each core already runs a process of its own.
sharp.concurrency(1);

/** Packs pictures onto as few sheets as possible. */
export function pack(pictures: ReadonlyMap<string, Pixels>, mostSheets: number): PackedSheet[] {
  if (pictures.size === 0) return [{ width: 1, height: 1, places: [] }];
  const side = mostSheets === 1 ? MAX_SINGLE_SHEET_SIDE : MAX_SIDE;
  const packer = new MaxRectsPacker(side, side, GAP, { smart: true, pot: false, square: false, border: 1 });
  // The order decides the places, so the same pictures always give the same sheet.
  for (const [key, pixels] of pictures)
    packer.add(Math.max(1, pixels.columns), Math.max(1, pixels.rows), { key, pixels });
  packer.repack(false);
  const tooLarge = packer.rects.find(({ width, height }) => width > side || height > side);
  if (tooLarge)
    throw new Error(`picture "${tooLarge.data.key}" is ${tooLarge.width} by ${tooLarge.height} pixels`);
  if (packer.bins.length > mostSheets) {
    throw new Error(
      `its pictures fill ${packer.bins.length} sheets and ${mostSheets} may be used: draw them with fewer pixels`,
    );
  }
  return packer.bins.map((bin) => ({
    width: bin.width,
    height: bin.height,
    places: bin.rects.map((rect) => ({ ...rect.data, x: rect.x, y: rect.y })),
  }));
}

/**
 * Returns the pixels of a sheet. Where a picture is filled up to its edge, the edge is repeated once outside it, so
 * that it stays sharp when the picture is scaled.
 */
function pixelsOf({ width, height, places }: PackedSheet): Buffer {
  const sheet = Buffer.alloc(width * height * 4);
  for (const { x, y, pixels } of places) {
    const { columns, rows, data } = pixels;
    const put = (row: number, to: number) => {
      const line = data.subarray(row * columns * 4, (row + 1) * columns * 4);
      sheet.set(line, (to * width + x) * 4);
      if (pixels.left === 0 && x > 0) sheet.set(line.subarray(0, 4), (to * width + x - 1) * 4);
      if (pixels.left + columns === pixels.width && x + columns < width) {
        sheet.set(line.subarray(-4), (to * width + x + columns) * 4);
      }
    };
    for (let row = 0; row < rows; row++) put(row, y + row);
    if (pixels.top === 0 && y > 0 && rows > 0) put(0, y - 1);
    if (pixels.top + rows === pixels.height && y + rows < height && rows > 0) put(rows - 1, y + rows);
  }
  return sheet;
}

const compose = (sheet: PackedSheet, pixels = pixelsOf(sheet)): Sharp =>
  sharp(pixels, { raw: { width: sheet.width, height: sheet.height, channels: 4 } });

/** Reduces the colours with dithering. Soft light would show rings without it. */
const dotted = async (sheet: PackedSheet): Promise<Sharp> =>
  sharp(
    await compose(sheet)
      // A temporary file: strong compression would be wasted time.
      .png({ palette: true, quality: 95, dither: 1, effort: 7, compressionLevel: 1 })
      .toBuffer(),
  );

/**
 * Encodes a sheet. Painted pictures are compressed with loss, which is invisible and saves two thirds of their size.
 * Flat tones would grow that way: they are reduced to few colours and compressed without loss.
 */
export async function sheetFile(sheet: PackedSheet, soft?: Softness): Promise<Buffer> {
  if (soft === 'painted')
    return compose(sheet).webp({ quality: 80, alphaQuality: 80, smartSubsample: true, effort: 5 }).toBuffer();
  const picture = soft ? await dotted(sheet) : compose(sheet, fewTones(pixelsOf(sheet), sheet.width));
  // A higher quality takes longer and saves nothing.
  return picture.webp({ lossless: true, quality: 50 }).toBuffer();
}

/** Encodes one drawing as a file of its own. */
export function pictureFile(pixels: Pixels, type: 'webp' | 'jpg', soft?: Softness): Promise<Buffer> {
  const { width, height, left, top } = pixels;
  const sheet = { width, height, places: [{ key: '', x: left, y: top, pixels }] };
  return type === 'webp'
    ? sheetFile(sheet, soft)
    : compose(sheet).flatten().jpeg({ quality: 84, mozjpeg: true }).toBuffer();
}

/** Joins opaque pictures side by side, with another picture over all of them. */
export function patchwork(sheet: PackedSheet, over: Pixels): Promise<Buffer> {
  const { data, left, top, columns: width, rows: height } = over;
  const input = { input: Buffer.from(data), raw: { width, height, channels: 4 as const }, left, top };
  return compose(sheet)
    .flatten({ background: '#15161c' })
    .composite([input])
    .png({ compressionLevel: 6 })
    .toBuffer();
}
