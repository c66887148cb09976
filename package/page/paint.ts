type Canvas = OffscreenCanvasRenderingContext2D;
type Attributes = Readonly<Record<string, string | undefined>>;

const TAG = /<(\/?)(\w+)([^>]*)>/g;
const ATTRIBUTE = /([\w:-]+)="([^"]*)"/g;
const TRANSFORM = /(\w+)\(([^)]*)\)/g;

/** Creates a canvas that doesn't use the graphics chip, which is busy with the fight. */
export const canvasOf = (width: number, height: number): Canvas =>
  new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true }) as Canvas;

/**
 * Draws the SVG text of a figure, which consists only of paths in groups. A group with a clip path gets a canvas of its
 * own, since a worker's canvas would cut along whole pixels.
 */
export function paint(target: Canvas, svg: string): void {
  const paths = new Map<string, Path2D>();
  const pathOf = (d = ''): Path2D => {
    const path = paths.get(d) ?? new Path2D(d);
    paths.set(d, path);
    return path;
  };
  const clips = new Map<string, string>();
  const layers: Layer[] = [];
  let clip = '';
  for (const [, closes, tag, rest] of svg.matchAll(TAG)) {
    const canvas = layers.at(-1)?.canvas ?? target;
    if (closes) {
      if (tag === 'clipPath') clip = '';
      else if (tag === 'g') layers.pop()?.close();
      continue;
    }
    const attributes: Attributes = Object.fromEntries(
      [...rest.matchAll(ATTRIBUTE)].map((match) => match.slice(1)),
    );
    if (tag === 'clipPath') clip = `url(#${attributes.id})`;
    else if (tag === 'path' && clip) clips.set(clip, attributes.d ?? '');
    else if (tag === 'path') drawPath(canvas, pathOf(attributes.d), attributes);
    else if (tag === 'g') {
      const edge = clips.get(attributes['clip-path'] ?? '');
      const mask = edge === undefined ? null : { path: pathOf(edge), box: boxOf(edge) };
      layers.push(new Layer(canvas, layers.length, attributes, mask));
    } else throw new Error(`figures have no <${tag}>`);
  }
}

interface Mask {
  readonly path: Path2D;
  readonly box: DOMRect | null;
}

/** A group. It is drawn directly on the canvas below, or first on its own canvas if it is clipped or transparent. */
class Layer {
  readonly canvas: Canvas;
  private readonly left: number = 0;
  private readonly top: number = 0;
  private readonly width: number;
  private readonly height: number;
  private readonly alpha: number;

  constructor(
    private readonly below: Canvas,
    depth: number,
    { transform, opacity = '1' }: Attributes,
    private readonly mask: Mask | null,
  ) {
    this.alpha = Number(opacity);
    [this.width, this.height] = [below.canvas.width, below.canvas.height];
    below.save();
    applyTransform(below, transform);
    const matrix = below.getTransform();
    if (!this.hasOwnCanvas) {
      this.canvas = below;
      return;
    }
    if (mask?.box) {
      const { x, y, width, height } = mask.box;
      const corners = [x, x + width].flatMap((px) =>
        [y, y + height].map((py) => matrix.transformPoint({ x: px, y: py })),
      );
      const clamp = (value: number, max: number) => Math.max(0, Math.min(max, value));
      const [xs, ys] = [corners.map((corner) => corner.x), corners.map((corner) => corner.y)];
      this.left = clamp(Math.floor(Math.min(...xs)) - 1, this.width);
      this.top = clamp(Math.floor(Math.min(...ys)) - 1, this.height);
      this.width = clamp(Math.ceil(Math.max(...xs)) + 1, this.width) - this.left;
      this.height = clamp(Math.ceil(Math.max(...ys)) + 1, this.height) - this.top;
    }
    this.canvas = layerCanvas(depth, this.width, this.height);
    this.canvas.save();
    this.canvas.beginPath();
    this.canvas.rect(0, 0, this.width, this.height);
    this.canvas.clip();
    this.canvas.clearRect(0, 0, this.width, this.height);
    this.canvas.setTransform(new DOMMatrix().translate(-this.left, -this.top).multiply(matrix));
  }

