import type { Bitmap } from '../engine/Bitmap';
import type { Display } from '../engine/Display';
import { UI } from '../foundation/UI';

/** Adds a black curtain as wide as the window, with its middle at `x`. It hides the change to a fight. */
export function hangCurtain(screen: Display, x: number): Bitmap {
  const curtain = UI.addPic(screen, 'blackTop_png', x, UI.WINSIZE_H / 2, true);
  if (curtain.width > 0) curtain.scaleX = UI.WINSIZE_W / curtain.width;
  return curtain;
}
