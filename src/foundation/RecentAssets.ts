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
  private static viewed: string[] = [];

  static addViewed(group: string): void {
    RecentAssets.viewed.push(group);
  }

  /** Call it when a fight begins and nothing else is shown any more. */
  static startFight(groups: readonly string[]): void {
    RecentAssets.fights.push([...groups, ...RecentAssets.viewed]);
    RecentAssets.viewed = [];
    if (RecentAssets.fights.length <= KEPT_FIGHTS) return;
    const [old, ...kept] = RecentAssets.fights;
    RecentAssets.fights = kept;
    for (const group of new Set(old)) {
      if (kept.some((groups) => groups.includes(group))) continue;
      for (const key of Resources.forget(SubConfig.getFileUrl(group))) UtilSound.forget(key);
    }
  }
}