  private get hasOwnCanvas(): boolean {
    return this.mask !== null || this.alpha < 1;
  }

  close(): void {
    if (this.hasOwnCanvas) {
      if (this.mask) {
        this.canvas.globalCompositeOperation = 'destination-in';
        this.canvas.fill(this.mask.path);
      }
      this.canvas.restore();
      if (this.width > 0 && this.height > 0) {
        const { left, top, width, height } = this;
        this.below.resetTransform();
        this.below.globalAlpha = this.alpha;
        this.below.drawImage(this.canvas.canvas, 0, 0, width, height, left, top, width, height);
      }
    }
    this.below.restore();
  }
}

const sheets = new Map<string, Canvas>();

/** Returns a canvas that is not much larger than needed, since the browser always copies a whole canvas. */
function layerCanvas(depth: number, width: number, height: number): Canvas {
  const [wide, high] = [width, height].map((size) => 2 ** Math.ceil(Math.log2(Math.max(32, size))));
  const key = `${depth} ${wide} ${high}`;
  const sheet = sheets.get(key) ?? canvasOf(wide, high);
  sheets.set(key, sheet);
  return sheet;
}

/** Returns the box of a path, or null if it has commands that figures don't use. */
function boxOf(d: string): DOMRect | null {
  if (/[^MLCaZ\d\s.,-]/.test(d)) return null;
  const [xs, ys]: number[][] = [[], []];
  for (const [, command, text] of d.matchAll(/([MLCa])([^MLCaZ]*)/g)) {
    const numbers = text
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    if (command === 'a') {
      const [, ry, , , , way] = numbers;
      const [x, y] = [xs[xs.length - 1], ys[ys.length - 1]];
      xs.push(x, x + way);
      ys.push(y - ry, y + ry, y);
    } else for (const [i, value] of numbers.entries()) (i % 2 ? ys : xs).push(value);
  }
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return new DOMRect(x, y, Math.max(...xs) - x, Math.max(...ys) - y);
}

function drawPath(canvas: Canvas, path: Path2D, attributes: Attributes): void {
  if (attributes.transform) canvas.save();
  applyTransform(canvas, attributes.transform);
  if (attributes.fill !== 'none') {
    canvas.fillStyle = attributes.fill ?? '#000';
    canvas.globalAlpha = Number(attributes['fill-opacity'] ?? 1);
    canvas.fill(path);
  }
  if (attributes.stroke) {
    canvas.strokeStyle = attributes.stroke;
    canvas.globalAlpha = Number(attributes['stroke-opacity'] ?? 1);
    canvas.lineWidth = Number(attributes['stroke-width'] ?? 1);
    canvas.lineJoin = (attributes['stroke-linejoin'] ?? 'miter') as CanvasLineJoin;
    canvas.lineCap = (attributes['stroke-linecap'] ?? 'butt') as CanvasLineCap;
    canvas.stroke(path);
  }
  if (attributes.transform) canvas.restore();
}

function applyTransform(canvas: Canvas, transform = ''): void {
  for (const [, kind, numbers] of transform.matchAll(TRANSFORM)) {
    const [x, y, z] = numbers
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    if (kind === 'translate') canvas.translate(x, y ?? 0);
    else if (kind === 'scale') canvas.scale(x, y ?? x);
    else if (kind === 'rotate') {
      // About a point, if one is given.
      const [px, py] = [y ?? 0, z ?? 0];
      canvas.translate(px, py);
      canvas.rotate((x * Math.PI) / 180);
      canvas.translate(-px, -py);
    } else throw new Error(`figures are not moved by "${kind}"`);
  }
}
