import { GameConfig } from '../content/GameConfig';
import { stage } from '../engine/Stage';
import { Scene } from '../foundation/Scene';
import { UI } from '../foundation/UI';
import { openScene } from '../screens/openScene';
import { ResfailorScene } from '../screens/ResfailorScene';
import { DesktopFight } from './DesktopFight';
import { GameOverState } from './GameOverState';
import { GameUI } from './GameUI';
import { MainGame } from './MainGame';
import { TitleState } from './TitleState';

/** The screen on which the keyboard game runs. */
export class DesktopScene extends Scene {
  override get isEntrance(): boolean {
    return true;
  }

  override onEnter(): void {
    const game = MainGame.I;
    Object.assign(GameConfig.GAME_SIZE, { x: UI.WINSIZE_W, y: UI.WINSIZE_H });
    game.initlize(
      this,
      stage,
      () => game.goLogo(),
      () => openScene(new ResfailorScene(new DesktopScene())),
    );
  }

  override onExit(): void {
    GameUI.closeAlert();
    GameUI.closeConfrim();
    MainGame.I.close();
  }
}

/** Opens the earlier form of the game, for one keyboard: "?screen=desktop". */
export function openDesktop(): void {
  MainGame.I.roads = {
    title: () => new TitleState(),
    fight: () => openScene(new DesktopFight()),
    home: openDesktop,
    end: () => new GameOverState(),
  };
  openScene(new DesktopScene());
}
