import { GameMode } from '../content/GameMode';
import { Resources } from '../engine/Resources';
import { SheetFilm } from '../engine/SheetFilm';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { ReturnLayer } from './ReturnLayer';

/** Where one chooses: the stall with the light that swings above it, and the question of the evening. */
export function buildStall(screen: Scene, stall: string, titleY = 50): void {
  const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
  UI.addBg(screen);
  UI.addPic(screen, 'select_floor_png', x, UI.WINSIZE_H - 42, true);
  UI.addPic(screen, stall, x, y, true);
  const light = new SheetFilm(Resources.getSheet('selectHeroBg_json'), 'bg');
  light.position.set(x, y);
  light.centerAnchor();
  if (light.height > 0) light.setScale(UI.WINSIZE_H / light.height);
  screen.addChild(light);
  UI.cover(screen, light);
  UI.addPic(screen, 'SelectHero_title_png', x, titleY, true);
}

/** Who plays against somebody far away can't leave him sitting there. */
export function addReturn(screen: Scene): void {
  const ask = () => SceneManager.Instance.pushScene(new ReturnLayer(screen));
  const back = UI.addBtn(screen, 'control_cancel_png', 60, 60, true, ask);
  back.visible = !GameMode.isRealPersonBattle();
}

/** All is said at this device; the line goes on when the other player has chosen, too. */
export function waitForOther(screen: Scene): void {
  UI.addShelter(screen);
  UI.addText(screen, '等待对方选择...', UI.WINSIZE_W / 2, UI.WINSIZE_H / 2, true, 30, 0xffffff);
}
