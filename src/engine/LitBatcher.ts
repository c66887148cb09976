import { Bitmap } from './Bitmap';
import { BodyLight } from './BodyLight';
import { LitShader } from './LitShader';
import {
  type BatchableElement,
  type BatcherOptions,
  type DefaultBatchableMeshElement,
  type DefaultBatchableQuadElement,
  type DefaultBatchElements,
  DefaultBatcher,
  type Texture,
  type VertexFormat,
} from './pixi';
import { SoftSprite } from './SoftSprite';
import { stage } from './Stage';

/**
 * Layout of a vertex in 32-bit words: position (2), texture coordinates (2), colour, texture id, then from `LIGHT_AT`
 * the light (4), half a pixel of the sheet (2) and the enlargement beyond `MIN_ENLARGEMENT`. `VERTEX_WORDS` is
 * the number of words.
 */
const [LIGHT_AT, VERTEX_WORDS] = [6, 13];
/** Attributes added to those of PixiJS, and the word at which each begins. Some phones allow only 8 in total. */
const ADDED: readonly (readonly [name: string, format: VertexFormat, at: number])[] = [
  ['aShade', 'unorm8x4', LIGHT_AT],
  ['aEdge', 'unorm8x4', LIGHT_AT + 1],
  ['aSheet', 'unorm16x4', LIGHT_AT + 2],
  ['aSharpen', 'float32x3', LIGHT_AT + 4],
];

/** Textures enlarged by no more than this factor are not sharpened. */
const MIN_ENLARGEMENT = 1.05;

export interface Drawn extends BatchableElement, DefaultBatchElements {
  readonly texture: Texture;
  readonly renderable?: { readonly parent: unknown };
}

interface Corners {
  readonly positions: ArrayLike<number>;
  readonly uvs: ArrayLike<number>;
  readonly from: number;
  readonly count: number;
}

/**
 * Writes the vertices of everything that is drawn, with the light on bodies and the values that sharpen enlarged
 * textures.
 */
export class LitBatcher extends DefaultBatcher {
  /** Whether enlarged textures are sharpened. The page turns it off on slow devices. */
  static sharpens = true;
  private static shaders: { readonly plain: LitShader; readonly sharpening: LitShader } | null = null;

  private readonly quad = { positions: new Float64Array(8), uvs: new Float32Array(8), from: 0, count: 4 };

  constructor(options: BatcherOptions) {
    super(options);
    LitBatcher.shaders ??= {
      plain: new LitShader(options.maxTextures, false),
      sharpening: new LitShader(options.maxTextures, true),
    };
    this.shader = LitBatcher.shaders.plain;
    this.vertexSize = VERTEX_WORDS;
    const { attributes, buffers } = this.geometry;
    const stride = VERTEX_WORDS * 4;
    for (const attribute of Object.values(attributes)) attribute.stride = stride;
    for (const [name, format, at] of ADDED) {
      this.geometry.addAttribute(name, { buffer: buffers[0], format, stride, offset: at * 4 });
    }
  }

  /** Chooses the shader for the next batch. */
  chooseShader(elements: readonly Drawn[]): void {
    const { shaders } = LitBatcher;
    if (shaders) this.shader = elements.some(isSharpened) ? shaders.sharpening : shaders.plain;
  }

  override packAttributes(
    element: DefaultBatchableMeshElement & Drawn,
    floats: Float32Array,
    words: Uint32Array,
    at: number,
    textureId: number,
  ): void {
    const { attributeOffset: from, attributeSize: count, positions, renderable, texture, uvs } = element;
    const light = renderable instanceof SoftSprite ? BodyLight.on(texture, renderable.isFar) : BodyLight.NONE;
    writeVertices({ positions, uvs, from, count }, element, light, floats, words, at, textureId);
  }

  override packQuadAttributes(
    element: DefaultBatchableQuadElement & Drawn,
    floats: Float32Array,
    words: Uint32Array,
    at: number,
    textureId: number,
  ): void {
    const { quad } = this;
    const { positions, uvs } = quad;
    const { minX, minY, maxX, maxY } = element.bounds;
    positions[0] = positions[6] = minX;
    positions[1] = positions[3] = minY;
    positions[2] = positions[4] = maxX;
    positions[5] = positions[7] = maxY;
    const sheet = element.texture.uvs;
    uvs[0] = sheet.x0;
    uvs[1] = sheet.y0;
    uvs[2] = sheet.x1;
    uvs[3] = sheet.y1;
    uvs[4] = sheet.x2;
    uvs[5] = sheet.y2;
    uvs[6] = sheet.x3;
    uvs[7] = sheet.y3;
    writeVertices(quad, element, BodyLight.NONE, floats, words, at, textureId);
  }
}

/** How far a texture with `keepsEdges` is enlarged beyond `MIN_ENLARGEMENT`. 0 for all others. */
function excessOf({ renderable, texture, transform: { a, b, c, d } }: Drawn): number {
  if (!(renderable?.parent instanceof Bitmap && renderable.parent.keepsEdges)) return 0;
  const enlarged = (Math.sqrt(Math.abs(a * d - b * c)) * stage.scaleY) / texture.source.resolution;
  return Math.max(0, enlarged - MIN_ENLARGEMENT);
}

export const isSharpened = (element: Drawn): boolean => LitBatcher.sharpens && excessOf(element) > 0;

function writeVertices(
  { positions, uvs, from, count }: Corners,
  element: Drawn,
  light: Uint32Array,
  floats: Float32Array,
  words: Uint32Array,
  start: number,
  textureId: number,
): void {
  const { color, roundPixels, texture, transform } = element;
  const { a, b, c, d, tx, ty } = transform;
  const { pixelWidth, pixelHeight } = texture.source;
  const excess = excessOf(element);
  const sheet = (textureId << 16) | roundPixels;
  let at = start;
  for (let i = from * 2; i < (from + count) * 2; i += 2) {
    const x = positions[i];
    const y = positions[i + 1];
    floats[at] = a * x + c * y + tx;
    floats[at + 1] = d * y + b * x + ty;
    floats[at + 2] = uvs[i];
    floats[at + 3] = uvs[i + 1];
    words[at + 4] = color;
    words[at + 5] = sheet;
    words[at + 6] = light[0];
    words[at + 7] = light[1];
    words[at + 8] = light[2];
    words[at + 9] = light[3];
    floats[at + 10] = 0.5 / pixelWidth;
    floats[at + 11] = 0.5 / pixelHeight;
    floats[at + 12] = excess;
    at += VERTEX_WORDS;
  }
}
