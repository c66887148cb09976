import { join } from 'node:path';
import { clamp } from '../../src/engine/clamp';
import { IDLE_POSES } from '../../src/fighter/idlePoses';
import { STAGE } from '../stages/Stage';
import { castSheet } from './castSheet';
import { patchwork } from './pack';
import { CACHE } from './paths';
import { render } from './render';
import type { MovieSource, PackageSource } from './sources';
import { changes, isReach, type Mark, ownNames, still } from './still';
import { isCalled, writeIfChanged } from './unit';
import { findUnits } from './units';

/** One frame of a symbol, with its caption. */
interface Cell {
  readonly title: string;
  readonly note: string;
  readonly marks: readonly Mark[];
}

interface Window {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Greatest width of a sheet, in pixels. */
const MAX_WIDTH = 3000;
/** Height of the text above each cell, in pixels. */
const CAPTION = 34;
/** Two background colours, which alternate from one move to the next. Effects need dark ones. */
const PAPER = ['#ece7dd', '#dde6ea'];
const NIGHT = ['#262a3c', '#2f3448'];

/**
 * Draws all pictures of one unit side by side and returns the path of the file. Examples for `wish`: "folem",
 * "folem:砍1", "folem:pictures", "effect:XG_bs", "RES". "cast" shows everybody, "cast:folem,pimux" some of them.
 */
export async function contactSheet(wish: string): Promise<string> {
  const [name, part] = wish.split(':');
  const file = join(CACHE, 'sheets', `${wish.replace(':', '-')}.png`);
  if (name === 'cast') {
    writeIfChanged(file, await castSheet(part));
    return file;
  }
  const unit = findUnits().find((candidate) => isCalled(candidate.name, name));
  if (!unit) throw new Error(`nothing to draw is called "${name}"`);
  const source = await unit.load();
  const movie = source.movies?.[0];
  const picture =
    !movie || part === 'pictures'
      ? await sheet(pictureCells(source), PAPER)
      : unit.name.startsWith('map_')
        ? await stageView(movie, source)
        : await sheet(cellsOf(movie, part), movie.name === 'effect' ? NIGHT : PAPER);
  writeIfChanged(file, picture);
  return file;
}

async function sheet(cells: readonly Cell[], colors: readonly string[]): Promise<Buffer> {
  if (cells.length === 0) throw new Error('there is nothing to draw of it');
  const view = windowOf(cells);
  const zoom = clamp(Math.sqrt(MAX_WIDTH ** 2 / 2 / (cells.length * view.width * view.height)), 1.2, 4);
  const size = { width: Math.ceil(view.width * zoom), height: Math.ceil(view.height * zoom) + CAPTION };
  const columns = Math.min(cells.length, Math.max(1, Math.floor(MAX_WIDTH / size.width)));
  let color = 0;
  const places = cells.map((cell, i) => {
    if (cell.title) color = 1 - color;
    const { x, y, width, height } = view;
    const paper = `<rect x="${x}" y="${y}" width="${width + 2}" height="${height + 2}" fill="${colors[color]}"/>`;
    const ground = `<path d="M${x} 0h${width + 2}M0 -2v4M50 -2v4M100 -2v4" stroke="#8886" stroke-width=".5"/>`;
    const pixels = render({ svg: paper + ground + inView(cell.marks, view), ...view }, zoom);
    return {
      key: '',
      x: (i % columns) * size.width,
      y: Math.floor(i / columns) * size.height + CAPTION,
      pixels,
    };
  });
  const whole = {
    x: 0,
    y: 0,
    width: columns * size.width,
    height: Math.ceil(cells.length / columns) * size.height,
  };
  const captions = cells.map(({ title, note }, i) => {
    const { x, y } = places[i];
    const name = title.replace(/[<&]/g, '');
    return `<text x="${x + 3}" y="${y - 20}" fill="#ffd95a">${name}</text><text x="${x + 3}" y="${y - 5}">${note}</text>`;
  });
  const svg = `<g font-family="Noto Sans SC" font-size="13" fill="#fff">${captions.join('')}</g>`;
  return patchwork({ ...whole, places }, render({ svg, ...whole }, 1));
}

/** Joins the marks inside the window, boxes on top of pictures. The renderer crashes on marks far outside it. */
function inView(marks: readonly Mark[], { x, y, width, height }: Window): string {
  const seen = marks.filter(({ corners }) => {
    const [xs, ys] = [corners.map(([cx]) => cx), corners.map(([, cy]) => cy)];
    return (
      Math.max(...xs) > x &&
      Math.min(...xs) < x + width &&
      Math.max(...ys) > y &&
      Math.min(...ys) < y + height
    );
  });
  return [...seen.filter(({ isBox }) => !isBox), ...seen.filter(({ isBox }) => isBox)]
    .map(({ svg }) => svg)
    .join('');
}

/** Returns a cell for every picture change in a fighter's moves and loose clips, or in an effect, in playing order. */
function cellsOf(movie: MovieSource, part: string | undefined): Cell[] {
  return Object.entries(movie.symbols).flatMap(([symbol, data]) => {
    if (symbol === 'root' && movie.name.startsWith('hero_')) return [];
    if (isReach(symbol)) {
      return part && part !== 'reach' ? [] : [{ title: 'reach', note: '', marks: still(movie, symbol, 1) }];
    }
    const pastimes = Object.entries(IDLE_POSES).map(
      ([name, { from }]) => [name, { begin: data.totalFrame + from }] as const,
    );
    const labels = [...Object.entries(data.frameLabels ?? {}), ...pastimes].sort(
      ([, a], [, b]) => a.begin - b.begin,
    );
    const frames = changes(data);
    let group = '';
    return frames.flatMap((frame, i) => {
      const [label, { begin }] = labels.findLast(([, range]) => range.begin <= frame) ?? ['', { begin: 0 }];
      const name = symbol === 'mc' ? label : [symbol, label].filter(Boolean).join(' ');
      if (part && part !== symbol && part !== label) return [];
      const title = name === group ? '' : name;
      group = name;
      const held = (frames[i + 1] ?? data.totalFrame) - frame;
      return [{ title, note: `+${frame - begin} (${held})`, marks: still(movie, symbol, frame) }];
    });
  });
}

/** Returns the portraits, buttons and other single pictures, each scaled to fit the same frame. */
function pictureCells({ pictures = [], sheets = [] }: PackageSource): Cell[] {
  const named = [
    ...pictures.map(({ name, drawing }) => [name, drawing] as const),
    ...sheets.flatMap((shared) => [...shared.pictures]),
  ];
  return named.map(([title, drawing], i) => {
    const { x, y, width, height } = drawing;
    const scale = Math.min(2, 240 / width, 160 / height);
    const size = `width="${width * scale}" height="${height * scale}" viewBox="${x} ${y} ${width} ${height}"`;
    const svg = `<svg ${size}>${ownNames(drawing, i)}</svg>`;
    const far = [width * scale, height * scale] as const;
    return { title, note: `${width} x ${height}`, marks: [{ svg, corners: [[0, 0], far], isBox: false }] };
  });
}

/** Returns a window that fits nearly all pictures, so that a single huge one doesn't enlarge every cell. */
function windowOf(cells: readonly Cell[]): Window {
  const corners = cells.flatMap(({ marks }) =>
    marks.filter(({ isBox }) => !isBox).flatMap((mark) => mark.corners),
  );
  const share = cells.length > 20 ? 0.8 : 1;
  const most = (values: number[], least: number) =>
    Math.max(least, values.sort((a, b) => a - b)[Math.floor((values.length - 1) * share)] ?? 40) + 4;
  const [left, top] = [
    most(
      corners.map(([x]) => -x),
      20,
    ),
    most(
      corners.map(([, y]) => -y),
      20,
    ),
  ];
  const [right, bottom] = [
    most(
      corners.map(([x]) => x),
      20,
    ),
    most(
      corners.map(([, y]) => y),
      6,
    ),
  ];
  return { x: -left, y: -top, width: left + right, height: top + bottom };
}

/** Draws the whole stage under its sky, with its markers, its floors, and two bodies for scale. */
async function stageView(movie: MovieSource, { pictures }: PackageSource): Promise<Buffer> {
  const sky = pictures?.find(({ type }) => type === 'jpg');
  const backdrop = sky ? `<g transform="translate(0 -480) scale(2)">${ownNames(sky.drawing, 999)}</g>` : '';
  const bodies = STAGE.starts.map(
    (x) =>
      `<rect x="${x - 15}" y="${STAGE.ground - 68}" width="30" height="68" fill="#2fd06a" opacity=".5"/>`,
  );
  const whole = { x: 0, y: -480, width: STAGE.width, height: 960 };
  const svg = backdrop + inView(still(movie, movie.name, 0), whole) + bodies.join('');
  return patchwork({ ...whole, places: [] }, render({ svg, ...whole }, 1));
}
