import { BOX_HEIGHT, BOX_WIDTH } from '../../src/fighter/boxes';
import type { Keyframe, SymbolData } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';
import { UNSEEN } from '../movies/boxes';
import type { MovieSource } from './sources';

/** Colours of the boxes, which are invisible in a fight: body, touch check, range for the computer opponent, hit. */
const BOXES: readonly (readonly [name: RegExp, color: string])[] = [
  [/^bdmn$/, '#2fd06a'],
  [/0atm$|^ck/, '#f0c020'],
  [/mian$/, '#4a90ff'],
  [/./, '#ff3040'],
];

/** True for the boxes that only the computer opponent reads. They are on every frame and would hide the figure. */
export const isReach = (symbol: string): boolean => symbol.endsWith('_ranges');

type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

/** One thing on a frame: its SVG text, and the corners of the area that it covers. */
export interface Mark {
  readonly svg: string;
  readonly corners: readonly (readonly [x: number, y: number])[];
  readonly isBox: boolean;
}

/** Returns what a symbol shows on one frame, from back to front. */
export function still(movie: MovieSource, symbol: string, frame: number): Mark[] {
  const marks: Mark[] = [];
  const walk = (data: SymbolData, at: number, outer: Matrix, alpha: number) => {
    for (const layer of data.layers) {
      const found = shown(layer, at);
      if (!found || isReach(found.libName)) continue;
      const { key, libName, age } = found;
      const { a = 1, b = 0, c = 0, d = 1, x = 0, y = 0, al = 1 } = key;
      const place = multiply(outer, [a, b, c, d, x, y]);
      const inner = movie.symbols[libName];
      const picture = movie.pictures.get(libName);
      if (inner) {
        walk(inner, age % inner.totalFrame, place, alpha * al);
      } else if (picture?.svg) {
        const look = `${alpha * al === 1 ? '' : ` opacity="${alpha * al}"`}${key.blendMode ? ' style="mix-blend-mode:screen"' : ''}`;
        const svg = `<g transform="matrix(${place.join(' ')})"${look}>${ownNames(picture, marks.length)}</g>`;
        marks.push({ svg, corners: cornersOf(picture, place), isBox: false });
      } else if (libName === UNSEEN) {
        marks.push(boxOf(key, place));
      }
    }
  };
  walk(movie.symbols[symbol], frame, [1, 0, 0, 1, 0, 0], 1);
  return marks;
}

const multiply = ([a, b, c, d, x, y]: Matrix, m: Matrix): Matrix => [
  a * m[0] + c * m[1],
  b * m[0] + d * m[1],
  a * m[2] + c * m[3],
  b * m[2] + d * m[3],
  a * m[4] + c * m[5] + x,
  b * m[4] + d * m[5] + y,
];

function cornersOf({ x, y, width, height }: Omit<Drawing, 'svg'>, place: Matrix): Mark['corners'] {
  return [0, 1, 2, 3].map((corner) => {
    const at = multiply(place, [1, 0, 0, 1, x + (corner & 1 ? width : 0), y + (corner & 2 ? height : 0)]);
    return [at[4], at[5]];
  });
}

/** Returns the keyframe that applies to a frame, what it shows, and the number of frames since that appeared. */
function shown(
  layer: readonly Keyframe[],
  at: number,
): { key: Keyframe; libName: string; age: number } | null {
  let [frame, born, libName] = [0, 0, ''];
  for (const key of layer) {
    if (key.libName) [libName, born] = [key.libName, frame];
    const next = frame + (key.frameNum ?? 1);
    if (at < next) return key.x === undefined ? null : { key, libName, age: at - born };
    frame = next;
  }
  return null;
}

/** Returns the SVG text with ids of its own. Different drawings use the same ids for their gradients and clips. */
export const ownNames = ({ svg }: Drawing, index: number): string =>
  svg.replace(/(\bid="|url\(#|href="#)/g, `$1d${index}_`);

function boxOf({ a, mcName = '' }: Keyframe, place: Matrix): Mark {
  const color = BOXES.find(([name]) => name.test(mcName))?.[1] ?? '#888';
  const [width, , , height, x, y] = place;
  if (a === undefined) {
    const svg = `<path d="M${x - 4} ${y}h8M${x} ${y - 4}v8" stroke="${color}" stroke-width="1.2"/>`;
    return { svg, corners: [[x, y]], isBox: true };
  }
  const size = {
    x: Math.min(x, x + width * BOX_WIDTH),
    width: Math.abs(width) * BOX_WIDTH,
    height: height * BOX_HEIGHT,
  };
  const svg = `<rect x="${size.x}" y="${y}" width="${size.width}" height="${size.height}" fill="${color}" fill-opacity=".1" stroke="${color}" stroke-width=".7"/>`;
  return { svg, corners: cornersOf({ ...size, y }, [1, 0, 0, 1, 0, 0]), isBox: true };
}

/** Returns the frames on which a symbol's pictures change, including the idle poses, which come after `totalFrame`. */
export function changes(data: SymbolData): number[] {
  const frames = new Set<number>([0]);
  let end = data.totalFrame;
  for (const layer of data.layers) {
    if (layer.every((key) => !key.libName || key.libName === UNSEEN || isReach(key.libName))) continue;
    let frame = 0;
    for (const key of layer) {
      frames.add(frame);
      frame += key.frameNum ?? 1;
    }
    frames.add(frame);
    end = Math.max(end, frame);
  }
  return [...frames].filter((frame) => frame < end).sort((a, b) => a - b);
}
