import { PlayerCtrl } from '../control/PlayerCtrl';
import { GameCtrl } from '../fight/GameCtrl';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { LanLine } from '../netplay/LanLine';
import { MatchLayer } from '../netplay/MatchLayer';
import { ways } from '../netplay/ways';
import { ConnectionNotice } from './ConnectionNotice';
import { FightloadScene } from './FightloadScene';
import { GameScene } from './GameScene';
import { goHome } from './goHome';
import { HomeScene } from './HomeScene';
import { LanPage } from './LanPage';
import { Matching } from './Matching';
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

/** Fills in `ways`, through which the network code opens screens. */
export function openNetWays(): void {
  Object.assign(ways, {
    choose,
    load: () => openScene(new FightloadScene()),
    fight: () => openScene(new GameScene()),
    home: () => {
      if (!(SceneManager.Instance.currentScene instanceof HomeScene)) goHome();
    },
    awaitOther: (seconds) => ConnectionNotice.show('等待对方', seconds),
    awaitLine: () => ConnectionNotice.show('线断了，正在找回来'),
    resumeFight: fightOn,
    lan: () => openScene(new LanPage()),
    meet: () => openScene(new Matching()),
    notice: (text: string) => UI.toast(text),
  } satisfies typeof ways);
}
