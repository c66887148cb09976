import { NewVersion } from '../engine/NewVersion';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { Subcontractor } from '../startup/Subcontractor';
import type { LoadingBar } from './LoadingBar';
import { isCurrent } from './openScene';
import { ResfailorScene } from './ResfailorScene';

/**
 * Loads resource groups while the screen `waiting` is shown. If that fails, the player can try again, which opens
 * `again`. Returns true if everything is loaded and `waiting` is still the current screen.
 */
export async function fetchNext(
  waiting: Scene,
  groups: readonly string[],
  bar: LoadingBar,
  again: Scene,
): Promise<boolean> {
  const loader = new Subcontractor((text) => {
    bar.text = text;
  });
  try {
    await loader.load(groups);
  } catch (error) {
    const isOutdated = NewVersion.isMeant(error);
    if (isCurrent(waiting)) SceneManager.Instance.changeScene(new ResfailorScene(again, isOutdated));
    return false;
  }
  return isCurrent(waiting);
}
