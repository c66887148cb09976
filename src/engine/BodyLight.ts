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

/** Air before somebody hides so much of him, and is so bright itself. */
const [HIDDEN, PALE] = [0.36, 0.27];

/** What the tint takes away and how strong the edge is, then the colour of the edge; without one, that of the air. */
const [near, far] = [new Uint8Array(8), new Uint8Array(8)];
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
    const kept = channels(tint).slice(0, 3);
    near.set(kept.map((channel) => 255 - channel));
    BodyLight.flash(edge);
    // Air is deep, and so it has more of the tint than he. In the dark it is not seen.
    const air = kept.map((channel) => (near[3] > 0 ? (channel ** 2 / 255) * PALE : 0));
    far.set([...kept.map((channel) => 255 - channel * (1 - HIDDEN)), 0, ...air]);
  },

  /** Until it shines again, the edges of those who are near catch this colour. */
  flash(edge: string): void {
    const [red, green, blue, strength] = channels(edge);
    near.set([strength, red, green, blue], 3);
  },

  /** On one picture: the light, how large a pixel is in its sheet, and where it ends to the right and above. */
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
