import { Mesh, MeshGeometry, Texture } from './pixi';

/** Where a point of a picture is seen: both in the picture's own stage pixels. `at` comes with the point itself. */
export type Bend = (at: { x: number; y: number }) => void;

/** As fine as pictures are that the library still draws together with all others. */
const [COLUMNS, ROWS] = [9, 9];
const POINTS = (COLUMNS + 1) * (ROWS + 1);

/** A picture on a grid of points that can be moved one by one. */
export class SoftSprite extends Mesh {
  bend: Bend | null = null;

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
  }

  /** Shows a picture, already bent. */
  show(texture: Texture): void {
    if (texture !== this.texture) {
      this.texture = texture;
      this.spread();
    }
    this.refresh();
  }

  /** Only the part of the picture that holds something is stored. */
  private get part(): { x: number; y: number; width: number; height: number } {
    const { trim, orig } = this.texture;
    return trim ?? { x: 0, y: 0, width: orig.width, height: orig.height };
  }

  private spread(): void {
    const { orig } = this.texture;
    const part = this.part;
    const buffer = this.geometry.getBuffer('aUV');
    for (let i = 0; i < POINTS; i++) {
      buffer.data[i * 2] = (part.x + columnOf(i) * part.width) / orig.width;
      buffer.data[i * 2 + 1] = (part.y + rowOf(i) * part.height) / orig.height;
    }
    buffer.update();
  }

  /** Puts every point where `bend` wants it now. */
  refresh(): void {
    const part = this.part;
    const buffer = this.geometry.getBuffer('aPosition');
    for (let i = 0; i < POINTS; i++) {
      at.x = part.x + columnOf(i) * part.width;
      at.y = part.y + rowOf(i) * part.height;
      this.bend?.(at);
      buffer.data[i * 2] = at.x;
      buffer.data[i * 2 + 1] = at.y;
    }
    buffer.update();
  }
}

const at = { x: 0, y: 0 };
/** How far to the right and how far down a point lies, from 0 to 1. */
const columnOf = (i: number): number => (i % (COLUMNS + 1)) / COLUMNS;
const rowOf = (i: number): number => Math.floor(i / (COLUMNS + 1)) / ROWS;
