import { LitBatcher } from '../../src/engine/LitBatcher';
import { SharpTextures } from '../../src/engine/SharpTextures';

/** The part of the test of pictures that runs on the page. */

/** Loses the WebGL context, draws without it, and restores it. */
export async function loseContext(): Promise<void> {
  const canvas = document.querySelector('canvas')!;
  const extension = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  const hear = (type: string) => new Promise((go) => canvas.addEventListener(type, go, { once: true }));
  extension.loseContext();
  await hear('webglcontextlost');
  // The context can be restored only after all listeners have run.
  await new Promise((go) => setTimeout(go));
  globalThis.step?.(0);
  extension.restoreContext();
  await hear('webglcontextrestored');
}

const { painter } = SharpTextures;

/** Keeps the game from drawing sharper textures by itself. */
export function disableSharpTextures(): void {
  SharpTextures.painter = null;
}

/** Draws the textures of a movie again, sharper than on the sheets. Returns their number. */
export async function drawSharpTextures(movie: string): Promise<number> {
  SharpTextures.painter = painter;
  Object.defineProperty(navigator, 'hardwareConcurrency', { value: 8 });
  await SharpTextures.draw([movie]);
  return SharpTextures['drawn'].size;
}

export function dropSharpTextures(): void {
  SharpTextures.drop();
}

const { chooseShader } = LitBatcher.prototype;

/** Draws the current frame again. Returns the number of shaders that its batches use. */
export function countShaders(): number {
  const used = new Set<unknown>();
  LitBatcher.prototype.chooseShader = function (elements) {
    chooseShader.call(this, elements);
    used.add(this.shader);
  };
  globalThis.step?.(0);
  return used.size;
}

/** Draws the current frame again, with the same shader for everything. */
export function drawWithOneShader(sharpens: boolean): void {
  LitBatcher.prototype.chooseShader = function () {
    this.shader = LitBatcher['shaders']![sharpens ? 'sharpening' : 'plain'];
  };
  globalThis.step?.(0);
}
