import type { Keyframe, SymbolData } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';
import type { PackageSource, PictureSource } from '../maker/sources';
import { type Piece, STAGE, type Stage } from '../stages/Stage';
import { UNSEEN } from './boxes';
import { type Placed, stack, symbol } from './layers';
import { PictureBook } from './pictures';

/** The picture of a floor, which is never shown. A floor takes its length from the width of its picture. */
const PLANK: Drawing = { svg: '', x: 0, y: 0, width: 100, height: 1 };

/** Builds a stage and its skies. The fight finds the parts by their names. */
export function stageSource(id: string, stage: Stage): PackageSource {
  const name = `map_${id}`;
  const book = new PictureBook();
  const symbols: Record<string, SymbolData> = {};
  const variants: PictureSource[] = [];
  const children: Keyframe[] = [];
  const group = (part: string, pieces: readonly Piece[] = [], always = false) => {
    if (pieces.length === 0) return;
    const keys = pieces.map(inOneFrame).map((piece, i) => {
      const pictures = [piece.drawing, ...(piece.frames ?? [])].map((drawing) =>
        pictureKey(book, piece, drawing),
      );
      const picture = `${name}_${pictures[0].libName}`;
      // Many lanterns share one picture, whose variants are added once.
      if (!variants.some((other) => other.name === picture)) {
        variants.push(...variantsOf(picture, piece, stage.density));
      }
      if (!always && pictures.length === 1 && piece.depth === undefined && !piece.sway)
        return placed(pictures[0], piece);
      const cels = pictures.map((key, at): Placed => ({ from: at, to: at + 1, key }));
      symbols[`${part}_${i + 1}`] = symbol(pictures.length, stack(cels));
      return placed({ libName: `${part}_${i + 1}`, x: 0, y: 0, ...traitsOf(piece) }, piece);
    });
    symbols[part] = symbol(
      1,
      keys.map((key) => [key]),
    );
    children.push({ libName: part, x: 0, y: 0, mcName: part });
  };
  group('map', stage.scenery);
  symbols.map.colors = lightsOf(stage);
  if (stage.floors?.length) {
    const planks = stage.floors.map(({ x, y, length }): Keyframe => {
      return { libName: book.keyOf(PLANK), x, y, a: length / PLANK.width };
    });
    symbols.floor = symbol(
      1,
      planks.map((key) => [key]),
    );
    children.push({ libName: 'floor', x: 0, y: 0, mcName: 'floor' });
  }
  group('front_fix', stage.props, true);
  group('front', stage.front, true);
  symbols[name] = symbol(
    1,
    [...children, ...MARKERS].map((key) => [key]),
  );
  return {
    movies: [{ name, symbols, pictures: book.pictures, density: stage.density, sheets: 1, soft: 'painted' }],
    pictures: [...skiesOf(name, stage), ...variants],
  };
}

/** Returns the tint and the edge of each ground, from 0 to the last one with a light of its own. */
function lightsOf({ light, lights = {} }: Stage): string[] {
  const last = Math.max(0, ...Object.keys(lights).map(Number));
  return Array.from({ length: last + 1 }, (_, ground) => lights[ground] ?? light).flatMap((one) => [
    one.tint,
    one.edge,
  ]);
}

/** Gives all variants of a piece the box that fits each: the movie puts them in the same place. */
function inOneFrame(piece: Piece): Piece {
  if (!piece.variants) return piece;
  const all = [piece.drawing, ...Object.values(piece.variants)];
  const [x, y] = [Math.min(...all.map((one) => one.x)), Math.min(...all.map((one) => one.y))];
  const width = Math.max(...all.map((one) => one.x + one.width)) - x;
  const height = Math.max(...all.map((one) => one.y + one.height)) - y;
  const framed = (drawing: Drawing): Drawing => ({ ...drawing, x, y, width, height });
  const variants = Object.entries(piece.variants).map(([ground, each]) => [ground, framed(each)]);
  return { ...piece, drawing: framed(piece.drawing), variants: Object.fromEntries(variants) };
}

/** Returns a name such as "depth_0.5_sway_3", from which the fight reads how the piece moves. */
function traitsOf({ depth, sway, frames, hold = 3, cheers }: Piece): Partial<Keyframe> {
  const traits = Object.entries({ depth, sway, hold: frames && hold, cheers: cheers && 1 }).filter(
    ([, value]) => value !== undefined,
  );
  return traits.length === 0 ? {} : { mcName: traits.map((trait) => trait.join('_')).join('_') };
}

const place = (mcName: string, x: number, y: number): Keyframe => ({ libName: UNSEEN, x, y, mcName });

const MARKERS = [
  place('line_left', STAGE.walls[0], STAGE.ground),
  place('line_right', STAGE.walls[1], STAGE.ground),
  place('line_bottom', 0, STAGE.bottom),
  place('line_player_bottom', 0, STAGE.ground),
  place('p1', STAGE.starts[0], STAGE.ground),
  place('p2', STAGE.starts[1], STAGE.ground),
];

const pictureKey = (book: PictureBook, { blend }: Piece, drawing: Drawing): Keyframe => ({
  ...book.keyframe({ drawing }),
  ...(blend ? { blendMode: blend } : {}),
});

function placed(key: Keyframe, { x = 0, y = 0, scale = 1, alpha = 1 }: Piece): Keyframe {
  return {
    ...key,
    x,
    y,
    ...(scale === 1 ? {} : { a: scale, d: scale }),
    ...(alpha === 1 ? {} : { al: alpha }),
  };
}

function skiesOf(name: string, stage: Stage): PictureSource[] {
  return Object.entries(stage.skies).map(([variant, drawing]) => ({
    name: `${name}_sky${variant === '' ? '' : `_${variant}`}`,
    drawing,
    density: 1.5,
    type: 'jpg',
  }));
}

/**
 * Returns the pictures of a piece for each ground, drawn at twice their size, since the game halves them. The empty
 * picture called `name` tells the game that the piece has such variants.
 */
function variantsOf(name: string, { drawing, variants }: Piece, density: number): PictureSource[] {
  if (!variants) return [];
  const doubled = ({ svg, x, y, width, height }: Drawing): Drawing => ({
    svg: `<g transform="scale(2)">${svg}</g>`,
    x: x * 2,
    y: y * 2,
    width: width * 2,
    height: height * 2,
  });
  return [
    { name, drawing: { svg: '', x: 0, y: 0, width: 1, height: 1 }, density: 1 },
    ...Object.entries({ 0: drawing, ...variants }).map(([ground, each]) => ({
      name: `${name}_${ground}`,
      drawing: doubled(each),
      density: density / 2,
      soft: 'painted' as const,
    })),
  ];
}
