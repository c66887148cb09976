import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type Sharp } from 'sharp';
import { fewTones } from './fewTones';
import type { Pixels } from './render';
import type { Softness } from './sources';

/** Pictures side by side on one sheet. */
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

/** What every phone's graphics can hold; a lone sheet may be larger, since nothing can move to a second. */
const SIDE = 2048;
const LONE_SIDE = 4096;
const GAP = 2;

// Every core has a process of its own already.
sharp.concurrency(1);

/** Spreads pictures over as few sheets as hold them. */
export function pack(pictures: ReadonlyMap<string, Pixels>, mostSheets: number): PackedSheet[] {
  if (pictures.size === 0) return [{ width: 1, height: 1, places: [] }];
  const side = mostSheets === 1 ? LONE_SIDE : SIDE;
  const packer = new MaxRectsPacker(side, side, GAP, { smart: true, pot: false, square: false, border: 1 });
  // The order decides the places: the same pictures always give the same sheet.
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

/** What fills a picture up to its edge goes on a pixel beyond it: enlarged, it keeps a hard edge. */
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

/** Soft light needs its few colours mixed from dots, or it shows rings. */
const dotted = async (sheet: PackedSheet): Promise<Sharp> =>
  sharp(
    await compose(sheet)
      // Only on its way: squeezing it would be for nothing.
      .png({ palette: true, quality: 95, dither: 1, effort: 7, compressionLevel: 1 })
      .toBuffer(),
  );

/**
 * What is painted in all colours loses what nobody sees, and two thirds of its weight. Flat tones would gain some that
 * way: they are kept to the last pixel, but in few colours.
 */
export async function sheetFile(sheet: PackedSheet, soft?: Softness): Promise<Buffer> {
  if (soft === 'painted')
    return compose(sheet).webp({ quality: 80, alphaQuality: 80, smartSubsample: true, effort: 5 }).toBuffer();
  const picture = soft ? await dotted(sheet) : compose(sheet, fewTones(pixelsOf(sheet), sheet.width));
  // A longer search for what repeats finds nothing more.
  return picture.webp({ lossless: true, quality: 50 }).toBuffer();
}

/** One drawing as a file of its own. */
export function pictureFile(pixels: Pixels, type: 'webp' | 'jpg', soft?: Softness): Promise<Buffer> {
  const { width, height, left, top } = pixels;
  const sheet = { width, height, places: [{ key: '', x: left, y: top, pixels }] };
  return type === 'webp'
    ? sheetFile(sheet, soft)
    : compose(sheet).flatten().jpeg({ quality: 84, mozjpeg: true }).toBuffer();
}

/** Opaque pictures side by side, with another over all of them. */
export function patchwork(sheet: PackedSheet, over: Pixels): Promise<Buffer> {
  const { data, left, top, columns: width, rows: height } = over;
  const input = { input: Buffer.from(data), raw: { width, height, channels: 4 as const }, left, top };
  return compose(sheet)
    .flatten({ background: '#15161c' })
    .composite([input])
    .png({ compressionLevel: 6 })
    .toBuffer();
}
