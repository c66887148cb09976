import { readdirSync } from 'node:fs';
import { fighters } from '../../src/content/characters';
import { actOf } from '../figure/acting';
import { standOf } from '../figure/bearing';
import { drawBody } from '../figure/body';
import { type Look, sizeOf } from '../figure/Look';
import { strikeOf } from '../figure/moveTimeline';
import type { Pose } from '../figure/Pose';
import { portraitDrawing } from '../figure/portrait';
import { bodyAtRest } from '../figure/stance';
import { patchwork } from './pack';
import { render } from './render';
import { ownNames } from './still';

const LOOKS = new URL('../looks/', import.meta.url);
/** Fighters in one row of the sheet. */
const COLUMNS = 14;
/** Sizes in stage pixels: one pose, the portrait below the poses, and the name above them. */
const CELL = { width: 104, height: 100 };
const CARD = { width: CELL.width, height: 27 };
const CAPTION = 12;
/** Background colours, which alternate from one character to the next. */
const PAPER = ['#cbd5d7', '#d9dfda'];
/** Pixels per stage pixel, as on most screens. */
const ZOOM = 2;

/** The poses of a fighter on the sheet, from top to bottom. The last one is drawn as a black silhouette. */
const posesOf = (look: Look): readonly Pose[] => {
  const strike = Object.values(look.strikes ?? {}).flat()[0] ?? 'across';
  const won = actOf(look, 'victory');
  return [standOf(look), strikeOf(look, strike).hit, won[won.length - 1], standOf(look)];
};

/** Draws all characters side by side, families together. If two black silhouettes look alike, change one of them. */
export async function castSheet(wish?: string): Promise<Buffer> {
  const ids = wish?.split(',') ?? everybody();
  const looks = await Promise.all(
    ids.map(async (id) => [id, ((await import(`${LOOKS}${id}.ts`)) as { look: Look }).look] as const),
  );
  const block = CAPTION + CELL.height * 4 + CARD.height;
  const whole = {
    x: 0,
    y: 0,
    width: Math.min(COLUMNS, looks.length) * CELL.width * ZOOM,
    height: Math.ceil(looks.length / COLUMNS) * block * ZOOM,
  };
  const places = looks.map(([, look], i) => ({
    key: '',
    x: (i % COLUMNS) * CELL.width * ZOOM,
    y: Math.floor(i / COLUMNS) * block * ZOOM,
    pixels: render(
      {
        svg: `<path d="M0 0h${CELL.width}v${block}h-${CELL.width}" fill="${PAPER[i % 2]}"/>${column(look)}`,
        x: 0,
        y: 0,
        width: CELL.width,
        height: block,
      },
      ZOOM,
    ),
  }));
  const names = looks.map(([id], i) => `<text x="${places[i].x + 6}" y="${places[i].y + 20}">${id}</text>`);
  const svg = `<g font-family="Noto Sans SC" font-size="17" fill="#333">${names.join('')}</g>`;
  return patchwork({ ...whole, places }, render({ svg, ...whole }, 1));
}

function column(look: Look): string {
  const poses = posesOf(look);
  const bodies = poses.map((pose, i) => {
    const body = ownNames(drawBody(bodyAtRest(pose, look, sizeOf(look))), i);
    const place = `translate(${CELL.width / 2} ${CAPTION + (i + 1) * CELL.height - 5})`;
    return `<g transform="${place}"${i === poses.length - 1 ? ' filter="url(#black)"' : ''}>${body}</g>`;
  });
  const card = portraitDrawing('card', look);
  const top = CAPTION + poses.length * CELL.height;
  return (
    '<filter id="black" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 .07 0 0 0 0 .07 0 0 0 0 .07 0 0 0 1 0"/></filter>' +
    `${bodies.join('')}<svg y="${top}" width="${CARD.width}" height="${CARD.height}" ` +
    `viewBox="0 0 ${card.width} ${card.height}">${ownNames(card, poses.length)}</svg>`
  );
}

/** Returns the ids of all looks in the order of the cast, which keeps families together, and assists last. */
function everybody(): string[] {
  const drawn = readdirSync(LOOKS)
    .filter((file) => file.endsWith('.ts'))
    .map((file) => file.slice(0, -3));
  const order = Object.keys(fighters);
  const place = (id: string) => order.indexOf(id) >>> 0;
  return drawn.sort((a, b) => place(a) - place(b));
}
