import { GameMode } from '../content/GameMode';
import type { Scene } from '../foundation/Scene';
import { LanLine } from '../netplay/LanLine';
import { goHome } from './goHome';
import { Matching } from './Matching';
import { openScene } from './openScene';
import { waitForOther } from './waitForOther';

/** After a match over a connection, leads to the next one. Returns false after all other matches. */
export function askOther(screen: Scene): boolean {
  if (GameMode.isNetwork()) {
    openScene(new Matching());
  } else if (GameMode.isLan()) {
    waitForOther(screen, '等待对方选择');
    LanLine.I.currentMsg = { continueGame: true };
  }
  return GameMode.isRealPersonBattle();
}

/** Goes to the main menu. In a local network the other player is told. */
export function partFromOther(): void {
  if (GameMode.isLan()) LanLine.I.currentMsg = { continueGame: false };
  goHome();
}
