import { GameMode } from '../content/GameMode';
import type { Scene } from '../foundation/Scene';
import { LanLine } from '../netplay/LanLine';
import { goHome } from './goHome';
import { Matching } from './Matching';
import { openScene } from './openScene';
import { waitForOther } from './waitForOther';

/** Another fight against somebody at the other end of a line; false when this one had none. */
export function askOther(screen: Scene): boolean {
  if (GameMode.isNetwork()) {
    openScene(new Matching());
  } else if (GameMode.isLan()) {
    waitForOther(screen, '等待对方选择');
    LanLine.I.currentMsg = { continueGame: true };
  }
  return GameMode.isRealPersonBattle();
}

/** Enough for tonight. Whoever waits at the other end of a line learns of it. */
export function partFromOther(): void {
  if (GameMode.isLan()) LanLine.I.currentMsg = { continueGame: false };
  goHome();
}
