import { Resources } from '../engine/Resources';
import { SubConfig } from '../platform/SubConfig';
import { UtilSound } from './UtilSound';

const KEPT_FIGHTS = 4;

/**
 * Frees the textures and sounds that none of the last four fights used, so that a long session fits into a phone's
 * memory. Fighters that were looked at before a fight count as used by it.
 */
export class RecentAssets {
  private static fights: (readonly string[])[] = [];
  private static looked: string[] = [];

  static look(group: string): void {
    RecentAssets.looked.push(group);
  }

  /** Call it when a fight begins and nothing else is shown any more. */
  static fight(groups: readonly string[]): void {
    RecentAssets.fights.push([...groups, ...RecentAssets.looked]);
    RecentAssets.looked = [];
    if (RecentAssets.fights.length <= KEPT_FIGHTS) return;
    const [old, ...kept] = RecentAssets.fights;
    RecentAssets.fights = kept;
    for (const group of new Set(old)) {
      if (kept.some((groups) => groups.includes(group))) continue;
      for (const key of Resources.forget(SubConfig.getFileUrl(group))) UtilSound.forget(key);
    }
  }
}
