import type { Keyframe } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';
import { radians } from '../art/forms';
import type { Cel } from '../figure/contract';
import { layer, type Placed, short } from './layers';

/** The pictures of one movie. Equal drawings share a key. */
export class PictureBook {
  readonly pictures = new Map<string, Drawing>();
  private readonly keys = new Map<string, string>();
  private readonly known = new Map<Drawing, string>();

  keyOf(drawing: Drawing): string {
    const known = this.known.get(drawing);
    if (known) return known;
    const content = `${drawing.x} ${drawing.y} ${drawing.width} ${drawing.height} ${drawing.svg}`;
    let key = this.keys.get(content);
    if (!key) {
      key = `i_${this.keys.size + 1}`;
      this.keys.set(content, key);
      this.pictures.set(key, drawing);
    }
    this.known.set(drawing, key);
    return key;
  }

  /** Returns a keyframe that puts the drawing's origin at `x`, `y`, and turns and stretches it about that point. */
  keyframe(cel: Omit<Cel, 'from' | 'hold'>): Keyframe {
    const { drawing, x = 0, y = 0, turn = 0, stretchX = 1, stretchY = 1, slant = 0, alpha = 1 } = cel;
    const key: Keyframe = { libName: this.keyOf(drawing), x: short(x), y: short(y) };
    const [sin, cos] = [Math.sin(radians(turn)), Math.cos(radians(turn))];
    const [right, down] = [cos * stretchX, sin * stretchX];
    const [a, b, c, d] = [right, down, -sin * stretchY - slant * right, cos * stretchY - slant * down].map(
      short,
    );
    if (a !== 1) key.a = a;
    if (b !== 0) key.b = b;
    if (c !== 0) key.c = c;
    if (d !== 1) key.d = d;
    if (alpha !== 1) key.al = short(alpha);
    if (drawing.x !== 0) key.cx = drawing.x;
    if (drawing.y !== 0) key.cy = drawing.y;
    if (cel.layer === 'light') key.blendMode = 'add';
    const depth = LAYERS.indexOf('back') - LAYERS.indexOf(cel.layer ?? 'body');
    if (depth > 0) key.backdrop = depth;
    if (cel.grounded) key.grounded = true;
    return key;
  }
}

/** Pixels per stage pixel of a figure: enough for a close camera. */
export const FIGURE_DENSITY = 2.25;

/** The cels of one move or clip, with its place on the timeline. */
export interface Scene {
  readonly from: number;
  /** The first frame after it. The last pictures are held up to here. */
  readonly to: number;
  readonly brief: { readonly length: number };
  readonly cels: readonly Cel[];
}

/** From back to front. Layers before "back" lie behind both fighters, whichever fighter they belong to. */
const LAYERS = ['sky', 'far', 'round', 'back', 'body', 'front', 'light'] as const;

/** Picture layers from back to front. With `breathes`, the fight finds the body layer by the name "body". */
export function pictureLayers(book: PictureBook, scenes: readonly Scene[], breathes = false): Keyframe[][] {
  return LAYERS.map((name) => {
    const placed = scenes.flatMap((scene) => celsOf(book, scene, (cel) => (cel.layer ?? 'body') === name));
    const isBody = breathes && name === 'body';
    return goingOn(
      layer(isBody ? placed.map((one) => ({ ...one, key: { ...one.key, mcName: name } })) : placed),
    );
  }).filter((keyframes) => keyframes.length > 0);
}

/** Leaves out the name of a picture that is shown already and only moves. */
const goingOn = (keyframes: readonly Keyframe[]): Keyframe[] => {
  let shown = '';
  return keyframes.map((key) => {
    const { libName = '', ...rest } = key;
    if (libName !== '' && libName === shown) return rest;
    shown = libName;
    return key;
  });
};

function celsOf(book: PictureBook, scene: Scene, belongs: (cel: Cel) => boolean): Placed[] {
  return scene.cels
    .filter((cel) => belongs(cel) && cel.hold > 0 && cel.from < scene.brief.length)
    .map((cel) => {
      const end = cel.from + cel.hold;
      return {
        from: scene.from + cel.from,
        to: end >= scene.brief.length ? scene.to : scene.from + end,
        key: book.keyframe(cel),
      };
    });
}
