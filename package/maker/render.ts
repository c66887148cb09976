import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import type { Drawing } from '../art/Drawing';

/** A rendered drawing without its empty border. */
export interface Pixels {
  /** Size of the whole drawing. */
  readonly width: number;
  readonly height: number;
  /** Position and size of the visible part. */
  readonly left: number;
  readonly top: number;
  readonly columns: number;
  readonly rows: number;
  /** Red, green, blue and alpha of the visible part. */
  readonly data: Uint8Array;
}

const fontFile = (name: string) => createRequire(import.meta.url).resolve(`@expo-google-fonts/${name}.ttf`);

/** Font files, each with a pattern for the SVG text that needs it. Others are not loaded, since loading is slow. */
const FONTS: readonly (readonly [asks: RegExp, file: string])[] = [
  [/Ma Shan Zheng/, 'ma-shan-zheng/400Regular/MaShanZheng_400Regular'],
  [/Noto Sans SC(?![^>]*font-weight="[79]00")/, 'noto-sans-sc/400Regular/NotoSansSC_400Regular'],
  [/font-weight="700"/, 'noto-sans-sc/700Bold/NotoSansSC_700Bold'],
  [/font-weight="900"/, 'noto-sans-sc/900Black/NotoSansSC_900Black'],
];

export function render(drawing: Drawing, density: number): Pixels {
  const width = Math.ceil(drawing.width * density);
  const height = Math.ceil(drawing.height * density);
  const nothing = { width, height, left: 0, top: 0, columns: 0, rows: 0, data: new Uint8Array() };
  if (drawing.svg === '' || width === 0 || height === 0) return nothing;
  const options = { font: fontsFor(drawing.svg) };
  const open = (columns: number, rows: number) =>
    new Resvg(svgText(drawing, columns, rows, density), options);
  const picture = open(width, height);
  const { columns, rows } = roomFor(picture, drawing, width, height, density);
  const image = (columns === width && rows === height ? picture : open(columns, rows)).render();
  return trim(image.pixels, width, height, columns) ?? nothing;
}

/**
 * Returns a canvas size that the renderer survives. It aborts the process when a clipped shape lies two canvas sizes
 * away from the canvas, or from the start of the group that contains it. `trim` cuts off the surplus.
 */
function roomFor(picture: Resvg, { x, y }: Drawing, width: number, height: number, density: number) {
  const box = picture.getBBox();
  const need = (start: number, end: number) =>
    Math.ceil(((Math.max(0, end) - Math.min(0, start)) / 2) * density) + 8;
  return {
    columns: box ? Math.max(width, need(box.x - x, box.x - x + box.width)) : width,
    rows: box ? Math.max(height, need(box.y - y, box.y - y + box.height)) : height,
  };
}

function svgText({ svg, x, y }: Drawing, width: number, height: number, density: number): string {
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ' +
    `width="${width}" height="${height}" viewBox="${x} ${y} ${width / density} ${height / density}">${svg}</svg>`
  );
}

function fontsFor(svg: string) {
  const asked = svg.includes('<text') ? FONTS.filter(([asks]) => asks.test(svg)) : [];
  return { loadSystemFonts: false, fontFiles: asked.map(([, file]) => fontFile(file)) };
}

/** Cuts off the surplus and the empty border, and undoes the premultiplied alpha of the renderer. */
function trim(pixels: Buffer, width: number, height: number, stride: number): Pixels | null {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0, at = y * stride * 4 + 3; x < width; x++, at += 4) {
      if (pixels[at] === 0) continue;
      if (x < left) left = x;
      if (x >= right) right = x + 1;
      if (y < top) top = y;
      bottom = y + 1;
    }
  }
  if (right === 0) return null;
  const [columns, rows] = [right - left, bottom - top];
  const data = new Uint8Array(columns * rows * 4);
  for (let y = 0, to = 0; y < rows; y++) {
    for (let x = 0, from = ((top + y) * stride + left) * 4; x < columns; x++, from += 4, to += 4) {
      const alpha = pixels[from + 3];
      if (alpha === 0) continue;
      for (let c = 0; c < 3; c++) data[to + c] = Math.min(255, Math.round((pixels[from + c] * 255) / alpha));
      data[to + 3] = alpha;
    }
  }
  return { width, height, left, top, columns, rows, data };
}
