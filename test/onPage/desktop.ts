import { GameCtrl } from '../../src/fight/GameCtrl';
import { Ress } from '../../src/foundation/Ress';
import { SetBtnGroup } from '../../src/legacy/SetBtnGroup';
import { GameScene } from '../../src/screens/GameScene';
import { HomeScene } from '../../src/screens/HomeScene';
import { openScene } from '../../src/screens/openScene';
import { SettingScene } from '../../src/screens/SettingScene';

/** The part of the test of the desktop screen that runs on the page. */

/** Returns the selected entry of the list that receives the keys. */
export function selectedEntry(): string {
  const list = SetBtnGroup['open'].findLast(({ keyEnable }) => keyEnable);
  return list?.['_btns'][list['_arrowIndex']]?.label ?? '';
}

export const places = (): number[] => GameCtrl.I.currentFighters().map(({ x }) => x);

export function haveBothControl(): boolean {
  const fighters = GameCtrl.I.currentFighters();
  return fighters.length === 2 && fighters.every(({ owerKeyBoardMode }) => owerKeyBoardMode?.enabled());
}

export const gameTime = (): number => GameCtrl.I.gameRunData.gameTime;
export const isInFight = (): boolean => GameCtrl.I.currentFighters().length > 0;
export const isDecided = (): boolean => GameCtrl.I.isCountingDown;

/** Player 1 loses the match: the last fighter has less health when the time is over. */
export function lose(): void {
  const { p1FighterGroup } = GameCtrl.I.gameRunData;
  p1FighterGroup.fighter2 = p1FighterGroup.fighter3 = null;
  GameCtrl.I.currentFighters()[0].hp = 1;
  GameCtrl.I.timeover();
}

export function shows(picture: string): boolean {
  const texture = Ress.getTexture(`${picture}_png`);
  const shown = GameScene.instance?.children ?? [];
  return shown.some((child) => 'texture' in child && child.texture === texture);
}

export const openHome = (): void => openScene(new HomeScene());
export const openSettings = (): void => openScene(new SettingScene());
