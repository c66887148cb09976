import type { Keyframe } from '../../src/foundation/MovieData';
import type { Drawing } from '../art/Drawing';
import { radians } from '../art/forms';
import type { Cel } from '../figure/contract';
import { layer, type Placed, short } from './layers';

/** The pictures of one movie: equal drawings share a key. */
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

  /** Puts a drawing down with its 0, 0 on the keyframe's place, about which it turns and stretches. */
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

/** Pixels drawn for each stage pixel of a figure: the camera comes close. */
export const FIGURE_DENSITY = 2.25;

/** Cels of one move or clip, at its place on the timeline. */
export interface Scene {
  readonly from: number;
  /** The first frame after it: what stands at the end of the drawn part is held up to here. */
  readonly to: number;
  readonly brief: { readonly length: number };
  readonly cels: readonly Cel[];
}

/** From back to front. What comes before "back" lies behind both fighters, whoever brings it. */
const LAYERS = ['sky', 'far', 'round', 'back', 'body', 'front', 'light'] as const;

/** The picture layers of a timeline, from back to front. By the name "body" the fight finds whom to let breathe. */
export function pictureLayers(book: PictureBook, scenes: readonly Scene[], breathes = false): Keyframe[][] {
  return LAYERS.map((name) => {
    const placed = scenes.flatMap((scene) => celsOf(book, scene, (cel) => (cel.layer ?? 'body') === name));
    const isBody = breathes && name === 'body';
    return goingOn(
      layer(isBody ? placed.map((one) => ({ ...one, key: { ...one.key, mcName: name } })) : placed),
    );
  }).filter((keyframes) => keyframes.length > 0);
}

/** A picture that is only put down otherwise needn't be named again. */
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
