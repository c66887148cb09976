import { NewVersion } from '../engine/NewVersion';
import type { Scene } from '../foundation/Scene';
import { SceneManager } from '../foundation/SceneManager';
import { Subcontractor } from '../startup/Subcontractor';
import type { LoadingBar } from './LoadingBar';
import { isCurrent } from './openScene';
import { ResfailorScene } from './ResfailorScene';

/**
 * Fetches what the next screen needs while another one is to be seen. When it doesn't come, the player is asked whether
 * to try once more with `again`. Tells whether all is here and the first screen still the one that waits for it.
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
