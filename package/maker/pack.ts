import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type Sharp } from 'sharp';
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
function compose({ width, height, places }: PackedSheet): Sharp {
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
  return sharp(sheet, { raw: { width, height, channels: 4 } });
}

/**
 * A picture of at most 256 colours: a third of the weight, and nobody sees the difference on flat tones. Soft light
 * needs its colours mixed from dots, or it shows rings; where the dots would be seen, it keeps all of them.
 */
const picturePng = (sheet: PackedSheet, soft?: Softness, compressionLevel = 9): Promise<Buffer> =>
  compose(sheet)
    .png(
      soft === 'painted'
        ? { compressionLevel, adaptiveFiltering: true }
        : { palette: true, quality: soft ? 95 : 12, dither: soft ? 1 : 0, effort: 7, compressionLevel },
    )
    .toBuffer();

/**
 * The same picture to the last pixel, and a sixth lighter. What is painted in all colours loses what nobody sees, and two
 * thirds of its weight; flat tones would gain some.
 */
export const sheetFile = async (sheet: PackedSheet, soft?: Softness): Promise<Buffer> =>
  soft === 'painted'
    ? compose(sheet).webp({ quality: 80, alphaQuality: 80, smartSubsample: true, effort: 5 }).toBuffer()
    : // Only on its way: squeezing it would be for nothing.
      sharp(await picturePng(sheet, soft, 1))
        .webp({ lossless: true, effort: 4 })
        .toBuffer();

/** One drawing as a file of its own. */
export function pictureFile(pixels: Pixels, type: 'png' | 'jpg', soft: Softness = true): Promise<Buffer> {
  const { width, height, left, top } = pixels;
  const sheet = { width, height, places: [{ key: '', x: left, y: top, pixels }] };
  return type === 'png'
    ? picturePng(sheet, soft)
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
