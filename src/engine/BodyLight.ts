import type { Texture } from './pixi';

/** The light on a stage, as hex colours. */
export interface Light {
  /** Multiplies the colours of the whole body. */
  readonly tint: string;
  /** Colour of the edges that face the light. An optional fourth pair of digits is its strength. */
  readonly edge: string;
}

/**
 * Factors that turn a share of a sheet's size, from 0 to 1, into a 16-bit number. `FINE_SHARE` is for shares below
 * 1/16, which need more precision.
 */
const [SHARE, FINE_SHARE] = [0xffff, 0xffff * 16];

/** Haze in front of distant bodies: the share of their colour that it hides, and its own brightness. */
const [HAZE_SHARE, HAZE_BRIGHTNESS] = [0.36, 0.27];

/**
 * The light on near and on distant bodies, in bytes: what the tint removes from red, green and blue, the strength of
 * the edge light, and its colour. For distant bodies the strength is 0 and the colour is that of the haze.
 */
const [near, far] = [new Uint8Array(8), new Uint8Array(8)];
const words = new Uint32Array(4);
const bytes = new Uint8Array(words.buffer);
const shares = new Uint16Array(words.buffer);

/**
 * The light on fighters and assists. Every vertex carries its light in four 32-bit words, so that bodies are drawn in
 * the same batch as everything else.
 */
export const BodyLight = {
  /** For everything that isn't a body. */
  NONE: new Uint32Array(4),

  /** Sets the light for all bodies. */
  shine({ tint, edge }: Light): void {
    const kept = channels(tint).slice(0, 3);
    near.set(kept.map((channel) => 255 - channel));
    BodyLight.flash(edge);
    // Squared, because the tint colours haze more than bodies. On dark stages, without an edge light, haze is black.
    const air = kept.map((channel) => (near[3] > 0 ? (channel ** 2 / 255) * HAZE_BRIGHTNESS : 0));
    far.set([...kept.map((channel) => 255 - channel * (1 - HAZE_SHARE)), 0, ...air]);
  },

  /** Changes the edge colour of near bodies until the next `shine`. */
  flash(edge: string): void {
    const [red, green, blue, strength] = channels(edge);
    near.set([strength, red, green, blue], 3);
  },

  /**
   * Returns the four words for a texture: the light, the size of a stage pixel in its sheet, and the texture's right
   * and top border there.
   */
  on({ orig, textureMatrix, uvs }: Texture, isFar: boolean): Uint32Array {
    const { a, d } = textureMatrix.mapCoord;
    bytes.set(isFar ? far : near);
    shares[4] = (a / orig.width) * FINE_SHARE;
    shares[5] = (d / orig.height) * FINE_SHARE;
    shares[6] = uvs.x1 * SHARE;
    shares[7] = uvs.y0 * SHARE;
    return words;
  },
};

const channels = (color: string): number[] =>
  [1, 3, 5, 7].map((i) => Number.parseInt(color.slice(i, i + 2) || 'ff', 16));
