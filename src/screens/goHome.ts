import type { Scene } from '../foundation/Scene';
import { openScene } from './openScene';

let menu: () => Scene;

/** Sets the screen that `goHome` opens. It can't be imported here, because it imports all other screens. */
export function homeIs(open: () => Scene): void {
  menu = open;
}

/** Opens the main menu. */
export function goHome(): void {
  openScene(menu());
}
