import type { Scene } from '../foundation/Scene';
import { openScene } from './openScene';

let menu: () => Scene;

/** Says which screen all others lead back to. It leads to all of them: so that they need not know it in turn. */
export function homeIs(open: () => Scene): void {
  menu = open;
}

/** To the main menu, from wherever one is. */
export function goHome(): void {
  openScene(menu());
}
