import { Resources } from '../engine/Resources';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { SubConfig } from '../platform/SubConfig';
import { Subcontractor } from '../startup/Subcontractor';
import { LoadScene } from './LoadScene';

/**
 * The one door through which screens open: `openScene(new SelectHero(2))`.
 *
 * A screen names what it needs in its `groups`; those of the menus are the usual ones and need no word. When all of
 * them are here the screen stands on the next frame. Else a loading screen fetches them first, says so, tries again, and
 * asks the player when nothing helps. Pop-ups stand on a screen that is there: `SceneManager.Instance.pushScene`.
 *
 * A screen that lets time pass does it with `this.after`, which forgets what a closed screen wanted. One that waits for
 * something else asks then with `isCurrent(this)` whether it is still the one to be seen.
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
