import subsetFont from 'subset-font';
import type { Drawing } from '../art/Drawing';
import { pack, pictureFile, sheetFile } from './pack';
import { render } from './render';
import { contentOf, type Frame, type Places, type SheetJob, type Sheets, sized } from './sheets';
import { formatOf, type PictureSource } from './sources';

export { soundFile } from './sound';

/** Ids of the name entries in a font that hold its licence. */
const LICENCE_NAMES = [13, 14];

export const fontFile = (font: Buffer, signs: string): Promise<Buffer> =>
  subsetFont(font, signs, { targetFormat: 'woff2', preserveNameIds: LICENCE_NAMES });

/** Renders drawings and packs them onto sheets. */
export async function drawSheets({ pictures, density, mostSheets, soft }: SheetJob): Promise<Sheets> {
  const drawn = new Map([...pictures].map(([key, drawing]) => [key, render(drawing, density)]));
  const packed = pack(drawn, mostSheets);
  const places: Record<string, Places[string]> = {};
  const frames = packed.map((sheet, index) => {
    const entries = sheet.places.map(({ key, x, y, pixels }): [string, Frame] => {
      const { left, top, columns: w, rows: h } = pixels;
      const drawing = pictures.get(key) as Drawing;
      const frame = {
        ...sized(drawing, density),
        frame: { x, y, w, h },
        spriteSourceSize: { x: left, y: top, w, h },
      };
      places[contentOf(drawing, density)] = { sheet: index, frame };
      return [key, frame];
    });
    return Object.fromEntries(entries);
  });
  return { frames, files: await Promise.all(packed.map((sheet) => sheetFile(sheet, soft))), places };
}

export const drawPicture = ({ drawing, density, type, soft }: PictureSource): Promise<Buffer> =>
  pictureFile(render(drawing, density), formatOf(type), soft);
