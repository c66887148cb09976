import { Clock } from '../../src/engine/Clock';
import { Display } from '../../src/engine/Display';
import type { Container } from '../../src/engine/pixi';
import { stage } from '../../src/engine/Stage';
import { TextField } from '../../src/engine/TextField';
import { Ress } from '../../src/foundation/Ress';
import { SceneManager } from '../../src/foundation/SceneManager';

/** The part of `PagePlayer` that runs on the page. */

export const screen = (): string => SceneManager.Instance.currentScene?.constructor.name ?? '';

export function wait(frames: number): void {
  Clock.step(frames);
}

/** Returns all digits on the screen that stand alone, in drawing order. */
export function readDigits(node: Container = stage): string {
  if (!node.visible) return '';
  if (node instanceof TextField) return /^\d$/.test(node.text) ? node.text : '';
  return node.children.map(readDigits).join('');
}

/** Returns the middle of a picture in page pixels, or null while the picture is hidden, moving or off the screen. */
export function find(picture: string): { x: number; y: number } | null {
  const texture = Ress.getTexture(`${picture}_png`);
  const search = (node: Container): Display | null => {
    if (!node.visible || node.alpha === 0 || (node instanceof Display && !node.touchChildren)) return null;
    for (const child of [...node.children].reverse()) {
      const found = search(child);
      if (found) return found;
    }
    return texture && node instanceof Display && 'texture' in node && node.texture === texture ? node : null;
  };
  const found = search(stage);
  if (!found) return null;
  const before = found.getTransformedBounds(stage);
  Clock.step();
  const { x, y, width, height } = found.getTransformedBounds(stage);
  if (Math.hypot(x - before.x, y - before.y) > 2) return null;
  const [left, top] = [x + width / 2, y + height / 2];
  if (left < 0 || top < 0 || left > stage.stageWidth || top > stage.stageHeight) return null;
  const { onPage } = stage;
  return { x: onPage.left + left * onPage.scale, y: onPage.top + top * onPage.scale };
}
