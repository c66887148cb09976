/// <reference types="vite/client" />
import type { AssistTable } from '../../src/assist/AssistTable';
import type { Painted, PaintOrder } from '../../src/engine/SharpTextures';
import type { FighterTable } from '../../src/fighter/script/FighterTable';
import { drawEffect } from '../effects/index';
import type { Look } from '../figure/contract';
import { figureOf } from '../figure/index';
import type { MovieSource } from '../maker/sources';
import { assistMovie } from '../movies/assistMovie';
import { effectMovie } from '../movies/effectMovie';
import { fighterMovie } from '../movies/fighterMovie';
import type { Voice } from '../sounds/contract';
import { canvasOf, paint } from './paint';

/* A worker beside the game that draws the pictures of a fight once more, finer, from the same source. */

const looks = import.meta.glob<{ look: Look }>('../looks/*.ts');
const tables = import.meta.glob<Record<string, FighterTable>>([
  '../../src/roster/*.ts',
  '!**/index.ts',
  '!**/*.test.ts',
]);
const assists = import.meta.glob<Record<string, AssistTable>>([
  '../../src/assist/*.ts',
  '!**/index.ts',
  '!**/Assis*.ts',
  '!**/*.test.ts',
]);
const MUTE: Voice = { move: () => [], sound: () => null };

/** Largest area in stage pixels. Larger pictures are brief or soft light, so their edges aren't noticed. */
const MAX_REDRAWN_AREA = 30_000;
/** Pixels by which sizes may differ between machines. Such a picture isn't drawn again. */
const MAX_SIZE_DIFFERENCE = 2;
const SOFT = /<(text|radialGradient)/;

async function picturesOf(movie: string): Promise<MovieSource['pictures']> {
  if (movie === 'effect') return effectMovie(drawEffect).pictures;
  const [, kind, id] = /^(hero|assist)_(.+)$/.exec(movie) ?? [];
  const { look } = await looks[`../looks/${id}.ts`]();
  const tableIn = <Table extends { readonly id: string }>(file: Record<string, Table>) =>
    Object.values(file).find((value) => value.id === id) as Table;
  if (kind === 'assist') {
    const table = tableIn(await assists[`../../src/assist/${id}.ts`]());
    return assistMovie(table, figureOf(look), MUTE).pictures;
  }
  return fighterMovie(tableIn(await tables[`../../src/roster/${id}.ts`]()), figureOf(look), MUTE).pictures;
}

async function draw({ movie, frames, density, factor, edge, room }: PaintOrder): Promise<void> {
  const pictures = await picturesOf(movie);
  const differences = new Map(
    Object.entries(frames).map(([name, { sourceSize }]) => {
      const { width = 0, height = 0 } = pictures.get(name) ?? {};
      return [
        name,
        Math.max(Math.abs(width * density - sourceSize.w), Math.abs(height * density - sourceSize.h)),
      ];
    }),
  );
  if (Math.max(...differences.values()) > MAX_SIZE_DIFFERENCE)
    throw new Error(`the sheets of "${movie}" hold other pictures`);
  let usedBytes = 0;
  for (const [name, { svg, x, y }] of pictures) {
    const { frame, spriteSourceSize: part } = frames[name];
    if (
      differences.get(name) !== 0 ||
      !part ||
      frame.w * frame.h > MAX_REDRAWN_AREA * density ** 2 ||
      SOFT.test(svg)
    )
      continue;
    const [width, height] = [(frame.w + edge * 2) * factor, (frame.h + edge * 2) * factor];
    usedBytes += width * height * 4;
    if (usedBytes > room) return;
    const canvas = canvasOf(width, height);
    canvas.scale(factor, factor);
    canvas.translate(edge - part.x, edge - part.y);
    canvas.scale(density, density);
    canvas.translate(-x, -y);
    paint(canvas, svg);
    const pixels = canvas.canvas.transferToImageBitmap();
    self.postMessage({ name, pixels } satisfies Painted, { transfer: [pixels] });
  }
}

self.onmessage = ({ data }: MessageEvent<PaintOrder>) =>
  draw(data)
    .catch((error) => console.warn('some pictures stay as they are', error))
    .finally(() => self.postMessage(null));
