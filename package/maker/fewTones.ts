/** Squared distance up to which two colours count as one: on flat tones, and on the edges between them. */
const SAME_TONE = 16;
const SAME_EDGE = 300;
/** Pixels that a colour must fill to count as a flat tone. */
const MIN_TONE_PIXELS = 20;

/**
 * Reduces a picture to 256 colours. Flat tones stay exactly as they are; edges get the nearest colour of the palette.
 * Pixels are red, green, blue, alpha.
 */
export function fewTones(picture: Buffer, width: number): Buffer {
  const before = wordsOf(picture);
  const { tones, edges } = colorsOf(before, width);
  const palette = new Palette();
  const indices = new Map(tones.map((color) => [color, palette.include(color, SAME_TONE)]));
  for (const color of edges) palette.include(color, SAME_EDGE);
  for (const color of edges) if (!indices.has(color)) indices.set(color, palette.nearest(color));

  const indexOf = (color: number) => indices.get(color) ?? indices.get(shadeOf(color)) ?? 0;

  const result = Buffer.alloc(picture.length);
  const after = wordsOf(result);
  for (let i = 0; i < before.length; i++) {
    const color = before[i];
    if (!isClear(color)) after[i] = palette.colors[indexOf(color)];
  }
  return result;
}

/** Returns one number per pixel. */
const wordsOf = ({ buffer, byteOffset, length }: Buffer) => new Uint32Array(buffer, byteOffset, length / 4);
const isClear = (color: number) => color >>> 24 === 0;
/** Merges similar colours, since edges have too many to handle each. */
const shadeOf = (color: number) => (color | 0x03030303) >>> 0;

/** Returns the colours that fill areas and those that only occur on edges, most frequent first. */
function colorsOf(pixels: Uint32Array, width: number): Record<'tones' | 'edges', number[]> {
  const [inside, between] = [new Map<number, number>(), new Map<number, number>()];
  for (let i = 0; i < pixels.length; i++) {
    const color = pixels[i];
    if (isClear(color)) continue;
    const isInside =
      color === pixels[i - 1] &&
      color === pixels[i + 1] &&
      color === pixels[i - width] &&
      color === pixels[i + width];
    const found = isInside ? inside : between;
    const key = isInside ? color : shadeOf(color);
    found.set(key, (found.get(key) ?? 0) + 1);
  }
  const sorted = (found: Map<number, number>, least: number) =>
    [...found]
      .filter(([, count]) => count >= least)
      .sort((a, b) => b[1] - a[1] || a[0] - b[0])
      .map(([color]) => color);
  return { tones: sorted(inside, MIN_TONE_PIXELS), edges: sorted(between, 1) };
}

const MAX_COLORS = 256;

class Palette {
  readonly colors = new Uint32Array(MAX_COLORS);
  /** For each colour: red, green and blue as seen on black, and alpha. */
  private readonly seen = new Float64Array(MAX_COLORS * 4);
  /** Starts at 1, since the first colour is transparent. */
  private size = 1;

  /** Returns the index of a colour within the distance `room`, and adds the colour if there is none. */
  include(color: number, room: number): number {
    const index = this.nearest(color);
    if (this.size === MAX_COLORS || this.distance(index, color) <= room) return index;
    const alpha = color >>> 24;
    const onBlack = [color & 255, (color >> 8) & 255, (color >> 16) & 255].map((c) => (c * alpha) / 255);
    this.seen.set([...onBlack, alpha], this.size * 4);
    this.colors[this.size] = color;
    return this.size++;
  }

  nearest(color: number): number {
    let nearest = 0;
    let least = Number.POSITIVE_INFINITY;
    for (let index = 0; index < this.size; index++) {
      const distance = this.distance(index, color);
      if (distance < least) {
        least = distance;
        nearest = index;
      }
    }
    return nearest;
  }

  /** Squared distance on black or on white, whichever is larger. Green weighs most, blue least. */
  distance(index: number, color: number): number {
    const { seen } = this;
    const alpha = color >>> 24;
    const red = seen[index * 4] - ((color & 255) * alpha) / 255;
    const green = seen[index * 4 + 1] - (((color >> 8) & 255) * alpha) / 255;
    const blue = seen[index * 4 + 2] - (((color >> 16) & 255) * alpha) / 255;
    const light = seen[index * 4 + 3] - alpha;
    return Math.max(mean(red, green, blue), mean(red - light, green - light, blue - light));
  }
}

const mean = (red: number, green: number, blue: number) =>
  (2 * red * red + 4 * green * green + blue * blue) / 7;
