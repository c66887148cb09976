import { PlayerCtrl } from '../control/PlayerCtrl';
import { GameCtrl } from '../fight/GameCtrl';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { screenHooks } from '../netplay/screenHooks';
import { ConnectionNotice } from './ConnectionNotice';
import { FightloadScene } from './FightloadScene';
import { GameScene } from './GameScene';
import { goHome } from './goHome';
import { HomeScene } from './HomeScene';
import { LanPage } from './LanPage';
import { MeetingScene } from './MeetingScene';
import { openScene } from './openScene';
import { SelectHero } from './SelectHero';

/** Opens the fighter selection. Players who have just met see a greeting first. */
function choose(): void {
  const { currentScene } = SceneManager.Instance;
  const goOn = () => {
    // The opponent may have left during the greeting.
    if (MatchLayer.isInRoom || LanLine.I.connect) openScene(new SelectHero(1));
  };
  if (currentScene instanceof MeetingScene) currentScene.welcome(goOn);
  else goOn();
}

/** Lets the fight go on after a lost connection. Sends the held buttons again, because they may not have arrived. */
function fightOn(): void {
  ConnectionNotice.remove();
  for (const { owerKeyBoardMode: player } of GameCtrl.I.currentFighters())
    if (player instanceof PlayerCtrl && player.seat.isLocal) player.sendHeld();
}

/** Fills in the functions through which the network code opens screens. */
export function setScreenHooks(): void {
  Object.assign(screenHooks, {
    choose,
    load: () => openScene(new FightloadScene()),
    fight: () => openScene(new GameScene()),
    home: () => {
      if (!(SceneManager.Instance.currentScene instanceof HomeScene)) goHome();
    },
    awaitOpponent: (seconds) => ConnectionNotice.show('等待对方', seconds),
    awaitConnection: () => ConnectionNotice.show('线断了，正在找回来'),
    resumeFight: fightOn,
    lan: () => openScene(new LanPage()),
    notice: (text: string) => UI.toast(text),
  } satisfies typeof screenHooks);
}
