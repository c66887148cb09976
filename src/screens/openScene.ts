import { Resources } from '../engine/Resources';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { SubConfig } from '../platform/SubConfig';
import { Subcontractor } from '../startup/Subcontractor';
import { LoadScene } from './LoadScene';

/**
 * Opens a screen, after loading what it needs: `openScene(new SelectHero(2))`.
 *
 * A screen names the resource groups that it needs in `groups`; the default is what the menus need. If all of them are
 * loaded, the screen opens at once. Otherwise a loading screen loads them first, tries again after failures, and in the
 * end asks the player what to do. Pop-ups open over the current screen, with `SceneManager.Instance.pushScene`.
 *
 * For a delay, a screen uses `this.after`, which does nothing if the screen has closed by then. After any other wait it
 * asks `isCurrent(this)` whether it is still shown.
 */
export function openScene(scene: Scene): void {
  if (!Subcontractor.hasAll(scene.groups)) {
    SceneManager.Instance.changeScene(new LoadScene(scene));
    return;
  }
  SceneManager.Instance.changeScene(scene);
  Resources.showOnly(scene.groups.map(SubConfig.getFileUrl));
}

export function isCurrent(scene: Scene): boolean {
  return SceneManager.Instance.currentScene === scene;
}
