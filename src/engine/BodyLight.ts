import type { Texture } from './pixi';

/** The light of a place, as hex colours. */
export interface Light {
  /** Lies over a whole body, as glass would. */
  readonly tint: string;
  /** Catches the edge that looks towards the light; a fourth pair of digits says how much. */
  readonly edge: string;
}

/** Sixteen bits hold a share of a sheet, or a sixteenth of it more finely. */
const [SHARE, FINE_SHARE] = [0xffff, 0xffff * 16];

/** What the tint takes away and how strong the edge is, then the colour of the edge. */
const colors = new Uint8Array(8);
const words = new Uint32Array(4);
const bytes = new Uint8Array(words.buffer);
const shares = new Uint16Array(words.buffer);

/**
 * The light in which bodies stand. Every corner of what is drawn carries its own, four words long: so bodies are drawn in
 * one go with all else.
 */
export const BodyLight = {
  /** Of whatever is no body. */
  NONE: new Uint32Array(4),

  /** From now on bodies stand in this light. */
  shine({ tint, edge }: Light): void {
    const [red, green, blue, strength] = channels(edge);
    const taken = channels(tint).map((channel) => 255 - channel);
    colors.set([...taken.slice(0, 3), strength, red, green, blue]);
  },

  /** On one picture: the light, how large a pixel is in its sheet, and where it ends to the right and above. */
  on({ orig, textureMatrix, uvs }: Texture): Uint32Array {
    const { a, d } = textureMatrix.mapCoord;
    bytes.set(colors);
    shares[4] = (a / orig.width) * FINE_SHARE;
    shares[5] = (d / orig.height) * FINE_SHARE;
    shares[6] = uvs.x1 * SHARE;
    shares[7] = uvs.y0 * SHARE;
    return words;
  },
};

const channels = (color: string): number[] =>
  [1, 3, 5, 7].map((i) => Number.parseInt(color.slice(i, i + 2) || 'ff', 16));
