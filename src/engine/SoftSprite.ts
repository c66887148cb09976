import { type Container, Mesh, MeshGeometry, Texture } from './pixi';

/** Moves points, stored as x and y in turn. They are in the coordinates in which the bitmap is placed. */
export type Bend = (points: Float32Array) => void;

/** Size of the grid. PixiJS batches meshes of up to 100 points. */
const [COLUMNS, ROWS] = [9, 9];
const POINTS = (COLUMNS + 1) * (ROWS + 1);

/** Draws a texture on a grid of points that `bend` moves each time it is drawn. */
export class SoftSprite extends Mesh {
  bend: Bend = () => {};
  /** Whether the body is drawn in haze, as if it were far away. */
  isFar = false;

  constructor() {
    const indices: number[] = [];
    for (let row = 0; row < ROWS; row++) {
      for (let column = 0; column < COLUMNS; column++) {
        const corner = row * (COLUMNS + 1) + column;
        const below = corner + COLUMNS + 1;
        indices.push(corner, corner + 1, below, corner + 1, below + 1, below);
      }
    }
    super({
      geometry: new MeshGeometry({
        positions: new Float32Array(POINTS * 2),
        uvs: new Float32Array(POINTS * 2),
        indices: new Uint32Array(indices),
      }),
      texture: Texture.EMPTY,
    });
    this.onRender = () => this.refresh();
  }

  show(texture: Texture): void {
    if (texture === this.texture) return;
    this.texture = texture;
    this.spread();
  }

  /** The part of the texture that is stored. Sheets leave out transparent borders. */
  private get part(): { x: number; y: number; width: number; height: number } {
    const { trim, orig } = this.texture;
    return trim ?? { x: 0, y: 0, width: orig.width, height: orig.height };
  }

  private spread(): void {
    const { width, height } = this.texture.orig;
    const part = this.part;
    const buffer = this.geometry.getBuffer('aUV');
    const uvs = buffer.data as Float32Array;
    lay(uvs, part.x / width, part.y / height, part.width / width, part.height / height);
    buffer.update();
  }

  /** Spreads the points over the texture again and lets `bend` move them. */
  refresh(): void {
    const { x, y } = this.parent as Container;
    const part = this.part;
    const buffer = this.geometry.getBuffer('aPosition');
    const points = buffer.data as Float32Array;
    lay(points, x + part.x, y + part.y, part.width, part.height);
    this.bend(points);
    this.position.set(-x, -y);
    buffer.update();
  }
}

/** Spreads the points evenly over a rectangle. */
function lay(points: Float32Array, left: number, top: number, width: number, height: number): void {
  let i = 0;
  for (let row = 0; row <= ROWS; row++) {
    for (let column = 0; column <= COLUMNS; column++) {
      points[i++] = left + (column / COLUMNS) * width;
      points[i++] = top + (row / ROWS) * height;
    }
  }
}
