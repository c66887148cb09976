import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { goHome } from './goHome';
import { RETURN } from './hearDevice';
import { LanternLine } from './LanternLine';
import { sink } from './sink';

/** Milliseconds until the player may stop waiting. */
const WAY_OUT_DELAY_MS = 15_000;

/** Shows that the other player is still choosing. The network code opens the next screen. */
export function waitForOther(screen: Scene, says = '等待对方选择...'): void {
  const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
  UI.addShelter(screen);
  const line = new LanternLine();
  line.position.set(x, 96);
  screen.addChild(line).call();
  // Below the middle, where notices appear.
  UI.addText(screen, says, x, y + 56, true, 30, 0xffffff);
  offerWayOut(screen, y + 130);
}

/** Adds a button that stops the waiting. It appears late, because the other player may just be slow. */
export function offerWayOut(screen: Scene, y: number): void {
  screen.after(WAY_OUT_DELAY_MS, () => {
    sink(UI.addBtnTouch(screen, 'meetStop_png', UI.WINSIZE_W / 2, y, true, goHome)).name = RETURN;
  });
}
