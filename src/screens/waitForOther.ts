import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { goHome } from './goHome';
import { RETURN } from './hearDevice';
import { LanternLine } from './LanternLine';
import { sink } from './sink';

/** Whoever has waited so long may get up. */
const PATIENCE = 15_000;

/** All is said at this device; the line goes on when the other player has chosen, too. */
export function waitForOther(screen: Scene, says = '等待对方选择...'): void {
  const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
  UI.addShelter(screen);
  const line = new LanternLine();
  line.position.set(x, 96);
  screen.addChild(line).call();
  // A notice may come across the middle.
  UI.addText(screen, says, x, y + 56, true, 30, 0xffffff);
  offerWayOut(screen, y + 130);
}

/** Not at once: the other one may only be slow. */
export function offerWayOut(screen: Scene, y: number): void {
  screen.after(PATIENCE, () => {
    sink(UI.addBtnTouch(screen, 'meetStop_png', UI.WINSIZE_W / 2, y, true, goHome)).name = RETURN;
  });
}
