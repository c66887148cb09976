import type { Display } from '../engine/Display';
import type { MivraClip } from './MivraClip';
import type { PictureSet } from './PictureSet';
import type { Cel, Layer, Thing } from './Timeline';
import { ZImage } from './ZImage';

export type MovieChild = MivraClip | ZImage;

/** What the layers of a clip need to create children. */
export interface ClipParts {
  readonly pictures: PictureSet;
  /** The movie's name, by which replacement textures are found. */
  readonly fileName: string;
  readonly scale: number;
  clip(symbol: string, jumping: boolean): MivraClip;
}

/** The current state of one layer. */
interface Slot {
  /** Index of the shown cel. A cel is a keyframe of the layer. */
  cel: number;
  /** Index of the cel that belongs to the clip's current frame. `foresee` may show another one meanwhile. */
  own: number;
  thing: Thing | null;
  child: MovieChild | null;
  /**
   * The game has moved the child elsewhere. The layer stays empty until the clip goes back or the layer shows another
   * `Thing`.
   */
  taken: boolean;
  /** Shows all textures of the layer. It is reused, so that a playing clip creates no garbage. */
  picture: ZImage | null;
}

/**
 * The children of a clip, one for each layer. A layer keeps its child from frame to frame as long as it shows the same
 * `Thing`, which is a symbol or a texture.
 */
export class ClipLayers {
  readonly slots: readonly Slot[];
  /** The layer that `keep` has changed, or -1, and the index of the cel that it shows for one more step. */
  private keptLayer = -1;
  private keptCel = 0;
  /** Height of the clip above the ground. */
  private height = 0;

  constructor(
    private readonly clip: Display,
    private readonly layers: readonly Layer[],
    private readonly parts: ClipParts,
  ) {
    this.slots = layers.map(() => ({
      cel: 0,
      own: 0,
      thing: null,
      child: null,
      taken: false,
      picture: null,
    }));
  }

  find(name: string): MovieChild | null {
    for (const { child } of this.slots) {
      if (child && child.name === name && child.parent === this.clip) return child;
    }
    return null;
  }

  each(visit: (child: MovieChild) => void): void {
    for (const { child } of this.slots) if (child && child.parent === this.clip) visit(child);
  }

  /** Shows a child as it is on another frame, also after the clip's next step. */
  keep(name: string, frame: number): void {
    this.foresee(name, frame);
    this.keptLayer = this.slots.findIndex(({ child }) => child?.name === name);
    this.keptCel = this.layers[this.keptLayer]?.celAt[frame] ?? 0;
  }

  /** Shows a frame. `again` is true if the clip has gone back, or has jumped to the frame that it already showed. */
  show(frame: number, again: boolean, jumping: boolean): void {
    const kept = jumping ? -1 : this.keptLayer;
    this.keptLayer = -1;
    for (let i = 0; i < this.layers.length; i++) {
      const slot = this.slots[i];
      const cel = i === kept ? this.keptCel : this.layers[i].celAt[frame];
      if (slot.child && slot.child.parent !== this.clip) {
        slot.child = slot.picture = null;
        slot.taken = true;
      }
      const returns = slot.taken && again;
      if (cel !== (jumping ? slot.cel : slot.own) || returns) this.put(i, cel, returns, jumping);
      slot.own = cel;
    }
  }

  /**
   * Shows a child as it is on another frame, until the clip jumps or reaches the next keyframe of the child's layer.
   */
  foresee(name: string, frame: number): void {
    for (let i = 0; i < this.layers.length; i++) {
      if (this.slots[i].child?.name !== name) continue;
      const cel = this.layers[i].celAt[frame] ?? this.slots[i].cel;
      if (cel !== this.slots[i].cel) this.put(i, cel, false, false);
      return;
    }
  }

  private put(layer: number, index: number, returns: boolean, jumping: boolean): void {
    const slot = this.slots[layer];
    const cel = this.layers[layer].cels[index];
    slot.cel = index;
    if (cel.thing !== slot.thing || returns) this.replace(layer, cel.thing, jumping);
    if (slot.child) place(slot.child, cel, this.height);
  }

  /** Sets the height of the clip above the ground. Grounded children stay on the ground. */
  rise(height: number): void {
    if (height === this.height) return;
    this.height = height;
    for (let i = 0; i < this.layers.length; i++) {
      const { child, cel } = this.slots[i];
      const { isGrounded, y } = this.layers[i].cels[cel];
      if (child && isGrounded) child.y = y + height;
    }
  }

  private replace(layer: number, thing: Thing | null, jumping: boolean): void {
    const slot = this.slots[layer];
    const old = slot.child;
    slot.thing = thing;
    slot.taken = false;
    slot.child = thing && this.childFor(slot, thing, jumping);
    if (slot.child === old) return;
    if (old) this.clip.removeChild(old);
    if (slot.child) this.clip.addChildAt(slot.child, this.indexAbove(layer));
  }

  private childFor(slot: Slot, { symbol, libName }: Thing, jumping: boolean): MovieChild {
    const { pictures, fileName, scale } = this.parts;
    if (symbol) return this.parts.clip(libName, jumping);
    const texture = pictures.get(libName);
    if (slot.picture) slot.picture.setTexture(texture, fileName, libName);
    else slot.picture = new ZImage(texture, fileName, libName);
    slot.picture.setMovieScale(scale);
    slot.picture.visible = true;
    return slot.picture;
  }

  private indexAbove(layer: number): number {
    for (let i = layer - 1; i >= 0; i--) {
      const below = this.slots[i].child;
      if (below && below.parent === this.clip) return this.clip.getChildIndex(below) + 1;
    }
    return 0;
  }
}

function place(child: MovieChild, cel: Cel, height: number): void {
  child.position.set(cel.x, cel.isGrounded ? cel.y + height : cel.y);
  child.scale.set(cel.scaleX, cel.scaleY);
  if (child.rotation !== cel.rotation) child.rotation = cel.rotation;
  if (child.skew.x !== cel.skewX) child.skew.x = cel.skewX;
  if (child.alpha !== cel.alpha) child.alpha = cel.alpha;
  if (child.name !== cel.name) child.name = cel.name;
  if (child.blendMode !== cel.blendMode) child.blendMode = cel.blendMode as typeof child.blendMode;
  if (cel.backdrop > 0) child.sinkToBackdrop(cel.backdrop);
  if (cel.filters || child.filterList.length > 0) child.filterList = cel.filters;
  if (child instanceof ZImage) child.img.position.set(cel.cx, cel.cy);
}
