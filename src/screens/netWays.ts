import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { ways } from '../netplay/ways';
import { FightloadScene } from './FightloadScene';
import { GameScene } from './GameScene';
import { HomeScene } from './HomeScene';
import { LanPage } from './LanPage';
import { Matching } from './Matching';
import { MeetingScene } from './MeetingScene';
import { openScene } from './openScene';
import { SelectHero } from './SelectHero';

/** Two who have just met see it before they choose; who fight again know each other. */
function choose(): void {
  const { currentScene } = SceneManager.Instance;
  const goOn = () => openScene(new SelectHero(1));
  if (currentScene instanceof MeetingScene) currentScene.welcome(goOn);
  else goOn();
}

/** Shows a line to another player the screens to which it leads. */
export function openNetWays(): void {
  Object.assign(ways, {
    choose,
    load: () => openScene(new FightloadScene()),
    fight: () => openScene(new GameScene()),
    home: () => {
      if (!(SceneManager.Instance.currentScene instanceof HomeScene)) openScene(new HomeScene());
    },
    lan: () => openScene(new LanPage()),
    meet: () => openScene(new Matching()),
    notice: (text: string) => UI.toast(text),
  } satisfies typeof ways);
}
