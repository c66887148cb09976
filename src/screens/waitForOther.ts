import { GameMode } from '../content/GameMode';
import type { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { HomeScene } from './HomeScene';
import { LanternLine } from './LanternLine';
import { openScene } from './openScene';
import { sink } from './sink';

/** Whoever has waited so long may get up. */
const PATIENCE = 15_000;

/** All is said at this device; the line goes on when the other player has chosen, too. */
export function waitForOther(screen: Scene, says = '等待对方选择...'): void {
  const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
  UI.addShelter(screen);
  const line = new LanternLine();
  line.position.set(x, 60);
  screen.addChild(line).call();
  // A notice may come across the middle.
  UI.addText(screen, says, x, y + 56, true, 30, 0xffffff);
  const offerWayOut = () => {
    if (screen.isOnStage) sink(UI.addBtnTouch(screen, 'meetStop_png', x, y + 124, true, getUp));
  };
  screen.setTimeout(offerWayOut, null, PATIENCE);
}

/** The other one is told by the line. */
function getUp(): void {
  if (GameMode.isLan()) LanLine.I.close();
  else MatchLayer.FinishRoom();
  openScene(new HomeScene());
}
