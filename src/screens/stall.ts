import { GameMode } from '../content/GameMode';
import type { Display } from '../engine/Display';
import { Resources } from '../engine/Resources';
import { SheetFilm } from '../engine/SheetFilm';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { UI } from '../foundation/UI';
import { dropIn } from './arrive';
import { RETURN } from './hearDevice';
import { ReturnLayer } from './ReturnLayer';

/**
 * Builds the background of a selection screen: a market stall, a light that swings above it, and the title. Returns the
 * stall, so that it can be animated.
 */
export function buildStall(screen: Scene, stall: string, title: string, titleY = 50): Display {
  const [x, y] = [UI.WINSIZE_W / 2, UI.WINSIZE_H / 2];
  UI.addBg(screen);
  UI.addPic(screen, 'select_floor_png', x, UI.WINSIZE_H - 42, true);
  const furniture = UI.addPic(screen, stall, x, y, true);
  const light = new SheetFilm(Resources.getSheet('selectHeroBg_json'), 'bg');
  light.position.set(x, y);
  light.centerAnchor();
  if (light.height > 0) light.setScale(UI.WINSIZE_H / light.height);
  screen.addChild(light);
  UI.cover(screen, light);
  dropIn(UI.addPic(screen, title, x, titleY, true));
  return furniture;
}

export function askReturn(screen: Scene, warning = ''): void {
  SceneManager.Instance.pushScene(new ReturnLayer(screen, warning));
}

/** Adds the button that leads back to the main menu. `warning` is called at each tap. */
export function addReturn(screen: Scene, warning = () => ''): Display {
  const ask = () => askReturn(screen, warning());
  const button = UI.addBtn(screen, 'control_cancel_png', 60, 60, true, ask);
  button.name = RETURN;
  return button;
}

/** Adds the same button, but hides it in matches against another player, who would be left waiting. */
export function addReturnUnlessAwaited(screen: Scene): void {
  addReturn(screen).visible = !GameMode.isRealPersonBattle();
}
